/*
 * Checks gear from the outside: requests go in as a client sends them, and the tests look at the
 * pieces, the bag and the refusals that come back. The ready-made accounts give known starting
 * levels, so the expected ids and levels can be written down as numbers. Much of it is about
 * refusals, which must leave the save just as it was.
 */
import { expect, test } from 'vitest';
import { visit } from '../../tests/support/testclient';
import { addHero, handOver, newHero } from '../shared/heroes';

const [WHETSTONES, ROUGH_HONE, WOODEN_CHEST, PICK_ONE] = [40571, 45505, 46001, 46003];
/**
 * Each answer is a list that begins with its name; refusals are those sent through ErrorCode.
 */
const refusals = (answers: unknown[][]) => answers.filter(([name]) => String(name).startsWith('ErrorCode')).length;

test('every place of the team has its four pieces from the first day', async () => {
  const { p } = await visit('newcomer');
  const kinds = Object.values(p.my.Equip).map(({ owner, id }) => `${owner}:${id}`);
  expect(kinds).toHaveLength(24);
  // Six places with four kinds each, all of the first quality: 30011 to 30014.
  for (let place = 1; place <= 6; place++) for (let type = 1; type <= 4; type++) expect(kinds).toContain(`${place}:${30010 + type}`);
});

test('gear stops where the level of the player, the bag or the tables end, and nothing is taken then', async () => {
  const { p, ask } = await visit('mid');
  for (let press = 0; press < 2; press++) expect(refusals(ask('Equip', 'oneKeyEnhance', [1, 2, 3, 4]))).toBe(0);
  // The gear started at 120. The second press ends here, and a third can't make even one step, so
  // it is refused.
  expect(p.my.Equip[3].enhance).toBe(138);
  // A copy, so that later changes to the bag don't show up in it.
  const bag = { ...p.my.Item };
  expect(refusals(ask('Equip', 'oneKeyEnhance', [1, 2, 3, 4]))).toBe(1);
  expect(refusals(ask('Equip', 'soulLevelUp', 1))).toBe(1); // opens later
  p.my.Item[ROUGH_HONE] = 7; // one is missing; a refusal undoes this, too
  expect(refusals(ask('Equip', 'advance', 1))).toBe(1);
  // No star lies beyond this one.
  p.my.Equip[1].star = 15;
  expect(refusals(ask('Equip', 'star', 1))).toBe(1);
  expect(p.my.Item).toEqual(bag);
});

test('the last step makes it a piece of the next quality', async () => {
  const { p, ask } = await visit('mid');
  expect(p.my.Equip[1]).toMatchObject({ id: 30021, advance: 1 });
  // The piece has one of four steps, so the third press completes the quality; its enhancement and
  // star stay.
  for (let step = 0; step < 3; step++) ask('Equip', 'advance', 1);
  expect(p.my.Equip[1]).toMatchObject({ id: 30031, advance: 0, enhance: 120, star: 1 });
});

test('nothing is had for a request that makes no sense', async () => {
  const { p, ask } = await visit('mid');
  const before = JSON.stringify([p.my.Item, p.my.Equip, p.my.Player.gold]);
  // The lists of ids are empty, span two places, name no piece or aren't lists of numbers at all.
  const forged = [
    ...[[], [1, 5], [99], ['__proto__'], [null], 'all', { 0: 1 }].map(ids => ask('Equip', 'oneKeyEnhance', ids as number[])),
    ask('Equip', 'advance', 99),
    ask('Item', 'openBox', WHETSTONES, 1, 0),
    ask('Item', 'openBox', WOODEN_CHEST, 0, 0),
    ask('Item', 'openBox', WOODEN_CHEST, 11, 0),
    ask('Item', 'openBox', PICK_ONE, 1, 0),
    ask('Item', 'openBox', PICK_ONE, 1, 10 * WOODEN_CHEST + 1),
    ask('Item', 'openPackage', WOODEN_CHEST, 1),
    ask('Item', 'useHPItem', WOODEN_CHEST, 1),
    ask('Item', 'buyPetBoxProp', 100),
  ];
  // Exactly one refusal for each request.
  expect(forged.map(refusals)).toEqual(forged.map(() => 1));
  expect(JSON.stringify([p.my.Item, p.my.Equip, p.my.Player.gold])).toBe(before);
});

test("a hero's keepsake goes to whoever takes his place and can wear it, and the gear stays at the place", async () => {
  const { p } = await visit('mid');
  const keepsake = { grade: 7, quality: 1, star: 2 };
  const { heroes } = p.my.Pet;
  const old = Number(Object.keys(heroes).find(id => heroes[id].formation === 3));
  // The successor is of the same kind as the old hero, so he can wear the keepsake.
  const next = addHero(p, newHero(p, heroes[old].id, 5));
  p.my.SpecialEquip[old] = keepsake;
  handOver(p, old, next);
  expect([p.my.SpecialEquip[old], p.my.SpecialEquip[next]]).toEqual([undefined, keepsake]);
  expect(heroes[next].formation).toBe(3);
  // Gear is tied to the number of the place and not to a hero, so the change leaves it alone.
  expect(Object.values(p.my.Equip).filter(({ owner }) => owner === 3)).toHaveLength(4);
});
