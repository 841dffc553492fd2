/*
 * Lays out the pop-up: tabs, a list in a well, and beneath it one row built from the same prefab
 * as the list's cells. That row starts hidden and appears once showBoard finds an entry for the
 * player.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { helpButton, popup, well } from '../../widgets/kit';
import { list, tabs } from '../../widgets/pieces';
import type { poprankcell } from './poprankcell';
import type { poprankview } from './poprankview';

export default prefab<poprankview>('prefab/rank/poprankview', {
  ...popup({ box: [20, 124, 680, 1060], title: 'rankings' }),
  btn_help: helpButton({ box: [14, 108, 56, 56] }),
  tabs: tabs({ box: [46, 180, 628, 62] }),
  field: well({ box: [36, 242, 648, 804] }),
  lv_rank: list('prefab/rank/poprankcell', { box: [44, 250, 632, 788], gap: 6 }),
  row_own: use<poprankcell>('prefab/rank/poprankcell', { box: [46, 1052, 628, 116], active: false }),
});
