// Whatever happens to the connection, the player is back in the game or is told so, with a way on.
import { expect, onTestFinished, test, vi } from 'vitest';
import { modules } from '../../server/frame';
import { constants } from '../../src/rules/constants';
import { arrive, type Player, play, type Trouble } from '../driver';
import { loseAnswer, tapAll } from '../support/gestures';
import { closeNews } from '../support/results';

/**
 * Each entry becomes a test of its own wherever the list is used; with the four moments below it
 * makes twelve. A kind added here is thereby also tried in the running game and during sleep.
 */
const TROUBLES: readonly Trouble[] = ['closed', 'silent', 'garbage'];

/**
 * playOn takes this name in the top bar as the sign that it has arrived, so no role may bear it
 * before the test has given it.
 */
const NAME = 'Lamplighter';

/** Whether a tap there would do nothing yet: a button rests until its last tap is answered, and meanwhile the wait mask may hide it. */
function rests({ client: { hands } }: Player, name: string): boolean {
  const { x, y } = hands.spot(name);
  return hands.isTooSoon(x, y);
}

/** Does what the screen offers, as a player would, until he has named his role: then the game has heard and answered. */
function playOn(game: Player) {
  // Each round that doesn't return lets at least a second pass, so the way back may take a minute
  // or somewhat more before the test gives up.
  for (let tries = 0; tries < 60; tries++) {
    if (game.client.hands.scene() === 'mainscene' && game.text('top/text_name') === NAME) return;
    // The order decides what is done when several of these are on the screen: a question is
    // answered first, a loading screen is waited for, then the name is typed, and the start button
    // comes last. While btn_confirm rests, the name is left for a later round.
    if (game.sees('confirmtip')) game.tap('confirmtip/btn_1');
    else if (game.sees('loadingtip')) game.seconds(1);
    else if (game.sees('edit_input') && !rests(game, 'btn_confirm')) {
      game.type('edit_input', NAME);
      game.tap('btn_confirm');
    } else if (game.sees('startbtn')) game.tap('startbtn');
    game.seconds(1);
  }
  // The words on the screen go into the error, since they show where the player got stuck.
  throw new Error(`The way on is missing; the screen says: ${game.client.hands.read().join(' | ')}`);
}

/**
 * The number is handed to breakNext as a count of messages: 0 strikes before the handshake, 25
 * amid the first data.
 */
const MOMENTS = [
  ['before the handshake', 0],
  ['before the login', 1],
  ['before the first data', 2],
  ['in the middle of the data', 25],
] as const;

test.each(MOMENTS.flatMap(([moment, messages]) => TROUBLES.map(how => [moment, how, messages] as const)))(
  '%s the connection is %s',
  async (_, how, messages) => {
    const game = await arrive();
    game.see('startbtn');
    // The trouble has to be arranged before the tap, because that tap starts the connection it is
    // meant for.
    game.breakNext(how, messages);
    game.tap('startbtn');
    playOn(game);
  },
);

test.each(TROUBLES)('in the game the connection is %s, idle and during a request', async how => {
  const game = await arrive();
  game.see('startbtn');
  game.tap('startbtn');
  game.see('edit_input');
  game.break(how);
  game.seconds(5);
  game.type('edit_input', NAME);
  game.tap('btn_confirm');
  // The first break hit an idle game and had five seconds to heal. This one follows the tap at
  // once, while the request for the name is under way.
  game.break(how);
  playOn(game);
  expect(game.sees('rolecreatetip')).toBe(false);
});

test.each([
  ['at the gate', () => {}, 'startbtn'],
  ['while he names his role', (game: Player) => game.see('edit_input'), 'btn_confirm'],
] as const)('a newcomer whose line dies %s is told so, and plays on when it is back', async (_, getsThere, button) => {
  const game = await arrive('en');
  game.see('startbtn');
  // At the gate the start button is itself the tap to be tried offline, so it is touched
  // beforehand only by the player who has to reach the naming.
  if (button !== 'startbtn') game.tap('startbtn');
  getsThere(game);
  game.expected = /^no file /; // what was on its way
  game.goOffline();
  game.tap(button);
  // The question needn't come at once; half a minute is allowed for it. If it never comes, the
  // next expectation fails with the words that are on the screen.
  for (let tries = 0; tries < 30 && !game.sees('confirmtip'); tries++) game.seconds(1);
  expect(game.client.hands.read().join()).toContain('The connection is shaky');
  game.isOffline = false;
  playOn(game);
});

