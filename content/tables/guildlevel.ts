import { table } from '../schema';

const guildlevel = table(
  'guildlevel',
  {
    level: 'int',
    exp: 'int',
    exp_total: 'int',
    memberCount: 'int',
    ViceChairmanCount: 'int',
    chargeNeedProgress1: 'int',
    chargeNeedProgress2: 'int',
    chargeNeedProgress3: 'int',
    chargeNeedProgress4: 'int',
    chargeRewardItem1: 'intarray',
    chargeRewardItem2: 'intarray',
    chargeRewardItem3: 'intarray',
    chargeRewardItem4: 'intarray',
    chargeRewardCount1: 'intarray',
    chargeRewardCount2: 'intarray',
    chargeRewardCount3: 'intarray',
    chargeRewardCount4: 'intarray',
  },
  [],
);
export default guildlevel;
declare module '../schema' {
  interface Tables {
    guildlevel: typeof guildlevel;
  }
}
