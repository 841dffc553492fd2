// Runs every battle from start to end: a mode asks for one, both sides are made, the battle screen opens, the outcome is reported, and the player goes back.
// What differs from mode to mode stands in its battletype.

import { clock, platform } from '../engine';
import { single } from '../foundation/basemanager';
import { clientdb, type TextName, text } from '../foundation/clientdb';
import { getRandomNum } from '../foundation/dice';
import { NET_EVT, UI_EVT } from '../foundation/eventdef';
import { eventmanager } from '../foundation/eventmanager';
import { AssetType, resmanager } from '../foundation/resmanager';
import { scenemanager } from '../foundation/scenemanager';
import { type dropentry, tipsmanager } from '../foundation/tipsmanager';
import { home } from '../main/home';
import { Server } from '../net/csdefmanager';
import { reports } from '../net/reports';
import { askServer } from '../net/waiting';
import { addAttr, attrdata } from '../rules/attributes';
import { G_BATTLE_RESULT_TAB } from '../rules/battle';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { battlestatistics } from './battlestatistics';
import { type battlelineup, type battlereport, type battlestart, battleTypeOf } from './battletypes';
import type { battleconfig } from './core/battleconfig';
import { ourTeams } from './fightlists';
import { arrays, heroes } from './ports';

/** Time-out for the server's answer with the team's attributes. */
const QUERY_SECONDS = 5;
/** Time-out for loading the result pop-up. */
const RESULT_SECONDS = 10;

/** The range of backgrounds, and the music, for battles without a background of their own. */
const SOMEWHERE = { first: 3, last: 10, music: 'zuzoulindi' };

/** Where a battle is fought: a picture of ui/battle/map and its music. */
export interface battleground {
  code: string;
  music: string;
}

/** What the server answers to a report. */
interface battleresult {
  battleResult?: number;
  dropData?: dropentry[];
}

const fly = (words: TextName) => tipsmanager.instance.flyMsg(text(words));
const isOnField = () => scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.BATTLE;

const lineupOf = (start: battlestart): battlelineup | undefined =>
  start.formationType ? { slots: heroes.getSaved(start.formationType) } : battleTypeOf(start.type).lineup?.(start);

export class battlemanager extends battlestatistics {
  static get instance(): battlemanager {
    return single(battlemanager);
  }

  /** The type of the current battle; it stays set until the player leaves the result. */
  private _battleType: number | null = null;
  /** The arguments of the battleStart that is under way. */
  private start: battlestart | null = null;
  private _isQuerying = false;
  private svrTeamAttrs = new Map<number, attrdata>();
  private config: battleconfig | null = null;
  private outcome: number = G_BATTLE_RESULT_TAB.Failed;
  private ground: battleground | null = null;
  /** The fight is over and reported to the server, whose answer opens the result. */
  private isReported = false;
  /** The battle that was left last, so that none is left twice. */
  private left: battlestart | null = null;
  /** The mode's leave() has been called, and its screen hasn't opened yet. */
  private isLeaving = false;

  constructor() {
    super();
    eventmanager.getInstance().on(NET_EVT.PET_QUERY_TEAM_ATTR, this.onQueryTeamAttrEvt, this);
    eventmanager.getInstance().on(UI_EVT.CHANGE_VIEW_ERROR, this.onViewFailed, this);
  }

  // ---- starting a battle ----

  /** Asks for a battle. False: refused, the player has been told why. */
  battleStart(type: number, enemyData?: unknown, sceneParam?: unknown, formationType?: number | null): boolean {
    if (this._isQuerying) {
      fly('battleGettingReady');
      return false;
    }
    if (this._battleType !== null) {
      tipsmanager.instance.refuse(text('finishOtherBattleFirst'));
      return false;
    }
    const start = { type, enemyData, sceneParam, formationType: formationType ?? 0 };
    this.start = start;
    this.isLeaving = false;
    this.ground = this.findGround(start);
    this.svrTeamAttrs = new Map();
    this.clearStatistics(type);
    this._isQuerying = true;
    if (battleTypeOf(type).isOffline) this.approach();
    else {
      clock.schedule(this.queryTeamAttrOutTime, QUERY_SECONDS, this, 0);
      askServer(
        {},
        () => Server.Pet?.queryTeamAttr(type, battleTypeOf(type).place?.(start) ?? {}),
        (isAnswered, isRefused) => {
          if (!isAnswered && this._isQuerying && this.start === start) this.dropQuery(isRefused);
        },
      );
    }
    return true;
  }

