import type { Button, EditBox, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uibase } from '../../foundation/uibase';
import { logindata } from '../../net/logindata';
import { loginview } from '../loginview';

const TEXT = { NO_NAME: 500343, NO_PASSWORD: 500344 } as const;

/** A panel that asks for the name and the password of an account. See nameParts in parts.ts. */
export abstract class namepanel extends uibase {
  edit_name!: Part<EditBox>;
  edit_password!: Part<EditBox>;
  btn_login!: Part<Button>;
  btn_close!: Part<Button>;

  /** The id of a text that says why the form is refused, apart from name and password; 0 when it isn't. */
  protected abstract getRefusal(): number;
  /** Called when the typed account has become the current one. */
  protected abstract onNamed(): void;

  override onLoad(): void {
    super.onLoad();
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
    const refusal = !name ? TEXT.NO_NAME : !password ? TEXT.NO_PASSWORD : this.getRefusal();
    if (refusal) {
      tipsmanager.instance.flyMsg(text(refusal));
      return;
    }
    const login = logindata.instance;
    login.updateNowId(name);
    login.updateId(name);
    login.password = password;
    this.onNamed();
  }
}
