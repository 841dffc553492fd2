// Stars of keepsakes: they strengthen the hero and change his skills.
import { AttrIDEnum } from '../../src/rules/attributes';
import type { Text } from '../schema';
import { table } from '../schema';
import type { Hero } from '../world/fighter';
import { heroes } from '../world/heroes';
import { added, skillId, tellAdded } from '../world/skillcode';
import { range } from '../world/words';

const TRUE_CLASP = 40586;
const COINS = 43001;
/**
 * Indexed by star, with star 0 first, so it needs six entries for the stars 0 to 5. HP, attack and
 * defence share the one figure.
 */
const RISE = [0, 500, 1000, 1500, 2000, 3000];
/** The stars that change a skill, each with the last digits of the changed Basic Skill's id. */
const STEP: Record<number, string> = { 1: '41', 3: '51', 5: '61' };

/** What the stars add, in words; the Ultimate gains only with five. */
function told(keepsake: string, star: number): Text {
  // Turns the stars 1, 3 and 5 into the indexes 0, 1 and 2. An even star would give a fraction, so
  // row calls this only for stars listed in STEP.
  const parts = added(keepsake, (star - 1) / 2)
    .slice(0, star === 5 ? 2 : 1)
    .map(tellAdded);
  // Turns the list of language pairs into one pair of texts; the Chinese parts join without a
  // space, the English ones with one.
  return [parts.map(([zh]) => zh).join(''), parts.map(([, en]) => en).join(' ')];
}
/**
 * Star 3 gives the first skill the ending 51, leaves the second at 0, raises three attributes by
 * 1500 and the fourth by 7500, and costs 3 clasps and 30,000,000 coins. Star 0 has no cost cells,
 * because spreading 0 adds nothing.
 */
function row(who: Hero, star: number) {
  // Undefined for the stars 0, 2 and 4, which then get skill1 0 and no skillDesc.
  const step = STEP[star];
  const rise = RISE[star];
  return {
    id: who.id * 100 + star,
    petId: who.id,
    star,
    skill1: step ? skillId(who, 1, step) : 0,
    skill2: star === 5 ? skillId(who, 2, '41') : 0,
    ...(step && { skillDesc: told(who.keepsake!.does, star) }),
    effectType1: AttrIDEnum.HPPER,
    value1: rise,
    effectType2: AttrIDEnum.ATKPER,
    value2: rise,
    effectType3: AttrIDEnum.DEFPER,
    value3: rise,
    effectType4: AttrIDEnum.CRITHURTSUB,
    value4: 2500 * star,
    ...(star && { costItem1: TRUE_CLASP, costNum1: star, costItem2: COINS, costNum2: star * 10_000_000 }),
  };
}
/**
 * The filter has to stay in front of row, which reads who.keepsake without checking it.
 */
const rows = heroes.filter(({ keepsake }) => keepsake).flatMap(who => range(6, 0).map(star => row(who, star)));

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
  rows,
);
export default specialequipstar;
declare module '../schema' {
  interface Tables {
    specialequipstar: typeof specialequipstar;
  }
}
