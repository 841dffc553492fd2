// Starts every battle and shows how it ended: a mode asks for one, its battlecourse leads through it, and the player goes back.
// What differs from mode to mode stands in its BattleType.
import { clock, platform } from '../engine';
import { single } from '../foundation/basemanager';
import { text } from '../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../foundation/eventdef';
import { eventmanager } from '../foundation/eventmanager';
import { scenemanager } from '../foundation/scenemanager';
import { type dropentry, tipsmanager } from '../foundation/tipsmanager';
import { home } from '../main/home';
import { reports } from '../net/reports';
import { G_BATTLE_RESULT_TAB } from '../rules/battle';
import { battlecourse, isOnField } from './battlecourse';
import { battlestatistics } from './battlestatistics';
import { type BattleStart, battleTypeOf } from './battletypes';
import type { battleconfig } from './core/battleconfig';
import { type Battleground, groundOf } from './grounds';

/** Time-out for loading the result pop-up. */
const RESULT_SECONDS = 10;
const WIN_TIP = 'prefab/battle/norcopywintip';
const FAIL_TIP = 'prefab/battle/failtip';

/** What the server answers to a report. */
interface BattleResult {
  battleResult?: number;
  dropData?: dropentry[];
}

export class battlemanager extends battlestatistics {
  static get instance(): battlemanager {
    return single(battlemanager);
  }

  /** The type of the battle that holds the client: no other begins, until the player leaves the result. A lost connection lets go of it, too. */
  private _battleType: number | null = null;
  /** The battle that was asked for last. */
  private course?: battlecourse;

  constructor() {
    super();
    eventmanager.getInstance().on(NET_EVT.PET_QUERY_TEAM_ATTR, (data: Record<string, object> | null) => this.course?.onTeamAttrs(data), this);
    eventmanager.getInstance().on(UI_EVT.CHANGE_VIEW_ERROR, this.onViewFailed, this);
  }

  // ---- starting a battle ----

  /** Asks for a battle. False: refused, the player has been told why. */
  battleStart(type: number, enemyData?: unknown, sceneParam?: unknown, formationType?: number | null): boolean {
    if (this.course?.isGettingReady) {
      tipsmanager.instance.flyMsg(text('battleGettingReady'));
      return false;
    }
    if (this._battleType !== null) {
      tipsmanager.instance.refuse(text('finishOtherBattleFirst'));
      return false;
    }
    this.course?.close();
    this.clearStatistics(type);
    this.course = new battlecourse(this, { type, enemyData, sceneParam, formationType: formationType ?? 0 });
    this.course.begin();
    return true;
  }

  /** Whether a battle gets ready or is under way. */
  isEngaged = (): boolean => !!this.course?.isGettingReady || this._battleType !== null;

  /** Handles a screen that failed to open: for the battle screen the battle is dropped; for the mode's, the idle screen opens instead. */
  private onViewFailed() {
    if (isOnField()) this.course?.leadHome();
    else this.setBattleType(null);
  }

  // ---- what others read ----

  /** The type of the current battle; null when there is none. */
  getBattleType(): number | null {
    return this._battleType;
  }
  setBattleType(type: number | null) {
    this._battleType = type;
  }
  getBattleConfig(): battleconfig {
    return this.course?.config ?? { battleType: this._battleType ?? 0, ourFightList: [], enemyFightList: [] };
  }
  getBattleStart(): BattleStart | null {
    return this.course?.start ?? null;
  }
  /** The background of the current battle: chosen once, when the battle was asked for. */
  getBattleBGData(): Battleground {
    return this.course?.ground ?? groundOf();
  }
  /** A seed for the dice of a battle. */
  newSeed(): number {
    return Math.floor(platform.random() * 2 ** 31);
  }

  // ---- ending a battle ----

  onWin() {
    this.course?.report(true);
  }
  /** A defeat that the mode doesn't report is told at once. */
  onFail() {
    const type = this.course?.start.type;
    if (type === undefined) return;
    if (battleTypeOf(type).lose) this.course?.report(false);
    else this.showResult(FAIL_TIP, { battleType: type });
  }

  /** The server's answer to a report opens the result. battleResult: 1 won, 0 lost; anything else: as the fight went. */
  battleResultCbk(battleType: number, data: BattleResult = {}) {
    if (reports.instance.isLate) return home.instance.tell(() => this.tellLate(data));
    // a lost connection has abandoned the battle, but its field still stands
    if (this.course?.settle()) this.setBattleType(battleType);
    const isWon = data.battleResult === 1 || (data.battleResult !== 0 && !!this.course?.isWon);
    const { resultTip = {}, onResult } = battleTypeOf(battleType);
    const path = isWon ? (resultTip.win ?? WIN_TIP) : (resultTip.lose ?? FAIL_TIP);
    this.showResult(path, { ...data, battleType, battleResult: isWon ? G_BATTLE_RESULT_TAB.Win : G_BATTLE_RESULT_TAB.Failed }, onResult);
  }

  /** Tells what a fight has brought that was reported before the game was closed. */
  private tellLate({ dropData }: BattleResult) {
    tipsmanager.instance.flyMsg(text('lastFightCounts'));
    if (dropData?.length) tipsmanager.instance.showGetRewardTip(dropData);
  }

  /** Opens the result pop-up, which leads out of the battle; if it can't be loaded, the battle is left without it. */
  private showResult(path: string, data: { battleType: number; battleResult?: number }, onShown?: () => void) {
    const { course } = this;
    const goWithout = () => this.course === course && this.exitBattleScene(data.battleType);
    clock.schedule(goWithout, RESULT_SECONDS, this, 0);
    tipsmanager.instance.showTip(path, data, () => {
      clock.unschedule(goWithout, this);
      onShown?.();
    });
  }

  /** Leaves the result: back to the mode's screen or, with continue, on to its next fight. */
  exitBattleScene(_battleType: number, options: { continue?: boolean } = {}) {
    this.setBattleType(null);
    scenemanager.instance.clearRecordPreviewData();
    this.course?.leave(options);
  }
}
