import { expect, test } from 'vitest';
import { play } from '../driver';

test('a player logs in', async () => {
  const game = await play('mid');
  expect(game.client.hands.scene()).toBe('mainscene');
});
