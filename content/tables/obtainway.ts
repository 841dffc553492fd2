// Where things come from: the screen that opens, and the level from which it does, which is that of the screen, the shop or the event itself.
import { FREE_DIGS } from '../../src/rules/gifts';
import { SHOP } from '../../src/rules/shops';
import { SYS_VIEW_ENUM as S } from '../../src/rules/systems';
import { calendar, EVENT_ID } from '../events/calendar';
import { TALLIES } from '../events/holiday';
import type { Text } from '../schema';
import { table } from '../schema';
import { FLASKS_FROM } from '../world/kunlun';
import { FOR_PRESTIGE, sells } from '../world/shops';
import { setting, type Tunable } from './control';
import shopmain from './shopmain';

/** A way into one of the shops, and one into an event. */
const shop = (shopType: number) => ({
  jump: shopType < 200 ? S.SHOP : S.SHOP2,
  params: { shopType },
  level: shopmain.rows.find(({ id }) => id === shopType)?.openLv,
});
/**
 * The level is looked up in the calendar once, when the module loads, so it follows the event's
 * own entry. For an id that the calendar lacks it is undefined, not an error, and the default in
 * rows then makes it 1. Spread into a way, the result fills jump, params and level at once, which
 * is why such a way needs no opens.
 */
const event = (activity: number) => ({ jump: S.DAILY_ACTIVITY, params: { activity }, level: calendar.find(({ id }) => id === activity)?.level });

