/*
 * Draws one task or achievement and offers the action that fits its state: go there, claim, or
 * nothing but a stamp. The click handlers are set once in onLoad, while show stores the claim and
 * the destination they use. A cell can therefore be shown again with another entry without adding
 * handlers.
 */
import type { Button, Label, Node, Part, ProgressBar, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { missionOf } from '../../foundation/missions';
import { scenemanager } from '../../foundation/scenemanager';
import { uihelper } from '../../foundation/uihelper';
import { askForGoods } from '../../net/reports';
import { TASK } from '../../rules/tasks';
import { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { TaskEntry } from './taskbook';

/** The id of the item that stands for a task's points among its rewards. */
const POINTS = 43550;
const short = (n: number): string => intToString(n, 10000);

/** A task or an achievement: what is to be done, what it pays, and the way there. */
export class dailycell extends basecomponent {
  img_icon!: Part<Sprite>;
  text_desc!: Part<Label>;
  bar_progress!: Part<ProgressBar>;
  text_progress!: Part<Label>;
  lv_reward!: Part<hvlistview>;
  btn_take!: Part<Button>;
  btn_go!: Part<Button>;
  node_taken!: Part<Node>;

  /**
   * Does nothing until show sets it. The click handler reads the field at the moment of the tap,
   * so it acts on the entry shown last.
   */
  private take = (): void => {};
  private jump = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_take.onClick(() => askForGoods(this.btn_take, this.take));
    this.btn_go.onClick(() => scenemanager.instance.gotoViewByObtainWayID(this.jump));
  }

  /** take: asks the server for the reward. */
  show({ row, recorder }: TaskEntry, take: (id: number) => void): void {
    // An entry without a recorder counts as open, with a value of 0.
    const state = recorder?.s ?? TASK.OPEN;
    const { str, prgNum, totalNum } = missionOf(row.condType, recorder?.v ?? 0, row.condParam);
    // An open task of 5 with 7 done shows 5/5. In any other state the full total is shown,
    // whatever the recorder's value gives.
    const progress = state === TASK.OPEN ? Math.min(prgNum, totalNum) : totalNum;
    this.take = () => take(row.ID);
    this.jump = row.jump;
    this.img_icon.path = uihelper.instance.getIconResByCode(row.code);
    this.text_desc.text = str;
    this.text_progress.text = `${short(progress)}/${short(totalNum)}`;
    // A total of 0 gives an empty bar instead of a division by zero.
    this.bar_progress.progress = totalNum ? progress / totalNum : 0;
    // Ids and counts are two lists matched by position; an id without a count gets 0.
    const gains = row.awardObjID.map((objectID, i) => ({ objectID, objectCount: row.awardObjNum[i] ?? 0 }));
    if (row.score > 0) gains.push({ objectID: POINTS, objectCount: row.score });
    this.lv_reward.show(gains, c_icon, (icon, gain) => {
      showDrop(icon, gain);
      icon.enableIconClick();
    });
    // The states exclude one another, so at most one of these three parts is visible at a time.
    this.btn_take.node.active = state === TASK.READY;
    this.btn_go.node.active = state === TASK.OPEN;
    this.node_taken.active = state === TASK.TAKEN;
    this.node.opacity = state === TASK.TAKEN ? 190 : 255;
  }
}
