import { table } from '../schema';

const towertype = table(
  'towertype',
  {
    id: 'int',
    towerChallengeTimes: 'int',
    towerCamp: 'intarray',
    towerName: 'text',
    openTime: 'intarray',
    openDesc: 'text',
  },
  [],
);
export default towertype;
declare module '../schema' {
  interface Tables {
    towertype: typeof towertype;
  }
}
