/*
 * Declares protocol module 3, the broadest one here, with calls to claim, buy, draw and exchange
 * in many kinds of events. The player's state and the replies travel apart: onSetDailyDB carries a
 * whole ActivityRecord and onUpdateDailyDB a partial one, while most calls are answered with an
 * ActivityReply that holds a drop and loose extra fields. A page can thus show a gain from the
 * reply and take lasting progress from the record. The ranking, the points draw and the tiles have
 * replies with fixed shapes of their own.
 */
import type { ById, Done, Drop, Dropped } from '../records';
import { bool, data, int, json, module, string } from '../schema';
import type { TaskState } from './ActivityAchieve';

export interface GoldMine {
  digNum: number;
  digTime: number;
  digRound: number;
  digAccu: number;
}
/** A month card: when it began, when it was last claimed, and what has been paid towards it. */
export interface MonthCard {
  actDay: number;
  useDay: number;
  total: number;
}
/** The pack that a player fills himself. progress: the score up to which boxes are opened; optional: his four lots, by their place from 1 on. */
export interface OptionalGift {
  score: number;
  progress: number;
  reward: number;
  buy: number;
  /**
   * The type does not hold the length to four, so a lot that is not there reads as undefined and
   * has to be allowed for.
   */
  optional: number[];
}
/** The sale for one hero. discount: 0 while all its packs can still be had at once. */
export interface Sale {
  discount: number;
  chooseID: number;
  data: { ID: number; state: number }[];
}
/**
 * Partial, as onUpdateDailyDB applies it, reaches only the top level: an update may leave out
 * monthDB altogether, but a MonthCard that it does bring is typed with all its fields.
 */
export interface ActivityRecord {
  actVipDB: { vipDaily: number; vipDailyTime: number; vipWeekly: number[]; vipWeeklyTime: number };
  goldMineDB: GoldMine;
  /** Progress of each event, in a form of its own for each kind. */
  activityDB: ById<unknown>;
  /**
   * Several kinds of top-up event share this entry type: counts by package, the self-filled pack
   * and the hero sale. Every field is optional, so an entry does not say by itself which kind it
   * is; a reader has to go by the event and test the fields it needs.
   */
  topupDB: ById<{ package?: ById<number> } & Partial<OptionalGift & Sale>>;
  monthDB: ById<MonthCard>;
  /**
   * Two keys lead to a task, and either step can find nothing. Test the inner map before looking
   * in it for the task, whose s is 1 when its reward can be claimed.
   */
  themeDB: ById<ById<TaskState>>;
  /**
   * Has the same type as limitedOnceDB, so the compiler gives no warning if one is read in place
   * of the other.
   */
  limitedDB: ById<{ num: number; time: number }>;
  limitedOnceDB: ById<{ num: number; time: number }>;
  /** The fields from here on are part of the protocol, but no screen reads them. */
  promotionDB?: object;
  topupRebate?: unknown;
  dailyDB?: object;
  fundNum?: number;
  actExchange?: object;
  openDay?: number;
  registerDay?: number;
  epicSuitAd?: unknown;
  superGiftLogin?: unknown;
}
/** A claimed reward, with whatever the page that asked wants to know besides. */
export interface ActivityReply extends Dropped {
  /**
   * The fields inherited from Dropped keep their own types; other names read as unknown and have
   * to be narrowed or cast before use. A misspelt name looked up by index is unknown too, not an
   * error.
   */
  [field: string]: unknown;
}
/** The ranking of the holiday draw; rank 0: the player has none. */
export interface PointsRanks {
  /**
   * The player's own entry has no roleID, name or face, unlike those of rankList, so a row that
   * shows him has to take these from elsewhere. Rank 0 is not a place and must not be sorted ahead
   * of 1.
   */
  personal: { rank: number; points: number };
  rankList: { rank: number; roleID: number; name: string; face: number; frame: number; lvl: number; points: number }[];
}
/** What lay under the tile of this number. */
export interface TileDrop extends Drop {
  /**
   * onDraw_Tp121 brings an array of these, so a drop names its own tile and need not be matched by
   * its position.
   */
  number: number;
}

/**
 * Names pair the two tables: takeHP is answered by onTakeHP, so a new call needs an entry in both.
 * Four configuration messages, such as onSetActivityCaseConfig, also stand in ActivityConfig; the
 * detailed types are there, while here they are Done. In onSpinPointsGacha an element of dropList
 * is a pair, the prize first and the points second, so two elements mean two prizes and two lots
 * of points. onH5ShareFriends is the one message declared by an argument list instead of data.
 */
