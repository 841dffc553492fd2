/*
 * Shows the gift of one day from a fund that is bought once and pays daily. The day follows from
 * the time of purchase, and whether it is still to be had from the time of the last reward. One
 * sheet serves both stages: before the purchase its way orders the top-up, afterwards its claim
 * asks for the day's gift.
 */
import type { Label, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import { TOPUP_MSG } from '../../foundation/eventdef';
import { server } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { EVENT } from '../../rules/events';
import { JAR_DAYS } from '../../rules/gifts';
import { TASK } from '../../rules/tasks';
import { daysBetween } from '../../rules/time';
import { bannertip } from '../pieces/bannertip';
import { claimState } from '../pieces/claimrow';
import type { giftsheet } from '../pieces/giftsheet';
import { isBeforeToday, priceOf, priceWords } from '../pieces/rows';

/** The month fund: bought once, it pays on each of 30 days. A missed day is lost. */
export class monthfundtip extends bannertip<Record<'buy_time' | 'reward_time', number>, object, { cost: number }> {
  text_day!: Part<Label>;
  sheet!: Part<giftsheet>;

  protected readonly tp = EVENT.MONEY_JAR;
  protected readonly about = 'giftADayForThirtyDays';

  override onLoad(): void {
    super.onLoad();
    this.addEvt(TOPUP_MSG.ACTIVITY_TOPUP, () => tipsmanager.instance.flyMsg(text('purchaseDone')));
  }

  protected showBody(): void {
    const { id, name, casesByKey, extraByKey, progress } = this.event;
    const { buy_time = 0, reward_time = 0 } = progress;
    // Zero both on the day of purchase and before any purchase, so an unbought fund previews the
    // gift of day 1.
    const passed = buy_time ? daysBetween(buy_time, server.getNowServerTime()) : 0;
    // Days are counted from 1 and stop at the last one, so that casesByKey has a row for the day.
    const day = Math.min(passed + 1, JAR_DAYS);
    const isWaiting = isBeforeToday(reward_time);
    // The extra record must exist here. Its cost is a top-up id, used for both the price and the
    // order.
    const topupID = extraByKey[1].cost;
    // Today counts as left until its gift is taken. With 4 days passed out of 30, the text says 26
    // before the claim and 25 after it.
    this.text_day.text = buy_time ? text('daysLeft', Math.max(0, JAR_DAYS - passed - Number(!isWaiting))) : text('inactive') + name;
    this.sheet.show({
      words: text('dayNumber', day) + text('rewards'),
      goods: goodsOf(casesByKey[day]),
      note: text('monthFundRules'),
      state: buy_time ? claimState(!isWaiting, true) : TASK.OPEN,
      // The server is sent the day that the sheet shows, as worked out at the last drawing.
      claim: () => Server.ActivityDaily.takeMonthFund(id, day),
      wayWords: priceWords(priceOf(topupID)),
      way: () => playerdata.instance.queryOrderID({ topupID, actID: id }),
    });
  }
}
