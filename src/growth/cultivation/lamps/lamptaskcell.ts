/*
 * Fills the row of one task and acts on its two buttons. show keeps the task and its number and
 * picks a button or the stamp by status. The handlers set in onLoad read those fields at the
 * touch, so a row that is shown again with another task acts on the new one.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { C } from '../../../rules/colours';
import { TASK } from '../../../rules/tasks';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { showDrop } from '../../../widgets/icons/rewardcell';
import { godtaskmanager, type LampTask, type TaskNumber } from './godtaskmanager';

/** One task: what it pays, how far it is, and the way there. */
export class lamptaskcell extends basecomponent {
  node_icon!: Part<c_icon>;
  text_1!: Part<Label>;
  text_2!: Part<Label>;
  btn_get!: Part<Button>;
  btn_goto!: Part<Button>;
  img_done!: Part<Node>;

  /**
   * Has no value until show has run, and the go button reads its way from it.
   */
  private task!: LampTask;
  private n: TaskNumber = 1;

  override onLoad(): void {
    super.onLoad();
    this.btn_get.onClick(() => {
      // Lamp and level are read at the touch, not kept from show; if the record lacks them, they
      // count as lamp 1, level 1, as in godtaskview.
      const { godID = 1, godLv = 1 } = godtaskmanager.instance.getGodTaskDB();
      askForGoods(this.btn_get, () => Server.GodTask.reward(godID, godLv, this.n));
    });
    this.btn_goto.onClick(() => scenemanager.instance.gotoViewByObtainWayID(this.task.way));
  }

  show(task: LampTask, n: TaskNumber): void {
    this.task = task;
    this.n = n;
    showDrop(this.node_icon, task.reward);
    this.node_icon.enableIconClick();
    this.text_1.text = task.words;
    this.text_2.text = task.count;
    // A share of 0.75 is still short; from 1 on the count has the gain colour.
    this.text_2.color = task.share < 1 ? C.shortInk : C.gainInk;
    this.btn_get.node.active = task.status === TASK.READY;
    this.btn_goto.node.active = task.status === TASK.OPEN;
    this.img_done.active = task.status === TASK.TAKEN;
  }
}
