/*
 * Sends requests for training and dismissing heroes through a test client and checks both the
 * error and what is left in the player's record. Each test sets up its own household, makes heroes
 * in just the state it needs, and reads a refusal as a value, with undefined for success. Since
 * every refusal is also compared with the state before it, a request that takes goods and then
 * fails is caught. Requests in one test share the same player, so their order matters wherever an
 * earlier one succeeds.
 */
import { expect, test } from 'vitest';
import type { Hero } from '../../content/protocol/Pet';
import type { Requests } from '../../content/schema';
import { constants } from '../../src/rules/constants';
import { blankEntry } from '../../src/rules/lineups';
import { stockClosedItems } from '../../tests/support/closeditems';
import { testGame, visit } from '../../tests/support/testclient';
import { addHero, newHero } from './heroes';
import { countOf } from './holdings';

const { ITEM_GOLD, ITEM_GRADE, ITEM_REFRESH, ITEM_DIAMOND, ITEM_SPIRIT } = constants;
/** Born Purple. */
const KIND = 10011;
const ANY_CAMP_CARD = 49944;

async function household() {
  const game = await testGame();
  const { p, ask } = await visit('mid', game);
  // The braces and `void` drop the result of `what`, so that callers may pass any expression, even
  // one that returns a value.
  const change = (what: () => unknown) => game.step(() => void what());
  change(() => stockClosedItems(p));
  // `more` is spread last and overrides the new hero's fields, even into states that no request
  // has led to. The id is carried out through a variable because `change` discards results.
  function hero(more: Partial<Hero> = {}, kind = KIND): number {
    let id = 0;
    change(() => (id = addHero(p, { ...newHero(p, kind, 4), ...more })));
    return id;
  }
  /** The error, if it is refused; then nothing has changed. */
  function refusal(request: keyof Requests<'Pet'>, ...values: unknown[]) {
    // Text rather than the objects themselves: those are changed in place, and a kept reference
    // would always equal itself.
    const saved = () => JSON.stringify([p.my.Pet, p.my.Item, p.my.Player]);
    const before = saved();
    const error = ask('Pet', request, ...(values as never)).find(([reply]) => reply === 'ErrorCode.onErrorCode')?.[1];
    if (error) expect(saved()).toBe(before);
    return error;
  }
  return { p, change, hero, refusal };
}

test('no hero grows for what the game pays', async () => {
  const { p, change, hero, refusal } = await household();
  // He meets every other condition of the three requests, so that the missing goods alone can
  // refuse them. The bond must exist already, or randomDestiny would fail on its number first.
  const id = hero({ grade: 2, awake: 0, destiny: [{ pet1: [10022], pet2: [] }] });
  change(() => [ITEM_GRADE, ITEM_REFRESH].map(item => delete p.my.Item[item]));
  const errors = [refusal('advanceGrade', id), refusal('awake', id, { pet: [], item: [] }), refusal('randomDestiny', id, [1])];
  expect(errors).toEqual(Array(3).fill('item_not_enough'));
});

test('steps that do not fit the hero are refused', async () => {
  const { hero, refusal } = await household();
  // He has one bond with nothing drawn beside it. So number 2 names a bond he lacks, and
  // saveDestiny finds no new partners to keep. He was also never trained, which leaves rebirth
  // nothing to undo.
  const bonded = hero({ awake: 6, destiny: [{ pet1: [10022], pet2: [] }] });
  expect(refusal('advanceGrade', hero({ grade: 9 }))).toBe('pet_advance_grade_max');
  expect(refusal('advanceGrade', hero({ grade: 1, level: 19 }))).toBe('pet_advance_grade_level');
  expect(refusal('awake', hero({ awake: 14 }), {})).toBe('pet_max_awake_level');
  expect(refusal('lockDestiny', bonded)).toBe('insufficient_conditions');
  for (const numbers of [[], [2], [1, 1]]) expect(refusal('randomDestiny', bonded, numbers)).toBe('common_game_praram');
  expect(refusal('saveDestiny', bonded, [1])).toBe('common_game_praram');
  expect(refusal('reborn', 1, bonded)).toBe('hero_has_not_grown');
});

