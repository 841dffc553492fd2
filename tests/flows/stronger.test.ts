/*
 * Taps a hero in the tip of recommended teams and expects the tip of his handbook page a second
 * later.
 */
import { expect, test } from 'vitest';
import { play } from '../driver';

test('a hero of a recommended team opens his page of the handbook', async () => {
  const game = await play('mid');
  game.open('prefab/onhook/strongtip');
  game.tap('lv_team/hero_2');
  game.seconds(1);
  expect(game.sees('pethandbookinfotip')).toBe(true);
});
