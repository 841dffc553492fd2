/*
 * Lays out the rewards pop-up: a hint that the final rank decides, above a framed list whose rows
 * use the common prize row.
 */
import { prefab } from '../../../engine/layout';
import { popup, text, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import type { breakbattlerewardtip } from './breakbattlerewardtip';

export default prefab<breakbattlerewardtip>('prefab/breakbattle/breakbattlerewardtip', {
  ...popup({ box: [20, 130, 680, 1040], title: 'gauntletRewards' }),
  text_hint: text('soft', { box: [50, 182, 620, 36], text: 'finalRankDecides' }),
  field: well({ box: [36, 228, 648, 924] }),
  lv_reward: list('prefab/common/prizerow', { box: [44, 236, 632, 908], gap: 6 }),
});
