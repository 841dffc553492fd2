import type { Label, Part } from '../../engine';
import { type TextName, text } from '../../foundation/clientdb';
import { httpproxy } from '../../net/httpproxy';
import { isGuest, logindata } from '../../net/logindata';
import { agreement } from './agreement';
import { namepanel } from './namepanel';

/** Logs in, or makes a new account, by name and password. Where no password is taken, a guest comes back by his name alone. */
export class loginwithpassword extends namepanel {
  text_hint!: Part<Label>;

  override onEnable(): void {
    super.onEnable();
    const { takesPasswords } = httpproxy.instance;
    this.edit_password.editable = takesPasswords;
    this.edit_password.hint = text(takesPasswords ? 'enterPassword' : 'noPasswordHere');
    this.text_hint.text = this.hint();
  }

  private hint(): string {
    const { nowid } = logindata.instance;
    if (!httpproxy.instance.takesPasswords) return text('guestNameBringsBack');
    return isGuest(nowid) ? text('guestTakesPassword', nowid) : text('newNameMakesAccount');
  }

  protected getRefusal = (): TextName | undefined => (agreement.isMissing ? 'acceptAgreementFirst' : undefined);
  protected onNamed(): void {
    httpproxy.instance.loginLoginServer();
  }
}
