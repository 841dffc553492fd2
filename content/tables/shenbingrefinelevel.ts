import { table } from '../schema';

const shenbingrefinelevel = table(
  'shenbingrefinelevel',
  {
    id: 'int',
    shenbingId: 'int',
    level: 'int',
    maxEnhanceLevel: 'int',
    costItem1: 'int',
    costItem2: 'int',
    costNum1: 'int',
    costNum2: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    costItem3: 'int',
    costNum3: 'int',
  },
  [],
);
export default shenbingrefinelevel;
declare module '../schema' {
  interface Tables {
    shenbingrefinelevel: typeof shenbingrefinelevel;
  }
}
