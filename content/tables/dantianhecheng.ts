import { table } from '../schema';

const dantianhecheng = table(
  'dantianhecheng',
  {
    id: 'int',
    prob: 'int',
  },
  [],
);
export default dantianhecheng;
declare module '../schema' {
  interface Tables {
    dantianhecheng: typeof dantianhecheng;
  }
}
