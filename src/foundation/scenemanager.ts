// Switches the full-screen views. A screen is opened by its number; the scene that hosts the views listens for the events sent here.
import { clock, instantiate, type Node, type Prefab, platform, scene, turns } from '../engine';
import { SYS_VIEW_ENUM as S, SYS_VIEW_TYPE } from '../rules/systems';
import { audiomanager } from './audiomanager';
import { holdAsset } from './basecomponent';
import { clientdb, rowsOf, text } from './clientdb';
import { UI_EVT } from './eventdef';
import { emit } from './eventmanager';
import { activities, guild, player, server, systems } from './ports';
import { preloadLater } from './preloadlater';
import { AssetType, resmanager } from './resmanager';
import type { sysdata } from './sysdata';
import { ASK, tipsmanager, YES } from './tipsmanager';
import { wayOf } from './ways';

/** What a view is opened with. scenemanager itself reads and writes the fields named here. */
export interface ViewParams {
  /** Tab to show, from 0. */
  selViewIndex?: number;
  /** The number that was asked for, tab included. */
  sysId?: number;
  /** When the screen is shown already: close the pop-ups above it instead of refreshing it. */
  isClearTips?: boolean;
  /** On the way back, and only there: the tabs on which the screen was left. */
  leftTabs?: LeftTabs;
  // biome-ignore lint/suspicious/noExplicitAny: whatever the view takes
  [key: string]: any;
}
/** The chosen tab of each row of tabs in a view, by where the row stands there. */
export type LeftTabs = Readonly<Record<string, number>>;
export interface viewdata {
  sysData: sysdata;
  params: ViewParams;
  rootNode: Node;
}
export interface recordpreviewentry {
  sysID: number;
  params?: ViewParams | null;
  tabs?: LeftTabs;
}
/** Sent with CHANGE_VIEW. */
export interface ViewChange extends viewdata {
  /** The idle view comes back: it has its place and its parameters already. */
  isOnlyShow: boolean;
}

/** Seconds before a scene that failed to load is asked for again: the game can't go on without it. */
const RETRY_SECONDS = 3;

export class scenemanager {
  static readonly instance = new scenemanager();

  private _curViewData: viewdata | null = null;
  /** Views that are alive: the current one, and the idle view while it waits beside the screen. Each scene has a map of its own. */
  private _viewMap = new Map<number, Node>();
  private _recordPreviewData: recordpreviewentry[] = [];
  /** The views on their way, in the order in which they were asked for. On a slow line one may overtake others; those then stay away. */
  private _coming: { readonly sysID: number }[] = [];
  /** Asks again for the screen that didn't load, as long as the player hasn't said whether he still wants it. */
  private _again?: () => void;

  /** A view or a pop-up is on its way. */
  get isOpening(): boolean {
    return this._coming.length > 0 || tipsmanager.instance.isOpening;
  }

  getCurViewData(): viewdata | null {
    return this._curViewData;
  }

  /** Opens a screen, view or pop-up. The units digit of the number chooses a tab. */
  changeViewBySysID(requested: number, params: ViewParams = {}): void {
    const shown = this._curViewData;
    if (shown?.sysData.sysID === requested && !shown.sysData.isCanSameChangeView) {
      // a hub whose button in the bottom bar is tapped again: that has emptied the history
      if (!this._recordPreviewData.length) this.addRecordPreviewData({ sysID: requested, params: shown.params });
      if (params.isClearTips) emit(UI_EVT.CLEAR_TIP);
      else emit(UI_EVT.CHANGE_VIEW_UPDATE, params, requested);
      if (requested === S.ONHOOK) emit(UI_EVT.ACTIVE_ONHOOK_VIEW, false, params);
      return;
    }
    const tab = requested % 10;
    const sysID = requested - tab;
    if (tab > 0) params.selViewIndex = tab - 1;
    params.sysId ??= requested;

    let record = systems.getSysByID(sysID);
    if (!record || !systems.isOpenSys(sysID)) {
      if (record) this.tellOpening(sysID === S.RISK ? systems.getRiskViewsOpenLevel() : record.level);
      emit(UI_EVT.CHANGE_VIEW_ERROR);
      return;
    }
    if ((sysID === S.GUILD || sysID === S.GUILD_COPY) && !guild.isMember()) record = systems.getSysByID(S.GUILD_APPLY);
    if (sysID === S.PRIVILEGE && this.isPackLocked(params.index)) {
      tipsmanager.instance.flyMsg(text('privilegeNotOpenYet'));
      return;
    }
    if (!record?.rootPrefab) {
      emit(UI_EVT.CHANGE_VIEW_ERROR);
      return;
    }
    const opened = record;
    if (opened.viewType === SYS_VIEW_TYPE.TIP) {
      tipsmanager.instance.showTipBySysData(opened, params, node => {
        this.loadViewRes(opened, node);
        this.preloadViewRes(opened);
      });
      return;
    }
    this.loadView(opened, sysID, params);
  }

