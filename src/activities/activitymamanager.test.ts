/*
 * Tests the store of events from outside: which icons it lists, which limited offers it keeps and
 * opens, and when a red point lights. A test puts records into the store with setData, starts
 * events with run and then asks the store. Before each test a new role starts, and clock, level,
 * prestige, channel and item counts get fixed values, so that the expected results follow from the
 * numbers written here. Red points are checked in pairs, one state in which something waits and a
 * close neighbour in which nothing does.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { ActivityControl } from '../../content/protocol/ActivityConfig';
import { startRole } from '../foundation/basemanager';
import { clientdb } from '../foundation/clientdb';
import { commondefine as D } from '../foundation/commondefine';
import { player, sdk, server } from '../foundation/ports';
import { tipsmanager } from '../foundation/tipsmanager';
import { configEnum, SDK_ENUM } from '../foundation/urlconfig';
import { Server } from '../net/csdefmanager';
import { EVENT, type EventType } from '../rules/events';
import { HOUR } from '../rules/time';
import { activitymamanager } from './activitymamanager';

/**
 * Loads the modules at once, because the store knows an event's icons, tips and red points only
 * after they have been registered. A new folder beside this test is picked up by itself if it has
 * an index, openers or Activity* file, but only one level deep; the top-up module lies elsewhere
 * and is named separately.
 */
const families = import.meta.glob<{ install?(): void }>(
  ['./{iconentries,openers,redpoints}.ts', './*/{index,openers,Activity*}.ts', '../commerce/topup/index.ts'],
  { eager: true },
);
// Runs once for the whole file while roles change before each test, so what is registered here has
// to outlast startRole.
for (const family of Object.values(families)) family.install?.();

/**
 * Half an hour past local midnight, in seconds. NOW - HOUR therefore falls on the day before and
 * NOW - 60 on the same day, which is how the cases below tell a claim of yesterday from one of
 * today.
 */
const NOW = new Date(2026, 0, 7, 0, 30).getTime() / 1000;
/**
 * The event that the red point cases run, and the one item that the player owns. The key flopDB7
 * in the table below spells out the same 7, so the two must change together.
 */
const [ID, TICKET] = [7, 45007];
/**
 * Looks the instance up at each call, so that nothing holds on to one from before startRole.
 */
const store = () => activitymamanager.instance;
let logins = 0;

beforeEach(() => {
  vi.restoreAllMocks();
  // Running an event may ask the server for its record, so these requests need something to call.
  // restoreAllMocks doesn't undo Object.assign, and this line also removes the query that a test
  // below puts in.
  Object.assign(Server, { Flop: { query() {} }, ActivityPuzzle: { query() {} }, ActivitySpringFestival: { query119() {}, query120() {} } });
  startRole(String(++logins));
  server.fill({ getNowServerTime: () => NOW });
  // The icon cases ask for level 51 and prestige 2, each just one more than the player has.
  player.fill({ getLevel: () => 50, getMyVipLevel: () => 1 });
  sdk.fill({ getIsAudit: () => false });
  // A plain field and no mock, so the test that sets it to true relies on this line to put it
  // back.
  D.IS_IOS_CHECK = false;
  vi.spyOn(configEnum, 'getChannel').mockReturnValue(SDK_ENUM.NONE);
  // Pack 1 is free, as its cost leads to the top-up row with cost 0; pack 2 costs 6. Pack 2 stays
  // 60 seconds, and an offer made exactly 60 seconds ago has run out, while pack 1 has no limit.
  const giftPack = { 1: { id: 1, cost: 3000 }, 2: { id: 2, cost: 3006, stayTimes: 60 } };
  clientdb.instance.setServerCfg({ giftPack, topup: { 3000: { cost: 0 }, 3006: { cost: 6 } } });
  vi.spyOn(clientdb.instance, 'getDataByID').mockImplementation(id => ({ getCount: () => (id === TICKET ? 10 : 0) }) as never);
});

/**
 * The least that an event needs to be shown to this player. The overrides come last, so a case can
 * also take a default away, as with showLevel: undefined.
 */
