/*
 * Buys and claims what the gift events offer, through their pages and pop-ups, and checks the
 * result in the server's record. The table FAMILIES gives the taps for each event, and takes walks
 * them until nothing more is given. The later tests follow single events through purchases, lost
 * connections and offers that open by themselves. A purchase goes through pay, which confirms it
 * with Vouchers, and closeReward has to clear the pop-up before the next tap can reach the page.
 */
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { FAR_GUESTS } from '../../content/events/theme';
import { shard } from '../../content/world/draws';
import { MONEY } from '../../content/world/money';
import { sendProgress } from '../../server/shared/eventnews';
import { running } from '../../server/shared/events';
import { countOf } from '../../server/shared/holdings';
import { constants } from '../../src/rules/constants';
import { type Player, play, server, shared } from '../driver';

type Event = keyof typeof EVENT_ID;
/**
 * The text is a snapshot. The live object would change along with the server, and a comparison of
 * before and after would find no difference.
 */
const stateOf = (game: Player, event: Event) => JSON.stringify(game.role.my.ActivityDaily.runs[EVENT_ID[event]].state);

function open(game: Player, event: Event) {
  game.client.hands.openEvent(EVENT_ID[event]);
  game.seconds(1);
}
function closeReward(game: Player) {
  game.see('getrewardtip');
  game.seconds(1);
  // Some rewards come with a button to decline an extra and are closed by it; the others close at
  // a touch beside them.
  if (game.sees('getrewardtip/btn_cancel')) game.tap('getrewardtip/btn_cancel');
  else game.touch(0, -600);
  game.seconds(1);
}

/** The button that confirms a payment with Vouchers. */
const PAY = 'confirmtip/btn_2';
const [CLAIM, TRACK, GET, FREE] = ['btnDraw', 'btn_claim', 'sheet/btn_get', 'btn_free'];
/**
 * The second in between gives the confirmation time to open before it is tapped.
 */
function pay(game: Player, button: string) {
  game.tap(button);
  game.seconds(1);
  game.tap(PAY);
}
/** By type: the taps that lead to a reward. */
const FAMILIES: Record<string, Partial<Record<Event, string[]>>> = {
  ladders: {
    PAID_AT_ONCE: [CLAIM],
    IT_ADDS_UP: [CLAIM],
    FEED_THE_CREW: [CLAIM],
    STEP_BY_STEP: [CLAIM],
    ERRANDS: [CLAIM],
    AIR_THE_ROOMS: [CLAIM],
    HELLO_GIFT: [GET],
    HOT_SOUP: [GET],
  },
  visits: { CHECK_IN: ['sv_item/redPoint'], HOUSEWARMING: [GET], FIRST_WEEK: [CLAIM], GOLD_MINE: ['btn_reward'] },
  packs: {
    DAILY_PACKS: [FREE],
    WEEKLY_PACKS: [FREE],
    MINE_PACKS: [FREE],
    PACKED_LUNCH: ['btn_money', PAY],
    LUGGAGE: ['btn_money', PAY],
    ASK_BY_NAME: ['btn_buy', PAY],
    PICK_FOUR: ['btn_get'],
  },
  offers: {
    THE_PEDLAR: ['btn_way', PAY],
    ONE_OFF: ['btn_way', PAY],
    LAST_PRICES: ['btn_item'],
    FAR_GOODS: ['btn_item'],
    TICKET_BOOTH: ['btn_item'],
  },
  funds: {
    MERIT_BOOK: [TRACK],
    TRIALS_FUND: [TRACK],
    TOWER_FUND: [TRACK],
    GROWTH_FUND: [CLAIM],
    MONEY_BACK: [CLAIM],
    MONEY_JAR: [GET],
  },
  topups: { FIRST_PURCHASE: [CLAIM], TODAYS_OIL: [GET], OIL_EVERY_DAY: [CLAIM] },
  sharing: { SEND_WORD: [GET], BRING_A_FRIEND: [GET], DOOR_LAMP: [GET], TEA_HOUSE: ['btn_way'] },
};

