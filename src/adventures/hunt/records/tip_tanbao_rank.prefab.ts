/*
 * Lays out the rankings: two tabs above a list, and a strip below the field for the player's own
 * standing.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { popup, text, well } from '../../../widgets/kit';
import { list, nothing, tabs } from '../../../widgets/pieces';
import type { cell_tanbao_rank } from './cell_tanbao_rank';
import type { tip_tanbao_rank } from './tip_tanbao_rank';

/**
 * The own row and the unranked text share the strip from 1046 to 1162. Both start inactive, and
 * showRanks turns on one of them at most, once a ranking has come.
 */
export default prefab<tip_tanbao_rank>('prefab/tanbao/tip_tanbao_rank', {
  ...popup({ box: [20, 124, 680, 1060], title: 'rankings' }),
  node_tab: tabs({ box: [40, 176, 640, 62] }),
  field: well({ box: [34, 238, 652, 798] }),
  lv_rank: list('prefab/tanbao/cell_tanbao_rank', { box: [44, 246, 632, 782], gap: 6 }),
  node_none: nothing('nobodyRankedYet', { box: [110, 500, 500, 240] }),
  text_unranked: text('soft', { box: [160, 1084, 400, 40], text: 'unrankedInRankings', active: false }),
  row_own: use<cell_tanbao_rank>('prefab/tanbao/cell_tanbao_rank', { box: [46, 1046, 628, 116], active: false }),
});
