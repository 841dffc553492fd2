// Refine Mastery: counts the piece of the lowest quality.

import { AttrIDEnum } from '../../src/rules/attributes';
import { table } from '../schema';
import { range } from '../world/words';

const { ATKPER, HPPER, DEF1PER, DEF2PER } = AttrIDEnum;

const equipqualitymaster = table(
  'equipqualitymaster',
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
  range(6).map(level => ({
    id: level,
    level,
    equipLevel: level + 1,
    effectType1: ATKPER,
    effectValue1: 100 * level,
    effectType2: HPPER,
    effectValue2: 100 * level,
    effectType3: DEF1PER,
    effectValue3: 100 * level,
    effectType4: DEF2PER,
    effectValue4: 100 * level,
  })),
);
export default equipqualitymaster;
declare module '../schema' {
  interface Tables {
    equipqualitymaster: typeof equipqualitymaster;
  }
}
