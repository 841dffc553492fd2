import { table } from '../schema';

const costcount = table(
  'costcount',
  {
    id: 'int',
    costType: 'int',
    count: 'int',
    cost: 'int',
  },
  [],
);
export default costcount;
declare module '../schema' {
  interface Tables {
    costcount: typeof costcount;
  }
}
