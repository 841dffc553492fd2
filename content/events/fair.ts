// What the Fair's games of luck have in common: the worth of a draw, its lots, and the pay of ranks.
import { type Pay, shares } from './rows';

export const GOODS = ['coins', 'cards', 'whetstones'] as const;
export type Good = (typeof GOODS)[number] | 'ingots';
export type Prize = Pay[number];

/** Shares of each of the three goods that a Fair Ticket pays on average, boxes included, in whichever game it is spent. */
export const TICKET_PAYS = 0.7;
export const POINTS_A_DRAW = 10;
/** The lowest score that gets a rank. */
export const LEAST_RANKED = 100;

export const prize = (level: number, good: Good, count: number): Prize => shares(level, { [good]: count })[0];
/** So many shares of each of the three goods. */
export const ofEach = (level: number, count: number): Pay => GOODS.map(good => prize(level, good, count));

export interface Lot {
  prize: Prize;
  weight: number;
}
/** The sizes of lots, each with its chance in percent. The mean size is 1. */
const SIZES = [
  [0.5, 60],
  [1, 25],
  [2, 10],
  [5, 5],
] as const;
const [SMALL, MIDDLE, GREAT, GREATEST] = SIZES;
export const ODDS = [
  `三种奖品机会均等。小奖${SMALL[1]}%，中奖${MIDDLE[1]}%，大奖${GREAT[1]}%，头奖${GREATEST[1]}%。`,
  `The three kinds of prize are equally likely. ${SMALL[1]}% are small, ${MIDDLE[1]}% worth ${MIDDLE[0] / SMALL[0]} of those, ${GREAT[1]}% worth ${GREAT[0] / SMALL[0]} and ${GREATEST[1]}% worth ${GREATEST[0] / SMALL[0]}.`,
] as const;

/** The lots of one good, smallest first. */
export const lotsOf = (level: number, good: Good, average: number): Lot[] =>
  SIZES.map(([size, weight]) => ({ prize: prize(level, good, GOODS.length * average * size), weight }));
/** The lots of all goods. A draw brings one good, and on average `average` shares of each. */
export const lots = (level: number, average: number): Lot[] => GOODS.flatMap(good => lotsOf(level, good, average));

/** The brackets of a ranking: first rank, last rank, and shares of Ingots. */
const RANKS = [
  [1, 1, 8],
  [2, 3, 4],
  [4, 10, 2],
] as const;
export const brackets = (level: number) => RANKS.map(([from, to, ingots]) => ({ from, to, goods: shares(level, { ingots }) }));
export type Brackets = ReturnType<typeof brackets>;
