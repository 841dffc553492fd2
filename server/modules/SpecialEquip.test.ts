import { expect, test } from 'vitest';
import { isRefused, visit } from '../../tests/support/testclient';
import { countOf } from '../shared/holdings';

const [THREAD, PATCHES, CLASPS, COINS, INGOTS] = [40582, 40583, 40586, 43001, 43501];

test('a keepsake grows to its caps and no further, and a rebirth gives back all that it took', async () => {
  const { p, ask } = await visit('full');
  const hero = Number(Object.keys(p.my.SpecialEquip)[0]);
  const held = () => [THREAD, PATCHES, CLASPS, COINS].map(thing => countOf(p, thing));
  const times = (request: 'intensify' | 'brokenMirror' | 'awake') => {
    let count = 0;
    while (!isRefused(ask('SpecialEquip', request, hero))) count++;
    return count;
  };
  ask('SpecialEquip', 'reborn', hero);
  const [before, ingots] = [held(), countOf(p, INGOTS)];
  expect(isRefused(ask('SpecialEquip', 'reborn', hero))).toBe(true);
  expect(times('brokenMirror')).toBe(0);
  expect([1, 2, 3, 4].map(() => [times('intensify'), times('brokenMirror')])).toEqual([
    [10, 1],
    [20, 1],
    [30, 1],
    [40, 0],
  ]);
  expect(times('awake')).toBe(5);
  expect(before.map((count, i) => count - held()[i])).toEqual([6050, 60, 15, 150_000_000]);
  ask('SpecialEquip', 'reborn', hero);
  expect([held(), countOf(p, INGOTS)]).toEqual([before, ingots - 100]);
});

test('a hero who has not awakened far enough has none', async () => {
  const { p, ask } = await visit('mid');
  const [id] = Object.entries(p.my.Pet.heroes).find(([, { awake = 0 }]) => awake < 14)!;
  expect(isRefused(ask('SpecialEquip', 'intensify', Number(id)))).toBe(true);
});
