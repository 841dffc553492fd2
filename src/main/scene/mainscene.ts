// The scene of the game itself, from the end of loading until the player logs out: one view at a time, pop-ups above it, passing messages above all.
import { type Button, clock, type Node, type Part, type Prefab } from '../../engine';
import { basescene } from '../../foundation/basescene';
import { basetip } from '../../foundation/basetip';
import { baseview } from '../../foundation/baseview';
import { text } from '../../foundation/clientdb';
import { commondefine } from '../../foundation/commondefine';
import { CITY_MSG, NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { hostTip, hostView } from '../../foundation/hosting';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { passingtip } from '../../foundation/passingtip';
import { guide } from '../../foundation/ports';
import { scenemanager, type ViewChange } from '../../foundation/scenemanager';
import { type tipdata, tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { httpproxy } from '../../net/httpproxy';
import { reports } from '../../net/reports';
import { sdkmanager } from '../../net/sdkmanager';
import { GAME_EVT_DEF, MINING_AUTO_STOP_MSG as M } from '../../rules/constants';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { home } from '../home';
import { handupmanager } from '../idle/handupmanager';
import { playerdata } from '../player/playerdata';
import { entering, popups } from '../ports';
import type { sysdata } from '../system/systemmanager';
import type { btm } from './btm';
import type { top } from './top';

const RED_POINTS_EVERY = 20;
/** Seconds for which a load may block the screen at most. */
const MASK_SECONDS = 2;
const MOMENT = 0.4;
/** The chat button's opacity during a Night Run, so that foes show through it. */
const CHAT_OVER_RUN = 90;

export class mainscene extends basescene {
  node_view!: Part<Node>;
  node_tip!: Part<Node>;
  node_flytip!: Part<Node>;
  node_topmask!: Part<Button>;
  node_guide!: Part<Node>;
  top!: Part<top>;
  btm!: Part<btm>;
  btn_chat!: Part<Button>;
  prefab_guideFinger!: Prefab;
  prefab_guideTalk!: Prefab;

  /** Store-review mode, in which the chat is hidden. */
  private readonly isChecked = sdkmanager.instance.getIsAudit() || sdkmanager.instance.getIsIosCheck();
  /** Seconds since the last idle tick. */
  private _hookTimes = 0;
  /** Seconds since red points were last asked for. */
  private _redPointTimes = 0;
  private _baseview: baseview | null = null;

  override onLoad(): void {
    super.onLoad();
    httpproxy.instance.evtRequest(GAME_EVT_DEF.MAIN_SCENE);
    commondefine.IS_IOS_CHECK = sdkmanager.instance.getIsMiniGameIosCheck();
    commondefine.IS_CHANGE_IMG = sdkmanager.instance.getIsChangeImg();
    this.node_topmask.node.active = false;
    guide.setGuildNode(this.node_guide, this.prefab_guideFinger, this.prefab_guideTalk);
    // battles run at x1 until the player chooses a speed, and each login asks again before a better visitor is sent away
    const stored = localstoragemanager.instance;
    if (!stored.getItem('fightSpeed')) stored.setItem('fightSpeed', '1');
    stored.setItem('skiprecruitsellconfirm', '0');
    popups.fill({ isOpen: () => this.isValid && this.node_tip.children.some(node => node.isValid && node.get(basetip)) });
    this.addEvt(UI_EVT.CHANGE_VIEW, this.changeView);
    this.addEvt(UI_EVT.ADD_TIP, this.addTip);
    this.addEvt(UI_EVT.ADD_NODE_TO_TIP, this.addNodeToTip);
    this.addEvt(UI_EVT.CLEAR_TIP, this.clearAllTipNode);
    this.addEvt(UI_EVT.SHOW_TOPMASK, this.showTopMask);
    this.addEvt(UI_EVT.DATA_RENEWED, () => scenemanager.instance.openMissed());
    this.addEvt(CITY_MSG.RED_POINT, this.onRedPoint);
    this.addEvt(NET_EVT.MINING_AUTO_STOP, tellMiningEnd);
    this.schedule(this.onTimer);
  }

  override start(): void {
    super.start();
    sdkmanager.instance.sdkReportBoss({ type: 'pageview', pageid: 'home', mod_id: 'login_successful' });
    // first of all, since what the features ask for may change whom he can have fought
    reports.instance.resume(ask => home.instance.tell(ask));
    entering.run();
    this.btm.showBtnEft(1);
    // he may have been named unseen since the last login: as the line died, or on another device
    playerdata.instance.setNewPlayer(playerdata.instance.getRoleVo().isNewPlayer === 1);
    if (playerdata.instance.isNewPlayer()) tipsmanager.instance.showTip(`prefab/rolecreatetip/rolecreatetip${commondefine.IS_CHANGE_IMG ? 1 : ''}`);
    else this.showFirstView();
    playerdata.instance.sdkUprole(commondefine.EVENT_ROLE.LOGIN);
  }

  /** Opens the screen that the tutorial wants, or else the idle screen. */
  private showFirstView(): void {
    guide.setUp();
    const wanted = guide.getChangeSysCfg();
    if (wanted?.sysID) {
      scenemanager.instance.changeViewBySysID(wanted.sysID, wanted.params ?? {});
      return;
    }
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
    this.btm.showBtnEft(3);
  }

  override update(dt: number): void {
    super.update(dt);
    this.btn_chat.node.active = guide.isFinished() && !this.isChecked;
    home.instance.look();
  }

  /** Ticks the idle income and the red points in real seconds, whatever the speed of a battle. */
  private readonly onTimer = (elapsed: number): void => {
    const dt = elapsed / clock.timeScale;
    this._hookTimes += dt;
    if (this._hookTimes >= 1) {
      handupmanager.instance.onHookTimer();
      this._hookTimes = 0;
    }
    this._redPointTimes += dt;
    if (this._redPointTimes >= RED_POINTS_EVERY) {
      this._redPointTimes = 0;
      Server.Player.queryRedPoint();
    }
    emit(UI_EVT.ON_TIMER, { dt });
  };

  // ---- views ----

  private changeView(change: ViewChange): void {
    this.clearAllTipNode();
    if (!change.isOnlyShow) hostView(this.node_view, change);
    this._baseview = change.rootNode.get(baseview);
    this.showBars(change.sysData as sysdata);
    this.btn_chat.node.opacity = change.sysData.sysID === SYS_VIEW_ENUM.MINIGAME_GATHER_VIEW ? CHAT_OVER_RUN : 255;
  }

  private showBars(system: sysdata): void {
    this.top.node.active = system.isShowTop;
    this.btm.node.active = system.isShowBtm;
    if (system.inPage) this.btm.showBtnEft(system.inPage);
    if (!system.isShowTop) return;
    this.top.updateItem(sdkmanager.instance.getIsIosCheck() ? [commondefine.ITEM_DIAMOND, commondefine.ITEM_MEDIUM_CALL] : system.topItemIDs);
    this.top.setActivityItmeShow(system);
  }

  private onRedPoint(about?: { sysID?: number }): void {
    this.btm.updateRedPoint(about?.sysID);
    this._baseview?.updateRedPoint(about?.sysID);
  }

  // ---- pop-ups ----

  /** Adds a pop-up, replacing an open one of the same kind. Unless it says otherwise it hides those below, until it is gone. */
  private addTip(tip: tipdata): void {
    if (tip.rootNode.get(passingtip)) {
      hostTip(this.node_flytip, tip);
      return;
    }
    for (const node of this.node_tip.children) if (node.name === tip.rootNode.name && (node.get(basetip)?.isReplacedBy(tip.params) ?? true)) node.destroy();
    tip.rootNode.on('destroy', this.showTips, this);
    hostTip(this.node_tip, tip);
    this.showTips();
  }

  /**
   * Shows the pop-ups from the topmost down to the first that hides the rest. Those below a dark mask stay active but transparent, so that none shows through.
   */
  private showTips(): void {
    let [isHidden, isCovered] = [false, false];
    for (const node of this.node_tip.children.filter(({ isValid }) => isValid).reverse()) {
      const tip = node.get(basetip);
      if (tip?.isWholeScreen) isHidden = isCovered = false;
      node.active = !isHidden;
      if (!tip) continue;
      node.opacity = isCovered ? 0 : 255;
      isHidden ||= tip.isHideOtherTip;
      isCovered ||= tip.isMaskDark;
    }
  }

  private addNodeToTip({ rootNode, siblingIndex, callFunc }: { rootNode: Node; siblingIndex?: number; callFunc?: (layer: Node) => void }): void {
    this.node_tip.addChild(rootNode, siblingIndex);
    callFunc?.(this.node_tip);
  }

  private clearAllTipNode(): void {
    for (const node of [...this.node_tip.children].reverse()) {
      const tip = node.get(basetip);
      tip?.setAnimEnabled(false);
      tip?.hide();
    }
  }

  /** Keeps touches away while a view or pop-up loads; a sign turns when that takes longer than a moment. */
  private showTopMask(on: boolean): void {
    this.unschedule(this.hideTopMask);
    this.unschedule(this.showLoading);
    this.node_topmask.node.active = on;
    this.node_topmask.node.child('sign')!.active = false;
    if (!on) return;
    this.scheduleOnce(this.hideTopMask, MASK_SECONDS);
    this.scheduleOnce(this.showLoading, MOMENT);
  }
  private readonly showLoading = (): void => {
    this.node_topmask.node.child('sign')!.active = true;
  };
  private readonly hideTopMask = (): void => {
    this.node_topmask.node.active = false;
  };
}

/** Tells the player why automatic mining has ended, on whatever screen he is. */
function tellMiningEnd(reason?: number): void {
  if (!reason) return;
  const why = ({ [M.NO_ITEM]: 'noPickaxesLeft', [M.NO_FURNACE]: 'noFreeFurnace', [M.NO_PRIVILEGE]: 'needsMiningPrivilege' } as const)[reason];
  tipsmanager.instance.flyMsg(why ? text('autoDigStoppedAs', text(why)) : text('autoDigStopped'));
}
