import { table } from '../schema';

const specialequiplevel = table(
  'specialequiplevel',
  {
    lv: 'int',
    costItem1: 'int',
    costItem2: 'int',
    costItem3: 'int',
    costNum1: 'int',
    costNum2: 'int',
    costNum3: 'int',
  },
  [],
);
export default specialequiplevel;
declare module '../schema' {
  interface Tables {
    specialequiplevel: typeof specialequiplevel;
  }
}
