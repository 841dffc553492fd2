// What growing costs and gives: gear, weapons, lamps and all the rest. r is a row of a growth table, L a player level.
import { usual } from './fighters';
import { dayCoins, daysAt, TOP_LEVEL } from './pacing';

/** Attack, HP, each Defence, and a rise of all three. */
export type Gain = readonly [atk: number, hp: number, def: number, rise?: number];

export interface Growth {
  /** The player level that opens the system. */
  readonly opens: number;
  readonly rows: number;
  /** How many things grow: 24 pieces of gear, 6 heroes, 1 for all. */
  readonly parts: number;
  /** Items that a day brings. */
  day(L: number): number;
  /** Items and Coins for row r of one part. */
  cost(r: number): number;
  coins(r: number): number;
  /** What a hero gains from the system at row r. */
  gives(r: number): Gain;
  /** Highest row that a player of level L may reach. */
  top?(L: number): number;
}

/** Sum of the steps 1 to r. */
const upTo = (step: (r: number) => number) => (r: number) => {
  let sum = 0;
  for (let i = 1; i <= r; i++) sum += step(i);
  return sum;
};
const free = () => 0;
const hundred = () => 100;

/** Attack that one step of refining brings, by the quality that the piece has. */
export const REFINE_ATTACK = [10, 30, 70, 130, 210, 310, 0];
/** Steps until a piece takes the next quality. */
export const REFINE_STEPS = [4, 4, 7, 7, 10, 10, 0];
const qualityAt = (r: number) => {
  let quality = 0;
  for (let sum = 0; quality < 5 && sum + REFINE_STEPS[quality] < r; quality++) sum += REFINE_STEPS[quality];
  return quality;
};
const refined = upTo(r => REFINE_ATTACK[qualityAt(r)]);

/** Star Sand and millions of Coins for each star of a piece of gear. */
export const STAR_SAND = [2, 4, 9, 16, 21, 26, 31, 35, 42, 47, 50, 54, 59, 64, 69];
export const STAR_MILLIONS = [2, 4, 8, 13, 18, 23, 28, 33, 40, 46, 51, 57, 63, 70, 80];
/** Attack that star r brings to a weapon. */
export const starAttack = (r: number) => 5 + 45 * r;
const starred = upTo(starAttack);

/**
 * A system whose rows are spread evenly from its opening level to the top level. Each costs a share of the days' income at its level, and gives a share of the
 * usual strength.
 */
function evenly(opens: number, rows: number, parts: number, share: number, coinShare: number): Growth {
  const due = (r: number) => opens + ((TOP_LEVEL - opens) * (r - 1)) / rows;
  const days = (r: number) => (daysAt(due(r)) * (TOP_LEVEL - opens)) / rows / parts;
  return {
    opens,
    rows,
    parts,
    day: hundred,
    cost: r => 100 * days(r),
    coins: r => coinShare * dayCoins(due(r)) * days(r),
    gives(r) {
      const atk = r && share * usual(due(r + 1));
      return [atk, 3 * atk, 0.15 * atk];
    },
  };
}

export const GROWTH = {
  enhance: {
    opens: 3,
    rows: 320,
    parts: 24,
    top: L => 2 * L,
    day: L => 3000 + 70 * L,
    cost: r => 10 + r ** 3.5 / 450000,
    coins: r => 50 + r ** 3.6 / 2200,
    gives: r => [10 * r, 50 * r, 5 * r],
  },
  refine: { opens: 16, rows: 42, parts: 24, day: hundred, cost: r => 5 + r / 2, coins: free, gives: r => [refined(r), 5 * refined(r), refined(r) / 2] },
  stars: {
    opens: 45,
    rows: 15,
    parts: 24,
    day: L => (L / 42) ** 3,
    cost: r => STAR_SAND[r - 1],
    coins: r => 1e6 * STAR_MILLIONS[r - 1],
    gives: r => [starred(r), 5 * starred(r), starred(r) / 2],
  },
  treasures: { opens: 33, rows: 122, parts: 1, day: hundred, cost: () => 180, coins: r => 1e6 + 2e5 * r, gives: r => [0, 0, 0, 0.008 * r] },
  weapons: { opens: 35, rows: 200, parts: 6, day: hundred, cost: r => 3 + r / 3, coins: free, gives: r => [105 + 35.2 * r, 2475 + 880 * r, 90 + 29.4 * r] },
  tempers: {
    opens: 35,
    rows: 5,
    parts: 6,
    day: () => 1,
    cost: r => 2 * r - 1,
    coins: free,
    gives: r => (r ? [495 * (r + 1), 12375 * (r + 1), 412.5 * (r + 1)] : [0, 0, 0]),
  },
  finds: { opens: 35, rows: 30, parts: 1, day: hundred, cost: r => 100 + 25 * r, coins: free, gives: r => [220 * r, 3300 * r, 110 * r] },
  keepsakes: {
    opens: 60,
    rows: 100,
    parts: 6,
    day: L => Math.min(300, 100 + 8 * (L - 60)),
    cost: r => 10 + r,
    coins: free,
    gives: r => [45 * r, 620 * r, 20 * r],
  },
  clasps: { opens: 85, rows: 5, parts: 6, day: hundred, cost: r => 250 * r, coins: r => 1e7 * r, gives: r => [0, 0, 0, 0.05 * r] },
  core: { opens: 75, rows: 60, parts: 1, day: hundred, cost: r => 100 + 10 * r, coins: free, gives: r => [60 * r, 900 * r, 30 * r, 0.002 * r] },
  lamps: evenly(9, 72, 1, 0.1, 0),
  chi: evenly(42, 40, 6, 0.14, 0),
  stones: evenly(50, 32, 6, 0.06, 0),
  formations: evenly(54, 80, 1, 0.14, 0),
  arts: evenly(65, 100, 12, 0.16, 0.1),
  maxims: evenly(70, 50, 6, 0.12, 0.07),
  souls: evenly(80, 50, 24, 0.12, 0.1),
} satisfies Record<string, Growth> as Record<GrowthName, Growth>;
export type GrowthName =
  | 'enhance'
  | 'refine'
  | 'stars'
  | 'treasures'
  | 'weapons'
  | 'tempers'
  | 'finds'
  | 'keepsakes'
  | 'clasps'
  | 'core'
  | 'lamps'
  | 'chi'
  | 'stones'
  | 'formations'
  | 'arts'
  | 'maxims'
  | 'souls';
