import { table } from '../schema';

const arenadailyreward = table(
  'arenadailyreward',
  {
    ID: 'int',
    from: 'int',
    to: 'int',
    objID: 'intarray',
    objNum: 'intarray',
  },
  [],
);
export default arenadailyreward;
declare module '../schema' {
  interface Tables {
    arenadailyreward: typeof arenadailyreward;
  }
}