const control = (activity: number, more: Partial<ActivityControl>): ActivityControl => ({
  bianhao: activity,
  activity,
  tp: EVENT.DROP_BY,
  showLevel: 1,
  ...more,
});
const run = (...records: ActivityControl[]) => store().setData({ activityControlConfig: Object.fromEntries(records.map(one => [one.activity, one])) });
/**
 * Numbers the rows from 1, both as keys and in number_1: rows({ number: 4 }) gives { 1: {
 * number_1: 1, number: 4 } }. A row may bring its own number_1.
 */
const rows = (...list: object[]) => Object.fromEntries(list.map((row, i) => [i + 1, { number_1: i + 1, ...row }]));
/**
 * Wraps each value as activitydata.setting reads it: { cost_item_id: 1 } becomes { cost_item_id: {
 * value: 1 } }.
 */
const settings = (values: object) => Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }]));

describe('icons', () => {
  const shown = () =>
    store()
      .getActivityIconList()
      .map(({ icon, dataList }) => `${icon} ${dataList.map(({ activity }) => activity)}`);

  test('lists, then groups, then single events; one event may stand behind all three', () => {
    run(
      control(1, { singleEnterIcon: 'late', singleEnterSort: 2 }),
      control(2, { singleEnterIcon: 'early', singleEnterSort: 1, groupID: 5, groupIcon: 'group', groupSort: 2, secGroupID: 3, secGroupIcon: 'list' }),
      control(3, { groupID: 5, groupIcon: 'other', groupSort: 1 }),
      control(4, { groupID: 4, groupSort: 9, secGroupID: 3 }),
    );
    // Event 2 stands in the list, in group 5 and alone. The group's icon is that of event 2,
    // although event 3 comes first in it by groupSort. Event 4 has no icon for its group and
    // appears in the list only.
    expect(shown()).toEqual(['ui/list 4,2', 'ui/group 3,2', 'ui/early 2', 'ui/late 1']);
    const group = (id: number) => store().getGroupActivityList(store().getActivityConfigByID(id)!);
    // Event 1 names no group and gets an empty list. Event 2 also belongs to a list and gets
    // itself alone, while event 3 with the same groupID gets both, in the order of groupSort.
    expect([1, 2, 3].map(id => group(id).map(({ activity }) => activity))).toEqual([[], [2], [3, 2]]);
  });

  // Each case spoils one thing in a record that would otherwise show, as event 1 does in the test
  // above.
  test.each([
    ['a higher level', { showLevel: 51 }],
    ['no level', { showLevel: undefined }],
    ['more prestige', { VIPlevel: 2 }],
    ['another channel', { tp: EVENT.SEND_WORD }],
    ['an offer that has run out', { tp: EVENT.THE_PEDLAR }],
    ['a one-time offer that was never made', { tp: EVENT.ONE_OFF }],
    ['spending', { tp: EVENT.ASK_THE_CLERK }],
  ])('none for an event that wants %s', (_what, more) => {
    // The offer for pack 2 is just 60 seconds old and so has run out. limitedOnceDB stays
    // unfilled, which makes the one-time offer one that was never made.
    store().setData({ limitedDB: { 2: { num: 1, time: NOW - 60 } } });
    run(control(1, { singleEnterIcon: 'x', ...more }));
    expect(shown()).toEqual([]);
  });
});

