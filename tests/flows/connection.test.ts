// Whatever happens to the connection, the player is back in the game or is told so, with a way on.
import { expect, test } from 'vitest';
import { arrive, type Player, type Trouble } from '../driver';

const TROUBLES: readonly Trouble[] = ['closed', 'silent', 'garbage'];

/** Does what the screen offers, as a player would, until he has named his role: then the game has heard and answered. */
function playOn(game: Player) {
  for (let tries = 0; tries < 60; tries++) {
    if (game.client.hands.scene() === 'mainscene' && game.text('text_name') === 'Lamplighter') return;
    if (game.sees('confirmtip')) game.tap('confirmtip/btn_1');
    else if (game.sees('loadingtip')) game.seconds(1);
    else if (game.sees('edit_input')) {
      game.type('edit_input', 'Lamplighter');
      game.tap('btn_confirm');
    } else if (game.sees('startbtn')) game.tap('startbtn');
    game.seconds(1);
  }
  throw new Error(`The way on is missing; the screen says: ${game.client.hands.read().join(' | ')}`);
}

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
  game.type('edit_input', 'Lantern');
  game.tap('btn_confirm');
  game.break(how);
  playOn(game);
  expect(game.sees('rolecreatetip')).toBe(false);
});
