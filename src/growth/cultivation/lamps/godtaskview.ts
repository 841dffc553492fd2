import { Button, Label, type Node, type Part, ProgressBar, Sprite, stopTweens, tween } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { spinemanager } from '../../../foundation/spinemanager';
import { type dropentry, tipsmanager } from '../../../foundation/tipsmanager';
import { petcalculatemanager } from '../../../heroes/petcalculatemanager';
import { LAMP_TASKS } from '../../../rules/lamps';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { TASK } from '../../../rules/tasks';
import { effectText } from '../../../widgets/effectwords';
import { labelOf } from '../../../widgets/icons/iconparts';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { godtaskmanager, LEVELS } from './godtaskmanager';
import { lampcell } from './lampcell';
import { lamptaskcell } from './lamptaskcell';

/** The offset of a level's bubble, which puts it inside the arc and clear of the next level. */
const BUBBLE = { below: 100, inwards: 0.72 };

/** The Twelve Lamps: the chain, the levels of one lamp, what they give, and the four tasks that light the next one. */
export class godtaskview extends baseview {
  node_top!: Part<basetopview>;
  lv_icon!: Part<hvlistview>;
  /** level_1 to level_6, round the lamp. */
  node_levels!: Part<Node>;
  text_name!: Part<Label>;
  text_tips_1!: Part<Label>;
  img_max!: Part<Sprite>;
  text_max!: Part<Label>;
  btn_attr!: Part<Button>;
  /** The bubbles with a level's bonus: a brief one for a touched level, and a lasting one for the present level. */
  img_attr1!: Part<Sprite>;
  img_attr2!: Part<Sprite>;
  /** A mark for each lamp that has been reached. */
  img_pointList!: Part<Sprite[]>;
  list_taskItem!: Part<hvlistview>;

