/*
 * Plays whole lives of events against an opened game whose clock the tests move by hand, and
 * checks what the client is told and what the mailbox holds. Rules are put into the shared
 * registry first, because runs begin from it as soon as an account arrives. A test then changes
 * state inside game.step, jumps to another noon, and reads the messages that the tick brought.
 * Expected dates, ranks and sums are written out by hand, so they depend on the calendar and on
 * how the accounts were filled.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { calendar, EVENT_ID } from '../../content/events/calendar';
import { FAIR_TICKET } from '../../content/events/rows';
import type { ActivityControl } from '../../content/protocol/ActivityConfig';
import { textId } from '../../content/schema';
import { topupOfPack } from '../../content/tables/topup';
import { constants } from '../../src/rules/constants';
import { EVENT, type EventType } from '../../src/rules/events';
import { onlyEvents } from '../../tests/support/events';
import { type Answer, testClock, visit } from '../../tests/support/testclient';
import { openGame } from '../core/open';
import { type EventRules, eventType, eventTypes, soldPack } from './events';
import { countOf, give, take } from './holdings';

const { DROP_BY } = EVENT_ID;
const INGOTS = constants.ITEM_DIAMOND;
const BUNS = 45031;
/**
 * Days count on from 1 January 2026 and may pass 31, since Date rolls over: noon(33) is 2 February
 * and noon(40) is 9 February, a Monday.
 */
const noon = (day: number) => new Date(2026, 0, day, 12).getTime();

beforeEach(() => onlyEvents(EVENT.DROP_BY));

/** A type that keeps one number, in place of the real one. */
function standIn(tp: EventType, more: Partial<EventRules<{ n: number }, { cases: Record<string, object> }>> = {}) {
  // The returned lookup knows its type by tp alone, so it finds runs by whatever rules are
  // registered at the time of the call.
  eventTypes.delete(tp);
  return eventType(tp, { rows: () => ({ cases: {} }), fresh: () => ({ n: 0 }), ...more });
}

/** Monday 5 January is the first day of week 1. */
async function arrive(account: string, day = 5) {
  const clock = testClock(noon(day));
  // not testGame, whose accounts were filled with the calendar's own events
  const game = await openGame({ clock });
  const visitor = await visit(account, game);
  // The first news() empties the queue, so the answer holds just what the tick sent. A jump over
  // several days is a single tick, as when the player stayed away.
  const goTo = (day: number) => {
    visitor.news();
    clock.time = noon(day);
    game.tick();
    return visitor.news();
  };
  const letters = (source: number, p = visitor.p) => p.my.AwardCenter.mails.filter(({ awardFrom }) => awardFrom === source);
  return { ...visitor, game, goTo, letters };
}
/**
 * Gives undefined when no such message came, which lets a test prove silence as well.
 */
const last = <T>(news: Answer[], reply: string) => news.findLast(([name]) => name.endsWith(reply))?.[1] as T;
const controls = (news: Answer[]) => last<Record<number, ActivityControl>>(news, 'onSetActivityControlConfig');

