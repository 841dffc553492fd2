// Packs for money. A pack of ¥n holds n shares of Ingots and as much again in other goods.
import { visitor } from '../../src/rules/fighters';
import { fightPoint, readAttributes } from '../../src/rules/power';
import { DAY } from '../../src/rules/time';
import type { Text } from '../schema';
import { heroAt } from '../tables/petnewid';
import { topupOfPack } from '../tables/topup';
import { shard } from '../world/draws';
import { heroes } from '../world/heroes';
import { MONEY } from '../world/money';
import { EVENT_ID } from './calendar';
import { BUNS, CHICKEN, PICKLES, TEA } from './donation';
import type { Good } from './fair';
import { columns, eventRows, FAIR_TICKET, FOR_ALL, numberedRows, type Pack, type Pay, type RowOf, shares } from './rows';
import { FAR_GUESTS } from './theme';

const PICKAXE = 40594;

/** By price: what a pack is called, and its quality. */
const SIZES: Readonly<Record<number, readonly [name: Text, quality: number]>> = {
  0: [['小店奉送', 'On the House'], 2],
  1: [['一小把', 'A Handful'], 2],
  6: [['小包袱', 'Small Bundle'], 3],
  12: [['大包袱', 'Large Bundle'], 4],
  30: [['满满一箱', 'Full Chest'], 5],
  68: [['整整一车', 'Cartload'], 6],
};

type Ware = readonly [price: number, beside: Good | Pay];
const contents = (level: number, [price, beside]: Ware): Pay => [
  ...(price ? shares(level, { ingots: price }) : []),
  ...(typeof beside === 'string' ? shares(level, { [beside]: price }) : beside),
];

/** The packs of an event. A free one can be had once, each of the others `times` times. */
const shelf = (event: number, times: number, wares: (level: number) => readonly Ware[]) =>
  eventRows(level => {
    const packs = wares(level).map((ware, i) => {
      const [name, type] = SIZES[ware[0]];
      return { id: 100 * event + i + 1, name, type, price: ware[0], goods: contents(level, ware) };
    });
    const rows = packs.map(({ id, price, type }, i) => ({ giftId: id, buyCount: price ? times : 1, sort: i + 1, number: i + 1, quality: type, ...FOR_ALL }));
    return { cases: numberedRows(rows), packs };
  });
export type Shelf = ReturnType<typeof shelf>;
export type PackRow = RowOf<Shelf> & { type?: number };

export const dailyPacks = shelf(EVENT_ID.DAILY_PACKS, 1, level => [
  [0, shares(level, { ingots: 1 })],
  [1, 'cards'],
  [6, 'whetstones'],
]);
export const weeklyPacks = shelf(EVENT_ID.WEEKLY_PACKS, 2, level => [
  [0, shares(level, { coins: 3 })],
  [6, 'cards'],
  [30, 'coins'],
  [68, 'whetstones'],
]);
export const minePacks = shelf(EVENT_ID.MINE_PACKS, 2, () => [0, 6, 30].map(price => [price, [[PICKAXE, 10 * price || 20]]]));
export const luggage = shelf(EVENT_ID.LUGGAGE, 2, () => [6, 30].map(price => [price, [[FAIR_TICKET, price / 2]]]));
export const clearance = shelf(EVENT_ID.CLEARANCE, 1, () => [
  [6, 'coins'],
  [30, 'cards'],
]);
/** Packed Lunch: food for Roadwork, 3 points for each yuan. */
export const packedLunch = shelf(EVENT_ID.PACKED_LUNCH, 2, () => [
  [
    6,
    [
      [BUNS.id, 8],
      [PICKLES.id, 5],
    ],
  ],
  [
    30,
    [
      [CHICKEN.id, 12],
      [TEA.id, 10],
    ],
  ],
]);

// ---- A Regular ----

