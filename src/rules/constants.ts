// Numbers that the client, the server and the tables must agree on: kinds of objects, item ids, missions, activities.
import { STATE } from './battleeffects';
import { EVENT, type EventType } from './events';

/** The shared constants in one class; the client reaches them through commondefine. */
export class constants {
  /** Kinds of objects: kind = floor(id / 10000). */
  static readonly T_PET = 1;
  static readonly T_SPIRITE = 2;
  static readonly T_EQUIP = 3;
  static readonly T_ITEM = 4;
  static readonly T_EQUIP_FRAGMENT = 5;
  static readonly T_HOLY = 6;
  static readonly T_HOLY_FRAGMENT = 7;
  static readonly T_AWAKE_ITEM = 8;
  static readonly T_ARTIFACT = 9;
  static readonly T_NEWPET = 10;
  static readonly T_BATTLE_PET = 11;
  static readonly T_BATTLE_PET_FRAGMENT = 12;
  static readonly T_TITLE_ITEM = 16;
  static readonly T_TREASURE = 17;
  static readonly T_TREASURE_FRAGMENT = 18;
  static readonly T_HEARTLAW = 19;
  static readonly T_SHENBING = 20;
  static readonly T_MINING = 21;
  static readonly T_STONE = 22;
  static readonly T_GANGQI = 23;

  /** Item ids. 9999999 marks a currency that no item stands for; it is of no kind. */
  static readonly ITEM_PURIFY1 = 45505;
  static readonly ITEM_PURIFY2 = 45510;
  static readonly ITEM_PURIFY3 = 45515;
  static readonly ITEM_PURIFY4 = 45520;
  static readonly ITEM_TRAIN = 40531;
  static readonly ITEM_REFRESH = 45021;
  static readonly ITEM_JUNIOR_CALL = 45001;
  static readonly ITEM_MEDIUM_CALL = 45002;
  static readonly ITEM_FRIEND_CALL = 45003;
  static readonly ITEM_CONSTELLATE_STAR = 45051;
  static readonly ITEM_AWAKE_PETCARD = 49900;
  static readonly ARTIFACT_EXP_1 = 48601;
  static readonly ARTIFACT_EXP_2 = 48602;
  static readonly ARTIFACT_EXP_3 = 48603;
  static readonly ARTIFACT_EXP_4 = 48604;
  static readonly ITEM_GOLD = 43001;
  static readonly ITEM_DIAMOND = 43501;
  static readonly ITEM_STAR = 9999999;
  static readonly ITEM_HONOR = 44501;
  static readonly ITEM_TITAN = 9999999;
  static readonly ITEM_WARFEATS = 9999999;
  static readonly ITEM_SPIRIT = 47501;
  static readonly ITEM_ORDER = 9999999;
  static readonly ITEM_ORDER_VALUE = 9999999;
  static readonly ITEM_EXP = 43552;
  static readonly ITEM_HP = 9999999;
  static readonly ITEM_MP = 9999999;
  static readonly ITEM_DONATE = 43553;
  static readonly ITEM_GUILD_EXP = 43554;
  static readonly ITEM_AWAKE_PILL = 9999999;
  static readonly ITEM_POTENTIAL = 9999999;
  static readonly ITEM_MEDAL = 9999999;
  static readonly ITEM_JINGSHI = 9999999;
  static readonly ITEM_ESSENCE_EQU = 9999999;
  static readonly ITEM_ESSENCE_SPR = 9999999;
  static readonly ITEM_BTTALEPETCOIN = 9999999;
  static readonly ITEM_STAR_ENERGY = 9999999;
  static readonly ITEM_VIP_EXP = 43505;
  static readonly ITEM_GRADE = 40521;
  static readonly ITEM_PETEXP = 43002;
  static readonly ITEM_ACHIEVE = 40522;
  static readonly ITEM_ENHANCE = 40571;
  static readonly ITEM_GODWILL = 41001;
  static readonly ITEM_ARENA = 42205;
  static readonly ITEM_FRIEND_POINT = 45011;
  static readonly ITEM_FEAT = 43570;
  static readonly ITEM_ARTIFACT = 43003;
  static readonly ITEM_OB = 43562;
  static readonly ITEM_OBCHALLENGE = 42405;
  static readonly ITEM_VOUCHER = 43503;
  static readonly ITEM_SPEED = 40551;
  static readonly ITEM_DIG = 40594;
  static readonly ITEM_SOUL = 40525;
  static readonly ITEM_CRUISETIMES = 40701;
  static readonly ITEM_CRUISESCORE = 40702;

