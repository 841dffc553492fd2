/*
 * Plays fights through battlecore and checks turn order, buffs, the way several teams meet, and
 * whether whole random battles stay repeatable and within bounds. The first tests set up small
 * fields with hand-written buffs and skills by means of stand. The later ones build battles from
 * rows of the pet table, so readBattleTables runs before them. Events are logged only once a test
 * has set moments to an array, which must happen before the steps it wants to see; casts and plain
 * then turn that log into short strings. Fighters go by battle position, ours from 1 and the
 * enemy's from 101.
 */
import { expect, test } from 'vitest';
import pet from '../../../content/tables/pet';
import { readBattleTables } from '../../../server/shared/battletables';
import { rowsOf } from '../../../server/shared/tables';
import { someBattle, someone, stand } from '../../../tests/support/battles';
import { G_BATTLE_ATK_MODE_TAB, G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../../rules/battle';
import type { battleconfig } from './battleconfig';
import { battlecore } from './battlecore';
import type { Moment } from './moments';

const HIT = { enemyLogicCount: 1, enemy1TargetOrder: 2, enemy1TargetCount: 1, enemy1AttType: 1, enemy1Force: [1, 0] };
const SKILLS = { skills: { 1: HIT, 2: { ...HIT, enemy1Force: [2, 0] } } };

/** Who casts what, one step after the other. */
function casts(field: battlecore, steps: number) {
  // A fresh array drops whatever was logged before, so the result covers just the steps below.
  field.moments = [];
  // The change of a round takes a step of its own, so six steps can give five casts and one round.
  for (let i = 0; i < steps; i++) field.step();
  return field.moments.flatMap(m => (m.is === 'cast' ? `${m.soldier.getBattlePos()} ${m.way}` : m.is === 'round' ? `round ${m.round}` : []));
}

// Equal speeds are settled by battle position alone. Enemy positions start above 100, so that one
// comparison puts ours first and then the lower place.
test('the fastest first; of equals ours, then the lower place', () => {
  const field = stand({ 3: {}, 1: {}, 101: { _speed: 100 }, 102: { _speed: 120 } }, {}, SKILLS);
  expect(casts(field, 6)).toEqual(['102 normal', '1 normal', '3 normal', '101 normal', 'round 2', '102 normal']);
});

// Fighter 101 starts with full energy but is silenced, so takeTurn gives him his normal skill and
// the energy stays. The silence lasts one round, so in round 2 he casts the big skill, which
// leaves him at 0.
test('energy gathers by normal skills and goes into the big one; silence keeps it', () => {
  const field = stand({ 1: { _ang: 2, _angAdd: 1 }, 101: { _speed: 1, _ang: 4 } }, { 1: { round: 1, does: [[2, 3]] } }, SKILLS);
  field.give(101, 1);
  expect(casts(field, 5)).toEqual(['1 normal', '101 normal', 'round 2', '1 big', '101 big']);
  expect([1, 101].map(pos => field.at(pos).getEnergy())).toEqual([0, 0]);
});

// goOn asks checkBattleFinish before activeRoundComplete. In the other order the poison would tick
// once more on the victor, who must end with his 5000 hit points untouched.
test('with the last foe the fight is over: no round ends, and no poison ticks', () => {
  const poison = { 1: { does: [[6, 0, 0, 9999]] } };
  const field = stand({ 1: { curHp: 5000 }, 101: { curHp: 1 } }, poison, SKILLS);
  field.give(1, 1);
  // The array is filled from left to right, so run has finished the fight before the round and the
  // hit points are read.
  expect([field.run(), field.smallRound, field.hp(1)]).toEqual([true, 1, [5000]]);
});

// The burn ticks inside activeRoundComplete, which checks for a finish before it raises
// smallRound. The round therefore stays 1, and no moment for round 2 is logged.
test('who burns down at the end of a round fell in it', () => {
  const field = stand({ 1: {}, 101: {} }, { 1: { does: [[6, 0, 0, 10000]] } });
  field.give(101, 1);
  field.moments = [];
  expect([field.run(), field.smallRound]).toEqual([true, 1]);
  expect(field.moments.flatMap(m => (m.is === 'die' || m.is === 'round' ? [[m.is, m.round]] : []))).toEqual([['die', 1]]);
});

// Skipping a stunned fighter marks his turn as done but leaves his extra skill in place. In round
// 2 he first takes his normal turn, then goes straight on with the extra one, ahead of 101.
test('a stunned fighter is passed over, and what he gained before waits for him', () => {
  const field = stand({ 1: {}, 101: {} }, { 1: { round: 1, does: [[2, 1]] } }, SKILLS);
  field.at(1).skill.pushExtraSkill(1);
  field.give(1, 1);
  expect(casts(field, 5)).toEqual(['101 normal', 'round 2', '1 normal', '1 extra', '101 normal']);
});

// With 1e9 hit points nobody falls, so only the limits end this. Once a round has passed 300
// turns, extra skills are cleared and the round can close; the battle is lost when smallRound goes
// beyond maxSmallRound, here at 21.
test('two who answer each other for ever are parted', () => {
  const answer = { round: 99, does: [[8, 1, 10000, '2+1']] };
  const field = stand({ 1: { _hp: 1e9 }, 101: { _hp: 1e9 } }, { 1: answer, 2: { round: 0, does: [[11, 1, 0, 10000, 1]] } }, SKILLS);
  field.give(1, 1);
  field.give(101, 1);
  expect(field.run()).toBe(false);
  expect(field.smallRound).toBe(21);
});

test('a buff that stacks rises to its highest level and starts its rounds again', () => {
  // The place in the list is the buff's level, counted from 1, so levels 1 to 3 add 100, 200 and
  // 300 to an attack of 1000. The fourth gift finds the highest level reached and changes nothing.
  const level = (atk: number) => ({ ReplaceRule: 0, MaxAddTimes: 3, round: 2, does: [[1, 1, atk, atk, 1]] });
  const field = stand({ 1: {}, 101: {} }, { 1: [level(100), level(200), level(300)], 2: { DispelBufByFlag: [1], round: 0 } });
  const attacks = [1, 2, 3, 4].map(() => {
    field.give(1, 1);
    return field.at(1).attr.getAtk();
  });
  expect([attacks, field.at(1).buff.getBuffEntityList().length]).toEqual([[1100, 1200, 1300, 1300], 1]);
  // Buff 2 dispels by flag, and the whole stack goes at once: attack falls from 1300 to 1000, not
  // to 1200.
  field.give(1, 2);
  expect(field.at(1).attr.getAtk()).toBe(1000);
});

// Each row holds the rule, the levels in the order given, and the attack gained. The order
// matters: after levels 2 and 1, replace leaves 100 where upgrade keeps 200.
test.each([
  ['upgrade: the higher level stays', 1, [2, 1], 200],
  ['replace: the newer one stays', 2, [2, 1], 100],
  ['unique: the older one stays', 3, [1, 2], 100],
  ['no interaction: both', 4, [1, 2], 300],
])('%s', (_what, ReplaceRule, levels, gained) => {
  const level = (atk: number) => ({ ReplaceRule, does: [[1, 1, atk, atk, 1]] });
  const field = stand({ 1: {}, 101: {} }, { 1: [level(100), level(200)] });
  for (const at of levels) field.give(1, 1, 1, at);
  expect(field.at(1).attr.getAtk()).toBe(1000 + gained);
});

test('what follows a buff comes when it runs out, not when its bearer falls', () => {
  // The text 2+1 means buff 2 at level 1. Buff 1 has a single round, so the first endRound uses it
  // up and its end brings buff 2.
  const field = stand({ 1: {}, 2: {}, 101: {} }, { 1: { round: 1, endBuff: ['2+1'] }, 2: {} });
  field.give(1, 1);
  field.endRound();
  expect(
    field
      .at(1)
      .buff.getBuffEntityList()
      .map(buff => buff.getBuffID()),
  ).toEqual([2]);
});

test('who acts by the count of attacks counts turns and empty places', () => {
  const counted: number[] = [];
  readBattleTables();
  const team = (side: number, count: number) => Array.from({ length: count }, (_, i) => someone(rowsOf(pet)[i], i + 1, side, 50));
  const [boss] = team(SOLDIER_SIDE.ENEMY, 1);
  boss.atkMode = G_BATTLE_ATK_MODE_TAB.ATKCOUNT;
  const config = { battleType: G_BATTLE_TYPE_TAB.BattleZhenFaCopy, ourFightList: [team(SOLDIER_SIDE.OUR, 2)], enemyFightList: [[boss]] };
  const battle = new battlecore(config, 1, { addAtkCount: soldier => counted.push(soldier.getBattlePos()) });
  // The first step takes the field, the second begins the fight and counts the empty places, and
  // the last two are the heroes' turns.
  for (let i = 0; i < 4; i++) battle.step();
  expect(counted).toEqual(Array(6).fill(101)); // four places are empty, two heroes have struck
});

// ---- several teams ----

readBattleTables();
const [who] = rowsOf(pet);
/**
 * Both sides use the same pet, so the level alone decides who is stronger.
 */
const one = (side: number, level: number) => [someone(who, 2, side, level)];
/**
 * Every number is the level of a team of one. The type and the lengths of the two lists together
 * choose the mode in getBattleMode.
 */
const config = (battleType: number, ours: number[], enemies: number[]): battleconfig => ({
  battleType,
  ourFightList: ours.map(level => one(SOLDIER_SIDE.OUR, level)),
  enemyFightList: enemies.map(level => one(SOLDIER_SIDE.ENEMY, level)),
});
const { BattleLevel, BattleOnline, BattleBounty, BattleArtifact } = G_BATTLE_TYPE_TAB;

// Two wins of three exceed 1.5 and carry the online battle, while BattleLevel needs all three. In
// duels results has an entry for each duel: level 1 loses, then level 150 beats three foes, which
// makes four.
test.each<[string, battleconfig, boolean, boolean[]]>([
  ['team against team: most big rounds win an online battle', config(BattleOnline, [150, 1, 150], [1, 150, 1]), true, [true, false, true]],
  ['anywhere else all of them', config(BattleLevel, [150, 1, 150], [1, 150, 1]), false, [true, false, true]],
  ['one team against several goes on while it wins', config(BattleArtifact, [150], [1, 1, 1]), true, [true, true, true]],
  ['and no longer', config(BattleArtifact, [50], [1, 150, 1]), false, [true, false]],
  ['duels: the winner stays', config(BattleBounty, [1, 150], [10, 10, 10]), true, [false, true, true, true]],
  ['nobody to fight is a victory', config(BattleLevel, [1], []), true, [true]],
])('%s', (_what, sides, won, results) => {
  readBattleTables();
  const battle = new battlecore(sides, 1);
  expect([battle.run(), battle.results]).toEqual([won, results]);
});

test('survivors keep what they had, and their turn', () => {
  readBattleTables();
  const sides = config(BattleArtifact, [150], [1, 1]);
  const pair = [...one(SOLDIER_SIDE.OUR, 150), someone(who, 3, SOLDIER_SIDE.OUR, 150)];
  const battle = new battlecore({ ...sides, ourFightList: [pair] }, 1);
  // bigRound rises as soon as the first wave is beaten, before the next one takes the field, so
  // state can be read on both sides of that step.
  while (!battle.bigRound) battle.step();
  const state = () => battle.soldierList.filter(({ side }) => side === SOLDIER_SIDE.OUR).map(hero => [hero.getCurHp(), hero.getEnergy(), hero.isTurnComplete]);
  const before = state();
  battle.step();
  expect(state()).toEqual(before);
  // The second hero must still be waiting for his turn; had both acted, takeField would have reset
  // their flags and the comparison would fail.
  expect(before.map(([, , hasHadTurn]) => hasHadTurn)).toEqual([true, false]);
});

test('when all survivors have had their turn, they begin the next wave', () => {
  readBattleTables();
  const battle = new battlecore(config(BattleArtifact, [150], [1, 150]), 1);
  while (!battle.bigRound) battle.step();
  // Entry 0 is the round 1 logged on taking the field, entry 1 the first cast. Without the reset
  // of his finished turn, the hero would have to let foe 102 strike first.
  expect(casts(battle, 3)[1]).toBe('2 normal');
});

// ---- whole fights ----

const plain = (moments: readonly Moment[]) =>
  moments.flatMap(m => (m.is === 'hp' ? [`${m.soldier.getBattlePos()}:${m.dg}:${m.curHp}`] : m.is === 'die' ? [`${m.soldier.getBattlePos()} falls`] : []));

test('the same seed gives the same fight, written down or not', () => {
  const fight = (seed: number, isWatched = true) => {
    const battle = new battlecore(someBattle(seed), seed);
    // While moments is undefined, the optional call skips its arguments too. A dice roll among
    // them would make watched and unwatched fights differ, which this test would show.
    if (isWatched) battle.moments = [];
    battle.run();
    return { battle, told: plain(battle.moments ?? []) };
  };
  for (let seed = 1; seed <= 30; seed++) {
    const { battle, told } = fight(seed);
    expect(fight(seed).told).toEqual(told);
    const unseen = fight(seed, false).battle;
    expect([unseen.won, unseen.smallRound, unseen.soldierList.map(soldier => soldier.getCurHp())]).toEqual([
      battle.won,
      battle.smallRound,
      battle.soldierList.map(soldier => soldier.getCurHp()),
    ]);
  }
});

test('ten thousand fights between anybody and anybody end in time, and all their numbers are sound', () => {
  // Faults are gathered instead of stopping at the first, and each carries its seed, so that a
  // failing fight can be played again.
  const wrong: string[] = [];
  for (let seed = 1; seed <= 10_000; seed++) {
    const battle = new battlecore(someBattle(seed, 1 + (seed % 6)), seed);
    battle.moments = [];
    battle.run();
    if (battle.smallRound > 21) wrong.push(`${seed}: round ${battle.smallRound}`);
    for (const m of battle.moments) {
      const isSound = m.is === 'hp' ? Number.isFinite(m.dg) && m.curHp >= 0 && m.curHp <= m.hp : m.is === 'energy' ? m.energy >= 0 && m.energy <= 4 : true;
      if (!isSound) wrong.push(`${seed}: ${plain([m])}`);
    }
    // The condition is negated as a whole so that NaN is caught as well: each comparison with it
    // is false. The upper bound also rules out Infinity.
    for (const soldier of battle.soldierList)
      if (!(soldier.getCurHp() >= 0 && soldier.getCurHp() < 1e12)) wrong.push(`${seed}: ${soldier.getCurHp()} hit points`);
  }
  expect(wrong.slice(0, 5)).toEqual([]);
});
