/*
 * Plays the shops as ready-made players and checks what a purchase costs, what it hands over, and
 * when it is refused. Requests go through `ask`, whose answer holds either messages or an error
 * code, while `p` shows the player's saved state and holdings directly. The usual pattern is to
 * note the holdings, send requests and compare the difference. The accounts don't start untouched:
 * some goods already count as bought, and the tests choose their goods accordingly.
 */
import { expect, test } from 'vitest';
import type { ShopRecord } from '../../content/protocol/Shop';
import shopmain from '../../content/tables/shopmain';
import xinfaconfig from '../../content/tables/xinfaconfig';
import { MONEY } from '../../content/world/money';
import { CONDITION, SHOP } from '../../src/rules/shops';
import { DAY_MS, errorOf, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { countOf, give } from '../shared/holdings';
import { rowOf } from '../shared/tables';

const { COINS, INGOTS, WAYMARKS, WHETSTONES } = MONEY;
/** The Rush Slips of the Ingot shop, which the ready-made accounts have bought out for the day. */
const SOLD_OUT = '10103';
/**
 * The answer is a list of messages; the record is the second element of the last one.
 */
const recordOf = ({ ask }: Visitor, shop: number) => ask('Shop', 'query', shop).at(-1)![1] as ShopRecord;

test('several lots at once cost what they would one by one, and the limit holds either way', async () => {
  const { p, ask } = await visit('mid');
  const before = [countOf(p, INGOTS), countOf(p, WHETSTONES)];
  ask('Shop', 'buy', SHOP.INGOTS, 10102, 1);
  // One lot is already counted, so these three start at the second price: 75 + 100 + 125 after the
  // first 50.
  ask('Shop', 'buy', SHOP.INGOTS, 10102, 3);
  expect(errorOf(ask('Shop', 'buy', SHOP.INGOTS, 10102, 2))).toBe('shop_limit');
  // A list goes through the same count as a single purchase, so the four lots already bought stand
  // in the way here as well.
  expect(errorOf(ask('Shop', 'buyAll', SHOP.INGOTS, [{ id: 10102, num: 2 }]))).toBe('shop_limit');
  expect([countOf(p, INGOTS), countOf(p, WHETSTONES)]).toEqual([before[0] - (50 + 75 + 100 + 125), before[1] + 2000]);
});

test.each([
  ['a shop of a later level', SHOP.MEET, 50101, 1, 'insufficient_conditions'],
  ['goods of a later level', SHOP.FAVOURS, 20103, 1, 'shop_cond'],
  ['goods of another shop', SHOP.TOWER, 10101, 1, 'common_game_praram'],
  ['none', SHOP.TOWER, 30501, 0, 'common_game_praram'],
  ['too little prestige', SHOP.PRESTIGE, 10204, 1, 'shop_cond'],
  ['two of what sells once', SHOP.PRESTIGE, 10201, 2, 'shop_limit'],
  ['too low a rank', SHOP.ARENA, 30104, 1, 'shop_cond'],
  ['enough Ingots but too few Coins', SHOP.TOWER, 30504, 1000, 'shop_currency'],
])('refused, with nothing changed: %s', async (_, shop, goods, count, code) => {
  const { p, ask } = await visit('mid');
  // Topup belongs to the snapshot because goods that sell once for good are noted in its package,
  // not in Shop.
  const saved = () => JSON.stringify([p.my.Player, p.my.Item, p.my.Shop, p.my.Topup]);
  const before = saved();
  expect(errorOf(ask('Shop', 'buy', shop, goods, count))).toBe(code);
  // A purchase is counted before its price is taken, so the currency case passes only if a refusal
  // also undoes the count.
  expect(saved()).toBe(before);
});

test('a list is bought whole or not at all', async () => {
  const { p, ask } = await visit('mid');
  const [ingots, coins] = [countOf(p, INGOTS), countOf(p, COINS)];
  const hones = (moon: number) => [
    { id: 30502, num: 2 },
    { id: 30504, num: moon },
  ];
  // The two lots of 30502 can be paid for; 9999 of 30504 can't. Had the first part stuck, the
  // differences below would be larger than the price of the second list.
  expect(errorOf(ask('Shop', 'buyAll', SHOP.TOWER, hones(9999)))).toBe('shop_currency');
  ask('Shop', 'buyAll', SHOP.TOWER, hones(1));
  expect([countOf(p, INGOTS), countOf(p, COINS)]).toEqual([ingots - 5, coins - 70_000]);
});

test('limits begin anew each day, on Monday, or never', async () => {
  const clock = testClock();
  const { ask } = await visit('full', await testGame(clock));
  // One of each kind of limit: daily, weekly, and once for good.
  const goods = [
    [SHOP.FAVOURS, 20104],
    [SHOP.KUNLUN, 30310],
    [SHOP.PRESTIGE, 10201],
  ];
  const buyEach = () => goods.map(([shop, id]) => errorOf(ask('Shop', 'buy', shop, id, 1)) ?? 'sold');
  expect(buyEach()).toEqual(['sold', 'sold', 'sold']);
  expect(buyEach()).toEqual(['shop_limit', 'shop_limit', 'shop_limit']);
  // Six days on, the week is still the same, so the clock must start on a week's first day; the
  // seventh day opens the next week.
  clock.time += 6 * DAY_MS;
  expect(buyEach()).toEqual(['sold', 'shop_limit', 'shop_limit']);
  clock.time += DAY_MS;
  expect(buyEach()).toEqual(['sold', 'sold', 'shop_limit']);
});

test('rolled goods sell once, a refresh is free once, and a late request buys nothing of the new roll', async () => {
  const full = await visit('full');
  const { p, ask } = full;
  // The account has already bought the last of its rolled goods, so the test takes the first two.
  const [first, second] = Object.keys(recordOf(full, SHOP.EXPEDITION).shopDB.data).map(Number);
  const [waymarks, ingots] = [countOf(p, WAYMARKS), countOf(p, INGOTS)];
  // Read the price now: a refresh replaces the rolled goods, and this entry is gone afterwards.
  const price = p.my.Shop.rolled[first].curValue!;
  ask('Shop', 'buy', SHOP.EXPEDITION, first, 1);
  expect(errorOf(ask('Shop', 'buy', SHOP.EXPEDITION, first, 1))).toBe('shop_limit');
  ask('Shop', 'refresh', SHOP.EXPEDITION);
  // The new roll has other ids, so an id from the old one finds nothing rather than buying
  // whatever took its place.
  expect(errorOf(ask('Shop', 'buy', SHOP.EXPEDITION, second, 1))).toBe('common_game_praram');
  ask('Shop', 'refresh', SHOP.EXPEDITION);
  // Only the second refresh costs anything, 20 Ingots; the first used up the free one.
  expect([countOf(p, WAYMARKS), countOf(p, INGOTS)]).toEqual([waymarks - price, ingots - 20]);
  expect(Object.values(p.my.Shop.rolled).map(({ buy }) => buy)).toEqual([0, 0, 0, 0, 0, 0, 0]);
  expect(errorOf(ask('Shop', 'refresh', SHOP.INGOTS))).toBe('common_game_praram');
});

test('goods may ask for Honour that is held; stars of the Expedition count as met', async () => {
  const { p, ask } = await visit('full');
  const [id, goods] = Object.entries(p.my.Shop.rolled)[0];
  const honour = countOf(p, MONEY.HONOUR);
  const buy = (condType: number, condValue: number) => {
    // Setting buy back to 0 keeps the once-only limit from hiding the answer of the condition.
    p.my.Shop.rolled[Number(id)] = { ...goods, buy: 0, condType, condValue };
    return errorOf(ask('Shop', 'buy', SHOP.EXPEDITION, Number(id), 1));
  };
  // Holding exactly the amount asked for is enough; one more than is held is refused.
  expect([buy(CONDITION.HONOUR, honour + 1), buy(CONDITION.HONOUR, honour), buy(CONDITION.EXPEDITION_STARS, 999)]).toEqual(['shop_cond', undefined, undefined]);
});

test('two places of the rolled goods hold a Maxim, priced by its quality', async () => {
  const { p, ask } = await visit('full');
  // What is offered changes with the roll, so ten rolls are checked instead of one.
  for (let roll = 0; roll < 10; roll++) {
    ask('Shop', 'refresh', SHOP.EXPEDITION);
    const maxims = Object.entries(p.my.Shop.rolled).filter(([, { objID }]) => rowOf(xinfaconfig, objID!));
    expect(maxims).toHaveLength(2);
    const [id, { objID }] = maxims[0];
    const [held, waymarks] = [countOf(p, objID!), countOf(p, WAYMARKS)];
    ask('Shop', 'buy', SHOP.EXPEDITION, Number(id), 1);
    // A Maxim of quality 4 costs 100 * (4 - 2) = 200 Waymarks.
    expect([countOf(p, objID!), countOf(p, WAYMARKS)]).toEqual([held + 1, waymarks - 100 * (rowOf(xinfaconfig, objID!)!.quality - 2)]);
  }
});

test('all that stands on a shelf without a condition can be bought', async () => {
  const full = await visit('full');
  give(full.p, { [MONEY.RIBBONS]: 20_000 });
  for (const { shopType, goods = {} } of shopmain.rows.map(row => recordOf(full, row.shopType!))) {
    for (const [id, { condType }] of Object.entries(goods)) {
      // The same player buys everything in turn, so his holdings have to last for the whole round.
      // Goods with a condition are tried too, but their answer isn't checked.
      const code = errorOf(full.ask('Shop', 'buy', shopType, Number(id), 1));
      if (!condType && id !== SOLD_OUT) expect(code, id).toBeUndefined();
    }
  }
});
