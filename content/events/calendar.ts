// The calendar: which events exist, when they run and where the player finds them. An event whose type the server doesn't know never runs.
import { EVENT, type EventType } from '../../src/rules/events';
import type { Text } from '../schema';

/**
 * When an event runs. always: until it is done. season: four weeks. weeks: Monday to Sunday of these weeks of a four-week cycle;
 * with closing, Sunday is for exchanging only. days: from and to these days of the role, counted from its creation.
 */
export type When = 'always' | 'season' | 'never' | { weeks: readonly number[]; closing?: true } | { days: readonly [first: number, last: number] };

/**
 * One row of the calendar, tying a type to a time, a level and a place on the screen. The place
 * fields depend on each other: tabs and pages (`viewType` 2 and 3) need a `groupID`, because they
 * are shown inside their group, while a screen of its own may have a group, an icon, both or
 * neither. Kitchen Duty, for example, has neither.
 */
export interface GameEvent {
  /**
   * Identifies the event and must be unique in the table, which nothing here checks. It is
   * separate from `tp` and says nothing about order: 301 stands between 1132 and 1002. Other code
   * can get it by the name of the type through `EVENT_ID`, so that the number is written only
   * once.
   */
  id: number;
  /** Its type: decides rules and screen. */
  tp: EventType;
  /**
   * The Chinese text first, then the English. A group with a single event often bears the same
   * name, such as Turning Lamp for event 1024 and group 33. These are separate copies, so a new
   * name has to be entered in both places.
   */
  name: Text;
  /**
   * The two numbers of `days` are the first and the last day, not a start and a length: [15, 21]
   * lasts seven days. `closing` exists only together with `weeks`, so an event counted in days of
   * the role can't have a day for exchanging at its end.
   */
  when: When;
  /**
   * Needed beside every `when`, even 'always', and has to fit it. An event bound to days of the
   * role is lost to a player who gets to the level too late. A Regular asks for level 60 on days
   * 15 to 21, and the economy test expects a player who pays nothing to be at about 66 after day
   * 7, well in time.
   */
  level: number;
  /** 1: a screen of its own. 2: a tab of its group's pop-up. 3: a page of its group's view. */
  viewType: 1 | 2 | 3;
  /** The group that lists it. An event with neither group nor icon is reached from another screen. */
  groupID?: number;
  /** Its place in the group, or among the icons. */
  sort?: number;
  /** It has an icon of its own in the top bar, and then stays out of its group. */
  hasIcon?: true;
}

/** Icons of the top bar that open a list of groups; the number is also the style of the list. Six icons fit there, with names of ten letters. */
export const LISTS: Readonly<Record<number, Text>> = {
  1: ['柜台', 'Counter'],
  2: ['灯会', 'Fair'],
  3: ['新掌门', 'Newcomer'],
};

/** A group is a cell of its list; without a list it has an icon in the top bar. */
export const GROUPS: Readonly<Record<number, { name: Text; list?: number }>> = {
  1: { name: ['福利', 'Perks'] },
  2: { name: ['修路', 'Roadwork'] },
  11: { name: ['头回光顾', 'First Purchase'], list: 1 },
  12: { name: ['每日礼包', 'Daily Packs'], list: 1 },
  13: { name: ['月卡基金', 'Cards and Funds'], list: 1 },
  14: { name: ['存钱罐', 'Money Jar'], list: 1 },
  15: { name: ['礼包', 'Packs'], list: 1 },
  16: { name: ['今日添油', "Today's Oil"], list: 1 },
  17: { name: ['本周回馈', 'This Week'], list: 1 },
  18: { name: ['天天添油', 'Oil Every Day'], list: 1 },
  19: { name: ['特权', 'Privileges'], list: 1 },
  20: { name: ['找掌柜', 'Ask the Clerk'], list: 1 },
  21: { name: ['传个话', 'Tell Others'], list: 1 },
  31: { name: ['擦窗', 'Wipe the Pane'], list: 2 },
  32: { name: ['摸彩', 'Lucky Dip'], list: 2 },
  33: { name: ['转灯', 'Turning Lamp'], list: 2 },
  34: { name: ['远客', 'Far Guests'], list: 2 },
  35: { name: ['认人', 'Who Is It'], list: 2 },
  36: { name: ['长桌宴', 'Long Table'], list: 2 },
  37: { name: ['翻牌上楼', 'Cards Upstairs'], list: 2 },
  38: { name: ['小摊', 'Stalls'], list: 2 },
  41: { name: ['暖屋礼', 'Housewarming'], list: 3 },
  42: { name: ['七日开张', 'First Week'], list: 3 },
  43: { name: ['签到', 'Check-in'], list: 3 },
  44: { name: ['熟客', 'A Regular'], list: 3 },
};

