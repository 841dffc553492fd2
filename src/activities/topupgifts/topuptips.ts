// The pop-ups of gifts for top-ups.
import type { TopupRow } from '../../../content/events/ladders';
import type { FirstGiftRow, TopupDaysRow } from '../../../content/events/topupgifts';
import type { ById } from '../../../content/records';
import type { Button, Label, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import { activitySeconds } from '../../foundation/formats';
import { server } from '../../foundation/ports';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { EVENT } from '../../rules/events';
import { topupDays } from '../../rules/gifts';
import { TASK } from '../../rules/tasks';
import { daysBetween } from '../../rules/time';
import { chooseOne } from '../../widgets/icons/goods';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitymamanager } from '../activitymamanager';
import { bannertip } from '../pieces/bannertip';
import { claimrow, claimState } from '../pieces/claimrow';
import type { giftsheet } from '../pieces/giftsheet';
import { isListed, openTopUp, priceWords } from '../pieces/rows';

/** Ingots for a yuan. */
const RATE = 10;

/** Base of the top-up gifts that have two tabs, each for an amount. */
abstract class twoamounts<P, R> extends bannertip<P, R> {
  tabs!: Part<c_uitablist>;

  override onLoad(): void {
    super.onLoad();
    // Tabs count from 0, but the rows are looked up by numbers from 1, so tab 0 draws page 1.
    this.tabs.setTabClickFunc(index => this.showPage(index + 1));
  }

  /**
   * Subclasses call this from showBody with fresh data. It sets titles and red points, then
   * selects the current tab once more, because showBody itself does not draw the page below the
   * tabs.
   */
  protected showTabs(pages: readonly { yuan: number; isWaiting: boolean }[]): void {
    this.tabs.setTabTitleList(pages.map(({ yuan }) => text('topUpAmount', yuan)));
    for (const [index, { isWaiting }] of pages.entries()) this.tabs.showRedPoint(index, isWaiting);
    // A negative index, as when no tab is chosen yet, becomes 0, so the first tab opens; otherwise
    // the player stays on the tab in use.
    this.tabs.gotoTab(Math.max(0, this.tabs.getCurTabIdx()), true);
  }

  /** Draws a tab's page; `page` counts from 1. */
  protected abstract showPage(page: number): void;
}

/** Three days of gifts for a first top-up, and three for a sum. */
export class firstgiftip extends twoamounts<object, FirstGiftRow> {
  lv_days!: Part<hvlistview>;
  text_charge!: Part<Label>;
  btn_charge!: Part<Button>;

  protected readonly tp = EVENT.FIRST_PURCHASE;
  protected readonly about = 'giftADayForThreeDays';

  override onLoad(): void {
    super.onLoad();
    this.btn_charge.onClick(openTopUp);
  }
  override start(): void {
    super.start();
    // The answers land in the store through the ActivityFirstRecharge handler, not here.
    this.keepAsked(() => Server.ActivityFirstRecharge.query());
  }

  /**
   * Looked up on every access, because the store's object is replaced when an answer comes.
   * Without a record for this event it is empty.
   */
  private get record() {
    return activitymamanager.instance.getFirstGiftDB()[this.event.id] ?? {};
  }
  /**
   * Display holds the page number, 1 or 2. showBody reads the first row of both pages, so neither
   * may be without rows.
   */
  private rowsOf = (page: number) => this.event.cases.filter(({ Display }) => Display === page);
  /** The state of a page's gifts by day: above 0 when claimed, absent when still to come. */
  private daysOf = (page: number) => (page === 1 ? this.record.singleNum : this.record.accuNum) ?? {};

  protected showBody(): void {
    const { accu = 0 } = this.record;
    // The amount of a page stands on its first row. An entry of 0 or less waits to be claimed, the
    // same test that hasFirstGift uses for the icon.
    const pages = [1, 2].map(page => ({ yuan: this.rowsOf(page)[0].Recharge_number, isWaiting: Object.values(this.daysOf(page)).some(entry => entry <= 0) }));
    this.text_charge.text = text('toppedUp') + priceWords(accu);
    // The button stays while the second amount is not reached or the first page has no entry for
    // day 1. With a second amount of 100, it shows at 60 and goes at 100 once day 1 is there.
    this.btn_charge.node.active = accu < pages[1].yuan || !(1 in this.daysOf(1));
    this.showTabs(pages);
  }

  protected showPage(page: number): void {
    const days = this.daysOf(page);
    this.lv_days.show(this.rowsOf(page), claimrow, (cell, row, index) => {
      // The day comes from the place in the list, so the rows of a page must stand in day order.
      // Progress is the number of entries, capped at the day: with two entries, day 1 shows 1 of 1
      // and day 3 shows 2 of 3.
      const day = index + 1;
      cell.show({
        words: text(`topUpDay${index}`),
        have: Math.min(day, Object.keys(days).length),
        need: day,
        goods: goodsOf(row),
        state: claimState(days[day] > 0, day in days),
        claim: () => Server.ActivityFirstRecharge.reward(this.event.id, page, day),
      });
    });
  }
}

