import { table } from '../schema';

const territory = table(
  'territory',
  {
    id: 'int',
    territoryNum: 'int',
    lockLv: 'int',
    rewardItem: 'int',
    rewardNum: 'int',
    costItem: 'int',
    costNum: 'int',
    costTime: 'int',
  },
  [],
);
export default territory;
declare module '../schema' {
  interface Tables {
    territory: typeof territory;
  }
}
