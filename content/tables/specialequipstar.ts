import { table } from '../schema';

const specialequipstar = table(
  'specialequipstar',
  {
    id: 'int',
    petId: 'int',
    star: 'int',
    skill1: 'int',
    skill2: 'int',
    skillDesc: 'text',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    value1: 'int',
    value2: 'int',
    value3: 'int',
    value4: 'int',
    costItem1: 'int',
    costItem2: 'int',
    costItem3: 'int',
    costNum1: 'int',
    costNum2: 'int',
    costNum3: 'int',
  },
  [],
);
export default specialequipstar;
declare module '../schema' {
  interface Tables {
    specialequipstar: typeof specialequipstar;
  }
}