/** Two gifts for what is topped up today. */
export class dailyrechargetip extends twoamounts<{ accu: number; awardNum: ById<number> }, TopupRow> {
  sheet!: Part<giftsheet>;

  protected readonly tp = EVENT.TODAYS_OIL;
  protected readonly about = 'everyDayCountsAnew';

  /**
   * Used for both the red points and the sheet, so they cannot disagree. An entry in awardNum
   * means claimed; an equal sum is enough to claim.
   */
  private stateOf({ number_1, Recharge_number }: TopupRow): number {
    const { accu = 0, awardNum = {} } = this.event.progress;
    return claimState(!!awardNum[number_1], accu >= Recharge_number);
  }

  protected showBody(): void {
    this.showTabs(this.event.cases.map(row => ({ yuan: row.Recharge_number, isWaiting: this.stateOf(row) === TASK.READY })));
  }

  protected showPage(tier: number): void {
    // Takes the row whose key is the page number. The tabs are titled from cases in their order,
    // so keys 1 and 2 have to follow that order.
    const {
      id,
      casesByKey: { [tier]: row },
      progress: { accu = 0 },
    } = this.event;
    // With an amount of 30 and 10 topped up, 20 are lacking, and the words name 20 and, at the
    // rate of 10, 200 ingots. At 0 or below the heading is just the rewards.
    const lacking = row.Recharge_number - accu;
    this.sheet.show({
      words: lacking > 0 ? text('topUpMoreIngots', lacking, RATE * lacking) : text('rewards'),
      goods: goodsOf(row),
      note: text('toppedUpTodayLabel') + priceWords(accu),
      state: this.stateOf(row),
      claim: () => Server.ActivityDaily.takeTopupAccuAward(id, tier, 0),
      wayWords: text('topUpForGift'),
      way: openTopUp,
    });
  }
}

/** Gifts for topping up on a number of days. Each further claim of a row asks for its amount once more; rows that are used up stand first. */
export class rechargeagaintip extends bannertip<Record<'topup' | 'received', ById<number>>, TopupDaysRow> {
  text_num!: Part<Label>;
  lv_scroll!: Part<hvlistview>;

  protected readonly tp = EVENT.OIL_EVERY_DAY;
  protected readonly about = 'topUpOnSeveralDays';

  protected showBody(): void {
    const { control, cases, progress } = this.event;
    const { topup = {}, received = {} } = progress;
    // Days count from 1 here: a difference of 0 from the start reads topup[1].
    const today = daysBetween(server.getNowServerTime(), activitySeconds(control!.start_time ?? '')) + 1;
    const claimed = (row: TopupDaysRow) => received[row.day_num] ?? 0;
    const isUsedUp = (row: TopupDaysRow) => claimed(row) >= row.number_of_times;
    // filter makes a new array, so the event's own cases keep their order. The sort is stable,
    // which keeps the table's order among the used-up rows and among the rest.
    const rows = cases.filter(isListed).sort((a, b) => Number(isUsedUp(b)) - Number(isUsedUp(a)));
    this.text_num.text = text('toppedUpToday', topup[today] ?? 0);
    this.lv_scroll.show(rows, claimrow, (cell, row) => {
      const need = row.day_num;
      // A used-up row shows full progress without counting days, since there is no further claim
      // to count for.
      const have = isUsedUp(row) ? need : Math.min(need, topupDays(topup, row.Recharge_number, claimed(row)));
      // The amount grows with the claims and stops at the last: for 6 yuan and three claims, it is
      // 6 at first, 12 after one claim, and 18 after two as well as after three.
      const yuan = row.Recharge_number * Math.min(claimed(row) + 1, row.number_of_times);
      const words = text(row.optional ? 'topUpOnDaysChooseOne' : 'topUpOnDays', yuan, need);
      cell.show({
        words,
        have,
        need,
        goods: goodsOf(row),
        state: claimState(isUsedUp(row), have >= need),
        way: openTopUp,
        wayWords: text('goTopUp'),
        claim: () => this.claim(row),
      });
    });
    // The used-up rows are on top, so their number is the place of the first row that can still
    // bring something.
    this.lv_scroll.openAfter(rows.filter(isUsedUp).length);
  }

  private claim(row: TopupDaysRow): void {
    const send = (place: number) => Server.ActivityDaily.takeTopupAccuSignInReward(this.event.id, row.day_num, place);
    // For an optional row the player picks one of the goods and the pick is sent as the place;
    // other rows send 0 at once.
    if (row.optional) chooseOne(goodsOf(row), send);
    else send(0);
  }
}