  /** Whether a battle gets ready or is under way. */
  isEngaged = (): boolean => this._isQuerying || this._battleType !== null;

  /** The server's attributes of the team, by kind of hero. An answer that nobody waits for any more is dropped. */
  private onQueryTeamAttrEvt(data: Record<string, object> | null | undefined) {
    if (!this._isQuerying || !this.start) return;
    clock.unschedule(this.queryTeamAttrOutTime, this);
    this.svrTeamAttrs = new Map(Object.entries(data ?? {}).map(([id, attr]) => [Number(id), heroes.changeAttrBySvrAttr(attr)]));
    this.approach();
  }

  /** Preloads the background picture, then runs the battle; if that fails, the battle runs without it. */
  private approach() {
    resmanager.instance.preloadResource(AssetType.SpriteFrame, `ui/battle/map/${this.ground?.code}`, () => {
      if (!this._isQuerying) return; // a second answer came meanwhile
      this._isQuerying = false;
      this.runBattle();
    });
  }

  private queryTeamAttrOutTime() {
    this.dropQuery(false);
  }
  /** Starts no battle. After a refusal the player knows why. */
  private dropQuery(isRefused: boolean) {
    clock.unschedule(this.queryTeamAttrOutTime, this);
    this._isQuerying = false;
    if (!isRefused) fly('battleDidNotStart');
    this.giveUp();
  }

  /** Cancels the requested battle. A player who waits on the last battle's screen goes back to the mode's screen. */
  private giveUp() {
    const { start } = this;
    this.start = null;
    if (start && isOnField()) this.leave(start);
  }

  private leave(start: battlestart, options: { continue?: boolean } = {}, type = start.type) {
    this.isLeaving = true;
    battleTypeOf(type).leave(options, start);
  }

  /** Handles a screen that failed to open: for the battle screen the battle is dropped; for the mode's, the idle screen opens instead. */
  private onViewFailed() {
    if (!isOnField()) return this.setBattleType(null);
    if (!this.isLeaving) return;
    this.isLeaving = false;
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
  }

