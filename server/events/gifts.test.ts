/*
 * Plays event requests against a game whose clock the test moves, and checks which are refused and
 * what the player then holds, has on record or finds in the mail. Each test starts its own game
 * through playing, whose refusalOf sends one request and gives back the error code, or undefined
 * when none came, so undefined reads as success. One table drives the same sequence of claims
 * through many events; the tests after it follow single events across payments, days and letters.
 * Some of them write state straight into the player first, where earning it would take many
 * requests.
 */
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { MONEY } from '../../content/world/money';
import { constants } from '../../src/rules/constants';
import { SHARING_CHANNELS } from '../../src/rules/gifts';
import { DAY_MS, testClock, testGame, visit } from '../../tests/support/testclient';
import { running } from '../shared/events';
import { countOf } from '../shared/holdings';

const DAILY = 'ActivityDaily';
type Request = readonly [module: string, name: string, ...values: unknown[]];
/**
 * The topupID comes from the price: a price of 6 asks for 3006. A price that doesn't fit the pack
 * can thus be tried as well, as order(0, EVENT_ID.DAILY_PACKS, 3) does with 3000, which is refused
 * with common_game_praram.
 */
const order = (price: number, actID: number, packageID = 0): Request => ['Topup', 'queryOrderID', { topupID: 3000 + price, actID, packageID }];

/**
 * The helpers share one clock, game and player, so what one request changes is there for the next.
 * A second call starts from a game of its own.
 */
async function playing(account: string) {
  const clock = testClock();
  const game = await testGame(clock);
  const { p, ask } = await visit(account, game);
  /** Answers the refusal, if there is one. */
  const refusalOf = (request: Request) => (ask as (...all: unknown[]) => unknown[][])(...request).find(([name]) => name === 'ErrorCode.onErrorCode')?.[1];
  // Moves the clock by whole days, then sends a request, so that the game has handled something at
  // the new time before a test looks at its state. The answer to that request is dropped; a test
  // that cares about a refusal must send its own.
  const wait = (days: number) => {
    clock.time += days * DAY_MS;
    refusalOf([DAILY, 'queryDailyDB']);
  };
  // Gives the goods of each letter, read anew on every call, so it must be called after the step
  // that is expected to send one.
  const letters = () => p.my.AwardCenter.mails.map(mail => mail.objs);
  return { p, game, refusalOf, wait, letters };
}

