// Packs for money: on shelves, for one hero, and filled by the player himself.
import { askByName, clearance, dailyPacks, heroPack, luggage, minePacks, packedLunch, pickFour, type Shelf, weeklyPacks } from '../../content/events/packs';
import type { Pay } from '../../content/events/rows';
import type { OptionalGift } from '../../content/protocol/ActivityDaily';
import type { ById } from '../../content/records';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT, type EventType } from '../../src/rules/events';
import { isListedFor, PICKS } from '../../src/rules/gifts';
import { refuse } from '../frame';
import { vipLevel } from '../modules/Topup';
import { eventType, mustCost, type Run, soldPack } from '../shared/events';
import { mustBeDue } from '../shared/fair';
import { give } from '../shared/holdings';
import { asIds } from '../shared/values';

/** A shelf keeps how often each pack was bought, by its row. */
function shelf(tp: EventType, rows: Shelf, isDaily = false): void {
  eventType(tp, {
    rows,
    // The count of each pack sits under its row's number_1. A pack that was never bought has no
    // entry, which counts as 0.
    fresh: () => ({ package: {} as ById<number> }),
    record: (_p, { state }) => ({ topupDB: state }),
    midnight(_p, { state }) {
      // Only a daily shelf forgets its counts at midnight. On the others a pack that has reached
      // its buyCount stays sold out on the following days.
      if (isDaily) state.package = {};
    },
    sells(p, run, order) {
      const row = run.rows.cases[order.packageID];
      // An order can name any number, so an unknown row and one that isn't listed for the player's
      // VIP level and level get the same refusal.
      if (!row || !isListedFor(row, vipLevel(p), p.my.Player.level)) refuse('activity_package_not_exit');
      const bought = run.state.package[row.number_1] ?? 0;
      // With a buyCount of 2, the counts 0 and 1 let an order through and the third order is
      // refused.
      if (bought >= row.buyCount) refuse('activity_package_exist');
      run.state.package[row.number_1] = bought + 1;
      return soldPack(run, row.giftId, order);
    },
  });
}
shelf(EVENT.DAILY_PACKS, dailyPacks, true);
shelf(EVENT.WEEKLY_PACKS, weeklyPacks);
shelf(EVENT.MINE_PACKS, minePacks);
shelf(EVENT.PACKED_LUNCH, packedLunch);
shelf(EVENT.CLEARANCE, clearance);
shelf(EVENT.LUGGAGE, luggage);

/** The pack of one hero. The client shows it as bought whenever it gets a record. */
eventType(EVENT.A_REGULAR, {
  rows: heroPack,
  fresh: () => ({ isBought: false }),
  // Until the purchase topupDB is left out altogether, because even a record with a count of 0
  // would show the pack as bought.
  record: (_p, { state }) => (state.isBought ? { topupDB: { package: { 0: 1 } } } : {}),
  sells(_p, run, order) {
    if (run.state.isBought) refuse('activity_package_exist');
    run.state.isBought = true;
    return soldPack(run, run.rows.cases[0].giftId, order);
  },
  isDone: ({ state }) => state.isBought,
});

/** Ask by Name, the sale of one hero's packs. An order that names no pack buys all of them. */
eventType(EVENT.ASK_BY_NAME, {
  rows: askByName,
  // chooseID is 0 until he chooses a hero; bought holds the ids of rows.extra.
  fresh: () => ({ chooseID: 0, bought: [] as number[] }),
  record: (_p, { state: { chooseID, bought } }) => ({ topupDB: { chooseID, discount: Number(bought.length > 0), data: bought.map(ID => ({ ID, state: 1 })) } }),
  requests: {
    superSaleChoosePet(p, { state, rows }, hero) {
      if (!rows.cases[1].option_pet.includes(hero)) refuse('common_game_praram');
      state.chooseID = hero;
      p.push.ActivityDaily.onSuperSaleChoosePet({});
    },
  },
  sells(_p, { state, rows }, order) {
    const { option_pet, option_item, cost } = rows.cases[1];
    // A packageID of 0 selects every pack; an id that isn't in the table is refused before
    // anything is marked.
    const packs = order.packageID ? [rows.extra[order.packageID] ?? refuse('activity_package_not_exit')] : Object.values(rows.extra);
    // A single pack has its own price, while all together cost what the main row says.
    mustCost(order, order.packageID ? packs[0].cost : cost);
    // One pack that he already has is enough to refuse the order, so after a single purchase he
    // can't buy all of them at once any more.
    if (packs.some(({ id }) => state.bought.includes(id))) refuse('activity_package_exist');
    state.bought.push(...packs.map(({ id }) => id));
    // The two lists run in parallel: the third hero of option_pet brings option_item[2]. If no
    // hero is chosen, indexOf gives -1 and Math.max turns it into 0, the first item.
    const item3 = option_item[Math.max(0, option_pet.indexOf(state.chooseID))];
    // The chosen hero's item takes the place of item3 in every pack of the order.
    return packs.flatMap(pack => goodsOf({ ...pack, item3 }, 'item', 'num'));
  },
});

