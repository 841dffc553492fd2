/*
 * Shows the player's rank of fame with the conditions of the next, its daily pay, and the list of
 * achievements. What is drawn comes from taskbook, through the callback given to keepDrawn. A
 * press on the rank only sends a request; the rise is played when
 * ACTIVITY_ACHIEVE_UPDATE_ACHIEVELV arrives. While it plays the page reports that it keeps still,
 * and it redraws at the end.
 */
import { type Button, type Label, type Node, type Part, type Sprite, tween } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { celebrate } from '../../widgets/celebrate';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { dailycell } from './dailycell';
import { achievements, CONDITIONS, conditions, fame, isFameReady, isPaidToday } from './taskbook';

const COLOUR = { met: '#3f7d35', missing: '#b13a26' };

/** The page of fame: what the next rank needs and what this one pays a day, and below that the achievements. */
export class achievetask extends basecomponent {
  btn_level!: Part<Button>;
  img_level!: Part<Sprite>;
  light_level!: Part<Sprite>;
  point_level!: Part<Node>;
  text_title!: Part<Label>;
  text_cond1!: Part<Label>;
  text_cond2!: Part<Label>;
  text_cond3!: Part<Label>;
  icon1!: Part<c_icon>;
  icon2!: Part<c_icon>;
  point_day!: Part<Node>;
  node_taken!: Part<Node>;
  lv_task!: Part<hvlistview>;

  /**
   * True while the rise is playing, 0.8 seconds in all. keepsStill passes it on, so it has to be
   * cleared again or the page would go on reporting that it keeps still.
   */
  private isRising = false;

  override onLoad(): void {
    super.onLoad();
    this.btn_level.onClick(() => this.riseInFame());
    this.addEvt(NET_EVT.ACTIVITY_ACHIEVE_UPDATE_ACHIEVELV, this.hasRisen);
  }
  override start(): void {
    super.start();
    this.keepDrawn(() => {
      this.showFame();
      this.showList();
    });
  }
  override keepsStill(): boolean {
    return this.isRising || super.keepsStill();
  }

  // ---- the rank of fame ----

  private showFame(): void {
    const rank = fame();
    // Without a rank the parts keep what they had; the list is still drawn, since showList is
    // called separately.
    if (!rank) return;
    const isPaid = isPaidToday();
    const isReady = isFameReady();
    this.img_level.path = `ui/task/${rank.code}`;
    this.light_level.node.active = this.point_level.active = isReady;
    const wanted = conditions(rank);
    this.text_title.node.active = wanted.length > 0;
    // Runs over all three labels, not over the conditions, so that a label without a condition
    // loses the text of an earlier drawing.
    [this.text_cond1, this.text_cond2, this.text_cond3].forEach((label, i) => {
      label.text = wanted[i]?.text ?? '';
      label.color = wanted[i]?.isMet ? COLOUR.met : COLOUR.missing;
    });
    // Has to follow the loop, which has just blanked this label. With no conditions left, the
    // middle line says that the highest fame is reached.
    if (!wanted.length) Object.assign(this.text_cond2, { text: text('highestFame'), color: COLOUR.met });
    const pay = [
      [this.icon1, rank.awardObjID1, rank.awardObjNum1],
      [this.icon2, rank.awardObjID2, rank.awardObjNum2],
    ] as const;
    for (const [icon, id, count] of pay) {
      icon.setItemId(id);
      icon.setCount(count);
      icon.node.opacity = isPaid ? 70 : 255; // the stamp lies on them
      // Either icon asks for the whole day's pay, as the request names no item. Once it is paid
      // the icons lose this action.
      icon.enableIconClick(isPaid ? undefined : () => askForGoods(this, Server.ActivityAchieve.takeDayAchieve));
    }
    this.point_day.active = !isPaid;
    this.node_taken.active = isPaid;
  }

  private riseInFame(): void {
    audiomanager.instance.playEffect(AudioConfig.UI_DIANJI_2);
    const rank = fame();
    // A rank with fewer than CONDITIONS conditions counts as the last. It is tested apart from
    // readiness so that the refusal can give the right reason.
    const isLast = !rank || conditions(rank).length < CONDITIONS;
    if (isLast || !isFameReady()) {
      tipsmanager.instance.refuse(text(isLast ? 'maxLevel' : 'notAllConditionsMet'));
      return;
    }
    // The rank is not changed here; hasRisen takes over when the server's answer comes.
    askForGoods(this.btn_level, Server.ActivityAchieve.updateAchieveLv);
  }
  private hasRisen(): void {
    // The button is locked until the tween ends, so a second rise cannot be asked for during the
    // first.
    this.btn_level.interactable = false;
    this.isRising = true;
    celebrate(this.img_level.node, { quality: 5 });
    // The two moves add up to nothing, 20 one way and 20 back, so the picture ends where it began
    // however often it rises.
    tween(this.img_level.node)
      .by(0.7, { y: 20 })
      .by(0.1, { y: -20 }, { easing: 'backOut' })
      .call(() => {
        this.btn_level.interactable = true;
        // Cleared before the redraw, because keepsStill answers true for as long as it is set.
        this.isRising = false;
        this.redraw();
      })
      .start();
  }

  // ---- achievements ----

  private showList(): void {
    // The cell hands back the id of its own row, so one callback serves the whole list.
    this.lv_task.show(achievements(), dailycell, (cell, one) => cell.show(one, id => Server.ActivityAchieve.takeAward(id)));
  }
}
