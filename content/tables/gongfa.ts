// Chi: five steps to a quality, each merged from two of the step before.
import { AttrIDEnum } from '../../src/rules/attributes';
import { CHAIN, chiId } from '../../src/rules/chi';
import { GROWTH } from '../../src/rules/growth';
import { table } from '../schema';
import { CHI } from '../world/chi';
import { iconCode } from '../world/words';

/**
 * Derives each row from its place in CHI alone: ID, quality, star, attributes and the Chi it is
 * merged from. The order of that list is therefore the order of growth, and inserting an entry in
 * the middle shifts all that follow.
 */
const STARS = 5;
/**
 * Spread into every row but the first, so all merges share the same terms.
 */
export const MERGE = { gongfaNum: 2, integrateProb: 7_000, failureAddProb: 1_000 };
/** The ways to get Chi: the draw and the Patrol. */
const WAYS = [33, 217];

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
    wayNum: 'intarray',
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
  CHI.map(([icon, zh, en, ...about], i) => {
    // With five stars to a quality, i = 4 is quality 1 with 5 stars, and i = 7 is quality 2 with 3
    // stars.
    const quality = 1 + Math.floor(i / STARS);
    // A missing value counts as 0, so that Math.round doesn't yield NaN.
    const [atk, hp, def] = GROWTH.chi.gives(i + 1).map(value => Math.round(value ?? 0));
    // As i counts from 0, chiId(i + 1) is the row's own ID and chiId(i) that of the step before.
    // The first row has no step before it, so it gets no merge columns.
    return {
      ID: chiId(i + 1),
      quality,
      starNum: 1 + (i % STARS),
      type: CHAIN,
      code: iconCode('holy_essence', icon),
      spine: `aura_chi_${quality}`,
      name: [`${zh}真气`, `${en} Chi`] as const,
      instruction: about,
      wayNum: WAYS,
      ...(i > 0 && { needGongfaID: chiId(i), ...MERGE }),
      effectType1: AttrIDEnum.ATK,
      effectValue1: atk,
      effectType2: AttrIDEnum.HP,
      effectValue2: hp,
      effectType3: AttrIDEnum.DEF,
      effectValue3: def,
    };
  }),
);
export default gongfa;
declare module '../schema' {
  interface Tables {
    gongfa: typeof gongfa;
  }
}
