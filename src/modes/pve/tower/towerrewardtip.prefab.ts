/*
 * Lays out the pop-up of milestones; the notice node_none lies over the middle of the list and is
 * meant for the time when no rows are left.
 */
import { prefab } from '../../../engine/layout';
import { popup, well } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { towerrewardtip } from './towerrewardtip';

export default prefab<towerrewardtip>('prefab/tower/towerrewardtip', {
  ...popup({ box: [20, 170, 680, 940], title: 'rewardPreview' }),
  field: well({ box: [34, 226, 652, 864] }),
  lv_reward: list('prefab/tower/towerrewardcell', { box: [44, 234, 632, 848], gap: 6 }),
  node_none: nothing('everyTowerGiftTaken', { box: [110, 520, 500, 240] }),
});
