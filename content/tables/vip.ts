// Prestige, level by level.

import type { Text } from '../schema';
import { table } from '../schema';
import { range } from '../world/words';

/** Points from which a level holds; a full day of tasks gives ten. */
const POINTS = [0, 60, 300, 1000, 2000, 4000, 7000, 11000, 16000, 24000, 36000, 54000, 80000, 120000, 180000, 270000];
/** What each level allows, from 0 to 15. */
const DRILLS = [2, 3, 3, 3, 4, 4, 4, 4, 5, 5, 6, 6, 7, 8, 9, 10];
const GAUNTLET = [10, 10, 15, 15, 20, 20, 25, 25, 30, 30, 35, 40, 45, 50, 60, 80];
const OPPONENTS = [2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 8, 9, 10, 12, 15];
const GUILD_RAID = [3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 6, 6, 6, 7, 8];

const rows = range(16, 0).map(lv => {
  const hours = 8 + 4 * lv;
  const quick = lv < 2 ? 1 : 2 * Math.floor(lv / 2);
  const tower = 3 + lv;
  const instruction: Text = [
    `挂机收益最多累积${hours}小时|每日可买快速作战${quick}次|每日可买望灯塔扫荡${tower}次|每日历练可多打${DRILLS[lv]}次|联盟讨伐${GUILD_RAID[lv]}次`,
    `Idle Gains add up for ${hours} hours|${quick} more Quick Battles a day|${tower} more tower sweeps a day|${DRILLS[lv]} more Daily Drills each|Guild Raid x${GUILD_RAID[lv]}`,
  ];
  return {
    ID: lv + 1,
    lv,
    exp: POINTS[lv],
    RMB: POINTS[lv] / 10,
    mapdataOutTime: hours,
    mapdataBuyTimes: quick,
    towerBuyTimes: tower,
    zhenfaMapdataTimes: 2,
    zhenfaMapdataBuyTimes: 1 + Math.floor(lv / 3),
    conditionmapcleanuptime: lv < 6 ? 2 : lv < 11 ? 3 : 4,
    dailyMapBuyTimes: DRILLS[lv],
    breakpvpTimes: GAUNTLET[lv],
    breakpvpRefreshTimes: OPPONENTS[lv],
    serverpvpTimes: 5 + Math.floor(lv / 3),
    guildFightCount: GUILD_RAID[lv],
    moneyTreeBuyTimes: 5 + lv,
    instruction,
  };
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
