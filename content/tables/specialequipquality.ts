// Qualities of keepsakes: how far they grow, and what a grade gives.
import { AttrIDEnum } from '../../src/rules/attributes';
import { JOBS } from '../../src/rules/fighters';
import { table } from '../schema';
import type { Hero } from '../world/fighter';
import { heroes } from '../world/heroes';

const { HP, ATK, DEF, EXACT, CRIT, UNCRIT, SUBHURT } = AttrIDEnum;
const FINE_PATCH = 40583;
/** Highest grade, growth a grade, patches to the next quality. Guards and helpers grow in defence, the others in attack. */
const STEPS = [
  { maxLv: 10, hp: 371, def: 0, atk: 0, first: 0, second: 0, patches: 10 },
  { maxLv: 30, hp: 495, def: 33, atk: 66, first: 0, second: 0, patches: 20 },
  { maxLv: 60, hp: 618, def: 41, atk: 82, first: 25, second: 0, patches: 30 },
  { maxLv: 100, hp: 742, def: 49, atk: 99, first: 30, second: 30, patches: 0 },
];
/**
 * The quality is an index into STEPS, from 0 to 3, and also the last digits of the id: hero 10022
 * at quality 2 gets 1002202. A growth of 0 turns its effect type into 0 as well, so no row names
 * an attribute that doesn't grow. At quality 2 a guard grows by 618 HP, 41 DEF and 25 UNCRIT,
 * another hero by 618 HP, 82 ATK and 25 CRIT.
 */
function row({ id, job }: Hero, quality: number) {
  const { maxLv, hp, def, atk, first, second, patches } = STEPS[quality];
  // This one flag picks both the attribute and its amount, so effectType2 and grow2 have to keep
  // testing it together.
  const guards = JOBS[job].arts > 2;
  return {
    id: 100 * id + quality,
    petId: id,
    brokenMirror: quality,
    maxLv,
    effectType1: HP,
    grow1: hp,
    effectType2: def ? (guards ? DEF : ATK) : 0,
    grow2: guards ? def : atk,
    effectType3: first ? (guards ? UNCRIT : CRIT) : 0,
    grow3: first,
    effectType4: second ? (guards ? SUBHURT : EXACT) : 0,
    grow4: second,
    costItem1: patches ? FINE_PATCH : 0,
    costNum1: patches,
  };
}
/**
 * The position in STEPS becomes the quality, so reordering the steps would change the ids.
 */
const rows = heroes.filter(({ keepsake }) => keepsake).flatMap(who => STEPS.map((_, quality) => row(who, quality)));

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
  rows,
);
export default specialequipquality;
declare module '../schema' {
  interface Tables {
    specialequipquality: typeof specialequipquality;
  }
}
