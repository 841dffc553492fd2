/*
 * Checks lightRun row by row, comparing the slots it lights in order and the seconds the whole run
 * takes.
 */
import { expect, test } from 'vitest';
import { lightRun } from './lightrun';

const first = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

// Each row holds a name, the stop, the won slots, the expected slots and the seconds. In the
// first, 13 steps of 0.1, four of 0.3 and three of 1 make 5.5.
test.each([
  ['a lap and the slow steps before the stop', 5, [], [...first(16), 1, 2, 3, 4], 5.5],
  ['the last slot is reached at full speed', 16, [], first(15), 1.5],
  ['won slots are left out, but for the very first step', 3, [1, 2, 16], first(15).filter(slot => slot !== 2), 2.2],
  ['fourteen won: four laps', 15, first(14), [1, 15, 16, 15, 16, 15, 16, 15, 16], 0.9],
  ['the last one left needs no run', 16, first(15), [], 0],
  ['a slot that was won before still ends the run', 1, [1], first(16), 4.5 + 0.6],
])('%s', (_what, stop, won, slots, seconds) => {
  const steps = lightRun(stop, won);
  expect(steps.map(step => step.slot)).toEqual(slots);
  expect(steps.reduce((sum, step) => sum + step.seconds, 0)).toBeCloseTo(seconds);
});
