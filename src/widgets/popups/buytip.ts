import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { UI_EVT } from '../../foundation/eventdef';

/** Confirms a purchase. It can stay open for several in a row: the screen calls setData again with the next price. */
export class buytip extends basetip {
  text_1!: Part<Label>;
  text_2!: Part<Label>;
  btn_close!: Part<Button>;
  btn_cancel!: Part<Button>;
  btn_buy!: Part<Button>;

  private buy?: (() => void) | null;
  /** Purchases left until the pop-up closes; undefined: it closes after the first. */
  private left?: number;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close, this.btn_cancel);
    this.btn_buy.onClick(() => {
      this.buy?.();
      if (this.left && --this.left > 0) return;
      this.close();
    });
    // a lost answer may have bought one
    this.addEvt(UI_EVT.DATA_RENEWED, this.hide);
  }

  setData(line1: string, line2: string, buy?: (() => void) | null, left?: number): void {
    this.text_1.text = line1;
    this.text_2.text = line2;
    this.buy = buy;
    this.left = left;
  }
}
