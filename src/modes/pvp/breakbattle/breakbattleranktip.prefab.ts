/*
 * Lays out the ranking pop-up: a framed list, a notice for an empty ranking, and the player's own
 * row beneath. That row starts hidden, because its entry comes with the server's answer.
 */
import { prefab } from '../../../engine/layout';
import { popup, well } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import { rivalRow } from '../../../widgets/ranks/parts';
import type { breakbattleranktip } from './breakbattleranktip';

export default prefab<breakbattleranktip>('prefab/breakbattle/breakbattleranktip', {
  ...popup({ box: [20, 130, 680, 1040], title: 'gauntletRankings' }),
  field: well({ box: [36, 186, 648, 846] }),
  lv_rank: list('prefab/common/rivalrow', { box: [44, 194, 632, 830], gap: 6 }),
  node_none: nothing('nobodyRankedYet', { box: [110, 480, 500, 240] }),
  row_own: rivalRow({ box: [46, 1038, 628, 116], active: false }),
});