test('awakening takes exactly its materials, from heroes who are free, and returns what went into them', async () => {
  const { p, change, hero, refusal } = await household();
  const [id, twin, placed, finer] = [hero({ awake: 3 }), hero({ grade: 1 }), hero(), hero({ quality: 5 })];
  // Written straight into the line-up, while the hero's own `formation` field is left alone:
  // freeHero has to find him by searching the line-ups.
  change(() => (p.my.Formation[5] = { 1: { ...blankEntry(1), petID: placed } }));
  const card = (num: number, id = ANY_CAMP_CARD) => [{ id, num }];
  // This step asks for one fitting hero and one card. Too little or the wrong kind leaves a need
  // open, while a second card is left over and is refused as well. The same hero named twice
  // already fails when the ids are read.
  const wrong: [number[], object[], refusal: string][] = [
    [[], card(1), 'pet_awake_pet'],
    [[twin], [], 'pet_awake_pet'],
    [[twin], card(2), 'common_game_praram'],
    [[twin], card(1, 49934), 'pet_awake_pet'],
    [[twin, twin], [], 'common_game_praram'],
    [[id], card(1), 'pet_awake_pet'],
    [[placed], card(1), 'pet_decompose_formation'],
    [[finer], card(1), 'pet_awake_pet'],
  ];
  for (const [pet, item, error] of wrong) expect(refusal('awake', id, { pet, item }), JSON.stringify([pet, item])).toBe(error);

  // Counted before the twin's own advance. What he spent comes back when he is used up, so only
  // the 20 that the awakening itself costs are gone at the end.
  const pills = countOf(p, ITEM_GRADE);
  expect([refusal('advanceGrade', twin), refusal('awake', id, { pet: [twin], item: card(1) })]).toEqual([undefined, undefined]);
  expect([p.my.Pet.heroes[id].awake, p.my.Pet.heroes[twin], countOf(p, ITEM_GRADE), countOf(p, ANY_CAMP_CARD)]).toEqual([4, undefined, pills - 20, 99]);
});

test('rebirth returns what was spent and no more, once', async () => {
  const { p, hero, refusal } = await household();
  const id = hero({ grade: 8, awake: 0 });
  // Cloned, because the hero is changed in place and `before` would otherwise change with him.
  const state = () => structuredClone([p.my.Pet.heroes[id], countOf(p, ITEM_GOLD), countOf(p, ITEM_GRADE)]);
  const [before, ingots] = [state(), countOf(p, ITEM_DIAMOND)];
  // The first value of reborn tells whether it is carried out: with 0 it is accepted, yet the next
  // check still finds the hero grown. Two advances lead from grade 8 over 0 to 1.
  expect([refusal('advanceGrade', id), refusal('advanceGrade', id), refusal('awake', id, {}), refusal('reborn', 0, id)]).toEqual(Array(4).fill(undefined));
  expect(p.my.Pet.heroes[id]).toMatchObject({ grade: 1, awake: 1 });
  expect([refusal('reborn', 1, id), refusal('reborn', 1, id)]).toEqual([undefined, 'hero_has_not_grown']);
  // Gold and pills are back where they were; the fee of 50 for the rebirth is not refunded.
  expect([state(), countOf(p, ITEM_DIAMOND)]).toEqual([before, ingots - 50]);
});

test('only free, common beginners leave, for no more than they would have left as visitors', async () => {
  const { p, hero, refusal } = await household();
  const white = hero({ level: 1, quality: 1 });
  const staying: [id: number, refusal: string][] = [
    [hero({ level: 2 }), 'insufficient_conditions'],
    [hero({ level: 1, quality: 6 }), 'pet_decompose_quality'],
    [hero({ level: 1 }, 10002), 'insufficient_conditions'],
    [hero({ level: 1, formation: 1 }), 'pet_decompose_formation'],
    [white, 'common_game_praram'],
    [999, 'pet_upgrade_target'],
  ];
  // Each is sent along with `white`, who could leave alone. One hero who must stay holds back the
  // whole request, so `white` is still there for the next round. Sent with himself, he counts as a
  // duplicate.
  for (const [other, error] of staying) expect(refusal('decompose', 1, [white, other]), String(other)).toBe(error);
  const favours = countOf(p, ITEM_SPIRIT);
  // With 0 nobody leaves yet, or the second request would no longer find him. His id may also come
  // as digits in a string.
  expect([refusal('decompose', 0, [white]), refusal('decompose', 1, [String(white)])]).toEqual([undefined, undefined]);
  expect([p.my.Pet.heroes[white], countOf(p, ITEM_SPIRIT)]).toEqual([undefined, favours + 1]);
});
