import { table } from '../schema';

const tanbaodailyaward = table(
  'tanbaodailyaward',
  {
    ID: 'int',
    eventNum: 'int',
    rewardId1: 'int',
    rewardId2: 'int',
    rewardId3: 'int',
    rewardId4: 'int',
    rewardNum1: 'int',
    rewardNum2: 'int',
    rewardNum3: 'int',
    rewardNum4: 'int',
  },
  [],
);
export default tanbaodailyaward;
declare module '../schema' {
  interface Tables {
    tanbaodailyaward: typeof tanbaodailyaward;
  }
}
