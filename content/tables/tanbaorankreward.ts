import { table } from '../schema';

const tanbaorankreward = table(
  'tanbaorankreward',
  {
    id: 'int',
    type: 'int',
    rankMin: 'int',
    rankMax: 'int',
    rewardId1: 'int',
    rewardNum1: 'int',
  },
  [],
);
export default tanbaorankreward;
declare module '../schema' {
  interface Tables {
    tanbaorankreward: typeof tanbaorankreward;
  }
}
