import { table } from '../schema';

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
  [],
);
export default tanbaoweekmission;
declare module '../schema' {
  interface Tables {
    tanbaoweekmission: typeof tanbaoweekmission;
  }
}
