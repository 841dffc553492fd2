import { table } from '../schema';

const petstarlv = table(
  'petstarlv',
  {
    index: 'int',
    petId: 'int',
    awake: 'int',
    isOpen: 'int',
    skill1: 'int',
    skill2: 'int',
    desc: 'text',
    lockGrade: 'int',
    itemID1: 'int',
    itemID2: 'int',
    itemID3: 'int',
    itemID4: 'int',
    itemID5: 'int',
    itemNum1: 'int',
    itemNum2: 'int',
    itemNum3: 'int',
    itemNum4: 'int',
    itemNum5: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectType5: 'int',
    effectType6: 'int',
    effectValue1: 'number',
    effectValue2: 'number',
    effectValue3: 'number',
    effectValue4: 'number',
    effectValue5: 'number',
    effectValue6: 'number',
  },
  [],
);
export default petstarlv;
declare module '../schema' {
  interface Tables {
    petstarlv: typeof petstarlv;
  }
}
