import { Collider, Label, type Node, type Part, type ProgressBar } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import { text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { SpineEvent, type SpineListenerData } from '../../../foundation/spinemanager';
import { baseentity } from '../entities/baseentity';
import { type DamageInfo, FULL, GATHER_BATTLE_TYPE, GATHER_LABEL_TYPE, gatherdefine, ROLE_ANIM_DEF, ROLE_STATUS } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { ahead, angleTo, distance, face, type Point, towardsEdge } from '../geometry';
import type { rolemodel } from './rolemodel';

/** The hero's pickup range: the whole map, so that whatever drops is his at once. */
const REACH = 999999;
/** Seconds: the flash of a hit, how long nothing hurts him after a hit and after a revival, from his last breath to the end of the run, and from his fall to there at most. */
const SECONDS = { flash: 0.1, afterHit: 0.2, afterRevival: 3, toDefeat: 1, longestFall: 3 };

const UNITS_A_METRE = 50;

/** The hero of one player. The player's own follows the stick; the others walk where their players say, and get their life from them. */
export class role extends baseentity {
  role_model!: Part<rolemodel>;
  /** The arrow that points where the hero is heading. */
  node_arrow!: Part<Node>;
  /** Bars, level and name. They are drawn over the whole field, so that he is found in any crowd. */
  node_gauges!: Part<Node>;
  bar_hp!: Part<ProgressBar>;
  bar_exp!: Part<ProgressBar>;
  text_name!: Part<Label>;
  text_lv!: Part<Label>;
  circleCollider!: Collider;
  /** For a team mate: the distance left to where his player last was. */
  syncTargetDis = 0;
  /** True while the player is being offered a revive; meanwhile the hero's death doesn't end the run. */
  isDefeatHeld = false;

  private _roleID = 0;
  private _isMySelf = false;
  private _weaponType?: number;
  private _status?: number;
  private _immunityDamageTime = 0;
  private _hurtWhiteTime = 0;
  /** Shows the way to a team mate who is out of sight. */
  private team_arrow?: Node;

  override onLoad(): void {
    super.onLoad();
    this.initPart();
    this.circleCollider = this.get(Collider)!;
    this.role_model.setAnimEvt(event => this.onAnimEvt(event));
    this.gatherview.node_battle.addChild(this.node_gauges);
    this.node.on('move', () => this.node_gauges.setPosition(this.node.x, this.node.y));
  }

  // ---- who he is ----

  override get roleID(): number {
    return this._roleID;
  }
  override set roleID(id: number) {
    this._roleID = id;
    this._isMySelf = id === player.getRoleID();
    this.node_arrow.active = this._isMySelf;
  }
  get isMySelf(): boolean {
    return this._isMySelf;
  }
  override get weaponType(): number | undefined {
    return this._weaponType;
  }
  override get centerWorldPos(): Point {
    return { x: this.node.x + this.circleCollider.offsetX, y: this.node.y + this.circleCollider.offsetY };
  }
  override placeIn(seconds: number): Point {
    const isWalking = this.isSteered || this.syncTargetDis > 0;
    return isWalking ? ahead(this.centerWorldPos, this.angle, this.moveSpeed * seconds) : this.centerWorldPos;
  }
  override get orient(): number {
    return this.role_model.node.scaleX < 0 ? -1 : 1;
  }
  get pickingRegion(): number {
    return REACH * (1 + this.attrPart.pickingRegion / FULL);
  }

  setModelData(level: number, sex: number | undefined, weaponType: number, fashion?: unknown[]): void {
    this._weaponType = weaponType;
    this.role_model.setData(level, sex, weaponType, fashion);
  }

  setHeroName(name: string): void {
    this.text_name.text = name;
    this.text_name.node.active = true;
  }

  // ---- walking ----

  override onTimer(dt: number): void {
    if (this.isDead) return;
    super.onTimer(dt);
    if (this._hurtWhiteTime > 0 && (this._hurtWhiteTime -= dt) <= 0) this.endFlash();
    this.updataArrowDir();
    if (this._status === ROLE_STATUS.DIE) return;
    this._immunityDamageTime = Math.max(0, this._immunityDamageTime - dt);
    this.node_arrow.angle = this.angle;
    // before his step, as the next place that he makes for comes just when he arrives
    if (!this._isMySelf && this._status === ROLE_STATUS.RUN) this.goOn();
    this.move(dt);
    this.enemysystem.checkHuLanBound(this);
  }

  private get isSteered(): boolean {
    return this._isMySelf && this.gatherview.isControlOpen;
  }

  move(dt: number): void {
    let step = this.moveSpeed * dt;
    if (this.syncTargetDis > 0) {
      step = Math.min(step, this.syncTargetDis);
      this.syncTargetDis -= step;
    } else if (this.isSteered) this.angle = this.gatherview.controlAngle;
    else return;
    const next = ahead(this.node, this.angle, step);
    face(this.role_model.node, next.x <= this.node.x);
    this.mapsystem.checkOutMapTouchBound(next);
    this.node.setPosition(next.x, next.y);
  }

  moveToTarget(place: Point): void {
    this.syncTargetDis = distance(this.node, place);
    this.angle = angleTo(this.node, place);
    this.status = ROLE_STATUS.RUN;
  }

  setTeamArrow(arrow: Node): void {
    this.team_arrow = arrow;
    arrow.active = true;
  }

  updataArrowDir(): void {
    const arrow = this.team_arrow;
    if (!arrow) return;
    arrow.active = this.mapsystem.checkEntityOutViewBound(this);
    if (!arrow.active) return;
    const own = this.rolesystem.getMyRole()!.node;
    const { x, y } = towardsEdge(own, this.node, 300, 560);
    arrow.setPosition(x, y);
    arrow.child('arrow')!.angle = angleTo(own, this.node) - 90;
    arrow.getInChildren(Label)!.text = text('nightRunMetres', Math.floor(distance(own, this.node) / UNITS_A_METRE));
  }

  // ---- life ----

  override onDamage(info: DamageInfo): void {
    if (this.isDead || this._immunityDamageTime > 0 || gathermanager.instance.battleType === GATHER_BATTLE_TYPE.吞金兽) return;
    const damage = this.buffPart.checkBuffEffect(info);
    if (this.isDead || info.specialTyp === gatherdefine.T_DODGE) return;
    this.eftsystem.flyLabel(GATHER_LABEL_TYPE.HURT, String(damage), this.node);
    this.changeHp(-damage);
    this._immunityDamageTime = SECONDS.afterHit;
  }

  override addHp(amount: number): void {
    if (this.takesEffects()) this.changeHp(this.showEffect(amount));
  }

  private changeHp(by: number): void {
    if (by < 0) this.status = ROLE_STATUS.HURT;
    if (!this._isMySelf) return;
    if (by < 0) this.feelHit();
    this.attrPart.changeHp(by);
    this.updateHpBar();
    this.checkDead();
  }

  /** In a crowd a lost life would pass unnoticed. */
  private feelHit(): void {
    gathermanager.instance.vibrate();
    audiomanager.instance.playGatherEffect('audio/skill/hit_none');
    this.gatherview.flashHurt();
  }

  checkDead(): boolean {
    if (this.attrPart.curHp > 0) {
      if (!this._isMySelf) this.goOn();
      return false;
    }
    this.attrPart.curHp = 0;
    this.status = ROLE_STATUS.DIE;
    if (this._isMySelf) this.teamsyncsystem.syncRoleDead();
    return true;
  }

  onRevive(): void {
    this.unschedule(this.lose);
    this.attrPart.curHp = this.attrPart.hp;
    this.updateHpBar();
    this.status = ROLE_STATUS.WAIT;
    this._immunityDamageTime = SECONDS.afterRevival;
    this.rolesystem.reviveAnim(this);
    if (this._isMySelf) this.teamsyncsystem.syncRoleRevive();
  }

  onAnimEvt({ type, animation }: SpineListenerData): void {
    if (type === SpineEvent.COMPLETE && animation.startsWith(ROLE_ANIM_DEF.FAIL)) this.loseIn(SECONDS.toDefeat);
  }

  private loseIn(seconds: number): void {
    this.unschedule(this.lose);
    if (this._isMySelf) this.scheduleOnce(this.lose, seconds);
  }

  private lose(): void {
    if (!this.isDefeatHeld) gathermanager.instance.myHeroDead();
  }

  // ---- what is seen of him ----

  get status(): number | undefined {
    return this._status;
  }
  set status(status: number) {
    if (status === this._status) return;
    this._status = status;
    if (status === ROLE_STATUS.HURT) this.onHurtAnim();
    else if (status === ROLE_STATUS.DIE) this.onDieAnim();
    else this.loop(status === ROLE_STATUS.RUN ? ROLE_ANIM_DEF.RUN : ROLE_ANIM_DEF.WAIT);
  }

  /** Loops a clip, unless it is playing already, so that a hit doesn't restart the stride. */
  private loop(clip: string): void {
    if (clip !== this.role_model.animation) this.role_model.setAnimation(0, clip, true);
  }

  private goOn(): void {
    this.status = this.isSteered || this.syncTargetDis > 0 ? ROLE_STATUS.RUN : ROLE_STATUS.WAIT;
  }

  private onHurtAnim(): void {
    if (this._hurtWhiteTime > 0) return;
    this._hurtWhiteTime = SECONDS.flash;
    this.role_model.isWhite = true;
  }

  private endFlash(): void {
    this._hurtWhiteTime = 0;
    this.role_model.isWhite = false;
    if (this._status === ROLE_STATUS.HURT) this.goOn();
  }

  private onDieAnim(): void {
    this.role_model.setAnimation(0, ROLE_ANIM_DEF.FAIL, false);
    this.loseIn(SECONDS.longestFall); // a figure that is missing never ends its clip
    this.rolesystem.dieAnim(this);
    this.endFlash();
  }

  updateHpBar(): void {
    this.bar_hp.progress = this.attrPart.curHp / this.attrPart.hp;
  }

  updateExpBar(progress: number): void {
    this.bar_exp.progress = progress;
  }

  set battlelevel(level: number) {
    this.text_lv.text = String(level);
  }

  onLevelUpAnim(): void {
    this.role_model.showLevelUpEft();
  }
}
