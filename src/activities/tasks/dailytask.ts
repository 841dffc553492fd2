/*
 * Draws the page of daily tasks from the mission data in activitymamanager. One refresh writes the
 * score line, the chest bar and the task list together, so the three agree with each other. Rows
 * and their states come from taskbook, and a claim goes to the server by the task's ID.
 */
import type { Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import type { boxbar } from '../../widgets/boxbar';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitymamanager } from '../activitymamanager';
import { dailycell } from './dailycell';
import { boxes, missions } from './taskbook';

/** The tasks of the day, and the chests that their points open. */
export class dailytask extends basecomponent {
  text_score!: Part<Label>;
  boxes!: Part<boxbar>;
  lv_task!: Part<hvlistview>;

  override start(): void {
    super.start();
    this.keepDrawn(this.refresh);
  }

  private refresh(): void {
    const { score = 0 } = activitymamanager.instance.missionDB;
    const today = boxes();
    // The chests come sorted by index, so the last one's score is the total to show; with no chest
    // for the level it is 0.
    const full = today.at(-1)?.row.score ?? 0;
    this.text_score.text = text('noted', text('taskActivity'), `${score} / ${full}`);
    const chests = today.map(({ row, isTaken }) => ({ need: row.score, isTaken }));
    this.boxes.show(score, chests, (_box, _isReady, i) => tipsmanager.instance.showTip('prefab/task/dailyreward', { index: i + 1 }));
    this.lv_task.show(missions(), dailycell, (cell, one) => cell.show(one, id => Server.ActivityMission.takeAward(id)));
  }
}
