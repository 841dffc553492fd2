import { table } from '../schema';

const adentrance = table(
  'adentrance',
  {
    ID: 'int',
    desc: 'text',
    wayNum: 'int',
    sort: 'int',
  },
  [],
);
export default adentrance;
declare module '../schema' {
  interface Tables {
    adentrance: typeof adentrance;
  }
}