/**
 * Names all four weeks of the cycle, so there is no gap between runs. Still it isn't the same as
 * 'always': the event is timed in weeks from Monday to Sunday instead of running until it is done.
 * The rows that use it share this one object, so a change here moves all of them together.
 */
const WEEKLY = { weeks: [1, 2, 3, 4] };

/**
 * Rows stand roughly by where the player finds them, but `sort` decides the place and not the
 * position in this array. For an event with an icon, `sort` counts among the icons: A Regular has
 * 2 although it is alone in group 44. The groups of the Fair take turns: 31 to 33 in week 1, 34
 * and 35 in week 2, 36 to 38 in week 3. Week 4 has none of them and belongs to Roadwork. Long
 * Table and its three companion events have the same `when`, including the closing Sunday, and
 * should be moved together.
 */
export const calendar: readonly GameEvent[] = [
  { id: 1001, tp: EVENT.CHECK_IN, name: ['签到', 'Check-in'], when: 'always', level: 5, viewType: 1, groupID: 43, sort: 1, hasIcon: true },
  { id: 1026, tp: EVENT.HOUSEWARMING, name: ['暖屋礼', 'Housewarming'], when: { days: [1, 14] }, level: 6, viewType: 1, groupID: 41, sort: 1 },
  { id: 1106, tp: EVENT.FIRST_WEEK, name: ['七日开张', 'First Week'], when: { days: [1, 7] }, level: 8, viewType: 1, groupID: 42, sort: 1 },
  { id: 1020, tp: EVENT.A_REGULAR, name: ['熟客', 'A Regular'], when: { days: [15, 21] }, level: 60, viewType: 1, groupID: 44, sort: 2, hasIcon: true },
  { id: 1034, tp: EVENT.ONE_OFF, name: ['只此一回', 'One-Off'], when: 'always', level: 75, viewType: 1, sort: 3, hasIcon: true },
  { id: 1023, tp: EVENT.THE_PEDLAR, name: ['过路货郎', 'The Pedlar'], when: 'always', level: 75, viewType: 1 },
  { id: 1132, tp: EVENT.HOT_SOUP, name: ['一碗热汤', 'Hot Soup'], when: 'always', level: 10, viewType: 2, groupID: 1, sort: 1 },
  { id: 301, tp: EVENT.GOLD_MINE, name: ['金矿', 'Gold Mine'], when: 'always', level: 15, viewType: 2, groupID: 1, sort: 2 },
  { id: 1002, tp: EVENT.DROP_BY, name: ['常来坐坐', 'Drop By'], when: WEEKLY, level: 40, viewType: 2, groupID: 1, sort: 3 },
  { id: 1133, tp: EVENT.ERRANDS, name: ['跑腿', 'Errands'], when: WEEKLY, level: 40, viewType: 2, groupID: 1, sort: 4 },
  { id: 1006, tp: EVENT.FEED_THE_CREW, name: ['工地伙食', 'Feed the Crew'], when: { weeks: [4] }, level: 40, viewType: 2, groupID: 1, sort: 5 },
  { id: 1018, tp: EVENT.MERIT_BOOK, name: ['功劳簿', 'Merit Book'], when: 'season', level: 40, viewType: 2, groupID: 1, sort: 6 },
  { id: 1017, tp: EVENT.STEP_BY_STEP, name: ['一级一级', 'Step by Step'], when: 'always', level: 10, viewType: 2, groupID: 1, sort: 7 },
  { id: 1131, tp: EVENT.HELLO_GIFT, name: ['见面礼', 'Hello Gift'], when: 'always', level: 10, viewType: 2, groupID: 1, sort: 8 },
  { id: 1119, tp: EVENT.MOVE_IT_ALONG, name: ['劝它让路', 'Move It Along'], when: { weeks: [4] }, level: 40, viewType: 3, groupID: 2, sort: 1 },
  { id: 1120, tp: EVENT.MEND_THE_ROAD, name: ['修路', 'Mend the Road'], when: { weeks: [4] }, level: 40, viewType: 3, groupID: 2, sort: 2 },
  { id: 1105, tp: EVENT.FIRST_PURCHASE, name: ['头回光顾', 'First Purchase'], when: 'always', level: 25, viewType: 1, groupID: 11, sort: 1 },
  { id: 1016, tp: EVENT.DAILY_PACKS, name: ['每日礼包', 'Daily Packs'], when: 'always', level: 25, viewType: 1, groupID: 12, sort: 1 },
  { id: 1019, tp: EVENT.MONTH_CARD, name: ['月卡', 'Month Card'], when: 'always', level: 25, viewType: 2, groupID: 13, sort: 1 },
  { id: 1029, tp: EVENT.BIG_CARD, name: ['大月卡', 'Big Card'], when: 'always', level: 25, viewType: 2, groupID: 13, sort: 2 },
  { id: 1102, tp: EVENT.GROWTH_FUND, name: ['成长基金', 'Growth Fund'], when: 'always', level: 25, viewType: 2, groupID: 13, sort: 3 },
  { id: 1285, tp: EVENT.TOWER_FUND, name: ['登塔基金', 'Tower Fund'], when: 'always', level: 25, viewType: 2, groupID: 13, sort: 4 },
  { id: 1033, tp: EVENT.TRIALS_FUND, name: ['试炼基金', 'Trials Fund'], when: 'always', level: 48, viewType: 2, groupID: 13, sort: 5 },
  { id: 1031, tp: EVENT.MONEY_JAR, name: ['存钱罐', 'Money Jar'], when: 'always', level: 40, viewType: 1, groupID: 14, sort: 1 },
  { id: 1021, tp: EVENT.WEEKLY_PACKS, name: ['每周礼包', 'Weekly Packs'], when: WEEKLY, level: 25, viewType: 2, groupID: 15, sort: 1 },
  { id: 1022, tp: EVENT.MINE_PACKS, name: ['矿洞礼包', 'Mine Packs'], when: WEEKLY, level: 35, viewType: 2, groupID: 15, sort: 2 },
  { id: 1037, tp: EVENT.PICK_FOUR, name: ['任选四样', 'Pick Four'], when: WEEKLY, level: 40, viewType: 2, groupID: 15, sort: 3 },
  { id: 1036, tp: EVENT.ASK_BY_NAME, name: ['点名特惠', 'Ask by Name'], when: { weeks: [2] }, level: 40, viewType: 2, groupID: 15, sort: 4 },
  { id: 1027, tp: EVENT.PACKED_LUNCH, name: ['干粮包', 'Packed Lunch'], when: { weeks: [4] }, level: 40, viewType: 2, groupID: 15, sort: 5 },
  { id: 1025, tp: EVENT.TODAYS_OIL, name: ['今日添油', "Today's Oil"], when: 'always', level: 40, viewType: 1, groupID: 16, sort: 1 },
  { id: 1003, tp: EVENT.PAID_AT_ONCE, name: ['一次付清', 'Paid at Once'], when: { weeks: [1] }, level: 40, viewType: 2, groupID: 17, sort: 1 },
  { id: 1004, tp: EVENT.IT_ADDS_UP, name: ['积少成多', 'It Adds Up'], when: { weeks: [2] }, level: 40, viewType: 2, groupID: 17, sort: 2 },
  { id: 1309, tp: EVENT.MONEY_BACK, name: ['花了再还', 'Money Back'], when: { weeks: [4] }, level: 40, viewType: 2, groupID: 17, sort: 3 },
  { id: 1114, tp: EVENT.OIL_EVERY_DAY, name: ['天天添油', 'Oil Every Day'], when: { weeks: [3] }, level: 40, viewType: 1, groupID: 18, sort: 1 },
  { id: 2000, tp: EVENT.PRIVILEGES, name: ['特权', 'Privileges'], when: 'always', level: 25, viewType: 1, groupID: 19, sort: 1 },
  { id: 1035, tp: EVENT.ASK_THE_CLERK, name: ['找掌柜', 'Ask the Clerk'], when: 'always', level: 25, viewType: 1, groupID: 20, sort: 1 },
  { id: 1600, tp: EVENT.SEND_WORD, name: ['捎个信', 'Send Word'], when: 'always', level: 25, viewType: 2, groupID: 21, sort: 1 },
  { id: 1601, tp: EVENT.BRING_A_FRIEND, name: ['带个朋友', 'Bring a Friend'], when: 'always', level: 25, viewType: 2, groupID: 21, sort: 2 },
  { id: 1602, tp: EVENT.REMEMBER_US, name: ['记住这里', 'Remember Us'], when: 'always', level: 25, viewType: 2, groupID: 21, sort: 3 },
  { id: 1603, tp: EVENT.DOOR_LAMP, name: ['门口挂灯', 'Door Lamp'], when: 'always', level: 25, viewType: 2, groupID: 21, sort: 4 },
  { id: 1605, tp: EVENT.TEA_HOUSE, name: ['茶馆', 'Tea House'], when: 'always', level: 25, viewType: 2, groupID: 21, sort: 5 },
  { id: 1121, tp: EVENT.WIPE_THE_PANE, name: ['擦窗', 'Wipe the Pane'], when: { weeks: [1] }, level: 40, viewType: 1, groupID: 31, sort: 1 },
  { id: 1115, tp: EVENT.LUCKY_DIP, name: ['摸彩', 'Lucky Dip'], when: { weeks: [1] }, level: 40, viewType: 1, groupID: 32, sort: 1 },
  { id: 1024, tp: EVENT.TURNING_LAMP, name: ['转灯', 'Turning Lamp'], when: { weeks: [1] }, level: 40, viewType: 1, groupID: 33, sort: 1 },
  { id: 1303, tp: EVENT.MEET_THE_BOAT, name: ['迎远客', 'Meet the Boat'], when: { weeks: [2] }, level: 40, viewType: 2, groupID: 34, sort: 1 },
  { id: 1304, tp: EVENT.AIR_THE_ROOMS, name: ['备客房', 'Air the Rooms'], when: { weeks: [2] }, level: 40, viewType: 2, groupID: 34, sort: 2 },
  { id: 1306, tp: EVENT.FAR_GOODS, name: ['远货', 'Far Goods'], when: { weeks: [2] }, level: 40, viewType: 2, groupID: 34, sort: 3 },
  { id: 1302, tp: EVENT.LUGGAGE, name: ['行囊', 'Luggage'], when: { weeks: [2] }, level: 40, viewType: 2, groupID: 34, sort: 4 },
  { id: 1301, tp: EVENT.OUR_ROAD, name: ['本地名次', 'Our Road'], when: { weeks: [2] }, level: 40, viewType: 2, groupID: 34, sort: 5 },
  { id: 1300, tp: EVENT.ALL_ROADS, name: ['各路名次', 'All Roads'], when: { weeks: [2] }, level: 40, viewType: 2, groupID: 34, sort: 6 },
  { id: 1032, tp: EVENT.WHO_IS_IT, name: ['认人', 'Who Is It'], when: { weeks: [2] }, level: 40, viewType: 1, groupID: 35, sort: 1 },
  { id: 1043, tp: EVENT.LONG_TABLE, name: ['长桌宴', 'Long Table'], when: { weeks: [3], closing: true }, level: 40, viewType: 1, groupID: 36, sort: 1 },
  { id: 1041, tp: EVENT.KITCHEN_DUTY, name: ['帮厨', 'Kitchen Duty'], when: { weeks: [3], closing: true }, level: 40, viewType: 1 },
  { id: 1042, tp: EVENT.TAKE_HOME, name: ['打包带走', 'Take Home'], when: { weeks: [3], closing: true }, level: 40, viewType: 1 },
  { id: 1044, tp: EVENT.BEST_APPETITE, name: ['谁最能吃', 'Best Appetite'], when: { weeks: [3], closing: true }, level: 40, viewType: 1 },
  { id: 1116, tp: EVENT.CARDS_UPSTAIRS, name: ['翻牌上楼', 'Cards Upstairs'], when: { weeks: [3] }, level: 40, viewType: 1, groupID: 37, sort: 1 },
  { id: 1030, tp: EVENT.TICKET_BOOTH, name: ['以券换物', 'Ticket Booth'], when: { weeks: [3] }, level: 40, viewType: 2, groupID: 38, sort: 1 },
  { id: 1005, tp: EVENT.LAST_PRICES, name: ['收摊价', 'Last Prices'], when: { weeks: [3] }, level: 40, viewType: 2, groupID: 38, sort: 2 },
  { id: 6000, tp: EVENT.TIMED_RAID, name: ['限时讨伐', 'Timed Raid'], when: { weeks: [2, 4] }, level: 40, viewType: 1 },
  { id: 7000, tp: EVENT.CHI_DRAW, name: ['真气', 'Chi Draw'], when: 'always', level: 42, viewType: 1 },
  { id: 1112, tp: EVENT.CLEARANCE, name: ['清仓', 'Clearance'], when: 'never', level: 40, viewType: 1 },
];

/**
 * Takes the first row with the type, so a second row of the same type would never give its id. A
 * type without a row makes `find` return undefined, and reading `id` from it throws. As `EVENT_ID`
 * asks for every type while the module loads, one missing row stops all that import the calendar.
 * This is why Clearance needs its row although it never runs: to retire an event, set `when` to
 * 'never' instead of deleting it. The constants must also keep their order, since `calendar` has
 * to be filled before the first search.
 */
const idOf = (type: EventType): number => calendar.find(({ tp }) => tp === type)!.id;
/** The id of each event, by the name of its type. */
export const EVENT_ID = Object.fromEntries(Object.entries(EVENT).map(([name, type]) => [name, idOf(type)])) as Record<keyof typeof EVENT, number>;