  /** Makes both sides and opens the battle screen; it waits until the tables of the enemy are there. */
  private runBattle() {
    const { start } = this;
    if (!start) return;
    const type = battleTypeOf(start.type);
    this.setBattleType(start.type);
    const lineup = lineupOf(start);
    // the server's attributes apply to the team of six, not to a line-up
    const own = () => (lineup ? ourTeams(heroes.getLineup(lineup.slots), start.type) : ourTeams(heroes.getTeam(), start.type, this.svrTeamAttrs));
    const ours = type.ours?.(start) ?? own();
    type.enemies(start, enemies => {
      if (this.start !== start) return; // another one was asked for meanwhile
      if (this._battleType !== start.type) return this.giveUp();
      for (const fighter of [...ours, ...enemies].flat()) if (fighter) fighter.battleType = start.type;
      this.config = { battleType: start.type, ourFightList: ours, enemyFightList: enemies, ...arrays.inBattle(start), stageNum: type.stage?.(start)[1] };
      type.ready?.(start, ours, enemies);
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.BATTLE);
    });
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
    return this.config ?? { battleType: this._battleType ?? 0, ourFightList: [], enemyFightList: [] };
  }
  getBattleStart(): battlestart | null {
    return this.start;
  }
  /** The background of the current battle: chosen once, when the battle was asked for. */
  getBattleBGData(): battleground {
    return this.ground ?? this.findGround(null);
  }
  private findGround(start: battlestart | null): battleground {
    const id = start && battleTypeOf(start.type).background?.(start);
    const row = id ? clientdb.instance.getBaseVoById('background', id) : undefined;
    if (row) return row;
    const n = getRandomNum(SOMEWHERE.first, SOMEWHERE.last);
    return { code: `battle_map_${String(n).padStart(2, '0')}`, music: SOMEWHERE.music };
  }
  /** A seed for the dice of a battle. */
  newSeed(): number {
    return Math.floor(platform.random() * 2 ** 31);
  }

  // ---- ending a battle ----

  onWin() {
    this.end(true);
  }
  onFail() {
    this.end(false);
  }

  private end(won: boolean) {
    const { start } = this;
    if (!start) return;
    const type = battleTypeOf(start.type);
    const report = this.report(start);
    this.outcome = won ? G_BATTLE_RESULT_TAB.Win : G_BATTLE_RESULT_TAB.Failed;
    if (!won && !type.lose) return this.showResult(FAIL_TIP, { battleType: start.type });
    this.isReported = true;
    reports.instance.send(
      () => (won ? type.win(report, start) : type.lose?.(report, start)),
      () => {
        // the report was refused: no result will open
        if (this.isReported && this.start === start) this.exitBattleScene(start.type);
      },
    );
  }
  /** Power and attributes of the heroes who fought: summed for a line-up of several teams, else by place in the team. */
  private report(start: battlestart): battlereport {
    const lineup = lineupOf(start);
    const fought = lineup ? heroes.getLineup(lineup.slots) : heroes.getTeam().map(hero => ({ ...hero, attr: this.svrTeamAttrs.get(hero.petID) ?? hero.attr }));
    const attrs =
      lineup && !lineup.isOneTeam
        ? { ...fought.reduce((sum, hero) => addAttr(sum, hero.attr), new attrdata()) }
        : Object.fromEntries(fought.map(hero => [hero.teamPos, hero.attr]));
    return { power: heroes.getPower(lineup?.slots), attrs, checkList: {} };
  }

  /** The server's answer to a report opens the result. battleResult: 1 won, 0 lost; anything else: as the fight went. */
  battleResultCbk(battleType: number, data: battleresult = {}) {
    if (reports.instance.isLate) return home.instance.tell(() => this.tellLate(data));
    // a lost connection has abandoned the battle, but its field still stands
    if (this.isReported) this.setBattleType(battleType);
    this.isReported = false;
    if (data.battleResult === 1) this.outcome = G_BATTLE_RESULT_TAB.Win;
    else if (data.battleResult === 0) this.outcome = G_BATTLE_RESULT_TAB.Failed;
    const { resultTip = {}, onResult } = battleTypeOf(battleType);
    const path = this.outcome === G_BATTLE_RESULT_TAB.Win ? (resultTip.win ?? WIN_TIP) : (resultTip.lose ?? FAIL_TIP);
    this.showResult(path, { ...data, battleType, battleResult: this.outcome }, onResult);
  }

  /** Tells what a fight has brought that was reported before the game was closed. */
  private tellLate({ dropData }: battleresult) {
    fly('lastFightCounts');
    if (dropData?.length) tipsmanager.instance.showGetRewardTip(dropData);
  }

  /** Opens the result pop-up, which leads out of the battle; if it can't be loaded, the battle is left without it. */
  private showResult(path: string, data: { battleType: number; battleResult?: number }, onShown?: () => void) {
    const { start } = this;
    const goWithout = () => this.start === start && this.exitBattleScene(data.battleType);
    clock.schedule(goWithout, RESULT_SECONDS, this, 0);
    tipsmanager.instance.showTip(path, data, () => {
      clock.unschedule(goWithout, this);
      onShown?.();
    });
  }

  /** Leaves the result: back to the mode's screen or, with continue, on to its next fight. */
  exitBattleScene(battleType: number, options: { continue?: boolean } = {}) {
    this.isReported = false;
    this.setBattleType(null);
    scenemanager.instance.clearRecordPreviewData();
    const { start } = this;
    if (!start || start === this.left || !isOnField()) return;
    this.left = start;
    if (!options.continue) return this.leave(start, options, battleType);
    askServer(
      {},
      () => this.leave(start, options, battleType),
      isAnswered => {
        // the mode's request for its next fight was refused or lost
        if (!isAnswered && this.start === start && isOnField()) this.leave(start);
      },
    );
  }
}

const WIN_TIP = 'prefab/battle/norcopywintip';
const FAIL_TIP = 'prefab/battle/failtip';