const ActivityDaily = module(
  3,
  {
    queryDailyDB: [],
    takeVipDailyAward: [],
    buyVipWeeklyAward: [int('vipLevel')],
    digGoldMine: [],
    takeGoldMineBox: [],
    checkNormal: [int('actID'), int('choose')],
    dayNormalReward: [int('actID'), int('awardID')],
    checkVip: [int('actID')],
    takeHP: [],
    takeMonthCardAward: [int('actID'), int('mcID')],
    buyFund: [],
    takeFundRebate: [int('actID'), int('rebateID')],
    takeFundAward: [int('awardID')],
    useGiftCode: [string('giftCode')],
    takeTopupAward: [int('actID')],
    queryActivityConfig: [],
    takeLoginGift: [int('actID'), int('day')],
    takeTopupOnceAward: [int('actID'), int('topupID'), int('choose')],
    takeTopupAccuAward: [int('actID'), int('topupID'), int('choose')],
    takeTopupAccuAwardMultiple: [int('actID'), int('topupID'), json<unknown>('chooses'), json<unknown>('groups')],
    takeTopupOnceGreaterAndTimeAward: [int('actID'), int('topupID'), int('choose')],
    exchangeObject: [int('actID'), int('exchangeID'), int('choose')],
    takeJoinTimeAward: [int('actID'), int('joinID'), int('choose')],
    takePromotionGift: [int('actID'), int('promotionID')],
    takeWebGiftCode: [int('actID')],
    setPromotionCode: [int('actID'), int('friendCode')],
    takePromotionCodeGift: [int('actID'), int('giftID')],
    takeTopupRebate: [],
    takeUserTimeAward: [int('actID'), int('joinID'), int('choose')],
    takeRoleLevelLoginGift: [int('actID'), int('day')],
    takeIOSFiveStart: [int('actID')],
    takeMonthFundAward: [int('actID'), int('slot')],
    takeRoleLevelGift: [int('actID'), int('level')],
    takeBountyToken: [int('actID'), int('numberID')],
    buyFreeGifts: [int('actID'), int('rebateID')],
    takeCostFundRebate: [int('actID'), int('rebateID')],
    clickAd: [int('id')],
    takeMonthFund: [int('actID'), int('slot')],
    takeTopupAccuSignInReward: [int('actId'), int('reward'), int('choose')],
    h5Share: [int('actID')],
    h5ShareReward: [int('actID')],
    h5ShareFriendsReward: [int('actID'), int('rewardId')],
    h5Collector: [int('actID')],
    h5CollectorReward: [int('actID')],
    h5ShareFriends: [int('actID'), string('tmpCode')],
    takeConditionMapFund: [int('actId'), int('rewardId')],
    takeBuyFund: [int('actId'), int('rewardId')],
    superSaleChoosePet: [int('actID'), int('chooseID')],
    dailyOptionalChooseItem: [int('actID'), json<unknown>('chooseList')],
    dailyOptionalFreeReward: [int('actID')],
    dailyOptionalScoreReward: [int('actID')],
    openOnlineBox: [int('actId')],
    smashGoldenEgg: [int('actId'), json<unknown>('items')],
    slotTurn: [int('actId'), int('type')],
    slotGather: [int('actId')],
    fillInBingo: [int('actId'), json<unknown>('pos'), int('itemId')],
    openBingoBox: [int('actId'), json<unknown>('pos')],
    randBingo: [int('actId'), json<unknown>('pos')],
    resetBingo: [int('actId')],
    saveOptPack: [int('actId'), int('packageId'), json<unknown>('items')],
    takeCouponsEnterReward: [int('actId'), int('couponsId')],
    h5ShareTotalReward: [int('actId'), int('rewardId')],
    gameCircles: [int('actId')],
    pointsExchange: [int('actId'), int('commId')],
    getPointsRankList: [int('actId')],
    spinPointsGacha: [int('actId'), bool('isTen')],
    takeMissionReward: [int('actId'), int('missionId')],
    buyPointsGachaCoins: [int('actId'), int('num')],
    draw_Tp121: [int('actId'), int('times')],
    getReward_Tp121: [int('actId'), int('id')],
    getReward_Tp131: [int('actId'), int('id')],
    getReward_Tp132: [int('actId'), int('id')],
    getReward_Tp133: [int('actId'), int('id')],
  },
  {
    onSetActivityControlConfig: data<Done>(),
    onUpdateActivityControlConfig: data<Done>(),
    onSetActivityCaseConfig: data<Done>(),
    onUpdateActivityCaseConfig: data<Done>(),
    onActivityExtraConfig: data<Done>(),
    onUpdateActivityExtraConfig: data<Done>(),
    onSetDailyDB: data<ActivityRecord>(),
    onUpdateDailyDB: data<Partial<ActivityRecord>>(),
    onSetExtReward: data<Done>(),
    onUpdateExtReward: data<Done>(),
    onQueryDailyDB: data<ActivityReply>(),
    onTakeVipDailyAward: data<ActivityReply>(),
    onBuyVipWeeklyAward: data<ActivityReply>(),
    onDigGoldMine: data<ActivityReply>(),
    onTakeGoldMineBox: data<ActivityReply>(),
    onCheckNormal: data<ActivityReply>(),
    onDayNormalReward: data<ActivityReply>(),
    onCheckVip: data<ActivityReply>(),
    onTakeHP: data<ActivityReply>(),
    onTakeMonthCardAward: data<ActivityReply>(),
    onBuyFund: data<ActivityReply>(),
    onTakeFundRebate: data<ActivityReply>(),
    onTakeFundAward: data<ActivityReply>(),
    onUseGiftCode: data<ActivityReply>(),
    onTakeTopupAward: data<ActivityReply>(),
    onQueryActivityConfig: data<Done>(),
    onTakeLoginGift: data<ActivityReply>(),
    onTakeTopupOnceAward: data<ActivityReply>(),
    onTakeTopupAccuAward: data<ActivityReply>(),
    onTakeTopupAccuAwardMultiple: data<ActivityReply>(),
    onTakeTopupOnceGreaterAndTimeAward: data<ActivityReply>(),
    onExchangeObject: data<ActivityReply>(),
    onTakeJoinTimeAward: data<ActivityReply>(),
    onTakePromotionGift: data<ActivityReply>(),
    onTakeWebGiftCode: data<ActivityReply>(),
    onSetPromotionCode: data<ActivityReply>(),
    onTakePromotionCodeGift: data<ActivityReply>(),
    onTakeTopupRebate: data<ActivityReply>(),
    onTakeUserTimeAward: data<ActivityReply>(),
    onTakeRoleLevelLoginGift: data<ActivityReply>(),
    onTakeIOSFiveStart: data<ActivityReply>(),
    onTakeMonthFundAward: data<ActivityReply>(),
    onTakeRoleLevelGift: data<ActivityReply>(),
    onTakeBountyToken: data<ActivityReply>(),
    onBuyFreeGifts: data<ActivityReply>(),
    onTakeCostFundRebate: data<ActivityReply>(),
    onClickAd: data<ActivityReply>(),
    onTakeMonthFund: data<ActivityReply>(),
    onTakeTopupAccuSignInReward: data<ActivityReply>(),
    onH5Share: data<ActivityReply>(),
    onH5ShareReward: data<ActivityReply>(),
    onH5ShareFriendsReward: data<ActivityReply>(),
    onH5Collector: data<ActivityReply>(),
    onH5CollectorReward: data<ActivityReply>(),
    onH5ShareFriends: [int('actID')],
    onTakeConditionMapFund: data<ActivityReply>(),
    onTakeBuyFund: data<ActivityReply>(),
    onSuperSaleChoosePet: data<Done>(),
    onDailyOptionalChooseItem: data<Done>(),
    onDailyOptionalFreeReward: data<ActivityReply>(),
    onDailyOptionalScoreReward: data<ActivityReply>(),
    onOpenOnlineBox: data<ActivityReply>(),
    onSmashGoldenEgg: data<ActivityReply>(),
    onOpenBingoBox: data<ActivityReply>(),
    onSlotTurn: data<ActivityReply>(),
    onSlotGather: data<ActivityReply>(),
    onFillInBingo: data<ActivityReply>(),
    onRandBingo: data<ActivityReply>(),
    onResetBingo: data<ActivityReply>(),
    onSaveOptPack: data<ActivityReply>(),
    onTakeCouponsEnterReward: data<ActivityReply>(),
    onH5ShareTotalReward: data<ActivityReply>(),
    onGameCircles: data<ActivityReply>(),
    onPointsExchange: data<ActivityReply>(),
    onGetPointsRankList: data<PointsRanks>(),
    onSpinPointsGacha: data<{ dropList: [prize: Drop, points: Drop][]; actId: number }>(),
    onTakeMissionReward: data<ActivityReply>(),
    onBuyPointsGachaCoins: data<ActivityReply>(),
    onDraw_Tp121: data<{ dropData: TileDrop[] }>(),
    onGetReward_Tp121: data<ActivityReply>(),
    onGetReward_Tp131: data<ActivityReply>(),
    onGetReward_Tp132: data<ActivityReply>(),
    onGetReward_Tp133: data<ActivityReply>(),
  },
);
export default ActivityDaily;
/**
 * Merges one property into the Protocol interface of schema and does nothing at run time. It works
 * as an augmentation because this file is itself a module, with imports and exports. The type is
 * taken from the constant, so a change to the tables above reaches Protocol without a second edit.
 */
declare module '../schema' {
  interface Protocol {
    ActivityDaily: typeof ActivityDaily;
  }
}
