// The 1,600 stages of the road: what they pay, and who stands there.
import { fighter, powerOf } from '../../src/rules/fighters';
import { BOX_INGOTS, firstPay, hasBox, idle, isFight, LAST_STAGE, mapOf, mapOpens, STAGE, STAGES_OF_MAP, stageId, stageLevel } from '../../src/rules/pacing';
import { table } from '../schema';
import { FOE_TABLES, foeId, teamAt } from '../world/road';
import { range } from '../world/words';

/**
 * These five numbers go into the icon lists below, each matched by position with an amount in a
 * count list.
 */
const COINS = 43001;
const EXP = 43552;
const CARDS = 45002;
const INGOTS = 43501;
const WHETSTONES = 40571;

/**
 * Stages count from 1. Stage 0 would get sceneNum 0, since -1 % n is -1 in JavaScript.
 */
function row(stage: number) {
  const level = stageLevel(stage);
  const ID = stageId(stage);
  const first = firstPay(stage);
  // Pairs are filtered before they are split into icons and counts, so both lists lose the same
  // entries and stay aligned. A stage that pays no ingots shows four icons and four counts. The
  // cast is there because the inner arrays are not inferred as pairs.
  const pay = [
    [CARDS, first.cards],
    [COINS, first.coins],
    [EXP, first.exp],
    [WHETSTONES, first.whetstones],
    [INGOTS, first.ingots],
  ].filter(([, count]) => count) as [number, number][];
  // Amounts for one minute, possibly fractions. The circle counts multiply by 60 before rounding:
  // 2.4 coins show as 144 an hour, while goldRewardPerMin shows 2. Rounding first would give 120.
  const minute = idle(level);
  // Decides three things at once: the mapType, whether monster columns are filled, and whether
  // stagePower is above the fixed 0 of a chest stage.
  const fight = isFight(stage);
  // The circle icons and counts are two separate lists in the same order, coins, exp, cards,
  // whetstones, so reorder both or neither. Zeros stay in here, unlike in the first reward. Foe
  // numbers are built from ID, not from the plain stage number. The stagePower is six times that
  // of one fighter of the level, whoever is in the team.
  return {
    mapNum: mapOf(stage),
    sceneNum: ((stage - 1) % STAGES_OF_MAP) + 1,
    ID,
    mapdataID: stage,
    mapType: fight ? STAGE.FIGHT : STAGE.CHEST,
    openLv: mapOpens(mapOf(stage)),
    background: [1000 + mapOf(stage)],
    ...(hasBox(stage) && { boxRewardShowIcon: [INGOTS], boxRewardShowCount: [BOX_INGOTS] }),
    firstRewardShowIcon: pay.map(([what]) => what),
    firstRewardShowCount: pay.map(([, count]) => count),
    circleRewardShowIcon: [COINS, EXP, CARDS, WHETSTONES],
    circleRewardShowCount: [minute.coins, minute.exp, minute.cards, minute.whetstones].map(x => Math.round(60 * x)),
    ...(fight && Object.fromEntries(teamAt(stage).map(([place]) => [`monster${place}`, foeId(FOE_TABLES.stages, ID, place)]))),
    stagePower: fight ? Math.round(6 * powerOf(fighter(level))) : 0,
    expRewardPerMin: Math.round(minute.exp),
    goldRewardPerMin: Math.round(minute.coins),
  };
}
const rows = range(LAST_STAGE).map(row);

/**
 * Monsters reach their columns by a name built from the place, so a place needs a matching column
 * among monster1 to monster6.
 */
const mapdata = table(
  'mapdata',
  {
    ID: 'int',
    mapNum: 'int',
    sceneNum: 'int',
    mapType: 'int',
    boxRewardShowIcon: 'intarray',
    circleRewardShowIcon: 'intarray',
    circleRewardShowCount: 'intarray',
    openLv: 'int',
    background: 'intarray',
    boxRewardShowCount: 'intarray',
    boxRewardContent: 'intarray',
    firstRewardShowIcon: 'intarray',
    firstRewardShowCount: 'intarray',
    firstRewardContent: 'intarray',
    firstVisibleRewardContent: 'intarray',
    thenRewardContent: 'intarray',
    holeRewardCycle: 'int',
    holeRewardContent: 'intarray',
    circleRewardContent: 'intarray',
    monstercount: 'int',
    team1: 'int',
    team2: 'int',
    team3: 'int',
    monsterLV1: 'int',
    monster1: 'int',
    monster2: 'int',
    monster3: 'int',
    monster4: 'int',
    monster5: 'int',
    monster6: 'int',
    stagePower: 'int',
    expRewardPerMin: 'int',
    goldRewardPerMin: 'int',
    mapdataID: 'int',
    mapdataRewardTime: 'int',
    winRewardExp: 'int',
    winRewardGold: 'int',
    waitTime: 'int',
    rewardItemID: 'intarray',
    rewardItemNum: 'intarray',
    onhookRewardID: 'int',
    station1: 'int',
    station2: 'int',
    station3: 'int',
    station4: 'int',
    station5: 'int',
    station6: 'int',
    type: 'int',
  },
  rows,
);
export default mapdata;
declare module '../schema' {
  interface Tables {
    mapdata: typeof mapdata;
  }
}
