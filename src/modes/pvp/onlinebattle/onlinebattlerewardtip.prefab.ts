/*
 * Lays out two lists of prizes, the daily ones first and the season's second, with the rank on the
 * left and the countdown on the right.
 */
import { prefab } from '../../../engine/layout';
import { clock, text } from '../../../widgets/kit';
import { twoPrizesParts } from '../parts';
import type { onlinebattlerewardtip } from './onlinebattlerewardtip';

export default prefab<onlinebattlerewardtip>('prefab/onlinebattle/onlinebattlerewardtip', {
  ...twoPrizesParts('rewardPreview', 56, ['dailyRewards', 'seasonRewards']),
  text_rank: text('num', { box: [76, 398, 200, 36], align: 'left' }),
  text_time: clock({ box: [346, 398, 310, 36] }),
});
