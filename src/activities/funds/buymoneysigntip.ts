/*
 * Sells the paid track of a fund in a pop-up. The caller passes only the event's id; the pop-up
 * reads the event itself and adds up the paid rewards of all steps, and again of those already
 * reached. The button orders the top-up, and the pop-up closes on the first redraw that finds the
 * track bought or the event gone.
 */
import type { TrackRow } from '../../../content/events/funds';
import type { ById } from '../../../content/records';
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { TOPUP_MSG } from '../../foundation/eventdef';
import { playerdata } from '../../main/player/playerdata';
import { askServer } from '../../net/waiting';
import { goodsOf } from '../../rules/eventgoods';
import { type GoodsList, showNamedGoods } from '../../widgets/icons/goods';
import { labelOf } from '../../widgets/icons/iconparts';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitydata } from '../activitydata';
import { priceOf, priceWords } from '../pieces/rows';
import type { FundEvent } from './trackpages';

/** The paid rewards of these steps of a fund, summed by item. */
function paidIn(steps: readonly TrackRow[]): GoodsList {
  const sums: ById<number> = {};
  for (const [id, count] of steps.flatMap(step => goodsOf(step, 'buyRewardID', 'buyRewardNum'))) sums[id] = (sums[id] ?? 0) + count;
  // Object keys are strings, so the ids are turned back into numbers. Two steps that pay 5 and 3
  // of item 7 give the single entry [7, 8].
  return Object.entries(sums).map(([id, count]) => [Number(id), count]);
}

/** Sells a fund's paid track, showing what it pays in all and what at once. Closes when the track is bought. */
export class buymoneysigntip extends basetip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  content_1!: Part<hvlistview>;
  content_2!: Part<hvlistview>;
  text_none!: Part<Label>;
  btn_charge!: Part<Button>;

  private event!: FundEvent;

  /**
   * Has to run before the first drawing, which reads the event.
   */
  override receive({ actID }: { actID: number }): void {
    this.event = new activitydata(actID);
  }

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    this.btn_charge.onClick(() =>
      askServer(this.btn_charge, () => playerdata.instance.queryOrderID({ topupID: this.event.extraByKey[1].cost, actID: this.event.id })),
    );
    this.keepDrawn(this.updateView);
    this.addEvt(TOPUP_MSG.ACTIVITY_TOPUP, this.redraw); // at once, before what it pays covers it
  }

  private updateView(): void {
    // Any state but 0 or none means that the paid track is bought.
    const { control, name, cases, extraByKey, progress } = this.event;
    if (!control || progress.state) {
      this.close();
      return;
    }
    // These steps pay the moment the track is bought. With 25 collected and steps at 10, 20 and
    // 30, the first two count.
    const reached = cases.filter(({ itemNum }) => itemNum <= (progress.accu ?? 0));
    this.text_title.text = name;
    showNamedGoods(this.content_1, paidIn(cases));
    showNamedGoods(this.content_2, paidIn(reached));
    this.text_none.node.active = !reached.length;
    // The cost is the id of a top-up, the same that the button orders, and priceOf finds the price
    // for it.
    labelOf(this.btn_charge.node, 'Label').text = priceWords(priceOf(extraByKey[1].cost));
  }
}
