/*
 * Checks that the lights arrive on the winners' places step by step, with one winner and with
 * several.
 */
import { expect, test } from 'vitest';
import { wheelspin } from './wheelspin';

// For winner 7 and at least 120 steps, eight full rounds are needed: 7 + 8 * 16 = 135. Three
// winners spend 48 steps on lights of their own, so the first light needs only 3 + 4 * 16 = 67.
test.for([
  { winners: [7], length: 120, lastStep: 135 },
  { winners: [8], length: 120, lastStep: 120 },
  { winners: [3, 0, 12], length: 100, lastStep: 67 },
])('the lights come to rest on $winners without a jump', ({ winners, length, lastStep }) => {
  const spin = new wheelspin(winners, length);
  const rest = spin.seconds - 2;
  expect(spin.lastStep).toBe(lastStep);
  // Just before rest each light is one place short of its winner; adding 15 modulo 16 steps back
  // by one, so 0 becomes 15.
  expect(spin.litAt(rest - 0.01)).toEqual(winners.map(place => (place + 15) % 16));
  expect([spin.litAt(rest + 0.05), spin.litAt(rest + 0.15), spin.litAt(rest + 0.25)]).toEqual([winners, [], winners]);
});
