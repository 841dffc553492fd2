/*
 * Shows a preview in one of two lists, chosen by the type given to receive: rank rewards, or the
 * score boxes of the lottery or of a donation. receive wraps the event's id, switches on the
 * matching list and hands keepDrawn a callback that fills it. The callback builds the rows or
 * boxes itself, so each run of it shows the state at that moment.
 */
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { fitToList } from '../../widgets/popups/fittolist';
import { prizerow } from '../../widgets/ranks/prizerow';
import { activitydata } from '../activitydata';
import { donationBoxes } from '../donation/donationevent';
import { PREVIEW, rankRows } from '../fair/scorerows';
import { bracketWords } from '../pieces/rankboard';
import { type LotteryEvent, lotteryBoxes } from './lotteryevent';
import { tokenlotteryscorecell } from './tokenlotteryscorecell';

/** What the boxes of the lottery or of a donation hold, or what the lottery's ranks get. */
export class tokenlotteryscoretip extends basetip {
  btn_close!: Part<Button>;
  lv_score!: Part<hvlistview>;
  lv_reward!: Part<hvlistview>;

  override isHideOtherTip = false;

  override receive({ data: { activity }, type }: { data: ActivityControl; type: number }): void {
    const event: LotteryEvent = new activitydata(activity);
    const isRanks = type === PREVIEW.RANKS;
    this.closeWith(this.btn_close);
    this.lv_reward.node.active = isRanks;
    this.lv_score.node.active = !isRanks;
    this.keepDrawn(() => {
      // Checked inside the callback, so that a later draw also hides the pop-up once the event has
      // no control record.
      if (!event.control) this.hide();
      else if (isRanks) this.lv_reward.show(rankRows(event.extra), prizerow, (cell, row) => cell.show(bracketWords(row), row.goods));
      else {
        // A type other than RANKS and BOXES ends up at the donation's boxes.
        const boxes = type === PREVIEW.BOXES ? lotteryBoxes(event) : donationBoxes(new activitydata(activity));
        // Puts the taken boxes first. The sort is stable, so within the taken and the untaken ones
        // the former order stays.
        boxes.sort((a, b) => Number(b.isTaken) - Number(a.isTaken));
        this.lv_score.show(boxes, tokenlotteryscorecell, (cell, box) => cell.setData(box));
        // Since the taken boxes lead, their count is also the index of the first untaken one: with
        // 2 of 5 taken it is 2. This relies on the sort above.
        this.lv_score.openAfter(boxes.filter(({ isTaken }) => isTaken).length);
      }
    });
    fitToList(this, isRanks ? this.lv_reward : this.lv_score);
  }
}
