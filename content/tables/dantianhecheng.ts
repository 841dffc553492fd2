// The chance, in 1/10000, that five Currents of a level merge.
import { table } from '../schema';

const rows = [4000, 8000, 10000, 10000].map((prob, i) => ({ id: i + 1, prob }));

const dantianhecheng = table(
  'dantianhecheng',
  {
    id: 'int',
    prob: 'int',
  },
  rows,
);
export default dantianhecheng;
declare module '../schema' {
  interface Tables {
    dantianhecheng: typeof dantianhecheng;
  }
}