  /** A hero's highest grade is one below this. */
  static readonly PET_GRADE_NEED_TIME = 9;
  /** Awakening levels to a step of quality. */
  static readonly PET_UP_QUALITY_AWAKE = 6;
  /** Heroes in a team. */
  static readonly PET_ARRAY_NUM = 6;
  static readonly G_BATTLE_PET_MAX_COUNT = 6;
  static readonly G_BATTLE_POS_MAX_COUNT = 6;
  static readonly EQUIP_STAR_MAX = 15;
  /** A new member of the team takes the first of these places in battle that is free. */
  static readonly G_DEFUALT_BATTLE_POS_TAB: readonly number[] = [3, 1, 5, 2, 4, 6];
  /** Skin of a hero by quality, from quality 1. */
  static readonly PETQUALITYSKIN: readonly string[] = ['blue', 'blue', 'blue', 'purple', 'orange', 'red', 'red', 'red'];

  /** Outcomes of a hit. */
  static readonly T_DODGE = 1000;
  static readonly T_CRIT = 1001;

  /** What a buff can make a fighter immune to: the states in which another may hold him, and shares of hit points. */
  static readonly IM_DIZZINESS = STATE.STUN;
  static readonly IM_PETRIFACTION = STATE.PETRIFY;
  static readonly IM_SILENCE = STATE.SILENCE;
  static readonly IM_STOPANG = STATE.STOPANG;
  static readonly IM_TAUNT = STATE.TAUNT;
  static readonly IM_CHAOS = STATE.CHAOS;
  static readonly IM_BLOCK = STATE.BLOCK;
  static readonly IM_PERHP = 101;

  /** What a mission or task asks for. */
  static readonly T_BATTLE_LEVEL = 101;
  static readonly T_BATTLE_CNT = 102;
  static readonly T_QUICKBATTLE_CNT = 103;
  static readonly T_ARENA_CHALLENGE = 201;
  static readonly T_ARENA_RANK = 202;
  static readonly T_ARENA_WIN_CNT = 203;
  static readonly T_TOWER_LEVEL = 301;
  static readonly T_TOWER_SWEEP_CNT = 302;
  static readonly T_TOWER_BOSS = 302;
  static readonly T_TOWER_CHALLENGE = 303;
  static readonly T_BOUNTY_CNT = 401;
  static readonly T_BOUNTY_CNT_QUALITY = 402;
  static readonly T_GODWILL_CHALLENGE = 501;
  static readonly T_SHOP_BUYCNT = 601;
  static readonly T_CRUISE_CHALLENGE = 701;
  static readonly T_HOLY_MERGE = 702;
  static readonly T_HOLY_WEAR_QUALITY = 703;
  static readonly T_PET_HIGH_CALL_CNT = 801;
  static readonly T_PET_CAMP_CALL_CNT = 802;
  static readonly T_PET_CALL_QUALITY = 803;
  static readonly T_PET_ALL_CALL_CNT = 804;
  static readonly T_EQUIP_STRONG_CNT = 901;
  static readonly T_EQUIP_WEAR_QUALITY = 902;
  static readonly T_PET_STRONGMASTER_LEVEL = 903;
  static readonly T_EQUIP_STAR_CNT = 904;
  static readonly T_OWER_STAR = 1001;
  static readonly T_TEAM_ADVANCE_CNT = 1002;
  static readonly T_TEAM_QUALITY_CNT = 1003;
  static readonly T_TEAM_LEVEL_CNT = 1004;
  static readonly T_FRIEND_SEND_CNT = 1101;
  static readonly T_WORDBOSS_CHALLENGE = 1201;
  static readonly T_OWER_FIGHT = 1301;
  static readonly T_OWER_LEVEL = 1302;
  static readonly T_EXPEDITION_FINSH = 1401;
  static readonly T_ITEM_BUY_CNT = 1501;
  static readonly T_VIP_LEVEL = 1601;
  static readonly T_CHARGE_ALL = 1602;
  static readonly T_CHARGE_ONCE = 1603;
  static readonly T_CHARGE_FIRST = 1604;
  static readonly T_CHARGE_ONCE_HIGH = 1605;
  static readonly T_LOGIN_DAY = 1701;
  static readonly T_LOGIN_DAY_CONTINU = 1702;
  static readonly T_LOGIN_DAY_LEVEL = 1703;
  static readonly T_ALL_TASK_FINISH = 2020;
  static readonly T_DAILY_TASK_CNT = 2021;
  static readonly T_TRIAL_CNT = 2022;
  static readonly T_JIANXIA_LEVEL = 3102;
  static readonly T_3302 = 3302;

