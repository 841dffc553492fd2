/*
 * Tests what a player builds up over weeks: formations and their peaks, the Core with its
 * Currents, Maxims and the Portrait Hall. `enter` opens a fresh game on a fixed Monday for a
 * prepared account, `mid` or `full`, whose holdings the expected numbers start from. Requests go
 * through `ask`, and `game.step` changes bag or level directly to reach an edge. After each
 * request the tests look at the bag as well as the feature's own state, so that a cost can't go
 * missing or be taken twice.
 */
import { expect, test } from 'vitest';
import dantianget from '../../content/tables/dantianget';
import petchallenge from '../../content/tables/petchallenge';
import tanbaomapentry from '../../content/tables/tanbaomapentry';
import { type Answer, errorOf, testClock, testGame, visit } from '../../tests/support/testclient';
import { vipOf } from '../shared/allowances';
import { addHero, handOver, newHero, removeHero } from '../shared/heroes';
import { countOf, give, take } from '../shared/holdings';
import { rowsOf } from '../shared/tables';

const [METAL, FIRE, FLAG, TEA, RUSH_SLIP, FLASK, PIGMENT] = [40611, 40614, 40616, 40531, 40551, 40703, 41001];
/**
 * Months count from 0, so this is 5 January. The day of the week matters, because peaks open on
 * certain days.
 */
const MONDAY = new Date(2026, 0, 5, 12).getTime();
/**
 * Takes the body of the last answer, whatever its name, so it suits requests that send other
 * updates first.
 */
const reply = (answers: Answer[]) => answers.at(-1)![1] as { status: number; battleResult: number; dropData: { objectID: number; objectCount: number }[] };

async function enter(account: string) {
  const clock = testClock(MONDAY);
  const game = await testGame(clock);
  return { clock, game, ...(await visit(account, game)) };
}

test('a formation takes what the bag holds, and rises when all five elements are full', async () => {
  const { p, ask, game } = await enter('mid');
  // Read anew at each call, because the formation has no usable state before it is activated.
  const array = () => p.my.ZhenFa.arrays[8];
  expect(errorOf(ask('ZhenFa', 'upgrade', 8, 1))).toBe('array_not_active');
  ask('ZhenFa', 'active', 8);
  expect(countOf(p, FLAG)).toBe(100 - 16);
  expect(errorOf(ask('ZhenFa', 'active', 8))).toBe('array_active_already');

  // Leaves 5 of the 100, too few to fill the fourth element.
  game.step(() => take(p, { [FIRE]: 95 }));
  ask('ZhenFa', 'onkeyUpgrade', 8);
  const [need] = array().elements;
  // Four elements are full and the fourth has taken the 5 that were there. One that isn't full is
  // enough to keep the level at 0.
  expect(array()).toMatchObject({ level: 0, elements: [need, need, need, 5, need] });
  expect(errorOf(ask('ZhenFa', 'upgrade', 8, 1))).toBe('item_not_enough');
  game.step(() => give(p, { [FIRE]: need }));
  // Elements count from 1, so 4 is the entry at index 3 that stopped at 5.
  ask('ZhenFa', 'upgrade', 8, 4);
  expect(array()).toMatchObject({ level: 1, elements: [0, 0, 0, 0, 0] });
  // The fourth element lacked only `need` - 5, so 5 of the new `need` stay in the bag: a full
  // element takes no more than it lacks.
  expect([countOf(p, METAL), countOf(p, FIRE)]).toEqual([100 - need, 5]);
});

