// Where things come from: the screen that opens, and the level from which it does.

import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import type { Text } from '../schema';
import { table } from '../schema';

const {
  ARENA,
  ARENA_BREAK,
  ARENA_ONLINE,
  ARTIFACT_COPY,
  BOUNTY,
  DAILY_ACTIVITY,
  DAILY_COPY,
  EXPEDITION,
  FRIEND,
  GUILD,
  ITEM_SUMMON,
  MINING_MAIN_VIEW,
  ONHOOK,
  PRIVILEGE,
  RANK,
  SHOP,
  SHOP2,
  SUMMON,
  TASK,
  TEAM,
  TERRITORY,
  TIP_RECRUIT_UPGRADE,
  TOWER_MAIN,
  TRAVEL_TIP,
  TRIAL_ROAD,
  WORLDBOSS,
  ZHENFA_COPY,
} = SYS_VIEW_ENUM;
/** Activity id of the gold mine. */
const GOLD_MINE = 301;

const WAYS: readonly { id: number; opens: number; jump: number; name: Text; params?: object }[] = [
  { id: 3, opens: 1, jump: ONHOOK, name: ['挂机', 'Idle Gains'] },
  { id: 7, opens: 12, jump: TOWER_MAIN, name: ['望灯塔', 'Lamp Tower'] },
  { id: 19, opens: 22, jump: ARENA, name: ['擂台', 'Arena'] },
  { id: 33, opens: 42, jump: ITEM_SUMMON, name: ['真气', 'Chi'] },
  { id: 51, opens: 38, jump: TERRITORY, name: ['田庄', 'Homestead'] },
  { id: 54, opens: 40, jump: WORLDBOSS, name: ['昆仑秘境', 'Kunlun Realm'] },
  { id: 70, opens: 85, jump: ARENA_ONLINE, name: ['群英会', 'Grand Meet'] },
  { id: 71, opens: 33, jump: ITEM_SUMMON, name: ['法宝寻珍', 'Treasure Draw'] },
  { id: 73, opens: 55, jump: ZHENFA_COPY, name: ['五峰', 'Five Peaks'] },
  { id: 74, opens: 48, jump: TRIAL_ROAD, name: ['试炼场', 'Trials'] },
  { id: 77, opens: 50, jump: ARENA_BREAK, name: ['破阵赛', 'Gauntlet'] },
  { id: 82, opens: 1, jump: DAILY_ACTIVITY, name: ['金矿', 'Gold Mine'], params: { activity: GOLD_MINE } },
  { id: 113, opens: 1, jump: TIP_RECRUIT_UPGRADE, name: ['帖匣', 'Card Box'] },
  { id: 116, opens: 1, jump: PRIVILEGE, name: ['特权', 'Privileges'] },
  { id: 201, opens: 3, jump: TEAM, name: ['阵容', 'Line-up'] },
  { id: 202, opens: 35, jump: MINING_MAIN_VIEW, name: ['矿洞', 'Mine'] },
  { id: 203, opens: 30, jump: SHOP2, name: ['远征兑换', 'Expedition Shop'], params: { shopType: 302 } },
  { id: 204, opens: 2, jump: TRAVEL_TIP, name: ['游历', 'Travel'] },
  { id: 205, opens: 6, jump: TASK, name: ['任务', 'Tasks'] },
  { id: 206, opens: 8, jump: SHOP, name: ['商铺', 'Shop'], params: { shopType: 101 } },
  { id: 207, opens: 14, jump: SHOP2, name: ['兑换', 'Exchange'], params: { shopType: 305 } },
  { id: 208, opens: 15, jump: DAILY_COPY, name: ['每日历练', 'Daily Drills'] },
  { id: 209, opens: 18, jump: GUILD, name: ['联盟', 'Guild'] },
  { id: 210, opens: 7, jump: FRIEND, name: ['好友', 'Friends'] },
  { id: 212, opens: 25, jump: SUMMON, name: ['寻珍', 'Treasure Draw'] },
  { id: 213, opens: 65, jump: ARTIFACT_COPY, name: ['遗卷秘境', 'Lost Library'] },
  { id: 214, opens: 26, jump: BOUNTY, name: ['镖局', 'Escort Agency'] },
  { id: 215, opens: 30, jump: EXPEDITION, name: ['远征', 'Expedition'] },
  { id: 216, opens: 10, jump: RANK, name: ['排行榜', 'Rankings'] },
];
const rows = WAYS.map(({ id, opens, jump, name, params }) => ({
  id,
  jump,
  jumpParam: params ? JSON.stringify(params) : '',
  name,
  descr: name,
  folder: 'obtainWay',
  code: `obtainWay_${id}`,
  openLevel: opens,
}));

const obtainway = table(
  'obtainway',
  {
    id: 'int',
    jump: 'int',
    jumpParam: 'string',
    name: 'text',
    descr: 'text',
    folder: 'string',
    code: 'string',
    openLevel: 'int',
  },
  rows,
);
export default obtainway;
declare module '../schema' {
  interface Tables {
    obtainway: typeof obtainway;
  }
}
