// The Trials: 36 chapters of five, later ten stages, each with three conditions for its stars.
import { stageLevel } from '../../src/rules/pacing';
import { STAR_FOR, trialId } from '../../src/rules/trials';
import type { Text } from '../schema';
import { guestsAt } from './guests';
import { MONEY } from './money';
import { places } from './places';
import { FOE_TABLES, whoIs } from './road';
import { GOODS, gang, goodsCells, inTurn, minutes, ofRank, placeCells, teamRows } from './teams';
import { range } from './words';

/**
 * Every chapter reads places[chapter - 1], so that table needs at least this many entries.
 */
const CHAPTERS = 36;
/**
 * Ten chapters of 5 and 26 of 10 make 310 stages. Star thresholds, the boss's stage and the
 * running count n all follow from this.
 */
const stagesIn = (chapter: number) => (chapter <= 10 ? 5 : 10);
/** The stage of the road that opens a chapter. The first chapter is open from the start, and uses this only for its strength. */
const roadStage = (chapter: number) => (chapter <= 9 ? 130 + 30 * chapter : 40 + 40 * chapter);
/**
 * The three slopes are set so that the amount keeps rising where they meet: 50 in chapter 9, 54 in
 * chapter 10, 70 in chapter 14, 73 in chapter 15.
 */
const threads = (chapter: number) => (chapter <= 9 ? 5 + 5 * chapter : chapter <= 14 ? 14 + 4 * chapter : 28 + 3 * chapter);

/**
 * The three boxes open at one, two and three stars a stage on average: 5, 10, 15 in a short
 * chapter, 10, 20, 30 in a long one, so the last needs every star. lockStarNum rises to 20 in
 * chapter 12, one chapter after the first long one.
 */
export const chapterRows = range(CHAPTERS).map(chapter => {
  // Runs from 1 to 9. The second box's reward grows with it by 50 at first and then by 100: 200,
  // 250, 300, 400, and so on to 900.
  const fourth = Math.ceil(chapter / 4);
  // Growth nearly stops after chapter 26: that one pays 5,616,000, the next 5,632,000 and the last
  // 5,776,000.
  const coins = 216_000 * Math.min(26, chapter) + 16_000 * Math.max(0, chapter - 26);
  return {
    ID: chapter,
    name: places[chapter - 1].name,
    lockStarNum: chapter === 1 ? 0 : chapter <= 11 ? 10 : 20,
    lockMapdataId: chapter === 1 ? 0 : roadStage(chapter),
    ...Object.fromEntries(range(3).map(box => [`needStarNum${box}`, box * stagesIn(chapter)])),
    mapstarReward1: [MONEY.CARDS],
    rewardNum1: [100],
    mapstarReward2: [GOODS.OLD_THREAD],
    rewardNum2: [fourth <= 3 ? 150 + 50 * fourth : 100 * fourth],
    mapstarReward3: [GOODS.FINE_PATCH],
    rewardNum3: [2 + Math.ceil(chapter / 8)],
    ...goodsCells(
      [
        [GOODS.OLD_THREAD, threads(chapter)],
        [MONEY.COINS, coins],
      ],
      'cleanupReward',
      'cleanupRewardNum',
    ),
  };
});

/**
 * The placeholders count the params of a condition in order, so each language may place them as
 * its grammar wants. A kind that conditionsAt uses needs an entry here, as the index type accepts
 * any number and a gap would only show as an undefined desc.
 */
const WORDS: Readonly<Record<number, Text>> = {
  [STAR_FOR.VICTORY]: ['打赢', 'Win the fight'],
  [STAR_FOR.ROUNDS]: ['{0}回合内打赢', 'Win within {0} rounds'],
  [STAR_FOR.FEW_FALLEN]: ['倒下的侠客少于{0}位', 'Lose fewer than {0} heroes'],
  [STAR_FOR.HEALTH]: ['全队剩余气血高于{0}%', 'Keep more than {0}% of all HP'],
  [STAR_FOR.CAMP]: ['上阵{0}位{1}侠客', 'Bring {0} {1} heroes'],
  [STAR_FOR.CAMPS]: ['上阵{0}个阵营的侠客', 'Bring heroes of {0} camps'],
  [STAR_FOR.HEROES]: ['上阵{0}', 'Bring {0}'],
  [STAR_FOR.EARLY_KILL]: ['{0}回合内击倒一个敌人', 'Fell a foe by round {0}'],
  [STAR_FOR.KILLS_OF_ONE]: ['一位侠客击倒{0}个敌人', 'One hero fells {0} foes'],
  [STAR_FOR.EARLY_KILLS_IN_ROW]: ['{0}回合内击倒敌方{1}{2}人', 'Fell {2} in their {1} by round {0}'],
  [STAR_FOR.ROW_STANDS]: ['我方{0}无人倒下', 'Nobody falls in your {0}'],
};

