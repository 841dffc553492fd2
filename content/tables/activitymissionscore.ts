// Chests that the points of the daily tasks open.
import { table } from '../schema';
import { MONEY } from '../world/money';

const { CARDS, INGOTS, WHETSTONES, PRESTIGE, VOUCHERS } = MONEY;
/** What only a full day of tasks brings. */
export const FULL_DAY = { prestige: 2, vouchers: 1 };
/** Points, and what the box then holds. The last one wants a full day. */
const BOXES = [
  { score: 40, items: [CARDS, WHETSTONES], counts: [10, 100] },
  { score: 80, items: [CARDS, INGOTS], counts: [20, 30] },
  { score: 120, items: [CARDS, INGOTS], counts: [20, 30] },
  { score: 160, items: [CARDS, INGOTS, PRESTIGE, VOUCHERS], counts: [20, 40, FULL_DAY.prestige, FULL_DAY.vouchers] },
];
const rows = BOXES.map(({ score, items, counts }, i) => ({
  ID: i + 1,
  levelMin: 1,
  levelMax: 999,
  index: i + 1,
  score,
  awardObjID: items,
  awardObjNum: counts,
}));

const activitymissionscore = table(
  'activitymissionscore',
  {
    ID: 'int',
    levelMin: 'int',
    levelMax: 'int',
    index: 'int',
    score: 'int',
    awardObjID: 'intarray',
    awardObjNum: 'intarray',
  },
  rows,
);
export default activitymissionscore;
declare module '../schema' {
  interface Tables {
    activitymissionscore: typeof activitymissionscore;
  }
}
