/*
 * Runs drills that open on certain weekdays, with tiers that are cleared once in order and can be
 * swept afterwards. Two lookups guard the requests: nextTier accepts a tier that is still to be
 * cleared, clearedTier one that already is, and both go through openTier. The save keeps the
 * cleared tiers for good, but the tries used and bought only for the day. The price of a try is
 * derived from these daily counters, so it must be worked out before they change.
 */
import type { DailyCopyRecord } from '../../content/protocol/DailyCopy';
import dailymap from '../../content/tables/dailymap';
import dailymapdata from '../../content/tables/dailymapdata';
import monster06 from '../../content/tables/monster06';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { drillTries, FREE_DRILLS, weekdayOf } from '../../src/rules/challenges';
import { COST_COUNT_TYPE, constants } from '../../src/rules/constants';
import { PRIVILEGE } from '../../src/rules/privileges';
import { type Player, refuse, serverModule } from '../frame';
import { needLevel, payIngots, priceOf, vipOf } from '../shared/allowances';
import { dropFight, endFight, type Try, useTry } from '../shared/fights';
import { give, goods, has } from '../shared/holdings';
import { privilegeOf } from '../shared/privileges';
import { type FullRow, rowOf, rowsOf } from '../shared/tables';
import { asId } from '../shared/values';
import { canWin, foesIn } from '../shared/victories';

const { BattleDailyCopy } = G_BATTLE_TYPE_TAB;
type Tier = FullRow<typeof dailymapdata.columns>;

/** The Daily Drills. A try is used up and charged only by a victory or a sweep. */
serverModule('DailyCopy', {
  // All three maps are keyed by groupId, so the tiers of one drill share its tries.
  fresh: p => ({ dc_record: {}, buy_times: {}, record: {}, dc_time: weekdayOf(p.now) }),
  login: p => p.push.DailyCopy.onSetDailyCopyDB(p.my.DailyCopy),
  changed: (p, fields) => p.push.DailyCopy.onUpdateDailyCopyDB(fields),
  // The cleared tiers in record are left alone; a new day brings back only the tries.
  midnight: p => Object.assign(p.my.DailyCopy, { dc_record: {}, buy_times: {}, dc_time: weekdayOf(p.now) }),
  adverts: { [ADVERT.DRILL_SWEEP]: (p, { target }) => payOf(clearedTier(p, target)) },
  ready: {
    mid: p => clearUpTo(p, [4, 4, 3, 0]),
    full: p => clearUpTo(p, [10, 9, 8, 7]),
  },
  fights: {
    [BattleDailyCopy](p, { tier }): Try | undefined {
      if (!tier) return undefined;
      // nextTier runs here as well, so a fight for a closed or already cleared tier is refused at
      // its start.
      return { place: asId(tier), price: { [constants.ITEM_DIAMOND]: priceOfTry(p, nextTier(p, asId(tier))) } };
    },
  },
  requests: {
    startChallenge(p, id) {
      // Checks only that the try is allowed and affordable; nothing is charged yet.
      const price = priceOfTry(p, nextTier(p, id));
      if (!has(p, { [constants.ITEM_DIAMOND]: price })) refuse('mall_buy_object_diamond');
      p.push.DailyCopy.onStartChallenge({});
    },
    challenge(p, id, _label, result) {
      const begun = endFight<Try>(p, BattleDailyCopy);
      // The weekday is judged by the time the fight began, so one that runs past midnight can
      // still be finished. With no fight on record, begun is undefined and the present time
      // applies.
      const tier = nextTier(p, id, begun?.at);
      if (result !== 1 || !canWin(p, foesIn(monster06, tier, 'station'))) return p.push.DailyCopy.onChallenge({ battleResult: 0 });
      // Must come after nextTier, which refuses a tier that is already in the record.
      (p.my.DailyCopy.record[tier.groupId] ??= []).push(id);
      useTry(p, begun, () => bookTry(p, tier), id);
      p.push.DailyCopy.onChallenge({ battleResult: 1, dropData: give(p, payOf(tier)) });
    },
    reward(p, id) {
      const tier = clearedTier(p, id);
      // a fight under way had this try, too
      dropFight(p, BattleDailyCopy);
      // Books before paying out: when no try is left or the price can't be paid, the refusal comes
      // before any goods are given.
      bookTry(p, tier);
      p.push.DailyCopy.onReward({ dropData: give(p, payOf(tier)) });
    },
  },
});