describe('the calendar', () => {
  // The three times are the start, the last second before closes and the last second before until.
  // LONG_TABLE closes a day before it ends, so its second time is the 24th and its third the 25th.
  // The account mid counts 3 January as its first day, which makes 10 January its day 8.
  test.each([
    ['always', EVENT_ID.HOT_SOUP, 7, ['20260107000000', '20991231235959', '20991231235959']],
    ['every week', DROP_BY, 14, ['20260112000000', '20260118235959', '20260118235959']],
    ['a season', EVENT_ID.MERIT_BOOK, 31, ['20260105000000', '20260201235959', '20260201235959']],
    ['week 3, closing on Sunday', EVENT_ID.LONG_TABLE, 21, ['20260119000000', '20260124235959', '20260125235959']],
    ['week 3, in week 2', EVENT_ID.LONG_TABLE, 18, undefined],
    ['week 4, before the first week 1', EVENT_ID.FEED_THE_CREW, 4, ['20251229000000', '20260104235959', '20260104235959']],
    ['days 1 to 14, on day 8', EVENT_ID.HOUSEWARMING, 10, ['20260103000000', '20260116235959', '20260116235959']],
    ['days 1 to 7, on day 8', EVENT_ID.FIRST_WEEK, 10, undefined],
    ['never', EVENT_ID.CLEARANCE, 5, undefined],
    ['above his level', EVENT_ID.ONE_OFF, 5, undefined],
  ])('%s', async (_when, id, day, times) => {
    // Must come before arrive, since beginRuns passes over an event whose type isn't registered.
    standIn(calendar.find(event => event.id === id)!.tp);
    const control = controls((await arrive('mid', day)).news())[id];
    expect(control && [control.start_time, control.to_end_time, control.podium_deadline]).toEqual(times);
  });

  test('full has every event, and nobody ever has more than six icons', async () => {
    for (const { tp } of calendar) standIn(tp);
    // Events that share a list or a group count as one icon, and those without any icon drop out.
    const icons = (all: ActivityControl[]) => new Set(all.map(c => c.singleEnterIcon ?? c.secGroupIcon ?? (c.groupIcon && c.groupID)).filter(Boolean)).size;
    const everything = Object.values(controls((await arrive('full')).news()));
    expect([everything.length, icons(everything)]).toEqual([calendar.length, 6]);
    const { p, game, goTo } = await arrive('mid');
    // With this level, few events are held back by it while the loop passes through more than four
    // weeks.
    game.step(() => void (p.my.Player.level = 80));
    for (let day = 6; day < 40; day++) expect(icons(Object.values(controls(goTo(day)))), `day ${day}`).toBeLessThanOrEqual(6);
  });

  test('an event begins with the level, is sent at once with the control map last, and counts that day once', async () => {
    const { p, game, news, goTo } = await arrive('new');
    expect(controls(news())[DROP_BY]).toBeUndefined();
    game.step(() => give(p, { [constants.ITEM_EXP]: 40_000 }));
    expect(p.my.Player.level).toBeGreaterThanOrEqual(40);
    const told = news().filter(([name]) => /^Activity(Config|Daily)/.test(name));
    // The slice keeps just the final message, so this fails if anything of these modules follows
    // the control map.
    expect(controls(told.slice(-1))[DROP_BY]).toMatchObject({ tp: EVENT.DROP_BY, groupID: 1, activity_name: String(textId(['常来坐坐', 'Drop By'])) });
    expect(last(told, 'onUpdateDailyDB')).toMatchObject({ activityDB: { [DROP_BY]: { day: 1 } } });
    // Three days have passed but the count rises by one, because it counts the days on which he
    // came.
    expect(last(goTo(8), 'onUpdateDailyDB')).toMatchObject({ activityDB: { [DROP_BY]: { day: 2 } } });
  });

  test('an event that is done goes at midnight and stays away', async () => {
    const gift = standIn(EVENT.HELLO_GIFT, { isDone: ({ state }) => state.n > 0 });
    const { p, game, goTo } = await arrive('mid');
    game.step(() => void gift(p).state.n++);
    // isDone is asked at midnight, so the run can still be found on the day it is finished.
    expect(gift.find(p)).toBeDefined();
    // The saved run stays, marked as done, and that keeps beginRuns from starting it again on day
    // 7.
    for (const day of [6, 7]) expect(controls(goTo(day))[EVENT_ID.HELLO_GIFT]).toBeUndefined();
    expect(game.step(() => gift(p))).toBe('activity_close');
  });
});

