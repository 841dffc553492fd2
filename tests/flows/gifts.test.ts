import { expect, test } from 'vitest';
import { calendar } from '../../content/events/calendar';
import { FAR_GUESTS } from '../../content/events/theme';
import { shard } from '../../content/world/draws';
import { MONEY } from '../../content/world/money';
import { sendProgress } from '../../server/shared/eventnews';
import { countOf } from '../../server/shared/holdings';
import { constants } from '../../src/rules/constants';
import { type Player, play, server } from '../driver';

const idOf = (tp: number) => calendar.find(event => event.tp === tp)!.id;
const stateOf = (game: Player, tp: number) => JSON.stringify(game.role.my.ActivityDaily.runs[idOf(tp)].state);

function open(game: Player, tp: number) {
  game.client.hands.openEvent(idOf(tp));
  game.seconds(1);
}
function closeReward(game: Player) {
  game.see('getrewardtip');
  game.seconds(1);
  if (game.sees('getrewardtip/btn_cancel')) game.tap('getrewardtip/btn_cancel');
  else game.touch(0, -600);
  game.seconds(1);
}

/** The button that confirms a payment with Vouchers. */
const PAY = 'confirmtip/btn_2';
const [CLAIM, TRACK, GET, FREE] = ['btnDraw', 'btn_claim', 'sheet/btn_get', 'btn_free'];
function pay(game: Player, button: string) {
  game.tap(button);
  game.seconds(1);
  game.tap(PAY);
}
/** By type: the taps that lead to a reward. */
const FAMILIES: Record<string, Record<number, string[]>> = {
  ladders: { 3: [CLAIM], 4: [CLAIM], 6: [CLAIM], 17: [CLAIM], 133: [CLAIM], 304: [CLAIM], 131: [GET], 132: [GET] },
  visits: { 1: ['sv_item/redPoint'], 26: [GET], 106: [CLAIM], 104: ['btn_reward'] },
  packs: { 16: [FREE], 21: [FREE], 22: [FREE], 27: ['btn_money', PAY], 302: ['btn_money', PAY], 36: ['btn_buy', PAY], 37: ['btn_get'] },
  offers: { 23: ['btn_way', PAY], 34: ['btn_way', PAY], 5: ['btn_item'], 306: ['btn_item'], 30: ['btn_item'] },
  funds: { 18: [TRACK], 33: [TRACK], 285: [TRACK], 102: [CLAIM], 309: [CLAIM], 31: [GET] },
  topups: { 105: [CLAIM], 25: [GET], 114: [CLAIM] },
  sharing: { 600: [GET], 601: [GET], 603: [GET], 605: ['btn_way'] },
};

test.each(Object.keys(FAMILIES))('every type of the %s is opened and gives what it offers', async family => {
  const game = await play('full', 'en');
  for (const [key, taps] of Object.entries(FAMILIES[family])) {
    const tp = Number(key);
    const before = stateOf(game, tp);
    open(game, tp);
    for (const name of taps) {
      game.see(name);
      game.tap(name);
      game.seconds(1);
    }
    closeReward(game);
    expect(stateOf(game, tp), `type ${tp}`).not.toBe(before);
  }
});

test('the paid track is bought in its pop-up, which then closes, and a step pays what was left of it', async () => {
  const game = await play('full', 'en');
  open(game, 18);
  game.tap('btn_buy');
  game.see('buymoneysigntip');
  game.seconds(1);
  pay(game, 'btn_charge');
  game.seconds(2);
  expect([game.sees('buymoneysigntip'), game.sees('btn_buy')]).toEqual([false, false]);
  game.tap(TRACK);
  closeReward(game);
  expect(JSON.parse(stateOf(game, 18)).awardNum).toEqual({ 1: 2, 2: 1 });
});

test('the Money Jar says that it is bought, and offers the first day', async () => {
  const game = await play('full', 'en');
  game.role.my.ActivityDaily.runs[idOf(31)].state = { buy_time: 0, reward_time: 0 };
  game.restart();
  game.enter();
  open(game, 31);
  pay(game, 'btn_way');
  expect(game.texts('flytip')).toContain('Bought');
  expect(game.sees(GET)).toBe(true);
});

