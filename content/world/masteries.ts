// Masteries of gear, as the tables equiplvmaster, equipqualitymaster and equipstarmaster hold them. The weakest of the four pieces decides.
import { range } from './words';

export const MASTERY = {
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
} as const;

type Gift = readonly [effect: number, eachLevel: number];

/** needs: what the weakest piece must have reached for a level. */
export const masteries = (levels: number, needs: (level: number) => number, [a, b, c, d]: readonly [Gift, Gift, Gift, Gift]) =>
  range(levels).map(level => ({
    id: level,
    level,
    equipLevel: needs(level),
    effectType1: a[0],
    effectValue1: a[1] * level,
    effectType2: b[0],
    effectValue2: b[1] * level,
    effectType3: c[0],
    effectValue3: c[1] * level,
    effectType4: d[0],
    effectValue4: d[1] * level,
  }));