  /** Tells the player in which realm a locked screen opens; if he has reached it already, only that the screen isn't open yet. */
  tellOpening(level: number): void {
    const db = clientdb.instance;
    if (player.getLevel() >= level) {
      tipsmanager.instance.flyMsg(text('thisIsNotOpenYet'));
      return;
    }
    tipsmanager.instance.flyMsg(text('opensAt', db.playerLvToLvStr(level)));
  }

  private isPackLocked(pack: unknown): boolean {
    const packs = rowsOf('privilegepack');
    return packs.some(row => row.id === pack && row.unlockLevel > player.getLevel());
  }

  private loadView(record: sysdata, sysID: number, params: ViewParams): void {
    const { rootPrefab } = record;
    console.log(`切换界面：+${rootPrefab}`);
    const started = platform.now();
    const wish = { sysID };
    this._again = undefined;
    this._coming = [...this._coming.filter(other => other.sysID !== sysID), wish];
    emit(UI_EVT.SHOW_TOPMASK, true);
    turns.newScreen();
    resmanager.instance.loadResource(AssetType.Prefab, rootPrefab, (_error, prefab) => {
      const place = this._coming.indexOf(wish);
      if (place < 0) return;
      const isLast = place === this._coming.length - 1;
      // a battle has begun already, so it takes place even when the player has gone elsewhere meanwhile
      this._coming = this._coming.filter((other, i) => i > place || (i < place && (!prefab || other.sysID === S.BATTLE)));
      if (prefab) {
        console.log(`切换界面完成：+${rootPrefab} 加载耗时：${platform.now() - started}`);
        this.showView(record, sysID, params, prefab);
      } else {
        emit(UI_EVT.CHANGE_VIEW_ERROR);
        if (isLast) this.offerAgain(record, () => this.loadView(record, sysID, params));
      }
      emit(UI_EVT.SHOW_TOPMASK, false);
    });
  }

  /** Tells the player that a screen didn't load, and offers another try. A battle has been dropped by now, and is begun anew where it began. */
  private offerAgain(record: sysdata, again: () => void): void {
    const words = text('didNotLoad');
    if (record.sysID === S.BATTLE) {
      tipsmanager.instance.flyMsg(words);
      return;
    }
    this._again = again;
    // whoever is asked about the lost line already needs no second question
    if (server.isAsking()) return;
    const answer = (button: number) => {
      this._again = undefined;
      if (button === YES) again();
    };
    const mode = this._curViewData ? ASK.SECOND_GOLDEN : ASK.ONLY_SECOND;
    tipsmanager.instance.showConfirm(answer, record.name, words, '', text('tryLoginAgain'), mode, false);
  }

  /** The line is back: what it has kept from the player opens by itself. The question about it may have given way to the one about the line. */
  openMissed(): void {
    this._again?.();
  }

  private showView(record: sysdata, sysID: number, params: ViewParams, prefab: Prefab): void {
    const scroll = this.retire(params);
    const kept = this._viewMap.get(record.sysID);
    const rootNode = kept ?? instantiate(prefab);
    this._curViewData = { sysData: record, params, rootNode };
    if (!kept) {
      this._viewMap.set(record.sysID, rootNode);
      this.loadViewRes(record);
      this.preloadViewRes(record);
    }
    this.addResCacheToBaseComponent(rootNode, AssetType.Prefab, record.rootPrefab);
    // on the way back, the screen that is left goes with its entry, and this one gets a new one
    if (params.leftTabs) this._recordPreviewData.splice(-2);
    // before the view hears of it: what it notes for the player's return belongs into its own entry
    this.addRecordPreviewData({ sysID, params });
    // the battle keeps the music until it has chosen its own; what a view preloads comes before the music
    if (sysID !== S.BATTLE) audiomanager.instance.playBgMusic(sysID, record.bgMusic);
    emit(UI_EVT.CHANGE_VIEW, { params, sysData: record, rootNode, isOnlyShow: !!kept } satisfies ViewChange);
    if (kept && sysID === S.ONHOOK) {
      kept.setPosition(0, 0);
      kept.isLeaving = false;
      emit(UI_EVT.ACTIVE_ONHOOK_VIEW, true, params);
    }
    audiomanager.instance.setOpenBattleSound(sysID === S.ONHOOK || sysID === S.BATTLE);
    if (sysID === S.MAIN) emit(UI_EVT.MAINVIEW_SCROLL_ING, scroll);
  }

  /** Removes the current view: the idle view is parked beside the screen, any other is destroyed. Returns where the town is to scroll to afterwards. */
  private retire(next: ViewParams): number {
    const left = this._curViewData?.sysData;
    const node = left && this._viewMap.get(left.sysID);
    this._curViewData = null;
    if (!left || !node) return 1;
    if (left.sysID === S.ONHOOK) {
      emit(UI_EVT.ACTIVE_ONHOOK_VIEW, false, next);
      node.setPosition(-99999, 0);
      node.isLeaving = true;
    } else {
      node.destroy();
      this._viewMap.delete(left.sysID);
    }
    return left.scroll_y;
  }