describe('the end of a run', () => {
  test('what was earned comes by letter, once however long the player was away, and the next run begins fresh', async () => {
    const { p, goTo, letters } = await arrive('mid');
    goTo(40);
    goTo(41);
    // days 2 and 3 were reached and not claimed
    expect(letters(69).map(({ objs }) => objs)).toEqual([{ [FAIR_TICKET]: 4, [INGOTS]: 6 }]);
    // Day 40 began a new weekly run and day 41 is its second day.
    expect(p.my.ActivityDaily.runs[DROP_BY].state).toEqual({ day: 2, take: [] });
  });

  test('tokens become Coins, those in the bag and those that were owed', async () => {
    standIn(EVENT.FEED_THE_CREW, { owed: () => ({ [BUNS]: 2 }) });
    for (const tp of [EVENT.MOVE_IT_ALONG, EVENT.MEND_THE_ROAD]) standIn(tp, { leftovers: [BUNS] });
    const { p, game, goTo, letters } = await arrive('mid', 26);
    game.step(() => take(p, { [BUNS]: countOf(p, BUNS) - 5 }));
    goTo(33);
    // 5 in the bag and 2 owed make 7, at 1000 Coins each. Tokens are gathered in a Set, so naming
    // BUNS in two types doesn't pay twice.
    expect(letters(68).map(({ objs }) => objs)).toEqual([{ [constants.ITEM_GOLD]: 7000 }]);
    expect([countOf(p, BUNS), letters(69).some(({ objs }) => BUNS in objs)]).toEqual([0, false]);
  });

  test('everybody gets the rank that he held, once; too few points get none', async () => {
    const dip = standIn(EVENT.LUCKY_DIP, {
      ranks: { letter: 37, par: 400, least: 100, score: (_p, { state }) => state.n, pay: (_run, rank) => ({ [INGOTS]: 100 - rank }) },
    });
    const { p, game, goTo, letters } = await arrive('mid');
    const players = [p, (await visit('full', game)).p, (await visit('new', game)).p];
    game.step(() => {
      // The newcomer needs the event's level and a begun run, or dip would refuse him below.
      Object.assign(players[2].my.Player, { roleName: 'Ann', level: 40 });
      players[2].did(constants.T_OWER_LEVEL, 1, 40);
      for (const [i, points] of [600, 500, 90].entries()) dip(players[i]).state.n = points;
    });
    goTo(12);
    // A second midnight must not pay the ranks again.
    goTo(13);
    // pay gives 100 less the rank, so 99 and 98; 90 points are under the least of 100.
    expect(players.map(player => letters(37, player).map(({ params, objs }) => [params?.rank, objs[INGOTS]]))).toEqual([[[1, 99]], [[2, 98]], []]);
  });
});

test('a pack is sent as a row of giftPack, and sold by its event at its own price only', async () => {
  const name = ['包', 'Pack'] as const;
  eventType(EVENT.WEEKLY_PACKS, {
    rows: () => ({ cases: {}, packs: [{ id: 102101, name, price: 6, goods: [[FAIR_TICKET, 3] as const] }] }),
    fresh: () => ({}),
    // Package 1 becomes pack 102101, while package 2 finds no row and is refused.
    sells: (_p, run, order) => soldPack(run, 102100 + order.packageID, order),
  });
  const { p, ask, news } = await arrive('mid');
  expect(last(news(), 'onSetActivityAnywayConfig')).toEqual({
    giftPack: expect.objectContaining({ 102101: { id: 102101, name: String(textId(name)), cost: 3006, item1: FAIR_TICKET, num1: 3 } }),
  });
  const before = countOf(p, FAIR_TICKET);
  // Returns the error code of the order, or undefined when it went through.
  const order = (price: number, actID: number, packageID: number) =>
    last(ask('Topup', 'queryOrderID', { topupID: topupOfPack(price), actID, packageID, payplatform: 'android' }), 'onErrorCode');
  expect([
    order(0, EVENT_ID.WEEKLY_PACKS, 1),
    order(6, EVENT_ID.WEEKLY_PACKS, 2),
    order(6, EVENT_ID.PACKED_LUNCH, 1),
    order(6, EVENT_ID.WEEKLY_PACKS, 1),
  ]).toEqual(['common_game_praram', 'activity_package_not_exit', 'activity_close', undefined]);
  // Three tickets are one pack, so the refused orders gave nothing.
  expect(countOf(p, FAIR_TICKET) - before).toBe(3);
});

test('events hear of Ingots that are spent, but not of what a ready-made account was filled with', async () => {
  const spent = standIn(EVENT.MONEY_BACK, {
    deed(_p, { state }, kind, count) {
      if (kind === constants.T_ITEM_BUY_CNT || kind === constants.T_PET_ALL_CALL_CNT) state.n += count;
    },
  });
  const { p, game } = await arrive('full');
  game.step(() => take(p, { [INGOTS]: 30, [constants.ITEM_GOLD]: 5 }));
  // Exactly 30 shows that neither the 5 Coins nor the filling of the account was counted.
  expect(spent(p).state.n).toBe(30);
});
