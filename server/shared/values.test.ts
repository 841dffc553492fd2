/*
 * Checks the readers of client values, first by calling them directly, then through whole
 * requests. The direct calls fix which forms are accepted and that all others end in the same
 * error. The requests show that oversized or odd values are refused even in a field the handler
 * has no use for, and that a refused line-up leaves nothing saved.
 */
import { expect, test } from 'vitest';
import { refusedAs, visit } from '../../tests/support/testclient';
import { asCounts, asId, asIds } from './values';

test('ids and counts are read in the forms in which screens send them', () => {
  expect(asIds([3, '12'])).toEqual([3, 12]);
  expect(asIds({})).toEqual([]);
  expect(asCounts({ 45002: 2 })).toEqual([[45002, 2]]);
  expect(asCounts([{ id: 45002, num: 2 }])).toEqual([[45002, 2]]);
});

// The list of 1001 ids has no duplicates, so that only its length can be the reason.
test.each([
  ['an id', asId, [0, -1, 1.5, 2 ** 53, '', '01', '1e3', ' 1', true, null, [1], {}]],
  ['a list of ids', asIds, [[1, '1'], [null], 'all', 7, { 0: 1 }, Array.from({ length: 1001 }, (_, i) => i + 1)]],
  ['counts', asCounts, [{ 1: 0 }, { 1: -1 }, { 1: 1e9 }, { x: 1 }, [{ id: 1 }], [null], Array(2).fill({ id: 1, num: 1 }), 'x']],
] as [string, (value: unknown) => unknown, unknown[]][])('what is not %s is refused', (_, read, values) => {
  for (const value of values) expect(() => read(value), JSON.stringify(value)).toThrow('common_game_praram');
});

test.each([
  ['deep', JSON.parse(`${'['.repeat(2000)}${']'.repeat(2000)}`)],
  ['wide', Array(5000).fill(0)],
  ['a long text', 'x'.repeat(2000)],
  ['a long key', { ['1'.repeat(100)]: 1 }],
  ['a key of every object', { toString: 1 }],
])('no module sees a value that is %s, even where it would not look', async (_, extendParam) => {
  const { ask } = await visit('mid');
  expect(ask('Pet', 'queryTeamAttr', 1, { extendParam })).toEqual(refusedAs('common_game_praram'));
});

test('a line-up is saved under the numbers of its slots and no other keys', async () => {
  const { p, ask } = await visit('mid');
  // Number('00001') is 1, so a loose reading would take this key for slot 1.
  expect(ask('Formation', 'justFormation', 5, { '00001': { petID: 1 } } as never)).toEqual(refusedAs('common_game_praram'));
  expect(p.my.Formation).toEqual({});
});
