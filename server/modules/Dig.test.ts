/*
 * Plays the mine through its requests, with a clock that the tests move by hand. Each test starts
 * from a ready-made account set up by miner, writes into the save directly where a random roll
 * would be in the way, and then checks the answers, the goods and the seconds left in the
 * furnaces. Times are in seconds here; wait turns them into the milliseconds of the clock.
 */
import { expect, test } from 'vitest';
import type { Furnace } from '../../content/protocol/Dig';
import { FINDS, ORES, RUBBISH } from '../../content/world/mine';
import { PRIVILEGE_PACK_ID } from '../../src/rules/constants';
import { PACK_STATUS } from '../../src/rules/privileges';
import { errorOf, reply, testClock, testGame, visit } from '../../tests/support/testclient';
import { countOf, give } from '../shared/holdings';

const [PICKAXES, RUSH_SLIPS] = [40594, 40551];

/** mid: furnace 1 is done, 2 melts for an hour, 3 then for two. */
async function miner() {
  const clock = testClock();
  const { p, ask } = await visit('mid', await testGame(clock));
  // Seconds left by furnace id. A finished furnace shows 0, however long ago it was done.
  const ends = () => Object.fromEntries(p.my.Dig.furnaces.map(({ furnaceID, endTime }) => [furnaceID, Math.max(0, endTime - p.now)]));
  const put = (ore: number) => {
    // The ore is laid on the ground first, because put accepts only the id that is waiting there.
    p.my.Dig.dig.curOutputID = ore;
    return ask('Dig', 'put', ore);
  };
  return { p, ask, ends, put, wait: (seconds: number) => (clock.time += 1000 * seconds) };
}

test('pickaxes come back one in twelve minutes up to the cap, and gifts go beyond it', async () => {
  const { p, wait } = await miner();
  // The account starts with 42. At 720 seconds each, 1500 seconds bring two and leave 60 running.
  wait(1500);
  expect(countOf(p, PICKAXES)).toBe(44);
  give(p, { [PICKAXES]: 1 });
  wait(660); // the 60 seconds that had run still count
  expect(countOf(p, PICKAXES)).toBe(46);
  wait(86400);
  give(p, { [PICKAXES]: 30 });
  // Nothing grows back above the cap: 60 and the 30 given are still 90 a day later.
  wait(86400);
  expect(countOf(p, PICKAXES)).toBe(90);
});

test.each([
  ['rubbish', RUBBISH[0].id, 'sell'],
  ['a known find', FINDS[0].id, 'sell'],
  ['a new find', FINDS[4].id, 'collect'],
  ['a wedge', ORES[0].wedge, 'takeReward'],
] as const)('%s can only be dealt with in one way, and once', async (_, id, way) => {
  for (const request of ['sell', 'collect', 'takeReward', 'put', 'dig'] as const) {
    // Each request gets a new account, since the one that is accepted uses up the find.
    const { p, ask } = await miner();
    Object.assign(p.my.Dig.dig, { curOutputID: id, curOutputNum: 1 });
    const answers = request === 'dig' ? ask('Dig', 'dig') : ask('Dig', request, id);
    const refusal = request === 'dig' ? 'mine_find_waiting' : 'common_game_praram';
    expect(errorOf(answers), request).toBe(request === way ? undefined : refusal);
    if (request === way) expect(errorOf(ask('Dig', way, id))).toBe('common_game_praram');
  }
});

test('ores melt one after the other, may swap their turns, and are hurried with no more slips than they need', async () => {
  const { p, ask, ends, put } = await miner();
  put(ORES[0].id);
  // The new ore takes 1800 seconds and queues behind furnace 3: 10800 + 1800 = 12600.
  expect(ends()).toEqual({ 1: 0, 2: 3600, 3: 10800, 4: 12600 });
  expect(errorOf(put(ORES[0].id))).toBe('furnace_none_free');
  expect(errorOf(ask('Dig', 'complSmelt', 2))).toBe('insufficient_conditions');
  expect(errorOf(ask('Dig', 'changePosition', 3, 2))).toBe('common_game_praram');
  ask('Dig', 'changePosition', 4, 3);
  // The short ore now follows furnace 2, 3600 + 1800 = 5400, and the long one comes after it, 5400
  // + 7200 = 12600.
  expect(ends()).toEqual({ 1: 0, 2: 3600, 3: 12600, 4: 5400 });
  ask('Dig', 'accelSmelt', 2, 1);
  // Of the 50 slips offered only three are used, as 1800 seconds are left and a slip is worth 600.
  ask('Dig', 'accelSmelt', 4, 50);
  expect(ends()).toEqual({ 1: 0, 2: 3000, 3: 10200, 4: 0 });
  expect(countOf(p, RUSH_SLIPS)).toBe(96);
  expect(errorOf(ask('Dig', 'complSmelt', 4))).toBeUndefined();
  expect(errorOf(ask('Dig', 'complSmelt', 4))).toBe('furnace_empty');
});

test('an ore outlasts the privilege of its furnace, which is locked once it is empty', async () => {
  const { p, ask, put, wait } = await miner();
  p.my.Privilege[PRIVILEGE_PACK_ID.SMELTER] = { status: PACK_STATUS.TIMED, expireTime: p.now + 3600, dailyReward: 0 };
  put(ORES[0].id);
  // This second ore lands in furnace 5, which is open only through the privilege.
  put(ORES[0].id);
  wait(86400);
  const furnaces = reply<Furnace[]>(ask('Dig', 'complSmelt', 5), 'onUpdateFurnaceDB');
  expect(furnaces.map(({ islock }) => !!islock)).toEqual([false, false, false, false, true, true, true, true]);
  ask('Dig', 'complSmelt', 1);
  expect([put(ORES[0].id), put(ORES[0].id)].map(errorOf)).toEqual([undefined, 'furnace_none_free']);
});

test('the first four young ores each hold a weapon; later ones seldom do', async () => {
  const { p, ask } = await miner();
  const weapons = () => Object.keys(p.my.ShenBing.weapons).length;
  const before = weapons();
  for (let i = 0; i < 4; i++) ask('Dig', 'openIron', ORES[0].id, 1);
  expect(weapons()).toBe(before + 4);
  for (let i = 0; i < 96; i++) ask('Dig', 'openIron', ORES[0].id, 1);
  // Later ores are rolled, so this is a loose bound: fewer than 20 weapons in 96 ores.
  expect(weapons()).toBeLessThan(before + 24);
  expect(errorOf(ask('Dig', 'openIron', ORES[0].id, 1))).toBe('item_not_enough');
});