/** The first star is for the victory, the second mostly for whom one brings, the third for how well it went. n: the stage, counted through all chapters. */
function conditionsAt(n: number): (readonly [kind: number, ...params: number[]])[] {
  // Five kinds here and seven below share no factor, so going round both in step brings the same
  // pair back only after 35 stages. Adding or removing an entry shifts the conditions of existing
  // stages.
  const second = [
    [STAR_FOR.EARLY_KILL, 2],
    [STAR_FOR.CAMP, 2, 1 + (n % 4)],
    [STAR_FOR.KILLS_OF_ONE, 2],
    [STAR_FOR.CAMPS, 3],
    // a plain kind, which every player has met
    [STAR_FOR.HEROES, inTurn(guestsAt(1), n).id],
  ] as const;
  const third = [
    [STAR_FOR.ROUNDS, 5],
    [STAR_FOR.FEW_FALLEN, 3],
    [STAR_FOR.HEALTH, 4000],
    [STAR_FOR.EARLY_KILLS_IN_ROW, 3, 0, 2],
    [STAR_FOR.ROW_STANDS, 1],
    [STAR_FOR.ROUNDS, 4],
    [STAR_FOR.FEW_FALLEN, 2],
  ] as const;
  return [[STAR_FOR.VICTORY], inTurn<(typeof second)[number]>(second, n), inTurn<(typeof third)[number]>(third, n)];
}

/**
 * The chapters are flattened before the second map, so n runs on from 0 to 309 and doesn't
 * restart: chapter 2 begins at 5, chapter 11 at 50.
 */
const stages = range(CHAPTERS)
  .flatMap(chapter => range(stagesIn(chapter)).map(stage => ({ chapter, stage })))
  .map(({ chapter, stage }, n) => {
    // Every third stage adds a level: stages 1 to 3 add none, 4 to 6 one, 7 to 9 two and the tenth
    // three.
    const level = stageLevel(roadStage(chapter)) + Math.floor((stage - 1) / 3);
    // Ranks alternate within a chapter, so n is halved to move each rank's list on by one at its
    // next turn: stages 1 to 4 of chapter 1 take common 0, elite 0, common 1, elite 1. With n
    // itself, every second hero would be passed over.
    const keeper = stage === stagesIn(chapter) ? whoIs(places[chapter - 1].boss) : inTurn(ofRank(stage % 2 ? 'common' : 'elite'), Math.floor(n / 2));
    const team = teamRows(gang(keeper, 'trial', n), level, { table: FOE_TABLES.trials, row: n + 1 });
    // Yields name and value pairs for Object.fromEntries. The victory has an empty param list, and
    // desc keeps its placeholders unfilled.
    const conditions = conditionsAt(n).flatMap(([kind, ...params], i) => [
      [`starCondition${i + 1}`, kind],
      [`param${i + 1}`, params],
      [`desc${i + 1}`, WORDS[kind]],
    ]);
    const row = {
      ID: trialId(chapter, stage),
      mapNum: chapter,
      sceneNum: stage,
      petID: keeper.id,
      ...Object.fromEntries(conditions),
      ...goodsCells([minutes(5, level), [MONEY.WHETSTONES, 100], [GOODS.FINE_PATCH, 1]], 'starReward', 'rewardNum'),
      ...placeCells('monster', team),
    };
    // The row's monster cells are made from this very team, so both are handed on together and the
    // two exports below can't drift apart.
    return { row, team };
  });
export const trialRows = stages.map(({ row }) => row);
export const trialFoes = stages.flatMap(({ team }) => team);