  // ---- assets of a screen ----

  /** Loads what belongs to a screen; node, or the current view, holds it. */
  loadViewRes(record: sysdata, node: Node | null = this._curViewData?.rootNode ?? null): void {
    for (const [kind, paths] of Object.entries(record.loadRes ?? {}) as [AssetType, string[]][]) {
      for (const path of paths) {
        resmanager.instance.loadResource(kind, path, error => {
          if (!error) this.addResCacheToBaseComponent(node, kind, path);
        });
      }
    }
  }

  /** Fetches ahead what the next screens are likely to need. */
  preloadViewRes(record: sysdata): void {
    for (const [kind, paths] of Object.entries(record.preloadRes ?? {}) as [AssetType, string[]][]) preloadLater(kind, paths);
  }

  /** Ties a loaded asset to a node: it is released when the node is destroyed. */
  addResCacheToBaseComponent(node: Node | null, assetType: AssetType, assetPath: string): void {
    holdAsset(node, assetType, assetPath);
  }

  // ---- the way back ----

  /** A screen that is opened anew from itself keeps its one entry, with what it was opened with last. */
  addRecordPreviewData(entry: recordpreviewentry): void {
    if (this._recordPreviewData.at(-1)?.sysID === entry.sysID) this._recordPreviewData.pop();
    this._recordPreviewData.push(entry);
  }

  /** Goes back to the screen before, as it was opened, with these parameters on top. Both keep their entries until it has come. */
  returnToRecordPreview(extra: ViewParams = {}): void {
    const before = this._recordPreviewData.at(-2);
    if (!before || before.sysID === S.BATTLE) {
      this.changeViewBySysID(S.ONHOOK, { leftTabs: {} });
      return;
    }
    const { sysID, params, tabs = {} } = before;
    this.changeViewBySysID(sysID, { ...params, ...extra, leftTabs: tabs });
    const isComing = this._curViewData?.sysData.sysID === sysID || this._coming.some(wish => wish.sysID === sysID);
    // one that has closed meanwhile, as that of a guild that he has left, is passed over the next time
    if (!isComing) this._recordPreviewData.splice(-2, 1);
  }

  /** Stores the parameters with which the current screen reopens when the player comes back to it. What it was to do only once, it takes back here. */
  setLeaveParam(extra: ViewParams): void {
    const top = this._recordPreviewData.at(-1);
    if (top) top.params = Object.assign(top.params ?? {}, extra);
  }

  /** Notes which tab a row of the current screen shows. Rows of tabs do it by themselves. */
  setLeaveTab(row: string, tab: number): void {
    const top = this._recordPreviewData.at(-1);
    if (top) top.tabs = { ...top.tabs, [row]: tab };
  }

  clearRecordPreviewData(): void {
    this._recordPreviewData = [];
  }

  /** Goes where a row of table obtainway leads. */
  gotoViewByObtainWayID(id: number): void {
    const way = wayOf(id);
    if (!way) return;
    const { row, params, event, opening } = way;
    if (opening && !opening.isOpen) tipsmanager.instance.refuse(text('featureOpensAtLevel', opening.openLv, row.name));
    else if (event) activities.showActivityTip(event);
    else if (!way.isToEvent) this.changeViewBySysID(row.jump, { ...params, isClearTips: true });
  }

  // ---- scenes ----

  /** Forgets all views; their nodes go with the scene. */
  clear(): void {
    this._curViewData = null;
    this._viewMap = new Map();
    this._recordPreviewData = [];
    this._coming = [];
    this._again = undefined;
  }

  reset(): void {
    this.clear();
  }

  /** Returns a test for what arrives late: false once another scene has been asked for. */
  private inThisScene(): () => boolean {
    const views = this._viewMap;
    return () => views === this._viewMap;
  }

  /** Puts another scene in place of the current one: mainscene, loginscene. */
  replaceScene(name: string): void {
    this.clear();
    this.loadScene(name);
  }
  /** Runs a scene as soon as it has arrived, however many tries that takes, unless another is asked for meanwhile. */
  loadScene(name: string): void {
    const path = name.includes('/') ? name : `scene/${name}`;
    const isStillWanted = this.inThisScene();
    resmanager.instance.loadResource(AssetType.Prefab, path, (_error, prefab) => {
      if (!isStillWanted()) return;
      if (!prefab) {
        tipsmanager.instance.flyMsg(text('noConnection'));
        clock.scheduleOnce(() => isStillWanted() && this.loadScene(name), RETRY_SECONDS);
        return;
      }
      const root = instantiate(prefab);
      this.addResCacheToBaseComponent(root, AssetType.Prefab, path);
      scene.run(root);
    });
  }
}
