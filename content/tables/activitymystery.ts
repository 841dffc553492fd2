import { table } from '../schema';

const activitymystery = table(
  'activitymystery',
  {
    ID: 'int',
    eventType: 'int',
    eventDesc: 'text',
    rewardItem: 'int',
    rewardNum: 'int',
    initialPrice: 'int',
    discountedPrice: 'int',
  },
  [],
);
export default activitymystery;
declare module '../schema' {
  interface Tables {
    activitymystery: typeof activitymystery;
  }
}
