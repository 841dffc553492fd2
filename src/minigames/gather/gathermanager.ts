import { clock, platform } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basemanager, single } from '../../foundation/basemanager';
import { basetip } from '../../foundation/basetip';
import { clientdb, type RowOf, rowsOf, type TextName, text } from '../../foundation/clientdb';
import { UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { player } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { G_BATTLE_RESULT_TAB } from '../../rules/battle';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { type AttrSet, attrKey, attrSet } from './entities/attributes';
import { gathercache } from './gathercache';
import { world } from './gathercomponent';
import { FULL, GATHER_BATTLE_MODEL, GATHER_BATTLE_TYPE, SKILL_TYPE } from './gatherdefine';
import { GAME_OVER, showLearnt, skillTip } from './openers';
import { randomstreams } from './randomstreams';
import { gatherskillpool } from './skills/gatherskillpool';
import { type member, type ownedskill, type rosterargs, teammanager } from './team/teammanager';

export interface startargs extends rosterargs {
  battleType?: number;
  seed?: number;
  skillPool?: gatherskillpool;
}

/** What the server knows of the player's runs: knights met, and the rewards for them that he has taken. */
export interface gatherrecord {
  ks?: number;
  ksr?: number[];
}

const { Win, Failed } = G_BATTLE_RESULT_TAB;
/** The experience that a level beyond the last one would take. */
const NEVER = 999999999;
const MOST_FIRE = 1000;
/** Words before the number of a stage, by the type of its map. */
const TITLES: Record<number, TextName> = { 1: 'nightRunNormal', 2: 'nightRunElite' };

const levelRow = (level: number) => clientdb.instance.getBaseVoById_not_Clone('gatherfightlv', level);
const needFor = (level: number): number => levelRow(level)?.exp ?? NEVER;
const stepRow = (id: number) => clientdb.instance.getBaseVoById_not_Clone('gatherfighttime', id);

/** Owns one run of the gather game at a time: its start, its clock, the hero's level, what is counted, and its end. */
export class gathermanager extends basemanager {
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
  private _fightTimeCfg!: RowOf<'gatherfighttime'>;
  private streams = new randomstreams();
  /** Whether a run has been prepared and waits for its view. */
  private isPrepared = false;
  private _battleTime = 0;
  private _isPause = false;
  private _isGameOver = false;
  private _battleResult?: number;

  /** The hero's level, from 0. */
  private _battleLevel = 0;
  /** The level that his experience has reached. */
  private _resultLevel = 0;
  private _battleExp = 0;
  private _needExp = 0;
  private _isSelectSkilling = false;

  private _fireValue = 0;
  /** The damage that raises the fire gauge by one. */
  private _fireAddHurt = 0;
  /** The damage dealt since the fire gauge last rose. */
  private _curFireHurtValue = 0;
  private _battelGold = 0;
  private myReviveCount = 0;
  /** Kills by role id. */
  private _killCount: Record<number, number> = {};
  /** The player's damage by skill id. */
  private statisticaList: Record<number, number> = {};

  private _gatherServerData?: gatherrecord;
  private _matchSetting?: unknown;
  private beRecruited?: Record<number, member>;

  // ---- the start ----

  /** One run at a time: none begins while another is on the screen. */
  onGatherStart(args: startargs = {}): void {
    if (world.gathercontrol?.isValid) return;
    this.prepare(args);
    scenemanager.instance.changeViewBySysID(S.MINIGAME_GATHER_VIEW);
  }

  /** Called when the run's view has opened. A view opened by its system id alone gets an ordinary run. */
  enterView(): void {
    if (!this.isPrepared) this.prepare({});
    this.isPrepared = false;
  }

  private prepare(args: startargs): void {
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
    this._isGameOver = this._isSelectSkilling = false;
    this._battleResult = undefined;
    this.pause = false;
    this._battleTime = this._battleLevel = this._resultLevel = this._battleExp = 0;
    this._fireValue = this._fireAddHurt = this._curFireHurtValue = this._battelGold = this.myReviveCount = 0;
    this.resetSkillCount = this.ADResetSkillCount = 1;
    this._needExp = needFor(1);
    this._killCount = {};
    this.statisticaList = {};
    this._fightTimeCfg = stepRow(1)!;
    this._skillPool = pool ?? new gatherskillpool(this._battleType, this._battleModel);
  }

  /** The player's weapon and what else his pool holds: first what fires, then what is passive. */
  private ownSkills(weapon: number): ownedskill[][] {
    this._skillPool.addWeaponSkill(weapon);
    const isPassive = ({ id, level }: ownedskill) => clientdb.instance.getSkillCfg(id, level)?.type === SKILL_TYPE.bei_dong;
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
    return this._battleTime;
  }

  addTime(dt: number): void {
    this._battleTime += dt;
    if (this._battleTime > this._battleMapCfg.time) this.timeOver();
  }

  /** Moves the clock forward to a team mate's; never back. */
  setBattleTime(time: number): void {
    this._battleTime = Math.max(this._battleTime, time);
  }

  /** How much of the map's time is over, 0 to 1. */
  get progress(): number {
    return this._battleTime / this._battleMapCfg.time;
  }

  /** The speed of everything that moves. */
  get timeScale(): number {
    return clock.timeScale;
  }
  set timeScale(scale: number) {
    clock.timeScale = scale || 1;
  }

  /** The row that says how much stronger monsters are by now. Each read advances it by one row at most. */
  get fightTimeCfg(): RowOf<'gatherfighttime'> {
    const next = stepRow(this._fightTimeCfg.ID + 1);
    if (next && Math.min(Math.floor(this.progress * 100), 100) >= next.time / 100) this._fightTimeCfg = next;
    return this._fightTimeCfg;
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

  // ---- the hero's level ----

  getBattleLevel(): number {
    return this._battleLevel;
  }

  getExpProgress(): number {
    return this._battleExp / this._needExp;
  }

  addExp(amount: number): void {
    this._battleExp += amount;
    if (this._battleExp < this._needExp) return;
    this._battleExp -= this._needExp;
    this.levelUp(1);
    emit(UI_EVT.GATHER_UP_ROLE);
  }

  /** Raises the hero's level. Each level brings new attributes, full life and the next form of the weapon. */
  levelUp(count: number): void {
    for (let i = 0; i < count && levelRow(this._resultLevel + 1); i++) this._resultLevel++;
    this._needExp = needFor(this._resultLevel + 1);
    if (this._battleLevel !== this._resultLevel) {
      this._battleLevel = this._resultLevel;
      const row = levelRow(this._battleLevel)!;
      const hero = world.rolesystem?.getMyRole();
      hero?.attrPart.setBaseAttr(row);
      hero?.skillPart.clear();
      hero?.skillPart.useEquipSkill(row.skillID);
    }
    this.addExp(0);
  }

  // ---- picking skills ----

  get isSelectSkilling(): boolean {
    return this._isSelectSkilling;
  }

  /** Opens the choice of a skill: one for each level reached, one after the other. */
  showSkillSelectedTip(): void {
    this._battleLevel++;
    this._isSelectSkilling = true;
    const next = () => {
      if (this.isLive && this._battleLevel < this._resultLevel) this.showSkillSelectedTip();
      else this._isSelectSkilling = false;
    };
    const path = skillTip(this.isTeam ? 'skillselected_team' : 'skillselected');
    tipsmanager.instance.showTip(path, undefined, node => node.get(basetip)?.setHideCallFunc(next), this.isTeam ? 0 : undefined);
    this.pause = true;
  }

  /** Grants a level, with a pick while the pool has something to offer. */
  addLv(): void {
    this._resultLevel = Math.max(this._resultLevel, ++this._battleLevel);
    this._needExp = needFor(this._battleLevel + 1);
    if (!this._skillPool.getThreeRandomValues().length) return;
    tipsmanager.instance.showTip(skillTip('skillselected'));
    this.pause = true;
  }

  /** Opens the wheel of skills. A team has no time to watch it and is only told what was won. */
  showSkillWheel(): void {
    const values = this._skillPool.get16RandomValues();
    this.pause = true;
    if (this.isTeam) showLearnt(values[1]);
    else tipsmanager.instance.showTip(skillTip('skillwheel'), values);
  }

  // ---- what is counted ----

  get fire(): number {
    return this._fireValue;
  }
  set fire(value: number) {
    this._fireValue = Math.min(value, MOST_FIRE);
  }
  getMaxFire(): number {
    return MOST_FIRE;
  }
  setMyFireAdd(damage: number): void {
    this._fireAddHurt = damage;
  }

  /** Counts damage that the player has dealt, for the statistics and the fire gauge. */
  addStatistica(skillID: number, damage: number): void {
    this._curFireHurtValue += damage;
    if (this._curFireHurtValue >= this._fireAddHurt) {
      this._curFireHurtValue = 0;
      this.fire++;
    }
    this.statisticaList[skillID] = (this.statisticaList[skillID] ?? 0) + damage;
  }
  getStatistica(): Readonly<Record<number, number>> {
    return this.statisticaList;
  }
  getThisTimeDamage(): number {
    return Object.values(this.statisticaList).reduce((sum, damage) => sum + damage, 0);
  }

  addKillCount(roleID: number): void {
    if (roleID) this._killCount[roleID] = this.getKillCount(roleID) + 1;
  }
  getKillCount(roleID = player.getRoleID()): number {
    return this._killCount[roleID] ?? 0;
  }

  addGold(amount: number): void {
    this._battelGold += amount;
  }
  getGold(): number {
    return this._battelGold;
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
    this.myReviveCount++;
    this.pause = false;
    emit(UI_EVT.GATHER_ROLE_REVIVE);
  }
  getMyReviveCount(): number {
    return this.myReviveCount;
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
    this._battleLevel = this._resultLevel = 0;
    this._isGameOver = true;
    this.pause = true;
    this.updateHistoricalScore();
    const data = { mapid: this._battleMapCfg.ID, pro: Math.ceil(this.progress * FULL), bossDead: Number(result === Win), killCount: this.getKillCount() };
    this.battleResultCbk(this._battleType, data);
  }

  battleResultCbk(battleType: number, data: { bossDead: number }): void {
    this._battleResult = data.bossDead ? Win : Failed;
    tipsmanager.instance.showTip(GAME_OVER, { ...data, battleType, battleResult: this._battleResult });
  }

  getGameOverInfo() {
    const { _battleLevel: level, _battleExp: exp, _needExp: needExp, _battleTime: time } = this;
    return { level, exp, needExp, time, killCount: this.getKillCount(), isWin: this._battleResult === Win, title: this.title };
  }

  private get title(): string {
    const map = this._battleMapCfg;
    if (this._battleType === GATHER_BATTLE_TYPE.三人组队) return text('nightRunTeamOfThree') + map.mapName;
    if (this._battleType !== GATHER_BATTLE_TYPE.主线关卡) return '';
    return (TITLES[map.type] ? text(TITLES[map.type]) : '') + text('nightRunChapterAndStage', map.chapter, map.map);
  }

  // ---- teams ----

  setServerData(data: gatherrecord): void {
    this._gatherServerData = data;
  }
  updataServerData(changes: gatherrecord): void {
    this._gatherServerData = { ...this._gatherServerData, ...changes };
  }
  getServerData(): gatherrecord | undefined {
    return this._gatherServerData;
  }

  upMatchSetting(setting: unknown): void {
    this._matchSetting = setting;
  }
  getMatchSetting(): unknown {
    return this._matchSetting;
  }

  addBeRecruited(one: member): void {
    (this.beRecruited ??= {})[one.roleId] = one;
  }
  deteleBeRecruited(one: member): void {
    delete this.beRecruited?.[one.roleId];
  }
  getBeRecruited(): Readonly<Record<number, member>> | undefined {
    return this.beRecruited;
  }

  /** How each player of the run is doing. */
  getPlayerInfoList() {
    return teammanager.instance.roleInfoList.map(({ roleId, baseInfo: { name, lvl, face, frame } }) => {
      const life = world.rolesystem?.getRoleByID(roleId)?.attrPart;
      return { roleId, roleName: name, level: lvl, face, frame, killCount: this.getKillCount(roleId), curHp: life?.curHp ?? 0, mapHp: life?.hp ?? 0 };
    });
  }

  /** Whether a reward for knights met can be claimed. */
  getXiaYiIsRed(): boolean {
    const { ks = 0, ksr = [] } = this._gatherServerData ?? {};
    return ks > 0 && rowsOf('knightreward').some(row => row.knightNum <= ks && !ksr.includes(row.ID));
  }

  // ---- helpers ----

  /** A whole set of attributes from values by id. */
  initAttr(values: Readonly<Record<number, number>> = {}): AttrSet {
    return attrSet(Object.fromEntries(Object.entries(values).map(([id, value]) => [attrKey(Number(id)), value])));
  }

  vibrate(ms = 200): void {
    if (platform.isNative && platform.os === 'android' && localstoragemanager.instance.getItem('isCloseFightShake') !== '1') platform.vibrate(ms);
  }
}