/**
 * What starts anew each day; score and progress are missing here so that midnight keeps them. A 0
 * in optional is a place not yet picked. Each call makes its own array, so no two states share
 * one.
 */
const newDay = () => ({ reward: 0, buy: 0, optional: Array<number>(PICKS).fill(0) });
/**
 * progress is the score at the last claim, so a box is due when its own score lies above progress
 * and not above score. With progress 20 and score 40, the box at 20 is out and one at 40 is in.
 */
const unopened = ({ state, rows }: Run<OptionalGift, ReturnType<typeof pickFour>>): Pay =>
  Object.values(rows.extra).flatMap(box => (state.progress < box.score && box.score <= state.score ? goodsOf(box, 'item', 'num') : []));

/** Pick Four. Each day the player picks, takes what is free, then buys what he picked. The score lasts the whole run. */
eventType(EVENT.PICK_FOUR, {
  rows: pickFour,
  fresh: (): OptionalGift => ({ score: 0, progress: 0, ...newDay() }),
  record: (_p, { state }) => ({ topupDB: state }),
  midnight: (_p, { state }) => Object.assign(state, newDay()),
  ready: { full: (_p, { state }) => Object.assign(state, { score: 40, progress: 20, optional: [1, 2, 4, 6] }) },
  requests: {
    dailyOptionalChooseItem(p, { state, rows }, list) {
      const picks = asIds(list, PICKS);
      if (picks.length !== PICKS || picks.some(pick => pick > rows.cases[1].choice_item.length)) refuse('common_game_praram');
      // The free reward fixes the day's picks, since the purchase later pays whatever optional
      // holds.
      if (state.reward) refuse('activity_reward_taken');
      state.optional = picks;
      p.push.ActivityDaily.onDailyOptionalChooseItem({});
    },
    dailyOptionalFreeReward(p, { state, rows }) {
      mustBeDue(!state.optional.includes(0), state.reward === 1);
      state.reward = 1;
      state.score += rows.cases[1].free_score;
      p.push.ActivityDaily.onDailyOptionalFreeReward({ dropData: give(p, goodsOf(rows.cases[1])) });
    },
    dailyOptionalScoreReward(p, run) {
      const goods = unopened(run);
      mustBeDue(goods.length > 0, false);
      // This has to come after the goods are worked out: once progress equals score, no box is
      // left between them.
      run.state.progress = run.state.score;
      p.push.ActivityDaily.onDailyOptionalScoreReward({ dropData: give(p, goods) });
    },
  },
  sells(_p, { state, rows }, order) {
    const { cost, choice_item, buy_number, buy_score } = rows.cases[1];
    mustCost(order, cost);
    // Taking the free reward needs complete picks, so asking for it here also ensures that
    // optional holds no 0 when it is paid out.
    mustBeDue(state.reward === 1, state.buy === 1);
    state.buy = 1;
    state.score += buy_score;
    // Picks count from 1 and the lists from 0: the picks 1, 2, 4 and 6 pay the entries 0, 1, 3 and
    // 5, each with the number at the same index.
    return state.optional.map(pick => [choice_item[pick - 1], buy_number[pick - 1]] as const);
  },
  owed: unopened,
});
