import type { Button, Label, Node, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { rewardcell, showReward } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { boxes } from './taskbook';

/** The height taken by the button or the stamp. */
const FOOT = 104;

/** A chest of the daily tasks: what it holds, and how many points it needs. */
export class dailyreward extends basetip {
  btn_close!: Part<Button>;
  text_need!: Part<Label>;
  lv_reward!: Part<hvlistview>;
  btn_take!: Part<Button>;
  node_taken!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override receive({ index }: { index: number }): void {
    const box = boxes()[index - 1];
    if (!box) return;
    const { row, isReached, isTaken } = box;
    // closes when the chest is no longer as it is shown: opened, or that of a new day
    this.keepDrawn(() => {
      const now = boxes()[index - 1];
      if (now?.row.ID !== row.ID || now.isReached !== isReached || now.isTaken !== isTaken) this.hide();
    });
    this.addEvt(NET_EVT.ACTIVITY_MISSION_TAKE_BOX, this.redraw); // at once, before the reward covers it
    this.text_need.text = text('claimAtPoints', row.score);
    const gains = row.awardObjID.map((objectID, i) => ({ objectID, objectCount: row.awardObjNum[i] ?? 0 }));
    this.lv_reward.show(gains, rewardcell, showReward);
    this.btn_take.node.active = isReached && !isTaken;
    this.node_taken.active = isTaken;
    if (!isReached) {
      const panel = this.node.child('panel')!;
      panel.height -= FOOT;
      panel.y += FOOT / 2;
    }
    this.btn_take.onClick(() => askForGoods(this.btn_take, () => Server.ActivityMission.takeBox(row.ID)));
  }
}
