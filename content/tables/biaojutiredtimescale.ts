import { table } from '../schema';

const biaojutiredtimescale = table(
  'biaojutiredtimescale',
  {
    id: 'int',
    tiredMax: 'int',
    tiredMin: 'int',
    scale: 'int',
  },
  [],
);
export default biaojutiredtimescale;
declare module '../schema' {
  interface Tables {
    biaojutiredtimescale: typeof biaojutiredtimescale;
  }
}
