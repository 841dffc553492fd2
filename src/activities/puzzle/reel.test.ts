/*
 * Runs a reel at several frame rates, first without a target and then with one.
 */
import { expect, test } from 'vitest';
import { reel } from './reel';

/** Seconds until the reel stops; Infinity if it hasn't after ten. */
function run(strip: reel, dt: number): number {
  for (let time = dt; time < 10; time += dt) if (strip.move(dt)) return time;
  return Infinity;
}

test.each([120, 60, 30, 8])('at %i frames a second a strip turns until it has a target, and rests exactly on it', frames => {
  // The filler face is always 2, so a 3 at rest can only have come from the target.
  const strip = new reel(1, 0.5, () => 2);
  expect(run(strip, 1 / frames)).toBe(Infinity);
  strip.target = 3;
  expect(run(strip, 1 / frames)).toBeLessThan(2.5);
  expect([strip.faces[0], strip.offset]).toEqual([3, 0]);
});
