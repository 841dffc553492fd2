// The last step before the game: the chosen server and the button that leads into it.
import { type Button, type Label, type Part, platform, type Sprite } from '../../engine';
import { baseview } from '../../foundation/baseview';
import { type TextName, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { ASK, tipsmanager } from '../../foundation/tipsmanager';
import { httpproxy } from '../../net/httpproxy';
import { KServerState, logindata } from '../../net/logindata';
import { sdkmanager } from '../../net/sdkmanager';
import { socketmanager } from '../../net/socketmanager';
import { GAME_EVT_DEF } from '../../rules/constants';
import { agreement } from '../account/agreement';
import { loginview } from '../loginview';
import { serverState } from './serverstate';

/** Milliseconds to wait for the server list before the player is asked. */
const LIST_MS = 5000;

export class startentergame extends baseview {
  qufubtn!: Part<Button>;
  qufubg!: Part<Sprite>;
  qufuname!: Part<Label>;
  startbtn!: Part<Button>;
  returnbtn!: Part<Button>;

  private _svrID = 0;
  /** Tab on which the server list opens: 0 the servers played on, 1 the recommended. */
  private _selTitleIdx = 1;
  private waiting = 0;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.GER_SERVER_LIST, this.listCame);
    this.qufubtn.onClick(() => tipsmanager.instance.showServerList(this._selTitleIdx, this._svrID, (tab: number, id: number) => this.changeServer(tab, id)));
    this.startbtn.onClick(() => this.enter());
    this.returnbtn.node.active = sdkmanager.instance.getLoginType() === 0;
    this.returnbtn.onClick(() => {
      this.stopEntering();
      const view = this.node.parent?.get(loginview);
      view?.showPanel(view.loginandregister);
    });
  }

  /** Also runs when the player comes back with another account. */
  override onEnable(): void {
    super.onEnable();
    httpproxy.instance.evtRequest(GAME_EVT_DEF.REQUEST_LOGIN_SUCCESS);
    if (logindata.instance.getServerListSucess()) this.chooseServer();
    else this.awaitList();
  }

  override onDisable(): void {
    super.onDisable();
    platform.clearTimeout(this.waiting);
  }

  private awaitList(): void {
    socketmanager.instance.showMask();
    platform.clearTimeout(this.waiting);
    this.waiting = platform.setTimeout(() => {
      socketmanager.instance.hideMask();
      const retry = () => {
        httpproxy.instance.loginEnterFunc();
        this.awaitList();
      };
      tipsmanager.instance.showConfirm(retry, text('notConnectedYet'), text('serverListMissing'), '', text('onlyOk'), ASK.ONLY_SECOND, false);
    }, LIST_MS);
  }

  private listCame(): void {
    platform.clearTimeout(this.waiting);
    socketmanager.instance.hideMask();
    // a channel may ask for the list twice: the second answer must not undo the player's choice
    if (!logindata.instance.getGameServerData(this._svrID)) this.chooseServer();
  }

  /** Chooses the server played on last, or else one for new players. */
  private chooseServer(): void {
    const login = logindata.instance;
    const [last] = login.getLoginTrack();
    const isKnown = last !== undefined && !!login.getGameServerData(last);
    this.showServer(isKnown ? 0 : 1, isKnown ? last : login.getUpToDateGameSvrID());
    sdkmanager.instance.sdkReportBoss({ type: 'pageview', pageid: 'loading_over' });
  }

  /** Called by the server list, which may still be open when the game already loads: then it is too late for a choice. */
  private changeServer(tab: number, id: number): void {
    if (!this.isValid) return;
    this.stopEntering();
    this.showServer(tab, id);
  }

  private showServer(tab: number, id: number): void {
    this._selTitleIdx = tab;
    this._svrID = id;
    const server = logindata.instance.getGameServerData(id);
    if (!server) return;
    logindata.instance.setGameServerID(id);
    this.qufuname.text = server.name;
    this.qufubg.path = serverState(server);
    this.startbtn.interactable = this.qufubtn.interactable = true;
  }

  private enter(): void {
    const refusal = this.refusal();
    if (refusal) {
      tipsmanager.instance.flyMsg(text(refusal));
      return;
    }
    httpproxy.instance.evtRequest(GAME_EVT_DEF.REQUEST_LOGIN);
    socketmanager.instance.setClientID(0);
    socketmanager.instance.connect();
    httpproxy.instance.evtRequest(GAME_EVT_DEF.SOCKET_CONNECT);
    sdkmanager.instance.sdkReportBoss({ type: 'click', pageid: 'home', mod_id: 'login' });
    this.startbtn.interactable = false;
  }

  /** Gives up a connection that is still being made, for the player has turned to another server or account. */
  private stopEntering(): void {
    if (!this.startbtn.interactable) socketmanager.instance.close();
  }

  /** The text that says why the player can't go in, if he can't. */
  private refusal(): TextName | undefined {
    const login = logindata.instance;
    const server = login.getGameServerData();
    if (!login.isOpenRegister && login.getIsNewPlayer()) return 'noNewPlayersHere';
    if (!server || server.state === KServerState.Maintain) return 'serverInMaintenance';
    return agreement.isMissing ? 'acceptAgreementFirst' : undefined;
  }
}