const customer = shared(() => play('full', 'en'));

/** Taps once through the way to a reward, and tells whether it has brought one. */
function takes(game: Player, event: Event, taps: string[]): boolean {
  const before = stateOf(game, event);
  for (const name of taps) {
    // A missing button ends the way early, and this is how the caller learns that nothing is left
    // to take.
    if (!game.sees(name)) return false;
    game.tap(name);
    game.seconds(1);
  }
  // The record decides, not the screen: a button that is still there but gives nothing leaves the
  // state as it was and also counts as the end.
  const isTaken = stateOf(game, event) !== before;
  if (isTaken) closeReward(game);
  return isTaken;
}

test.each(Object.keys(FAMILIES))('every type of the %s is opened and gives all that it offers, to the last', async family => {
  const game = await customer();
  for (const [key, taps] of Object.entries(FAMILIES[family])) {
    const event = key as Event;
    open(game, event);
    game.see(taps[0]);
    let taken = 0;
    // With three gifts on a page, takes succeeds three times and fails at the fourth, so taken is
    // 3. This ends because each gift changes the record and can be had a limited number of times.
    while (takes(game, event, taps)) taken++;
    expect(taken, event).toBeGreaterThan(0);
    // The event must be running for the player, or there is no entry to take type and run from.
    const { type, run } = running(game.role).find(({ run }) => run.id === EVENT_ID[event])!;
    // others keep some of it behind tabs
    if (family === 'ladders' || family === 'funds') expect(type.owed?.(run) ?? [], event).toEqual([]);
  }
});

test('the paid track is bought in its pop-up, which then closes, and a step pays what was left of it', async () => {
  const game = await play('full', 'en');
  open(game, 'MERIT_BOOK');
  game.tap('btn_buy');
  game.see('buymoneysigntip');
  game.seconds(1);
  pay(game, 'btn_charge');
  game.seconds(2);
  expect([game.sees('buymoneysigntip'), game.sees('btn_buy')]).toEqual([false, false]);
  game.tap(TRACK);
  closeReward(game);
  // One claim is checked against both entries, so a tap that raised the second as well would be
  // noticed.
  expect(JSON.parse(stateOf(game, 'MERIT_BOOK')).awardNum).toEqual({ 1: 2, 2: 1 });
});

test('the Money Jar says that it is bought, and offers the first day', async () => {
  const game = await play('full', 'en');
  // This writes to the server's record behind the client's back. The restart makes the client load
  // the jar as not yet bought.
  game.role.my.ActivityDaily.runs[EVENT_ID.MONEY_JAR].state = { buy_time: 0, reward_time: 0 };
  game.restart();
  game.enter();
  open(game, 'MONEY_JAR');
  pay(game, 'btn_way');
  expect(game.texts('flytip')).toContain('Bought');
  expect(game.sees(GET)).toBe(true);
});

test('the hero of a pack has the quality that was shown, and knocks when the reward has been seen', async () => {
  const game = await play('full', 'en');
  open(game, 'A_REGULAR');
  pay(game, 'btn_way');
  game.seconds(3);
  // The comparison of heroes waits behind the reward. If it came at once, the two pop-ups would
  // lie over each other.
  expect(game.sees('petcontrasttip')).toBe(false);
  closeReward(game);
  game.see('petcontrasttip');
  // The new hero is taken to be the last entry in heroes.
  expect(Object.values(game.role.my.Pet.heroes).at(-1)).toMatchObject({ id: 10022, quality: 4 });
});

