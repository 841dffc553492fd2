/*
 * Plays each scene of Storeys as bare arithmetic, fighting its foes in a given order with and
 * without the chests.
 */
import { expect, test } from 'vitest';
import { STOREYS } from '../../src/rules/storeys';
import { storeysScenes } from './storeys';

/** Whether a hero of this power beats them in this order. */
function beats(power: number, foes: readonly number[]): boolean {
  // A beaten foe's power joins the hero's; a tie loses: 16 against 16 fails.
  return !foes.length || (power > foes[0] && beats(power + foes[0], foes.slice(1)));
}

test('every scene can be won, none without its chests, and from the third on none from the bottom up', () => {
  expect(storeysScenes).toHaveLength(STOREYS.maps * STOREYS.scenes);
  for (const [i, { hero, chests, foes }] of storeysScenes.entries()) {
    const upwards = foes.map(([, power]) => power);
    const weakestFirst = upwards.toSorted((a, b) => a - b);
    const withChests = chests.reduce((sum, power) => sum + power, hero);
    // Weakest first is the best order, so if it fails, every order does.
    const outcomes = [beats(withChests, weakestFirst), beats(hero, weakestFirst), beats(withChests, upwards)];
    expect(outcomes, `scene ${i + 1}`).toEqual([true, false, i < 2]);
  }
});
