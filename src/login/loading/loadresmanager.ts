// Loads everything between the handshake and the main scene, and counts the progress: common assets, tables, protocol, the login to the game server and its
// initial data.
import { startRole } from '../../foundation/basemanager';
import { clientdb, type TextName, text } from '../../foundation/clientdb';
import { LOGIN_MSG, UI_EVT } from '../../foundation/eventdef';
import { emit, eventmanager } from '../../foundation/eventmanager';
import { bodyFont, letters } from '../../foundation/letters';
import { isEnglish } from '../../foundation/numbers';
import { features } from '../../foundation/ports';
import { AssetType, resmanager } from '../../foundation/resmanager';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { csdefmanager, Server } from '../../net/csdefmanager';
import { httpproxy } from '../../net/httpproxy';
import { logindata } from '../../net/logindata';
import { loginsteps } from '../../net/loginsteps';
import { sdkmanager } from '../../net/sdkmanager';
import { socketmanager } from '../../net/socketmanager';
import { GAME_EVT_DEF } from '../../rules/constants';
import { COUNTED, NEW_PLAYER } from './entrance';
import { INITIAL_PUSHES } from './initialpushes';

/** Pictures that are preloaded; the loading bar doesn't wait for them. */
const SOON = [1, 2, 3, 4, 5, 101, 102, 103, 104, 105].map(n => `ui/common2/common2_${String(n).padStart(3, '0')}`);

/** On the loading bar, one asset counts as much as this many tables. */
const ASSET_WEIGHT = 10;

export class loadresmanager {
  private static _instance?: loadresmanager; // lasts: reset() starts it over at the login
  static get instance(): loadresmanager {
    loadresmanager._instance ??= new loadresmanager();
    return loadresmanager._instance;
  }

  private _loadIndex = 0;
  private _maxLoadCount = 0;
  /** The initial pushes that haven't arrived yet. */
  private missing = new Set<string>();
  private isLoading = false;
  /** Counts the entries into the game: what an abandoned one has asked for may still arrive in the next. */
  private entry = 0;
  /** The protocol is loaded: requests can be made and replies understood. */
  private isReady = false;
  /** The server has been asked for its data. */
  private hasEntered = false;

  private constructor() {
    eventmanager.getInstance().on(UI_EVT.LOAD_ENTER_GAME, this.enterGame, this);
  }

  getloadIndex(): number {
    return this._loadIndex;
  }
  getMaxLoadCount(): number {
    return this._maxLoadCount;
  }

  /** Called at the login scene, so that the next player enters only when everything is loaded again. */
  reset(): void {
    this.entry++;
    this.isReady = this.isLoading = this.hasEntered = false;
    this.missing.clear();
  }

  loadAllRes(): void {
    this.reset();
    this.isLoading = true;
    features.bring(() => {}); // on their way from the beginning, too
    for (const path of SOON) resmanager.instance.preloadResource(AssetType.SpriteFrame, path);
    // all tables come in one file, the largest: on its way from the beginning, though it is read last
    resmanager.instance.preloadResource(AssetType.JsonAsset, 'config/control');

    const assets = this.countedAssets();
    this.missing = new Set(INITIAL_PUSHES);
    this._loadIndex = 0;
    this._maxLoadCount = clientdb.instance.getLoadConfigCount() + this.missing.size + assets.length * ASSET_WEIGHT + 2;
    csdefmanager.instance.onReply = name => this.pushCame(name);

    say('packingForTheRoad');
    const { entry } = this;
    const inTime = (take: () => void) => () => {
      if (entry === this.entry) take.call(this);
    };
    const count = (weight: number) => inTime(() => this.add(weight));
    for (const [kind, path] of assets) resmanager.instance.loadResource(kind, path, count(ASSET_WEIGHT));
    const loadTables = inTime(() => {
      this.add(1);
      clientdb.instance.loadConfig(this, count(1), () => features.bring(inTime(this.requestServerData)));
    });
    const loadProtocol = inTime(() => {
      this.add(1);
      clientdb.instance.loadConfigTextNode();
      resmanager.instance.loadResourceAll(AssetType.TextAsset, 'protocol', loadTables);
    });
    resmanager.instance.loadResource(AssetType.JsonAsset, 'config/configtextnode', loadProtocol);
  }

  private countedAssets(): [AssetType, string][] {
    const inLanguage = (path: string) => (path === 'font/font' ? bodyFont() : path);
    const assets = Object.entries(COUNTED).flatMap(([kind, paths]) => paths.map((path): [AssetType, string] => [kind as AssetType, inLanguage(path)]));
    assets.push(...letters().soon.map((path): [AssetType, string] => [AssetType.Font, path]));
    return logindata.instance.getIsNewPlayer() ? [...assets, [AssetType.Prefab, NEW_PLAYER]] : assets;
  }

  private requestServerData(): void {
    say('settingOut');
    resmanager.instance.removeResource(AssetType.JsonAsset, 'config/configtextnode');
    startRole(`${logindata.instance.aUUID}@${logindata.instance.getGameServerID()}`);
    csdefmanager.instance.loadData();
    if (!Server.Player?.enterGame || !clientdb.instance.getControlConfig()) {
      this.askToStartAgain();
      return;
    }
    this.isReady = true;
    socketmanager.instance.requestEnterGameServer();
    httpproxy.instance.evtRequest(GAME_EVT_DEF.ENTER_GAMESERVER);
  }

  /** Asks the player to start again after the connection broke during the initial data: the game can't run on half of it. The page stays, for it might not come again. */
  private askToStartAgain(): void {
    this.isLoading = false;
    socketmanager.instance.close();
    tipsmanager.instance.showTip('prefab/login/loginerrortip', { resp: null, callFunc: () => sdkmanager.instance.resetLogin() });
  }

  /**
   * The game server has let the client in, for the first time or again after a loss of connection.
   * It is asked for all its data each time: what it sent meanwhile is lost.
   */
  private enterGame(): void {
    if (!this.isReady) return;
    httpproxy.instance.evtRequest(GAME_EVT_DEF.SERVER_ENTERGAME);
    this.hasEntered = true;
    Server.Player.enterGame(logindata.instance.aUUID, logindata.instance.getGameServerID());
  }

  /** Counts an initial push, each one once. '' means that the server has sent all it has, so the rest isn't waited for. */
  private pushCame(name: string): void {
    if (!this.hasEntered) return;
    const came = name ? [name].filter(push => this.missing.has(push)) : [...this.missing];
    for (const push of came) this.missing.delete(push);
    if (this.missing.size) socketmanager.instance.awaitAnswer();
    this.add(came.length);
  }

  private add(weight: number): void {
    if (!this.isLoading) return;
    this._loadIndex += weight;
    emit(UI_EVT.LOADING_PROGRESS_UPDATE);
    if (!this.hasEntered || this._loadIndex < this._maxLoadCount) return;
    this.isLoading = false;
    csdefmanager.instance.onReply = undefined;
    // names are full of them in Chinese, so they wait for no other download
    if (!isEnglish()) for (const path of letters().rest) resmanager.instance.preloadResource(AssetType.Font, path);
    loginsteps.instance.arrive();
    scenemanager.instance.replaceScene('scene/mainscene');
  }
}

/** Shows a text on the loading view. */
function say(words: TextName): void {
  emit(LOGIN_MSG.SET_LOAD_TIP, text(words));
}
