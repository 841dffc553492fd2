import { clock, platform } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { single } from '../../foundation/basemanager';
import { clientdb, type RowOf, type TextName, text } from '../../foundation/clientdb';
import { UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { player } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { G_BATTLE_RESULT_TAB } from '../../rules/battle';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { attrSetById } from './entities/attributes';
import { gathercache } from './gathercache';
import { world } from './gathercomponent';
import { FULL, GATHER_BATTLE_MODEL, GATHER_BATTLE_TYPE, SKILL_TYPE } from './gatherdefine';
import { GAME_OVER } from './openers';
import { herolevel } from './run/herolevel';
import { randomstreams } from './run/randomstreams';
import { runclock } from './run/runclock';
import { MOST_FIRE, runtally } from './run/runtally';
import { skillpicks } from './run/skillpicks';
import { gatherskillpool } from './skills/gatherskillpool';
import { type LearntSkill, type RosterArgs, teammanager } from './team/teammanager';
import { teamrecords } from './team/teamrecords';

export interface GatherStartArgs extends RosterArgs {
  battleType?: number;
  seed?: number;
  skillPool?: gatherskillpool;
}

const { Win, Failed } = G_BATTLE_RESULT_TAB;
/** After so long a run is left without its result. */
const RESULT_SECONDS = 10;
/** Words before the number of a stage, by the type of its map. */
const TITLES: Record<number, TextName> = { 1: 'nightRunNormal', 2: 'nightRunElite' };

/** Owns one run of the gather game at a time: its start, its pauses and its end. The rest is kept in run/, new for each. */
export class gathermanager extends teamrecords {
  static get instance(): gathermanager {
    return single(gathermanager);
  }

  /** The next refresh of the skills on offer costs this many times the base price. */
  resetSkillCount = 1;
  /** The same factor for refreshes that adverts pay for; no screen offers these. */
  ADResetSkillCount = 1;

  private _battleType: number = GATHER_BATTLE_TYPE.主线关卡;
  private _battleModel: number = GATHER_BATTLE_MODEL.solo;
  private _battleMapCfg!: RowOf<'gathermap'>;
  private _skillPool!: gatherskillpool;
  private streams = new randomstreams();
  private run = this.newRun();
  /** Whether a run has been prepared and waits for its view. */
  private isPrepared = false;
  private _isPause = false;
  private _isGameOver = false;
  private _battleResult?: number;

  // ---- the start ----

  /** One run at a time: none begins while another is on the screen. */
  onGatherStart(args: GatherStartArgs = {}): void {
    if (world.gathercontrol?.isValid) return;
    this.prepare(args);
    scenemanager.instance.changeViewBySysID(S.MINIGAME_GATHER_VIEW);
  }

  /** Called when the run's view has opened. A view opened by its system id alone gets an ordinary run. */
  enterView(): void {
    if (!this.isPrepared) this.prepare({});
    this.isPrepared = false;
  }

  private prepare(args: GatherStartArgs): void {
    this._battleType = args.battleType || GATHER_BATTLE_TYPE.主线关卡;
    this._battleModel = args.players ? GATHER_BATTLE_MODEL.team : GATHER_BATTLE_MODEL.solo;
    this._battleMapCfg = clientdb.instance.getBaseVoById('gathermap', 1)!;
    gathercache.instance.clear();
    this.playMusic();
    teammanager.instance.setBattleTeamData(args);
    this.setRandomSeed(args.seed);
    this.initBattleData(args.skillPool);
    for (const one of teammanager.instance.roleInfoList) {
      one.skillList = one.roleId === player.getRoleID() ? this.ownSkills(one.weaponSkillID) : [[{ id: one.weaponSkillID, level: 1 }]];
    }
    this.isPrepared = true;
  }

  /** Plays the run's music. Changing the view plays a track of its own, so the run's view calls this again. */
  playMusic(): void {
    audiomanager.instance.playBgMusic(0, `audio/scene/${this._battleMapCfg.music || 'zhandou'}`);
  }

  initBattleData(pool?: gatherskillpool): void {
    this._isGameOver = false;
    this._battleResult = undefined;
    this.pause = false;
    this.resetSkillCount = this.ADResetSkillCount = 1;
    this.run = this.newRun(this._battleMapCfg.time);
    this._skillPool = pool ?? new gatherskillpool(this._battleType, this._battleModel);
  }

  /** What a run keeps beside its manager, on a map of so many seconds. */
  private newRun(seconds = 0) {
    const level = new herolevel();
    return { time: new runclock(seconds), level, picks: new skillpicks(this, level), tally: new runtally() };
  }

  /** The player's weapon and what else his pool holds: first what fires, then what is passive. */
  private ownSkills(weapon: number): LearntSkill[][] {
    this._skillPool.addWeaponSkill(weapon);
    const isPassive = ({ id, level }: LearntSkill) => clientdb.instance.getSkillCfg(id, level)?.type === SKILL_TYPE.bei_dong;
    const owned = this._skillPool
      .getMySkillList()
      .flat()
      .map(row => ({ id: row.skillID, level: row.level }));
    return [owned.filter(skill => !isPassive(skill)), owned.filter(isPassive)];
  }

  get battleType(): number {
    return this._battleType;
  }
  get battleModel(): number {
    return this._battleModel;
  }
  get isTeam(): boolean {
    return this._battleModel === GATHER_BATTLE_MODEL.team;
  }
  get skillPool(): gatherskillpool {
    return this._skillPool;
  }
  getMapCfg(): RowOf<'gathermap'> {
    return this._battleMapCfg;
  }

  // ---- chance ----

  setRandomSeed(seed?: number): void {
    this.streams = new randomstreams(seed);
  }

  getRandom(stream: number, low = 0, high = 1): number {
    return this.streams.next(stream, low, high);
  }

  /** Rolls a chance in ten-thousandths. */
  isChanceHitRand(chance: number): boolean {
    return this.streams.hits(chance);
  }

  // ---- time ----

  /** Seconds of the run's clock, which is held while a boss is on the field. */
  getBattleTime(): number {
    return this.run.time.now;
  }

  addTime(dt: number): void {
    this.run.time.now += dt;
    if (this.progress > 1) this.timeOver();
  }

  /** Moves the clock forward to a team mate's; never back. */
  setBattleTime(time: number): void {
    this.run.time.now = Math.max(this.run.time.now, time);
  }

  get progress(): number {
    return this.run.time.progress;
  }

  /** The row that says how much stronger monsters are by now. */
  get fightTimeCfg(): RowOf<'gatherfighttime'> {
    return this.run.time.strength;
  }

  /** The speed of everything that moves. */
  get timeScale(): number {
    return clock.timeScale;
  }
  set timeScale(scale: number) {
    clock.timeScale = scale || 1;
  }

  /** Whether the run is paused. A team's run can't be paused, and a run that is over can't be resumed. */
  get pause(): boolean {
    return this._isPause;
  }
  set pause(wanted: boolean) {
    const isPause = this._isGameOver || (wanted && !this.isTeam);
    if (isPause === this._isPause) return;
    this._isPause = isPause;
    if (world.bulletsystem) world.bulletsystem.paused = isPause;
  }

  // ---- the hero's level, and his skills ----

  getBattleLevel(): number {
    return this.run.level.now;
  }
  getExpProgress(): number {
    return this.run.level.exp / this.run.level.need;
  }
  addExp(amount: number): void {
    this.run.level.addExp(amount);
  }
  levelUp(count: number): void {
    this.run.level.rise(count);
  }

  get isSelectSkilling(): boolean {
    return this.run.picks.isOpen;
  }
  /** Opens the choice of a skill: one for each level reached, one after the other. */
  showSkillSelectedTip(): void {
    this.run.picks.offerAll();
  }
  /** Grants a level, with a pick while the pool has something to offer. */
  addLv(): void {
    this.run.level.grant();
    this.run.picks.offerOne();
  }
  showSkillWheel(): void {
    this.run.picks.turnWheel();
  }

  // ---- what is counted ----

  get fire(): number {
    return this.run.tally.fire;
  }
  set fire(value: number) {
    this.run.tally.fire = value;
  }
  getMaxFire(): number {
    return MOST_FIRE;
  }
  setMyFireAdd(damage: number): void {
    this.run.tally.hurtPerFire = damage;
  }

  addStatistica(skillID: number, damage: number): void {
    this.run.tally.addDamage(skillID, damage);
  }
  getStatistica(): Readonly<Record<number, number>> {
    return this.run.tally.damage;
  }
  getThisTimeDamage(): number {
    return this.run.tally.allDamage;
  }

  addKillCount(roleID: number): void {
    this.run.tally.addKill(roleID);
  }
  getKillCount(roleID = player.getRoleID()): number {
    return this.run.tally.kills[roleID] ?? 0;
  }

  addGold(amount: number): void {
    this.run.tally.gold += amount;
  }
  getGold(): number {
    return this.run.tally.gold;
  }

  /** The most kills of any run of this role on this device. */
  getHistoricalScore(): number {
    return Number(localstoragemanager.instance.getItem(this.scoreKey)) || 0;
  }
  updateHistoricalScore(): void {
    if (this.getKillCount() > this.getHistoricalScore()) localstoragemanager.instance.setItem(this.scoreKey, String(this.getKillCount()));
  }
  private get scoreKey(): string {
    return `gather_max_score${player.getRoleID()}`;
  }

  // ---- the end ----

  get isGameOver(): boolean {
    return this._isGameOver;
  }

  /** A run is on the screen and has not ended. */
  get isLive(): boolean {
    return !this._isGameOver && !!world.gathercontrol?.isValid;
  }

  timeOver(): void {
    this.exitBattle(Win);
  }

  /** Gives the run up. In a team the hero is reported as dead, so that the others wait for him no longer. */
  gameOver(): void {
    if (this.isLive && !world.rolesystem?.getMyRole()?.isDead) world.teamsyncsystem?.syncRoleDead();
    this.exitBattle(Failed);
  }

  myHeroDead(): void {
    this.pause = true;
    this.gameOver();
  }

  myHeroRevive(): void {
    this.run.tally.revives++;
    this.pause = false;
    emit(UI_EVT.GATHER_ROLE_REVIVE);
  }
  getMyReviveCount(): number {
    return this.run.tally.revives;
  }

  /** Wins the run if its time is up. Leaves a pause as it is: a boss may fade while the player is being asked something. */
  bossDead(): void {
    if (this.progress >= 1) this.exitBattle(Win);
  }

  /** Ends the run; later calls change nothing. */
  exitBattle(result: number): void {
    if (this._isGameOver) return;
    gathercache.instance.clear();
    this._battleResult = result;
    this.run.level.end();
    this._isGameOver = true;
    this.pause = true;
    this.updateHistoricalScore();
    const data = { mapid: this._battleMapCfg.ID, pro: Math.ceil(this.progress * FULL), bossDead: Number(result === Win), killCount: this.getKillCount() };
    this.battleResultCbk(this._battleType, data);
  }

  battleResultCbk(battleType: number, data: { bossDead: number }): void {
    this._battleResult = data.bossDead ? Win : Failed;
    const { gatherview } = world;
    gatherview?.scheduleOnce(this.leave, RESULT_SECONDS);
    tipsmanager.instance.showTip(GAME_OVER, { ...data, battleType, battleResult: this._battleResult }, () => gatherview?.unschedule(this.leave));
  }

  /** Leads from a run that is over back to the list of games. */
  readonly leave = (): void => {
    // a result that came too late may lie over the next run
    if (!this._isGameOver) return;
    const scenes = scenemanager.instance;
    teammanager.instance.clear();
    scenes.clearRecordPreviewData();
    if (scenes.getCurViewData()?.sysData.sysID === S.MINIGAME_GATHER_VIEW) scenes.changeViewBySysID(S.MINIGAME_MAIN_VIEW);
  };

  getGameOverInfo() {
    const { now: level, exp, need: needExp } = this.run.level;
    return { level, exp, needExp, time: this.getBattleTime(), killCount: this.getKillCount(), isWin: this._battleResult === Win, title: this.title };
  }

  private get title(): string {
    const map = this._battleMapCfg;
    if (this._battleType === GATHER_BATTLE_TYPE.三人组队) return text('nightRunTeamOfThree') + map.mapName;
    if (this._battleType !== GATHER_BATTLE_TYPE.主线关卡) return '';
    return (TITLES[map.type] ? text(TITLES[map.type]) : '') + text('nightRunChapterAndStage', map.chapter, map.map);
  }

  /** How each player of the run is doing. */
  getPlayerInfoList() {
    return teammanager.instance.roleInfoList.map(({ roleId, baseInfo: { name, lvl, face, frame } }) => {
      const life = world.rolesystem?.getRoleByID(roleId)?.attrPart;
      return { roleId, roleName: name, level: lvl, face, frame, killCount: this.getKillCount(roleId), curHp: life?.curHp ?? 0, mapHp: life?.hp ?? 0 };
    });
  }

  // ---- helpers ----

  /** A whole set of attributes from values by id. */
  initAttr = attrSetById;

  vibrate(ms = 200): void {
    if (platform.isNative && platform.os === 'android' && localstoragemanager.instance.getItem('isCloseFightShake') !== '1') platform.vibrate(ms);
  }
}
