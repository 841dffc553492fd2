// The server's side of the challenge modes: what is paid, and how often.
import { describe, expect, test } from 'vitest';
import pet from '../../content/tables/pet';
import { MONEY } from '../../content/world/money';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { ordinary } from '../../tests/support/ordinary';
import { type Answer, errorOf, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { countOf, give } from '../shared/holdings';
import { rowOf } from '../shared/tables';

const HOUR = 3_600_000;
/** A Monday noon in a week of the Timed Raid. */
const MONDAY = new Date(2026, 0, 12, 12).getTime();
const { BattleExpedition, BattleLimitBattle, BattleTower, BattleWorldBoss } = G_BATTLE_TYPE_TAB;
/**
 * What the client reports along with a fight: a zero and two empty objects. The tests win and lose
 * with the same report, so the outcome cannot depend on it.
 */
const REPORT = [0, {}, {}] as const;

/** A player of this level without prestige or privileges; strong enough for everything unless said otherwise. */
async function begin({ level = 60, power = 1e9 } = {}) {
  const clock = testClock(MONDAY);
  const game = await testGame(clock);
  const join = async (name: string) => {
    const p = await ordinary(game, name, { level, power });
    game.step(() => void give(p, { [MONEY.INGOTS]: 1000 }));
    return visit(name, game);
  };
  const me = await join('ann');
  /** Time passes, and the player asks for something. */
  const wait = (hours: number) => {
    clock.time += hours * HOUR;
    me.ask('Player', 'queryRedPoint');
  };
  // Whole weeks keep the weekday and the hour, so each test still starts on a Monday at noon.
  wait(24 * 7 * 4); // his level has come with a midnight now
  return { ...me, game, join, wait, ingots: () => countOf(me.p, MONEY.INGOTS) };
}

/**
 * The content of the last answer; earlier answers of the same request are passed over. A refusal
 * comes out as a plain string, such as 'role_common_level', and a success as an object.
 */
const last = (answers: Answer[]) => answers.at(-1)![1];
/**
 * The drop list must hold at least one thing, so a victory that pays nothing does not match.
 */
const WON = { battleResult: 1, dropData: expect.arrayContaining([expect.anything()]) };
const LOST = { battleResult: 0 };

/** Steps onto the field: what comes back when the server refuses that. */
const enter = ({ ask }: Visitor, battleType: number, place = {}) => errorOf(ask('Pet', 'queryTeamAttr', battleType, place));
const climb = ({ ask }: Visitor, floor: number, type = 1, result = 1) => last(ask('Tower', 'challenge', floor, type, ...REPORT, result));
const drill = ({ ask }: Visitor, id: number) => last(ask('DailyCopy', 'challenge', id, 'battle', 1, ...REPORT));
const trial = ({ ask }: Visitor, chapter: number, stage: number, stars = 3) =>
  last(ask('ConditionMap', 'challenge', chapter, stage, '', stars, ...REPORT, 1, {}));
const march = ({ ask }: Visitor, barrier: number) => last(ask('Expedition', 'challenge', barrier, 1, ...REPORT));
/**
 * Together with the one patrol that `ready` spends, these 24 make the 25 that the first chapter
 * takes. The hour of waiting in `ready` brings the spent one back, without which the last four
 * could not be paid.
 */
function patrolBoss({ ask, p }: Visitor) {
  if (p.my.Cruise.chapter === 1) for (const count of [10, 10, 4]) ask('Cruise', 'cruise', count);
  return last(ask('Cruise', 'challenge', ...REPORT));
}

describe.each<[string, (me: Visitor) => unknown]>([
  ['floor', me => climb(me, 1)],
  ['drill', me => drill(me, 101)],
  ['barrier', me => march(me, 1)],
  ['patrol boss', patrolBoss],
])('a %s', (_, fight) => {
  /** The Patrol's first chapter takes one patrol more than a day gives. */
  async function ready(power?: number) {
    const me = await begin({ power });
    me.ask('Cruise', 'cruise', 1);
    me.wait(1);
    return me;
  }
  test('is paid once, and counts as a fight', async () => {
    const me = await ready();
    expect(fight(me)).toMatchObject(WON);
    // Each mode refuses the second fight with a message of its own, so only the type is compared.
    expect(fight(me)).toBeTypeOf('string');
    // The count stays at 1 although two fights were asked for: a refused one is no deed.
    expect(me.p.my.ActivityAchieve.deeds[constants.T_BATTLE_CNT]).toEqual([1, 0]);
  });
  test('is not won without the strength for it', async () => {
    const me = await ready();
    me.game.step(() => void Object.assign(me.p.my.Pet, { heroes: {} }));
    expect(fight(me)).toEqual(LOST);
  });
});

test('below its level every mode refuses', async () => {
  const me = await begin({ level: 11 });
  const { ask } = me;
  const answers = [climb(me, 1), drill(me, 101), trial(me, 1, 1), last(ask('Cruise', 'cruise', 1)), last(ask('WorldBoss', 'query'))];
  // Five equal answers shrink to a set of one. A mode that let him in, or refused for another
  // reason, would add a second member.
  expect(new Set(answers)).toEqual(new Set(['role_common_level']));
  expect([march(me, 1), last(ask('LimitBattle', 'challenge', ...REPORT))]).toEqual(['expedition_level', 'activity_close']);
});

describe('towers', () => {
  test('sweeps run out, are bought at rising prices, and come back at night', async () => {
    const me = await begin();
    const sweep = () => last(me.ask('Tower', 'sweeps', 1, 1));
    expect(sweep()).toBe('copyscene_mopup_active');
    climb(me, 1);
    for (let i = 0; i < 3; i++) expect(sweep()).toHaveProperty('dropData');
    expect(sweep()).toBe('copyscene_mopup_num');
    const before = me.ingots();
    for (let i = 0; i < 3; i++) me.ask('Tower', 'buySweepsCount');
    // The elements are evaluated in order, so the price is read after three purchases and before
    // the fourth, which is refused.
    expect([before - me.ingots(), last(me.ask('Tower', 'buySweepsCount'))]).toEqual([200, 'break_buy_number_not']);
    // One of the three bought sweeps is used here and two are left over. They survive the night
    // and join the three new ones, which makes five, while the number of purchases goes back to 0.
    sweep();
    me.wait(24);
    expect(me.p.my.Tower.towers[1]).toMatchObject({ sweeps: 3 + 2, buySweeps: 0, challenges: 0, floor: 1 });
  });

  test('a milestone is claimed once it is reached, and the climb counts for tasks and ranks', async () => {
    const me = await begin();
    const claim = () => last(me.ask('Tower', 'reward', 1, 10));
    for (let floor = 1; floor < 10; floor++) climb(me, floor);
    // Nine floors are passed, so the box of floor 10 is still shut and floor 11 would skip one.
    // The last climb reports a defeat, and that is accepted as one even from a player who is
    // strong enough to win.
    expect([claim(), climb(me, 11), climb(me, 10, 1, 0)]).toEqual(['copyscene_box_cond', 'copyscene_challenge_active', LOST]);
    climb(me, 10);
    expect([claim(), claim()]).toEqual([{ dropData: expect.any(Array) }, 'copyscene_box_dup']);
    expect(me.p.my.ActivityAchieve.deeds[301][1]).toBe(10);
    expect(last(me.ask('Tower', 'getRank', 1))).toMatchObject({ rank: { length: 20 }, myRank: expect.toSatisfy(rank => rank > 20) });
  });

  test("a camp's tower takes its own heroes, on its own days, ten times", async () => {
    const me = await begin();
    const heroOf = (isWanted: (camp: number) => boolean) => Object.entries(me.p.my.Pet.heroes).find(([, { id }]) => isWanted(rowOf(pet, id)!.camp))![0];
    const place = (petID: string) => last(me.ask('Tower', 'justFormation', 2, { 1: { petID: Number(petID), formationSlot: 1 } } as never));
    // Nobody has been placed for tower 2 yet, so this climb is lost. The line-up follows below:
    // heroes of camps 2 and 3 are turned away, those of camps 1 and 4 may enter.
    expect(climb(me, 1, 2)).toEqual(LOST);
    expect(place(heroOf(camp => camp === 2 || camp === 3))).toBe('formation_adjust_pet_invalid');
    place(heroOf(camp => camp === 1 || camp === 4));
    for (let floor = 1; floor <= 10; floor++) expect(climb(me, floor, 2)).toMatchObject(WON); // the defeat took none of the ten
    expect([climb(me, 11, 2), climb(me, 1, 3)]).toEqual(['max_challenge_times', 'daily_copy_open_time']);

    expect(enter(me, BattleTower, { tower: 2 })).toBe('max_challenge_times');
    // This counter holds the climbs used, not those left, so 0 gives the whole day's number back.
    me.game.step(() => void (me.p.my.Tower.towers[2].challenges = 0));
    expect(enter(me, BattleTower, { tower: 2 })).toBeUndefined();
    me.wait(20); // the fight began on Monday
    // It is Tuesday, eight in the morning. Floor 11 still counts because its fight was entered on
    // Monday; that entry is then used up, and floor 12 meets a closed tower.
    expect([climb(me, 11, 2), climb(me, 12, 2)]).toEqual([expect.objectContaining(WON), 'daily_copy_open_time']);
    expect(enter(me, BattleTower, { tower: 2 })).toBe('daily_copy_open_time');

    // a floor of two teams is fought by a line-up that is saved elsewhere
    me.wait(24 * 7 - 20);
    // Both waits add up to one week, so it is Monday noon again and tower 2 is open. With 79
    // floors passed, 80 is the next that may be climbed.
    me.game.step(() => void Object.assign(me.p.my.Tower.towers[2], { floor: 79 }));
    const climbWith = (petID: string) => {
      me.ask('Formation', 'justFormation', 601, { 1: { petID: Number(petID), formationSlot: 1 } } as never);
      return climb(me, 80, 2);
    };
    // The line-up saved under 601 is held to the tower's camps as well: a hero of camp 2 is
    // refused, and one of camp 1 wins.
    expect([climbWith(heroOf(camp => camp === 2)), climbWith(heroOf(camp => camp === 1))]).toEqual(['formation_adjust_pet_invalid', WON]);
  });
});

test('a drill is free once, then costs 50 and 100, and is free again in the morning', async () => {
  const me = await begin({ level: 30 });
  const sweep = (id: number) => last(me.ask('DailyCopy', 'reward', id));
  const before = me.ingots();
  expect([sweep(101), drill(me, 102)]).toEqual(['copyscene_mopup_active', 'copyscene_challenge_active']);
  drill(me, 101);
  me.ask('DailyCopy', 'startChallenge', 102);
  // The first drill was free, and announcing the next one with `startChallenge` costs nothing yet.
  // The price of 50 is due when drill 102 is fought, and the sweep after it costs 100, which gives
  // the 150 below.
  expect(me.ingots()).toBe(before);
  drill(me, 102);
  sweep(102);
  expect([before - me.ingots(), sweep(102), drill(me, 103)]).toEqual([150, 'max_challenge_times', 'daily_copy_role_level']);
  me.wait(24);
  // The sweep comes before the price is read, so an unchanged 150 shows that the first one of the
  // new day was free.
  expect([sweep(102), before - me.ingots()]).toEqual([{ dropData: expect.any(Array) }, 150]);
});

describe('Trials', () => {
  test('each star is paid once, and none for heroes who were not there', async () => {
    const me = await begin();
    const paid = (stars: number) => (trial(me, 1, 1, stars) as { dropData: { objectID: number }[] }).dropData.map(({ objectID }) => objectID);
    // The first visit earns one star and its coins. Coming back with three pays only for the
    // second and third, and a later, poorer result pays nothing and takes no star away.
    expect([paid(1), paid(3), paid(2)]).toEqual([[MONEY.COINS], [MONEY.WHETSTONES, 40583], []]);
    // the second stage wants two of the Flame
    me.game.step(() => {
      for (const hero of Object.values(me.p.my.Pet.heroes)) if (rowOf(pet, hero.id)!.camp === 2) hero.formation = 0;
    });
    trial(me, 1, 2);
    // Three stars were reported for the second stage, but only two are kept, since its demand for
    // the Flame was not met. Stages are stored under 1000 times the chapter plus the stage, so
    // this one is 1002.
    expect(me.p.my.ConditionMap.stars).toEqual({ 1001: 3, 1002: 2 });
    expect(me.p.my.ActivityAchieve.deeds[2022][0]).toBe(2);
    // Stage 4 would skip stage 3, and chapter 2 comes before chapter 1 is finished. Chapter 0 with
    // stage 1001 adds up to the key 1001, the same as chapter 1, stage 1, and must not pass for
    // it.
    expect([trial(me, 1, 4), trial(me, 2, 1), trial(me, 0, 1001)]).toEqual(Array(3).fill('copyscene_challenge_active'));
  });

  test('a passed chapter gives its boxes once and two sweeps a day, then takes passes', async () => {
    const me = await begin();
    const ask = (request: 'sweeps' | 'takeAward') => last(me.ask('ConditionMap', request, 1));
    expect([ask('sweeps'), ask('takeAward')]).toEqual(['copyscene_mopup_active', 'copyscene_box_star']);
    for (let stage = 1; stage <= 5; stage++) trial(me, 1, stage, 2);
    expect([ask('takeAward'), ask('takeAward')]).toMatchObject([{ dropData: { length: 2 } }, 'copyscene_box_dup']);
    me.game.step(() => void give(me.p, { 42505: 1 }));
    // Two of these sweeps are free and the third uses up the only pass, so the next one is refused
    // with none left.
    for (let i = 0; i < 3; i++) expect(ask('sweeps')).toHaveProperty('dropData');
    expect([ask('sweeps'), countOf(me.p, 42505)]).toEqual(['copyscene_mopup_num', 0]);
    me.wait(24);
    expect(ask('sweeps')).toHaveProperty('dropData');
  });
});

test('an Expedition stops for each boon, ends at twenty, and is reset after twenty hours', async () => {
  const me = await begin();
  const run = () => me.p.my.Expedition;
  me.ask('Expedition', 'reset');
  for (let barrier = 1; barrier <= 3; barrier++) march(me, barrier);
  // After the third barrier a boon must be chosen before the march goes on. The number 1 is not
  // among those offered, so it is refused and the choice stays open.
  expect([march(me, 4), last(me.ask('Expedition', 'chooseBuff', 1))]).toEqual(['expedition_choose', 'common_game_praram']);
  const before = me.ingots();
  for (let i = 0; i < 4; i++) me.ask('Expedition', 'refreshBuff');
  expect(before - me.ingots()).toBe(20);
  for (let barrier = 4; barrier <= 20; barrier++) {
    // Takes the first boon on offer whenever a choice is pending, as the next barrier would be
    // refused otherwise. By the twentieth barrier this has brought six.
    if (run().choose.length) me.ask('Expedition', 'chooseBuff', run().choose[0]);
    expect(march(me, barrier)).toMatchObject(WON);
  }
  expect([run().buff.length, march(me, 21), last(me.ask('Expedition', 'reset'))]).toEqual([6, 'expedition_completed', 'expedition_reset_max']);
  me.wait(20);
  me.ask('Expedition', 'reset');
  expect(run()).toMatchObject({ barrierID: 0, buff: [], refreshNum: 0, resetNum: 0 });
});

test('a boon for the team strengthens its camp, in the Expedition only', async () => {
  const me = await begin();
  const teamIn = (battleType: number) => last(me.ask('Pet', 'queryTeamAttr', battleType, {})) as Record<number, object>;
  const plain = teamIn(BattleExpedition);
  const kinds = Object.keys(plain).map(Number);
  const { camp } = rowOf(pet, kinds[0])!;
  me.game.step(() => void me.p.my.Expedition.buff.push(605 + 10 * camp));
  const changed = (team: typeof plain) => kinds.filter(kind => JSON.stringify(team[kind]) !== JSON.stringify(plain[kind]));
  // Both results are compared with the Expedition's team from before the boon. The empty second
  // list therefore also shows that the two modes start from the same attributes.
  expect([changed(teamIn(BattleExpedition)), changed(teamIn(BattleTower))]).toEqual([kinds.filter(kind => rowOf(pet, kind)!.camp === camp), []]);
});

test('patrols come back one an hour, counted from the first that is spent', async () => {
  const me = await begin();
  const points = (hours: number) => {
    me.wait(hours);
    me.ask('Cruise', 'query');
    return me.p.my.Player.cp;
  };
  // The store was full already, and 5.5 hours add nothing beyond 24. The clock now reads 17:30,
  // off the full hour, which matters for the counting below.
  expect(points(5.5)).toBe(24);
  for (const count of [10, 10]) me.ask('Cruise', 'cruise', count);
  // Asking for five with four left is refused as a whole, not cut down to four. The 20 patrols
  // made are 80% of the chapter's 25, stored as 8000.
  expect([last(me.ask('Cruise', 'cruise', 5)), me.p.my.Cruise.percent]).toEqual(['patrol_none_left', 8000]);
  // The moments are 0.75, 1.25 and 2 hours after the spending, which give none, one and two
  // patrols back. Counting by the full hours of the clock would already show 5 at 18:15. The long
  // wait at the end stops at 24.
  expect([points(0.75), points(0.5), points(0.75), points(100)]).toEqual([4, 5, 6, 24]);
});

test('a patrol that finds a shard also goes on with the lowest quality that was begun, until that is full', async () => {
  const me = await begin();
  const [PURPLE, ORANGE, RED] = [49804, 49805, 49806];
  const shards = () => [PURPLE, ORANGE, RED].map(id => countOf(me.p, id));
  const patrol = (until: () => boolean) => {
    // Ends after 40 days at the latest, so a shard that is never found fails the test instead of
    // hanging it.
    for (let days = 0; days < 40 && !until(); days++) {
      me.wait(24);
      for (const count of [10, 10, 4]) me.ask('Cruise', 'cruise', count);
    }
  };
  me.p.my.Cruise.chapter = 5;
  patrol(() => countOf(me.p, RED) > 0);
  expect(shards().slice(0, 2)).toEqual([0, 0]); // never begun
  me.game.step(() => void give(me.p, { [PURPLE]: 35, [ORANGE]: 78 }));
  const before = countOf(me.p, RED);
  patrol(() => countOf(me.p, ORANGE) >= 80);
  // Purple goes from 35 to its full 40 first, and only then does orange go from 78 to 80. That
  // takes seven finds.
  expect(shards().slice(0, 2)).toEqual([40, 80]);
  // Each of those seven finds also brought its own red shard. There may be more, because the day's
  // patrols are finished even after orange is full.
  expect(countOf(me.p, RED)).toBeGreaterThanOrEqual(before + 7);
});

describe('Kunlun Realm', () => {
  type State = { worldBoss: { bossID: number; curHp: number }; worldBossStatus: number };
  const look = ({ ask }: Visitor) => last(ask('WorldBoss', 'query')) as State;
  const hit = ({ ask }: Visitor, damage: number, boss = 1) => last(ask('WorldBoss', 'challenge', boss, damage, ...REPORT));

  test('all hit the same boss; a fight that began before he fell is still paid, and ranks are paid at night', async () => {
    const ann = await begin();
    const bob = await ann.join('bob');
    const { curHp } = look(ann).worldBoss;
    hit(ann, 1000);
    expect(look(bob).worldBoss.curHp).toBe(curHp - 1000);
    enter(ann, BattleWorldBoss);
    // Strikes for the full strength although 1000 is already gone. Only what was left counts as
    // his damage, which is the curHp - 1000 in the ranking below.
    hit(bob, curHp);
    expect(look(bob).worldBossStatus).toBe(2);
    // Ann entered before the boss fell, so her first blow is still paid. It uses up that entry,
    // and her second is refused like Bob's attempt to enter.
    expect([hit(ann, 5), hit(ann, 5), enter(bob, BattleWorldBoss)]).toEqual([{ dropData: expect.any(Array) }, 'kunlun_closed', 'kunlun_closed']);
    expect(last(bob.ask('WorldBoss', 'getRank', 1))).toMatchObject({ myInfo: { rank: 1, damage: curHp - 1000 } });
    ann.wait(24);
    const letters = ({ p }: Visitor) => p.my.AwardCenter.mails.filter(({ awardFrom }) => awardFrom === 5).map(({ objs }) => objs);
    // Bob did the most damage and gets ingots on top; Ann, behind him, gets the common reward
    // alone.
    expect([letters(bob), letters(ann)]).toEqual([[{ 45005: 1, [MONEY.INGOTS]: 10 }], [{ 45005: 1 }]]);
    expect(look(ann)).toMatchObject({ worldBossStatus: 1, worldBoss: { bossID: 2 } });
  });

  test('whoever looks round as `full` strikes a boss of his own', async () => {
    const ann = await begin();
    const full = await visit('full', ann.game);
    const { curHp } = look(ann).worldBoss;
    hit(full, 2_000_000_000);
    // Ann's boss has lost nothing, and the other one still has more left after the huge blow than
    // hers has in full.
    expect([look(ann).worldBoss.curHp, look(full).worldBoss.curHp > curHp]).toEqual([curHp, true]);
  });

  test('two fights are free, damage has a limit, and at night he is gone', async () => {
    const me = await begin({ power: 400_000 });
    hit(me, 2_000_000_000);
    // A negative damage uses up a try like any other, so both of the day's fights are gone after
    // this.
    hit(me, -50);
    expect([enter(me, BattleWorldBoss), hit(me, 1)]).toEqual(['max_challenge_times', 'max_challenge_times']);
    // The two thousand million reported do not reach the score; the limit follows from the
    // player's own power.
    expect(me.p.world.WorldBoss.season.scores[me.p.id]).toBeLessThan(4 * 400_000);
    me.wait(24);
    enter(me, BattleWorldBoss);
    me.wait(24); // he is paid for yesterday's boss, and his tries are for today's
    // The fight entered on Tuesday is against boss 2 and is paid on Wednesday, when boss 3 has
    // taken his place. It does not count among Wednesday's tries, so `fights` is 0.
    expect([hit(me, 1, 2), look(me).worldBoss.bossID, me.p.my.WorldBoss.fights]).toEqual([{ dropData: expect.any(Array) }, 3, 0]);
    // A quarter to midnight, when the boss can no longer be fought.
    me.wait(11.75);
    expect([look(me).worldBossStatus, hit(me, 1, 3)]).toEqual([0, 'kunlun_closed']);
  });
});

test('the Timed Raid has twenty stages, honours the first, and ends with its event', async () => {
  const ann = await begin();
  const bob = await ann.join('bob');
  const fight = ({ ask }: Visitor) => last(ask('LimitBattle', 'challenge', ...REPORT));
  const letters = ({ p }: Visitor) => p.my.AwardCenter.mails.filter(({ awardFrom }) => awardFrom === 23).length;
  ann.wait(24);
  fight(bob);
  for (let stage = 1; stage <= 20; stage++) expect(fight(ann)).toMatchObject(WON);
  // Bob was the first through stage 1, so of Ann's twenty victories only 19 bring a letter.
  expect([fight(ann), letters(bob), letters(ann)]).toEqual(['copyscene_challenge_active', 1, 19]);
  // who pays nothing is behind his level, of 60
  expect(ann.ask('LimitBattle', 'query')[0][1]).toMatchObject({ limitDB: { level: 520 }, passList: { 1: { name: 'bob' }, 2: { name: 'ann' } } });
  enter(bob, BattleLimitBattle);
  ann.wait(24 * 7);
  expect([enter(ann, BattleLimitBattle), fight(ann)]).toEqual(['activity_close', 'activity_close']);
  expect([fight(bob), fight(bob)]).toEqual([expect.objectContaining(WON), 'activity_close']); // he had begun in time
});
