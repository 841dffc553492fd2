// How to reach the game's support.
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { rowsOf, text } from '../../foundation/clientdb';
import { webCopyString } from '../../foundation/clipboard';
import { tipsmanager } from '../../foundation/tipsmanager';
import { logindata } from '../../net/logindata';
import { contactOf } from './contact';

export class gamecustomerservicetip extends basetip {
  btn_close!: Part<Button>;
  btn_copy!: Part<Button>;
  text_channel!: Part<Label>;
  text_num!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    // Looked up once, at load, for the server set at that moment. If no range holds it, the row
    // with the highest ID serves.
    const contact = contactOf(rowsOf('customer'), logindata.instance.getGameServerID());
    this.text_channel.text = contact ? `${contact.contact_way}:` : '';
    this.text_num.text = contact?.contact_detail ?? '';
    this.closeWith(this.btn_close);
    this.btn_copy.onClick(() => {
      // Without a contact the number is empty and a tap does nothing. Otherwise the message waits
      // for the callback, which tells whether the copying worked.
      if (this.text_num.text) webCopyString(this.text_num.text, isCopied => tipsmanager.instance.flyMsg(text(isCopied ? 'copied' : 'copyingFailed')));
    });
  }
}
