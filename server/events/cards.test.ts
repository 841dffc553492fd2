/*
 * Plays the Month Card and the Big Card from the player's side: he tops up, days pass on a test
 * clock, and he claims. Both cards count the same top-ups, so each test adds up what was paid
 * before and after a claim. Claims are compared by their error code, where undefined means that
 * the card paid.
 */
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { MONEY } from '../../content/world/money';
import { DAY_MS, errorOf, testClock, testGame, visit } from '../../tests/support/testclient';
import { countOf, give } from '../shared/holdings';

const { MONTH_CARD: MONTH, BIG_CARD: BIG } = EVENT_ID;
const [YUAN_6, YUAN_30, YUAN_68] = [101, 102, 103];

async function customer() {
  const clock = testClock();
  const { p, ask } = await visit('mid', await testGame(clock));
  return {
    p,
    clock,
    ask,
    topUp: (topupID: number) => ask('Topup', 'queryOrderID', { topupID, payplatform: 'android' }),
    claim: (event: number, card: number) => errorOf(ask('ActivityDaily', 'takeMonthCardAward', event, card)),
  };
}

test('a card pays once on each of thirty days, and what was paid meanwhile starts the next', async () => {
  const { p, clock, topUp, claim } = await customer();
  const cards = countOf(p, MONEY.CARDS);
  topUp(YUAN_6);
  // The clock moves on after the thirtieth day as well, so the next claim falls on day 31, when
  // the card is over.
  for (let day = 1; day <= 30; day++, clock.time += DAY_MS) expect([claim(MONTH, 1), claim(MONTH, 1)]).toEqual([undefined, 'activity_mcard_dup']);
  expect(countOf(p, MONEY.CARDS)).toBe(cards + 30 * 22);
  expect(claim(MONTH, 1)).toBe('activity_mcard_not_exist');
  topUp(YUAN_30);
  // The first 30 starts a card and the second waits. After 45 days that card is over, so the claim
  // succeeds only if the waiting money started another.
  topUp(YUAN_30);
  clock.time += 45 * DAY_MS;
  expect(claim(MONTH, 1)).toBeUndefined();
});

test('the big card starts when the top-ups add up to its price', async () => {
  const { topUp, claim } = await customer();
  expect([claim(BIG, 2), claim(BIG, 1)]).toEqual(['activity_mcard_not_exist', 'activity_mcard_not_exist']);
  // The ready-made account has paid 30 already, and 68 more make 98.
  topUp(YUAN_68);
  expect(claim(BIG, 2)).toBeUndefined();
});

test('what a newcomer has topped up starts his card when his level opens it, and counts once', async () => {
  const { p, ask } = await visit('new');
  ask('Topup', 'queryOrderID', { topupID: YUAN_30, payplatform: 'android' });
  ask('Topup', 'queryOrderID', { topupID: YUAN_30, payplatform: 'android' });
  expect(errorOf(ask('ActivityDaily', 'takeMonthCardAward', MONTH, 1))).toBe('activity_close');
  while (p.my.Player.level < 25) give(p, { [MONEY.EXP]: 100 });
  // He has paid 60, which is too little for the Big Card. Counted twice it would be 120, and the
  // second claim would succeed.
  expect([MONTH, BIG].map((event, i) => errorOf(ask('ActivityDaily', 'takeMonthCardAward', event, i + 1)))).toEqual([undefined, 'activity_mcard_not_exist']);
});
