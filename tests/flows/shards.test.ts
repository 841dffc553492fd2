/*
 * Follows the red points from the team screen to the shards and back, with just enough shards
 * given to complete some heroes. The server's heroes and items are compared with the list, and the
 * points must vanish once nothing is left to collect.
 */
import { expect, test } from 'vitest';
import { give } from '../../server/shared/holdings';
import { play } from '../driver';

test('red points lead from the team to the shards, and go when the heroes have come', async () => {
  const game = await play('mid');
  const { my } = game.role;
  const heroes = () => Object.keys(my.Pet.heroes).length;
  const before = heroes();
  give(game.role, { 49804: 12 });
  game.days(0);
  game.open('TEAM');
  expect(game.sees('point_list')).toBe(true);
  game.tap('btn_handbook');
  game.tap('node_tab/tab_1');
  expect(game.texts('list/label_num').slice(0, 2)).toEqual(['35/80', '40/40']);
  expect(game.sees('tab_1/redPoint')).toBe(true);

  game.tap('list/icon');
  game.tap('iconinfotip/btn_confirm');
  // The first in the list has 35 of 80 shards, so confirming brings no hero and leaves the pop-up
  // open.
  expect([heroes(), game.sees('iconinfotip')]).toEqual([before, true]);
  game.touch(0, -600);

  game.tap('btn_all');
  expect([heroes(), my.Item[49804]]).toEqual([before + 3, undefined]);
  game.seconds(3);
  game.touch(0, -600);
  expect(game.texts('list/text_ready')).toEqual([]);
  expect(game.sees('tab_1/redPoint')).toBe(false);
  game.tap('node_tab/tab_0');
  expect(game.texts('list/text_name').length).toBeGreaterThan(13);
  game.tap('btn_return');
  expect(game.sees('point_list')).toBe(false);
});