/** refusals: of each that isn't earned, and of what is had a second time. */
test.each<[what: string, refusals: string[], earned: Request, ...unearned: Request[]]>([
  ['a check-in', ['activity_close', 'activity_check_dup'], [DAILY, 'checkNormal', EVENT_ID.CHECK_IN, 0], [DAILY, 'checkNormal', EVENT_ID.DROP_BY, 0]],
  [
    'an extra of check-ins',
    ['activity_reward_not_reached', 'activity_reward_taken', 'activity_reward_taken'],
    [DAILY, 'dayNormalReward', EVENT_ID.CHECK_IN, 2],
    [DAILY, 'dayNormalReward', EVENT_ID.CHECK_IN, 3],
    [DAILY, 'dayNormalReward', EVENT_ID.CHECK_IN, 1],
  ],
  [
    'a single top-up',
    ['activity_reward_not_reached', 'activity_reward_not_reached'],
    [DAILY, 'takeTopupOnceAward', EVENT_ID.PAID_AT_ONCE, 1, 0],
    [DAILY, 'takeTopupOnceAward', EVENT_ID.PAID_AT_ONCE, 2, 0],
  ],
  [
    'a sum of top-ups',
    ['activity_reward_not_reached', 'activity_reward_taken'],
    [DAILY, 'takeTopupAccuAward', EVENT_ID.IT_ADDS_UP, 1, 0],
    [DAILY, 'takeTopupAccuAward', EVENT_ID.IT_ADDS_UP, 2, 0],
  ],
  [
    'a chore',
    ['activity_reward_not_reached', 'activity_reward_not_reached', 'activity_reward_taken'],
    [DAILY, 'takeJoinTimeAward', EVENT_ID.FEED_THE_CREW, 2, 0],
    [DAILY, 'takeJoinTimeAward', EVENT_ID.FEED_THE_CREW, 3, 0],
    [DAILY, 'takeJoinTimeAward', EVENT_ID.FEED_THE_CREW, 99, 0],
  ],
  [
    'a level',
    ['common_game_praram', 'activity_reward_taken'],
    [DAILY, 'takeRoleLevelGift', EVENT_ID.STEP_BY_STEP, 20],
    [DAILY, 'takeRoleLevelGift', EVENT_ID.STEP_BY_STEP, 21],
  ],
  [
    'a theme task',
    ['activity_reward_not_reached', 'activity_reward_taken'],
    ['ThemeAct', 'takeThemeAward', EVENT_ID.AIR_THE_ROOMS, 6],
    ['ThemeAct', 'takeThemeAward', EVENT_ID.AIR_THE_ROOMS, 7],
  ],
  [
    "the day's soup",
    ['activity_reward_not_reached', 'activity_reward_taken'],
    [DAILY, 'getReward_Tp132', EVENT_ID.HOT_SOUP, 1],
    [DAILY, 'getReward_Tp132', EVENT_ID.HOT_SOUP, 2],
  ],
  [
    'a step of a track',
    ['activity_reward_not_reached', 'activity_reward_taken', 'activity_reward_taken'],
    [DAILY, 'takeBountyToken', EVENT_ID.MERIT_BOOK, 3],
    [DAILY, 'takeBountyToken', EVENT_ID.MERIT_BOOK, 5],
    [DAILY, 'takeBountyToken', EVENT_ID.MERIT_BOOK, 1],
  ],
  ['a day of the jar', ['activity_fund_already', 'activity_reward_taken'], [DAILY, 'takeMonthFund', EVENT_ID.MONEY_JAR, 5], order(30, EVENT_ID.MONEY_JAR)],
  [
    'a day of the first gift',
    ['activity_reward_not_reached', 'activity_reward_not_reached', 'activity_reward_taken'],
    ['ActivityFirstRecharge', 'reward', EVENT_ID.FIRST_PURCHASE, 1, 2],
    ['ActivityFirstRecharge', 'reward', EVENT_ID.FIRST_PURCHASE, 1, 3],
    ['ActivityFirstRecharge', 'reward', EVENT_ID.FIRST_PURCHASE, 2, 1],
  ],
  [
    'days of top-ups',
    ['activity_reward_not_reached', 'activity_reward_not_reached'],
    [DAILY, 'takeTopupAccuSignInReward', EVENT_ID.OIL_EVERY_DAY, 2, 0],
    [DAILY, 'takeTopupAccuSignInReward', EVENT_ID.OIL_EVERY_DAY, 4, 0],
  ],
  [
    'a task of the first day',
    ['activity_reward_not_reached', 'activity_reward_not_reached', 'activity_reward_taken'],
    ['ActivitySeven', 'takeAward', EVENT_ID.FIRST_WEEK, 10201, 0],
    ['ActivitySeven', 'takeAward', EVENT_ID.FIRST_WEEK, 20201, 0],
    ['ActivitySeven', 'takeAward', EVENT_ID.FIRST_WEEK, 10401, 0],
  ],
  [
    'a bargain of the first day',
    ['activity_reward_not_reached', 'activity_seven_award_buy_type', 'activity_seven_award_buy_dup'],
    ['ActivitySeven', 'buyHalf', EVENT_ID.FIRST_WEEK, 10401],
    ['ActivitySeven', 'buyHalf', EVENT_ID.FIRST_WEEK, 20401],
    ['ActivitySeven', 'buyHalf', EVENT_ID.FIRST_WEEK, 10101],
  ],
  [
    'a daily pack',
    ['common_game_praram', 'activity_package_not_exit', 'activity_package_exist'],
    order(6, EVENT_ID.DAILY_PACKS, 3),
    order(0, EVENT_ID.DAILY_PACKS, 3),
    order(6, EVENT_ID.DAILY_PACKS, 4),
  ],
  ['the hero pack', ['common_game_praram', 'activity_package_exist'], order(30, EVENT_ID.A_REGULAR), order(1, EVENT_ID.A_REGULAR)],
  [
    'a one-time offer',
    ['activity_package_not_exit', 'common_game_praram', 'activity_package_not_exit'],
    order(12, EVENT_ID.ONE_OFF, 103403),
    order(12, EVENT_ID.ONE_OFF, 103401),
    order(6, EVENT_ID.ONE_OFF, 103403),
  ],
  [
    'the whole sale',
    ['common_game_praram', 'common_game_praram', 'activity_package_exist'],
    order(30, EVENT_ID.ASK_BY_NAME),
    order(6, EVENT_ID.ASK_BY_NAME),
    order(6, EVENT_ID.ASK_BY_NAME, 3),
  ],
  [
    'the free lot',
    ['activity_reward_not_reached', 'common_game_praram', 'common_game_praram', 'activity_reward_taken'],
    [DAILY, 'dailyOptionalFreeReward', EVENT_ID.PICK_FOUR],
    order(6, EVENT_ID.PICK_FOUR),
    [DAILY, 'dailyOptionalChooseItem', EVENT_ID.PICK_FOUR, [1, 1, 2, 3]],
    [DAILY, 'dailyOptionalChooseItem', EVENT_ID.PICK_FOUR, [1, 2, 3, 9]],
  ],
  [
    'a share',
    ['common_game_praram', 'activity_reward_not_reached', 'activity_reward_taken'],
    [DAILY, 'h5ShareReward', EVENT_ID.SEND_WORD],
    [DAILY, 'h5ShareTotalReward', EVENT_ID.SEND_WORD, 1],
    [DAILY, 'h5ShareTotalReward', EVENT_ID.SEND_WORD, 3],
  ],
])('%s is had once, and nothing beside it that is not earned', async (_what, refusals, earned, ...unearned) => {
  const { refusalOf } = await playing('full');
  // The unearned requests go first, then the earned one twice. This also proves that a refused
  // claim doesn't spoil a good one. The list of refusals therefore needs one entry for each
  // unearned request, in their order, and a last one for the repeat: the check-in row gives
  // activity_close, undefined, activity_check_dup.
  expect([...unearned, earned, earned].map(refusalOf)).toEqual([...refusals.slice(0, -1), undefined, refusals.at(-1)]);
});

