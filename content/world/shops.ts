// What the shops sell. The id of a line is its shop's number and its place, so add new lines at the end: saves count purchases by it.
import { dayCoins } from '../../src/rules/pacing';
import { CONDITION, type Price, SHOP } from '../../src/rules/shops';
import { MONEY } from './money';
import { range } from './words';

const { CARDS, COINS, CONTRIBUTION, FAVOURS, GOLD_CARDS, HONOUR, INGOTS, RIBBONS, RUSH_SLIPS, WHETSTONES } = MONEY;
const [PLAIN_CARD, TREASURE_TICKET, CHI_TICKET, PICK_ONE_CASE] = [45001, 45005, 45006, 46003];
const [ARENA_PASS, KUNLUN_PASS, MEET_PASS, TRIAL_PASS, HORSESHOE] = [42205, 42305, 42405, 42505, 46104];
const [STAR_SAND, SOUL_SPLINTER, FINE_PATCH, TRUE_CLASP, FORMATION_FLAG, CLEAR_TEA, CURRENT_FLASK] = [40581, 40525, 40583, 40586, 40616, 40531, 40703];
const [ROUGH_HONE, FINE_HONE, WATER_HONE, MOON_HONE] = [45505, 45510, 45515, 45520];
const ESSENCES = range(5, 40611);
const TEMPERSTONES = range(4, 40590);

export interface Line {
  item: number;
  /** How many one purchase brings; 1 by default. */
  count?: number;
  /** The player's level from which it is sold. */
  from?: number;
}

/** For Ingots; each further purchase of a day costs `more`. discount: the price in percent of the usual one. */
export const TIERED: readonly (Line & { price: number; more?: number; daily: number; discount?: number })[] = [
  { item: CARDS, count: 50, price: 60, more: 30, daily: 10 },
  { item: WHETSTONES, count: 500, price: 50, more: 25, daily: 5 },
  { item: RUSH_SLIPS, count: 5, price: 40, daily: 5, discount: 80 },
  { item: ARENA_PASS, price: 30, daily: 5, from: 22 },
  { item: HORSESHOE, price: 40, daily: 2, from: 28 },
  { item: TRIAL_PASS, price: 60, daily: 3, from: 48 },
];

/** Packs for each Prestige level, sold for Ingots, once each. */
export const FOR_PRESTIGE = range(5, 1).map(prestige => ({ item: PICK_ONE_CASE, count: prestige, prestige, price: 30 * prestige, was: 90 * prestige }));

export interface Exchange extends Line {
  price: Price;
  /** The limit of purchases a day. A line with neither limit can be bought without end. */
  daily?: number;
  weekly?: number;
  needs?: readonly [condition: number, value: number];
  /** Its tab, counted from 1, in a shop with tabs. */
  tab?: number;
}

/** The price in Coins of the kth lot of Cards: 3 % of a day's Coins, each further one a quarter dearer. Two significant digits, so that it fits a button. */
const lotOfCards = (level: number, k: number): number => Number((0.03 * 1.25 ** k * dayCoins(level)).toPrecision(2));
const hone = (item: number, ingots: number, coins: number): Exchange => ({
  item,
  price: [...(ingots ? [[INGOTS, ingots] as const] : []), [COINS, coins]],
});

