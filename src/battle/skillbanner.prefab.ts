import { prefab } from '../engine/layout';
import { mask, node, spine } from '../engine/specs';
import { picture, text } from '../widgets/kit';
import type { skillbanner } from './skillbanner';

/** The banner stands between the round counter and the first heads. The hero juts out above it and is cut at its lower edge. */
export default prefab<skillbanner>('prefab/battle/skillbanner', {
  node_band: node({ box: [0, 80, 720, 200] }),
  band: picture('ui/battle/skillband', { in: 'node_band', size: [840, 210] }),
  window: mask({ box: [-40, -60, 460, 310], type: 'rect' }),
  node_hero: node({ in: 'window', box: [128, 396, 0, 0] }),
  figure: spine('', { in: 'node_hero', scale: 1.34 }),
  label_name: text('title', { box: [290, 120, 380, 130], font: 104, color: '#ffe9b4' }),
});
