// Somebody who has finished the game, and goes on playing.
import { beforeEach, expect, test } from 'vitest';
import { kitchenDuty } from '../content/events/holiday';
import { airTheRooms, feedTheCrew } from '../content/events/ladders';
import activitymission from '../content/tables/activitymission';
import pet from '../content/tables/pet';
import { mostOf } from '../content/world/deeds';
import { constants as K } from '../src/rules/constants';
import { enhanceCap } from '../src/rules/gear';
import { expToNext, TOP_LEVEL } from '../src/rules/pacing';
import { finishGame } from '../tests/support/done';
import { DAY_MS, testClock, testGame, type Visitor, visit } from '../tests/support/testclient';
import type { Game } from './core/game';
import { give } from './shared/holdings';
import { rowsOf } from './shared/tables';
import { OPEN, READY } from './shared/tasks';

let clock: ReturnType<typeof testClock>;
let game: Game;
let me: Visitor;
// Each test starts from its own game and clock, so days that pass or goods given in one test leave
// the others alone. finishGame runs before the visit, so the player comes into a game that is
// already finished.
beforeEach(async () => {
  clock = testClock();
  game = await testGame(clock);
  finishGame(game);
  me = await visit('full', game);
});

test('every task of his day can be done', () => {
  const { ask, p } = me;
  const { data } = p.my.ActivityMission;
  game.step(() => {
    // Every task goes back to open with a count of 0, so only the deeds below can make it READY.
    for (const id in data) data[id] = { v: 0, s: OPEN };
    // what is endless anyway
    p.did(K.T_PET_ALL_CALL_CNT, 30);
    p.did(K.T_BOUNTY_CNT, 2);
  });
  ask('Tower', 'sweeps', 1);
  ask('Cruise', 'cruise', 10);
  ask('Friend', 'oneKeySendRecv');
  ask('Arena', 'getArenaData');
  // The opponent is read from the list again before each fight, in case the fight before has
  // changed it.
  for (let fights = 0; fights < 3; fights++) ask('Arena', 'challenge', p.my.Arena.below[0], '', 1);
  // Comparing what is left over with an empty list makes a failure print the ids and states of the
  // tasks that were missed.
  expect(Object.entries(data).filter(([, { s }]) => s !== READY)).toEqual([]);
});

test('tasks that come back ask for what never ends', () => {
  // Gathers the kinds of deed a player at the top level is still asked for: the daily tasks whose
  // range ends at that level, and the tasks of three events.
  const kinds = [
    ...rowsOf(activitymission)
      .filter(({ levelMax }) => levelMax === TOP_LEVEL)
      .map(({ condType }) => condType),
    ...Object.values(feedTheCrew(TOP_LEVEL, 0).cases).map(({ type }) => type),
    ...Object.values(airTheRooms(TOP_LEVEL, 0).cases).map(({ condType }) => condType),
    ...Object.values(kitchenDuty(TOP_LEVEL, 0).cases).map(({ mssionDescID }) => mssionDescID),
  ];
  // A kind with an entry in mostOf has a limit, and a player who has reached it could not do the
  // task again.
  expect(kinds.filter(kind => mostOf[kind])).toEqual([]);
});

test('a task for gear that is at its cap counts as done, and no letter brings what he left of it', async () => {
  const { p } = await visit('ann', game);
  // Moving the clock is not enough by itself: the tick lets the game act on the new day.
  const nightfall = () => {
    clock.time += DAY_MS;
    game.tick();
  };
  game.step(() => {
    p.my.Player.level = 60;
    // The cap is worked out for the same level 60 that the line above sets, so no piece has room
    // left.
    for (const piece of Object.values(p.my.Equip)) piece.enhance = enhanceCap(60);
  });
  nightfall();
  // The first night brings the list this checks, where the gear task must be READY without any
  // deed. The second night ends that day with the task unclaimed.
  expect(Object.values(p.my.ActivityMission.data).filter(({ s }) => s === READY)).toHaveLength(1);
  nightfall();
  expect(p.my.AwardCenter.mails.filter(({ awardFrom }) => awardFrom === 24)).toEqual([]);
});

test('his experience ends with the levels, also where it had grown on', () => {
  const { p } = me;
  game.step(() => give(p, { [K.ITEM_EXP]: 1_000_000 }));
  expect([p.my.Player.level, p.my.Player.exp]).toEqual([TOP_LEVEL, expToNext(TOP_LEVEL - 1)]);
});

test('who has met everybody has a full handbook', () => {
  expect(rowsOf(pet).filter(({ ID, isInPetList }) => isInPetList && !me.p.my.Pet.album.includes(ID))).toEqual([]);
});