describe('offers', () => {
  test('only a new or larger one counts as news, and each stays as long as its pack says', () => {
    // The number is compared with the one held last and not with the highest so far. Falling from
    // 2 to 1 is no news, nor is a second 1, but the last 2 is larger than the 1 before it and
    // raises the count again.
    const tips = [2, 1, 1, 2].map(num => {
      store().setData({ limitedDB: { 1: { num, time: NOW - HOUR }, 2: { num, time: NOW - HOUR } } });
      return store().limitedTip;
    });
    expect(tips).toEqual([1, 1, 1, 2]);
    // Both offers are an hour old: pack 2 with its 60 seconds is gone, pack 1 without a limit
    // remains.
    expect(store().getLimitedDB()).toEqual([{ id: 1, num: 2, time: NOW - HOUR }]);
  });

  test.each([
    ['usually', () => {}, ['prefab/activity/limitgift', 'prefab/activity/activitytip34']],
    ['not in review', () => sdk.fill({ getIsAudit: () => true }), []],
    ['not in the review for iOS', () => void (D.IS_IOS_CHECK = true), []],
  ])('they open: %s', (_when, prepare, paths) => {
    const opened = vi.spyOn(tipsmanager.instance, 'showTip').mockImplementation(() => {});
    const offers = { 1: { num: 1, time: NOW } };
    // Each record uses its type as its id, so the case rows stored under 34 are found by the
    // type's number.
    const records = [EVENT.THE_PEDLAR, EVENT.ONE_OFF, EVENT.CLEARANCE].map(tp => control(tp, { tp, viewType: 1 }));
    store().setData({ activityCaseConfig: { 34: rows({ giftId: 1 }) }, limitedDB: offers, limitedOnceDB: offers });
    run(...records);
    // Comes after the offers and events are in the store, so that an empty result is due to the
    // review and not to missing data.
    prepare();
    for (const record of records) tipsmanager.instance.showActivityTipByTP(record);
    expect(opened.mock.calls.map(([path]) => path)).toEqual(paths);
  });
});

