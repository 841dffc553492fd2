// Logs in, or makes a new account, by name and password.
import type { Button, EditBox, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uibase } from '../../foundation/uibase';
import { httpproxy } from '../../net/httpproxy';
import { logindata } from '../../net/logindata';
import { loginview } from '../loginview';
import { agreement } from './agreement';

export class loginwithpassword extends uibase {
  edit_name!: Part<EditBox>;
  edit_password!: Part<EditBox>;
  btn_login!: Part<Button>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.btn_login.onClick(() => this.login());
    this.btn_close.onClick(() => {
      const view = this.node.parent?.get(loginview);
      view?.showPanel(view.loginandregister);
    });
  }

  override onDisable(): void {
    super.onDisable();
    this.edit_name.text = this.edit_password.text = '';
  }

  private login(): void {
    const name = this.edit_name.text.trim();
    const password = this.edit_password.text;
    const refusal = !name ? 500343 : !password ? 500344 : agreement.isMissing ? 500007 : 0;
    if (refusal) {
      tipsmanager.instance.flyMsg(text(refusal));
      return;
    }
    const login = logindata.instance;
    login.updateNowId(name);
    login.updateId(name);
    login.password = password;
    httpproxy.instance.loginLoginServer();
  }
}