test('the sale brings shards of the hero who was chosen', async () => {
  const game = await play('full', 'en');
  const shards = () => countOf(game.role, shard({ id: FAR_GUESTS[1] }));
  const before = shards();
  open(game, 'ASK_BY_NAME');
  game.tap('btn_change');
  game.seconds(1);
  // The choices share one name, so the second is touched 159 to the right of the first. It has to
  // match FAR_GUESTS[1], whose shards are counted.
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
  // The pop-up is opened by its path, as no button leads there.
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
    // The gain is read before the reward is closed: the server has paid by then, and the pop-up
    // merely shows it.
    const gained = countOf(game.role, id) - before;
    closeReward(game);
    return gained;
  };
  open(game, 'CHECK_IN');
  // The check-in gives 560 and the button in the reward gives the same again, so 1120 are
  // expected.
  expect(gain(MONEY.WHETSTONES, 'sv_item/redPoint', 'getrewardtip/btn_ad')).toBe(2 * 560);
  open(game, 'GOLD_MINE');
  // The dig runs before the text is read, as the list is worked out from left to right. The three
  // free digs are therefore those left after it.
  expect([gain(MONEY.COINS, 'btn_ad'), game.text('text_free')]).toEqual([1_200_000, 'Free left: 3']);
});

test('fewer than four picks are not sent', async () => {
  const game = await play('full', 'en');
  open(game, 'PICK_FOUR');
  game.tap('lv_slots/item');
  game.seconds(1);
  // The item is already among the picks, so this tap takes it out and leaves three.
  game.tap('lv_item/item');
  game.tap('btn_ok');
  expect(game.client.said).toContain('Pick 4 items');
  game.tap('btn_cancel');
  game.seconds(1);
  // The refused choice was never sent, so the server still has the four picks from before.
  expect(JSON.parse(stateOf(game, 'PICK_FOUR')).optional).toEqual([1, 2, 4, 6]);
});

test('lots that were picked while the line broke are still picked, and can be sent again', async () => {
  const game = await play('full', 'en');
  game.change(p => {
    // The first slot is emptied on the server, and sendProgress tells the client, so that the tap
    // below picks an item where the test above removed one.
    (p.my.ActivityDaily.runs[EVENT_ID.PICK_FOUR].state as { optional: number[] }).optional[0] = 0;
    sendProgress(p, [EVENT_ID.PICK_FOUR]);
  });
  open(game, 'PICK_FOUR');
  game.tap('lv_slots/item');
  game.seconds(1);
  game.tap('lv_item/item');
  game.break('closed');
  game.tap('btn_ok');
  game.seconds(10);
  // The first btn_ok was lost with the connection. After ten seconds the pop-up must still hold
  // the new pick, so that a second tap is enough to send it.
  game.tap('btn_ok');
  game.seconds(1);
  expect([game.sees('activitychoosetip37'), JSON.parse(stateOf(game, 'PICK_FOUR')).optional]).toEqual([false, [1, 2, 4, 6]]);
});

test('a new offer opens by itself, once, and keeps a button on the idle screen', async () => {
  const game = await play('full', 'en');
  game.client.hands.allowOffers();
  // The idle screen is left and entered twice. The offer opens on the first return and stays shut
  // on the second.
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
  const { x, y } = game.lookAt('btn_limitgift');
  // The place of the button is read beforehand, so that the news falls between finding it and
  // tapping it.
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
    // The earlier offer is closed first; otherwise the check below would find it and prove nothing
    // about the new one.
    if (game.sees('limitgift')) game.tap('limitgift/btn_close');
    world.step(() => {
      game.role.my.Player.level = level;
      // Setting the level alone is silent. The server learns of it by this report, which is what
      // brings the new offer.
      game.role.did(constants.T_OWER_LEVEL, 1, level);
    });
    game.seconds(2);
    if (game.sees('activitytip34')) game.tap('activitytip34/btn_close');
    game.see('limitgift');
  }
  game.tap('btn_right');
  // The later offer can be bought twice. When it is sold out its tab goes, and the page falls back
  // to the earlier offer, which still has both of its own.
  for (const left of ['2 left', '1 left']) {
    expect(game.text('limitgift/text_note')).toBe(left);
    pay(game, 'btn_way');
    closeReward(game);
  }
  expect([game.sees('limitgift/tab_1'), game.text('limitgift/text_note')]).toEqual([false, '2 left']);
  expect(JSON.parse(stateOf(game, 'THE_PEDLAR')).made).toMatchObject({ 102301: { num: 2 }, 102302: { num: 0 } });
});
