import { table } from '../schema';

const breakpvp = table(
  'breakpvp',
  {
    id: 'int',
    type: 'int',
    desc: 'text',
    prama1: 'int',
    prama2: 'int',
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
  },
  [],
);
export default breakpvp;
declare module '../schema' {
  interface Tables {
    breakpvp: typeof breakpvp;
  }
}
