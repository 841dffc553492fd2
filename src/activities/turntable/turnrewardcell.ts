/*
 * Draws one slot and plays its light. The pop-up calls setData and setCheck when it draws the
 * wheel, then setSelect for each step of a run and setStop at its end.
 */
import type { SlotRow } from '../../../content/events/turntable';
import { type Button, type Label, type Node, type Part, type Sprite, stopTweens, tween } from '../../engine';
import { intOnTile } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { tellAbout } from '../../widgets/icons/iconparts';

/** Every fourth slot has a frame. */
const FRAMED = 4;
/**
 * Seconds of fading. This is longer than the fastest step of a run, 0.1, so the slots just passed
 * still glow.
 */
const AFTERGLOW = 0.25;

/** One slot of the turntable. */
export class turnrewardcell extends basecomponent {
  img_bg!: Part<Button>;
  img_item!: Part<Sprite>;
  text_num!: Part<Label>;
  eftFrame1!: Part<Node>;
  img_mask!: Part<Sprite>;
  img_gou!: Part<Sprite>;
  imgSelect!: Part<Sprite>;
  spineSel!: Part<Node>;

  private item = 0;

  override onLoad(): void {
    super.onLoad();
    this.img_bg.onClick(() => {
      // Looked up at the click, so it is the item last given to setData.
      const record = clientdb.instance.getDataByID(this.item);
      if (record) tellAbout(record, this.node);
    });
  }

  setData({ number, reward, num }: SlotRow): void {
    this.item = reward;
    this.img_item.path = uihelper.instance.getIconResByID(reward);
    this.text_num.text = intOnTile(num);
    // Numbers 1, 5, 9 and 13 leave a remainder of 1.
    this.eftFrame1.active = number % FRAMED === 1;
  }

  setCheck(isWon: boolean): void {
    this.img_mask.node.active = this.img_gou.node.active = isWon;
  }

  /** Switches the slot's light. It fades out slowly, which gives the running light a tail. */
  setSelect(isOn: boolean): void {
    const light = this.imgSelect.node;
    // Without this, a fade still under way would go on dimming a light that was just switched on.
    stopTweens(light);
    if (isOn) light.opacity = 255;
    else tween(light).to(AFTERGLOW, { opacity: 0 }).start();
  }

  setStop(isOn: boolean): void {
    this.setSelect(isOn);
    this.spineSel.active = isOn;
    if (isOn) tween(this.node).to(0.12, { scale: 1.25 }).to(0.3, { scale: 1 }, { easing: 'backOut' }).start();
  }
}