test('of teams that fight together only one carries a formation', async () => {
  const { p, ask } = await enter('mid');
  // the hunt has a team for each place on its map
  const afterHunt = 60 + rowsOf(tanbaomapentry).length;
  for (const slot of [60, 2, afterHunt - 1]) ask('ZhenFa', 'formation', 1, slot);
  // Slots from 60 up belong to the hunt, whose teams fight together: giving the formation to the
  // last of them takes it from slot 60. Slot 2 isn't part of that group and keeps its own.
  expect([1, 2, 60, afterHunt - 1].map(slot => p.my.ZhenFa.slots[slot].arrayID)).toEqual([1, 1, 0, 1]);
  // The nearest numbers outside the range: slots start at 1 and end just before `afterHunt`.
  for (const slot of [0, afterHunt]) expect(errorOf(ask('ZhenFa', 'formation', 1, slot))).toBe('common_game_praram');
});

test('a peak is climbed in order, on its days, with the attempts of the day', async () => {
  const { p, ask, clock } = await enter('mid');
  const fight = (map: number, difficulty: number) => ask('ZhenFaCopy', 'challenge', 0, {}, {}, map, difficulty);
  // Peak 3 is closed on a Monday. On peak 1, stage 3 would skip stage 2, and stage 2 can't be
  // swept before it has been won. None of these refusals costs an attempt.
  expect([fight(3, 2), fight(1, 3), ask('ZhenFaCopy', 'sweeps', 1, 2)].map(errorOf)).toEqual([
    'daily_copy_open_time',
    'insufficient_conditions',
    'insufficient_conditions',
  ]);
  expect(reply(fight(1, 2)).dropData).toEqual([
    { objectID: METAL, objectCount: 78 },
    { objectID: FLAG, objectCount: 2 },
  ]);
  // With stage 2 won, stage 3 is next in order, and now the level is what stops it.
  expect(errorOf(fight(1, 3))).toBe('role_common_level');
  ask('ZhenFaCopy', 'sweeps', 1, 1);
  // The victory and the sweep were the two attempts of the day.
  expect(errorOf(ask('ZhenFaCopy', 'sweeps', 1, 1))).toBe('peak_no_attempts');

  const { diamond } = p.my.Player;
  const most = vipOf(p).zhenfaMapdataBuyTimes;
  for (let i = 0; i < most; i++) ask('ZhenFaCopy', 'buySweepsCount', 1);
  expect(errorOf(ask('ZhenFaCopy', 'buySweepsCount', 1))).toBe('peak_bought_out');
  // Each purchase costs 50 diamonds and adds one attempt.
  expect([p.my.Player.diamond, p.my.ZhenFaCopy[1].challenges]).toEqual([diamond - 50 * most, most]);
  clock.time += 24 * 3600_000;
  ask('ZhenFaCopy', 'query');
  // The new day adds two attempts to the unused bought ones and opens the purchases again.
  expect(p.my.ZhenFaCopy[1]).toMatchObject({ stageID: 2, challenges: 2 + most, buyNum: 0 });
  // It is Tuesday and peak 1 is closed. Stage 3 was refused for the level yesterday and is refused
  // for the day now, so the day is checked first.
  expect([fight(1, 3), ask('ZhenFaCopy', 'sweeps', 1, 1)].map(errorOf)).toEqual(['daily_copy_open_time', 'daily_copy_open_time']);
});

test('beyond the table a peak pays more, and a hopeless win is none', async () => {
  const { p, ask, game } = await enter('mid');
  game.step(() => {
    // Level and progress are set together, so that neither the level nor the order of stages gets
    // in the way.
    p.my.Player.level = 160;
    p.my.ZhenFaCopy[1].stageID = 15;
  });
  expect(reply(ask('ZhenFaCopy', 'sweeps', 1, 15)).dropData[0].objectCount).toBe(113);
  expect(reply(ask('ZhenFaCopy', 'challenge', 0, {}, {}, 1, 16)).battleResult).toBe(0);
  // Of two attempts the sweep took one. The lost fight took none and left the stage where it was.
  expect(p.my.ZhenFaCopy[1]).toMatchObject({ stageID: 15, challenges: 1 });
});