/** opens: the tunable with the opening level of the screen. Without one it is there from the start. */
const WAYS: readonly {
  /**
   * Becomes the row's id and the tail of its code: 3 gives obtainWay_3. Table pet names ways by
   * this number, too (212, 218 and 7 for shards), so a change here must be made there as well. The
   * list need not be sorted: 238 stands between 206 and 207, and the rows keep the order of the
   * list.
   */
  id: number;
  /**
   * Wins over level: rows asks the tunable first and looks at level only where there is none. A
   * way therefore has one or the other, never both. Ways may share a tunable and then open at the
   * same level, as 54 and 60 do with open_lv_worldboss, or 202 and 227 with
   * shenbing_system_unlock_level.
   */
  opens?: Tunable;
  /**
   * Comes in through the spread of shop or event and is never written out in the list. Ways with
   * neither this nor opens, such as 3, 113 and 237, open at level 1.
   */
  level?: number;
  /**
   * A number from SYS_VIEW_ENUM. Several ways can lead to one screen: 3 and 237 both open ONHOOK
   * and differ only in their words, while the events share DAILY_ACTIVITY and are told apart by
   * params.
   */
  jump: number;
  /**
   * Chinese first, then English; the same order holds for says.
   */
  name: Text;
  /**
   * Goes into the column descr. Amounts are taken from the rules where a constant exists, as with
   * FREE_DIGS in way 82, so that the words follow when the rule changes. Both languages have to
   * use the same constant.
   */
  says: Text;
  /**
   * Tells a shared screen which shop or which event to show. waysToBuy reads shopType from here,
   * so a way to a shop without it would not be found as a place to buy. Ways to events carry only
   * activity and drop out of that search. The test there is for a truthy value, so a shopType of 0
   * would count as none.
   */
  params?: { shopType?: number; activity?: number };
}[] = [
  { id: 3, jump: S.ONHOOK, name: ['挂机', 'Idle Gains'], says: ['挂着就有，去看看攒了多少', 'Piles up while you rest'] },
  { id: 7, opens: 'open_lv_tower', jump: S.TOWER_MAIN, name: ['望灯塔', 'Lamp Tower'], says: ['一层一层往上打', 'Climb it floor by floor'] },
  { id: 19, opens: 'open_lv_arena', jump: S.ARENA, name: ['擂台', 'Arena'], says: ['打赢对手，得荣誉', 'Win fights, earn Honour'] },
  { id: 33, opens: 'open_lv_holy', jump: S.HOLY_GENIUS, name: ['真气', 'Chi'], says: ['抽取真气', 'Draw Chi'] },
  { id: 51, opens: 'open_lv_territory', jump: S.TERRITORY, name: ['田庄', 'Homestead'], says: ['种田收租', 'Grow and gather'] },
  { id: 54, opens: 'open_lv_worldboss', jump: S.WORLDBOSS, name: ['昆仑秘境', 'Kunlun Realm'], says: ['与众人一起打首领', 'Fight the great ones together'] },
  {
    id: 60,
    opens: 'open_lv_worldboss',
    jump: S.WORLDBOSS,
    name: ['昆仑首领', 'Kunlun Bosses'],
    says: [`${FLASKS_FROM}级起，每战都有`, `Every fight pays, from Lv. ${FLASKS_FROM}`],
  },
  {
    id: 61,
    opens: 'tanbao_unlock_playerlevel',
    jump: S.TANBAO_MAIN_VIEW,
    name: ['探宝', 'Treasure Hunt'],
    says: ['占一处宝地，守着它', 'Take a good spot and hold it'],
  },
  {
    id: 70,
    opens: 'serverpvp_open_lv',
    jump: S.ARENA_ONLINE,
    name: ['群英会', 'Grand Meet'],
    says: ['三队对三队，攒彩绸', 'Field three teams, gather Ribbons'],
  },
  { id: 71, opens: 'open_lv_fabao', jump: S.TREASURE_LIST, name: ['法宝寻珍', 'Treasure Draw'], says: ['寻访法宝', 'Look for Treasures'] },
  { id: 73, opens: 'open_lv_zhenfa_mapdata', jump: S.ZHENFA_COPY, name: ['五峰', 'Five Peaks'], says: ['闯五峰，得阵旗', 'Take the five peaks'] },
  { id: 74, opens: 'open_lv_conditionmap', jump: S.TRIAL_ROAD, name: ['试炼场', 'Trials'], says: ['每日试炼', 'Trials of the day'] },
  { id: 77, opens: 'breakpvp_open_lv', jump: S.ARENA_BREAK, name: ['破阵赛', 'Gauntlet'], says: ['连破数阵', 'Break line after line'] },
  { id: 82, ...event(EVENT_ID.GOLD_MINE), name: ['金矿', 'Gold Mine'], says: [`每日免费挖${FREE_DIGS}回`, `${FREE_DIGS} free digs a day`] },
  { id: 113, jump: S.TIP_RECRUIT_UPGRADE, name: ['帖匣', 'Card Box'], says: ['帖匣越好，来客越强', 'A better box, better visitors'] },
  { id: 116, jump: S.PRIVILEGE, name: ['特权', 'Privileges'], says: ['特权每日相赠', 'A gift for every day'] },
  { id: 201, opens: 'open_lv_equip', jump: S.TEAM, name: ['阵容', 'Line-up'], says: ['看看自己的人手', 'Look at your own people'] },
  { id: 202, opens: 'shenbing_system_unlock_level', jump: S.MINING_MAIN_VIEW, name: ['矿洞', 'Mine'], says: ['下矿洞挖去', 'Go down and dig'] },
  { id: 203, ...shop(SHOP.EXPEDITION), name: ['远征兑换', 'Expedition Shop'], says: ['用路签兑换', 'Trade your Waymarks'] },
  { id: 204, opens: 'open_lv_mapdata', jump: S.TRAVEL_TIP, name: ['游历', 'Travel'], says: ['往前走一关', 'Take the next stage'] },
  { id: 205, opens: 'open_lv_task', jump: S.TASK, name: ['任务', 'Tasks'], says: ['做任务领赏', 'Do tasks for rewards'] },
  { id: 206, ...shop(SHOP.INGOTS), name: ['商铺', 'Shop'], says: ['花元宝就能买到', 'Ingots will do'] },
  {
    id: 238,
    ...shop(SHOP.PRESTIGE),
    name: ['声望商铺', 'Prestige Shop'],
    says: [`声望前${FOR_PRESTIGE.length}级，每级一件货`, `A bargain for each of the first ${FOR_PRESTIGE.length} levels`],
  },
  { id: 207, ...shop(SHOP.TOWER), name: ['砥石兑换', 'Hone Shop'], says: ['缺几块，买几块', 'Buy as many as you lack'] },
  { id: 208, opens: 'open_lv_dailycopy', jump: S.DAILY_COPY, name: ['每日历练', 'Daily Drills'], says: ['每日可打数次', 'A few fights every day'] },
  { id: 209, opens: 'open_lv_guild', jump: S.GUILD, name: ['联盟', 'Guild'], says: ['联盟里有福利', 'Your guild shares'] },
  { id: 210, opens: 'open_lv_friend', jump: S.FRIEND, name: ['好友', 'Friends'], says: ['好友互赠', 'Friends send gifts'] },
  { id: 212, opens: 'open_lv_recruit', jump: S.SUMMON, name: ['招募', 'Recruit'], says: ['碰碰运气', 'Try your luck'] },
  { id: 213, opens: 'artifact_map_open_lv', jump: S.ARTIFACT_COPY, name: ['遗卷秘境', 'Lost Library'], says: ['翻找遗卷', 'Search among lost books'] },
  { id: 214, opens: 'biaoju_tasksystem_unlock_level', jump: S.BOUNTY, name: ['镖局', 'Escort Agency'], says: ['走一趟镖', 'Escort a cart'] },
  { id: 215, opens: 'open_lv_expedition', jump: S.EXPEDITION, name: ['远征', 'Expedition'], says: ['带队远行', 'Lead a long march'] },
  { id: 216, opens: 'open_lv_rank', jump: S.RANK, name: ['排行榜', 'Rankings'], says: ['给榜上的人点赞', 'Like those at the top'] },
  { id: 217, opens: 'open_lv_cruise', jump: S.CRUIS, name: ['巡游', 'Patrol'], says: ['骑马转一圈，总有收获', 'Ride a round and see what turns up'] },
  { id: 218, opens: 'open_lv_godwill', jump: S.GODWILL, name: ['丹青阁', 'Portrait Hall'], says: ['用丹青换侠客碎片', 'Trade Pigment for Shards'] },
  {
    id: 219,
    opens: 'draw_senior_open_level',
    jump: S.CAMP_SUMMON,
    name: ['阵营招募', 'Camp Recruit'],
    says: ['用金帖请一位侠客', 'A Gold Card brings a hero'],
  },
  { id: 220, opens: 'open_lv_pet_reborn', jump: S.ALTAR, name: ['送客亭', 'Farewell Pavilion'], says: ['分解多余的绝学', 'Salvage spare Secret Arts'] },
  { id: 221, ...shop(SHOP.FAVOURS), name: ['人情兑换', 'Favour Shop'], says: ['用人情或铜钱兑换', 'Trade Favours or Coins'] },
  { id: 222, ...shop(SHOP.ARENA), name: ['擂台兑换', 'Arena Shop'], says: ['用荣誉兑换', 'Trade your Honour'] },
  { id: 223, ...shop(SHOP.KUNLUN), name: ['昆仑兑换', 'Kunlun Shop'], says: ['用元宝买养成材料', 'Rare materials for Ingots'] },
  { id: 224, ...shop(SHOP.GUILD), name: ['联盟兑换', 'Guild Shop'], says: ['用联盟贡献兑换', 'Trade your Contribution'] },
  { id: 225, ...shop(SHOP.MEET), name: ['群英兑换', 'Meet Shop'], says: ['用彩绸兑换', 'Trade your Ribbons'] },
  { id: 226, opens: 'open_lv_guild', jump: S.GUILD_COPY, name: ['联盟讨伐', 'Guild Raid'], says: ['和盟友一起打首领', 'Fight a boss with your guild'] },
  {
    id: 227,
    opens: 'shenbing_system_unlock_level',
    jump: S.OPENIRON_MAIN_VIEW,
    name: ['开铁', 'Crack Ore'],
    says: ['用铁楔当场开一块玄铁', 'A wedge cracks an ore at once'],
  },
  { id: 231, ...event(EVENT_ID.MINE_PACKS), name: ['矿洞礼包', 'Mine Packs'], says: ['每周有一份免费的', 'One is free every week'] },
  { id: 232, ...event(EVENT_ID.FEED_THE_CREW), name: ['工地伙食', 'Feed the Crew'], says: ['做任务，领伙食', 'Do tasks for food'] },
  { id: 233, ...event(EVENT_ID.PACKED_LUNCH), name: ['干粮包', 'Packed Lunch'], says: ['整包的干粮', 'Food by the bundle'] },
  { id: 234, ...event(EVENT_ID.ERRANDS), name: ['跑腿', 'Errands'], says: ['每日任务做得多，就有灯会券', 'Daily tasks add up to Fair Tickets'] },
  {
    id: 235,
    ...event(EVENT_ID.KITCHEN_DUTY),
    name: ['帮厨', 'Kitchen Duty'],
    says: [`每天${TALLIES.length}件活，换竹筹`, `${TALLIES.length} tasks a day pay Tallies`],
  },
  { id: 236, ...event(EVENT_ID.LONG_TABLE), name: ['长桌宴', 'Long Table'], says: ['每吃一回，都有好评', 'Every draw brings Compliments'] },
  { id: 237, jump: S.ONHOOK, name: ['来客', 'Visitors'], says: ['请人进门，走的人有谢礼', 'Ask them in. Those who leave owe you Favours.'] },
];

/** The ways into the shops that sell a thing. */
export const waysToBuy = (item: number): number[] => WAYS.filter(({ params }) => params?.shopType && sells(params.shopType, item)).map(({ id }) => id);

/**
 * Turns the short notation of WAYS into table cells. The params become JSON text, since a cell
 * holds a string: shop type 150 would be written as {"shopType":150}, and a way without params
 * gets an empty text. The default of level steps in only for undefined, so a level of 0 would stay
 * 0. setting is called while the module loads, so openLevel is fixed from then on.
 */
const rows = WAYS.map(({ id, opens, level = 1, jump, name, says, params }) => ({
  id,
  jump,
  jumpParam: params ? JSON.stringify(params) : '',
  name,
  descr: says,
  folder: 'obtainWay',
  code: `obtainWay_${id}`,
  openLevel: opens ? setting(opens) : level,
}));

/**
 * The keys made in rows must match these names, not those of WAYS: says has become descr, and
 * opens and level have merged into openLevel. Each row fills all eight columns.
 */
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
/**
 * Adds the table to Tables under the same name that table was given above. Rename both together.
 */
declare module '../schema' {
  interface Tables {
    obtainway: typeof obtainway;
  }
}
