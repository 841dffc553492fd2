/*
 * Runs the theme week as four events that share one number: the score in the summon's state.
 * `drawLimited` takes tickets, raises that score and hands out the lots, while the two rankings
 * look the score up and keep no copy. Tasks go their own way: deeds are recorded through the
 * shared `list`, and `takeThemeAward` claims from the same list. Each request first gets its run
 * by calling the event type with the player and the id that the client sent.
 */
import { POINTS_A_DRAW } from '../../content/events/fair';
import { airTheRooms, type ThemeTaskRow } from '../../content/events/ladders';
import { allRoads, meetTheBoat, ourRoad } from '../../content/events/theme';
import type { ThemeRank } from '../../content/protocol/ThemeAct';
import { constants } from '../../src/rules/constants';
import { EVENT, type EventType } from '../../src/rules/events';
import { isNeighbour } from '../../src/rules/neighbours';
import { type Player, serverModule } from '../frame';
import { noTasks, taskList } from '../shared/claims';
import { eventBoard } from '../shared/eventranks';
import { eventType, type Run } from '../shared/events';
import { byPoints, drawLots, TICKETS_A_WEEK, takeTickets, timesOf } from '../shared/fair';

/** The draws that the tasks of the theme week pay for. */
const MORE_TICKETS = 20;

/**
 * The ready-made scores of 120 and 250 also show in both rankings, which read this state.
 */
const summon = eventType(EVENT.MEET_THE_BOAT, {
  rows: meetTheBoat,
  fresh: () => ({ score: 0 }),
  ready: { mid: (_p, { state }) => void (state.score = 120), full: (_p, { state }) => void (state.score = 250) },
});

/**
 * Recording deeds, preparing the full account, finding what is owed and claiming must all use this
 * one list, so that they agree on what a row asks.
 */
const list = taskList((row: ThemeTaskRow) => [row.condType, row.number]);
const tasks = eventType(EVENT.AIR_THE_ROOMS, {
  rows: airTheRooms,
  fresh: noTasks,
  // The client knows the tasks as `themeDB`; the save calls them `tasks`.
  record: (_p, { state }) => ({ themeDB: state.tasks }),
  deed: list.deed,
  ready: { full: (p, run) => list.deed(p, run, constants.T_BATTLE_CNT, 12, 0) },
  owed: list.owed,
});

/** Players are from here, and so is every other neighbour. The rest stand only in the ranking of all roads, as people of another server. */
const isFromHere = (id: number) => !isNeighbour(id) || id % 2 === 0;

/** A ranking of the theme week. Both count the same points. */
const ranking = (tp: EventType, rows: typeof ourRoad, letter: number, has?: (id: number) => boolean) =>
  eventType<object, ReturnType<typeof ourRoad>>(tp, {
    rows,
    // Empty on purpose, as the points belong to the summon. A player without a summon record ranks
    // with 0.
    fresh: () => ({}),
    ranks: { ...byPoints(letter, TICKETS_A_WEEK + MORE_TICKETS), name: 'far guests', has, score: p => summon.find(p)?.state.score ?? 0 },
  });
/**
 * Without `has`, the other ranking leaves nobody out: a neighbour with an even id stands in both,
 * one with an odd id only there.
 */
const local = ranking(EVENT.OUR_ROAD, ourRoad, 65, isFromHere);
const global = ranking(EVENT.ALL_ROADS, allRoads, 26);

function board(p: Player, run: Run): ThemeRank {
  const { rows, mine } = eventBoard(p, run);
  // JavaScript lists whole-number keys in ascending order, so this object loses the order of the
  // ranks; `rankArray` carries it.
  const hots = Object.fromEntries(
    rows.map(({ roleID, name, face, frame, lvl, score }) => [roleID, { name, face, frame, lvl, power: score, svrID: isFromHere(roleID) ? 0 : 2 }]),
  );
  return { rankType: run.id, rankArray: rows.map(row => row.roleID), hots, myRank: mine.rank, myScore: mine.score };
}

/** The theme week's summon, its tasks and its two rankings. */
serverModule('ThemeAct', {
  requests: {
    // One `times` sets the tickets, the points and the lots, so the three stay in step.
    drawLimited(p, actID, ten) {
      const { state, rows } = summon(p, actID);
      const times = timesOf(ten);
      takeTickets(p, times);
      state.score += POINTS_A_DRAW * times;
      p.push.ThemeAct.onDrawLimited({ dropData: drawLots(p, rows.lots, times) });
    },
    takeThemeAward: (p, actID, id) => p.push.ThemeAct.onTakeThemeAward(list.claim(p, tasks(p, actID), id)),
    getRank: (p, rankType) => p.push.ThemeAct.onGetRank(board(p, local(p, rankType))),
    getGlobalRank: (p, rankType) => p.push.ThemeAct.onGetGlobalRank(board(p, global(p, rankType))),
  },
});