test('the hero of a pack has the quality that was shown, and knocks when the reward has been seen', async () => {
  const game = await play('full', 'en');
  open(game, 20);
  pay(game, 'btn_way');
  game.seconds(3);
  expect(game.sees('petcontrasttip')).toBe(false);
  closeReward(game);
  game.see('petcontrasttip');
  expect(Object.values(game.role.my.Pet.heroes).at(-1)).toMatchObject({ id: 10022, quality: 4 });
});

test('the sale brings shards of the hero who was chosen', async () => {
  const game = await play('full', 'en');
  const shards = () => countOf(game.role, shard({ id: FAR_GUESTS[1] }));
  const before = shards();
  open(game, 36);
  game.tap('btn_change');
  game.seconds(1);
  const { x, y } = game.client.hands.spot('lv_item/item');
  game.touch(x + 159, y);
  game.tap('btn_ok');
  game.seconds(1);
  pay(game, 'btn_money');
  closeReward(game);
  expect([shards() - before, game.sees('btn_buy')]).toEqual([6, false]);
});

test('the clearance, to which no screen leads, sells its packs', async () => {
  const game = await play('full', 'en');
  game.open('prefab/activity/discountsgifttip');
  pay(game, 'btn_money');
  closeReward(game);
  expect(game.text('discountsgifttip/text_left')).toBe('Left: 0/1');
});

test("a Patron has the check-in's gift twice, and a dig that uses up none", async () => {
  const game = await play('full', 'en');
  const gain = (id: number, ...taps: string[]) => {
    const before = countOf(game.role, id);
    for (const name of taps) {
      game.tap(name);
      game.seconds(1);
    }
    const gained = countOf(game.role, id) - before;
    closeReward(game);
    return gained;
  };
  open(game, 1);
  expect(gain(MONEY.WHETSTONES, 'sv_item/redPoint', 'getrewardtip/btn_ad')).toBe(2 * 560);
  open(game, 104);
  expect([gain(MONEY.COINS, 'btn_ad'), game.text('text_free')]).toEqual([1_200_000, 'Free left: 3']);
});

test('fewer than four picks are not sent', async () => {
  const game = await play('full', 'en');
  open(game, 37);
  game.tap('lv_slots/item');
  game.seconds(1);
  game.tap('lv_item/item');
  game.tap('btn_ok');
  expect(game.client.said).toContain('Pick four items');
  game.tap('btn_cancel');
  game.seconds(1);
  expect(JSON.parse(stateOf(game, 37)).optional).toEqual([1, 2, 4, 6]);
});

test('a new offer opens by itself, once, and keeps a button on the idle screen', async () => {
  const game = await play('full', 'en');
  game.client.hands.allowOffers();
  for (const opens of [true, false]) {
    game.open('BAG');
    game.seconds(1);
    game.open('ONHOOK');
    game.seconds(2);
    expect(game.sees('limitgift')).toBe(opens);
    if (opens) game.tap('limitgift/btn_close');
    game.seconds(1);
  }
  expect(game.text('text_limittime')).toMatch(/^23:59/);
  // news of the offers arrives between the tap and the pop-up's first frame
  const { x, y } = game.client.hands.spot('btn_limitgift');
  (await server()).step(() => sendProgress(game.role, []));
  game.client.engine.tap(x, y);
  game.seconds(1);
  expect(game.text('limitgift/text_note')).toMatch(/left$/);
});

test('each new offer opens by itself and stands beside the earlier ones; one that is sold out leaves', async () => {
  const game = await play('mid', 'en');
  const world = await server();
  game.client.hands.allowOffers();
  // asking for the screen that is already there must not silence them
  game.open('ONHOOK');
  for (const level of [75, 80]) {
    if (game.sees('limitgift')) game.tap('limitgift/btn_close');
    world.step(() => {
      game.role.my.Player.level = level;
      game.role.did(constants.T_OWER_LEVEL, 1, level);
    });
    game.seconds(2);
    if (game.sees('activitytip34')) game.tap('activitytip34/btn_close');
    game.see('limitgift');
  }
  game.tap('btn_right');
  for (const left of ['2 left', '1 left']) {
    expect(game.text('limitgift/text_note')).toBe(left);
    pay(game, 'btn_way');
    closeReward(game);
  }
  expect([game.sees('limitgift/tab_1'), game.text('limitgift/text_note')]).toEqual([false, '2 left']);
  expect(JSON.parse(stateOf(game, 23)).made).toMatchObject({ 102301: { num: 2 }, 102302: { num: 0 } });
});
