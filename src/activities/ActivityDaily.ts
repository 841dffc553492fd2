/*
 * Receives the server's replies about events and passes them on inside the client. Replies that
 * carry records go into the store of activitymamanager; most others show what was won or tell the
 * views through an event. Replies without special steps are fields built by reward or notice from
 * the events they concern, and a method is written out where the order, the timing or the kind of
 * tip differs.
 */
import type { Handles, Reply } from '../../content/schema';
import { platform } from '../engine';
import { CITY_MSG, NET_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { delayTime } from '../foundation/nodes';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { handOver } from '../main/gains';
import { home } from '../main/home';
import { handler } from '../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { activitymamanager } from './activitymamanager';
import { notice, reward } from './replies';

/** Seconds until the claim of an event that counts participation is told to others. */
const JOIN_DELAY = 0.5;

/** Answers to the requests of most events. What they have changed is in the store before they come. */
export class ActivityDaily extends handler implements Handles<'ActivityDaily'> {
  onSetDailyDB({ data }: Reply<'ActivityDaily', 'onSetDailyDB'>): void {
    activitymamanager.instance.setData(data);
  }
  /**
   * Takes the same path as onSetDailyDB. Nothing here tells a partial record from a full one, so
   * that is left to setData, and neither method emits an event of its own.
   */
  onUpdateDailyDB({ data }: Reply<'ActivityDaily', 'onUpdateDailyDB'>): void {
    activitymamanager.instance.setData(data);
  }
  /**
   * The reply's data isn't read: its arrival alone renews the timestamp, which ActivityConfig also
   * sets when the control records come. The time is the client's platform.now(), and it is stored
   * before the event so that a listener finds the new one.
   */
  onQueryActivityConfig(): void {
    activitymamanager.instance.setQueryActivityConfigTimestamp(platform.now());
    emit(NET_EVT.ACTIVITY_QUERY_ACTIVITY_CONFIG);
  }

  onCheckNormal({ data }: Reply<'ActivityDaily', 'onCheckNormal'>): void {
    // whoever isn't a Patron yet is led away to become one: the day's only offer to double the gift waits until he is back
    const isAway = () => scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.PRIVILEGE;
    // Passes itself on, so the tip can come back more than once: if the player is in the PRIVILEGE
    // view when the callback runs, home gets the same offer again. The view is looked up at that
    // moment and not when the reply comes; without a current view the offer isn't repeated.
    const offer = (): void => {
      tipsmanager.instance.showGetRewardTip(data.dropData, () => isAway() && home.instance.tell(offer), undefined, undefined, true);
    };
    offer();
    // Both events stand outside offer, so a repeated tip doesn't announce the same check-in twice.
    // They also go out without waiting for the player to deal with the tip.
    emit(NET_EVT.ACTIVITY_CHECK_NORMAL, data);
    emit(CITY_MSG.UPDATE_MAIN_ICON, data);
  }
  onTakeJoinTimeAward({ data }: Reply<'ActivityDaily', 'onTakeJoinTimeAward'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    // The tip opens at once and only the event is held back, by half a second. The data travels in
    // the closure, so listeners get this very reply even if another has come meanwhile.
    delayTime(JOIN_DELAY, () => emit(NET_EVT.ACTIVITY_TAKE_JOIN_TIME_AWARD, data));
  }
  onClickAd({ data }: Reply<'ActivityDaily', 'onClickAd'>): void {
    // Set before the event goes out, so that a listener which reads the flag already finds it.
    activitymamanager.instance.epicSuitAd = 1;
    emit(NET_EVT.ACTIVITY_CLICK_AD, data);
  }
  onH5ShareFriends(): void {
    emit(NET_EVT.ACTIVITY_FRIENDSHARE_UPDATE);
  }
  onSpinPointsGacha({ data }: Reply<'ActivityDaily', 'onSpinPointsGacha'>): void {
    // This reply brings dropList and actId instead of dropData, and has its own tip, which is why
    // reward isn't used.
    tipsmanager.instance.showGuoQingRrewardTip(data.dropList, data.actId);
    emit(NET_EVT.ACTIVITY_GUOQING_GETREWARD, data);
  }

  onDraw_Tp121({ data }: Reply<'ActivityDaily', 'onDraw_Tp121'>): void {
    handOver(NET_EVT.ACTIVITY_ACTTP121_DRAW, data);
  }

  /**
   * These handlers are instance fields, created in the constructor and absent from the prototype,
   * so they can be found only through an instance. The second event here is the one that
   * onCheckNormal emits for the icons of the main view.
   */
  onTakeLoginGift = reward(NET_EVT.ACTIVITY_TAKE_LOGIN_GIFT, CITY_MSG.UPDATE_MAIN_ICON);
  onTakeTopupAccuAward = reward(NET_EVT.ACTIVITY_TAKE_TOPUP_ACCU_AWARD, CITY_MSG.UPDATE_MAIN_ICON);
  onTakeCouponsEnterReward = reward();
  onTakeVipDailyAward = reward(NET_EVT.ACTIVITY_TAKE_VIP_DAILY_AWARD);
  onBuyVipWeeklyAward = reward(NET_EVT.ACTIVITY_BUY_VIP_WEKLY_AWARD);
  onDigGoldMine = reward(NET_EVT.ACTIVITY_DIG_GOLD_MINE);
  onDayNormalReward = reward(NET_EVT.ACTIVITY_DAYNORMAL_REWARD);
  onCheckVip = reward(NET_EVT.ACTIVITY_CHECK_VIP);
  onTakeMonthCardAward = reward(NET_EVT.ACTIVITY_TAKE_MONTH_CARD_AWARD);
  onTakeFundRebate = reward(NET_EVT.ACTIVITY_TAKE_FUND_REBATE);
  onTakeFundAward = reward(NET_EVT.ACTIVITY_TAKE_FUND_AWARD);
  onUseGiftCode = reward(NET_EVT.ACTIVITY_USE_GIFT_CODE);
  onTakeTopupAward = reward(NET_EVT.ACTIVITY_TAKE_TOPUP_AWARD);
  onTakeTopupOnceAward = reward(NET_EVT.ACTIVITY_TAKE_TOPUP_ONCE_AWARD);
  onTakeTopupAccuAwardMultiple = reward(NET_EVT.ACTIVITY_TAKE_TOPUP_ACCU_AWARD_MULTIPLE);
  onTakeTopupOnceGreaterAndTimeAward = reward(NET_EVT.ACTIVITY_TAKE_TOPUP_ONCE_GREATER_AND_TIME_AWARD);
  onExchangeObject = reward(NET_EVT.ACTIVITY_EXCHANGE_OBJECT);
  onTakePromotionGift = reward(NET_EVT.ACTIVITY_TAKE_PROMOTION_GIFT);
  onSetPromotionCode = reward(NET_EVT.ACTIVITY_TAKE_PROMOTION_CODE_GIFT);
  onTakePromotionCodeGift = reward(NET_EVT.ACTIVITY_TAKE_PROMOTION_CODE_GIFT);
  onTakeTopupRebate = reward(NET_EVT.ACTIVITY_TAKE_TOPUP_REBATE);
  onTakeUserTimeAward = reward(NET_EVT.ACTIVITY_TAKE_USER_TIME_AWARD);
  onTakeRoleLevelLoginGift = reward(NET_EVT.ACTIVITY_TAKE_ROLE_LEVEL_LOGIN_GIFT);
  onTakeIOSFiveStart = reward(NET_EVT.ACTIVITY_TAKE_IOS_FIVE_START);
  onTakeMonthFundAward = reward(NET_EVT.ACTIVITY_TAKE_MONTH_FUND_AWARD);
  onTakeRoleLevelGift = reward(NET_EVT.ACTIVITY_TAKE_ROLELEVEL_GIFT);
  /**
   * onTakeConditionMapFund and onTakeBuyFund share this event, so its name alone doesn't tell a
   * listener which of the three was claimed. The share and favourite events further down are
   * shared in the same way.
   */
  onTakeBountyToken = reward(NET_EVT.ACTIVITY_TAKE_MONEYSIGN_REWARD);
  onBuyFreeGifts = reward(NET_EVT.ACTIVITY_PRESENTGIFT_REWARD);
  onTakeCostFundRebate = reward(NET_EVT.ACTIVITY_COSTFUND_REWARD);
  onTakeMonthFund = reward(NET_EVT.ACTIVITY_MONTH_FUND);
  onTakeTopupAccuSignInReward = reward(NET_EVT.ACTIVITY_CONTINUSOUS_RECHARGE_REWARD);
  onH5Share = reward(NET_EVT.ACTIVITY_SHARE_UPDATE);
  onH5ShareReward = reward(NET_EVT.ACTIVITY_SHARE_UPDATE);
  onH5ShareFriendsReward = reward(NET_EVT.ACTIVITY_FRIENDSHARE_UPDATE);
  onH5Collector = reward(NET_EVT.ACTIVITY_FAVORITE_UPDATE);
  onH5CollectorReward = reward(NET_EVT.ACTIVITY_FAVORITE_UPDATE);
  onTakeConditionMapFund = reward(NET_EVT.ACTIVITY_TAKE_MONEYSIGN_REWARD);
  onTakeBuyFund = reward(NET_EVT.ACTIVITY_TAKE_MONEYSIGN_REWARD);
  onDailyOptionalFreeReward = reward(NET_EVT.ACTIVITY_DAILY_OPTIONAL_GET);
  onDailyOptionalScoreReward = reward(NET_EVT.ACTIVITY_DAILY_OPTIONAL_BOX);
  onH5ShareTotalReward = reward(NET_EVT.ACTIVITY_SHARE_UPDATE);
  onGameCircles = reward(NET_EVT.ACTIVITY_FAVORITE_UPDATE);
  onPointsExchange = reward(NET_EVT.ACTIVITY_GUOQING_GETEXCHANGE);
  onTakeMissionReward = reward(NET_EVT.ACTIVITY_GUOQING_GETMISSTION);
  onBuyPointsGachaCoins = reward(NET_EVT.ACTIVITY_GUOQING_GETGACHAOINS);
  onGetReward_Tp121 = reward(NET_EVT.ACTIVITY_ACTTP121_REWARD);
  onGetReward_Tp131 = reward(NET_EVT.ACTIVITY_ACTTP131_REWARD);
  onGetReward_Tp132 = reward(NET_EVT.ACTIVITY_ACTTP132_REWARD);
  onGetReward_Tp133 = reward(NET_EVT.ACTIVITY_ACTTP133_REWARD);

  onQueryDailyDB = notice(NET_EVT.ACTIVITY_QUERY_DAILYDB);
  onTakeGoldMineBox = notice(NET_EVT.ACTIVITY_TAKE_GOLD_MINE_BOX);
  onTakeHP = notice(NET_EVT.ACTIVITY_TAKE_HP);
  onBuyFund = notice(NET_EVT.ACTIVITY_BUY_FUND);
  onTakeWebGiftCode = notice(NET_EVT.ACTIVITY_SET_PROMOTION_CODE);
  onGetPointsRankList = notice(NET_EVT.ACTIVITY_GUOQING_GETRANKLIST);
  onSuperSaleChoosePet = notice(NET_EVT.ACTIVITY_SUPERSALE_CHANGE_PET);
  onDailyOptionalChooseItem = notice(NET_EVT.ACTIVITY_DAILY_OPTIONAL_CHOOSE);
}