test('three digs are free, the next ones cost Ingots up to what prestige allows, and the next day begins anew', async () => {
  const { p, refusalOf, wait } = await playing('full');
  // Gives the error code of a refused dig, or else the Ingots it cost. The request stands left of
  // ?? and so runs before the second count; a free dig comes out as 0.
  const dig = () => {
    const before = countOf(p, MONEY.INGOTS);
    return refusalOf([DAILY, 'digGoldMine']) ?? before - countOf(p, MONEY.INGOTS);
  };
  // Counted from 0: digs[2] is the third and last free dig, digs[3] the first paid one, digs[22]
  // the twentieth paid one and digs[23] one more than this account may buy. Another prestige for
  // the account or another number of free digs would shift these places.
  const digs = Array.from({ length: 24 }, dig);
  expect([digs[2], Number(digs[3]) > 0, typeof digs[22], digs[23]]).toEqual([0, true, 'number', 'activity_goldmine_max']);
  wait(1);
  // A cost of 0 shows that the count of digs was set back, as the dig before the wait was refused.
  expect(dig()).toBe(0);
});

test('a pack is sold only to whom its row is shown', async () => {
  const { p, refusalOf } = await playing('mid');
  // The test needs the rows of the very run this player has, since the sale looks at those. The
  // run must be there for this account, or the test fails here.
  const { rows } = running(p).find(({ run }) => run.id === EVENT_ID.DAILY_PACKS)!.run;
  // Raises what row 3 asks above what this account has. Row 2 is left as it is, so its sale shows
  // that the event itself is still open to the player.
  Object.assign(rows.cases[3], { vipLevel: 15, userLv: 150 });
  expect([refusalOf(order(1, EVENT_ID.DAILY_PACKS, 2)), refusalOf(order(6, EVENT_ID.DAILY_PACKS, 3))]).toEqual([undefined, 'activity_package_not_exit']);
});

test('a choice pays only what is chosen', async () => {
  const { p, refusalOf } = await playing('full');
  // Cards and Coins are counted together, so that a payout of the kind that wasn't chosen would
  // show up as well.
  const held = () => [MONEY.CARDS, MONEY.COINS].map(id => countOf(p, id));
  const [cards, coins] = held();
  // Ingots are no valid choice for row 4. The refusal must leave the row unclaimed, because the
  // next request claims the same row with Cards.
  expect(refusalOf([DAILY, 'exchangeObject', EVENT_ID.TICKET_BOOTH, 4, MONEY.INGOTS])).toBe('activity_join_choose');
  refusalOf([DAILY, 'exchangeObject', EVENT_ID.TICKET_BOOTH, 4, MONEY.CARDS]);
  // The chosen Cards grow by 22 while the Coins stay as they were.
  expect(held()).toEqual([cards + 22, coins]);
});

