/*
 * Tests the spans of days and weeks, the scores of a contest and the turn of its season. Most
 * tests build a season by hand and pass it to the functions. The last registers a module of its
 * own and reopens a saved game from a temporary folder, so that scores and mails must survive on
 * disk.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { ordinary } from '../../tests/support/ordinary';
import { DAY_MS, testClock, testGame } from '../../tests/support/testclient';
import { prepareGame } from '../core/open';
import { modules, type Realm } from '../frame';
import { sendMail } from '../modules/AwardCenter';
import { addScore, type Contest, noSeason, rankOf, type Season, standings, topOf, turnSeason } from './ranks';
import { dayAt, weekAt } from './spans';

/**
 * Without a base everybody begins at 0. Neighbours take part from level 32, which is 0.8 of 40.
 */
const CONTEST: Contest = { name: 'test', fromLevel: 40, par: () => 1000, step: 10 };

test('a week runs from Monday to Monday, a day from midnight to midnight', () => {
  // Months count from 0, so 2 is March; 23 March 2026 is a Monday.
  const at = (day: number, hour = 0) => new Date(2026, 2, day, hour).getTime() / 1000;
  for (const now of [at(23), at(29, 23)]) expect(weekAt(now)).toEqual({ start: at(23), end: at(30) });
  expect(dayAt(at(29, 12))).toEqual({ start: at(29), end: at(30) });
});

test('neighbours score as the week goes by, and never make par', async () => {
  const clock = testClock();
  const ann = await ordinary(await testGame(clock), 'ann');
  const season = { ...weekAt(ann.now), scores: {} };
  const totals = [season.start, ann.now + 86_400, season.end, season.end + 86_400].map(time => {
    clock.time = 1000 * time;
    return standings(ann, CONTEST, season).reduce((sum, { score }) => sum + score, 0);
  });
  // Past the end, the visits made are clamped to the season's seven, so the sum stops growing.
  expect(totals).toSatisfy(([start, tuesday, end, later]: number[]) => start === 0 && tuesday > 0 && end > 2 * tuesday && later === end);
  expect(rankOf(standings(ann, CONTEST, season), ann.id)).toBe(0);
  addScore(season, ann.id, 400);
  expect(rankOf(standings(ann, CONTEST, season), ann.id)).toBeGreaterThan(40);
  addScore(season, ann.id, 600);
  // Ann now has 1000. A neighbour's effort ends at 0.95 of par at most, here 950, so she must
  // lead.
  const top = topOf(ann, standings(ann, CONTEST, season));
  expect(top).toHaveLength(50);
  expect(top[0]).toMatchObject({ name: 'ann', rank: 1, score: 1000 });
});

test('a contest goes on when the server moves to a time zone in which its week began earlier', async () => {
  const game = await testGame();
  const [week, pay] = [weekAt(game.now), vi.fn()];
  const season = { ...week, scores: {} };
  // The new week begins eight hours earlier, but the running season has neither ended nor begun in
  // the future, so turnSeason returns at once.
  turnSeason(game, season, { start: week.start - 28_800, end: week.end - 28_800 }, pay);
  expect(season.start).toBe(week.start);
});

test('a season that ended while the server was off pays once, and only those who played', async () => {
  const open = await prepareGame();
  const seasonOf = ({ world }: Realm) => (world as unknown as { Contest: Season }).Contest;
  modules.set('Contest', {
    name: 'Contest',
    world: noSeason,
    worldMidnight(realm) {
      const season = seasonOf(realm);
      // The rank is worked out while the season still holds its scores; turnSeason empties them
      // after the last payment.
      turnSeason(realm, season, weekAt(realm.now), p => sendMail(p, 22, {}, { rank: rankOf(standings(p, CONTEST, season), p.id) }));
    },
  });
  const [clock, folder] = [testClock(), mkdtempSync(join(tmpdir(), 'season-'))];
  let game = open({ clock, folder });
  onTestFinished(() => {
    // `modules` is shared, so the test's entry must go even if an expectation fails.
    modules.delete('Contest');
    game.store.close();
    rmSync(folder, { recursive: true });
  });
  const [ann, bob] = [await ordinary(game, 'ann'), await ordinary(game, 'bob')];
  game.step(() => addScore(seasonOf(game), ann.id, 1000));
  const paidAfter = (days: number) => {
    game.store.close();
    clock.time += days * DAY_MS;
    game = open({ clock, folder });
    game.tick();
    // Looks players up by id in the reopened game, as ann and bob belong to the first one.
    return [ann, bob].map(({ id }) => game.player(id).my.AwardCenter.mails.flatMap(({ awardFrom, params }) => (awardFrom === 22 ? params?.rank : [])));
  };
  expect(paidAfter(2)).toEqual([[], []]);
  // Mails pile up, so a lone [1] after each reopening shows that ann was paid once. The later
  // seasons have no scores and pay nobody.
  for (const days of [30, 0, 7]) expect(paidAfter(days)).toEqual([[1], []]);
  expect(seasonOf(game)).toEqual({ ...weekAt(game.now), scores: {} });
});
