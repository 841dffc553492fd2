// The task of the lamps that comes next. When it is done, a touch takes the reward; else it leads to all of them.

import { godtaskmanager, TASK } from '../../cultivation/lamps/godtaskmanager';
import { Button, type Label, type Node, type Part, type ProgressBar, type Skeleton, type Sprite } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { commontool } from '../../foundation/commontool';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { scenemanager } from '../../foundation/scenemanager';
import { SYS_VIEW_ENUM as S } from '../../foundation/sysdata';
import { type dropentry, tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { systemmanager } from '../system/systemmanager';

/**
 * Id of the text shown when no task is ready or open, or when the lamp's level has no row.
 */
const ALL_LIT = 500178;
const NO_REWARD = 'icon/obtainWay/obtainWay_13';
/** Seconds that the finger points at a reward. */
const POINTING = 3;
/**
 * Searched in this order, so among tasks of equal status the lowest number wins.
 */
const TASKS = [1, 2, 3, 4] as const;

/**
 * Everything hangs on refresh: it works out which task is shown and whether its reward can be
 * taken, and leaves the latter in ready, where a tap finds it.
 */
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
      // Must come before point, because it works out ready anew; the finger then appears only if
      // another reward waits.
      this.refresh();
      this.point(!!this.ready);
      tipsmanager.instance.showGetRewardTip(data.dropData);
    });
    this.addEvt(UI_EVT.PLAYER_UPDATE_MSG, this.refresh);
    this.refresh();
  }

  private onClick(): void {
    const { ready } = this;
    if (ready) Server.GodTask.reward(ready.godID, ready.godLv, ready.task);
    else {
      audiomanager.instance.palyButtonEffect();
      scenemanager.instance.changeViewBySysID(S.GODTASK);
    }
  }

  private refresh(): void {
    this.node.active = systemmanager.instance.isOpenSys(S.GODTASK);
    if (!this.node.active) return;
    const lamps = godtaskmanager.instance;
    // A record without these fields counts as lamp 1 at level 1 with no progress.
    const { godID = 1, godLv = 1, task = {} } = lamps.getGodTaskDB();
    const row = lamps.getGodTaskConfigData()[godID]?.[godLv];
    const first = (status: number) => TASKS.find(n => lamps.getTaskStatus(godID, godLv, n) === status);
    const readyTask = first(TASK.READY);
    this.ready = readyTask ? { godID, godLv, task: readyTask } : null;
    this.redPoint.active = !!readyTask;

    // A finished task goes before an open one: with task 1 open and task 3 ready, 3 is shown and a
    // tap takes its reward.
    const shown = readyTask ?? first(TASK.OPEN);
    const hasTask = !!row && !!shown;
    this.bar_godtask.node.active = this.text_godreward.node.active = hasTask;
    this.text_num.node.active = hasTask;
    // Without a task the panel stays visible with a text and a picture, while the bar and the
    // numbers are hidden.
    if (!hasTask) {
      this.text_godtaskdesc.text = clientdb.instance.getTextByID(ALL_LIT);
      replaceSpriteFrame(this.img_2.node, NO_REWARD);
      return;
    }
    // The columns of a row are numbered by task, so task 3 reads taskType3, taskValue3,
    // taskReward3 and rewardNum3.
    const kind = row[`taskType${shown}`];
    const progress = task[shown]?.v ?? 0;
    const tool = commontool.instance;
    const { str, prgNum, totalNum } = tool.getMissionData(tool.transitionStrByID(kind) ?? '', kind, progress, row[`taskValue${shown}`]);
    this.text_godtaskdesc.text = `${clientdb.instance.getData('godtask')?.[godID]?.[1]?.name} · ${str}`;
    // For battle levels the bar uses the converted prgNum that the label shows too; other kinds
    // divide the raw count, so 3 of 12 fills a quarter.
    this.bar_godtask.progress = kind === D.T_BATTLE_LEVEL ? prgNum / totalNum : progress / totalNum;
    this.text_godreward.text = `${tool.intToString(prgNum, 10000)}/${tool.intToString(totalNum, 10000)}`;
    this.text_num.text = `x${tool.intToString(row[`rewardNum${shown}`], 10000)}`;
    replaceSpriteFrame(this.img_2.node, uihelper.instance.getIconResByID(row[`taskReward${shown}`]));
  }

  /** A finger shows what can be had, for a moment. */
  point(isReady: boolean, seconds = POINTING): void {
    // Drops the hiding planned by an earlier call. Otherwise a second call two seconds after the
    // first would lose its finger after one second instead of three.
    this.unschedule(this.hideFinger);
    this.ui_finger_godTask.node.active = isReady;
    if (isReady) this.scheduleOnce(this.hideFinger, seconds);
  }
  /**
   * An arrow function in a field keeps its this and stays the same reference, which unschedule
   * needs to find what scheduleOnce was given.
   */
  private readonly hideFinger = (): void => {
    this.ui_finger_godTask.node.active = false;
  };
}
