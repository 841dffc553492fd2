// "Where to get it" names the places that bring a thing to this player, at his level and after what he has had there.
import { expect, test } from 'vitest';
import obtainway from '../../content/tables/obtainway';
import petchallenge from '../../content/tables/petchallenge';
import { floorAt } from '../../content/world/towers';
import { rowsOf } from '../../server/shared/tables';
import { TOWER_TYPES } from '../../src/rules/challenges';
import { currentID } from '../../src/rules/core';
import { LAST_STAGE, stageId, TOP_LEVEL } from '../../src/rules/pacing';
import { type Player, play } from '../driver';

const places = (game: Player, item: number) => game.client.innards.waysTo(item).map(id => rowsOf(obtainway).find(row => row.id === id)!.name[1]);
const [INGOTS, CARDS, GOLD_CARDS, ROUGH_HONE, MOON_HONE, PICKAXE, HORSESHOE, CASE] = [43501, 45002, 45004, 45505, 45520, 40594, 46104, 46003];
const [FIRST_BOOK, LAST_BOOK] = [48601, 48604];
/** Shards of a plain hero, of a training dummy, and of one whose portrait hangs in the hall. */
const [PLAIN, DUMMY, PORTRAYED] = [20007, 20004, rowsOf(petchallenge)[0].rewardId];

test('it names what is open now, and every shop that has the thing on its shelves', async () => {
  const game = await play('mid', 'en');
  expect(places(game, ROUGH_HONE)).toEqual(['Lamp Tower', 'Daily Drills', 'Hone Shop']);
  expect(places(game, MOON_HONE)).toEqual(['Hone Shop']);
  expect(places(game, CARDS)).toEqual(['Idle Gains', 'Tasks', 'Travel', 'Shop', 'Favour Shop', 'Arena Shop', 'Guild Shop']);
  expect(places(game, GOLD_CARDS)).toEqual(['Recruit', 'Arena Shop']);
  expect(places(game, HORSESHOE)).toEqual(['Shop']);
  expect(places(game, CASE)).toEqual(['Prestige Shop']);
  expect(places(game, PLAIN)).toEqual(['Recruit', 'Lamp Tower']);
  expect(places(game, DUMMY)).toEqual(['Lamp Tower']);
});

test('a place that has given all is named no more', async () => {
  const game = await play('full', 'en');
  expect(places(game, INGOTS)).toContain('Travel');
  expect(places(game, PICKAXE)).toContain('Homestead');
  expect(places(game, PORTRAYED)).toEqual(['Recruit', 'Portrait Hall', 'Lamp Tower']);
  // it comes in a Flask
  expect(places(game, currentID(1, 1))).toEqual(['Kunlun Bosses', 'Treasure Hunt']);
  // three wings have their last floor left, where the best book lies
  expect([FIRST_BOOK, LAST_BOOK].map(book => places(game, book))).toEqual([[], ['Lost Library']]);
  game.change(({ my }) => {
    my.NorCopy.map[stageId(LAST_STAGE)] = [1, 3, 1, 0, 1];
    for (const type of TOWER_TYPES) {
      const floor = floorAt(type, TOP_LEVEL);
      Object.assign(my.Tower.towers[type], { floor, reward: Array.from({ length: floor }, (_, i) => i + 1) });
    }
  });
  expect(places(game, INGOTS)).not.toContain('Travel');
  expect(places(game, ROUGH_HONE)).toEqual(['Hone Shop']);
  expect(places(game, MOON_HONE)).toEqual(['Lamp Tower', 'Hone Shop']);
  expect(places(game, PLAIN)).toEqual(['Recruit']);
});
