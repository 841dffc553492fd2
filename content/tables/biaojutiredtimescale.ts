// How many times as long an escort takes, by the Stamina that its agency has left.
import { table } from '../schema';

const biaojutiredtimescale = table(
  'biaojutiredtimescale',
  {
    id: 'int',
    tiredMax: 'int',
    tiredMin: 'int',
    scale: 'int',
  },
  [
    { id: 1, tiredMin: 11, tiredMax: 999, scale: 1 },
    { id: 2, tiredMin: 1, tiredMax: 10, scale: 2 },
    { id: 3, tiredMin: 0, tiredMax: 0, scale: 100 },
  ],
);
export default biaojutiredtimescale;
declare module '../schema' {
  interface Tables {
    biaojutiredtimescale: typeof biaojutiredtimescale;
  }
}
