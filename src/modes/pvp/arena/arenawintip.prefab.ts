/*
 * Lays out the result of a won Arena fight or sweep: the player on the left, the opponent on the
 * right, the rank between them and the rewards below. arenawintip fills in the faces, names, rank
 * and drops.
 */
import { victory, waysOn } from '../../../battle/result/pieces';
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { divider, panel, sign, text } from '../../../widgets/kit';
import { face, rewards } from '../../../widgets/pieces';
import type { arenawintip } from './arenawintip';

/**
 * The arrow and the number of places hang on node_rise, so the view can hide both with one switch
 * when the rank hasn't risen. The two faces lie equally far from x 360, the middle of the rank.
 */
export default prefab<arenawintip>('prefab/battle/arenawintip', {
  ...victory('victory'),
  panel: panel({ box: [24, 640, 672, 416], curls: true }),
  head_own: face({ box: [104, 664, 104, 104] }),
  text_own: text('name', { box: [40, 774, 232, 34], font: 22 }),
  head_enemy: face({ box: [512, 664, 104, 104] }),
  text_enemy: text('name', { box: [448, 774, 232, 34], font: 22 }),
  text_rank: text('power', { box: [226, 676, 268, 48] }),
  node_rise: node(),
  img_rise: sign('upgrade_jade', { in: 'node_rise', box: [300, 728, 36, 36] }),
  text_rise: text('gain', { in: 'node_rise', box: [342, 728, 100, 36], align: 'left', font: 28 }),
  text_tip: text('head', { box: [260, 814, 200, 46], text: 'rewards' }),
  divider: divider({ box: [150, 860, 420, 16] }),
  sv_drop: rewards({ box: [40, 888, 640, 146], isCentred: true }),
  ...waysOn(),
});
