// Daily tasks, achievements and ranks of fame: the tables' rows together with how far the player is.
import type { TaskState } from '../../../content/protocol/ActivityAchieve';
import { intToString } from '../../foundation/amounts';
import { clientdb, type RowOf, rowsOf } from '../../foundation/clientdb';
import { missionOf } from '../../foundation/missions';
import { petmanager } from '../../heroes/petmanager';
import { playerdata } from '../../main/player/playerdata';
import { levelmanager } from '../../main/stages/levelmanager';
import { towermanager } from '../../modes/pve/tower/towermanager';
import { constants } from '../../rules/constants';
import { TASK } from '../../rules/tasks';
import { type Added, activitymamanager, addToStore } from '../activitymamanager';

export type TaskRow = RowOf<'activitymission'> | RowOf<'activityachieve'>;
/**
 * One row of a table with the player's record for it. The record is absent when the player's data
 * has none, and sorting then treats the row as open.
 */
export interface TaskEntry {
  row: TaskRow;
  recorder?: TaskState;
}
interface Band {
  levelMin: number;
  levelMax: number;
}
/**
 * Both ends of the band count: a band of 10 to 19 holds level 19, but not 20.
 */
const holds = (level: number) => (row: Band) => row.levelMin <= level && row.levelMax >= level;

/** The sort order of task states: claimable first, taken last. */
const RANK = { [TASK.READY]: 0, [TASK.OPEN]: 1, [TASK.TAKEN]: 2 } as Readonly<Record<number, number>>;
/**
 * Sorts the given array in place, so callers pass a fresh one made by map. Equal states fall back
 * to the ID: open 3, taken 1 and claimable 7 come out as 7, 3, 1.
 */
const sorted = (entries: TaskEntry[]): TaskEntry[] => {
  const rank = ({ recorder }: TaskEntry) => RANK[recorder?.s ?? TASK.OPEN]!;
  return entries.sort((a, b) => rank(a) - rank(b) || a.row.ID - b.row.ID);
};

// ---- daily tasks ----

const missionDB = () => activitymamanager.instance.missionDB;

export function missions(): TaskEntry[] {
  // The band is chosen by the level kept in the mission data. Without that data the level is 0,
  // which fits just the bands that start at 0 or below.
  const { level = 0, data = {} } = missionDB();
  return sorted(
    rowsOf('activitymission')
      .filter(holds(level))
      .map(row => ({ row, recorder: data[row.ID] })),
  );
}

export interface MissionBox {
  row: RowOf<'activitymissionscore'>;
  isReached: boolean;
  isTaken: boolean;
}
/** The chests that the day's points open, in their order. */
export function boxes(): MissionBox[] {
  const { level = 0, score = 0, box = [] } = missionDB();
  // filter makes a new array, so the sort leaves the table's own order alone. An equal score
  // counts as reached: 60 points reach chests at 30 and 60, but not one at 90.
  return rowsOf('activitymissionscore')
    .filter(holds(level))
    .sort((a, b) => a.index - b.index)
    .map(row => ({ row, isReached: row.score <= score, isTaken: box.includes(row.ID) }));
}

export function hasMissionReward(): boolean {
  const { data = {} } = missionDB();
  const today = holds(playerdata.instance.getRoleVo().daily_level ?? 0);
  // One reached chest that is not taken is enough; the task rows are searched for a claimable
  // state just when no chest waits.
  return boxes().some(({ isReached, isTaken }) => isReached && !isTaken) || rowsOf('activitymission').some(row => today(row) && data[row.ID]?.s === TASK.READY);
}

// ---- achievements ----

const achieveDB = () => activitymamanager.instance.achieveDB;
/**
 * The seriesPos values that isShown looks for: 1 starts a series, 3 ends it.
 */
const [FIRST, LAST] = [1, 3];