const payOf = (tier: Tier) => goods(tier.rewardId, tier.rewardCount);
const isCleared = (p: Player, { id, groupId }: Pick<Tier, 'id' | 'groupId'>) => !!p.my.DailyCopy.record[groupId]?.includes(id);

function openTier(p: Player, id: number, time = p.now): Tier {
  needLevel(p, 'open_lv_dailycopy');
  const tier = rowOf(dailymapdata, id) ?? refuse('common_game_praram');
  // A drill is open on several weekdays at most as its row lists them; `time` matters for this
  // test alone, the levels are those of the present.
  if (!rowOf(dailymap, tier.groupId)!.weekday.includes(weekdayOf(time))) refuse('daily_copy_open_time');
  if (p.my.Player.level < tier.needLevel) refuse('daily_copy_role_level');
  return tier;
}

function nextTier(p: Player, id: number, time?: number): Tier {
  const tier = openTier(p, id, time);
  if (isCleared(p, tier)) refuse('daily_copy_has_challenged');
  // The tier before is taken to have the ID one lower in the same group, so the table must number
  // the tiers of a drill without gaps.
  if (tier.difficulty > 1 && !isCleared(p, { ...tier, id: id - 1 })) refuse('copyscene_challenge_active');
  return tier;
}

function clearedTier(p: Player, id: number): Tier {
  const tier = openTier(p, id);
  return isCleared(p, tier) ? tier : refuse('copyscene_mopup_active');
}

/** The price of the next try; 0 when it is free. Refuses when today's tries are used up. */
function priceOfTry(p: Player, { groupId }: Tier): number {
  const { dc_record, buy_times } = p.my.DailyCopy;
  // Privileges add to the free tries, while the VIP level sets how many more can be bought.
  const free = FREE_DRILLS + privilegeOf(p, PRIVILEGE.DRILL_TRIES);
  const { left, isFree, nextPurchase } = drillTries({
    free,
    buyable: vipOf(p).dailyMapBuyTimes,
    used: dc_record[groupId] ?? 0,
    bought: buy_times[groupId] ?? 0,
  });
  if (!left) refuse('max_challenge_times');
  return isFree ? 0 : priceOf(COST_COUNT_TYPE.DAILY_COPY, nextPurchase);
}

/** Counts and charges one of today's tries. */
function bookTry(p: Player, tier: Tier): void {
  const { dc_record, buy_times } = p.my.DailyCopy;
  const price = priceOfTry(p, tier);
  payIngots(p, price);
  // A free try has price 0 and raises only dc_record; a bought one raises both counters. The
  // purchase count matters because the next price depends on it.
  if (price) buy_times[tier.groupId] = (buy_times[tier.groupId] ?? 0) + 1;
  dc_record[tier.groupId] = (dc_record[tier.groupId] ?? 0) + 1;
}

/** A ready-made account has cleared so many tiers of each drill. */
function clearUpTo(p: Player, tiers: readonly number[]): void {
  // The position in the list is groupId - 1: with [4, 4, 3, 0], drill 3 has its tiers up to
  // difficulty 3 cleared and drill 4 none. A drill beyond the end of the list gets nothing, as a
  // comparison with undefined is false.
  for (const { id, groupId, difficulty } of rowsOf(dailymapdata)) if (difficulty <= tiers[groupId - 1]) (p.my.DailyCopy.record[groupId] ??= []).push(id);
}

declare module '../frame' {
  interface Save {
    DailyCopy: DailyCopyRecord;
  }
}
