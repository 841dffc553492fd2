/*
 * Buys privilege packs through the shop's requests and follows what they change elsewhere: rooms,
 * idle income, free quick battles and letters. The first tests each use a visitor of their own;
 * the long one moves a clock by hand and ticks the game, so that a whole month passes between two
 * requests.
 */
import { expect, test } from 'vitest';
import { MONEY } from '../../content/world/money';
import { DAY_MS, errorOf, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { freeRooms } from '../shared/guestrooms';
import { countOf } from '../shared/holdings';
import { idleIncome } from '../shared/income';

/**
 * Each pair joins a pack with a price from its own row; a mismatched pair buys nothing.
 */
const PATRON = { packageID: 1, topupID: 5200098 };
const ROOMS = { packageID: 4, topupID: 5210030 };
type Pack = typeof PATRON;
const pay = ({ ask }: Visitor, pack: Pack) => ask('Topup', 'queryOrderID', { ...pack, payplatform: 'android' });
const redeem = ({ ask }: Visitor, { topupID, packageID }: Pack) => ask('Topup', 'useVouchersToBuy', topupID, 0, packageID);

// The number is what remains of the 100 vouchers: paying with money leaves them alone, redeeming
// costs 30.
test.each([
  ['money', pay, 100],
  ['vouchers', redeem, 70],
])('a pack bought for %s is delivered once, however the order is repeated', async (_, buy, vouchers) => {
  const mid = await visit('mid');
  const cards = countOf(mid.p, MONEY.CARDS);
  expect(errorOf(buy(mid, ROOMS))).toBeUndefined();
  for (const again of [pay, redeem]) expect(errorOf(again(mid, ROOMS))).toBe('topup_cannot_buy_anymore');
  expect([countOf(mid.p, MONEY.CARDS) - cards, countOf(mid.p, MONEY.VOUCHERS)]).toEqual([1000, vouchers]);
});

// The first order fails on the level. The others name a price that is not in the pack's row, so
// the Privilege module doesn't take the sale as its own.
test.each([
  ['below its level', 'new', PATRON],
  ['at the price of another pack', 'mid', { ...PATRON, topupID: ROOMS.topupID }],
  ['as a free pack', 'mid', { ...PATRON, topupID: 3000 }],
  ['along with ingots', 'mid', { ...PATRON, topupID: 101 }],
])('no pack is had %s', async (_, account, order) => {
  const visitor = await visit(account);
  pay(visitor, order);
  expect(visitor.p.my.Privilege).toEqual({});
});

test('a Patron idles for a tenth more, and has a second free quick battle at once', async () => {
  const mid = await visit('mid');
  const [[, coins]] = idleIncome(mid.p, 1000);
  // Uses up the ordinary free battle first, so that the `freeNum: 1` seen after paying can only
  // come from the pack.
  mid.ask('Onhook', 'speedAward');
  expect(pay(mid, PATRON)).toContainEqual(['Onhook.onSyncHookDB', expect.objectContaining({ freeNum: 1 })]);
  expect(idleIncome(mid.p, 1000)[0][1] / coins).toBeCloseTo(1.1);
  expect(mid.ask('Onhook', 'speedAward').at(-1)).toMatchObject(['Onhook.onSpeedAward', { freeNum: 0, speedNum: 0 }]);
  expect(mid.ask('Onhook', 'speedAward').at(-1)).toMatchObject(['Onhook.onSpeedAward', { freeNum: 0, speedNum: 1 }]);
});

test('a month gives rooms and a gift a day, sends a forgotten gift by letter, ends by the clock and is sold again', async () => {
  const clock = testClock();
  const game = await testGame(clock);
  const mid = await visit('mid', game);
  const gift = () => errorOf(mid.ask('Privilege', 'getDailyReward', ROOMS.packageID));
  const letters = () => mid.p.my.AwardCenter.mails.filter(({ awardFrom }) => awardFrom === 67).length;
  const forgotten = () => mid.p.my.AwardCenter.mails.find(({ awardFrom }) => awardFrom === 67)!.objs[MONEY.INGOTS];
  const pass = (days: number) => {
    clock.time += days * DAY_MS;
    game.tick();
  };
  const rooms = freeRooms(mid.p);
  expect(gift()).toBe('insufficient_conditions');

  pay(mid, ROOMS);
  expect(freeRooms(mid.p)).toBe(rooms + 8);
  expect([gift(), gift()]).toEqual([undefined, 'has_already_taken']);
  // The first midnight finds the gift claimed and merely resets it (1 - 1 = 0 forgotten); the
  // second finds it unclaimed and mails one.
  pass(1);
  expect(letters()).toBe(0);
  pass(1);
  expect([letters(), gift()]).toEqual([1, undefined]);
  const one = forgotten();

  // 1 + 1 + 27.99 days leave the pack just short of its 30 days; the 0.01 that follows ends it.
  pass(27.99);
  expect(freeRooms(mid.p)).toBe(rooms + 8);
  // Reads away the earlier news, so that the update expected next must come from the expiry.
  mid.news();
  pass(0.01);
  expect(mid.news()).toContainEqual(['Privilege.onUpdatePrivilegeDB', [{ id: 4, status: 0, expireTime: 0, dailyReward: 0 }]]);
  expect([freeRooms(mid.p), gift()]).toEqual([rooms, 'insufficient_conditions']);
  // all but the gifts of the first and the third of 31 days, the last one among them
  expect([letters(), forgotten()]).toEqual([1, 29 * one]);
  expect(errorOf(pay(mid, ROOMS))).toBeUndefined();

  // With 40 nights away, the 10 beyond the end don't count: 30 gifts are forgotten, and dropping
  // the pack adds that of its last day, which makes 31.
  mid.leave();
  pass(40);
  await visit('mid', game);
  expect([letters(), forgotten()]).toEqual([1, (29 + 31) * one]);
});
