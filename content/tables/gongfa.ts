import { table } from '../schema';

const gongfa = table(
  'gongfa',
  {
    ID: 'int',
    quality: 'int',
    code: 'string',
    starNum: 'int',
    spine: 'string',
    type: 'int',
    name: 'text',
    instruction: 'text',
    code1: 'string',
    icon: 'string',
    frameType: 'int',
    needGongfaID: 'int',
    gongfaNum: 'int',
    integrateProb: 'int',
    failureAddProb: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectType5: 'int',
    effectType6: 'int',
    effectType7: 'int',
    effectType8: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectValue4: 'int',
    effectValue5: 'int',
    effectValue6: 'int',
    effectValue7: 'int',
    effectValue8: 'int',
  },
  [],
);
export default gongfa;
declare module '../schema' {
  interface Tables {
    gongfa: typeof gongfa;
  }
}
