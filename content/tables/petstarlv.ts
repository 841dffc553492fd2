// Awakening comes with quality, and one level brings a skill. Materials and gains are those of the closed page: nothing pays its pills.
import { AttrIDEnum } from '../../src/rules/attributes';
import { constants } from '../../src/rules/constants';
import { TOP_AWAKE } from '../../src/rules/fighters';
import type { Text } from '../schema';
import { table } from '../schema';
import type { Hero } from '../world/fighter';
import { heroes } from '../world/heroes';
import { skillId, steps, tellAdded } from '../world/skillcode';
import { range } from '../world/words';

/** The awakening level that brings the second form of a skill, by base quality. */
const WAKES: Record<number, number> = { 3: 6, 4: 8, 5: 10 };
/**
 * Levels 1 to 6 take their price from the list. Beyond it the lookup is undefined and the product
 * NaN, which is falsy, so || moves on to the formula: level 7 costs 20 * 100,000 = 2,000,000
 * coins. From level 13 on the price stays at 5,000,000.
 */
const price = (awake: number) => [1, 2, 4, 8, 10, 15][awake - 1] * 100_000 || Math.min(50, 5 * awake - 15) * 100_000;
const NOTHING: Text = ['', ''];

/**
 * The id is an item in materials and an attribute in gains; columns treats both alike.
 */
type Pair = readonly [id: number, amount: number];
/** Coins, others of his kind, Stand-in Cards of his camp, pills. */
const materials = (who: Hero, awake: number): Pair[] => [
  [constants.ITEM_GOLD, price(awake)],
  [who.id, Math.min(5, Math.ceil((awake - 3) / 2))],
  [constants.ITEM_AWAKE_PETCARD + 10 * who.quality + who.camp, Math.ceil((awake - 1) / 4)],
  [constants.ITEM_GRADE, 5 * awake],
];
const gains = (awake: number): Pair[] => [
  [AttrIDEnum.ATK, 10 * awake],
  [AttrIDEnum.HP, 50 * awake],
];
/** Numbered pairs of columns, without gaps. */
const columns = (first: string, second: string, pairs: readonly Pair[]) =>
  Object.fromEntries(
    pairs
      .filter(([, amount]) => amount > 0)
      .flatMap(([id, amount], i) => [
        [first + (i + 1), id],
        [second + (i + 1), amount],
      ]),
  );

/**
 * Makes one row without its index, which can only be given once the rows of all heroes stand in
 * one list.
 */
function row(who: Hero, awake: number) {
  // Type 1 fills normal and type 2 fills big. A skill id appears only at the level WAKES names for
  // his base quality, so at level 8 for quality 4, and only if his skill of that type has a step
  // '11'. Otherwise the cell is 0, also for a quality that WAKES lacks.
  const [normal, big] = ([1, 2] as const).map(type =>
    awake === WAKES[who.quality] && steps(who, type).some(([step]) => step === '11') ? skillId(who, type, '11') : 0,
  );
  // Amounts of zero or less drop out before columns numbers the pairs. At level 1 others of his
  // kind come to -1 and cards to 0, so coins become itemID1 and the pills itemID2; at level 4 all
  // four materials are there and the pills move to itemID4.
  return {
    petId: who.id,
    awake,
    isOpen: 1,
    skill1: normal,
    skill2: big,
    desc: who.awakened && (normal || big) ? tellAdded(who.awakened) : NOTHING,
    ...columns('itemID', 'itemNum', materials(who, awake)),
    ...columns('effectType', 'effectValue', gains(awake)),
  };
}
/**
 * Levels start at 1. The index runs on from hero to hero, so a new hero or a higher TOP_AWAKE
 * shifts the index of every row after it.
 */
const rows = heroes.flatMap(who => range(TOP_AWAKE[who.quality]).map(awake => row(who, awake))).map((cells, i) => ({ index: i + 1, ...cells }));

const petstarlv = table(
  'petstarlv',
  {
    index: 'int',
    petId: 'int',
    awake: 'int',
    isOpen: 'int',
    skill1: 'int',
    skill2: 'int',
    desc: 'text',
    lockGrade: 'int',
    itemID1: 'int',
    itemID2: 'int',
    itemID3: 'int',
    itemID4: 'int',
    itemID5: 'int',
    itemNum1: 'int',
    itemNum2: 'int',
    itemNum3: 'int',
    itemNum4: 'int',
    itemNum5: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectType5: 'int',
    effectType6: 'int',
    effectValue1: 'number',
    effectValue2: 'number',
    effectValue3: 'number',
    effectValue4: 'number',
    effectValue5: 'number',
    effectValue6: 'number',
  },
  rows,
);
export default petstarlv;
declare module '../schema' {
  interface Tables {
    petstarlv: typeof petstarlv;
  }
}