describe('red points', () => {
  const progress = (record: object) => ({ activityDB: { [ID]: record } });
  // won is the length of the award list. Both states of the lamp have 16 wins and differ only in
  // num and lastAward.
  const turn = (won: number, num: number, lastAward: number) => ({ turnDB: { [ID]: { award: Array(won).fill(1), num, lastAward } } });
  // This record lies directly under the event's id and not in activityDB. Without extra rows, key
  // 50101 lights the point and 60101 doesn't, with the same v and s. With an extra row asking for
  // 20, percent decides: 20 lights it, 19 doesn't.
  const week = (key: number, percent = 0) => ({ [ID]: { data: { [key]: { v: 1, s: 1 } }, award: {}, percent } });
  // By default 30 points are given and the award is taken, so nothing waits; awarded: 0 makes it
  // wait. In the case with subProgress, 10 and the 10 tickets in hand make the 20 of
  // reward_speed1, while 9 falls one short.
  const donor = (role: object) => ({ Festival: { [ID]: { role: { contribution: 30, awarded: 1, ...role } } } });
  const grid = { mapTimes: { 1: 1, 2: 1 }, lineList: { 1: [1, 2] }, lineRewardId: [1], rewardIdList: [2] };
  const paying = { param3: 1, param4: 1 };
  const shares = rows({ id: 1, reward_type: 0 }, { id: 2, reward_type: 1, condParam: 5 });
  // For SEND_WORD the total of 5 reaches condParam 5, so row 2 waits until totalRewardList names
  // it; a second share on a day with daily_number 1 adds nothing. For TEA_HOUSE the same record
  // means that nothing waits.
  const shared = { dailyCount: 1, dailyRewardCount: 1, totalCount: 5 };

  /** A type, its rows and extra rows, a store in which something waits, and one in which nothing does. */
  test.each<[EventType, object, object, object, object]>([
    [
      EVENT.CHECK_IN,
      rows({ Display: 3, number_days: 1 }),
      {},
      progress({ checkNormal: 30, normalTime: 0 }),
      progress({ checkNormal: 30, normalTime: NOW - HOUR }),
    ],
    [EVENT.DROP_BY, rows({ number: 1 }, { number: 2 }), {}, progress({ day: 2, take: [2] }), progress({ day: 1, take: [1] })],
    [EVENT.PAID_AT_ONCE, rows({ Recharge_number: 6 }), {}, progress({ complete: { 6: 1 } }), progress({ complete: { 6: 1 }, awardNum: { 1: 1 } })],
    [EVENT.IT_ADDS_UP, rows({ Recharge_number: 6 }), {}, progress({ accu: 6, awardNum: {} }), progress({ accu: 5, awardNum: {} })],
    [EVENT.FEED_THE_CREW, rows({ number: 3 }), {}, progress({ 1: { accu: 3 } }), progress({ 1: { accu: 3, awardNum: 1 } })],
    [EVENT.DAILY_PACKS, rows({ giftId: 2 }), {}, {}, { topupDB: { [ID]: {} } }],
    [EVENT.STEP_BY_STEP, rows({ level: 10 }), {}, progress({ level: 10 }), progress({ level: 10, take: { 10: true } })],
    [EVENT.MERIT_BOOK, rows({ itemNum: 5 }), {}, progress({ accu: 5, state: 1, awardNum: { 1: 1 } }), progress({ accu: 5, state: 0, awardNum: { 1: 1 } })],
    [EVENT.MONTH_CARD, {}, {}, { monthDB: { 1: { actDay: 1, useDay: NOW - HOUR } } }, { monthDB: { 1: { actDay: 1, useDay: NOW - 60 }, 2: { actDay: 1 } } }],
    [EVENT.WEEKLY_PACKS, rows({ giftId: 1 }, { giftId: 2 }), {}, {}, { topupDB: { [ID]: { package: { 1: 1 } } } }],
    [EVENT.TURNING_LAMP, {}, {}, turn(16, 0, 0), turn(16, 3, 1)],
    [EVENT.TODAYS_OIL, rows({ Recharge_number: 6 }), {}, progress({ accu: 6 }), progress({ accu: 6, awardNum: { 1: 1 } })],
    [EVENT.HOUSEWARMING, {}, {}, progress({ day: 2, take: [1] }), progress({ day: 2, take: [1, 2] })],
    [EVENT.MONEY_JAR, {}, {}, progress({ buy_time: 1 }), progress({ buy_time: 1, reward_time: NOW })],
    [EVENT.WHO_IS_IT, {}, {}, { puzzleDB: { 1: { id: 4 }, 2: { id: 4 } } }, { puzzleDB: { 1: { id: 4 }, 2: { id: 5 } } }],
    [EVENT.PICK_FOUR, {}, {}, { topupDB: { [ID]: { reward: 0 } } }, { topupDB: { [ID]: { reward: 1 } } }],
    [
      EVENT.LONG_TABLE,
      rows({ ID: 1, unlockTime: 20260107003000 }, { ID: 2, unlockTime: 20260107003001 }),
      settings({ missionID: ID, cost_item_id: 1 }),
      progress({ 1: { s: 1 } }),
      progress({ 2: { s: 1 } }),
    ],
    [EVENT.GROWTH_FUND, rows({ ID: 1, condParam: [30] }), rows({ cost: 3030 }), progress({ buy: [3030], fund: 30 }), progress({ buy: [], fund: 30 })],
    [EVENT.GOLD_MINE, {}, {}, { goldMineDB: { digNum: 2 } }, { goldMineDB: { digNum: 3 } }],
    [EVENT.FIRST_PURCHASE, {}, {}, { firstGiftDB: { [ID]: { accuNum: { 2: 0 } } } }, { firstGiftDB: { [ID]: { singleNum: { 1: 1 } } } }],
    [EVENT.FIRST_WEEK, {}, {}, week(50101), week(60101)],
    [EVENT.FIRST_WEEK, {}, rows({ progress: 20 }), week(60101, 20), week(60101, 19)],
    [
      EVENT.OIL_EVERY_DAY,
      rows({ userLv: 0, day_num: 2, number_of_times: 2, Recharge_number: 1 }),
      {},
      progress({ topup: [1, 6] }),
      progress({ topup: [1, 6], received: { 2: 1 } }),
    ],
    [EVENT.LUCKY_DIP, settings({ draw_item_id: 1 }), rows({ rewardType: 1, param1: 50 }), progress({ score: 50 }), progress({ score: 50, rewarded: [1] })],
    [
      EVENT.CARDS_UPSTAIRS,
      settings({ cost_item_id: TICKET }),
      rows({ step: 1, costNum: 10 }),
      { flopDB7: { level: 1, choice: { 1: 1 }, flopped: {} } },
      { flopDB7: { level: 1, choice: { 1: 1 }, flopped: { 1: 0 } } },
    ],
    [EVENT.MOVE_IT_ALONG, {}, rows({ rewardType: 1, point: 30 }), donor({ awarded: 0 }), donor({})],
    [
      EVENT.MEND_THE_ROAD,
      settings({ cost_item1: TICKET, reward_speed1: 20 }),
      {},
      donor({ subProgress: { [TICKET]: 10 } }),
      donor({ subProgress: { [TICKET]: 9 } }),
    ],
    [EVENT.WIPE_THE_PANE, rows({ ID: 1, rewardType: 2, ...paying }), settings({ cost_item_id: 1 }), progress({ ...grid, lineRewardId: [] }), progress(grid)],
    [
      EVENT.WIPE_THE_PANE,
      rows({ ID: 1, rewardType: 2, ...paying }, { ID: 2, rewardType: 3, param1: 1, ...paying }),
      settings({ cost_item_id: 1 }),
      progress({ ...grid, rewardIdList: [] }),
      progress(grid),
    ],
    [EVENT.HELLO_GIFT, {}, {}, {}, progress({ pickFlag: 1 })],
    [EVENT.HOT_SOUP, {}, {}, progress({ pickTIme: NOW - HOUR }), progress({ pickTIme: NOW - 60 })],
    [EVENT.ERRANDS, rows({ number: 4 }), {}, progress({ accu: 4 }), progress({ accu: 4, awardNum: [1] })],
    [EVENT.AIR_THE_ROOMS, rows({ number: 4 }), {}, { themeDB: { [ID]: { 1: { v: 4, s: 1 } } } }, { themeDB: { [ID]: { 1: { v: 4, s: 2 } } } }],
    [EVENT.MONEY_BACK, rows({ condParam: 1 }), rows({ costNum: 500 }), progress({ value: 1, accu: 500 }), progress({ value: 1, accu: 499 })],
    [EVENT.SEND_WORD, shares, rows({ daily_number: 1 }), progress(shared), progress({ ...shared, dailyCount: 2, totalRewardList: [2] })],
    [EVENT.BRING_A_FRIEND, shares, {}, progress({ totalCount: 1 }), progress({ totalCount: 4, totalRewardList: [1] })],
    [EVENT.REMEMBER_US, shares, {}, progress({ count: 1 }), progress({ count: 1, get_flag: 1 })],
    [EVENT.TEA_HOUSE, shares, {}, {}, progress(shared)],
  ])('type %i', (tp, cases, extra, waiting, nothing) => {
    const lit = [waiting, nothing].map(state => {
      // Both states run in the same role, so activityDB and topupDB are emptied first; otherwise a
      // state written as {} would inherit the records of the one before. The state is spread last
      // and may fill them again.
      store().setData({ activityCaseConfig: { [ID]: cases }, activityExtraConfig: { [ID]: extra }, activityDB: {}, topupDB: {}, ...state } as never);
      // two and a half days before the end
      run(control(ID, { tp, extra: ID, to_end_time: '20260109123000' }));
      // Asks about all events at once. Only one is running, so the answer is about that one.
      return store().isActivityPrize();
    });
    expect(lit).toEqual([true, false]);
  });

  test('a record that comes only on request is asked for with the events, and not by the red point', () => {
    const query = vi.fn();
    // Has to be in place before run, since that is what sends the request.
    Object.assign(Server, { Flop: { query } });
    run(control(ID, { tp: EVENT.CARDS_UPSTAIRS }));
    // The elements are evaluated from left to right, so the calls are read after both red points
    // were asked. A single [ID] shows that the request came from run alone, and without the record
    // the point stays dark.
    expect([store().isActivityPrize(), store().isActivityPrize(), query.mock.calls]).toEqual([false, false, [[ID]]]);
  });

  test('the top-up view has one for prestige gifts and one for the daily packs', () => {
    // The last entry passes no page and asks about the view as a whole.
    const pages = () => [1, 2, 3, 4, undefined].map(page => store().isRechargePrize(page));
    store().setValue('actVipDB', { vipDaily: 0, vipWeekly: [0] });
    // The player's prestige is 1 and vipWeekly has no entry at index 1 yet, so the second page
    // lights. Once that entry is 1 the page goes dark, although vipDaily hasn't changed.
    expect(pages()).toEqual([false, true, false, false, true]);
    store().setValue('actVipDB', { vipDaily: 0, vipWeekly: [0, 1] });
    // No top-up record exists for this event, which is the state in which daily packs wait, so the
    // third page lights.
    run(control(ID, { tp: EVENT.DAILY_PACKS, indexType: 9900 }));
    expect(pages()).toEqual([false, false, true, false, true]);
  });
});
