/*
 * Lays out the pop-up of a victory, with three kinds of content in the same space. The large list
 * of rewards, the block of conditions and the single line overlap, and norcopywintip turns on the
 * one that fits.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { divider, inkPlate, panel, text } from '../../widgets/kit';
import { icons, list, rewards } from '../../widgets/pieces';
import type { norcopywintip } from './norcopywintip';
import { victory, waysOn } from './pieces';

/**
 * Both sv_drop and the node_conditon block begin at 726 inside the panel, and node_bounty covers
 * part of the panel itself, so showing two of them at once would draw one over the other. Likewise
 * text_nothing lies within the row of sv_drop_2.
 */
export default prefab<norcopywintip>('prefab/battle/norcopywintip', {
  ...victory('victory'),
  node_contnet: node(),
  panel: panel({ in: 'node_contnet', box: [24, 640, 672, 372], curls: true }),
  text_tip: text('head', { in: 'node_contnet', box: [200, 656, 320, 50], text: 'rewards', font: 38 }),
  divider: divider({ in: 'node_contnet', box: [150, 704, 420, 16] }),
  sv_drop: rewards({ in: 'node_contnet', box: [40, 726, 640, 280], isCentred: true }),
  node_conditon: node({ in: 'node_contnet' }),
  sv_drop_2: icons({ in: 'node_conditon', box: [44, 726, 632, 106], isCentred: true }),
  text_nothing: text('soft', { in: 'node_conditon', box: [110, 758, 500, 40], text: 'noNewTrialStars' }),
  text_conditions: text('soft', { in: 'node_conditon', box: [116, 842, 400, 32], align: 'left', text: 'starGoals' }),
  lv_condition: list('prefab/battle/conditionline', { in: 'node_conditon', box: [110, 876, 500, 124] }),
  node_bounty: node(),
  ink: inkPlate({ in: 'node_bounty', box: [60, 690, 600, 110] }),
  text_bounty: text('head', { in: 'node_bounty', box: [100, 700, 520, 90] }),
  ...waysOn(),
});
