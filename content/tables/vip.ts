// Prestige, level by level.
import type { Text } from '../schema';
import { table } from '../schema';
import { range } from '../world/words';

/** The points that each level needs; a full day of tasks gives two. */
const POINTS = [0, 60, 300, 1000, 2000, 4000, 7000, 11000, 16000, 24000, 36000, 54000, 80000, 120000, 180000, 270000];
/** The limits of each level, from 0 to 15. */
const DRILLS = [2, 3, 3, 3, 4, 4, 4, 4, 5, 5, 6, 6, 7, 8, 9, 10];
/**
 * Indexed by level like the other lists here, so each needs sixteen entries; a missing one would
 * leave undefined in the row and in its text.
 */
const GAUNTLET = [10, 10, 15, 15, 20, 20, 25, 25, 30, 30, 35, 40, 45, 50, 60, 80];
const OPPONENTS = [2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 8, 9, 10, 12, 15];
const GUILD_RAID = [3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 6, 6, 6, 7, 8];

/**
 * The keys are column names, since the rows spread this object as it is. Level 7 gets 8 + 28 = 36
 * hours, 2 * 3 = 6 for mapdataBuyTimes, 1 + 2 = 3 for zhenfaMapdataBuyTimes and 3 for
 * conditionmapcleanuptime. Levels 0 and 1 have their own case in mapdataBuyTimes because halving
 * and rounding down would give them 0.
 */
const counts = (lv: number) => ({
  mapdataOutTime: 8 + 4 * lv,
  mapdataBuyTimes: lv < 2 ? 1 : 2 * Math.floor(lv / 2),
  towerBuyTimes: 3 + lv,
  zhenfaMapdataTimes: 2,
  zhenfaMapdataBuyTimes: 1 + Math.floor(lv / 3),
  conditionmapcleanuptime: lv < 6 ? 2 : lv < 11 ? 3 : 4,
  dailyMapBuyTimes: DRILLS[lv],
  breakpvpTimes: GAUNTLET[lv],
  breakpvpRefreshTimes: OPPONENTS[lv],
  serverpvpTimes: 5 + Math.floor(lv / 3),
  guildFightCount: GUILD_RAID[lv],
  moneyTreeBuyTimes: 5 + lv,
});

/** What the page of a level lists. */
const lines = (of: ReturnType<typeof counts>): [chinese: string, english: string][] => [
  [`挂机收益最多累积${of.mapdataOutTime}小时`, `Idle Gains add up for ${of.mapdataOutTime} hours`],
  [`每日可买快速作战${of.mapdataBuyTimes}次`, `Quick Battles to buy: ${of.mapdataBuyTimes} a day`],
  [`每日可买望灯塔扫荡${of.towerBuyTimes}次`, `Lamp Tower sweeps to buy: ${of.towerBuyTimes} a day`],
  [`每日历练每处可买${of.dailyMapBuyTimes}次`, `Daily Drill attempts to buy: ${of.dailyMapBuyTimes} at each`],
  [`每日可买金矿挖掘${of.moneyTreeBuyTimes}次`, `Gold Mine digs to buy: ${of.moneyTreeBuyTimes} a day`],
  [`每日联盟讨伐${of.guildFightCount}次`, `Guild Raid fights: ${of.guildFightCount} a day`],
  [`每日试炼场免费扫荡${of.conditionmapcleanuptime}次`, `Free Trials sweeps: ${of.conditionmapcleanuptime} a day`],
  [`每日可买破阵赛挑战${of.breakpvpTimes}次`, `Gauntlet fights to buy: ${of.breakpvpTimes} a day`],
  [`五峰每峰可买${of.zhenfaMapdataBuyTimes}次`, `Five Peaks attempts to buy: ${of.zhenfaMapdataBuyTimes} at each`],
  [`每日群英会免费挑战${of.serverpvpTimes}次`, `Free Grand Meet fights: ${of.serverpvpTimes} a day`],
];

/**
 * Sixteen levels starting at 0, which matches the length of the lists.
 */
const rows = range(16, 0).map(lv => {
  // The page is worded from the same counts that fill the columns, so a changed limit shows up in
  // the text by itself.
  const told = lines(counts(lv));
  // Each language becomes one string with a bar between the lines, so no line may hold a bar of
  // its own.
  const instruction: Text = [told.map(([chinese]) => chinese).join('|'), told.map(([, english]) => english).join('|')];
  // Level 0 has ID 1. RMB is an int column, so the points have to be multiples of 10: level 2
  // needs 300 points, or 30. The divisor agrees with PRESTIGE_A_YUAN in topup.ts but is written
  // out here, so the two change together.
  return { ID: lv + 1, lv, exp: POINTS[lv], RMB: POINTS[lv] / 10, ...counts(lv), instruction };
});

const vip = table(
  'vip',
  {
    ID: 'int',
    mapdataOutTime: 'number',
    mapdataBuyTimes: 'int',
    towerBuyTimes: 'int',
    zhenfaMapdataBuyTimes: 'int',
    breakpvpTimes: 'int',
    lv: 'int',
    exp: 'int',
    conditionmapcleanuptime: 'int',
    dailyMapBuyTimes: 'int',
    breakpvpRefreshTimes: 'int',
    serverpvpTimes: 'int',
    RMB: 'int',
    instruction: 'text',
    guildFightCount: 'int',
    moneyTreeBuyTimes: 'int',
    biographyMapFreeCount: 'int',
    jdIndex: 'intarray',
    jdBuyCount: 'intarray',
    zhenfaMapdataTimes: 'int',
  },
  rows,
);
export default vip;
declare module '../schema' {
  interface Tables {
    vip: typeof vip;
  }
}
