import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { inkPlate, text } from '../kit';
import type { leveluptip } from './leveluptip';

export default prefab<leveluptip>('prefab/tips/leveluptip', {
  node_spine: node({ box: [260, 440, 200, 200] }),
  node_level: node({ box: [150, 494, 420, 96], inner: { ink: inkPlate({ size: [420, 96] }) } }),
  text_level: text('title', { in: 'node_level', at: [0, 0], size: [400, 84], font: 64 }),
});
