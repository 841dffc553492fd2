// Rules of the games of luck that client and server both apply.
import { shuffled } from './chance';

/** The column rewardType in the extra rows of the lottery and the donations. */
export const REWARD_ROW = { BOX: 1, RANK: 2 } as const;

// ---- the turntable ----

export const TURN_SLOTS = 16;

// ---- the grid ----

/** The column rewardType in the grid's rows. */
export const GRID_ROW = { LINE: 2, BOX: 3 } as const;

export interface GridRecord {
  /** The number on each tile, row by row. */
  mapList: number[];
  /** How often each number was drawn. */
  mapTimes: Record<string, number>;
  /** The numbers in each line, by its key from 1 on. */
  lineList: Record<string, number[]>;
  lineRewardId: number[];
  rewardIdList: number[];
}

/** The cells of each line, in the order of their keys: rows, columns, the diagonal that ends at the lower left, the other one. */
export function gridLines(rows: number, columns: number): number[][] {
  const times = <T>(length: number, make: (i: number) => T) => Array.from({ length }, (_, i) => make(i));
  const diagonal = Math.min(rows, columns);
  const first = rows - diagonal;
  return [
    ...times(rows, row => times(columns, column => row * columns + column)),
    ...times(columns, column => times(rows, row => row * columns + column)),
    times(diagonal, i => (first + i) * columns + diagonal - 1 - i),
    times(diagonal, i => (first + i) * columns + columns - diagonal + i),
  ];
}

/** A grid on which nothing has been drawn. */
export function freshGrid(rows: number, columns: number, random: () => number): GridRecord {
  const numbers = Array.from({ length: rows * columns }, (_, i) => i + 1);
  const mapList = shuffled(numbers, random);
  const lines = gridLines(rows, columns).map((cells, i) => [i + 1, cells.map(cell => mapList[cell])]);
  return { mapList, mapTimes: {}, lineList: Object.fromEntries(lines), lineRewardId: [], rewardIdList: [] };
}

/** Keys of the lines whose numbers have all been drawn. */
export const fullLines = ({ lineList = {}, mapTimes = {} }: Partial<GridRecord>): number[] =>
  Object.entries(lineList).flatMap(([key, numbers]) => (numbers.every(number => mapTimes[number]) ? [Number(key)] : []));

export const coveredTiles = ({ mapList = [], mapTimes = {} }: Partial<GridRecord>): number[] => mapList.filter(number => !mapTimes[number]);

// ---- the cards ----

/** The value of a turned card that held the jackpot; other cards have the number of their fixed prize. */
export const JACKPOT = 0;

// ---- the holiday draw ----

export const TALLIES_A_DRAW = 10;
/** A task's key is its day times this, plus its number. */
export const TASK_DAY = 1000;

// ---- the donations ----

export const CYCLE = { RESTING: 2, ACTIVE: 3 } as const;

// ---- the puzzle ----

export const PUZZLE_STRIPS = 6;
type Strips = Record<string, { id: number; lock: number }>;
export const lockCount = (strips: Strips): number => Object.values(strips).filter(({ lock }) => lock).length;
export const spinCost = (strips: Strips): number => 1 + lockCount(strips);
export const isSolved = (strips: Strips): boolean => new Set(Object.values(strips).map(({ id }) => id)).size === 1;
