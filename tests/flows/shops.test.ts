/*
 * Buys in the shops the way a player does and checks that prices, limits and gifts on screen agree
 * with what the server takes and gives. Most tests note the holdings first, then tap through a
 * purchase, dismiss the reward and compare the difference. Where a test changes the role directly,
 * it restarts and enters again before looking at the screen.
 */
import { expect, test } from 'vitest';
import { calendar, GROUPS } from '../../content/events/calendar';
import { MONEY } from '../../content/world/money';
import { countOf } from '../../server/shared/holdings';
import { type Player, play } from '../driver';
import { waitUntil } from '../support/gestures';

const { COINS, INGOTS, VOUCHERS, WHETSTONES } = MONEY;
const MOON_HONE = 45520;
/** The possible names of the Counter's icon, which is named after one of its events. */
const COUNTER = calendar.flatMap(({ tp, groupID }) => (groupID && GROUPS[groupID].list === 1 ? `node_icons/btn_${tp}` : []));
const has = (game: Player, item: number) => countOf(game.role, item);
/**
 * Large amounts are shown with commas, which Number can't read: '100,000' becomes 100000.
 */
const numbers = (game: Player, name: string) => game.texts(name).map(words => Number(words.replace(/,/g, '')));

function dismissReward(game: Player) {
  game.see('getrewardtip');
  // One touch may not be enough to close the reward, so it is repeated until the pop-up is gone,
  // ten times at most.
  for (let tries = 0; tries < 10 && game.sees('getrewardtip'); tries++) game.touch(0, -620);
}

test('what cell and pop-up show is what is charged, up to the limit', async () => {
  const game = await play('mid', 'en');
  const [ingots, stones] = [has(game, INGOTS), has(game, WHETSTONES)];
  game.tap('btn_shop');
  expect(game.text('goods_10102/amount')).toBe('50');
  game.tap('goods_10102/btn_buy');
  game.tap('buyshoptip/btn_more');
  // The price rises with each piece: the first costs 50 and the second 75, so two cost 125.
  expect(game.text('buyshoptip/amount')).toBe('125');
  game.tap('buyshoptip/btn_buy');
  dismissReward(game);
  expect([has(game, INGOTS), has(game, WHETSTONES)]).toEqual([ingots - 125, stones + 1000]);
  expect([game.text('goods_10102/amount'), game.text('goods_10102/text_tip1')]).toEqual(['100', '3 left today']);

  game.tap('goods_10102/btn_buy');
  game.tap('buyshoptip/btn_max');
  // Three are left, at 100, 125 and 150, which makes 375. Together with the first two that is the
  // 500 checked below.
  expect([game.text('buyshoptip/text_count'), game.text('buyshoptip/amount')]).toEqual(['3', '375']);
  game.tap('buyshoptip/btn_buy');
  dismissReward(game);
  expect(has(game, INGOTS)).toBe(ingots - 500);
  game.tap('goods_10102/btn_buy');
  expect([game.sees('buyshoptip'), game.client.said.at(-1)]).toEqual([false, 'Limit reached']);
  // what is sold out comes last
  expect(game.texts('text_tip1').slice(-2)).toEqual(['Limit reached', 'Limit reached']);
});

test.each([
  ['SHOP', 0, 'btn_buy'],
  ['RECHARGE', 2, 'btn_money'],
])('a short shelf of %s shows all its goods when the window becomes lower', async (screen, index, button) => {
  const game = await play('mid', 'en');
  const { hands, innards } = game.client;
  // The window is made tall before the shelf opens and lowered while it is on screen, so the shelf
  // has to adapt to the change.
  innards.resizeTo(1600);
  game.open(screen, { index });
  const shown = hands.count(button);
  innards.resizeTo(1280);
  game.seconds(0.5);
  // More than one button must be there at first, or equal counts would prove little.
  expect([shown > 1, hands.count(button)]).toEqual([true, shown]);
});

test('the scarcer of two currencies bounds the count', async () => {
  const game = await play('mid', 'en');
  game.role.my.Player.diamond = 7;
  game.restart();
  game.enter();
  const coins = has(game, COINS);
  game.open('SHOP2', { shopType: 305 });
  game.tap('goods_30504/btn_buy');
  game.tap('buyshoptip3/btn_more10');
  // Ten more are asked for, but seven ingots bound the purchase at 6, and the coins shown follow
  // the same count. The one ingot left buys nothing, so the next tap leads to obtainwaytip.
  expect(numbers(game, 'buyshoptip3/amount')).toEqual([6, 100_000]);
  game.tap('buyshoptip3/btn_buy');
  dismissReward(game);
  expect([has(game, INGOTS), has(game, COINS)]).toEqual([1, coins - 100_000]);
  game.tap('goods_30504/btn_buy');
  game.see('obtainwaytip');
});

test('at midnight an open shop shows the new limits, and a pop-up with the old prices closes', async () => {
  const game = await play('mid', 'en');
  waitUntil(game, new Date(2026, 0, 5, 23, 59));
  game.open('SHOP');
  expect(game.text('goods_10101/text_tip1')).toBe('8 left today');
  game.tap('goods_10101/btn_buy');
  // From 23:59 these 70 seconds cross midnight with the pop-up open.
  game.seconds(70);
  expect([game.sees('buyshoptip'), game.text('goods_10101/text_tip1'), game.text('goods_10101/amount')]).toEqual([false, '10 left today', '60']);
});

