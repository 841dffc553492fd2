import { clock, scene } from '../engine';
import { text } from '../foundation/clientdb';
import { AssetType, resmanager } from '../foundation/resmanager';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { Server } from '../net/csdefmanager';
import { reports } from '../net/reports';
import { askServer } from '../net/waiting';
import { SYS_VIEW_ENUM } from '../rules/systems';
import type { battlemanager } from './battlemanager';
import { type BattleStart, battleTypeOf } from './battletypes';
import type { battleconfig } from './core/battleconfig';
import { type Battleground, groundOf } from './grounds';
import { ourside } from './ourside';
import { arrays } from './ports';

/** Time-out for the server's answer with the team's attributes. */
const QUERY_SECONDS = 5;

/** How far a battle is. It only ever goes on, and may leave out some of these. */
const PHASE = {
  /** The server's attributes or the picture of the ground are still to come. */
  ASKED: 0,
  /** Both sides are being made, the battle is fought, or a defeat that isn't reported is shown. */
  FOUGHT: 1,
  /** The server has been told how it ended. */
  REPORTED: 2,
  /** The server has answered, which opens the result, or refused. */
  ANSWERED: 3,
  /** The mode leads back to its screen, or on to its next fight. */
  LEFT: 4,
  /** Nothing of it counts any more. */
  OVER: 5,
};

export const isOnField = () => scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.BATTLE;

/** One battle, from the request until its result is left. Each gets its own, so nothing of the last one steers the next. */
export class battlecourse {
  readonly ground: Battleground;
  /** Both sides, once they are made. */
  config?: battleconfig;
  isWon = false;
  private phase = PHASE.ASKED;
  /** Where the player was when he asked for it. Once he has logged out, it no longer begins. */
  private readonly scene = scene.current;
  private readonly ours: ourside;

  constructor(
    private readonly manager: battlemanager,
    readonly start: BattleStart,
  ) {
    this.ground = groundOf(start);
    this.ours = new ourside(start);
  }

  private get type() {
    return battleTypeOf(this.start.type);
  }
  get isGettingReady(): boolean {
    return this.phase === PHASE.ASKED && this.scene.isValid;
  }

  // ---- getting ready ----

  /** Asks the server for the team's attributes, and whether the battle may begin. */
  begin() {
    const { start, type } = this;
    if (type.isOffline) return this.approach();
    clock.schedule(this.onTimeOut, QUERY_SECONDS, this.manager, 0);
    askServer(
      {},
      () => Server.Pet?.queryTeamAttr(start.type, type.place?.(start) ?? {}),
      (isAnswered, isRefused) => {
        if (!isAnswered) this.cancel(isRefused);
      },
    );
  }
  private readonly onTimeOut = () => this.cancel(false);

  onTeamAttrs(data: Record<string, object> | null | undefined) {
    if (!this.isGettingReady) return;
    clock.unschedule(this.onTimeOut, this.manager);
    this.ours.setAttrs(data);
    this.approach();
  }

  /** Preloads the background picture, then runs the battle; if that fails, the battle runs without it. */
  private approach() {
    resmanager.instance.preloadResource(AssetType.SpriteFrame, `ui/battle/map/${this.ground.code}`, () => {
      if (this.isGettingReady) this.run(); // else a second answer came meanwhile
    });
  }

  /** Makes both sides and opens the battle screen; it waits until the tables of the enemy are there. */
  private run() {
    const { manager, start, type } = this;
    this.phase = PHASE.FOUGHT;
    manager.setBattleType(start.type);
    const ours = type.ours?.(start) ?? this.ours.getTeams();
    type.enemies(start, enemies => {
      if (this.phase !== PHASE.FOUGHT || !this.scene.isValid) return; // another one was asked for meanwhile, or the player has gone
      if (manager.getBattleType() !== start.type) return this.giveUp();
      for (const fighter of [...ours, ...enemies].flat()) if (fighter) fighter.battleType = start.type;
      this.config = { battleType: start.type, ourFightList: ours, enemyFightList: enemies, ...arrays.inBattle(start), stageNum: type.stage?.(start)[1] };
      type.ready?.(start, ours, enemies);
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.BATTLE);
    });
  }

  /** Begins no battle, unless it has begun. After a refusal the player knows why. */
  private cancel(isRefused: boolean) {
    if (!this.isGettingReady) return;
    clock.unschedule(this.onTimeOut, this.manager);
    if (!isRefused) tipsmanager.instance.flyMsg(text('battleDidNotStart'));
    this.giveUp();
  }
  /** Drops a battle that hasn't begun. A player who waits on the last battle's screen goes back to the mode's screen. */
  private giveUp() {
    if (isOnField()) this.leadBack();
    else this.phase = PHASE.OVER;
  }

  // ---- the end ----

  /** Tells the server how it ended. The answer goes to battleResultCbk. */
  report(isWon: boolean) {
    const { start, type } = this;
    if (this.phase >= PHASE.LEFT) return;
    const report = this.ours.getReport();
    this.isWon = isWon;
    this.phase = PHASE.REPORTED;
    reports.instance.send(
      () => (isWon ? type.win(report, start) : type.lose?.(report, start)),
      () => {
        // the report was refused: no result will open
        if (this.settle()) this.manager.exitBattleScene(start.type);
      },
    );
  }
  /** The report has been dealt with. False: there was none, or that is known already. */
  settle(): boolean {
    if (this.phase !== PHASE.REPORTED) return false;
    this.phase = PHASE.ANSWERED;
    return true;
  }

  /** Goes back to the mode's screen or, with continue, on to its next fight. No battle is left twice. */
  leave(options: { continue?: boolean }) {
    if (this.phase >= PHASE.LEFT || !isOnField()) return;
    if (!options.continue) return this.leadBack(options);
    askServer(
      {},
      () => this.leadBack(options),
      isAnswered => {
        // the mode's request for its next fight was refused or lost
        if (!isAnswered && this.phase === PHASE.LEFT && isOnField()) this.leadBack();
      },
    );
  }
  private leadBack(options: { continue?: boolean } = {}) {
    this.phase = PHASE.LEFT;
    this.type.leave(options, this.start);
  }
  /** The screen that it leads back to didn't open: the idle screen opens instead. */
  leadHome() {
    if (this.phase !== PHASE.LEFT) return;
    this.phase = PHASE.OVER;
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
  }

  /** Another battle takes its place. */
  close() {
    this.phase = PHASE.OVER;
  }
}
