/*
 * Shows one lamp of the chain from the values that its list passes in, and hands a touch back to
 * the callback of the latest show.
 */
import { Button, type Label, type Part, type Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { godtaskmanager } from './godtaskmanager';

/** One lamp of the chain. */
export class lampcell extends basecomponent {
  img!: Part<Sprite>;
  Img_choose!: Part<Sprite>;
  text_name!: Part<Label>;

  /**
   * Replaced by each show, so the one handler set in onLoad serves whichever lamp the cell now
   * has; before the first show a touch does nothing.
   */
  private touched = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.get(Button)!.onClick(() => this.touched());
  }

  show(godID: number, isChosen: boolean, isReached: boolean, touched: () => void): void {
    this.touched = touched;
    this.img.gray = !isReached;
    this.Img_choose.node.active = isChosen;
    this.text_name.text = godtaskmanager.instance.getName(godID);
  }
}
