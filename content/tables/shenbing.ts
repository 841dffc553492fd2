// Kinds of fabled weapons. All are equally strong; effectGrow is what a hundred levels add.
import { WEAPON_QUALITY } from '../../src/rules/weapons';
import { table } from '../schema';
import { threeEffects, weapons } from '../world/weapons';

/**
 * The three numbers are HP, Attack and Defence, in the order shenbingquenching.ts also hands to
 * threeEffects, and the effectGrow columns follow it. Growth is kept per hundred levels because
 * one level adds fractions, such as 880.4 HP, which an int column cannot hold.
 */
const shenbing = table(
  'shenbing',
  {
    id: 'int',
    quality: 'int',
    name: 'text',
    type: 'int',
    desc: 'text',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectGrow1: 'int',
    effectGrow2: 'int',
    effectGrow3: 'int',
  },
  weapons.map(({ id, name, type, about }) => ({
    id,
    quality: WEAPON_QUALITY,
    name,
    type,
    desc: about,
    ...threeEffects([2475, 105, 90]),
    effectGrow1: 88040,
    effectGrow2: 3522,
    effectGrow3: 2935,
  })),
);
export default shenbing;
declare module '../schema' {
  interface Tables {
    shenbing: typeof shenbing;
  }
}
