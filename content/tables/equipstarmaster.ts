// Star Mastery: counts the piece with the fewest stars.

import { AttrIDEnum } from '../../src/rules/attributes';
import { table } from '../schema';
import { range } from '../world/words';

const { CRIT, UNCRIT, ADDHURT, SUBHURT } = AttrIDEnum;

const equipstarmaster = table(
  'equipstarmaster',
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
  range(15).map(level => ({
    id: level,
    level,
    equipLevel: level,
    effectType1: CRIT,
    effectValue1: 50 * level,
    effectType2: UNCRIT,
    effectValue2: 50 * level,
    effectType3: ADDHURT,
    effectValue3: 50 * level,
    effectType4: SUBHURT,
    effectValue4: 50 * level,
  })),
);
export default equipstarmaster;
declare module '../schema' {
  interface Tables {
    equipstarmaster: typeof equipstarmaster;
  }
}
