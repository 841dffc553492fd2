import { Button, type Label, type Node, type Part, type ProgressBar, type Skeleton, type Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../../../foundation/eventdef';
import { replaceSpriteFrame } from '../../../foundation/hvuitool';
import { scenemanager } from '../../../foundation/scenemanager';
import { type dropentry, tipsmanager } from '../../../foundation/tipsmanager';
import { uihelper } from '../../../foundation/uihelper';
import { petcalculatemanager } from '../../../heroes/petcalculatemanager';
import { systemmanager } from '../../../main/system/systemmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { LAMP_TASKS } from '../../../rules/lamps';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { TASK } from '../../../rules/tasks';
import { godtaskmanager } from './godtaskmanager';

const NO_REWARD = 'icon/obtainWay/obtainWay_13';
/** Seconds that the finger points at a reward. */
const POINTING = 3;

/** The panel with the lamps' next task. When the task is done a touch takes the reward; otherwise it opens the lamps' screen. */
export class godtaskpanel extends basecomponent {
  img_2!: Part<Sprite>;
  text_num!: Part<Label>;
  text_godtaskdesc!: Part<Label>;
  bar_godtask!: Part<ProgressBar>;
  text_godreward!: Part<Label>;
  redPoint!: Part<Node>;
  ui_finger_godTask!: Part<Skeleton>;

  /** The task whose reward can be taken. */
  private ready: { godID: number; godLv: number; task: number } | null = null;

  override onLoad(): void {
    super.onLoad();
    this.get(Button)!.onClick(this.onClick, this);
    this.addEvt(NET_EVT.GODTASK_REWARD, (data: { dropData?: dropentry[] }) => {
      this.point(godtaskmanager.instance.isHasReward());
      // the panel lives on behind the screen of the lamps, which shows its rewards itself
      if (scenemanager.instance.getCurViewData()?.sysData.sysID === S.GODTASK) return;
      tipsmanager.instance.showGetRewardTip(data.dropData, () => petcalculatemanager.instance.checkAttrTip());
    });
    // what is switched off isn't drawn, so a level-up has to switch it on
    this.addEvt(UI_EVT.PLAYER_UPDATE_MSG, this.appear);
    this.appear();
    this.keepDrawn(this.updateView);
  }
  private appear(): void {
    this.node.active = systemmanager.instance.isOpenSys(S.GODTASK);
  }

  private onClick(): void {
    const { ready } = this;
    if (ready) askForGoods(this, () => Server.GodTask.reward(ready.godID, ready.godLv, ready.task));
    else scenemanager.instance.changeViewBySysID(S.GODTASK);
  }

  updateView(): void {
    const lamps = godtaskmanager.instance;
    const { godID = 1, godLv = 1 } = lamps.getGodTaskDB();
    const first = (status: number) => LAMP_TASKS.find(n => lamps.getTaskStatus(godID, godLv, n) === status);
    const ready = first(TASK.READY);
    this.ready = ready ? { godID, godLv, task: ready } : null;
    this.redPoint.active = !!ready;

    const next = ready ?? first(TASK.OPEN);
    const task = next ? lamps.getTask(next) : null;
    for (const part of [this.bar_godtask, this.text_godreward, this.text_num]) part.node.active = !!task;
    this.text_godtaskdesc.text = task ? `${lamps.getName(godID)} · ${task.words}` : text('allTwelveLampsLit');
    replaceSpriteFrame(this.img_2.node, task ? uihelper.instance.getIconResByID(task.reward.objectID) : NO_REWARD);
    if (!task) return;
    this.bar_godtask.progress = task.share;
    this.text_godreward.text = task.count;
    this.text_num.text = `x${intToString(task.reward.objectCount, 10000)}`;
  }

  /** Points a finger at a claimable reward for some seconds. */
  point(isReady: boolean, seconds = POINTING): void {
    this.unschedule(this.hideFinger);
    this.ui_finger_godTask.node.active = isReady;
    if (isReady) this.scheduleOnce(this.hideFinger, seconds);
  }
  private readonly hideFinger = (): void => {
    this.ui_finger_godTask.node.active = false;
  };
}
