// The support contact of an activity.
import { type Button, type Label, type Part, platform } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { webCopyString } from '../../foundation/clipboard';
import { tipsmanager } from '../../foundation/tipsmanager';
import { logindata } from '../../net/logindata';
import { activities } from '../ports';
import { contactOf } from './contact';

export class activitykefutip extends basetip {
  btn_close!: Part<Button>;
  text_desc!: Part<Label>;
  text_title!: Part<Label>;
  text_num!: Part<Label>;
  Btn_copy!: Part<Button>;

  override receive({ activity, extra = '' }: { activity: number; extra?: string | number }): void {
    // The server the player is on decides the contact. With rows for 1 to 10 and 11 to 20, server
    // 15 gets the second; server 25 fits neither and gets the row with the highest ID. Only an
    // empty set of rows gives undefined, and then both contact lines stay blank.
    const contact = contactOf(activities.contactsOf(extra), logindata.instance.getGameServerID());
    this.text_desc.text = activities.descriptionOf(activity);
    this.text_title.text = contact ? `${contact.contact_way}:` : '';
    this.text_num.text = contact?.contact_detail ?? '';
    this.btn_close.onClick(() => this.close());
    this.Btn_copy.onClick(() => {
      // Copying is offered in the native app only; elsewhere the player gets a message instead.
      if (platform.isNative) webCopyString(this.text_num.text);
      else tipsmanager.instance.flyMsg(text('noCopyingHere'));
    });
  }
}
