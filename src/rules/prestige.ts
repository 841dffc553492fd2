// The gifts of prestige, as client and server read them from a row of table vipreward.
import { goodsOf } from './eventgoods';

/** The value of vipDaily while today's gift is unclaimed. */
export const GIFT_WAITS = 255;

export const dailyGiftOf = (row: object) => goodsOf(row, 'reward', 'num');
export const weeklyPackOf = (row: object) => goodsOf(row, 'packReward', 'packNum');
