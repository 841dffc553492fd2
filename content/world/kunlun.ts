// The Kunlun Realm: who comes down the mountain on which weekday, and what fights and ranks pay.
import { BOSS_RANKING } from '../../src/rules/challenges';
import { MONEY } from './money';
import { whoIs } from './road';
import { GOODS, goodsCells, minutes, type Pay } from './teams';
import { range } from './words';

/** The daily opening hours: wide enough for a visit in the morning and one in the evening. */
const HOURS = '06:00:00-23:30:00';
/** The boss of each weekday, from Monday. */
export const bossRows = [10144, 10143, 10120, 10144, 10130, 10143, 10144].map((petId, i) => ({ id: i + 1, name: whoIs(petId).name, time: HOURS, petId }));

/** The player level from which every fight pays more than Coins. */
export const FLASKS_FROM = 75;
/** The pay of a fight: a row for each five player levels, from 40. */
export const fightPayRows = range(25).map(id => {
  const lvMin = 35 + 5 * id;
  const middle = lvMin + 2;
  const late: Pay = [
    [GOODS.STAR_SAND, Math.round((middle / 57) ** 3 - 1.7)],
    [GOODS.CURRENT_FLASK, 5],
  ];
  return { id, lvMin, lvMax: lvMin + 4, ...goodsCells([minutes(5, middle), ...(lvMin >= FLASKS_FROM ? late : [])]) };
});

const LAST_RANK = 9999;
const BRACKETS = [
  [BOSS_RANKING.PLAYERS, GOODS.TREASURE_TICKET, 10],
  [BOSS_RANKING.GUILDS, GOODS.WOODEN_CHEST, 3],
] as const;

export const rankPayRows = BRACKETS.flatMap(([type, forAll, best]) => [
  {
    type,
    rankMin: 1,
    rankMax: best,
    ...goodsCells([
      [forAll, 1],
      [MONEY.INGOTS, 10],
    ]),
  },
  { type, rankMin: best + 1, rankMax: LAST_RANK, ...goodsCells([[forAll, 1]]) },
]).map((row, i) => ({ id: i + 1, ...row }));
