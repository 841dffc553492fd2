/*
 * Checks that a taken name throws, both in a Registry and in the functions through which features
 * add their members.
 */
import { expect, test } from 'vitest';
import { addToStore } from '../activities/activitymamanager';
import { openers } from '../foundation/tipsmanager';
import { Registry } from './registry';

test('a name that is taken replaces nothing', () => {
  const kinds = new Registry([['draw', 1]]);
  expect(() => kinds.set('draw', 2)).toThrow('draw is registered twice');
  expect(kinds.get('draw')).toBe(1);

  openers({ showTwice: () => {} });
  // What the line before added stays, so the name is refused even though this is another function.
  expect(() => openers({ showTwice: () => {} }), 'the opener of another feature').toThrow('showTwice');
  expect(() => openers({ showTip: () => {} }), "a method of the tipsmanager's own").toThrow('showTip');
  addToStore({ getTwice: () => 1 });
  expect(() => addToStore({ getTwice: () => 2 })).toThrow('getTwice');
});
