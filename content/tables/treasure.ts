// Treasures. Each raises one of HP, Attack and Defence for everybody, and one rate for the hero who is fond of it.
import { AttrIDEnum as A } from '../../src/rules/attributes';
import { table } from '../schema';
import { heroes } from '../world/heroes';
import { suitId, TREASURE_DRAW, TREASURE_QUALITY, TREASURES } from '../world/treasures';
import { iconCode } from '../world/words';

/**
 * Treasures take these in turn by their position: the fifth, at index 4, gets ATKPER.
 */
const FOR_ALL = [A.HPPER, A.ATKPER, A.DEFPER];
/**
 * Taken in turn like FOR_ALL. As 3 and 7 share no factor, the same pair of effects comes back only
 * after 21 treasures.
 */
const FOR_ONE = [A.UNCRIT, A.CRIT, A.SUBHURT, A.ADDHURT, A.DODGE, A.EXACT, A.CRITHURT];
/**
 * The first treasure goes to this hero and each later one to the next in the list, starting over
 * at its end. Hero 10022 therefore has to stay in heroes: without him the index is -1, and the
 * first row would read the id of undefined. Reordering heroes or TREASURES changes who is fond of
 * what.
 */
const FIRST_HERO = heroes.findIndex(({ id }) => id === 10022);
/** Shards and Coins for each star. */
const STARS = [
  [50, 500_000],
  [50, 1_000_000],
  [100, 3_000_000],
  [100, 4_000_000],
  [150, 7_500_000],
];
/**
 * Spreads the pairs into numbered cells, built once and shared by all rows: the third star becomes
 * starCostChipNum3 100 and starCostGoldNum3 3,000,000. The names have to match the columns below,
 * so a sixth star needs two more columns.
 */
const starCosts = Object.fromEntries(
  STARS.flatMap(([shards, coins], i) => [
    [`starCostChipNum${i + 1}`, shards],
    [`starCostGoldNum${i + 1}`, coins],
  ]),
);

const treasure = table(
  'treasure',
  {
    ID: 'int',
    obtainWay: 'intarray',
    name: 'text',
    desc: 'text',
    code: 'string',
    quality: 'int',
    baseEffect1: 'int',
    baseEffect2: 'int',
    baseValue1: 'int',
    baseValue2: 'int',
    baseStarGrow1: 'int',
    baseStarGrow2: 'int',
    petOnly: 'int',
    onlyEffect1: 'int',
    onlyEffect2: 'int',
    onlyValue1: 'int',
    onlyValue2: 'int',
    onlyStarGrow1: 'int',
    onlyStarGrow2: 'int',
    suitId: 'int',
    chipId: 'int',
    compoundNum: 'int',
    starCostChipNum1: 'int',
    starCostChipNum2: 'int',
    starCostChipNum3: 'int',
    starCostChipNum4: 'int',
    starCostChipNum5: 'int',
    starCostGoldNum1: 'int',
    starCostGoldNum2: 'int',
    starCostGoldNum3: 'int',
    starCostGoldNum4: 'int',
    starCostGoldNum5: 'int',
    toChipNum: 'int',
    toMoneyNum: 'int',
  },
  TREASURES.map(({ id, shardID, set, thing: [icon, zh, en, ...about] }, i) => ({
    ID: id,
    obtainWay: [TREASURE_DRAW],
    name: [zh, en] as const,
    desc: about,
    code: iconCode('fabao', icon),
    quality: TREASURE_QUALITY,
    baseEffect1: FOR_ALL[i % FOR_ALL.length],
    baseValue1: 250,
    baseStarGrow1: 50,
    petOnly: heroes[(FIRST_HERO + i) % heroes.length].id,
    onlyEffect1: FOR_ONE[i % FOR_ONE.length],
    onlyValue1: 400,
    onlyStarGrow1: 160,
    suitId: suitId(set),
    chipId: shardID,
    compoundNum: 50,
    ...starCosts,
  })),
);
export default treasure;
declare module '../schema' {
  interface Tables {
    treasure: typeof treasure;
  }
}