const REGULAR = { pack: 100 * EVENT_ID.A_REGULAR + 1, kind: heroes.find(({ id }) => id === 10022)!, quality: 4 };
/** The pack of one hero. Its row is keyed by the starting camp, which is 0 for everybody. power: the least that the hero has by himself. */
export const heroPack = eventRows(level => {
  const { pack, kind, quality } = REGULAR;
  const hero = heroAt(kind.id, quality);
  const power = fightPoint(readAttributes(visitor(kind, level, quality, false, () => 0).baseAttr));
  return {
    cases: { 0: { giftId: pack, buyCount: 1, showPetID: hero, power } },
    packs: [{ id: pack, name: ['熟客', 'A Regular'], price: 30, goods: [[hero, 1], ...contents(level, [30, 'cards'])] } satisfies Pack],
  };
});
export type HeroPackRow = RowOf<typeof heroPack>;

// ---- offers that come with a level ----

const IN_TURN: readonly Good[] = ['cards', 'whetstones', 'coins'];

/** One pack for each of these levels, sold for `price` but filled like a pack that costs `worth`. */
const offers = (event: number, levels: readonly number[], times: number, price: number, worth: number) =>
  eventRows(() => {
    const packs = levels.map(
      (level, i): Pack => ({
        id: 100 * event + i + 1,
        name: [`${level}级礼包`, `Level ${level} Pack`],
        price,
        goods: contents(level, [worth, IN_TURN[i % IN_TURN.length]]),
        stayTimes: DAY,
      }),
    );
    return { cases: numberedRows(packs.map(({ id }, i) => ({ giftId: id, level: levels[i], buyCount: times }))), packs };
  });
export type Offers = ReturnType<typeof offers>;
export const pedlar = offers(
  EVENT_ID.THE_PEDLAR,
  Array.from({ length: 18 }, (_, i) => 75 + 5 * i),
  2,
  6,
  6,
);
export const justOnce = offers(EVENT_ID.ONE_OFF, [78, 108, 138], 1, 12, 24);

// ---- Ask by Name ----

const SALE_PRICE = 30;
/** The third thing in each pack is a shard of the chosen hero, so its id is left open. */
export const askByName = eventRows(level => ({
  cases: { 1: { option_pet: FAR_GUESTS, option_item: FAR_GUESTS.map(id => shard({ id })), cost: topupOfPack(SALE_PRICE) } },
  extra: Object.fromEntries(
    [6, 12, 30].map((price, i) => {
      const ingots = columns(shares(level, { ingots: price }), 'item', 'num');
      return [i + 1, { id: i + 1, name: SIZES[price][0], cost: topupOfPack(price), ...ingots, num3: price }];
    }),
  ),
}));
export type SaleRow = RowOf<typeof askByName>;
export type SalePackRow = RowOf<typeof askByName, 'extra'>;

// ---- Pick Four ----

/** The boxes: the points that each needs, and its shares of Ingots. */
const BOXES = [
  [20, 1],
  [40, 2],
  [60, 2],
  [70, 2],
];
/** The other lots. In the shops, they cost about what three shares of Cards do. */
const PASSES: Pay = [
  [MONEY.RUSH_SLIPS, 5],
  [42205, 1], // Arena Pass
  [46104, 1], // New Horseshoe
  [45005, 1], // Treasure Ticket
];
export const pickFour = eventRows(level => {
  const lots = [...shares(level, { ingots: 3, cards: 3, coins: 3, whetstones: 3 }), ...PASSES];
  const row = { choice_item: lots.map(([id]) => id), buy_number: lots.map(([, count]) => count), cost: topupOfPack(6), free_score: 10, buy_score: 20 };
  return {
    cases: { 1: { ...row, ...columns(shares(level, { whetstones: 1 })) } },
    extra: Object.fromEntries(BOXES.map(([score, ingots], i) => [i + 1, { id: i + 1, score, ...columns(shares(level, { ingots }), 'item', 'num') }])),
  };
});
export type LotsRow = RowOf<typeof pickFour>;
export type ScoreBoxRow = RowOf<typeof pickFour, 'extra'>;