  static readonly PRIVILEGETYPE: Readonly<Record<number, number>> = Object.fromEntries(Array.from({ length: 17 }, (_, i) => [i + 1, i + 1]));
  static readonly SHOP_TYPE = { kPetShop: 1, kAwakeShop: 2, kAllianceShop: 3, kLimitTimeDiscount: 4, kBattlePetShop: 5 } as const;
  /** The take field of a mail. */
  static readonly MAIL_STATE = { UNREAD: 1, READ: 2 } as const;
  /** What is reported of a role to the publisher. */
  static readonly EVENT_ROLE = { LOGIN: 1, CREATE: 2, LEVELUP: 3, EXIT: 4, SELECTSERVER: 5, VIPLEVELUP: 6, ENTER_BATTLE_LEVEL: 7, LOGOUT: 8 } as const;
  /** First slot of the Formation chosen for a kind of line-up (FORMATION_TYP); its later teams use the following slots. */
  static readonly ZHENFA_FORMATION: Readonly<Record<string | number, number>> = { TYPE_1: 1, 7: 2, 5: 10, 6: 20, 601: 30, 602: 40, 603: 50, 8: 60 };

  /** Ids of a mail's title and body by where it comes from. */
  static readonly MAIL_TITLE: Readonly<Record<number, number>> = {
    1: 202001,
    4: 202007,
    5: 202009,
    6: 202011,
    16: 204009,
    18: 202035,
    20: 204127,
    21: 204128,
    22: 204159,
    23: 204160,
    24: 204161,
    25: 204162,
    26: 204163,
    27: 204164,
    28: 204165,
    29: 204166,
    30: 204167,
    31: 204168,
    32: 204169,
    33: 204212,
    34: 204228,
    35: 204229,
    36: 204315,
    37: 400029,
    64: 400100,
    65: 400102,
    66: 400104,
    67: 400106,
    68: 400108,
    69: 400108,
    72: 402177,
    73: 402179,
    74: 402203,
    100: 400670,
    101: 402170,
  };
  static readonly MAIL_CONTENT: Readonly<Record<number, number>> = {
    1: 202002,
    4: 202008,
    5: 202010,
    6: 202011,
    16: 202032,
    18: 202036,
    20: 204133,
    21: 204134,
    22: 204244,
    23: 204245,
    24: 204246,
    25: 204247,
    26: 204248,
    27: 204249,
    28: 204250,
    29: 204251,
    30: 204252,
    31: 204253,
    32: 204254,
    33: 204255,
    34: 204256,
    35: 204257,
    36: 204316,
    37: 400030,
    64: 400101,
    65: 400103,
    66: 400105,
    67: 400107,
    68: 400109,
    69: 400110,
    72: 402178,
    73: 402180,
    74: 402204,
    100: 400671,
    101: 402171,
  };
}

