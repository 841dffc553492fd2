// The week's tasks of the Treasure Hunt, one after the other. param: how many clues, of which quality at least, of which type.
import { constants, TANBAO_ISSUE_TYPE } from '../../src/rules/constants';
import { table } from '../schema';
import { MONEY } from '../world/money';

const { NORMAL, TANBAO } = TANBAO_ISSUE_TYPE;
const rows = [
  [10, NORMAL],
  [3, TANBAO],
  [25, NORMAL],
  [8, TANBAO],
  [40, NORMAL],
].map(([count, type], i) => ({ id: i + 1, missionCond: constants.T_3302, param: [count, 1, type], rewardId1: MONEY.RUSH_SLIPS, rewardNum1: 5 }));

const tanbaoweekmission = table(
  'tanbaoweekmission',
  {
    id: 'int',
    missionCond: 'int',
    param: 'intarray',
    rewardId1: 'int',
    rewardNum1: 'int',
    rewardId2: 'int',
    rewardNum2: 'int',
    rewardId3: 'int',
    rewardNum3: 'int',
    rewardId4: 'int',
    rewardNum4: 'int',
  },
  rows,
);
export default tanbaoweekmission;
declare module '../schema' {
  interface Tables {
    tanbaoweekmission: typeof tanbaoweekmission;
  }
}
