/*
 * Checks the sums of lampAttributes at each place in a small table of two lamps with two levels.
 */
import { expect, test } from 'vitest';
import { lampAttributes } from './lamps';

const row = (godID: number, godLv: number, effectType: number) => ({ godID, godLv, effectType, effectValue: 10 });
/**
 * Type 1 comes twice, so that 2-2 also shows amounts adding up: 10 + 10 = 20 _atk.
 */
const ROWS = [row(1, 1, 1), row(1, 2, 2), row(2, 1, 1), row(2, 2, 105)];

test.each([
  [1, 1, 0, 0, 0],
  [1, 2, 10, 0, 0],
  [2, 1, 10, 10, 0],
  [2, 2, 20, 10, 10],
])('at level %i-%i the levels before it count, at the end all do', (godID, godLv, _atk, _hp, _subhurt) => {
  expect(lampAttributes(ROWS, { godID, godLv })).toMatchObject({ _atk, _hp, _subhurt });
});
