// Asks for the agreement at the first start.
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { tipsmanager } from '../../foundation/tipsmanager';

export class xyconfirm extends basetip {
  btn_1!: Part<Button>;
  btn_2!: Part<Button>;
  btn_3!: Part<Button>;
  btn_4!: Part<Button>;

  /** The callback hears 1 for a refusal, 2 for consent, and nothing when the player touches outside. */
  override receive(callback: (answer: 1 | 2) => void): void {
    const answer = (code: 1 | 2) => () => {
      callback(code);
      this.close();
    };
    this.btn_1.onClick(answer(1));
    this.btn_2.onClick(answer(2));
    this.btn_3.onClick(() => tipsmanager.instance.showAgeTips(2));
    this.btn_4.onClick(() => tipsmanager.instance.showAgeTips(3));
  }
}
