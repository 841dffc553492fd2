/*
 * Checks which places find picks for a rule number, and in what order. A small field is stood up
 * for each search, with fighters whose values differ by place, so a wrong sort shows up as a wrong
 * list. Two tables cover full and thinned sides; single tests cover nearness, random draws and
 * confusion.
 */
import { expect, test } from 'vitest';
import { stand } from '../../../tests/support/battles';
import { SOLDIER_SIDE } from '../../rules/battle';
import { find } from './findtarget';

const FULL = [1, 2, 3, 4, 5, 6, 101, 102, 103, 104, 105, 106];
/** Different in everything that a rule may go by. The strongest in attack is the weakest in defence. */
const of = (pos: number) => ({ _hp: 1000 * (7 - (pos % 100)), _atk: 100 * (pos % 100), _def1: 10 * (7 - (pos % 100)), _def2: 10 * (pos % 100), curHp: 900 });

/**
 * The searcher must be among the places, since he is looked up on the field built from them.
 */
const search = (order: number, count: number, places = FULL, searcher = 2, side: number = SOLDIER_SIDE.ENEMY) => {
  const field = stand(Object.fromEntries(places.map(pos => [pos, of(pos)])));
  return find(order, count, field.at(searcher), field.soldierList, side);
};

// A main target is given only where it isn't the first struck: rule 3 lists from 101, but 102
// shares the searcher's column. Rule 99 has no entry and falls back to the nearest foe.
test.each<[order: number, count: number, struck: number[], main?: number]>([
  [1, 9, [2]],
  [2, 9, [102]],
  [3, 0, [101, 102, 103, 104, 105, 106], 102],
  [5, 2, [101, 102]],
  [6, 9, [101, 102, 103, 104, 105, 106]],
  [7, 3, [102, 101, 103]],
  [7, 0, [102]],
  [8, 3, [105, 104, 106]],
  [9, 0, [102, 105]],
  [10, 0, [101, 102, 103, 105], 102],
  [11, 0, [102, 101, 103, 105]],
  [13, 0, [101, 102, 103, 104, 105, 106]],
  [14, 0, [103, 101, 102]],
  [16, 0, [104, 101, 106, 103]],
  [18, 2, [106, 105]],
  [19, 2, [106, 105]],
  [20, 2, [101, 102]],
  [22, 0, [106, 104, 105]],
  [23, 2, [101, 102]],
  [24, 2, [106, 105]],
  [25, 2, [101, 102]],
  [26, 2, [106, 105]],
  [28, 2, [101, 102]],
  [30, 1, [101]],
  [99, 0, [102]],
])('rule %i for %i against a full side', (order, count, struck, main = struck[0]) => {
  expect(search(order, count)).toEqual({ posList: struck, defPos: main });
});

// An empty side gives an empty list for rules 4 to 6, but undefined for others such as 3.
test.each<[order: number, count: number, places: number[], struck: number[] | undefined]>([
  [2, 1, [104, 106], [104]],
  [2, 1, [103, 105], [103]],
  [4, 3, [106, 101], [101, 106]], // the list stands in order of places
  [5, 3, [106, 101], [101, 106]],
  [23, 3, [106, 101], [101, 106]],
  [10, 0, [105, 104, 106], [104, 105, 106]],
  [16, 0, [101, 102, 104, 105], [101, 102, 104, 105]],
  [3, 1, [], undefined],
  [4, 1, [], []],
])('rule %i for %i against %j', (order, count, places, struck) => {
  expect(search(order, count, [2, ...places])?.posList).toEqual(struck);
});

test('the nearest foe is looked for along the own column, front row first', () => {
  const met = [];
  for (const left = [1, 2, 3, 4, 5, 6]; left.length; ) {
    const at = search(2, 1, [102, ...left], 102, SOLDIER_SIDE.OUR)!.defPos!;
    met.push(at);
    // Taking out each fighter found makes the next search reveal the next nearest.
    left.splice(left.indexOf(at), 1);
  }
  expect(met).toEqual([2, 1, 3, 5, 4, 6]);
});

test('drawn targets are never drawn twice', () => {
  for (const [order, columns] of [
    [4, 3],
    [12, 2],
  ]) {
    const { posList } = search(order, 3)!;
    expect(new Set(posList).size).toBe(posList.length);
    // Places of one column leave the same remainder: 101 and 104 both leave 2.
    expect(new Set(posList.map(pos => pos % 3)).size).toBeLessThanOrEqual(columns);
  }
});

test('who is confused helps the others, but finds himself', () => {
  const field = stand({ 1: {}, 2: {}, 101: {}, 102: {} }, { 1: { does: [[2, 6, 10000]] } });
  field.give(1, 1);
  expect(find(3, 0, field.at(1), field.soldierList, SOLDIER_SIDE.OUR)?.posList).toEqual([101, 102]);
  expect(find(3, 0, field.at(1), field.soldierList, SOLDIER_SIDE.ENEMY)?.posList).toEqual([1, 2]);
  // Rule 1 returns before confusion is looked at.
  expect(find(1, 0, field.at(1), field.soldierList, SOLDIER_SIDE.OUR)?.posList).toEqual([1]);
});
