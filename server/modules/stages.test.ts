/*
 * Plays through the stage road, the idle income and the three kinds of tasks as a client would,
 * and checks goods, refusals and stored state. `visit` brings a player, `ask` sends him a request
 * and returns the answers as pairs of name and data, from which `goods` and `errorOf` read.
 * Progress that would take long to earn is written straight into `p.my` or reported with `p.did`.
 * Tests about time share one clock with their game: the clock moves first, then `game.tick()` lets
 * the game notice.
 */
import { describe, expect, test } from 'vitest';
import { idle, stageId, stageLevel } from '../../src/rules/pacing';
import { errorOf, testClock, testGame, visit } from '../../tests/support/testclient';

/**
 * Turns the `dropData` of the first answer named `reply` into counts by object ID. A missing
 * answer and one without goods both give `{}`, so an empty result does not prove that an answer
 * came. If an ID occurs twice, the later count replaces the earlier one; they are not added.
 */
const goods = (answers: unknown[][], reply: string) => {
  const data = answers.find(([name]) => name === reply)?.[1] as { dropData?: { objectID: number; objectCount: number }[] } | undefined;
  return Object.fromEntries((data?.dropData ?? []).map(({ objectID, objectCount }) => [objectID, objectCount]));
};

describe('the road', () => {
  // What follows map and stage in a challenge. The result the client claims comes after it: 0 for
  // a defeat, 1 for a victory.
  const fight = ['battle', 3, 0, {}, {}] as const;

  test('goes stage by stage, and pays each of them once', async () => {
    const { p, ask } = await visit('wanderer');
    p.my.Player.level = 9;
    // Stage 3 stays shut until stage 2 is won; the same request pays at the end of this test.
    expect(errorOf(ask('NorCopy', 'takeTreasueBox', 1, 3))).toBe('copyscene_challenge_active');
    // A defeat pays nothing and leaves the stage open, or the victory on the next line would be
    // refused.
    expect(goods(ask('NorCopy', 'challenge', 1, 2, ...fight, 0), 'NorCopy.onChallenge')).toEqual({});
    expect(goods(ask('NorCopy', 'challenge', 1, 2, ...fight, 1), 'NorCopy.onChallenge')).toEqual({ 45002: 15, 43001: 503, 43552: 20, 40571: 122 });
    expect(errorOf(ask('NorCopy', 'challenge', 1, 2, ...fight, 1))).toBe('copyscene_challenge_active');
    // Stage 3 is next in turn but holds a box, so fighting there is refused and must not use it
    // up.
    expect(errorOf(ask('NorCopy', 'challenge', 1, 3, ...fight, 1))).toBe('copyscene_challenge_active');
    expect(goods(ask('NorCopy', 'takeTreasueBox', 1, 3), 'NorCopy.onTakeTreasueBox')).toEqual({ 45002: 5, 43001: 106, 43552: 5 });
  });

  test.each([
    [9, 'copyscene_challenge_active'],
    [10, undefined],
  ])('opens the second map at level 10: level %i, refusal %s', async (level, refusal) => {
    const { p, ask } = await visit('wanderer');
    // With 40 stages to a map, the first stage of map 2 is number 41. Passing 2 to 40 leaves the
    // level as the only thing that can refuse it.
    for (let stage = 2; stage <= 40; stage++) p.my.NorCopy.map[stageId(stage)] = [1, 3, 1, 0, 0];
    p.my.Player.level = level;
    expect(errorOf(ask('NorCopy', 'takeTreasueBox', 2, 1))).toBe(refusal);
  });

  test('takes a victory for a defeat when the foes are far too strong for the team', async () => {
    const { p, ask } = await visit('wanderer');
    for (let stage = 2; stage < 200; stage++) p.my.NorCopy.map[stageId(stage)] = [1, 3, 1, 0, 0];
    // Map 5, stage 40 is number 200, and the loop has passed all before it. Level 99 keeps the
    // level from refusing, so the answer comes from the fight itself: a claimed 1 is turned into
    // 0.
    p.my.Player.level = 99;
    expect(ask('NorCopy', 'challenge', 5, 40, ...fight, 1)).toContainEqual(['NorCopy.onChallenge', { battleResult: 0 }]);
  });

  test('has boxes that open once, and only where he has been', async () => {
    const { ask } = await visit('wanderer');
    expect(goods(ask('NorCopy', 'takeSceneBox', 1, 1, 1), 'NorCopy.onTakeSceneBox')).toEqual({ 43501: 20 });
    // Asked in order after box 1 was taken: 1 is a repeat, 2 and 99 have no box, and 10 has one
    // that he has not reached yet.
    expect([1, 2, 10, 99].map(scene => errorOf(ask('NorCopy', 'takeSceneBox', 1, 1, scene)))).toEqual([
      'copyscene_box_dup',
      'copyscene_box_none',
      'copyscene_box_cond',
      'copyscene_box_none',
    ]);
  });
});

