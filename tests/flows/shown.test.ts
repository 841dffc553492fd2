// What the screens say is so: a price is what the purse loses, and lists stand in their order.
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { MONEY } from '../../content/world/money';
import type { Role } from '../../server/core/player';
import { modules } from '../../server/frame';
import { countOf, give } from '../../server/shared/holdings';
import { type Player, play, shared } from '../driver';

/**
 * The Ingots come on top of what the account holds, so that a sale can be paid for twice without
 * running short.
 */
const shopper = shared(async () => {
  const game = await play('full', 'en');
  game.change(p => give(p, { [MONEY.INGOTS]: 100_000 }));
  return game;
});

/**
 * One thing for sale. The test runs before once, then twice goes through open, way, price and pay,
 * and compares the number shown with what the purse lost.
 */
interface Sale {
  /** What is free is used up. */
  before?(p: Role): unknown;
  /**
   * Called once a round, so it has to work again after the first purchase.
   */
  open(game: Player): void;
  /** The taps from the open screen to the price. */
  way?: string[];
  /**
   * The node whose text holds the price. It is read after the way and before the first tap of pay.
   */
  price: string;
  /** The taps that pay it. */
  pay: string[];
}
const screen = (name: string) => (game: Player) => game.open(name);
/**
 * The extra second lets the event's screen come up before its price is read; a sale without a way
 * has no other wait there.
 */
const event = (id: number) => (game: Player) => {
  game.client.hands.openEvent(id);
  game.seconds(1);
};
/**
 * Shared by the sales that ask in a buytip: the price stands in the tip, and the tip's own button
 * pays.
 */
const offer = { price: 'buytip/text_1', pay: ['buytip/btn_buy'] };
const SALES: Record<string, Sale> = {
  'a sweep of the tower': { open: screen('TOWER'), way: ['btn_add'], ...offer },
  'an attempt at a peak': { open: screen('ZHENFA_COPY'), way: ['peak_1/Text_name', 'btn_buy'], ...offer },
  'a fight in the Gauntlet': { open: screen('ARENA_BREAK'), way: ['btn_buy'], ...offer },
  'new opponents in the Gauntlet': { before: p => (p.my.BreakBattle.refreshNum = 1), open: screen('ARENA_BREAK'), price: 'text_price', pay: ['btn_refresh'] },
  'a sweep of a drill': {
    before: p => Object.assign(p.my.DailyCopy.dc_record, { 1: 2 }),
    open: screen('DAILY_COPY'),
    price: 'btn_sweep/text_cost',
    pay: ['btn_sweep', 'buytip/btn_buy'],
  },
  'a quick battle': {
    // The count is set first and the module's hook runs after it on the same role, so whatever the
    // hook works out starts from -9.
    before(p) {
      p.my.Onhook.freeNum = -9;
      modules.get('Onhook')!.privilegesChanged!(p);
    },
    open: screen('prefab/onhook/speedrewardtip'),
    price: 'speedrewardtip/text_cost',
    pay: ['speedrewardtip/btn_ok'],
  },
  'a dig in the gold mine': {
    // Object.assign changes digNum alone and keeps the rest of the run's state. The role needs a
    // run of this event already, or there is no state to reach.
    before: p => Object.assign(p.my.ActivityDaily.runs[EVENT_ID.GOLD_MINE].state as object, { digNum: 12 }),
    open: event(EVENT_ID.GOLD_MINE),
    price: 'text_cost',
    pay: ['btn_reward'],
  },
  'tokens of the hunt': { open: screen('TANBAO_MAIN_VIEW'), way: ['text_times'], price: 'confirmtip/text_content', pay: ['confirmtip/btn_2'] },
  'a horse': {
    before: p => (p.my.Bounty.buyTimes = 0),
    // The tip is opened over the screen of the bounty, not by itself, so the bounty is there
    // beneath it when the horse is paid for.
    open(game) {
      game.open('BOUNTY');
      game.open('prefab/bounty/bountybuyhorsetip');
    },
    price: 'bountybuyhorsetip/text_price',
    pay: ['bountybuyhorsetip/btn_buy'],
  },
  'new jobs': { before: p => (p.my.Bounty.freeTimes = 0), open: screen('BOUNTY'), price: 'text_cost', pay: ['btn_refresh'] },
  'other boons': {
    // Three fields are set together and the rest of the expedition stays as the account has it.
    before: p => Object.assign(p.my.Expedition, { barrierID: 3, choose: [255, 155], refreshNum: 5 }),
    open: screen('EXPEDITION'),
    price: 'btn_refresh/text_cost',
    pay: ['btn_refresh'],
  },
  'the first of the last prices': { open: event(EVENT_ID.LAST_PRICES), price: 'btn_item', pay: ['btn_item'] },
};

