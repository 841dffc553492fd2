import { table } from '../schema';

const specialequipquality = table(
  'specialequipquality',
  {
    id: 'int',
    petId: 'int',
    brokenMirror: 'int',
    maxLv: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectType5: 'int',
    effectType6: 'int',
    value1: 'int',
    value2: 'int',
    value3: 'int',
    value4: 'int',
    value5: 'int',
    value6: 'int',
    grow1: 'int',
    grow2: 'int',
    grow3: 'int',
    grow4: 'int',
    grow5: 'int',
    grow6: 'int',
    costItem1: 'int',
    costItem2: 'int',
    costItem3: 'int',
    costNum1: 'int',
    costNum2: 'int',
    costNum3: 'int',
  },
  [],
);
export default specialequipquality;
declare module '../schema' {
  interface Tables {
    specialequipquality: typeof specialequipquality;
  }
}
