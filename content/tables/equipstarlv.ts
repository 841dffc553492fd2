// Stars of gear. What they give adds up, star by star.
import { AttrIDEnum } from '../../src/rules/attributes';
import { GROWTH, STAR_MILLIONS, STAR_SAND, starAttack } from '../../src/rules/growth';
import { table } from '../schema';
import { range } from '../world/words';

/**
 * Turns the star curves of the growth rules into one row a star, with its price in two items and
 * two attributes for each of four pieces. In a starEffect column the first digit is the piece and
 * the second the attribute's place, so Type31 goes with Num31. The first attribute follows
 * starAttack, while the second stays at SECOND for every star.
 */
const { ATK, HP, DEF1, DEF2, SUBHURT, DODGE, ADDHURT, EXACT } = AttrIDEnum;
const SAND = 40581;
const COINS = 43001;
/** The second attribute that a star gives to each piece, in 1/10000. */
const SECOND = 200;
/**
 * IDs start at 1 but the cost lists at 0, hence ID - 1. STAR_SAND and STAR_MILLIONS need an entry
 * for each star, or its price comes out as undefined or NaN.
 */
const rows = range(GROWTH.stars.rows).map(ID => {
  // HP and both defences derive from this one number: an attack of 25 gives 125 HP and 13 for each
  // defence, as 12.5 rounds up.
  const attack = starAttack(ID);
  return {
    ID,
    starCostType1: SAND,
    starCostNum1: STAR_SAND[ID - 1],
    starCostType2: COINS,
    starCostNum2: STAR_MILLIONS[ID - 1] * 1_000_000,
    starEffectType11: ATK,
    starEffectNum11: attack,
    starEffectType12: SUBHURT,
    starEffectNum12: SECOND,
    starEffectType21: HP,
    starEffectNum21: 5 * attack,
    starEffectType22: DODGE,
    starEffectNum22: SECOND,
    starEffectType31: DEF1,
    starEffectNum31: Math.round(attack / 2),
    starEffectType32: ADDHURT,
    starEffectNum32: SECOND,
    starEffectType41: DEF2,
    starEffectNum41: Math.round(attack / 2),
    starEffectType42: EXACT,
    starEffectNum42: SECOND,
  };
});

const equipstarlv = table(
  'equipstarlv',
  {
    ID: 'int',
    starCostType1: 'int',
    starCostType2: 'int',
    starCostType3: 'int',
    starCostType4: 'int',
    starCostNum1: 'int',
    starCostNum2: 'int',
    starCostNum3: 'int',
    starCostNum4: 'int',
    starEffectType11: 'int',
    starEffectType12: 'int',
    starEffectType21: 'int',
    starEffectType22: 'int',
    starEffectType31: 'int',
    starEffectType32: 'int',
    starEffectType41: 'int',
    starEffectType42: 'int',
    starEffectNum11: 'int',
    starEffectNum12: 'int',
    starEffectNum21: 'int',
    starEffectNum22: 'int',
    starEffectNum31: 'int',
    starEffectNum32: 'int',
    starEffectNum41: 'int',
    starEffectNum42: 'int',
  },
  rows,
);
export default equipstarlv;
declare module '../schema' {
  interface Tables {
    equipstarlv: typeof equipstarlv;
  }
}
