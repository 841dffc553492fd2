/*
 * Lays out the popup that lists the boons in three columns, with a message for an empty run. The
 * list sits 10 inside the well on each side, so the two boxes need to change together.
 */
import { prefab } from '../../../engine/layout';
import { popup, well } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { expeditionbuffbagtip } from './expeditionbuffbagtip';

export default prefab<expeditionbuffbagtip>('prefab/expedition/expeditionbuffbagtip', {
  ...popup({ box: [20, 250, 680, 770], title: 'expeditionBoons' }),
  field: well({ box: [34, 306, 652, 694] }),
  lv_boons: list('prefab/expedition/expeditionbuffcell', { box: [44, 316, 632, 674], columns: 3, gap: 8 }),
  node_none: nothing('boonsComeWithBarriers', { box: [110, 520, 500, 240] }),
});
