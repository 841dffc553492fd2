import type { Button, EditBox, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';

/** Takes a gift code. It stays open for the next one; whether a code is good is for the server to say. */
export class redeemcodetip extends basetip {
  btn_close!: Part<Button>;
  edit_code!: Part<EditBox>;
  btn_ok!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_ok.onClick(() => {
      const code = this.edit_code.text;
      if (!code) {
        tipsmanager.instance.refuse(text('enterGiftCode'));
        return;
      }
      askForGoods(this.btn_ok, () => Server.ActivityDaily.useGiftCode(code));
    });
  }
}
