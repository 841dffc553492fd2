/*
 * Lays out the pop-up of the reward boxes. The list is as wide as its cells, 628, which leaves 12
 * of the ground on either side.
 */
import { prefab } from '../../engine/layout';
import { popup, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { levelrewardtip } from './levelrewardtip';

export default prefab<levelrewardtip>('prefab/onhook/levelrewardtip', {
  ...popup({ box: [14, 200, 692, 880], title: 'stageRewards' }),
  ground: well({ box: [34, 262, 652, 796] }),
  lv_cell_ts: list('prefab/onhook/levelrewardcell', { box: [46, 270, 628, 780], gap: 8 }),
});