describe('idling', () => {
  const MINUTE = 60;
  const COINS = 43001;
  // Can be a fraction, so the tests multiply by the minutes first and round down once at the end.
  const perMinute = idle(stageLevel(1)).coins;
  async function idler() {
    const clock = testClock();
    const game = await testGame(clock);
    // Takes seconds, while the clock counts milliseconds. However long the wait, the game gets a
    // single tick and must settle the whole span in it.
    const wait = (seconds: number) => {
      clock.time += seconds * 1000;
      game.tick();
    };
    return { wait, come: () => visit('idler', game) };
  }

  test('pays the time away when he comes back, and whoever stays when he has idled eight hours', async () => {
    const { wait, come } = await idler();
    await come();
    wait(5);
    // The waits add up to 5 + 1790 + 5 = 1800 seconds, or 30 minutes, with his return five seconds
    // before the end.
    wait(30 * MINUTE - 10);
    const { news } = await come();
    wait(5);
    expect(goods(news(), 'Onhook.onHookAward')[COINS]).toBe(Math.floor(30 * perMinute));
    // Seven hours are below the eight at which a player who stays is paid. Nine more make sixteen,
    // yet the pay stops at 8 * 60 = 480 minutes.
    wait(7 * 60 * MINUTE);
    expect(goods(news(), 'Onhook.onHookAward')).toEqual({});
    wait(9 * 60 * MINUTE);
    expect(goods(news(), 'Onhook.onHookAward')[COINS]).toBe(Math.floor(8 * 60 * perMinute));
  });

  test('opens three boxes a day, each after its time', async () => {
    const { wait, come } = await idler();
    const { news, p } = await come();
    const opened = (minutes: number) => {
      wait(minutes * MINUTE);
      return goods(news(), 'Onhook.onBoxAward')[COINS];
    };
    // The waits run one after another, so boxes come 5, 20 and 50 minutes after the start. A
    // minute too early brings nothing, and neither does another hour after the third.
    expect([4, 1, 14, 1, 30, 60].map(opened)).toEqual([undefined, 160, undefined, 482, 964, undefined]);
    wait(24 * 60 * MINUTE);
    expect(p.my.Onhook.boxStatus).toBe(0);
  });

  test('is sped up once for nothing, then for Ingots, as often as his prestige allows', async () => {
    const { come } = await idler();
    const { ask, p } = await come();
    const ingots = () => p.my.Player.diamond;
    expect(goods(ask('Onhook', 'speedAward'), 'Onhook.onSpeedAward')[COINS]).toBe(Math.floor(120 * perMinute));
    expect(ingots()).toBe(100);
    // The second speed-up takes 50 of the 100 Ingots. The third is refused and must leave the
    // other 50 alone.
    ask('Onhook', 'speedAward');
    expect(ingots()).toBe(50);
    expect(errorOf(ask('Onhook', 'speedAward'))).toBe('insufficient_conditions');
    expect(ingots()).toBe(50);
  });
});

