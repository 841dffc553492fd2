import { expect, test } from 'vitest';
import { play } from '../driver';
import { Newcomer } from '../newcomer';

test('a newcomer who plays by what he sees gets as far in his first hour as he should', { timeout: 180_000 }, async () => {
  const newcomer = new Newcomer(await play('newcomer'), line => console.warn(line));
  newcomer.playFor(60);
  expect(newcomer.level / 18).toBeCloseTo(1, 0.7); // within a fifth
  expect(newcomer.stage / 79).toBeCloseTo(1, 0.7);
});
