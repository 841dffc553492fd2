// Enhance Mastery: counts the weakest of the four pieces.

import { AttrIDEnum } from '../../src/rules/attributes';
import { table } from '../schema';
import { range } from '../world/words';

const { ATK, HP, DEF1, DEF2 } = AttrIDEnum;

const equiplvmaster = table(
  'equiplvmaster',
  {
    id: 'int',
    level: 'int',
    equipLevel: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectType5: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectValue4: 'int',
    effectValue5: 'int',
  },
  range(32).map(level => ({
    id: level,
    level,
    equipLevel: 10 * level,
    effectType1: ATK,
    effectValue1: 15 * level,
    effectType2: HP,
    effectValue2: 75 * level,
    effectType3: DEF1,
    effectValue3: 8 * level,
    effectType4: DEF2,
    effectValue4: 8 * level,
  })),
);
export default equiplvmaster;
declare module '../schema' {
  interface Tables {
    equiplvmaster: typeof equiplvmaster;
  }
}
