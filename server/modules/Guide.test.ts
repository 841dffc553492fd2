/*
 * Checks which tutorial step a player is told at login after the server has restarted. Each case
 * changes a newcomer's save in one game, then a second game opens the same folder and sends its
 * news.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { reply, testClock, type Visitor, visit } from '../../tests/support/testclient';
import { openGame } from '../core/open';

/**
 * Imitates the older form, in which id held the step; renew converts a save only if id is set.
 */
const EARLIER = { step: undefined, id: -1 };

test.each<[string, (me: Visitor) => void, number]>([
  ['whoever has finished the tutorial without a hero keeps his peace', me => me.ask('Guide', 'save', -1), -1],
  ['whoever is in the middle of it goes on there', me => me.ask('Guide', 'save', 10003), 10003],
  ['a save from when its first sentence ended it begins it again', ({ p }) => Object.assign(p.my.Guide, EARLIER), 0],
  ['such a save with a hero keeps its peace', ({ p }) => Object.assign(p.my.Guide, EARLIER) && Object.assign(p.my.PetBox, { drawCount: 1 }), -1],
])('after a restart of the server, %s', async (_, play, id) => {
  const folder = mkdtempSync(join(tmpdir(), 'guide-'));
  const clock = testClock();
  try {
    const first = await openGame({ clock, folder });
    const me = await visit('newcomer', first);
    first.step(() => play(me));
    // Closed before the second game opens the same folder.
    first.store.close();
    const again = await openGame({ clock, folder });
    expect(reply((await visit('newcomer', again)).news(), 'onSetGuide')).toEqual({ id });
    again.store.close();
  } finally {
    // Runs even if an expectation fails, so no folder is left behind.
    rmSync(folder, { recursive: true, force: true });
  }
});