/** The current achievement of each series; of a finished series, the last. */
export function achievements(): TaskEntry[] {
  const { data = {}, completed = [] } = achieveDB();
  const isDone = (id: number) => completed.includes(id);
  // A finished row shows just at the end of its series, an unfinished one when it starts the
  // series, has no predecessor, or its predecessor is done. In a series 11, 12, 13 with 11 done,
  // 12 alone is shown; with all done, 13 alone.
  const isShown = ({ ID, seriesPos, lastID }: RowOf<'activityachieve'>) => (isDone(ID) ? seriesPos === LAST : seriesPos === FIRST || !lastID || isDone(lastID));
  // A completed row gets the state TAKEN here whatever its record says, and keeps its stored
  // amount, or 0 without a record, so that sorted puts it last.
  return sorted(
    rowsOf('activityachieve')
      .filter(row => (row.needLevel ?? 0) <= playerdata.instance.getLevel() && isShown(row))
      .map(row => ({ row, recorder: isDone(row.ID) ? { v: data[row.ID]?.v ?? 0, s: TASK.TAKEN } : data[row.ID] })),
  );
}

export interface FameCondition {
  text: string;
  isMet: boolean;
}
/** The conditions for the next rank of fame. The last rank has fewer. */
export function conditions(rank: RowOf<'activityachievecallname'>): FameCondition[] {
  const slots = [
    [rank.condType1, rank.condParam1, rank.desc1],
    [rank.condType2, rank.condParam2, rank.desc2],
    [rank.condType3, rank.condParam3, rank.desc3],
  ] as const;
  // A kind of 0 marks an unused slot, which is dropped. Reaching the wanted amount exactly meets a
  // condition.
  return slots.filter(([kind]) => kind > 0).map(([kind, wanted, desc]) => ({ text: wordsOf(kind, wanted, desc), isMet: reached(kind) >= wanted }));
}
export const CONDITIONS = 3;
/**
 * Null when the table has no row for the player's fame level; a missing level is looked up as 0.
 */
export const fame = (): RowOf<'activityachievecallname'> | null =>
  clientdb.instance.getBaseVoById_not_Clone('activityachievecallname', achieveDB().level ?? 0) ?? null;
export const isFameReady = (): boolean => {
  const rank = fame();
  // All three slots must be filled and met. A rank with two conditions stays unready even when
  // both are met, so a rank with fewer raises no red point.
  return !!rank && conditions(rank).filter(({ isMet }) => isMet).length === CONDITIONS;
};
/**
 * A missing status counts as paid, too. hasAchieveReward tests the same 0, so the red point and
 * this answer agree.
 */
export const isPaidToday = (): boolean => achieveDB().status !== 0;

const { T_OWER_LEVEL, T_OWER_FIGHT, T_TOWER_LEVEL, T_BATTLE_LEVEL } = constants;
/**
 * The player's present value for a kind of condition. A kind not listed here gives 0, so a
 * condition that wants more than 0 stays unmet.
 */
function reached(kind: number): number {
  if (kind === T_OWER_LEVEL) return playerdata.instance.getLevel();
  if (kind === T_OWER_FIGHT) return petmanager.instance.getTeamFightPoint(true);
  if (kind === T_BATTLE_LEVEL) return levelmanager.instance.getCurMapDataCfg()?.ID ?? 0;
  return kind === T_TOWER_LEVEL ? towermanager.instance.getTowerDB(1).floor : 0;
}
function wordsOf(kind: number, wanted: number, desc: string): string {
  // The team's strength goes through intToString before it fills the first {0}; the other kinds
  // get their words from missionOf.
  if (kind === T_OWER_FIGHT) return desc.replace('{0}', intToString(wanted));
  return missionOf(kind, 0, [wanted], desc).str;
}

export function hasAchieveReward(): boolean {
  const { data = {}, status } = achieveDB();
  return Object.values(data).some(({ s }) => s === TASK.READY) || status === 0 || isFameReady();
}

// ---- what others ask ----

const tasks = addToStore({
  getDailyData() {
    return { missionDB: this.missionDB, achieveDB: this.achieveDB };
  },
  /** Something can be claimed: 0 for daily tasks, 1 for achievements, any of both without a number. */
  isDailyTaskPrize(which?: number): boolean {
    // The order is the meaning of `which`, and taskmainview passes its tab index here. A number
    // past the end finds no test and gives false.
    const tests = [hasMissionReward, hasAchieveReward];
    return which === undefined ? tests.some(test => test()) : !!tests[which]?.();
  },
});
/**
 * Tells the type checker about the methods that addToStore adds at run time; the two have to stay
 * together.
 */
declare module '../activitymamanager' {
  interface activitymamanager extends Added<typeof tasks> {}
}
