/*
 * Lays out the pop-up of past fights: a list in a well, and over the same area a notice that
 * onlinebattlerecordtip shows only while there are no reports.
 */
import { prefab } from '../../../engine/layout';
import { popup, well } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { onlinebattlerecordtip } from './onlinebattlerecordtip';

export default prefab<onlinebattlerecordtip>('prefab/onlinebattle/onlinebattlerecordtip', {
  ...popup({ box: [20, 210, 680, 880], title: 'grandMeetRecord' }),
  field: well({ box: [36, 266, 648, 806] }),
  lv_record: list('prefab/onlinebattle/onlinebattlerecordcell', { box: [44, 274, 632, 790], gap: 6 }),
  node_none: nothing('noGrandMeetBattlesYet', { box: [110, 530, 500, 240] }),
});