test('the next account on the device finds its own limits', async () => {
  const game = await play('mid', 'en');
  game.open('SHOP');
  game.tap('goods_10102/btn_buy');
  game.tap('buyshoptip/btn_buy');
  dismissReward(game);
  // the server sends him back to the login
  game.hear(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [5, 7] }));
  game.seconds(1);
  game.tap('confirmtip/btn_2');
  game.see('startbtn');
  game.tap('returnbtn');
  game.tap('btn_register');
  game.type('edit_name', 'full');
  game.type('edit_password', 'any');
  game.tap('btn_login');
  game.enter();
  game.open('SHOP');
  // The first account has just bought one of the five. Seeing all five here shows that its count
  // hasn't been carried over.
  expect(game.text('goods_10102/text_tip1')).toBe('5 left today');
});

test('refining buys the Hones that it lacks in one go, for both currencies', async () => {
  const game = await play('full', 'en');
  game.role.my.Item[MOON_HONE] = 20;
  game.restart();
  game.enter();
  const [ingots, coins] = [has(game, INGOTS), has(game, COINS)];
  game.open('EQUIP_GENIUS');
  game.tap('tab_313');
  game.tap('layer_purify/btn_grow');
  // 24 Hones are needed and 20 are there, so the price is for the missing four. Buying them
  // doesn't refine yet: all 24 are still held afterwards.
  expect(numbers(game, 'equiponebuytip/text_cost')).toEqual([12, 200_000]);
  game.tap('equiponebuytip/btn_buy');
  dismissReward(game);
  expect([has(game, MOON_HONE), has(game, INGOTS), has(game, COINS)]).toEqual([24, ingots - 12, coins - 200_000]);
  expect(game.sees('equiponebuytip')).toBe(false);
});

test('the first top-up is doubled and raises prestige, whose gift is then claimed', async () => {
  const game = await play('mid', 'en');
  const ingots = has(game, INGOTS);
  game.tap('btn_item_1');
  expect(game.sees('pack_105/node_first')).toBe(true);
  game.tap('pack_105/btn_buy');
  dismissReward(game);
  expect([has(game, INGOTS), game.sees('pack_105/node_first'), game.text('layer_recharge/text_level')]).toEqual([ingots + 2 * 1980, false, '4']);
  game.tap('lv_tabs/tab_1');
  game.tap('layer_vip/btn_claim');
  dismissReward(game);
  // The 30 ingots on top of the doubled 1980 are the prestige gift, and its button goes once it is
  // claimed.
  expect([has(game, INGOTS), game.sees('layer_vip/btn_claim')]).toEqual([ingots + 2 * 1980 + 30, false]);
});

test('the drifting gift leads to Patron, Vouchers pay for it, and then the gift is his', async () => {
  const game = await play('mid', 'en');
  const [ingots, vouchers] = [has(game, INGOTS), has(game, VOUCHERS)];
  // The same taps are made twice: before the purchase they lead to the offer, afterwards they pay
  // 100 ingots.
  const claim = () => {
    game.tap('onhookview/btn_ad');
    game.seconds(1);
    game.tap('adrewardtip/btn_claim');
  };
  claim();
  game.tap('layer_privilege_model1/btn_forever');
  game.tap('confirmtip/btn_2');
  expect([has(game, VOUCHERS), game.sees('btn_forever'), game.sees('text_held')]).toEqual([vouchers - 98, false, true]);
  game.tap('btn_return');
  claim();
  expect(has(game, INGOTS)).toBe(ingots + 100);
});

test("a month's pack pays its daily gift, and is on sale again when it has run out", async () => {
  const game = await play('mid', 'en');
  const ingots = has(game, INGOTS);
  game.open('PRIVILEGE', { index: 4 });
  game.tap('btn_month');
  game.tap('confirmtip/btn_2');
  dismissReward(game);
  game.tap('layer_privilege_model2/btn_claim');
  dismissReward(game);
  // The 400 ingots are what the purchase and the first daily gift bring together.
  expect([has(game, INGOTS), game.text('text_held')]).toEqual([ingots + 400, 'Guest Rooms: 30d left']);
  waitUntil(game, new Date(2026, 1, 5, 12));
  expect([game.sees('btn_month'), game.sees('layer_privilege_model2/btn_claim')]).toEqual([true, false]);
});

test('a card is reached through the Counter, started by a top-up and claimed', async () => {
  const game = await play('mid', 'en');
  const stones = has(game, WHETSTONES);
  // Which of the possible icons is shown depends on the events running, so the first one visible
  // is tapped.
  game.tap(COUNTER.find(game.sees)!);
  game.tap('btn_group13');
  game.tap('activitygrouptip/tab_1');
  expect(game.text('supercard/text_paid')).toBe('Topped up: 30/98');
  game.tap('supercard/btn_activate');
  game.tap('pack_103/btn_buy');
  game.tap('confirmtip/btn_2');
  dismissReward(game);
  game.tap('rechargeview/btn_return');
  // The top-up has carried the total past the 98 that were asked for, and the card runs for 30
  // days. Claiming uses up one of them, hence 29 below.
  expect(game.text('supercard/text_days')).toBe('30d left');
  game.tap('supercard/btn_claim');
  dismissReward(game);
  expect([has(game, WHETSTONES), game.text('supercard/text_days')]).toEqual([stones + 310, '29d left']);
});

test('the hall counts every advert, and opens a box for five', async () => {
  const game = await play('full', 'en');
  // Four adverts are already counted, so the single one watched here is the fifth and makes the
  // box ready.
  game.role.my.AdReward.uses = { 6: { times: 4, cd: 0 } };
  game.restart();
  game.enter();
  const ingots = has(game, INGOTS);
  game.open('AD_VIEW_TIP');
  game.tap('adviewtip/btn_ad_1');
  dismissReward(game);
  game.tap('adviewtip/box_1');
  dismissReward(game);
  expect([has(game, INGOTS), game.sees('adviewtip/point_1')]).toEqual([ingots + 100, false]);
});
