/*
 * Adds a buff's icon and updates it one round lower, reading the label's text after each call.
 */
import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { Label, Node } from '../engine';
import { bufficons } from './bufficons';
import type { buffentity } from './core/buffentity';

// Given 3, the label goes from '3' to '2'; 20 must reach G_BATTLE_MAX_ROUND_COUNT, or a number
// would show instead of the blank.
test.each([
  ['for three rounds', 3, ['3', '2']],
  ['all battle long', 20, ['', '']],
])('a buff that lasts %s shows the rounds that are left, if it will ever end', (_, round, shown) => {
  engineOn({}, { report() {} });
  const holder = new Node();
  const icons = new bufficons(holder, 32, () => [0, 0]);
  const buff = { getBuffData: () => ({ icon: 'regen', round }) } as buffentity;
  const number = () => holder.getInChildren(Label)!.text;
  icons.add(buff, round);
  const first = number();
  icons.update(buff, round - 1);
  expect([first, number()]).toEqual(shown);
});
