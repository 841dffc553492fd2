/*
 * Draws the page of a card that becomes active once the player has topped up enough, and then pays
 * out daily. updateView() combines the event's row for the card with the player's month record:
 * below the cost it shows the progress and a button to the top-up screen, from then on either the
 * claim button or the claimed stamp. The subclasses only say which card it is.
 */
import type { Button, Label, Node, Part, ProgressBar } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { text } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { goodsOf } from '../../rules/eventgoods';
import { CARD, CARD_DAYS } from '../../rules/monthcards';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { daysBetween } from '../../rules/time';
import { showGoods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitymamanager } from '../activitymamanager';
import { eventpage } from '../pieces/eventpage';
import { isBeforeToday } from '../pieces/rows';

/** Base of the cards' pages: the daily pay, and what is still to be topped up or how long the card lasts. desc: a day's worth in Ingots. */
abstract class cardpage extends eventpage<object, { cost: number; desc: number }, { type: number; day: number }> {
  text_value!: Part<Label>;
  text_about!: Part<Label>;
  text_days!: Part<Label>;
  lv_gifts!: Part<hvlistview>;
  node_progress!: Part<Node>;
  bar_paid!: Part<ProgressBar>;
  text_paid!: Part<Label>;
  btn_activate!: Part<Button>;
  btn_claim!: Part<Button>;
  node_claimed!: Part<Node>;

  /**
   * Picks the event's row, the player's record and the daily goods alike, so it must be the same
   * id in all three.
   */
  protected abstract readonly card: number;

  override onLoad(): void {
    super.onLoad();
    this.btn_activate.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index: 0 }));
    this.btn_claim.onClick(() => askForGoods(this.btn_claim, () => Server.ActivityDaily.takeMonthCardAward(this.event.id, this.card)));
  }

  updateView(): void {
    const row = this.event.casesByKey[this.card];
    if (!row) return;
    // Without a record everything is 0: nothing topped up, and no days left to show.
    const { total = 0, actDay = 0, useDay = 0 } = activitymamanager.instance.getMonthDB()[this.card] ?? {};
    const isActive = total >= row.cost;
    const isWaiting = isBeforeToday(useDay);
    const passed = actDay > 0 ? daysBetween(actDay, server.getNowServerTime()) : 0;
    // From 1 to CARD_DAYS the count is used as it is; 0, or a count past the end, falls back to
    // the goods of day 1.
    const day = (passed <= CARD_DAYS && passed) || 1;

    this.text_value.text = intToString(CARD_DAYS * row.desc);
    this.text_about.text = text('aboutCards', row.cost, CARD_DAYS);
    // Today still counts while its pay is unclaimed: with 4 days passed it shows CARD_DAYS - 4,
    // and one less after claiming.
    this.text_days.text = actDay > 0 ? text('daysLeft', Math.max(0, CARD_DAYS - passed - (isWaiting ? 0 : 1))) : '';
    showGoods(
      this.lv_gifts,
      this.event.extra.filter(extra => extra.type === this.card && extra.day === day).flatMap(extra => goodsOf(extra)),
    );
    this.node_progress.active = !isActive;
    // The bar stops at full, while the text below shows the true sum, such as 150/100.
    this.bar_paid.progress = Math.min(1, total / row.cost);
    this.text_paid.text = `${text('toppedUp')}${total}/${row.cost}`;
    this.btn_claim.node.active = isActive && isWaiting;
    this.node_claimed.active = isActive && !isWaiting;
  }
}

/** The page of the Month Card. */
export class monthlycard extends cardpage {
  protected readonly card = CARD.MONTH;
}
/** The page of the Big Card. */
export class supercard extends cardpage {
  protected readonly card = CARD.SUPER;
}
