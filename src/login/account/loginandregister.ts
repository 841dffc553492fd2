// The login's first panel: the current account, a choice among the remembered ones, and the login buttons.
import { type Button, type Label, type Node, type Part, platform, type Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { LOGIN_MSG } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { httpproxy } from '../../net/httpproxy';
import { isGuest, logindata } from '../../net/logindata';
import { sdkmanager } from '../../net/sdkmanager';
import { socketmanager } from '../../net/socketmanager';
import { agreement } from './agreement';
import type { idchoose } from './idchoose';

/** Milliseconds for the platform's own login, during which taps are blocked. */
const LOGIN_MS = 3000;

export class loginandregister extends basecomponent {
  node_account!: Part<Node>;
  btn_account!: Part<Button>;
  text_account!: Part<Label>;
  img_arrow!: Part<Sprite>;
  choose!: Part<idchoose>;
  btn_register!: Part<Button>;
  btn_login!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(LOGIN_MSG.SELECT_ID, this.refresh);
    this.addEvt(LOGIN_MSG.DELETE_ID, this.refresh);
    this.btn_account.onClick(() => this.toggleChoice());
    this.btn_register.onClick(() => this.register());
    // without a password nobody can register, but a guest can come back
    if (!httpproxy.instance.takesPasswords) this.btn_register.text = text('findMyGame');
    this.btn_login.onClick(() => this.login());

    // a platform has accounts of its own
    this.node_account.active = sdkmanager.instance.getLoginType() !== 2;
  }

  /** Starts the platform's login without a tap, if the player has accepted the agreement. */
  loginUnasked(): void {
    if (sdkmanager.instance.getLoginType() === 2 && !agreement.isMissing) this.platformLogin(sdkmanager.instance.getNeedXy() ? LOGIN_MS : 0);
  }

  override onEnable(): void {
    super.onEnable();
    this.choose.node.active = false;
    this.refresh();
  }

  private refresh(): void {
    const { shownid } = logindata.instance;
    this.text_account.text = shownid || text('enterAccount');
    this.btn_login.node.active = !!shownid || sdkmanager.instance.takesGuests() || sdkmanager.instance.getLoginType() === 2;
    this.img_arrow.node.angle = this.choose.node.active ? 0 : 270;
  }

  private toggleChoice(): void {
    this.choose.node.active = !this.choose.node.active;
    emit(LOGIN_MSG.SELECT_ID);
  }

  private login(): void {
    if (agreement.isMissing) {
      tipsmanager.instance.flyMsg(text('acceptAgreementFirst'));
      return;
    }
    const type = sdkmanager.instance.getLoginType();
    if (type === 0) sdkmanager.instance.sdkClassLogin();
    else if (type === 1) emit(LOGIN_MSG.SHOW_START);
    else this.platformLogin(0);
  }

  /** Starts the platform's login behind the wait mask, after a delay in milliseconds. */
  private platformLogin(delay: number): void {
    socketmanager.instance.showMask();
    platform.setTimeout(() => {
      socketmanager.instance.hideMask();
      if (delay && this.isValid && !agreement.isMissing) sdkmanager.instance.sdkClassLogin();
    }, LOGIN_MS);
    if (!delay) sdkmanager.instance.sdkClassLogin();
  }

  /** The name of a guest who has a game here, which a password would keep: one wrong letter in it would begin another game. */
  private guestToKeep(): string {
    const { nowid } = logindata.instance;
    return httpproxy.instance.takesPasswords && isGuest(nowid) && !logindata.instance.getIsNewPlayer() ? nowid : '';
  }

  private register(): void {
    if (!sdkmanager.instance.getIsBusiness()) {
      emit(LOGIN_MSG.SHOW_REGISTER, this.guestToKeep());
      return;
    }
    if (!httpproxy.instance.mayUsePasswords()) return;
    tipsmanager.instance.showRegisterTip((form: Record<string, string>) => {
      logindata.instance.setRegisterParam(form);
      httpproxy.instance.loginEnterFunc();
      this.refresh();
    });
  }
}
