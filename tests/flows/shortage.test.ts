// Who can't pay is told what he is short of, and where to get it, wherever something has a price.
import { expect, test } from 'vitest';
import { calendar } from '../../content/events/calendar';
import activitymystery from '../../content/tables/activitymystery';
import { rowsOf } from '../../server/shared/tables';
import { type Player, play, shared } from '../driver';

/**
 * Events are looked up by tp, and the first match in the calendar gives the id. A tp that the
 * calendar lacks makes the find undefined, and reading its id throws, so the case fails at once.
 */
const event = (tp: number) => (game: Player) => game.client.hands.openEvent(calendar.find(event => event.tp === tp)!.id);
const screen = (name: string, params?: object) => (game: Player) => game.open(name, params);
/**
 * The first row whose eventType is not 1. The pauper's eventID is set to its ID, so the mysterytip
 * case stands before this encounter.
 */
const offer = rowsOf(activitymystery).find(({ eventType }) => eventType !== 1)!;

/** He has nothing that he could pay with, and stands before an encounter that wants something. */
const pauper = shared(async () => {
  const game = await play('full', 'en');
  const { my } = game.role;
  // The shortage of Ingots comes from diamond 0. The flag isModifiedName goes with the rename
  // case, which expects another name to cost Ingots.
  Object.assign(my.Player, { diamond: 0, isModifiedName: 1 });
  my.Mystery.eventID = offer.ID;
  // Object.keys takes its list before the loop starts, so deleting on the way skips nothing. The
  // object itself stays in place and is merely emptied.
  for (const id of Object.keys(my.Item)) delete my.Item[id as never];
  // The role was edited directly, behind the client's back, so the client starts and enters again
  // before a case looks at it.
  game.restart();
  game.enter();
  return game;
});

test.each<[place: string, open: (game: Player) => void, button: string, short: string]>([
  ['Last Prices', event(5), 'btn_item', 'Ingots'],
  ['Far Goods', event(306), 'btn_item', 'Ingots'],
  ['the Ticket Booth', event(30), 'btn_item', 'Fair Ticket'],
  ['Meet the Boat', event(303), 'btn_one/btn_draw', 'items'],
  [
    'Tallies for the holiday',
    game => {
      event(43)(game);
      game.seconds(1);
      game.tap('btn_exchange');
      game.tap('guoqingchangetips/btn_buy');
    },
    'buyshoptip4/btn_buy',
    'Ingots',
  ],
  ['the weekly pack of prestige', screen('RECHARGE', { index: 1 }), 'btn_buy', 'Ingots'],
  ['another name', screen('prefab/playerinfo/rename'), 'btnOK', 'Ingots'],
  ['the Card Box', screen('prefab/tips/buyitemtip'), 'btn_buy', 'Ingots'],
  [
    'a fight in the Gauntlet',
    game => {
      game.open('ARENA_BREAK');
      game.tap('btn_buy');
    },
    'buytip/btn_buy',
    'Ingots',
  ],
  ['an encounter', screen('prefab/onhook/mysterytip'), 'btn_buy', 'Ingots'],
])('%s', async (_place, open, button, short) => {
  const game = await pauper();
  game.open('ONHOOK', { isClearTips: true });
  // Emptied in place, after the idle screen is up, so that a message from the start or from an
  // earlier step cannot pass for the answer to the tap.
  game.client.said.length = 0;
  open(game);
  game.seconds(1);
  game.tap(button);
  game.see('obtainwaytip');
  expect(game.client.said.at(-1)).toBe(`Not enough ${short}`);
});

test('who has nothing to merge is led to the draw of Chi', async () => {
  const game = await play('full', 'en');
  // With no manuals left, the merge has nothing to take, and the tap has to end in the tip.
  for (const id of Object.keys(game.role.my.Holy.manuals)) delete game.role.my.Holy.manuals[id as never];
  game.restart();
  game.enter();
  game.open('HOLY_GENIUS', { isMerging: true });
  game.tap('btn_merge');
  expect(game.client.said.at(-1)).toBe('Not enough materials');
  game.see('obtainwaytip');
  game.seconds(1);
  game.tap('btn_go');
  game.seconds(1);
  // The tip has to close and the page has to change: page_own gone and page_draw up. A tip that
  // closed over the old page would fail here.
  expect([game.sees('obtainwaytip'), game.sees('page_own'), game.sees('page_draw')]).toEqual([false, false, true]);
});
