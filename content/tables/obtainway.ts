// Where things come from: the screen that opens, and the level from which it does.

import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import type { Text } from '../schema';
import { table } from '../schema';
import { isBuilt } from '../world/screens';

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

const WAYS: readonly { id: number; opens: number; jump: number; name: Text; says: Text; params?: object }[] = [
  { id: 3, opens: 1, jump: ONHOOK, name: ['挂机', 'Idle Gains'], says: ['挂着就有，去看看攒了多少', 'Piles up while you rest'] },
  { id: 7, opens: 12, jump: TOWER_MAIN, name: ['望灯塔', 'Lamp Tower'], says: ['一层一层往上打', 'Climb it floor by floor'] },
  { id: 19, opens: 22, jump: ARENA, name: ['擂台', 'Arena'], says: ['打赢对手，换功勋', 'Win fights, earn merit'] },
  { id: 33, opens: 42, jump: ITEM_SUMMON, name: ['真气', 'Chi'], says: ['抽取真气', 'Draw chi'] },
  { id: 51, opens: 38, jump: TERRITORY, name: ['田庄', 'Homestead'], says: ['种田收租', 'Grow and gather'] },
  { id: 54, opens: 40, jump: WORLDBOSS, name: ['昆仑秘境', 'Kunlun Realm'], says: ['与众人一起打首领', 'Fight the great ones together'] },
  { id: 70, opens: 85, jump: ARENA_ONLINE, name: ['群英会', 'Grand Meet'], says: ['与真人当面过招', 'Meet other players face to face'] },
  { id: 71, opens: 33, jump: ITEM_SUMMON, name: ['法宝寻珍', 'Treasure Draw'], says: ['寻访法宝', 'Look for treasures'] },
  { id: 73, opens: 55, jump: ZHENFA_COPY, name: ['五峰', 'Five Peaks'], says: ['闯五峰，得阵旗', 'Take the five peaks'] },
  { id: 74, opens: 48, jump: TRIAL_ROAD, name: ['试炼场', 'Trials'], says: ['每日试炼', 'Trials of the day'] },
  { id: 77, opens: 50, jump: ARENA_BREAK, name: ['破阵赛', 'Gauntlet'], says: ['连破数阵', 'Break line after line'] },
  { id: 82, opens: 1, jump: DAILY_ACTIVITY, name: ['金矿', 'Gold Mine'], says: ['每日来挖一回', 'Dig here once a day'], params: { activity: GOLD_MINE } },
  { id: 113, opens: 1, jump: TIP_RECRUIT_UPGRADE, name: ['帖匣', 'Card Box'], says: ['开帖招人，也出杂物', 'Open cards for guests and odds and ends'] },
  { id: 116, opens: 1, jump: PRIVILEGE, name: ['特权', 'Privileges'], says: ['特权每日相赠', 'A gift for every day'] },
  { id: 201, opens: 3, jump: TEAM, name: ['阵容', 'Line-up'], says: ['看看自己的人手', 'Look at your own people'] },
  { id: 202, opens: 35, jump: MINING_MAIN_VIEW, name: ['矿洞', 'Mine'], says: ['下矿洞挖去', 'Go down and dig'] },
  {
    id: 203,
    opens: 30,
    jump: SHOP2,
    name: ['远征兑换', 'Expedition Shop'],
    says: ['用远征所得兑换', 'Trade what expeditions bring'],
    params: { shopType: 302 },
  },
  { id: 204, opens: 2, jump: TRAVEL_TIP, name: ['游历', 'Travel'], says: ['往前走一关', 'Take the next stage'] },
  { id: 205, opens: 6, jump: TASK, name: ['任务', 'Tasks'], says: ['做任务领赏', 'Do tasks for rewards'] },
  { id: 206, opens: 8, jump: SHOP, name: ['商铺', 'Shop'], says: ['花钱就能买到', 'Coins will do'], params: { shopType: 101 } },
  { id: 207, opens: 14, jump: SHOP2, name: ['兑换', 'Exchange'], says: ['拿信物来换', 'Trade your tokens'], params: { shopType: 305 } },
  { id: 208, opens: 15, jump: DAILY_COPY, name: ['每日历练', 'Daily Drills'], says: ['每日可打数次', 'A few fights every day'] },
  { id: 209, opens: 18, jump: GUILD, name: ['联盟', 'Guild'], says: ['联盟里有福利', 'Your guild shares'] },
  { id: 210, opens: 7, jump: FRIEND, name: ['好友', 'Friends'], says: ['好友互赠', 'Friends send gifts'] },
  { id: 212, opens: 25, jump: SUMMON, name: ['寻珍', 'Treasure Draw'], says: ['碰碰运气', 'Try your luck'] },
  { id: 213, opens: 65, jump: ARTIFACT_COPY, name: ['遗卷秘境', 'Lost Library'], says: ['翻找遗卷', 'Search among lost books'] },
  { id: 214, opens: 26, jump: BOUNTY, name: ['镖局', 'Escort Agency'], says: ['走一趟镖', 'Escort a cart'] },
  { id: 215, opens: 30, jump: EXPEDITION, name: ['远征', 'Expedition'], says: ['带队远行', 'Lead a long march'] },
  { id: 216, opens: 10, jump: RANK, name: ['排行榜', 'Rankings'], says: ['名次越高，赏得越多', 'The higher, the richer'] },
];
/** Things and heroes may name ways that are still to be built: the game knows nothing of these. */
export const isWay = (id: number): boolean => WAYS.some(way => way.id === id);
export const isThere = (id: number): boolean => WAYS.some(way => way.id === id && isBuilt(way.jump));

const rows = WAYS.filter(way => isBuilt(way.jump)).map(({ id, opens, jump, name, says, params }) => ({
  id,
  jump,
  jumpParam: params ? JSON.stringify(params) : '',
  name,
  descr: says,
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
