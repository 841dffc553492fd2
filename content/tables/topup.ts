// What can be bought for money or for Vouchers.
import { table } from '../schema';

const VOUCHER = 43503;
/** Prestige Points for each yuan. */
export const PRESTIGE_A_YUAN = 10;
/** Ingots by price. The first purchase of each doubles them. */
const PRICES = [6, 30, 68, 98, 198, 328, 648];
/** What the packs and funds of events may cost. All of one price share a row; the event says what lies in them. */
const PACK_PRICES = [0, 1, 6, 12, 30, 68, 98];
export const topupOfPack = (price: number): number => 3000 + price;
/** Where a row is sold. */
const [EVERYWHERE, IOS, PACKS, VOUCHERS] = [1, 2, 3, 4];
/** What a row sells. */
export const SELLS = { INGOTS: 2, GIFT_PACK: 3, FUND: 4, PRIVILEGE: 5, VOUCHERS: 6 } as const;
/** The Voucher price of a row that Vouchers can't buy: more than anybody has, because 0 would mean free. */
const NOT_FOR_VOUCHERS = 999_999_999;

const ingots = (os: number) => (cost: number, i: number) => {
  const count = 10 * cost;
  const name = [`${count}元宝`, `${count} Ingots`] as const;
  return {
    id: 100 * os + i + 1,
    name,
    desc: [`首次再送${count}元宝`, `${count} extra the first time`] as const,
    subject: name,
    cost,
    type: SELLS.INGOTS,
    os,
    circlrReward: count,
    firstReward: count,
    vipExp: PRESTIGE_A_YUAN * cost,
    cash_voucher: cost,
    productCode: `ingots_${count}`,
    productiosCode: `ingots_${count}`,
    sort: i + 1,
    icon: `topup_0${i + 1}`,
  };
};
const pack = (id: number, cost: number, name: readonly [string, string], type: number = SELLS.PRIVILEGE) => ({
  id,
  name,
  desc: name,
  subject: name,
  cost,
  type,
  os: PACKS,
  vipExp: PRESTIGE_A_YUAN * cost,
  cash_voucher: cost,
  productCode: `pack_${id}`,
  productiosCode: `pack_${id}`,
});
const vouchers = (cost: number, i: number) => {
  const name = [`${cost}张代金券`, `${cost} Vouchers`] as const;
  return {
    id: 401 + i,
    name,
    desc: name,
    subject: name,
    cost,
    type: SELLS.VOUCHERS,
    os: VOUCHERS,
    objId: [VOUCHER],
    objCount: [cost],
    cash_voucher: NOT_FOR_VOUCHERS,
    productCode: `vouchers_${cost}`,
    productiosCode: `vouchers_${cost}`,
    sort: i + 1,
    icon: `topup_0${i + 1}`,
  };
};
const rows = [
  ...PRICES.map(ingots(EVERYWHERE)),
  ...PRICES.map(ingots(IOS)),
  ...PRICES.map(vouchers),
  ...PACK_PRICES.map(cost => pack(topupOfPack(cost), cost, cost ? [`${cost}元礼包`, `¥${cost} Pack`] : ['免费礼包', 'Free Pack'], SELLS.GIFT_PACK)),
  pack(5200098, 98, ['贵客特权', 'Patron']),
  pack(5210030, 30, ['月特权', 'A Month of Privileges']),
  pack(5220098, 98, ['熔炉特权', 'Furnace']),
];

const topup = table(
  'topup',
  {
    id: 'int',
    name: 'text',
    desc: 'text',
    cost: 'number',
    type: 'int',
    circlrReward: 'int',
    productCode: 'string',
    productiosCode: 'string',
    subject: 'text',
    ostrelqqgoodid: 'string',
    cash_voucher: 'int',
    os: 'int',
    subtype: 'int',
    firstReward: 'int',
    vipExp: 'int',
    eachDayCount: 'int',
    eachDayDiamond: 'int',
    sort: 'int',
    objId: 'intarray',
    objCount: 'intarray',
    icon: 'string',
    limitedTimeDiscountRate: 'int',
    limitedTimeDiscountProb: 'intarray',
    limitedTimeDiscountReward: 'intarray',
    buyGoodsTimes: 'int',
    qqgoodid: 'string',
    tcgoodid: 'string',
    mtgoodid: 'string',
  },
  rows.map(row => ({ ...row, ostrelqqgoodid: row.productCode })),
);
export default topup;
declare module '../schema' {
  interface Tables {
    topup: typeof topup;
  }
}
