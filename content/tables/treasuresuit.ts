// Sets of treasures. What a tier gives grows with the number of members.
import { AttrIDEnum as A } from '../../src/rules/attributes';
import { table } from '../schema';
import { ROOMS, suitId, TREASURES } from '../world/treasures';

/**
 * Set and tier together move the index, so the three tiers of a set give three different shares;
 * the second set starts with HPPER.
 */
const SHARES = [A.ATKPER, A.HPPER, A.DEFPER];
/**
 * Each tier moves three places on. The first set gets DODGE at its second tier and CRITHURT at its
 * third.
 */
const RATES = [A.CRIT, A.UNCRIT, A.EXACT, A.DODGE, A.ADDHURT, A.SUBHURT, A.CRITHURT, A.CRITHURTSUB];
/** The star that each tier needs, and what one member adds to its share and its rate. */
export const TIERS = [
  [0, 25, 0],
  [2, 25, 10],
  [4, 50, 15],
];

/**
 * Columns ending in two digits name the tier first and the effect second: effectValue31 is the
 * share of the third tier. With four members that tier gives 50 * 4 = 200 of its share and 15 * 4
 * = 60 of its rate. The first tier has rate 0, and the && then makes its effect type 0 too. Sets
 * count from 1 but ROOMS from 0, hence i + 1. There are columns for four members, so a room can't
 * hold more.
 */
const treasuresuit = table(
  'treasuresuit',
  {
    ID: 'int',
    suitName: 'text',
    suitDesc: 'text',
    needTreasureId1: 'int',
    needTreasureId2: 'int',
    needTreasureId3: 'int',
    needTreasureId4: 'int',
    suitEffectNeedStar1: 'int',
    suitEffectNeedStar2: 'int',
    suitEffectNeedStar3: 'int',
    suitEffect11: 'int',
    suitEffect12: 'int',
    suitEffect13: 'int',
    suitEffect14: 'int',
    suitEffect21: 'int',
    suitEffect22: 'int',
    suitEffect23: 'int',
    suitEffect24: 'int',
    suitEffect31: 'int',
    suitEffect32: 'int',
    suitEffect33: 'int',
    suitEffect34: 'int',
    effectValue11: 'int',
    effectValue12: 'int',
    effectValue13: 'int',
    effectValue14: 'int',
    effectValue21: 'int',
    effectValue22: 'int',
    effectValue23: 'int',
    effectValue24: 'int',
    effectValue31: 'int',
    effectValue32: 'int',
    effectValue33: 'int',
    effectValue34: 'int',
  },
  ROOMS.map(({ name, about, things }, i) => ({
    ID: suitId(i + 1),
    suitName: name,
    suitDesc: about,
    ...Object.fromEntries(TREASURES.filter(({ set }) => set === i + 1).map(({ id }, n) => [`needTreasureId${n + 1}`, id])),
    ...Object.fromEntries(
      TIERS.flatMap(([star, share, rate], t) => [
        [`suitEffectNeedStar${t + 1}`, star],
        [`suitEffect${t + 1}1`, SHARES[(i + t) % SHARES.length]],
        [`effectValue${t + 1}1`, share * things.length],
        [`suitEffect${t + 1}2`, rate && RATES[(i + 3 * t) % RATES.length]],
        [`effectValue${t + 1}2`, rate * things.length],
      ]),
    ),
  })),
);
export default treasuresuit;
declare module '../schema' {
  interface Tables {
    treasuresuit: typeof treasuresuit;
  }
}