/** The goods of the Exchange shops, for the level at which the player's day began. */
export const EXCHANGES: Readonly<Record<number, (level: number) => readonly Exchange[]>> = {
  [SHOP.FAVOURS]: level => [
    { tab: 1, item: PLAIN_CARD, price: [[FAVOURS, 100]], daily: 3, from: 25 },
    { tab: 1, item: RUSH_SLIPS, price: [[FAVOURS, 60]], daily: 5 },
    { tab: 1, item: STAR_SAND, price: [[FAVOURS, 1500]], daily: 10, from: 155 },
    ...range(10, 0).map((k): Exchange => ({ tab: 2, item: CARDS, count: 25, price: [[COINS, lotOfCards(level, k)]], daily: 1 })),
  ],
  [SHOP.ARENA]: () => [
    { item: CARDS, count: 25, price: [[HONOUR, 500]], daily: 2 },
    { item: WHETSTONES, count: 500, price: [[HONOUR, 700]], daily: 3 },
    { item: ARENA_PASS, price: [[HONOUR, 300]], daily: 1 },
    { item: GOLD_CARDS, price: [[HONOUR, 5000]], weekly: 1, needs: [CONDITION.ARENA_RANK, 100] },
  ],
  [SHOP.KUNLUN]: () => [
    { item: KUNLUN_PASS, price: [[INGOTS, 80]], daily: 2 },
    { item: STAR_SAND, price: [[INGOTS, 20]], daily: 5, from: 45 },
    ...ESSENCES.map((item): Exchange => ({ item, count: 50, price: [[INGOTS, 30]], daily: 2, from: 54 })),
    { item: FORMATION_FLAG, price: [[INGOTS, 10]], daily: 5, from: 54 },
    { item: FINE_PATCH, price: [[INGOTS, 20]], daily: 5, from: 60 },
    { item: TRUE_CLASP, price: [[INGOTS, 600]], weekly: 1, from: 60 },
    { item: CURRENT_FLASK, price: [[INGOTS, 10]], daily: 10, from: 75 },
  ],
  [SHOP.GUILD]: () => [
    { item: CARDS, count: 25, price: [[CONTRIBUTION, 350]], daily: 1 },
    { item: TREASURE_TICKET, price: [[CONTRIBUTION, 350]], daily: 1, from: 33 },
    { item: SOUL_SPLINTER, count: 20, price: [[CONTRIBUTION, 300]], daily: 1, from: 80, needs: [CONDITION.GUILD_LEVEL, 3] },
  ],
  [SHOP.TOWER]: () => [hone(ROUGH_HONE, 0, 10_000), hone(FINE_HONE, 1, 10_000), hone(WATER_HONE, 2, 30_000), hone(MOON_HONE, 3, 50_000)],
  [SHOP.MEET]: () => [
    { item: TRUE_CLASP, price: [[RIBBONS, 2200]], weekly: 4 },
    ...TEMPERSTONES.map((item): Exchange => ({ item, price: [[RIBBONS, 3000]], weekly: 1 })),
    { item: MEET_PASS, price: [[RIBBONS, 200]], daily: 2 },
  ],
};

// ---- the Expedition's shop, for Waymarks ----

export type Lot = Line & { price: number };

/** Stands for a Maxim that is still to be rolled. Its price counts once for each quality above 2. */
export const SOME_MAXIM = 190000;
/** The chance of each quality of Maxim, in percent. */
export const MAXIM_CHANCES: Readonly<Record<number, number>> = { 3: 50, 4: 30, 5: 14, 6: 5, 7: 1 };

const TICKET: Lot = { item: TREASURE_TICKET, price: 150 };
const MAXIM: Lot = { item: SOME_MAXIM, price: 100, from: 70 };
/** The lots on the shop's places. The last one, and any whose lot isn't sold yet, gets one of the fillers. */
export const PLACES: readonly (Lot | null)[] = [
  TICKET,
  TICKET,
  { item: CHI_TICKET, price: 150, from: 42 },
  MAXIM,
  MAXIM,
  { item: CLEAR_TEA, count: 50, price: 200, from: 70 },
  null,
];
export const FILLERS: readonly Lot[] = [
  { item: RUSH_SLIPS, count: 2, price: 100 },
  { item: PLAIN_CARD, count: 2, price: 100 },
];
export const FREE_REFRESHES = 1;

/** Whether a shop sells a thing, at whatever level. */
export function sells(shop: number, item: number): boolean {
  const lines: Readonly<Record<number, readonly (Line | null)[]>> = {
    [SHOP.INGOTS]: TIERED,
    [SHOP.PRESTIGE]: FOR_PRESTIGE,
    [SHOP.EXPEDITION]: [...PLACES, ...FILLERS],
  };
  return (lines[shop] ?? EXCHANGES[shop](1)).some(line => line?.item === item);
}
