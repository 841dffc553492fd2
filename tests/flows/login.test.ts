import { expect, test } from 'vitest';
import { arrive, play } from '../driver';

test('a player logs in', async () => {
  const game = await play('mid');
  expect(game.client.hands.scene()).toBe('mainscene');
});

test('dbg', async () => {
  const game = await arrive();
  game.see('startbtn');
  game.tap('startbtn');
  game.seconds(5);
  console.log(game.client.hands.scene(), game.client.hands.read(), game.client.hands.census());
});
