import { table } from '../schema';

const shenbinglevel = table(
  'shenbinglevel',
  {
    id: 'int',
    costItem1: 'int',
    costItem2: 'int',
    costNum1: 'int',
    costNum2: 'int',
    costItem3: 'int',
    costNum3: 'int',
  },
  [],
);
export default shenbinglevel;
declare module '../schema' {
  interface Tables {
    shenbinglevel: typeof shenbinglevel;
  }
}
