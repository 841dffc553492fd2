/*
 * Raises, resets and passes on keepsakes, and checks that what was paid comes back in full.
 * Materials are counted before and after, so the expected sums are the whole cost of a fully
 * raised keepsake. Heroes are added straight to the player's state where a test needs a successor
 * who can or can't wear one.
 */
import { expect, test } from 'vitest';
import { errorOf, reply, testGame, visit } from '../../tests/support/testclient';
import { modules } from '../frame';
import { AT_THE_DOOR, addHero, newHero } from '../shared/heroes';
import { countOf } from '../shared/holdings';

const [THREAD, PATCHES, CLASPS, COINS, INGOTS] = [40582, 40583, 40586, 43001, 43501];

test('a keepsake grows to its caps and no further, and a rebirth gives back all that it took', async () => {
  const { p, ask } = await visit('full');
  const hero = Number(Object.keys(p.my.SpecialEquip)[0]);
  const held = () => [THREAD, PATCHES, CLASPS, COINS].map(thing => countOf(p, thing));
  const refusals = new Set<unknown>();
  // Repeats a request until it is refused, notes the refusal, and returns how often it succeeded;
  // the refused try is not counted.
  const times = (request: 'intensify' | 'brokenMirror' | 'awake') => {
    const answers: unknown[] = [];
    do answers.push(errorOf(ask('SpecialEquip', request, hero)));
    while (!answers.at(-1));
    refusals.add(answers.at(-1));
    return answers.length - 1;
  };
  // The account's keepsake is already raised, so it is reset first and the costs below are counted
  // from nothing.
  ask('SpecialEquip', 'reborn', hero);
  const [before, ingots] = [held(), countOf(p, INGOTS)];
  expect(errorOf(ask('SpecialEquip', 'reborn', hero))).toBe('insufficient_conditions');
  expect(times('brokenMirror')).toBe(0);
  // Each quality lifts the cap: 10 + 20 + 30 + 40 makes 100 grades. The fourth quality is the
  // last, so its break fails.
  expect([1, 2, 3, 4].map(() => [times('intensify'), times('brokenMirror')])).toEqual([
    [10, 1],
    [20, 1],
    [30, 1],
    [40, 0],
  ]);
  expect(times('awake')).toBe(5);
  // A Set keeps the order in which the refusals first came up: the early break, the full grade,
  // then the last quality.
  expect([...refusals]).toEqual(['keepsake_below_cap', 'keepsake_at_cap', 'highest_level']);
  expect(before.map((count, i) => count - held()[i])).toEqual([6050, 60, 15, 150_000_000]);
  ask('SpecialEquip', 'reborn', hero);
  // The materials come back whole, but the rebirth itself costs 100 Ingots.
  expect([held(), countOf(p, INGOTS)]).toEqual([before, ingots - 100]);
});

test('a raised keepsake that his successor cannot wear gives back what it has cost, and says so', async () => {
  const game = await testGame();
  const { p, ask } = await visit('full', game);
  const hero = Number(Object.keys(p.my.SpecialEquip)[0]);
  const [guest, other] = [4, 8].map(quality => {
    let id = 0;
    game.step(() => void (id = addHero(p, { ...newHero(p, p.my.Pet.heroes[hero].id, quality), state: AT_THE_DOOR })));
    return id;
  });
  const patches = () => countOf(p, PATCHES);
  const before = patches();
  ask('PetBox', 'accept', other, hero);
  // The first successor can wear it, so the keepsake moves with its grade and nothing is paid
  // back.
  expect([patches(), p.my.SpecialEquip[other].grade]).toEqual([before, 60]);
  expect(reply(ask('PetBox', 'accept', guest, other), 'onReborn')).toMatchObject({
    dropData: expect.arrayContaining([{ objectID: PATCHES, objectCount: 30 }]),
  });
  expect([patches(), p.my.SpecialEquip[guest], p.my.SpecialEquip[other]]).toEqual([before + 30, undefined, undefined]);

  // as it was until now
  game.step(() => void (p.my.SpecialEquip[guest] = { grade: 60, quality: 2, star: 3 }));
  // Runs the repair by itself on a keepsake that its hero can't wear; the cost arrives by mail
  // this time.
  game.step(() => modules.get('SpecialEquip')!.renew!(p));
  expect([p.my.SpecialEquip[guest], p.my.AwardCenter.mails.at(-1)!.objs[PATCHES]]).toEqual([undefined, 30]);
});

test('a hero who has not awakened far enough has none', async () => {
  const { p, ask } = await visit('mid');
  const [id] = Object.entries(p.my.Pet.heroes).find(([, { awake = 0 }]) => awake < 14)!;
  expect(errorOf(ask('SpecialEquip', 'intensify', Number(id)))).toBe('insufficient_conditions');
});
