import { table } from '../schema';

const guildjoinset = table(
  'guildjoinset',
  {
    ID: 'int',
    type: 'int',
    param: 'intarray',
    desc: 'text',
  },
  [],
);
export default guildjoinset;
declare module '../schema' {
  interface Tables {
    guildjoinset: typeof guildjoinset;
  }
}
