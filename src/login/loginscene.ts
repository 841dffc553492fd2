// The login scene: a misty landing place as the background for the views and pop-ups that lead into the game.
import { type Button, instantiate, type Label, type Node, type Part, platform, type Sprite } from '../engine';
import { basescene } from '../foundation/basescene';
import { clientdb } from '../foundation/clientdb';
import { LOGIN_MSG, UI_EVT } from '../foundation/eventdef';
import { hostTip, hostView } from '../foundation/hosting';
import { letters } from '../foundation/letters';
import { features } from '../foundation/ports';
import { fetchLater, preloadLater } from '../foundation/preloadlater';
import { AssetType, resmanager } from '../foundation/resmanager';
import { scenemanager, type viewdata } from '../foundation/scenemanager';
import { type tipdata, tipsmanager } from '../foundation/tipsmanager';
import { configEnum } from '../foundation/urlconfig';
import { httpproxy } from '../net/httpproxy';
import { logindata } from '../net/logindata';
import { loginerrors } from '../net/loginerrors';
import { sdkmanager } from '../net/sdkmanager';
import { line } from '../net/waiting';
import { GAME_EVT_DEF } from '../rules/constants';
import type { gamelogo } from './gamelogo';
import { MAIN_SCENE } from './loading/entrance';
import { loadresmanager } from './loading/loadresmanager';
import { updatenode } from './update/updatenode';

/** The background that moves; any other path is a picture. */
const ANIMATED = 'ui/loginbg/startup_005';
const RETRY_SECONDS = 2;

export class loginscene extends basescene {
  spine_bg!: Part<Node>;
  img_bg!: Part<Sprite>;
  img_logo!: Part<gamelogo>;
  node_view!: Part<Button>;
  node_tip!: Part<Node>;
  btn_changeUrl!: Part<Button>;
  text_svr!: Part<Label>;
  private isUpdating = false;

  override onLoad(): void {
    super.onLoad();
    scenemanager.instance.reset();
    logindata.instance.reset();
    loginerrors.instance.reset();
    loadresmanager.instance.reset();
    line.forget();
    this.img_logo.node.active = this.img_bg.node.active = this.spine_bg.active = false;
    this.btn_changeUrl.node.active = configEnum.isAllowChangeUrl();
    this.text_svr.text = configEnum.getGameConfig()?.name ?? '';
    this.btn_changeUrl.onClick(() => tipsmanager.instance.showTip('prefab/login/changeurltip'));
  }

  override onEnable(): void {
    super.onEnable();
    this.addEvt(UI_EVT.CHANGE_VIEW, this.showView);
    // nothing is hidden here, so the lowest place counts as none
    this.addEvt(UI_EVT.ADD_TIP, (tip: tipdata) => hostTip(this.node_tip, { ...tip, siblingIndex: tip.siblingIndex || undefined }));
    this.addEvt(UI_EVT.GET_REMOTE_CONFIG, this.configured);
    this.addEvt(UI_EVT.HIDE_CHANGE_URL_BTN, () => {
      this.btn_changeUrl.node.active = false;
    });
    this.addEvt(LOGIN_MSG.SHOW_RELOGIN, this.offerRelogin);
  }

  override start(): void {
    super.start();
    httpproxy.instance.evtRequest(GAME_EVT_DEF.LOGIN_SCENE);
    this.loadTexts();
  }

  private showView(view: viewdata): void {
    hostView(this.node_view.node, view);
    // What the game needs next must not hold up the login screen: the other features first, rare letters last.
    preloadLater(AssetType.Font, letters().rest);
    preloadLater(AssetType.Prefab, [MAIN_SCENE]);
    preloadLater(AssetType.Font, letters().soon);
    fetchLater([['features', features.bring]]);
  }

  /** After the platform's login has failed, a touch anywhere tries it again. */
  private offerRelogin(on: boolean): void {
    this.node_view.interactable = on;
    this.node_view.offClick();
    if (on) this.node_view.onClick(() => sdkmanager.instance.login());
  }

  /** Loads the interface texts, which the login needs before it can show anything. */
  private readonly loadTexts = (): void => {
    resmanager.instance.loadResource(AssetType.JsonAsset, 'config/textnode', (_error, texts) => {
      if (!texts) {
        this.scheduleOnce(this.loadTexts, RETRY_SECONDS);
        return;
      }
      clientdb.instance.initConfigCache();
      sdkmanager.instance.init();
    });
  };

  /** Called when the channel's configuration is known: shows its background. */
  private configured(): void {
    const background = sdkmanager.instance.getLoginBgRes();
    this.spine_bg.active = background === ANIMATED;
    this.img_bg.node.active = !this.spine_bg.active;
    if (this.img_bg.node.active) this.img_bg.path = background;

    const config = configEnum.getGameConfig();
    if (config?.isShowLogo !== false) this.img_logo.show(config?.logoResPath);

    if (platform.isNative) this.updateApp();
    else this.beginLogin();
  }

  /** In an app, looks for a newer release first. If the update panel fails to load, the installed release goes on. */
  private updateApp(): void {
    if (this.isUpdating) return;
    this.isUpdating = true;
    this.loadResource(AssetType.Prefab, 'updatenode', (_error, layout) => {
      if (!this.isValid) return;
      if (!layout) return this.beginLogin();
      const panel = instantiate(layout).get(updatenode)!;
      this.node_view.node.addChild(panel.node);
      panel.node.y = -200;
      panel.setCallBack(() => this.beginLogin());
      panel.run();
    });
  }

  private beginLogin(): void {
    logindata.instance.initNowId();
    sdkmanager.instance.login();
  }
}
