// What client and server agree on in the Gauntlet, the Grand Meet and the Rankings.
import { blankEntry, placeOf, slotsOf, teamOf } from './lineups';

/** Fights a day that cost nothing, in the Arena before privileges. */
export const FREE_FIGHTS = { ARENA: 5, GAUNTLET: 5 } as const;
/** The Honour of a fight in the Arena. */
export const ARENA_HONOUR = { won: 100, lost: 20 } as const;

/** Kinds of rows in table breakpvp. */
export const GAUNTLET_PAY = { BOX: 1, RANK: 2 } as const;
/** New lists of opponents a day that cost nothing. */
export const GAUNTLET_FREE_REFRESHES = 1;

/** The score with which everybody begins a week in the Grand Meet. */
export const MEET_START = 1000;
/** What a challenger's victory in the Grand Meet adds to his score, and what a defeat takes. */
export const MEET_POINTS = { won: 20, lost: 10 } as const;
/** Kinds of rows in table serverpvp. */
export const MEET_PAY = { NIGHT: 1, SEASON: 2 } as const;
export const payOfScore = <R extends { type: number; score_min: number; score_max: number }>(rows: readonly R[], kind: number, score: number): R | undefined =>
  rows.findLast(({ type, score_min, score_max }) => type === kind && score_min <= score && score <= score_max);

export const MEET_TEAMS = [1, 2, 3] as const;
export const MEET_SLOTS: readonly number[] = MEET_TEAMS.flatMap(slotsOf);
/** The period, in seconds, in which a score yields its Ribbons: 40 an hour at the 1,000 points that everybody begins with. */
export const RIBBON_PERIOD = 9000;
export const ribbonYield = (score: number): number => Math.floor(score / 10);

/** The score that opens a slot. cellOf reads a tunable: six scores, one for each place of a team. */
export const scoreForSlot = (slot: number, cellOf: (name: `serverpvp_team${1 | 2 | 3}_open_score`) => string | undefined): number =>
  Number(cellOf(`serverpvp_team${MEET_TEAMS[teamOf(slot) - 1]}_open_score`)?.split(';')[placeOf(slot) - 1]) || 0;

/** The slots that are open from the start. */
const FIRST_SLOTS = [1, 7, 8, 13, 14, 15];
/** The default line-up of a player who has never made one: his team of six, by server id, dealt to three teams. */
export const firstLineUp = (team: readonly number[]) =>
  Object.fromEntries(MEET_SLOTS.map(slot => [slot, { ...blankEntry(slot), petID: team[FIRST_SLOTS.indexOf(slot)] ?? 0 }]));

export const hasThreeTeams = (lineUp: Readonly<Record<string, { petID: number } | undefined>>): boolean =>
  MEET_TEAMS.every(team => slotsOf(team).some(slot => lineUp[slot]?.petID));

export const LIKES_A_DAY = 3;
/** The Calling Cards for a like. */
export const LIKE_PAYS = 2;
/** The three boards of the Rankings. */
export const BOARD = { POWER: 1, LEVEL: 2, LIKES: 3 } as const;
