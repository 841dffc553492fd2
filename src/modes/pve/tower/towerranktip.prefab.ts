/*
 * Lays out the ranking pop-up, with the player's own row below the list, which ends at y 1028, so
 * that it stays in view while the list scrolls.
 */
import { prefab } from '../../../engine/layout';
import { popup, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import { rivalRow } from '../../../widgets/ranks/parts';
import type { towerranktip } from './towerranktip';

export default prefab<towerranktip>('prefab/tower/towerranktip', {
  ...popup({ box: [20, 124, 680, 1060], title: 'rankingsBoard' }),
  field: well({ box: [34, 180, 652, 856] }),
  lv_rank: list('prefab/common/rivalrow', { box: [44, 188, 632, 840], gap: 6 }),
  row_mine: rivalRow({ box: [46, 1046, 628, 116] }),
});
