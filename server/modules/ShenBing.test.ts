/*
 * Plays through the weapon requests on a ready-made account: what may serve as material, what a
 * reset returns, how stones merge, and who gets a weapon when heroes change places. Weapons are
 * made by forge and then changed by requests, and the tests compare the save or the item counts
 * before and after. Several expected numbers rest on what the account holds at the start.
 */
import { expect, test } from 'vitest';
import { stoneId } from '../../src/rules/weapons';
import { errorOf, visit } from '../../tests/support/testclient';
import { handOver, teamOf } from '../shared/heroes';
import { countOf, give } from '../shared/holdings';

const [SWORD, OTHER_SWORD, SABER] = [200201, 200202, 200101];
const [IRON_BARS, SWORD_STONES, INGOTS] = [40589, 40591, 43501];

/** mid, and a way to hand him a new weapon. What a test gives is kept by the next request that succeeds. */
async function smith() {
  const { p, ask } = await visit('mid');
  const forge = (kind: number) => {
    give(p, { [kind]: 1 });
    const id = p.my.ShenBing.lastID!;
    // Locking is a toggle, so two calls leave the weapon unlocked. They are also the successful
    // requests that keep the gift.
    for (let twice = 0; twice < 2; twice++) ask('ShenBing', 'lock', id);
    return id;
  };
  return { p, ask, forge };
}

test.each(['quench', 'star'] as const)('%s uses up no weapon that is worn, locked, grown, of another type, or the weapon itself', async request => {
  const { p, ask, forge } = await smith();
  // Quenching takes any weapon of the same type, so only a saber is unlike; a star needs the very
  // same kind, so another sword will do.
  const [id, worn, locked, grown, unlike, spare] = [SWORD, SWORD, SWORD, SWORD, request === 'star' ? OTHER_SWORD : SABER, SWORD].map(forge);
  ask('ShenBing', 'mount', worn, teamOf(p)[0][0]);
  ask('ShenBing', 'lock', locked);
  ask('ShenBing', 'upgrade', grown);
  const before = JSON.stringify(p.my.ShenBing);
  // The last three fail on other grounds: nothing offered, an item that isn't the material asked
  // for, and a count of 2 where 1 is needed.
  for (const materials of [{ [worn]: 1 }, { [locked]: 1 }, { [grown]: 1 }, { [unlike]: 1 }, { [id]: 1 }, {}, { [IRON_BARS]: 1 }, { [spare]: 2 }])
    expect(errorOf(ask('ShenBing', request, id, materials)), JSON.stringify(materials)).toBe('weapon_materials');
  // The requests raise the weapon before they look at the materials, so this also shows that a
  // refusal undoes the raise.
  expect(JSON.stringify(p.my.ShenBing)).toBe(before);
  expect(errorOf(ask('ShenBing', request, id, { [spare]: 1 }))).toBeUndefined();
  expect(p.my.ShenBing.weapons[spare]).toBeUndefined();
});

test('a reset gives back exactly what was paid, and the stones', async () => {
  const { p, ask, forge } = await smith();
  give(p, { [IRON_BARS]: 500 });
  const [id, copy] = [SWORD, SWORD].map(forge);
  const held = () => [IRON_BARS, SWORD_STONES, SWORD, stoneId(3, 1), INGOTS].map(thing => countOf(p, thing));
  const before = held();
  expect(errorOf(ask('ShenBing', 'break', id))).toBe('weapon_below_cap');
  expect(errorOf(ask('ShenBing', 'mosaic', id, stoneId(3, 1), 3))).toBe('insufficient_conditions'); // opens with tempering
  // Twenty upgrades lead from level 0 to the cap of 20, and the twenty-first is refused. Only then
  // can the break succeed.
  for (let level = 0; level < 21; level++) expect(errorOf(ask('ShenBing', 'upgrade', id))).toBe(level === 20 ? 'weapon_at_cap' : undefined);
  ask('ShenBing', 'break', id);
  ask('ShenBing', 'upgrade', id);
  ask('ShenBing', 'quench', id, { [SWORD_STONES]: 1 });
  ask('ShenBing', 'star', id, { [copy]: 1 });
  expect(errorOf(ask('ShenBing', 'mosaic', id, stoneId(1, 1), 3))).toBe('common_game_praram'); // wrong colour
  ask('ShenBing', 'mosaic', id, stoneId(3, 1), 3);
  expect(p.my.ShenBing.weapons[id]).toMatchObject({ level: 21, breakLv: 1, quenchLv: 1, starLv: 1, stone: { 3: stoneId(3, 1) } });
  ask('ShenBing', 'reset', id);
  // Everything is back, the eaten copy included, except the last entry: the reset itself costs 100
  // ingots.
  expect(held()).toEqual([...before.slice(0, -1), before.at(-1)! - 100]);
  expect(errorOf(ask('ShenBing', 'reset', id))).toBe('insufficient_conditions');
});

test('stones merge by threes of one level, all at once as far as they go, and never out of a weapon', async () => {
  const { p, ask } = await smith();
  const reds = () => [1, 2, 3].map(level => countOf(p, stoneId(1, level)));
  expect(reds()).toEqual([4, 1, 0]); // six more of level 2 are inlaid
  for (const stones of [{ [stoneId(1, 2)]: 3 }, { [stoneId(1, 1)]: 2 }, { [stoneId(1, 1)]: 2, [stoneId(1, 2)]: 1 }])
    expect(errorOf(ask('ShenBing', 'compose', stones))).toBe('stones_short');
  give(p, { [stoneId(1, 1)]: 3 });
  ask('ShenBing', 'oneKeyCompose');
  // Seven of level 1 make two of level 2 and leave one. With the one already there, those make
  // three, which merge into one of level 3.
  expect(reds()).toEqual([1, 0, 1]);
  expect(errorOf(ask('ShenBing', 'oneKeyCompose'))).toBe('stones_none_to_merge');
});

test('a weapon goes to whoever takes its hero’s place', async () => {
  const { p } = await smith();
  const [[old]] = teamOf(p);
  const next = Number(Object.entries(p.my.Pet.heroes).find(([, hero]) => !hero.formation)![0]);
  const worn = Object.values(p.my.ShenBing.weapons).find(({ owner }) => owner === old)!.weaponID;
  handOver(p, old, next);
  expect(p.my.ShenBing.weapons[worn].owner).toBe(next);
});
