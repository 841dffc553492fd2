// A guest's name is the only key to his game.
import { expect, test } from 'vitest';
import { arrive, type Player } from '../driver';

function accounts(game: Player): string[] {
  game.seconds(1);
  if (!game.sees('btn_account')) game.tap('returnbtn');
  if (!game.sees('entry')) game.tap('btn_account');
  return game.texts('entry/name');
}

test('a guest is forgotten only after a question', async () => {
  const game = await arrive();
  game.see('startbtn');
  const [guest] = accounts(game);
  game.tap('entry/delete');
  game.tap('confirmtip/btn_1');
  expect(game.stored()).toContain(`id ${guest}`);
  game.tap('entry/delete');
  game.tap('confirmtip/btn_2');
  expect(game.stored()).not.toContain(`id ${guest}`);
});
