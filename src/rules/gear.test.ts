/*
 * Checks the reckoning of worn gear against the real content tables rather than made-up rows, so a
 * change to the balance numbers there can fail these tests too. Single sources of growth come
 * first, then their sum in one piece, then the masteries, which need a whole set.
 */
import { describe, expect, test } from 'vitest';
import equip from '../../content/tables/equip';
import equipforgesoul from '../../content/tables/equipforgesoul';
import equiplvmaster from '../../content/tables/equiplvmaster';
import equipqualitymaster from '../../content/tables/equipqualitymaster';
import equipstarlv from '../../content/tables/equipstarlv';
import equipstarmaster from '../../content/tables/equipstarmaster';
import { rowOf, rowsOf } from '../../server/shared/tables';
import { AttrIDEnum } from './attributes';
import { type GearTables, gearAttributes, masteryLevel, pieceEffects, refinedEffects, soulEffects, starEffects, type Worn } from './gear';

const { ATK, SUBHURT } = AttrIDEnum;
/**
 * The masters must stand in the order Enhance, Refine, Star: a mastery's kind minus 1 picks both
 * the table here and the measure taken of each piece.
 */
const tables: GearTables = {
  equip: rowsOf(equip),
  stars: rowsOf(equipstarlv),
  souls: rowsOf(equipforgesoul),
  masters: [rowsOf(equiplvmaster), rowsOf(equipqualitymaster), rowsOf(equipstarmaster)],
};
const sword = (quality: number) => rowOf(equip, 30001 + 10 * quality)!;
/**
 * An ungrown piece of quality 1; `more` can replace its row as well.
 */
const piece = (type: number, more: Partial<Worn> = {}): Worn => ({ row: rowOf(equip, 30010 + type)!, enhance: 0, advance: 0, star: 0, soulLevel: 0, ...more });

// Lower qualities count with all their steps: quality 3 with 2 steps gives 4 * 10 + 4 * 30 + 2 *
// 70 = 300.
test.each([
  [1, 2, 20],
  [3, 2, 300],
  [7, 0, 4 * 10 + 4 * 30 + 7 * 70 + 7 * 130 + 10 * 210 + 10 * 310],
])('a sword of quality %i, refined %i steps further, has %i Attack from refining', (quality, steps, attack) => {
  expect(refinedEffects(tables.equip, sword(quality), steps)).toEqual({ [ATK]: attack });
});

test('refining never loses anything on the way into the next quality', () => {
  for (let quality = 1; quality < 7; quality++) {
    const last = sword(quality);
    expect(refinedEffects(tables.equip, sword(quality + 1), 0)).toEqual(refinedEffects(tables.equip, last, last.qualityNum));
  }
});

test('stars add up, a soul holds what its level says', () => {
  expect(starEffects(tables.stars, 1, 2)).toEqual({ [ATK]: 50 + 95, [SUBHURT]: 400 });
  expect(starEffects(tables.stars, 1, 0)).toEqual({});
  const level9 = rowsOf(equipforgesoul).find(row => row.equipType === 1 && row.lv === 9)!;
  // Level 9 alone counts; adding up the rows below it would give too much.
  expect(soulEffects(tables.souls, 1, 9)).toEqual({ [ATK]: level9.effectVaule1 });
  expect(soulEffects(tables.souls, 1, 999)).toEqual({});
});

test('everything that a piece has grown counts', () => {
  expect(pieceEffects(tables, piece(1, { enhance: 12 }))).toEqual({ [ATK]: 420 });
  // Only Attack is compared, as stars can bring other effects.
  expect(pieceEffects(tables, piece(1, { enhance: 12, advance: 3, star: 1 }))[ATK]).toBe(420 + 30 + 50);
});

describe('a mastery', () => {
  const set = (levels: readonly number[]) => levels.map((enhance, i) => piece(i + 1, { enhance }));
  // The lowest level decides: 9 misses the first step at 10, and 20 reaches the second. Three
  // pieces get nothing, however high.
  test.each([
    [[10, 10, 10, 10], 1],
    [[300, 300, 300, 9], 0],
    [[300, 300, 300], 0],
    [[29, 20, 21, 40], 2],
  ])('follows the weakest piece of a full set: %j', (levels, mastery) => expect(masteryLevel(tables, set(levels), 1)).toBe(mastery));

  // All four are of quality 3 but differ in steps; measuring `advance` would take 1 as the lowest.
  test('counts qualities, not steps', () => {
    const refined = [1, 2, 3, 4].map(type => piece(type, { row: rowOf(equip, 30030 + type)!, advance: type }));
    expect(masteryLevel(tables, refined, 2)).toBe(2);
  });

  test('is for whoever wears the set', () => {
    // The fourth piece completes the set, which brings the last 15.
    expect(gearAttributes(tables, set([10, 10, 10, 10]))._atk).toBe(300 + 100 + 15);
    expect(gearAttributes(tables, set([10, 10, 10]))._atk).toBe(300 + 100);
  });
});
