// What chance has brought is seen, whether the player leaves the screen that plays it or loses the answer, and it is paid once.
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { play } from '../driver';
import { MISHAPS, suffer } from '../support/brokenline';
import { closeTip, tapAll } from '../support/gestures';

test.each([
  ['Chi', 'HOLY_GENIUS', 'tabs/tab_0'],
  ['stones', 'COMPOSE_MAIN_VIEW', 'thingcell/icon'],
])('whoever leaves while %s merge sees at home what he got', async (what, screen, first) => {
  const game = await play('full');
  game.open(screen);
  game.tap(first);
  // One cell is tapped three times in all, since a merge of stones needs more than one of them,
  // while Chi needs just its tab.
  if (what === 'stones') for (let more = 0; more < 2; more++) game.tap(first);
  game.tap(what === 'stones' ? 'layer_compose_stone/btn_compose' : 'btn_merge');
  // Half a second is short enough to leave in the middle of the merge; the next line makes sure
  // that the reward has not been shown yet.
  game.seconds(0.5);
  expect(game.sees('getrewardtip')).toBe(false);
  game.open('ONHOOK');
  closeTip(game);
});

test.each(MISHAPS)('a draw whose %s is lost (%s) is paid once at most, and shows what it has brought', async (lost, how) => {
  const game = await play('full');
  const draw = {
    request: 'Recruit.drawMedium',
    does() {
      game.open('SUMMON');
      game.tap('btn_ten');
    },
    isSeen: () => game.sees('s_drawten') || game.sees('getrewardtip'),
  } as const;
  // If the answer is lost, the server has already drawn, so the draw counts once and must still be
  // seen. If the request is lost, nothing was drawn: counted is 0 and isSeen is false.
  const isDrawn = lost === 'answer';
  expect(suffer(game, draw, [lost, how])).toEqual({ counted: Number(isDrawn), isSeen: isDrawn });
});

test('rewards over which the player has opened something are read, and not shown again with the next ones', async () => {
  const game = await play('full', 'en');
  game.client.hands.openEvent(EVENT_ID.DROP_BY);
  tapAll(game, 'btnDraw', 'getrewardtip/icon', 'btn_get', 'obtainwaytip/btn_go', 'btnDraw');
  // The second claim lists just its own two rewards. Had the covered pop-up been kept for later,
  // its names would be here too.
  expect(game.texts('getrewardtip/text_name')).toEqual(['Fair Ticket', 'Ingots']);
});
