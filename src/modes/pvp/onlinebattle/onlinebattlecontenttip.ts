import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { SIDES } from './bouts';
import type { onlinebattlecontent } from './onlinebattlecontent';

/** One bout of the last fight in figures: what each hero dealt, healed and took. */
export class onlinebattlecontenttip extends basetip {
  side!: Part<onlinebattlecontent[]>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override receive({ bout }: { bout: number }): void {
    SIDES.forEach((side, i) => {
      this.side[i].show(side, bout);
    });
  }
}
