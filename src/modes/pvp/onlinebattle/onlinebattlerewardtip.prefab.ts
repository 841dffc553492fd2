import { prefab } from '../../../engine/layout';
import { clock, text } from '../../../widgets/kit';
import { twoPrizesParts } from '../parts';
import type { onlinebattlerewardtip } from './onlinebattlerewardtip';

export default prefab<onlinebattlerewardtip>('prefab/onlinebattle/onlinebattlerewardtip', {
  ...twoPrizesParts(108013, 56, [203667, 204358]),
  text_rank: text('num', { box: [76, 398, 200, 36], align: 'left' }),
  text_time: clock({ box: [346, 398, 310, 36] }),
});
