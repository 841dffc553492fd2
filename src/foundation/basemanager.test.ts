/*
 * Checks that startRole() keeps the managers for the same role and drops them, with their
 * listeners and timers, for another.
 */
import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { clock } from '../engine';
import { basemanager, single, startRole } from './basemanager';
import { UI_EVT } from './eventdef';
import { emit, eventmanager } from './eventmanager';

test('with the next role a manager is new, and the old one hears and does nothing more', () => {
  const engine = engineOn({});
  const heard: string[] = [];
  class diary extends basemanager {
    constructor(readonly owner = 'ann') {
      super();
      eventmanager.getInstance().on(UI_EVT.DATA_RENEWED, () => heard.push('event'), this);
      clock.schedule(() => heard.push('timer'), 1, this);
    }
  }
  startRole('ann');
  const hers = single(diary);
  startRole('ann');
  expect(single(diary)).toBe(hers);
  startRole('bob');
  emit(UI_EVT.DATA_RENEWED);
  engine.run(2);
  expect(heard).toEqual([]);
  // Asked for only after the emit and the run: a new diary registers its own listener and timer,
  // which would fill heard.
  expect(single(diary)).not.toBe(hers);
});