// Both ways leave the role named on the server while this game still asks for a name. In one the
// answer to roleCreate is lost, in the other a second game of the same account, ann, does the
// naming.
test.each([
  [
    'as the line dies',
    async (game: Player) => {
      game.isOffline = true;
      loseAnswer(game, 'Player', 'roleCreate');
      game.type('edit_input', NAME);
      game.tap('btn_confirm');
    },
  ],
  ['on another device', async () => playOn(await arrive('en', 'ann'))],
])('a newcomer whose hero gets its name %s finds it when he comes back through the login', async (_, isNamed) => {
  const game = await arrive('en', 'ann');
  game.see('startbtn');
  game.tap('startbtn');
  game.see('edit_input');
  await isNamed(game);
  game.see('confirmtip');
  game.isOffline = false;
  // The second button leads back to the login, where btn_1 would try the connection again. Only
  // the way through the login is tested here.
  game.tap('confirmtip/btn_2');
  game.see('startbtn');
  game.tap('startbtn');
  game.see('top/text_name');
  game.seconds(1);
  expect([game.text('top/text_name'), game.sees('rolecreatetip')]).toEqual([NAME, false]);
});

test('a screen that doesn’t arrive says so, and comes when the player tries again', async () => {
  const game = await play('mid', 'en');
  // The main screen has to be there before the line goes, or its own files would be the ones that
  // fail to load.
  game.see('btn_battle');
  game.goOffline();
  game.open('BAG');
  game.see('confirmtip');
  expect(game.client.hands.read().join()).toContain("didn't load");
  game.isOffline = false;
  // On this question the second button means another try, and the bag must then open without being
  // asked for again.
  game.tap('confirmtip/btn_2');
  game.see('bagview');
});

test('a fight during which the connection went silent is won after the return', async () => {
  const game = await play('mid');
  // only a victory is reported, so this one is certain
  for (const { baseAttr } of Object.values(game.role.my.Pet.heroes)) baseAttr.atkValue! *= 10;
  game.days(0);
  game.see('btn_battle');
  game.tap('btn_battle');
  game.tap('btn_travel');
  game.see('battleview');
  game.break('silent');
  // Silence closes nothing, so it takes the game a while to notice. Up to 120 seconds pass here, a
  // second at a time, until it asks.
  for (let tries = 0; tries < 120 && !game.sees('confirmtip'); tries++) game.seconds(1);
  game.tap('confirmtip/btn_1');
  game.see('norcopywintip');
  game.seconds(1);
  game.touch(0, -610);
  game.seconds(2);
  // The fight must not resume or stay on the screen: its view is gone and the button that started
  // it is back.
  expect([game.sees('battleview'), game.sees('btn_travel')]).toEqual([false, true]);
});

test.each(TROUBLES)('a connection that is %s while the phone sleeps is made anew, without a question', async how => {
  const game = await play('full');
  game.open('BAG');
  game.break(how);
  game.pocket(600);
  // The number changes after the connection has failed, so x777 can reach the bag only with the
  // data that comes after the return.
  game.change(({ my }) => void (my.Item[constants.ITEM_GRADE] = 777));
  game.seconds(5);
  expect([game.client.hands.read().includes('x777'), game.sees('confirmtip')]).toEqual([true, false]);
});

/** Buys something in the shop, or tries to. */
const buys = (game: Player) => {
  game.open('SHOP');
  tapAll(game, 'goods_10102/btn_buy', 'buyshoptip/btn_buy');
};
// A purchase starts in a running game, as does the tap on Reconnect; the empty account marks the
// case that waits at the start button.
test.each<[what: string, account: string, enters: (game: Player) => void]>([
  ['a purchase', 'mid', buys],
  [
    'a tap on Reconnect',
    'mid',
    game => {
      // This tunnel of 90 seconds is entered after the 60 of the test itself. Forty seconds pass
      // here and forty more below, so the question is looked for at about 80 seconds and must be
      // gone at about 100.
      game.tunnel(90);
      buys(game);
      game.seconds(40);
      game.tap('confirmtip/btn_1');
    },
  ],
  ['the start of the game', '', game => game.tap('startbtn')],
])('%s in a tunnel brings up the question, which is gone when the same connection comes back', async (_, account, enters) => {
  const game = account ? await play(account, 'en') : await arrive('en', 'mid');
  if (!account) game.see('startbtn');
  const buy = vi.spyOn(modules.get('Shop')!.requests!, 'buy');
  // Registered at once, so the spy is removed even when an expectation fails, and the later tests
  // count from nothing.
  onTestFinished(() => buy.mockRestore());
  game.tunnel(60);
  enters(game);
  game.seconds(40);
  expect(game.client.hands.read().join()).toContain('The connection is shaky');
  game.seconds(20);
  // Whether the purchase got through is left open. The number of reward tips must equal the number
  // of calls, so none is paid unseen and none is shown twice.
  expect([game.client.hands.count('confirmtip'), game.client.hands.count('getrewardtip')]).toEqual([0, buy.mock.calls.length]);
  const bought = buy.mock.calls.length;
  closeNews(game);
  buys(game);
  // Exactly one more call shows that the connection works again and that no earlier purchase is
  // sent a second time.
  expect([buy.mock.calls.length, game.sees('getrewardtip')]).toEqual([bought + 1, true]);
});

