// The four Daily Drills and their ten tiers.
import { fighter, powerOf } from '../../src/rules/fighters';
import type { Text } from '../schema';
import { MONEY } from './money';
import { FOE_TABLES, whoIs } from './road';
import { GOODS, gang, HONES, minutes, type Pay, placeCells, teamRows } from './teams';

/** The level that each tier is made for, and opens at. */
const TIERS = [15, 25, 35, 45, 60, 75, 90, 110, 130, 150];

/**
 * `tier` counts from 1 and `level` is that tier's entry in TIERS. For the hones, the number of
 * thresholds reached is the index: tier 6 takes HONES[0], tiers 7 and 8 HONES[1], tier 10
 * HONES[3].
 */
const DRILLS: readonly { name: Text; master: number; pay(tier: number, level: number): Pay }[] = [
  { name: ['渡口讨账', 'Toll Run'], master: 10104, pay: (_, level) => [minutes(180, level)] },
  { name: ['后山磨刀', 'Grindstone Hill'], master: 10119, pay: tier => [[MONEY.WHETSTONES, 2900 + 20 * tier]] },
  { name: ['瀑下寻砥', 'Hones at the Falls'], master: 10130, pay: tier => [[HONES[[7, 9, 10].filter(from => tier >= from).length], 22 + tier]] },
  {
    name: ['夜市巡更', 'Night Watch'],
    master: 10134,
    // Star Sand comes to zero or less up to tier 3; the filter in `tiers` drops it there. Tier 4
    // pays 1, later tiers 2.
    pay: tier => [
      [MONEY.RUSH_SLIPS, 3],
      [GOODS.PLAIN_CARD, 1],
      [GOODS.STAR_SAND, Math.min(2, tier - 3)],
    ],
  },
];

export const drillRows = DRILLS.map(({ name, master }, i) => ({ id: i + 1, name, weekday: [1, 2, 3, 4, 5, 6, 7], petID: master }));

const tiers = DRILLS.flatMap(({ master, pay }, i) =>
  TIERS.map((level, k) => {
    // Drill 2, tier 10 gives 210. The foes' rows are built from the same number, so changing it
    // moves both.
    const id = 100 * (i + 1) + k + 1;
    const team = teamRows(gang(whoIs(master), 'drill', id), level, { table: FOE_TABLES.drills, row: id });
    const goods = pay(k + 1, level).filter(([, count]) => count > 0);
    // `power` follows from the tier's level alone, not from the gang drawn.
    const row = {
      id,
      groupId: i + 1,
      difficulty: k + 1,
      needLevel: level,
      rewardId: goods.map(([good]) => good),
      rewardCount: goods.map(([, count]) => count),
      power: Math.round(6 * powerOf(fighter(level))),
      ...placeCells('station', team),
    };
    return { row, team };
  }),
);
export const tierRows = tiers.map(({ row }) => row);
export const drillFoes = tiers.flatMap(({ team }) => team);