// The preparation is done once, outside the loop. The second round therefore meets the state that
// the first purchase left, and a price that rises with each purchase must be shown risen.
test.each(Object.entries(SALES))('the price of %s is what it costs, and so is the next one', async (_, { before, open, way = [], price, pay }) => {
  const game = await shopper();
  if (before) game.change(before);
  for (let time = 0; time < 2; time++) {
    // Back to the idle screen with the tips cleared, so that the second round does not find the
    // first one's tip still open.
    game.open('ONHOOK', { isClearTips: true });
    open(game);
    for (const name of way) {
      game.see(name);
      game.tap(name);
      game.seconds(1);
    }
    // Takes a text that is a bare number, or else the number right before " Ingots": "1,200" gives
    // 1,200, and "Pay 50 Ingots?" gives 50. A text with neither gives undefined, which no string
    // equals, so the comparison below fails.
    const shown = game.text(price).match(/^[\d,]+$|[\d,]+(?= Ingots)/)?.[0];
    // Counted after the way has been walked and before the first paying tap, so the difference
    // covers the payment alone.
    const ingots = countOf(game.role, MONEY.INGOTS);
    for (const name of pay) {
      game.tap(name);
      game.seconds(1);
    }
    game.seconds(1);
    // One comma is dropped, which is enough below a million: "1,200" becomes "1200".
    expect(String(ingots - countOf(game.role, MONEY.INGOTS))).toBe(shown?.replace(',', ''));
  }
});

/**
 * Both cases open the same piece, pos 2 and index 1, and differ in the page they start on.
 */
const gear = (pageIdx: number) => (game: Player) => game.open('EQUIP_GENIUS', { pos: 2, index: 1, pageIdx });
test.each<[what: string, open: (game: Player) => void, button: string]>([
  ['gear that is refined', gear(3), 'btn_grow'],
  ['gear that gains a star', gear(4), 'btn_grow'],
  [
    'a Keepsake that grows',
    game => {
      // No direct way in here: the page is reached from the team by its icon and then its tab, and
      // each is looked for before it is tapped.
      game.open('TEAM');
      for (const name of ['specialequip_icon', 'tab_2702']) {
        game.see(name);
        game.tap(name);
      }
    },
    'price/btn_ok',
  ],
])('%s uses up the material that is shown', async (_, open, button) => {
  const game = await play('mid', 'en');
  open(game);
  game.seconds(2);
  // The need is written behind a slash, so "/20" becomes 20. Where several nodes bear the name,
  // the first one counts.
  const [have, need] = ['text_have', 'text_need'].map(name => Number(game.texts(name)[0].replace('/', '')));
  game.tap(button);
  game.seconds(3);
  // The stock is read from the screen again, so this also proves that the page refreshes after the
  // purchase.
  expect(Number(game.texts('text_have')[0])).toBe(have - need);
});

// A pattern picks lines and yields its first group as the number; a list of words yields the place
// of a line in that list, from 1. Either way a screen turns into numbers that can be compared.
test.each<[what: string, screen: string, words: RegExp | string[], order: 'rising' | 'falling']>([
  ['the strongest of all', 'RANK', /^Power: ([\d.]+)M$/, 'falling'],
  ['opponents in the Gauntlet, by their power', 'ARENA_BREAK', /^Power: ([\d.]+)M$/, 'falling'],
  ['opponents in the Arena, by their place', 'prefab/arena/arenachallengetip', /^([1-8])$/, 'rising'],
  ['things, money before cards and cards before materials', 'BAG', ['Voucher', 'Calling Card', 'Arena Pass', 'Whetstone', 'Iron Bar'], 'rising'],
  ['friends, by their last visit', 'FRIEND', /^(\d+)h ago$/, 'rising'],
  ['letters, the newest first', 'AWARD_CENTER', /^(\d+)h ago$/, 'rising'],
  ['boxes of the Gauntlet, by their points', 'ARENA_BREAK', /^([3-6]00)$/, 'rising'],
])('%s', async (_, name, words, order) => {
  const game = await shopper();
  // Gives the letters the ages of 2, 3, 1, 2, 3, 1 hours and so on, in the order in which they are
  // stored. Stored order is thus not the expected order, and the screen has to sort them itself.
  game.change(({ my, now }) => my.AwardCenter.mails.forEach((mail, i) => void (mail.awardTime = now - 3600 * (1 + ((i + 1) % 3)))));
  game.open('ONHOOK', { isClearTips: true });
  game.open(name);
  game.seconds(1);
  // Lines that are not meant fall out: an unknown word gives -1 + 1 = 0, a line without a match
  // gives NaN, and both turn into an empty list that flatMap drops. "Calling Card" gives 2.
  const values = game.client.hands.read().flatMap(line => (Array.isArray(words) ? words.indexOf(line) + 1 : Number(line.match(words)?.[1])) || []);
  // Repeats are taken out first, since equal values may stand side by side: 2, 2, 3 counts as 2,
  // 3.
  const sorted = [...new Set(values)].sort((a, b) => (order === 'rising' ? a - b : b - a));
  // One or two values would be in order too easily, and an empty screen would be in perfect order.
  expect(sorted.length).toBeGreaterThan(2);
  expect([...new Set(values)]).toEqual(sorted);
});