describe('tasks', () => {
  test('of a lamp count what he does, know what he has reached, and light the next level when all are taken', async () => {
    const { ask, p } = await visit('lamplighter');
    p.my.Player.level = 3;
    p.did(804, 30);
    p.did(101, 1, 110);
    p.did(901, 1);
    expect(Object.values(p.my.GodTask.task).map(({ s }) => s)).toEqual([1, 1, 1, 1]);
    // Three of four are taken, so the level stays and a repeat of task 3 can still be refused.
    // After the fourth, the same number would mean a task of level 2.
    for (const task of [1, 2, 3]) ask('GodTask', 'reward', 1, 1, task);
    expect(errorOf(ask('GodTask', 'reward', 1, 1, 3))).toBe('mission_notachive');
    ask('GodTask', 'reward', 1, 1, 4);
    expect(p.my.GodTask).toMatchObject({ godID: 1, godLv: 2 });
    // visitors are counted anew, the stage he has reached already
    expect([p.my.GodTask.task[1], p.my.GodTask.task[2]]).toEqual([
      { v: 0, s: 0 },
      { v: 110, s: 1 },
    ]);
  });

  test('of the day pay once and bring points that open boxes', async () => {
    const { ask, p } = await visit('worker');
    p.did(804, 10);
    p.did(102, 3);
    expect(goods(ask('ActivityMission', 'takeAward', 11), 'ActivityMission.onTakeAward')).toEqual({ 45002: 10 });
    expect(errorOf(ask('ActivityMission', 'takeAward', 11))).toBe('activity_mission_not_completed');
    // The points of task 11 alone are too few for the first box; those of task 12 make up the
    // rest.
    expect(errorOf(ask('ActivityMission', 'takeBox', 1))).toBe('activity_mission_box_score');
    ask('ActivityMission', 'takeAward', 12);
    expect(goods(ask('ActivityMission', 'takeBox', 1), 'ActivityMission.onTakeBox')).toEqual({ 45002: 10, 40571: 100 });
    expect(errorOf(ask('ActivityMission', 'takeBox', 1))).toBe('activity_mission_box_dup');
  });

  test('of the day that were left at midnight come by letter, with the boxes that they would have opened', async () => {
    const clock = testClock();
    const game = await testGame(clock);
    const { ask, p } = await visit('worker', game);
    const { p: readyMade } = await visit('mid', game);
    const lettersOf = (who: typeof p) => who.my.AwardCenter.mails.filter(({ awardFrom }) => awardFrom === 24).map(({ objs }) => objs);
    p.did(804, 10);
    p.did(102, 3);
    p.did(103);
    // Already taken, so its goods must not come again in the letter.
    ask('ActivityMission', 'takeAward', 11);
    // Two midnights pass, but only the first has anything left over: one letter is expected, not
    // two. `readyMade` did nothing and gets none.
    for (let day = 0; day < 2; day++) {
      clock.time += 86_400_000;
      game.tick();
    }
    expect([lettersOf(p), lettersOf(readyMade)]).toEqual([[{ 45002: 30, 40571: 100 }], []]);
  });

  test('of a series follow each other and count all that was ever done', async () => {
    const { ask, p } = await visit('veteran');
    p.did(804, 60);
    expect(goods(ask('ActivityAchieve', 'takeAward', 401), 'ActivityAchieve.onTakeAward')).toEqual({ 43501: 10 });
    // The next task of the series starts with the 60 already counted, not with 0, but 60 is not
    // enough to finish it.
    expect(p.my.ActivityAchieve.data[402]).toEqual({ v: 60, s: 0 });
    expect(errorOf(ask('ActivityAchieve', 'takeAward', 402))).toBe('activity_achieve_not_completed');
    expect(errorOf(ask('ActivityAchieve', 'updateAchieveLv'))).toBe('activity_achieve_not_completed');
    expect(goods(ask('ActivityAchieve', 'takeDayAchieve'), 'ActivityAchieve.onTakeDayAchieve')).toEqual({ 43501: 10, 45002: 5 });
    expect(errorOf(ask('ActivityAchieve', 'takeDayAchieve'))).toBe('has_already_taken');
  });
});