  private readonly lamps = godtaskmanager.instance;
  private chosen = 1;
  /** The lamp and level whose lasting bubble is out. */
  private marked = '';

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.GODTASK);
    this.text_max.text = text('lastLampBurns');
    this.levels().forEach((node, i) => {
      node.find('Label')!.get(Label)!.text = text('lampLevel', i + 1);
      node.get(Button)!.onClick(() => this.showBonus(i + 1));
    });
    this.btn_attr.onClick(() => tipsmanager.instance.showAddAttrTip(this.lamps.getAttr()));
    this.addEvt(NET_EVT.GODTASK_REWARD, this.onReward);
    this.keepDrawn(this.updateView);
    this.goToPresent();
  }

  private place() {
    const { godID = 1, godLv = 1 } = this.lamps.getGodTaskDB();
    return { godID, godLv };
  }
  private levels = (): Node[] => this.node_levels.children.slice(0, LEVELS);

  // ---- the lamps ----

  private goToPresent(): void {
    this.goTo(this.place().godID);
    this.lv_icon.scrollToItem(Math.max(0, this.chosen - 3));
  }

  private goTo(godID: number): void {
    this.chosen = Math.min(godID, this.lamps.getMaxID());
    hide(this.img_attr1.node);
    this.redraw();
  }

  private choose(godID: number): void {
    const isAhead = godID > this.place().godID;
    if (isAhead || godID === this.chosen) {
      audiomanager.instance.playUIWarningEffect();
      if (isAhead) tipsmanager.instance.flyMsg(text('lampStillAhead', this.lamps.getName(godID)));
      return;
    }
    this.goTo(godID);
  }

  updateView(): void {
    const { godID, godLv } = this.place();
    const ids = Object.keys(this.lamps.getGodTaskConfigData()).map(Number);
    this.lv_icon.show(ids, lampcell, (cell, id) => cell.show(id, id === this.chosen, id <= godID, () => this.choose(id)));
    this.showPresentBonus();
    this.showChain();
    this.text_name.text = this.lamps.getName(this.chosen);
    this.levels().forEach((node, i) => {
      const share = this.litShare(i + 1);
      node.active = !!this.rowOf(i + 1);
      node.child('bar')!.get(ProgressBar)!.progress = share;
      node.child('img_lamp')!.get(Sprite)!.gray = share < 1;
    });
    this.img_max.node.active = this.lamps.isAtEnd();
    this.text_tips_1.text = text('currentLampBonus') + bonusOf(this.lamps.getGodTaskConfigData()[godID]?.[godLv]);
    const tasks = LAMP_TASKS.flatMap(n => {
      const task = this.lamps.getTask(n);
      return task ? { ...task, n } : [];
    });
    this.list_taskItem.show(tasks, lamptaskcell, (cell, task) => cell.show(task, task.n));
  }

  private showChain(): void {
    const { godID } = this.place();
    this.img_pointList.forEach(({ node: mark }, i) => {
      mark.active = i < godID;
      for (const child of mark.children) child.active = i + 1 === godID;
      labelOf(mark, 'Text_name').text = this.lamps.getName(godID);
    });
  }

  private rowOf = (level: number) => this.lamps.getGodTaskConfigData()[this.chosen]?.[level];

  /** The share to which a level of the chosen lamp is lit, by the tasks that are done. */
  private litShare(level: number): number {
    const { godID, godLv } = this.place();
    if (this.chosen !== godID) return this.chosen < godID ? 1 : 0;
    if (level !== godLv) return level < godLv ? 1 : 0;
    return LAMP_TASKS.filter(n => this.lamps.getTaskStatus(godID, godLv, n) !== TASK.OPEN).length / LAMP_TASKS.length;
  }

  // ---- what a level gives ----

  /** The level whose bonus stays in sight: the present one, unless another lamp is chosen or the chain has ended. */
  private get markedLevel(): number {
    const { godID, godLv } = this.place();
    return this.chosen === godID && !this.lamps.isAtEnd() ? godLv : 0;
  }

  private showPresentBonus(): void {
    const { node } = this.img_attr2;
    const level = this.markedLevel;
    const marked = `${this.chosen} ${level}`;
    if (marked === this.marked) return;
    this.marked = marked;
    if (!level) hide(node);
    else this.bubble(node, level).start();
  }

  private showBonus(level: number): void {
    if (level === this.markedLevel) return;
    hide(this.img_attr1.node);
    this.bubble(this.img_attr1.node, level).delay(2).to(0.2, { scale: 0 }).start();
  }

  /** Puts a bubble below a level, and returns the tween that pops it up. */
  private bubble(node: Node, level: number) {
    const at = this.levels()[level - 1]!;
    stopTweens(node);
    node.setPosition(this.node_levels.x + BUBBLE.inwards * at.x, this.node_levels.y + at.y - BUBBLE.below);
    labelOf(node, 'text_attr').text = text('lampBonus') + bonusOf(this.rowOf(level));
    return tween(node).to(0.5, { scale: 1 }, { easing: 'backOut' });
  }

  // ---- rewards ----

  /** Tells what a reward has brought. Without one the tasks have only got further. */
  private onReward(data: { dropData?: dropentry[] }): void {
    if (!data.dropData) return;
    tipsmanager.instance.showGetRewardTip(data.dropData, () => this.isValid && this.celebrate());
    this.goToPresent();
  }

  /** Plays the light effect, then shows what the team has gained. */
  private celebrate(): void {
    spinemanager.instance.createSpine(
      'eft_ui_35',
      light => {
        if (!light || !this.isValid) {
          light?.destroy();
          return;
        }
        this.node.addChild(light);
        light.setAnimation(0, 'wait', false);
      },
      true,
    );
    this.scheduleOnce(() => petcalculatemanager.instance.checkAttrTip(), 1);
  }
}

function hide(bubble: Node): void {
  stopTweens(bubble);
  bubble.setScale(0);
}

/** A level's bonus in words: "Attack +40", "Damage Bonus +0.25%". */
function bonusOf(row: { effectType: number; effectValue: number } | undefined): string {
  return row ? effectText(row.effectType, row.effectValue) : '';
}