test("the Core's points come by the table, also while the game is closed", async () => {
  const { p, ask, clock, game, leave } = await enter('mid');
  // The seconds to wait for each of the first four points.
  const [first, second, third, fourth] = dantianget.rows.map(({ Time }) => Time!);
  const backpack = () => p.my.DanTian.backpack;
  expect(errorOf(ask('DanTian', 'callAlloc', 1, 1, 1))).toBe('role_common_level');
  game.step(() => Object.assign(p.my.Player, { level: 75 }));
  ask('DanTian', 'callSync', ['backpack']);
  const start = p.now;
  // The first sync at a sufficient level starts the wait; no point is given for the time before.
  expect(backpack()).toEqual({ remain: 0, total: 0, next: start + first });

  leave();
  // One second short of the third point, to show that the waits add up exactly and that a point
  // doesn't come early.
  clock.time += 1000 * (first + second + third - 1);
  const back = await visit('mid', game);
  expect(backpack()).toEqual({ remain: 2, total: 2, next: p.now + 1 });
  back.ask('DanTian', 'callSpeed', 50);
  // Though 50 are offered, one slip is used. It shortens the wait by 600 seconds: 1 finishes the
  // third point, and the other 599 go towards the fourth.
  expect([countOf(p, RUSH_SLIP), backpack().total, backpack().next]).toEqual([99, 3, p.now + 1 + fourth - 600]);

  // 200 days, long enough to run through the whole table; the total then stops at 150.
  clock.time += 1000 * 200 * 24 * 3600;
  expect(errorOf(back.ask('DanTian', 'callSpeed', 1))).toBe('core_all_points');
  back.ask('DanTian', 'callSync', ['backpack']);
  expect(backpack()).toMatchObject({ remain: 150, total: 150 });
});

test('Currents go only where they fit, and none is made or lost by setting them', async () => {
  const { p, ask } = await enter('full');
  const set = (ids: number[]) => errorOf(ask('DanTian', 'callModifyGangqi', 1, 1, ids));
  // Counts the bag only; Currents set into the Core aren't in it.
  const counts = () => [230103, 230104, 230105].map(id => countOf(p, id));
  expect(counts()).toEqual([8, 6, 4]);
  // In order: the two don't fit together, the second kind doesn't belong in this place, and there
  // are only 4 of the 5 wanted. None of them may change what is set.
  expect([set([230101, 230105]), set([230205]), set(Array(5).fill(230105))]).toEqual([
    'dantian_gangqi_not_enough_space',
    'common_game_praram',
    'item_not_enough',
  ]);
  // An allotted cell can't be taken back while a Current lies in it.
  expect(errorOf(ask('DanTian', 'callAlloc', 1, 1, -1))).toBe('core_cell_in_use');
  set([230104, 230105, 230105]);
  // The old set returns to the bag before the new one leaves it. One 230103 comes back (8 to 9),
  // one 230104 comes back and one goes in (still 6), and two 230105 go in (4 to 2).
  expect(counts()).toEqual([9, 6, 2]);
  expect(errorOf(ask('DanTian', 'callAlloc', 1, 1, -1))).toBeUndefined();
});

test.each([
  [1, 0.4],
  [2, 0.8],
  [3, 1],
])('five Currents of level %i merge with a chance of %f, and a failure costs one', async (level, chance) => {
  const { p, ask, game } = await enter('full');
  const [id, tries] = [230100 + level, 500];
  // Enough even if every try succeeds, so no try fails for want of Currents.
  game.step(() => give(p, { [id]: 5 * tries }));
  const [spare, better] = [countOf(p, id), countOf(p, id + 1)];
  let merged = 0;
  // The request names the Current to be made, one level above those it uses. `status` is 1 for a
  // success and 0 for a failure, so the sum counts the merges.
  for (let i = 0; i < tries; i++) merged += reply(ask('DanTian', 'callGangqiLevelUp', id + 1)).status;
  expect(Math.abs(merged / tries - chance)).toBeLessThan(0.05);
  // A failure costs 1 and a merge 5, which is one per try and 4 more per merge. With 200 merges in
  // 500 tries, 500 + 800 = 1300 are gone.
  expect([countOf(p, id), countOf(p, id + 1)]).toEqual([spare - tries - 4 * merged, better + merged]);
});

