import { table } from '../schema';

const xinfaconfig = table(
  'xinfaconfig',
  {
    id: 'int',
    battleBuff: 'string',
    icon: 'string',
    name: 'text',
    quality: 'int',
    maxLv: 'int',
    buffDesc: 'text',
    desc: 'text',
    effectType1: 'int',
    effectValue1: 'int',
    effectType2: 'int',
    effectValue2: 'int',
    effectType3: 'int',
    effectValue3: 'int',
    effectType4: 'int',
    effectValue4: 'int',
  },
  [],
);
export default xinfaconfig;
declare module '../schema' {
  interface Tables {
    xinfaconfig: typeof xinfaconfig;
  }
}
