// Packs of privileges, bought for a month or for good.
import type { Text } from '../schema';
import { table } from '../schema';

/**
 * Names go to item ids by position, here and in the next line, so a name and its number must be
 * added or moved together.
 */
const [COINS, INGOTS, CARDS, RUSH_SLIPS, PICKAXES] = [43001, 43501, 45002, 40551, 40594];
const [WEDGE_1000, WEDGE_10000, WEDGE_ANCIENT] = [40596, 40597, 40598];
/** What comes at once, and what comes every day: [item, count]. */
type Pay = readonly (readonly [item: number, count: number])[];
/**
 * Splits each list of pairs into two parallel arrays, where the same place belongs to the same
 * item. The first gifts of the Mining pack give reward1 [40597, 43501, 40594, 43001] and
 * rewardNum1 [1, 300, 100, 500000]. Pairs keep their order, so the order written in the pack is
 * the order in the table.
 */
const pays = (once: Pay, daily: Pay) => ({
  reward1: once.map(([item]) => item),
  rewardNum1: once.map(([, count]) => count),
  reward2: daily.map(([item]) => item),
  rewardNum2: daily.map(([, count]) => count),
});
/**
 * Packs built with this have pageModel 2, a picture and two texts. Patron sets pageModel 1 and its
 * picture by itself and has no such texts.
 */
const page = (bgRes: string, privilegeDesc1: Text, privilegeDesc2: Text) => ({ pageModel: 2, bgRes, privilegeDesc1, privilegeDesc2 });

/**
 * Each privilegeId is an id from privilege.ts, not the number in its privilege column: 4 means the
 * free Quick Battle, whose privilege is 3. A pack has one price, costMonth or costForever, and its
 * text must say the same: "While it lasts" for Mining and Guest Rooms, "for good" for the Furnace.
 * The names need "as const" to stay pairs, since TypeScript would otherwise widen them to
 * string[]; the texts given to page are typed as Text already.
 */
const rows = [
  {
    id: 1,
    name: ['贵客', 'Patron'] as const,
    pageModel: 1,
    bgRes: 'vip/vip_010',
    privilegeId1: 4,
    privilegeId2: 5,
    privilegeId3: 6,
    privilegeId4: 8,
    privilegeId5: 9,
    privilegeId6: 10,
    privilegeId7: 11,
    privilegeId8: 12,
    privilegeId9: 13,
    costForever: 5200098,
    unlockLevel: 15,
  },
  {
    id: 2,
    name: ['矿工', 'Mining'] as const,
    ...page(
      'shenbing/shenbing_2020',
      ['矿工替你挖，你忙别的', 'The miners dig while you do something else'],
      [
        '特权期间，矿洞里可以自动挖矿。先说好留什么品质，剩下的交给他们。',
        'While it lasts, Auto-dig works in the Mine. Say which quality to keep, and leave the rest to the miners.',
      ],
    ),
    privilegeId1: 14,
    costMonth: 5210030,
    unlockLevel: 35,
    ...pays(
      [
        [WEDGE_10000, 1],
        [INGOTS, 300],
        [PICKAXES, 100],
        [COINS, 500_000],
      ],
      [
        [WEDGE_1000, 1],
        [INGOTS, 100],
        [PICKAXES, 50],
        [COINS, 1_000_000],
      ],
    ),
  },
  {
    id: 3,
    name: ['熔炉', 'Furnace'] as const,
    ...page(
      'shenbing/shenbing_2019',
      ['多四座熔炉，矿石不愁放', 'Four more furnaces for your ore'],
      [
        '打开上锁的熔炉，永久可用。矿石有地方放，矿洞就不用停。',
        'The locked furnaces open for good. The ore has somewhere to go, and the digging need not stop.',
      ],
    ),
    privilegeId1: 15,
    costForever: 5220098,
    unlockLevel: 35,
    ...pays(
      [
        [WEDGE_ANCIENT, 1],
        [INGOTS, 980],
        [PICKAXES, 100],
        [COINS, 1_500_000],
      ],
      [
        [WEDGE_10000, 1],
        [INGOTS, 300],
        [PICKAXES, 150],
        [COINS, 3_000_000],
      ],
    ),
  },
  {
    id: 4,
    name: ['客房', 'Guest Rooms'] as const,
    ...page(
      'petbox/petbox_066',
      ['多备几间客房', 'A few more Guest Rooms'],
      [
        '特权期间，客房多开几间。你不在时来的侠客，也有地方歇脚。',
        'While it lasts, more Guest Rooms are open. Heroes who call while you are out have somewhere to rest.',
      ],
    ),
    privilegeId1: 16,
    privilegeId2: 17,
    costMonth: 5210030,
    unlockLevel: 20,
    ...pays(
      [
        [RUSH_SLIPS, 100],
        [INGOTS, 300],
        [CARDS, 1000],
        [COINS, 1_000_000],
      ],
      [
        [RUSH_SLIPS, 20],
        [INGOTS, 100],
        [CARDS, 500],
        [COINS, 1_000_000],
      ],
    ),
  },
];

/**
 * A pack has room for twelve privileges; Patron, the largest, uses nine. Rows name only the cells
 * they use, so Patron has no reward columns.
 */
const privilegepack = table(
  'privilegepack',
  {
    id: 'int',
    unlockLevel: 'int',
    name: 'text',
    pageModel: 'int',
    bgRes: 'string',
    privilegeDesc1: 'text',
    privilegeDesc2: 'text',
    privilegeId1: 'int',
    privilegeId2: 'int',
    privilegeId3: 'int',
    privilegeId4: 'int',
    privilegeId5: 'int',
    privilegeId6: 'int',
    privilegeId7: 'int',
    privilegeId8: 'int',
    privilegeId9: 'int',
    privilegeId10: 'int',
    privilegeId11: 'int',
    privilegeId12: 'int',
    costMonth: 'int',
    costForever: 'int',
    reward1: 'intarray',
    rewardNum1: 'intarray',
    reward2: 'intarray',
    rewardNum2: 'intarray',
  },
  rows,
);
export default privilegepack;
declare module '../schema' {
  interface Tables {
    privilegepack: typeof privilegepack;
  }
}
