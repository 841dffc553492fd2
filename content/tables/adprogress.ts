import { table } from '../schema';

const adprogress = table(
  'adprogress',
  {
    ID: 'int',
    progress: 'int',
    item1: 'int',
    itemNum1: 'int',
  },
  [],
);
export default adprogress;
declare module '../schema' {
  interface Tables {
    adprogress: typeof adprogress;
  }
}
