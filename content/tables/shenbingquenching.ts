import { table } from '../schema';

const shenbingquenching = table(
  'shenbingquenching',
  {
    id: 'int',
    shenbingId: 'int',
    level: 'int',
    costItem1: 'int',
    costNum1: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    costItem2: 'int',
    costNum2: 'int',
    costItem3: 'int',
    costNum3: 'int',
  },
  [],
);
export default shenbingquenching;
declare module '../schema' {
  interface Tables {
    shenbingquenching: typeof shenbingquenching;
  }
}
