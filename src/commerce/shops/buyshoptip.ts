import type { Button, Part } from '../../engine';
import { goodstip } from './buytipbase';

/** Asks how many to buy of something whose price rises with each purchase. */
export class buyshoptip extends goodstip {
  btn_max!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.btn_max.onClick(() => this.count.toLimit());
  }
}