test("what is open today goes by the server's calendar", async () => {
  // it is Monday night here, and Tuesday there
  const zone = vi
    .spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions')
    .mockReturnValue({ timeZone: 'Pacific/Kiritimati' } as Intl.ResolvedDateTimeFormatOptions);
  onTestFinished(() => zone.mockRestore());
  const game = await play('full', 'en');
  game.jumpTo(new Date(2026, 0, 5, 23, 30));
  game.days(0);
  game.open('TOWER_MAIN');
  game.tap('btn_click_2');
  // This tower is open on Mondays, so the refusal shows that the server's Tuesday counts and not
  // the Monday of the phone.
  expect(game.client.said.at(-1)).toBe('Open Mon, Thu and Sun');
  game.tap('btn_click_3');
  game.see('towerview');
});

test('whose token has expired is told so, logs in again and plays on', async () => {
  const game = await play('mid');
  // The role counts in seconds and Date in milliseconds, hence the factor 1000. The jump goes 31
  // days ahead, past the life of the token.
  game.jumpTo(new Date(1000 * (game.role.now + 31 * 86_400)));
  // An open connection has no need to show the token again. Breaking it makes the game come back
  // with the expired one.
  game.break('closed');
  game.see('confirmtip');
  expect(game.client.hands.read().join()).toContain('登录已过期');
  game.seconds(1);
  game.tap('confirmtip/btn_2');
  game.enter();
  expect(game.role.online).toBe(true);
});

test('an open screen shows what the player has after the return', async () => {
  const game = await play('full');
  game.open('BAG');
  game.break('closed');
  // The change falls between the break and the return, so the open bag has to redraw itself from
  // the data that comes with the new connection.
  game.change(({ my }) => void (my.Item[constants.ITEM_GRADE] = 777));
  game.seconds(2);
  expect(game.client.hands.read()).toContain('x777');
});

test('what an old screen asks for while the login scene is loading is not asked for the next player', async () => {
  const game = await play('full');
  const asked = vi.spyOn(modules.get('Tower')!.requests!, 'query');
  // With its file lost, the login scene stays on the way for a while, and the request of the old
  // screen falls into that gap.
  game.client.innards.loseFile('loginscene');
  game.client.innards.sdk().resetLogin();
  game.open('TOWER_MAIN');
  game.seconds(5);
  game.enter();
  game.seconds(1);
  expect(asked).not.toHaveBeenCalled();
  asked.mockRestore();
});

test.each([
  ['first', 'onhookview'],
  ['next', 'bagview'],
])('whoever loses the line on the way to the %s screen is asked once, and then it opens', async (_, view) => {
  const game = await arrive('en', 'mid');
  // the first screen is asked for at the loading bar, too
  for (let asked = 0; asked < (view === 'bagview' ? 1 : 2); asked++) game.client.innards.loseFile(view);
  game.enter();
  if (view === 'bagview') game.open('BAG');
  game.see('confirmtip');
  game.goOffline();
  // Forty seconds in the tunnel are enough for a lost line to raise its question. Here 55 pass
  // while another question is already open, and still only one may stand.
  game.seconds(55);
  expect(game.client.hands.count('confirmtip')).toBe(1);
  game.isOffline = false;
  game.tap('confirmtip/btn_1');
  game.see(view);
  expect(game.sees('confirmtip')).toBe(false);
});

test('a hero whose figure was lost on the way appears when the line is back', async () => {
  const game = await play('mid');
  const figures = () => game.client.hands.census().hvskeleton!;
  // The loss is set before the team opens, so the figure is missing from the first count.
  // Afterwards the screen isn't opened again: the figure has to come by itself within eight
  // seconds.
  game.lost = /spine_pet/;
  game.open('TEAM');
  const before = figures();
  game.lost = undefined;
  game.seconds(8);
  expect(figures()).toBe(before + 1);
});
