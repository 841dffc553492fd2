// The games of luck: what they pay, what they refuse, and how they end.
import { expect, test } from 'vitest';
import { cardsUpstairs } from '../../content/events/blessing';
import { EVENT_ID } from '../../content/events/calendar';
import { GOODS, type Lot, TICKET_PAYS } from '../../content/events/fair';
import { pane } from '../../content/events/grid';
import { COMPLIMENT, longTable, TALLY } from '../../content/events/holiday';
import { luckyDip } from '../../content/events/lottery';
import { FAIR_TICKET, type Pay, shares } from '../../content/events/rows';
import { meetTheBoat } from '../../content/events/theme';
import { turningLamp } from '../../content/events/turntable';
import type { PuzzleSlot } from '../../content/protocol/ActivityPuzzle';
import type { Drop } from '../../content/records';
import { MONEY } from '../../content/world/money';
import { range } from '../../content/world/words';
import { weighted } from '../../src/rules/chance';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { Dice } from '../../tests/support/dice';
import { onlyEvents } from '../../tests/support/events';
import { type Answer, DAY_MS, refusedAs, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { countOf, pairs, take } from '../shared/holdings';

const { TURNING_LAMP, WHO_IS_IT, KITCHEN_DUTY, TAKE_HOME, LONG_TABLE, LUCKY_DIP, CARDS_UPSTAIRS, MOVE_IT_ALONG, MEND_THE_ROAD, WIPE_THE_PANE, MEET_THE_BOAT } =
  EVENT_ID;
const [BUNS, CHICKEN, TEA] = [45031, 45033, 45034];

/** The value of the last answer; a refusal fails the test. */
function reply<T = { dropData: Drop[] }>(answers: Answer[]): T {
  // A request can give several answers, and the one that matters here is the last. Its value is
  // passed as the message, so a failure shows the code of the refusal.
  const [name, value] = answers.at(-1)!;
  expect(name, String(value)).not.toBe('ErrorCode.onErrorCode');
  return value as T;
}
const payOf = (drops: readonly Drop[]): Pay => drops.map(({ objectID, objectCount }) => [objectID, objectCount]);

/** In shares of coins, cards and whetstones; a shard counts as a card. */
function worth(level: number, pay: Pay): number[] {
  // Turns amounts into shares, one number for each of the GOODS. It asks what 1000 shares of a
  // good come to at this level and divides by that: if they were 500 pieces, 50 pieces would be
  // worth 100 shares.
  return GOODS.map(good => {
    const [[id, thousand]] = shares(level, { [good]: 1000 });
    // The id of a shard carries its type in the digits above the last four, so dividing by 10000
    // finds it whatever hero it belongs to.
    const counts = ([got]: Pay[number]) => got === id || (id === MONEY.CARDS && Math.floor(got / 10000) === constants.T_SPIRITE);
    return (1000 * pay.filter(counts).reduce((sum, [, count]) => sum + count, 0)) / thousand;
  });
}
/** Rounding to whole, round numbers takes a little off. */
function expectPay(level: number, pay: Pay, times: number, each: number) {
  // Every good is measured on its own, so too much of one can't hide too little of another. For 20
  // expected shares a time, the result must lie between 17.6 and 21.
  for (const got of worth(level, pay)) {
    expect(got / times).toBeGreaterThan(0.88 * each);
    expect(got / times).toBeLessThan(1.05 * each);
  }
}

// ---- what they pay ----

const DRAWS = 108_000;
const repeated = (pay: Pay, times: number): Pay => pay.map(([id, count]) => [id, count * times]);
/**
 * Draws 108,000 times by weight and puts nothing back or aside, so the result is the average pay
 * of the lots without their boxes.
 */
function rolled(lots: readonly Lot[]): Pay {
  const { roll } = new Dice(7);
  return range(DRAWS).map(() => weighted(lots, lot => lot.weight, roll).prize);
}

test.each([40, 100, 160])('at level %i a ticket pays the same in every game, boxes included', level => {
  const grid = pane(level, 0);
  const lines: Pay = Object.values(grid.cases).map(row => [row.param3, row.param4]);
  // The rewards for lines come once for every 36 tiles, so 108,000 draws bring 3,000 sets of them.
  // DRAWS divides evenly by 36 and by 40, which keeps the counts whole.
  expectPay(level, [...rolled(grid.lots), ...repeated(lines, DRAWS / 36)], DRAWS, TICKET_PAYS);

  const dip = luckyDip(level, 0);
  const boxes = Object.values(dip.extra).flatMap(row => goodsOf(row));
  // One set of boxes goes with 40 dips, which makes 2,700 sets here.
  expectPay(level, [...rolled(dip.lots), ...repeated(boxes, DRAWS / 40)], DRAWS, TICKET_PAYS);

  expectPay(level, rolled(meetTheBoat(level, 0).lots), DRAWS, TICKET_PAYS);
  // The long table is measured against half a share a draw, not against the pay of a ticket.
  expectPay(level, rolled(longTable(level, 0).lots), DRAWS, 0.5);

  // each jackpot is chosen a third of the time, and half of the other cards lie before it
  const floors = Object.values(cardsUpstairs(level, 0).extra).flatMap(floor => [
    ...floor.selectItem1.map((id, i) => [id, floor.selectNum1[i] / 3] as const),
    ...repeated(goodsOf(floor, 'fixItem', 'fixNum'), 0.5),
  ]);
  // The 50 is the number of tickets for the whole climb. Of nine cards the jackpot is on average
  // the fifth, with four of the other eight before it, hence the half above.
  expectPay(level, floors, 50, TICKET_PAYS);
  // The lamp is not rolled: its slots all come once, so a single round of them must add up to 20
  // shares.
  expectPay(
    level,
    Object.values(turningLamp(level, 0).cases).map(row => [row.reward, row.num]),
    1,
    20,
  );
});

// ---- played to the end ----

test('the lamp gives every slot once, then its chest once; top-ups add spins', async () => {
  const game = await testGame();
  const { p, ask } = await visit('mid', game);
  for (const yuan of [30, 1, 68]) game.step(() => p.did(constants.T_CHARGE_ALL, yuan));
  expect(ask('ActivityTurn', 'reward', TURNING_LAMP)).toEqual(refusedAs('activity_reward_not_reached'));
  // Slots 3 and 10 are already taken in the ready-made account, so 14 of the 16 are left to win.
  const slots = range(14).map(() => reply<{ caseID: number }>(ask('ActivityTurn', 'turn', TURNING_LAMP)).caseID);
  // Together with those two, the slots won must be 1 to 16 without a gap or a double. The
  // comparison by number is needed because a plain sort would put 10 before 2.
  expect([...slots, 3, 10].sort((a, b) => a - b)).toEqual(range(16));
  // He had 3 spins, the three top-ups brought 16, and 14 are used, which leaves 5. The next turn
  // is therefore refused for want of slots, not of spins.
  expect(p.my.ActivityDaily.runs[TURNING_LAMP].state).toMatchObject({ num: 3 + 16 - 14, paid: 3 });
  expect(ask('ActivityTurn', 'turn', TURNING_LAMP)).toEqual(refusedAs('activity_nothing_left'));
  expect(payOf(reply(ask('ActivityTurn', 'reward', TURNING_LAMP)).dropData)).toEqual([[MONEY.INGOTS, 56]]);
  // The chest was refused before the last slot was won, and it is refused again now that it has
  // been paid.
  expect(ask('ActivityTurn', 'reward', TURNING_LAMP)).toEqual(refusedAs('activity_reward_taken'));
});

test('the lamp keeps the spins of days on which nobody came, but none of those before it was lit', async () => {
  const clock = testClock();
  const game = await testGame(clock);
  // Lets the days pass while nobody is there, then visits and leaves at once. What the visit finds
  // is what the game added by itself for the days between.
  const spins = async (days: number) => {
    clock.time += days * DAY_MS;
    const { p, leave } = await visit('mid', game);
    leave();
    return (p.my.ActivityDaily.runs[TURNING_LAMP].state as { num: number }).num;
  };
  // Monday and Thursday, then the third day of the next lamp
  expect([await spins(0), await spins(3), await spins(27)]).toEqual([3, 12, 9]);
});

test('the pane never gives a tile twice, and the last ones cost only what they are', async () => {
  const { p, ask } = await visit('mid');
  const before = countOf(p, FAIR_TICKET);
  // A draw of this size turns five tiles. With 29 left, five draws take 25 and the sixth gets the
  // last 4 instead of being refused.
  const numbers = range(6).flatMap(() =>
    reply<{ dropData: { number: number }[] }>(ask('ActivityDaily', 'draw_Tp121', WIPE_THE_PANE, 1)).dropData.map(drop => drop.number),
  );
  // Tiles 1 to 7 were clear before, so the numbers drawn must be 8 to 36, each of them once.
  expect(numbers.sort((a, b) => a - b)).toEqual(range(29, 8));
  // One ticket for each tile: the sixth draw costs 4, not 5.
  expect(before - countOf(p, FAIR_TICKET)).toBe(29);
  expect(ask('ActivityDaily', 'draw_Tp121', WIPE_THE_PANE, 0)).toEqual(refusedAs('activity_nothing_left'));
  // With the whole pane clear, both a single line and the box for several lines can be claimed,
  // and both just once.
  for (const id of [14, 104]) {
    reply(ask('ActivityDaily', 'getReward_Tp121', WIPE_THE_PANE, id));
    expect(ask('ActivityDaily', 'getReward_Tp121', WIPE_THE_PANE, id)).toEqual(refusedAs('activity_reward_taken'));
  }
});

test('a floor holds each of its prizes once, and the tower ends at its top', async () => {
  const { p, ask } = await visit('full');
  const floors = cardsUpstairs(p.my.Player.daily_level, 0).extra;
  // The jackpot of his present floor lies under one of these six cards, and the stairs stay closed
  // until it is found. So all six are turned.
  for (const position of [1, 3, 4, 6, 8, 9]) reply(ask('Flop', 'flop', CARDS_UPSTAIRS, position));
  // Goes through floors 5 to 10. The stairs open at the start of each round because the round
  // before turned all nine cards.
  for (const level of range(6, 5)) {
    expect(reply(ask('Flop', 'next', CARDS_UPSTAIRS))).toEqual({ actId: CARDS_UPSTAIRS, level, choice: {}, flopped: {} });
    const jackpot = [floors[level].selectItem1[0], floors[level].selectNum1[0]] as const;
    // Before a jackpot is chosen no card can be turned, since the game doesn't know yet what lies
    // on the floor.
    expect(ask('Flop', 'flop', CARDS_UPSTAIRS, 1)).toEqual(refusedAs('flop_cannot'));
    // Item and count must match an entry in the floor's list; the right item with one more piece
    // is refused.
    expect(ask('Flop', 'choose', CARDS_UPSTAIRS, jackpot[0], jackpot[1] + 1)).toEqual(refusedAs('common_game_praram'));
    reply(ask('Flop', 'choose', CARDS_UPSTAIRS, ...jackpot));
    const won = range(9).flatMap(position => payOf(reply(ask('Flop', 'flop', CARDS_UPSTAIRS, position)).dropData));
    // The order of the cards is chance, so both sides are sorted. A plain sort compares the pairs
    // as text, which is enough because both sides are sorted the same way.
    expect(won.sort()).toEqual([jackpot, ...goodsOf(floors[level], 'fixItem', 'fixNum')].sort());
  }
  // Past the top there is no floor 11: the answer still names floor 10.
  expect(reply(ask('Flop', 'next', CARDS_UPSTAIRS))).toMatchObject({ level: 10 });
});

test('a picture takes about 25 tickets of a clever player, pays once and begins anew', async () => {
  const { p, ask } = await visit('full');
  // Reads the strips from the state again at every call, since spins and locks change them.
  const strips = () => Object.values(p.my.ActivityDaily.runs[WHO_IS_IT].state as Record<string, PuzzleSlot>);
  const alike = (id: number) => strips().filter(strip => strip.id === id).length;
  const before = countOf(p, FAIR_TICKET);
  const PICTURES = 40;
  for (const _ of range(PICTURES)) {
    // A picture is complete when all six strips show the same as the first one.
    while (alike(strips()[0].id) < 6) {
      // The clever player holds strips once four or more are alike and lets the others spin. The
      // request switches a lock over, so it is sent just where the lock differs from what he
      // wants. With four alike and two odd, the four are locked and the two stay free.
      for (const [i, { id, lock }] of strips().entries()) if (lock !== Number(alike(id) >= 4)) reply(ask('ActivityPuzzle', 'changeLock', WHO_IS_IT, i + 1));
      reply(ask('ActivityPuzzle', 'spinning', WHO_IS_IT));
    }
    // A complete picture can't be spun away by mistake; it has to be exchanged first.
    expect(ask('ActivityPuzzle', 'spinning', WHO_IS_IT)).toEqual(refusedAs('common_game_praram'));
    // The answer with the prize is the one before the last here, so the last is cut off before
    // reply looks at the end. The first drop is the hero, the rest are goods.
    const [hero, ...goods] = reply(ask('ActivityPuzzle', 'exchange', WHO_IS_IT).slice(0, -1)).dropData;
    expect(hero.petID).toBeTruthy();
    // The goods alone are worth 20 tickets; the hero comes on top and is not measured.
    expectPay(p.my.Player.daily_level, payOf(goods), 20, TICKET_PAYS);
    expect(ask('ActivityPuzzle', 'exchange', WHO_IS_IT)).toEqual(refusedAs('puzzle_cannot_exchange'));
  }
  // Luck decides how long a picture takes, so the average of 40 is tested loosely: more than 18
  // and fewer than 32 tickets.
  expect(Math.abs((before - countOf(p, FAIR_TICKET)) / PICTURES - 25)).toBeLessThan(7);
  for (const slot of range(5)) reply(ask('ActivityPuzzle', 'changeLock', WHO_IS_IT, slot));
  // Five strips may be locked, but the sixth must stay free, or there would be nothing left to
  // spin.
  expect(ask('ActivityPuzzle', 'changeLock', WHO_IS_IT, 6)).toEqual(refusedAs('puzzle_cannot_lock'));
});

test('the road pays a ticket for each full goal, rests when the round is over, and begins again after an hour', async () => {
  const clock = testClock();
  const { ask } = await visit('full', await testGame(clock));
  const donate = (item: number, count: number) => ask('ActivitySpringFestival', 'donate120', MEND_THE_ROAD, item, count);
  // The goal for buns is 20. Nineteen fill it almost and bring no ticket yet.
  expect(reply(donate(BUNS, 19))).toMatchObject({ drop: [], boss: { total: 19 }, role: { contribution: 91 } });
  // Two more would make 21. A gift that goes past the goal is refused as a whole, not cut down to
  // what fits.
  expect(donate(BUNS, 2)).toEqual(refusedAs('common_game_praram'));
  // The twentieth bun pays the ticket and sets the goal back to 0, so that it can be filled again.
  expect(reply(donate(BUNS, 1))).toMatchObject({ drop: [{ objectID: FAIR_TICKET, objectCount: 1 }], role: { subProgress: { [BUNS]: 0 } } });
  for (const _ of range(6)) reply(donate(CHICKEN, 4));
  // A bun counts 1 and a chicken 5. His own contribution grows in full, 92 + 28 * 5 = 232, while
  // the total of the road would be 160 and stops at 150, which ends the round.
  expect(reply(donate(CHICKEN, 4))).toMatchObject({ boss: { status: 2, total: 150 }, role: { contribution: 232 } });
  expect(donate(BUNS, 1)).toEqual(refusedAs('spring_festival_boss_reborn'));
  // An hour in milliseconds. After it the total starts from nothing, and one tea brings it to 3.
  clock.time += 3_600_000;
  expect(reply(donate(TEA, 1))).toMatchObject({ boss: { status: 3, total: 3 } });
});

// ---- what they refuse ----

type Asking = (ask: Visitor['ask']) => Answer[];
// Each row holds a name, a request and the code it must be refused with. The requests rely on what
// the ready-made account has done already, such as opened boxes and a chosen jackpot.
test.each<[string, Asking, string]>([
  ['ten dips for nine tickets', ask => ask('ActivityDraw', 'draw', LUCKY_DIP, 1), 'activity_draw_ticket_not_enough'],
  ['ten guests for nine tickets', ask => ask('ThemeAct', 'drawLimited', MEET_THE_BOAT, 1), 'activity_draw_ticket_not_enough'],
  ['a dip of no known size', ask => ask('ActivityDraw', 'draw', LUCKY_DIP, 2), 'common_game_praram'],
  ['a dip in another game', ask => ask('ActivityDraw', 'draw', MEET_THE_BOAT, 0), 'activity_close'],
  ['a box that was opened', ask => ask('ActivityDraw', 'takeScoreReward', LUCKY_DIP, 1), 'activity_reward_taken'],
  ['a box that is too high', ask => ask('ActivityDraw', 'takeScoreReward', LUCKY_DIP, 3), 'activity_reward_not_reached'],
  ['the pay of a rank as a box', ask => ask('ActivityDraw', 'takeScoreReward', LUCKY_DIP, 5), 'common_game_praram'],
  ['a box for more lines than are clear', ask => ask('ActivityDaily', 'getReward_Tp121', WIPE_THE_PANE, 104), 'activity_reward_not_reached'],
  ['a card that lies open', ask => ask('Flop', 'flop', CARDS_UPSTAIRS, 2), 'flop_cannot'],
  ['a second jackpot', ask => ask('Flop', 'choose', CARDS_UPSTAIRS, MONEY.CARDS, 1), 'flop_cannot_choose'],
  ['the stairs before the jackpot', ask => ask('Flop', 'next', CARDS_UPSTAIRS), 'flop_cannot_next'],
  ['tea for the beast', ask => ask('ActivitySpringFestival', 'donate119', MOVE_IT_ALONG, TEA, 1), 'common_game_praram'],
  ['a box beyond the next', ask => ask('ActivitySpringFestival', 'takeRward119', MOVE_IT_ALONG, 3), 'activity_reward_not_reached'],
  ["a task of tomorrow's", ask => ask('ActivityDaily', 'takeMissionReward', KITCHEN_DUTY, 2001), 'activity_reward_not_reached'],
  ['goods that are sold out', ask => ask('ActivityDaily', 'pointsExchange', TAKE_HOME, 2), 'activity_exchange_max'],
  ['no tallies at all', ask => ask('ActivityDaily', 'buyPointsGachaCoins', LONG_TABLE, 0), 'common_game_praram'],
])('refused, with nothing changed: %s', async (_what, asking, code) => {
  const game = await testGame();
  const { p, ask } = await visit('full', game);
  // Leaves nine tickets, one too few for a draw of ten.
  game.step(() => take(p, { [FAIR_TICKET]: countOf(p, FAIR_TICKET) - 9 }));
  // The state is kept as text, because a reference to the same objects would change along with
  // them and the comparison would prove nothing.
  const before = JSON.stringify([p.my.ActivityDaily, p.my.Item, p.my.Player]);
  expect(asking(ask)).toEqual(refusedAs(code));
  expect(JSON.stringify([p.my.ActivityDaily, p.my.Item, p.my.Player])).toBe(before);
});

// ---- how they end ----

const lettersOf = ({ p }: Visitor, ...sources: number[]) => p.my.AwardCenter.mails.filter(mail => sources.includes(Number(mail.awardFrom)));

test('at the end of the week every rank is paid once, and closed boxes come by letter', async () => {
  const clock = testClock();
  const full = await visit('full', await testGame(clock));
  // Plays four events, so that each has a score to rank when the week is over.
  for (const _ of range(7)) {
    reply(full.ask('ActivityDraw', 'draw', LUCKY_DIP, 1));
    reply(full.ask('ThemeAct', 'drawLimited', MEET_THE_BOAT, 1));
    reply(full.ask('ActivityDaily', 'spinPointsGacha', LONG_TABLE, true));
    reply(full.ask('ActivitySpringFestival', 'donate120', MEND_THE_ROAD, CHICKEN, 4));
  }
  expect(reply(full.ask('ActivityDraw', 'getRank', LUCKY_DIP))).toMatchObject({ myInfo: { rank: 1, score: 860 } });
  // Goes on for three weeks, one at a time, with a request after each so that the game can act. A
  // rank paid again in a later week would show as a second letter.
  for (const _ of range(3)) {
    clock.time += 7 * DAY_MS;
    full.ask('ActivityDaily', 'queryDailyDB');
  }
  const ranks = lettersOf(full, 26, 37, 64, 65, 66);
  // Exactly one letter from each of the five sources, in whatever order they came.
  expect(ranks.map(mail => mail.awardFrom).sort()).toEqual([26, 37, 64, 65, 66]);
  for (const mail of ranks) expect(mail.objs).toEqual({ [MONEY.INGOTS]: 28 });
  expect(lettersOf(full, 69)[0].objs[MONEY.WHETSTONES]).toBeGreaterThan(0);
  // Tallies and buns belong to events that are over, and what was left of them is gone.
  expect([countOf(full.p, TALLY), countOf(full.p, BUNS)]).toEqual([0, 0]);
});

test.each([
  ['on its last evening', 6, 2, 2],
  ['on its fourth day, and nobody came again', 3, 0, 9],
  ['on its first day, and nobody came again', 0, 3, 14],
])('spins that were left of the lamp %s win the next slots by letter, and with the last one the chest', async (_when, day, num, slots) => {
  // Other events send letters with the same source number, so they are kept out to leave just the
  // lamp's.
  await onlyEvents(EVENT.TURNING_LAMP);
  const clock = testClock();
  const game = await testGame(clock);
  const full = await visit('mid', game);
  const { p, ask } = full;
  const pass = (days: number) => {
    clock.time += days * DAY_MS;
    ask('ActivityDaily', 'queryDailyDB');
  };
  pass(day);
  // Sets the spins after the days have passed, which replaces those that came with them. Slots 3
  // and 10 count as won.
  game.step(() => void Object.assign(p.my.ActivityDaily.runs[TURNING_LAMP].state as object, { num, award: [3, 10] }));
  // Brings every case to day 10, whatever day it started from, and the next line to day 17.
  pass(10 - day);
  pass(7);
  const { cases, extra } = turningLamp(p.my.Player.daily_level, 0);
  // Spins that are left win in the order of the table, not by luck, so the prizes can be foretold.
  // With 0 spins on the fourth day, three more days bring 9. On the first day it would be 3 + 6 *
  // 3 = 21, but just 14 slots are left.
  const left = Object.values(cases).filter(({ number }) => ![3, 10].includes(number));
  // The chest is added only when the last open slot was won as well.
  const won = [...left.slice(0, slots).map(({ reward, num }) => [reward, num] as const), ...(slots === left.length ? goodsOf(extra[1], 'reward', 'num') : [])];
  // All of it must come in a single letter, although the clock went on for another week.
  expect(lettersOf(full, 69).map(({ objs }) => objs)).toEqual([Object.fromEntries(pairs(won))]);
});

test("the holiday's tasks count from their day on, and on Sunday only exchanging is left", async () => {
  const clock = testClock();
  const game = await testGame(clock);
  const { p, ask } = await visit('mid', game);
  // The game starts on a Monday, so 15 days later it is the Tuesday of the third week.
  clock.time += 15 * DAY_MS;
  ask('ActivityDaily', 'queryDailyDB');
  game.step(() => p.did(constants.T_CRUISE_CHALLENGE, 10));
  // Just the tasks of the days so far have an entry; those of later days are not there to be
  // counted yet.
  expect(Object.keys(p.my.ActivityDaily.runs[KITCHEN_DUTY].state as object)).toHaveLength(6);
  expect(payOf(reply(ask('ActivityDaily', 'takeMissionReward', KITCHEN_DUTY, 2001)).dropData)).toEqual([[TALLY, 30]]);
  const ingots = countOf(p, MONEY.INGOTS);
  reply(ask('ActivityDaily', 'buyPointsGachaCoins', LONG_TABLE, 10));
  // Ten tallies cost 40 Ingots, 4 for each.
  expect(ingots - countOf(p, MONEY.INGOTS)).toBe(40);

  // Day 20 is the Sunday of the same week. Spinning is refused by then, but compliments can still
  // be exchanged, here 20 of them.
  clock.time += 5 * DAY_MS;
  ask('ActivityDaily', 'queryDailyDB');
  expect(ask('ActivityDaily', 'spinPointsGacha', LONG_TABLE, false)).toEqual(refusedAs('activity_draw_over'));
  const compliments = countOf(p, COMPLIMENT);
  reply(ask('ActivityDaily', 'pointsExchange', TAKE_HOME, 6));
  expect(compliments - countOf(p, COMPLIMENT)).toBe(20);
});
