// The ten levels of a guild: its room, and what lies in the chests of the check-in.
import { constants } from '../../src/rules/constants';
import { table } from '../schema';

/** The experience that leads to each level from the one before. */
const EXP = [0, 1_000, 5_000, 25_000, 50_000, 100_000, 200_000, 300_000, 500_000, 1_000_000];

/**
 * EXP sets the number of rows: one more entry there adds a level, and all the formulas below
 * simply go on. exp_total is the running sum up to and including the row's own step, so level 4
 * has 0 + 1,000 + 5,000 + 25,000 = 31,000. The slice holds at least one number, which reduce needs
 * here because it has no start value. At level 10, i is 9: 38 members, and 10 + 5 * 9 = 55 items
 * in the first chest.
 */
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
  EXP.map((exp, i) => ({
    level: i + 1,
    exp,
    exp_total: EXP.slice(0, i + 1).reduce((sum, step) => sum + step),
    memberCount: 20 + 2 * i,
    ViceChairmanCount: 2,
    chargeNeedProgress1: 20,
    chargeNeedProgress2: 60,
    chargeNeedProgress3: 80,
    chargeNeedProgress4: 100,
    chargeRewardItem1: [constants.ITEM_MEDIUM_CALL],
    chargeRewardItem2: [constants.ITEM_GOLD],
    chargeRewardItem3: [constants.ITEM_DIAMOND],
    chargeRewardItem4: [constants.ITEM_DONATE],
    chargeRewardCount1: [10 + 5 * i],
    chargeRewardCount2: [500_000 + 50_000 * i],
    chargeRewardCount3: [50 + 5 * i],
    chargeRewardCount4: [500 + 50 * i],
  })),
);
export default guildlevel;
declare module '../schema' {
  interface Tables {
    guildlevel: typeof guildlevel;
  }
}