test('a new cycle of check-ins sends the extras that the last has left', async () => {
  const { p, game, refusalOf, letters } = await playing('full');
  // Looks the state up on each call, so the later check reads what the player has after the
  // request and not an object kept from before it.
  const state = () => p.my.ActivityDaily.runs[EVENT_ID.CHECK_IN].state as object;
  // Puts the player at the end of a cycle: 30 check-ins, with extras 1, 2 and 3 claimed and the
  // rest left open. The next check-in is the 31st, which empties dayAward and sends what was open
  // by letter.
  game.step(() => void Object.assign(state(), { checkNormal: 30, dayAward: [1, 2, 3] }));
  refusalOf([DAILY, 'checkNormal', EVENT_ID.CHECK_IN, 0]);
  expect(state()).toMatchObject({ checkNormal: 31, dayAward: [] });
  expect(letters()).toContainEqual({ [MONEY.INGOTS]: 14 });
});

test('the jar ends after 30 days and is sold again', async () => {
  const { refusalOf, wait } = await playing('mid');
  expect(refusalOf(order(30, EVENT_ID.MONEY_JAR))).toBeUndefined();
  // The day of purchase is day 1, so 29 days later it is day 30, the last that pays. One more day
  // makes it 31: the claim then finds no jar, and a new order is accepted.
  wait(29);
  expect(refusalOf([DAILY, 'takeMonthFund', EVENT_ID.MONEY_JAR, 30])).toBeUndefined();
  wait(1);
  expect(refusalOf([DAILY, 'takeMonthFund', EVENT_ID.MONEY_JAR, 31])).toBe('activity_fund_none');
  expect(refusalOf(order(30, EVENT_ID.MONEY_JAR))).toBeUndefined();
});

test('a level brings an offer that stands for a day', async () => {
  const { p, game, refusalOf, wait } = await playing('mid');
  // The level has to be set before the deed is reported, because the offer is chosen by the level
  // the player has at that moment, not by the 76 passed along with the deed.
  game.step(() => {
    p.my.Player.level = 76;
    p.did(constants.T_OWER_LEVEL, 1, 76);
  });
  expect(refusalOf(order(6, EVENT_ID.THE_PEDLAR, 102301))).toBeUndefined();
  wait(1);
  expect(refusalOf(order(6, EVENT_ID.THE_PEDLAR, 102301))).toBe('activity_package_not_exit');
});

test('what was earned and not claimed comes by letter, and the next run begins fresh', async () => {
  const { p, wait, letters } = await playing('mid');
  const errands = () => p.my.ActivityDaily.runs[EVENT_ID.ERRANDS].state;
  // Makes sure that there is progress to lose; without it the zero at the end would prove nothing.
  expect(errands()).toMatchObject({ have: 6 });
  // Seven days carry the player into the next run. The 9 pieces of 45007 must lie in one letter,
  // since the check looks for a single letter with the whole sum.
  wait(7);
  // two login days and the first errand
  expect(letters()).toContainEqual(expect.objectContaining({ 45007: 2 + 2 + 5 }));
  expect(errands()).toEqual({ have: 0, taken: [] });
});

test('sharing pays only accounts of a channel that offers it', async () => {
  const { p, game, refusalOf, wait } = await playing('mid');
  // Sends the four requests in a row and gives their four outcomes, so one comparison covers all
  // the sharing events.
  const share = () =>
    [
      ['h5Share', EVENT_ID.SEND_WORD],
      ['h5ShareReward', EVENT_ID.SEND_WORD],
      ['h5CollectorReward', EVENT_ID.DOOR_LAMP],
      ['gameCircles', EVENT_ID.TEA_HOUSE],
    ].map(([name, id]) => refusalOf([DAILY, String(name), id]));
  expect(share()).toEqual(Array(4).fill('activity_close'));
  // The same player is moved to a channel that offers sharing, and a day passes before the
  // requests are repeated. All four must then succeed, which ties the earlier refusals to the
  // channel and not to the account.
  game.step(() => void (p.base.channel = SHARING_CHANNELS[0]));
  wait(1);
  expect(share()).toEqual(Array(4).fill(undefined));
});
