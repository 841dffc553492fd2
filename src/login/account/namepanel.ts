import type { Button, EditBox, Part } from '../../engine';
import { type TextName, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uibase } from '../../foundation/uibase';
import { logindata } from '../../net/logindata';
import { loginview } from '../loginview';

/** A panel that asks for the name and the password of an account. See nameParts in parts.ts. */
export abstract class namepanel extends uibase {
  edit_name!: Part<EditBox>;
  edit_password!: Part<EditBox>;
  btn_login!: Part<Button>;
  btn_close!: Part<Button>;

  /** Why the form is refused, if it is; name and password are checked already. */
  protected abstract getRefusal(): TextName | undefined;
  /** Called when a name has been typed, and a password unless its field is closed. */
  protected abstract onNamed(): void;

  override onLoad(): void {
    super.onLoad();
    this.edit_name.next = this.edit_password;
    this.edit_password.next = this.btn_login;
    this.btn_login.onClick(() => this.takeAccount());
    this.btn_close.onClick(() => this.goBack());
  }

  override onDisable(): void {
    super.onDisable();
    this.edit_name.text = this.edit_password.text = '';
  }

  protected goBack(): void {
    const view = this.node.parent?.get(loginview);
    view?.showPanel(view.loginandregister);
  }

  private takeAccount(): void {
    const name = this.edit_name.text.trim();
    const password = this.edit_password.text;
    const refusal = !name ? 'enterAccount' : !password && this.edit_password.editable ? 'enterPassword' : this.getRefusal();
    if (refusal) {
      tipsmanager.instance.flyMsg(text(refusal));
      return;
    }
    logindata.instance.typeAccount(name, password);
    this.onNamed();
  }
}