/** Milestones of the start. */
export const GAME_EVT_DEF = {
  LOGO_SCENE: 0,
  LOAD_BUNDLE_SCRIPT: 1,
  LOAD_BUNDLE_RES: 2,
  LOAD_BUNDLE_LOGIN: 3,
  LOGIN_SCENE: 4,
  REQUEST_GAMEJSON: 5,
  SDK_LOGIN: 6,
  SDK_LOGIN_SUCCESS: 7,
  REQUEST_WORLD: 8,
  REQUEST_LOGIN: 9,
  REQUEST_LOGIN_SUCCESS: 10,
  SOCKET_CONNECT: 11,
  LOAD_VIEW: 12,
  ENTER_GAMESERVER: 13,
  SERVER_ENTERGAME: 14,
  MAIN_SCENE: 15,
  CREATR_ROLE_VIEW: 16,
  SERVER_CREATR_ROLE: 17,
  CREATE_ROLE: 18,
} as const;

/** The states of a furnace of the mine. */
export const FURNACE_STATE = { MELTING: 0, WAIT: 1, NULL: 2, COMPLETE: 3 } as const;

/** What a dig brings up. */
export const MINING_ITEM_TYPE = { WASTE: 1, COLLECTION: 2, ORE: 3 } as const;

/** Why automatic digging stopped. */
export const MINING_AUTO_STOP_MSG = { MANUAL: 1, NO_ITEM: 2, NO_FURNACE: 3, NO_PRIVILEGE: 4 } as const;

/** Privilege packs. */
export const PRIVILEGE_PACK_ID = { NORMAL: 1, MINING: 2, SMELTER: 3 } as const;

/** The categories of events, by the field indexType of their control record. */
export const ACTIVITY_INDEXTYPE = { Privilege: 1, Welfare: 101, Recharge: 102, Seven: 103, Theme: 104, Share: 132 } as const;

/** How an event opens, by the field viewType of its control record: on a screen of its own, or as a tab of its group's pop-up. */
export const ACTIVITY_VIEW_TYPE = { TYPE_1: 1, TYPE_2: 2 } as const;

/** Entries of the top bar: privileges, a group behind a list, a group that opens its first activity, a single activity. */
export const ACTIVITY_ICON_TYPE = { TYPP_1: 1, TYPP_2: 2, TYPP_3: 3, TYPP_4: 4 } as const;

/** The types of events by number: ACTIVITY_TP.TP_37 is EVENT.PICK_FOUR. */
export const ACTIVITY_TP = Object.fromEntries(Object.values(EVENT).map(tp => [`TP_${tp}`, tp])) as { readonly [T in EventType as `TP_${T}`]: T };

/** Kinds of clues in the Treasure Hunt: none, a common one, a treasure to dig for. */
export const TANBAO_ISSUE_TYPE = { NULL: 0, NORMAL: 1, TANBAO: 2 } as const;

/** How it stands with a place of the Treasure Hunt: no team is there, one digs, one has finished, one was driven off. */
export const TANBAO_STATUS = { WAIT: 0, ING: 1, COMPLETE: 2, BREAK: 3 } as const;

/** What grows dearer with every purchase (table costcount). */
export const COST_COUNT_TYPE = {
  GLOD_MINE: 801,
  SPEED_REWARD: 901,
  TOWER_SWEEP: 1001,
  TERRITORY_SPEED: 1101,
  EXPEDITION_BUFF_REFRESH: 1201,
  DAILY_COPY: 1301,
  TANBAO_TIMES: 1401,
} as const;
