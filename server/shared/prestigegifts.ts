// What prestige brings: the gift of the player's level each day, and the pack of each level up to his once a week.
import type { Drop } from '../../content/records';
import vipreward from '../../content/tables/vipreward';
import { constants } from '../../src/rules/constants';
import { dailyGiftOf, GIFT_WAITS, weeklyPackOf } from '../../src/rules/prestige';
import { type Player, refuse } from '../frame';
import { vipLevel } from '../modules/Topup';
import { give, take } from './holdings';
import { weekAt } from './spans';
import { rowsOf } from './tables';

const rowAt = (level: number) => rowsOf(vipreward).find(({ vipLv }) => vipLv === level) ?? refuse('common_game_praram');

/** Resets the daily gift at midnight, and the weekly packs when a new week begins. */
export function renewGifts(p: Player): void {
  const gifts = p.my.ActivityDaily.actVipDB;
  const { start } = weekAt(p.now);
  gifts.vipDaily = GIFT_WAITS;
  if (gifts.vipWeeklyTime !== start) Object.assign(gifts, { vipWeekly: [], vipWeeklyTime: start });
}

export function takeDailyGift(p: Player): Drop[] {
  const gifts = p.my.ActivityDaily.actVipDB;
  if (gifts.vipDaily !== GIFT_WAITS) refuse('activity_vip_award_dup');
  Object.assign(gifts, { vipDaily: vipLevel(p), vipDailyTime: p.now });
  return give(p, dailyGiftOf(rowAt(vipLevel(p))));
}

export function buyWeeklyPack(p: Player, level: number): Drop[] {
  const { vipWeekly } = p.my.ActivityDaily.actVipDB;
  const row = rowAt(level);
  if (level > vipLevel(p)) refuse('activity_vip_buy_level');
  if (vipWeekly.includes(level)) refuse('activity_vip_buy_dup');
  take(p, { [constants.ITEM_DIAMOND]: row.packRealPrice }, 'activity_vip_buy_diamond');
  vipWeekly.push(level);
  return give(p, weeklyPackOf(row));
}
