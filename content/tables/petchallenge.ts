import { table } from '../schema';

const petchallenge = table(
  'petchallenge',
  {
    ID: 'int',
    pageNum: 'int',
    lockPetID: 'int',
    pageXY: 'int',
    needItem: 'int',
    itemNum: 'int',
    rewardId: 'int',
    rewardNum: 'int',
  },
  [],
);
export default petchallenge;
declare module '../schema' {
  interface Tables {
    petchallenge: typeof petchallenge;
  }
}
