// A game that an earlier version has saved, with the parts whose form has changed since.
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { constants } from '../../src/rules/constants';
import { testClock, visit } from '../../tests/support/testclient';
import { countOf, give } from '../shared/holdings';
import { OPEN, READY, TAKEN } from '../shared/tasks';
import { openGame } from './open';

const [PICKAXE, CONTRIBUTION, CARDS, MAXIM] = [40594, 43553, 45002, 190702];
const TODAY = 20260105;
const RUNS = { from: 0, closes: 2e9, until: 2e9, day: TODAY };
const JOURNAL = {
  'account/ann': { player: 100001 },
  'player/100001': { account: 'ann' },
  'player/100001/': { ActivityMission: TODAY },
  'player/100001/Player': { roleName: 'Ann', isNewPlayer: 0, level: 100, exp: 17990 },
  'player/100001/Item': { [PICKAXE]: 7, [CONTRIBUTION]: 50, [CARDS]: 3 },
  'player/100001/Dig': { dig: { digNum: 0, digTime: 0 }, furnaces: [] },
  'player/100001/HeartLaw': { maxims: [] },
  // a tower, a run of the Turning Lamp and the hunt for treasures keep more by now
  'player/100001/Tower': { towers: { 1: { floor: 3, reward: [2] } } },
  'world/TreasureHunt': { season: { start: 0, end: 2e9, scores: {} } },
  // his welcome letter was news, of which a line at a time can be read
  'player/100001/AwardCenter': { lastID: 1, mails: [{ awardID: 1, awardFrom: 74, awardTime: 1, take: 1, objs: {}, params: {} }] },
  // task 99 has left the table
  'player/100001/ActivityMission': { level: 100, score: 20, box: [], data: { 1: { v: 30, s: TAKEN }, 99: { v: 1, s: OPEN } } },
  // the last row of a series asked for more than there is
  'player/100001/ActivityAchieve': {
    completed: [501, 502, 503, 504, 505],
    data: { 506: { v: 1920, s: OPEN } },
    deeds: { [constants.T_EQUIP_STRONG_CNT]: [1920, 0] },
  },
  // the Timed Raid began at his own level, and its later stages were easier
  'player/100001/ActivityDaily': {
    edition: 1,
    runs: {
      [EVENT_ID.TIMED_RAID]: { ...RUNS, state: { stage: 3, level: 1000 } },
      [EVENT_ID.TURNING_LAMP]: { ...RUNS, state: { num: 2, award: [7] } },
      [EVENT_ID.STEP_BY_STEP]: { ...RUNS, state: { taken: [10] } },
    },
  },
  // the fourth task counted enhancements, and asks for a floor of the tower now
  'player/100001/GodTask': { godID: 2, godLv: 2, task: { 1: { v: 0, s: OPEN }, 2: { v: 0, s: OPEN }, 3: { v: 40, s: READY }, 4: { v: 19, s: OPEN } } },
};

test('nothing is lost, and what came later can be played', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'game-'));
  writeFileSync(join(folder, 'journal'), `${JSON.stringify(JOURNAL)}\n`);
  const game = await openGame({ clock: testClock(new Date(2026, 0, 5, 12).getTime()), folder });
  onTestFinished(() => {
    game.store.close();
    rmSync(folder, { recursive: true });
  });
  const { p, news } = await visit('ann', game);
  expect(news().filter(([reply]) => reply.startsWith('ErrorCode'))).toEqual([]);

  expect([PICKAXE, CONTRIBUTION, CARDS].map(id => countOf(p, id))).toEqual([7, 50, 3]);
  expect(p.my.Item).toEqual({ [CARDS]: 3 });
  expect(p.my.AwardCenter.mails[0]!.awardFrom).toBe(29);
  expect(p.my.Player.level).toBe(101);
  const { data } = p.my.ActivityMission;
  expect([Object.keys(data).length, data[1].s, data[99]]).toEqual([8, TAKEN, undefined]);
  expect(p.my.ActivityAchieve.data[506].s).toBe(READY);
  expect([p.my.GodTask.task[3].s, p.my.GodTask.task[4].v]).toEqual([READY, 0]);
  expect(p.my.ActivityDaily.runs[EVENT_ID.TIMED_RAID].state).toEqual({ stage: 3, level: 930 });
  expect(p.my.ActivityDaily.runs[EVENT_ID.TURNING_LAMP].state).toEqual({ num: 5, award: [7], lastAward: 0, paid: 0 });
  expect(p.my.Tower.towers).toEqual({ 1: { floor: 3, challenges: 0, sweeps: 3, buySweeps: 0, reward: [2] } });
  expect(game.world.TreasureHunt.seized).toEqual({});
  game.step(() => give(p, { [MAXIM]: 1 }));
  expect(countOf(p, MAXIM)).toBe(1);
});
