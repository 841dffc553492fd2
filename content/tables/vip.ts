import { table } from '../schema';

const vip = table(
  'vip',
  {
    id: 'int',
    mapdataOutTime: 'number',
    mapdataBuyTimes: 'int',
    towerBuyTimes: 'int',
    zhenfaMapdataBuyTimes: 'int',
    breakpvpTimes: 'int',
    ID: 'int',
    lv: 'int',
    exp: 'int',
    conditionmapcleanuptime: 'int',
    dailyMapBuyTimes: 'int',
    breakpvpRefreshTimes: 'int',
    serverpvpTimes: 'int',
    RMB: 'int',
    instruction: 'text',
    guildFightCount: 'int',
    moneyTreeBuyTimes: 'int',
    biographyMapFreeCount: 'int',
    jdIndex: 'intarray',
    jdBuyCount: 'intarray',
    zhenfaMapdataTimes: 'int',
  },
  [],
);
export default vip;
declare module '../schema' {
  interface Tables {
    vip: typeof vip;
  }
}
