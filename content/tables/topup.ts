import { table } from '../schema';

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
  [],
);
export default topup;
declare module '../schema' {
  interface Tables {
    topup: typeof topup;
  }
}
