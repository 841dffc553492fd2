import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { text } from '../kit';
import type { leveluptip } from './leveluptip';

export default prefab<leveluptip>('prefab/tips/leveluptip', {
  node_spine: node({ box: [260, 440, 200, 200] }),
  text_level: text('title', { box: [110, 500, 500, 84], font: 64 }),
});
