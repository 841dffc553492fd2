import { table } from '../schema';

const petnewid = table(
  'petnewid',
  {
    ID: 'int',
    petBaseId: 'int',
    newQuality: 'int',
    lv: 'int',
  },
  [],
);
export default petnewid;
declare module '../schema' {
  interface Tables {
    petnewid: typeof petnewid;
  }
}
