// The login screen: one of its panels, and around it the agreement, advice and notices.
import type { Button, Label, Layout, Node, Part, Sprite } from '../engine';
import { baseview } from '../foundation/baseview';
import { text } from '../foundation/clientdb';
import { LOGIN_MSG, UI_EVT } from '../foundation/eventdef';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { configEnum } from '../foundation/urlconfig';
import { loginsteps } from '../net/loginsteps';
import { sdkmanager } from '../net/sdkmanager';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { agreement } from './account/agreement';
import type { loginandregister } from './account/loginandregister';
import type { loginwithpassword } from './account/loginwithpassword';
import type { registergameid } from './account/registergameid';
import type { startentergame } from './servers/startentergame';

/**
 * The start method binds events and buttons, picks the first panel and settles the agreement;
 * after that, login events and calls of showPanel decide what is seen.
 */
export class loginview extends baseview {
  loginandregister!: Part<loginandregister>;
  loginwithpassword!: Part<loginwithpassword>;
  registergameid!: Part<registergameid>;
  startentergame!: Part<startentergame>;

  node_xy!: Part<Layout>;
  btn_gou!: Part<Button>;
  gou!: Part<Sprite>;
  btn_yh!: Part<Button>;
  btn_ys!: Part<Button>;

  btn_age!: Part<Button>;
  btn_notice!: Part<Button>;
  text_version!: Part<Label>;
  text_agetip!: Part<Label>;
  node_copyRight!: Part<Node>;
  text_healthy!: Part<Label>;
  text_copyright!: Part<Label>;
  node_beian!: Part<Button>;
  label_beian!: Part<Label>;

  override start(): void {
    super.start();
    this.addEvt(LOGIN_MSG.SHOW_START, () => this.showPanel(this.startentergame));
    // Opens the password form, not registergameid. An event without a name empties the field, so
    // no earlier name stays in it.
    this.addEvt(LOGIN_MSG.SHOW_REGISTER, (name = '') => {
      this.showPanel(this.loginwithpassword);
      this.loginwithpassword.edit_name.text = name;
    });
    this.addEvt(UI_EVT.LOGIN_ENTER_GAME, this.entered);
    this.showFooter();
    this.btn_age.onClick(() => tipsmanager.instance.showAgeTips(1));
    this.btn_yh.onClick(() => tipsmanager.instance.showAgeTips(2));
    this.btn_ys.onClick(() => tipsmanager.instance.showAgeTips(3));
    // Must come before the first showPanel call: with login type 1 that call turns the button on,
    // and this assignment could hide it again.
    this.btn_notice.node.active = sdkmanager.instance.getIsIosCheck();
    this.btn_notice.onClick(() => tipsmanager.instance.showNoticeTips());
    // Login type 1 goes straight to startentergame; every other type begins with the account
    // panel.
    this.showPanel(sdkmanager.instance.getLoginType() === 1 ? this.startentergame : this.loginandregister);
    this.startAgreement();
    this.loginandregister.loginUnasked();
    // whoever is let in without a tap, as guests are, has no use for the accounts
    if (loginsteps.instance.isAsking) this.showPanel(null);
    // Brings the account panel back only if no panel is active, as after showPanel(null); a player
    // who is already on a form keeps it.
    this.addEvt(LOGIN_MSG.NOT_IN, () => this.panels.some(panel => panel.node.active) || this.showPanel(this.loginandregister));
  }

  private get panels() {
    // A panel missing from this list would be neither shown nor hidden by showPanel, and the
    // NOT_IN handler would not count it as active.
    return [this.loginandregister, this.loginwithpassword, this.registergameid, this.startentergame];
  }
  /** Shows one panel and hides the others; the panels call it to move to the next step. */
  showPanel(shown: loginandregister | loginwithpassword | registergameid | startentergame | null): void {
    // Null equals none of the panels, so passing it hides all four.
    for (const panel of this.panels) panel.node.active = panel === shown;
    if (shown === this.startentergame) this.btn_notice.node.active = true;
  }

  /** Called when the game server has answered: opens the loading view. */
  private entered({ isSuccess }: { isSuccess: boolean }): void {
    // A failure keeps the listener, so a later success can still open the loading view; the first
    // success removes it, so the view is opened once.
    if (!isSuccess) return;
    this.removeEvt(UI_EVT.LOGIN_ENTER_GAME);
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOAD, { type: 1 });
  }

  // ---- agreement ----

  private startAgreement(): void {
    const sdk = sdkmanager.instance;
    const isNeeded = sdk.getNeedXy();
    this.node_xy.node.active = isNeeded;
    this.btn_gou.onClick(() => {
      // The tick changes first, so the next line reads the new state: a tap that sets it starts
      // the SDK, and one that clears it does not.
      this.tick(!agreement.isTicked);
      if (agreement.isTicked) sdk.initSDK();
    });
    // Asks if no answer is known yet or the channel wants one every time. The tick is cleared
    // before the question, and the return skips the start of the SDK below.
    if (isNeeded && (agreement.isUnknown || sdk.getNeedXYEveryTime())) {
      this.tick(false);
      tipsmanager.instance.showLoginXYConfirm((answer: number) => {
        if (answer === 1) sdk.exitGame();
      });
      return;
    }
    // An agreement that isn't needed counts as given, whatever was stored before; otherwise the
    // stored answer is shown.
    this.tick(!isNeeded || agreement.isTicked);
    // With login type 2 after a logout, the SDK is not started here even though the agreement is
    // ticked.
    if (agreement.isTicked && !(sdk.getLoginType() === 2 && sdk.getIsLoginOut())) sdk.initSDK();
  }

  /**
   * Sets the stored answer and the visible mark together; writing isTicked elsewhere would leave
   * the mark behind.
   */
  private tick(on: boolean): void {
    agreement.isTicked = on;
    this.gou.node.active = on;
  }

  // ---- footer ----

  private showFooter(): void {
    // A missing configuration is treated as an empty one, so each value below needs its own
    // fallback.
    const config = configEnum.getGameConfig() ?? {};
    this.text_version.text = config.version ? text('loginVersion', config.version) : '';
    this.text_agetip.text = config.agetip ?? '';
    this.node_copyRight.active = (config.copyrightType ?? 1) > 0;
    this.text_healthy.text = `${text('restNowAndThen')}\n${text('keepPasswordToYourself')}`;
    // Empty lines are dropped before joining: with only the first and third set, the text has two
    // lines and no gap.
    this.text_copyright.text = [config.copyright1, config.copyright2, config.copyright3].filter(line => line).join('\n');
    this.node_beian.node.active = !!config.isShowBeiAn;
    this.label_beian.text = config.beiAnStr ?? '';
    this.node_beian.onClick(() => sdkmanager.instance.openURL(config.beiAnUrl ?? ''));
  }
}
