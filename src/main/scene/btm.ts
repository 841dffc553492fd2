// The row of the five hubs at the foot of the screen.
import { type Button, type Node, type Part, Sprite, stopTweens, tween } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { baseview } from '../../foundation/baseview';
import { scenemanager } from '../../foundation/scenemanager';
import { petmanager } from '../../heroes/petmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { playerdata } from '../player/playerdata';
import { systemmanager } from '../system/systemmanager';

/** The number of the idle screen's button, which is lit at the start. */
const IDLE = 3;

/**
 * One index ties together buttons, systemmanager.BtmBtnInfo and the result of openLevels, so the
 * three must keep the same order. showBtnEft alone counts from 1.
 */
export class btm extends baseview {
  btn_1!: Part<Button>;
  btn_2!: Part<Button>;
  btn_3!: Part<Button>;
  btn_4!: Part<Button>;
  btn_5!: Part<Button>;

  private buttons: Button[] = [];
  /**
   * The index of the lit button; -1 stands for none, so the first call of showBtnEft always gets
   * past its early return.
   */
  private lit = -1;

  override onLoad(): void {
    super.onLoad();
    this.buttons = [this.btn_1, this.btn_2, this.btn_3, this.btn_4, this.btn_5];
    for (const [i, button] of this.buttons.entries()) button.onClick(() => this.onClick(i));
    this.showBtnEft(IDLE);
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateRedPoint);
  }

  /** Lights up the button of this number, from 1 on. */
  showBtnEft(number: number): void {
    const index = number - 1;
    // A second touch on the lit hub doesn't play the growth again.
    if (index === this.lit) return;
    this.lit = index;
    this.buttons.forEach(({ node }, i) => {
      node.child('Img_bg')!.active = i === index;
      node.child('img_sel')!.active = i === index;
      node.child('img_nor')!.active = i !== index;
    });
    const chosen = this.buttons[index]!.node.child('img_sel')!;
    // A growth still running from an earlier choice would otherwise go on changing the scale that
    // is set next.
    stopTweens(chosen);
    chosen.setScale(0.7);
    tween(chosen).to(0.2, { scale: 1 }, { easing: 'backOut' }).start();
  }

  /**
   * Lights the hub, then either tells at which level it opens or changes the view. The level check
   * returns early, so a locked hub leaves the records and the current view untouched.
   */
  private onClick(index: number): void {
    const sysID = systemmanager.BtmBtnInfo[index]!;
    const level = this.openLevels()[index]!;
    this.showBtnEft(index + 1);
    // Reaching the level is enough: a hub that opens at 10 lets a player of level 10 in.
    if (playerdata.instance.getLevel() < level) {
      scenemanager.instance.tellOpening(level);
      audiomanager.instance.playUIWarningEffect();
      return;
    }
    scenemanager.instance.clearRecordPreviewData();
    if (sysID === S.TEAM) petmanager.instance.setPetChooseRecord(1);
    scenemanager.instance.changeViewBySysID(sysID);
    if (sysID === S.ONHOOK) {
      petmanager.instance.setPetSelRecord(false);
      audiomanager.instance.playEffect(AudioConfig.UI_DianJiTanSuo);
    }
    audiomanager.instance.palyButtonEffect();
  }

  /** The levels at which the hubs open, in the order of their buttons. */
  private openLevels(): number[] {
    const systems = systemmanager.instance;
    // The 0 in third place keeps the middle hub open at any level.
    return [systems.getMainViewOpenLevel(), systems.getEveryDayViewOpenLevel(), 0, systems.getTeamViewOpenLevel(), systems.getRiskViewsOpenLevel()];
  }

  /**
   * With a sysID only the red point of that hub is asked for again; without one, all are. The
   * locks are redrawn either way.
   */
  override updateRedPoint(sysID?: number): void {
    systemmanager.BtmBtnInfo.forEach((id, i) => {
      if (!sysID || id === sysID) this.buttons[i]!.node.child('redPoint')!.active = systemmanager.instance.isRedPoint(id);
    });
    this.updateLocks();
  }

  private updateLocks(): void {
    this.openLevels().forEach((level, i) => {
      const { node } = this.buttons[i]!;
      // The same rule as in onClick, seen from the other side; change both together, or the
      // padlock and the touch will disagree.
      const isLocked = level > playerdata.instance.getLevel();
      node.child('node_lock')!.active = isLocked;
      // Both pictures are greyed, since showBtnEft may swap the visible one without coming through
      // here.
      for (const picture of ['img_nor', 'img_sel']) grey(node.child(picture)!, isLocked);
    });
  }
}

/**
 * Needs a Sprite on the node, as img_nor and img_sel have.
 */
const grey = (picture: Node, isGrey: boolean): void => {
  picture.get(Sprite)!.gray = isGrey;
};