test('a flask holds one Current of level 1, of any element', async () => {
  const { ask } = await enter('full');
  const drops = [1, 2, 3, 4].flatMap(() => reply(ask('Item', 'openBox', FLASK, 10, 0)).dropData);
  expect(drops.reduce((sum, drop) => sum + drop.objectCount, 0)).toBe(40);
  // `sort` compares as text, which gives the order of the numbers here because the IDs are equally
  // long.
  expect([...new Set(drops.map(drop => drop.objectID))].sort()).toEqual([230101, 230201, 230301, 230401, 230501]);
});

test('the last level of a Point uses up a spare Purple Maxim, whose Tea comes back', async () => {
  const { p, ask } = await enter('full');
  const held = () => p.my.HeartLaw.held;
  // The bag keys its Maxims by their own ID, so the prototype has to be looked up; the account
  // must hold one of each kind asked for.
  const idOf = (protoID: number) => Object.values(held()).find(maxim => maxim.protoID === protoID)!.heartID;
  const [worn, purple, blue] = [190702, 190401, 190301].map(idOf);
  const ponder = (id: number, point: number, ...materials: number[]) => ask('HeartLaw', 'insight', id, point, materials.map(String));
  // Point 5 is already full. Point 1 needs a spare Purple Maxim, so nothing and a blue one are
  // both refused, and a step that needs no Maxim refuses one that is offered.
  expect([ponder(worn, 5, purple), ponder(worn, 1), ponder(worn, 1, blue), ponder(purple, 1, blue)].map(errorOf)).toEqual([
    'highest_level',
    ...Array(3).fill('maxim_materials'),
  ]);

  // Puts Tea into the spare one first, so there is something to give back when it is used up.
  ponder(purple, 1);
  const spent = 9999 - countOf(p, TEA);
  expect(reply(ponder(worn, 1, purple)).dropData[0]).toEqual({ objectID: TEA, objectCount: spent });
  expect([held()[worn].point[1], held()[purple]]).toEqual([10, undefined]);
});

test('a Maxim goes to the successor of its hero, and stays when he leaves', async () => {
  const { p, game } = await enter('full');
  // The same object is kept while its owner changes, so the line inside the step can read the new
  // owner from it.
  const maxim = p.my.HeartLaw.held[1];
  game.step(() => {
    const next = addHero(p, newHero(p, p.my.Pet.heroes[maxim.owner].id, 8));
    handOver(p, maxim.owner, next);
    // Checked before the removal: the Maxim must have moved to the successor, or the 0 at the end
    // would prove nothing about his leaving.
    expect(maxim.owner).toBe(next);
    removeHero(p, next);
  });
  // Owner 0 means that no hero wears it; the Maxim itself remains.
  expect(p.my.HeartLaw.held[1].owner).toBe(0);
});

test('the Portrait Hall paints only heroes of the album', async () => {
  const { p, ask, game } = await enter('full');
  const { lockPetID: hero = 0 } = petchallenge.rows[0];
  // Succeeds while the hero is in the album, which also makes sure that `indexOf` below finds him.
  expect(reply(ask('GodWill', 'challenge', hero)).dropData).toEqual([{ objectID: hero + 10000, objectCount: 10 }]);
  game.step(() => p.my.Pet.album.splice(p.my.Pet.album.indexOf(hero), 1));
  expect(errorOf(ask('GodWill', 'challenge', hero))).toBe('hero_not_met');
  // The one painting cost 5 and the refused one nothing.
  expect(countOf(p, PIGMENT)).toBe(9999 - 5);
});
