/*
 * Drives a timekeeper with a clock and a stopwatch that are plain variables, and checks when it
 * believes the clock, when it goes on from the saved time and how often it tells of a doubt.
 * Waiting moves both variables together, while setting the clock alone makes it leap. The last
 * test reopens a whole game in one folder with such clocks.
 */
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { DAY, MINUTE } from '../../src/rules/time';
import { errorOf, visit } from '../../tests/support/testclient';
import type { Game } from './game';
import { openGame } from './open';
import { Timekeeper } from './timekeeper';

const SAVED = Date.UTC(2026, 11, 28, 18) / 1000;
const IN_2020 = Date.UTC(2020, 0, 1) / 1000;

let told: string[];
/** What the machine's clock says, and the seconds since it was switched on. */
let clock: number;
let elapsed: number;
const wait = (seconds: number) => {
  clock += seconds;
  elapsed += seconds;
};
function start(at: number): Timekeeper {
  // The keeper reads both variables anew whenever it is asked, so a test can go on moving them
  // after the start.
  [clock, elapsed] = [at, 5];
  return new Timekeeper(
    words => told.push(words),
    () => clock,
    () => elapsed,
  );
}
beforeEach(() => {
  told = [];
});

test.each([
  ['a weekend later', SAVED + 3 * DAY, true],
  ['a few seconds before the last writing', SAVED - 5, true],
  ['an hour before it', SAVED - 60 * MINUTE, false],
  ['in 2020', IN_2020, false],
  ['a year ahead', SAVED + 365 * DAY, false],
])('a start %s', (_, at, isBelieved) => {
  const keeper = start(at);
  keeper.goOnFrom(1000 * SAVED);
  const now = () => keeper.now() / 1000;
  expect([now(), told.length]).toEqual(isBelieved ? [at, 0] : [SAVED, 1]);
  wait(20);
  expect(now()).toBe((isBelieved ? at : SAVED) + 20);
  // the network tells the time
  if (!isBelieved) clock = SAVED + 120;
  // The game stood at SAVED + 20, so a clock at SAVED + 120 is only 100 seconds ahead: believed at
  // once, without a second message.
  expect([now(), told.length]).toEqual([clock, isBelieved ? 0 : 1]);
});

test('a clock that is left so is believed after ten minutes', () => {
  const keeper = start(SAVED);
  clock = SAVED - 90 * DAY;
  wait(1);
  expect(keeper.now() / 1000).toBe(SAVED + 1);
  // set once more, and again wrongly
  clock += DAY;
  // This clock is a day off the one doubted before, so the ten minutes begin anew, at 546 on the
  // stopwatch. At 1086 the clock still has to wait; at 1206 it is past the limit of 1146 and is
  // believed.
  wait(9 * MINUTE);
  expect(keeper.now() / 1000).toBe(SAVED + 1 + 9 * MINUTE);
  wait(9 * MINUTE);
  expect(keeper.now() / 1000).toBe(SAVED + 1 + 18 * MINUTE);
  wait(2 * MINUTE);
  expect([keeper.now() / 1000, told.length]).toEqual([clock, 2]);
});

test.each([
  ['that is ahead is believed after a minute: the game has rested for long', 300, MINUTE, 'a minute'],
  ['that is three years ahead is mostly wrong, and believed after ten', 3 * 365, 10 * MINUTE, 'ten minutes'],
])('one %s', (_, days, patience, words) => {
  const keeper = start(SAVED + days * DAY);
  keeper.goOnFrom(1000 * SAVED);
  expect(keeper.now() / 1000).toBe(SAVED);
  // The patience counts from the reading above, at 5 on the stopwatch. A minute later it shows 65,
  // which is the limit but not past it; that takes one more second.
  wait(patience);
  expect(keeper.now() / 1000).toBe(SAVED + patience);
  wait(1);
  expect(keeper.now() / 1000).toBe(clock);
  expect(told).toEqual([expect.stringContaining(`left so for ${words}`)]);
});

test('a clock in a year before the game was written is never believed, however long the network is away', () => {
  const keeper = start(IN_2020);
  keeper.goOnFrom(1000 * SAVED);
  // The patience runs out within the first hour, but a time before 2026 isn't accepted even then.
  // The clock's distance from the stopwatch stays the same, so there is no second message.
  for (let hour = 0; hour < 3; hour++) {
    expect([keeper.now() / 1000, told.length]).toEqual([SAVED + hour * 60 * MINUTE, 1]);
    wait(60 * MINUTE);
  }
  clock = SAVED + DAY;
  expect(keeper.now() / 1000).toBe(clock);
});

test('starts in 2020 take nothing that players have bought, and no copies', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'game-'));
  try {
    const open = (at: number) => openGame({ clock: start(at), folder });
    /** All contests, and the player's events and cards, as they stand in the save. */
    const owned = ({ store }: Game) =>
      structuredClone(Object.fromEntries([...store.keys()].filter(key => isOwned.test(key)).map(key => [key, store.get(key, () => ({}))])));
    let game = await open(SAVED);
    const me = await visit('full', game);
    // Needs the player's id, so it can only be set after the visit; the helper above reads it when
    // called.
    const isOwned = new RegExp(`^(world|player/${me.p.id}/Activity)`);
    expect(errorOf(me.ask('Topup', 'queryOrderID', { topupID: 102, payplatform: 'android' }))).toBeUndefined();
    game.tick();
    me.leave();
    const before = owned(game);
    // Without the card in this snapshot, the comparison at the end would say nothing about
    // purchases.
    expect(JSON.stringify(before)).toContain(`"${EVENT_ID.MONTH_CARD}"`);
    for (let cut = 0; cut < 3; cut++) {
      game.store.close();
      game = await open(IN_2020);
      game.tick();
      wait(20);
      game.tick();
      clock = SAVED + 60 * (cut + 1);
      game.tick();
    }
    expect(owned(game)).toEqual(before);
    expect(readdirSync(folder).filter(name => name.startsWith('copy'))).toEqual(['copy-1.sqlite']);
    game.store.close();
  } finally {
    rmSync(folder, { recursive: true });
  }
});
