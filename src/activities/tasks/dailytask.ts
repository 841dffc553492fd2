// The tasks of the day, and the chests that their points open.
import { type Button, Label, type Node, type Part, type ProgressBar, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitymamanager } from '../activitymamanager';
import { dailycell } from './dailycell';
import { boxes, missions } from './taskbook';

/** How far the bar is filled: each chest stands at an equal part of it, whatever it wants. */
function share(score: number, wanted: readonly number[]): number {
  const next = wanted.findIndex(points => score < points);
  if (next < 0) return 1;
  const before = wanted[next - 1] ?? 0;
  return (next + (score - before) / (wanted[next]! - before)) / wanted.length;
}

export class dailytask extends basecomponent {
  text_score!: Part<Label>;
  bar_score!: Part<ProgressBar>;
  btn_box1!: Part<Button>;
  btn_box2!: Part<Button>;
  btn_box3!: Part<Button>;
  btn_box4!: Part<Button>;
  lv_task!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    for (const [i, chest] of this.chests.entries()) chest.onClick(() => tipsmanager.instance.showTip('prefab/task/dailyreward', { index: i + 1 }));
    for (const name of [NET_EVT.ACTIVITY_MISSION_TAKE_AWARD, NET_EVT.ACTIVITY_MISSION_TAKE_BOX]) this.addEvt(name, this.refresh);
  }
  override start(): void {
    super.start();
    this.refresh();
  }

  private get chests(): Button[] {
    return [this.btn_box1, this.btn_box2, this.btn_box3, this.btn_box4];
  }

  private refresh(): void {
    const { score = 0 } = activitymamanager.instance.missionDB;
    const today = boxes();
    const full = today.at(-1)?.row.score ?? 0;
    this.text_score.text = `${text(203666)} (${score} / ${full})`;
    this.bar_score.progress = share(
      score,
      today.map(({ row }) => row.score),
    );
    this.chests.forEach(({ node }, i) => {
      const box = today[i];
      node.active = !!box;
      if (!box) return;
      const part = (name: string): Node => node.child(name)!;
      const isReady = box.isReached && !box.isTaken;
      part('light').active = part('redPoint').active = isReady;
      part('chest').get(Sprite)!.gray = box.isTaken;
      part('text').get(Label)!.text = String(box.row.score);
    });
    this.lv_task.show(missions(), dailycell, (cell, one) => cell.show(one, id => Server.ActivityMission.takeAward(id)));
  }
}
