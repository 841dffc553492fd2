import { Collider, type Node, stopTweensByTag, tween } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import type { RowOf } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { AssetType } from '../../../foundation/resmanager';
import { wholeBetween } from '../chance';
import type { AttrSet } from '../entities/attributes';
import { baseentity } from '../entities/baseentity';
import { COLLIDER_TYPE, type DamageInfo, ENEMY_ANIM_DEF, ENEMY_STATUS, FULL, GATHER_BATTLE_TYPE, GATHER_LABEL_TYPE, gatherdefine } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { angleTo, face, type Point } from '../geometry';
import { enemybody } from './enemybody';

/** What all monsters of one wave share. */
export interface EnemyData {
  readonly attr: AttrSet;
  readonly isBoss: boolean;
  readonly type: number;
  readonly skillList: readonly RowOf<'gatherskill'>[];
}

const { WAIT, RUN, DIE, HURT, ATK, MISS } = ENEMY_STATUS;
const SECONDS = {
  /** A hit makes a monster reel, and flash white only briefly: for longer, a boss under fire would be a white shape. */
  reel: 0.2,
  white: 0.05,
  betweenTouches: 0.5,
  /** A monster that is out of sight for this long is brought back. */
  behind: 5,
  /** How long a monster holds the pose of an attack after the warning. */
  pose: 0.5,
  longestDeath: 3,
  fade: 0.2,
};
const POSE_TAG = 1001;
/** The puff of smoke in which a monster comes or goes. */
export const SMOKE = 'effect_hurt_006';

/** A monster: it hurts the heroes that it touches, takes hits, drops its things and goes back to the pool. Its parts walk and fire for it. */
export class enemy extends baseentity {
  /** The atlas of a monster that is a frame animation. */
  animAtlas = '';
  circleCollider!: Collider;
  enemyCfg!: RowOf<'gathermonster'>;
  enemyData!: EnemyData;
  /** Where the monster appeared, relative to the hero. */
  createPos: Point = { x: 0, y: 0 };
  readonly moveDir: Point = { x: 0, y: 0 };
  /** A boss's number in a team run. */
  flagID = 0;
  /** The group and cell under which collidersystem's grid has this monster. */
  groupFlag?: number;
  areaFlag = 0;

  protected body!: enemybody;
  protected img_di?: Node;
  private _status: number = WAIT;
  private _isWaitCreate = false;
  private _roleHurtTime = 0;
  private _recoverTime = 0;
  private _hurtWhiteTime = 0;
  private _isAtkAnimFinish = true;
  private _doAtkWarnTime = 0;

  override onLoad(): void {
    super.onLoad();
    this.initPart();
    this.circleCollider = this.get(Collider)!;
    this.body = new enemybody(this.node, clip => this.onAnimEvt(clip));
    if (this.animAtlas) this.loadResource(AssetType.SpriteAtlas, this.animAtlas, (_error, atlas) => atlas && this.body.takeFrames(atlas));
    this.img_di = this.createShadow();
    this.node.on('move', this.onMoved, this);
  }

  override onEnable(): void {
    super.onEnable();
    this.showShadow(!this._isWaitCreate);
  }

  override onDisable(): void {
    this.showShadow(false);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.img_di?.destroy();
    this.clearParts();
  }

  /** Sets the monster up for a new life. The later in the run, the stronger it is. */
  setData(row: RowOf<'gathermonster'>, data: EnemyData): void {
    this.enemyCfg = row;
    this.enemyData = data;
    this.reset();
    const { attrPart } = this;
    attrPart.resetAttr();
    attrPart.setBaseAttr(data.attr);
    for (const skill of data.skillList) this.skillPart.addSkill(skill);
    if (gathermanager.instance.battleType !== GATHER_BATTLE_TYPE.吞金兽) {
      const step = gathermanager.instance.fightTimeCfg;
      attrPart.baseAttr.ATTR_1 *= (step.monsyerHp || FULL) / FULL;
      attrPart.baseAttr.ATTR_2 *= (step.monsterAttack || FULL) / FULL;
      attrPart.baseAttr.ATTR_3 *= (step.monsterDef || FULL) / FULL;
    }
    attrPart.curHp = attrPart.hp;
    this.buffPart.trigBuffs(row.buffId, this);
    this.updateBossHp();
  }

  override reset(): void {
    super.reset();
    this.clearParts();
    this.circleCollider.enabled = true;
    this.isPauseAI = false;
    this._isAtkAnimFinish = true;
    this._hurtWhiteTime = this._doAtkWarnTime = this._recoverTime = this._roleHurtTime = 0;
    this.body.look.white = false;
    this._status = WAIT;
    this.status = RUN;
  }

  private clearParts(): void {
    this.buffPart.clear();
    this.skillPart.clear();
  }

  // ---- what and where it is ----

  override get rank(): number | undefined {
    return this.enemyCfg?.type;
  }
  override get centerWorldPos(): Point {
    return { x: this.node.x + this.circleCollider.offsetX, y: this.node.y + this.circleCollider.offsetY };
  }
  override get isCanFound(): boolean {
    return !this.isDead && !this._isWaitCreate;
  }

  /** Whether the monster still waits, unseen and idle, for the rest of its batch. */
  get isWaitCreate(): boolean {
    return this._isWaitCreate;
  }
  set isWaitCreate(isWaiting: boolean) {
    this._isWaitCreate = isWaiting;
    this.body.look.enabled = !isWaiting;
    this.showShadow(!isWaiting);
  }

  /** Ends the monster's wait: it stands at x, y and collides as one of `group`. */
  release({ x, y }: Point, group: number): void {
    this.circleCollider.group = group;
    this.node.setPosition(x, y);
    this.isWaitCreate = false;
    this.collidersystem.updateEnemyArea(this);
    this.fadeIn();
  }

  /** Fades the monster in if it appears within the player's view. */
  private fadeIn(): void {
    if (this.mapsystem.checkEntityOutViewBound(this)) return;
    this.node.opacity = 0;
    tween(this.node).to(SECONDS.fade, { opacity: 255 }).start();
  }

  protected createShadow(): Node | undefined {
    return this.enemysystem.createShadow(this);
  }

  private showShadow(isShown: boolean): void {
    if (this.img_di) this.img_di.active = isShown;
  }

  protected updateImgDiPos(): void {
    this.img_di?.setPosition(this.node.x, this.node.y);
  }

  private onMoved(): void {
    this.updateImgDiPos();
    this.collidersystem.updateEnemyArea(this);
  }

  // ---- a tick ----

  override onTimer(dt: number): void {
    if (this._isWaitCreate) return;
    super.onTimer(dt);
    if (this._hurtWhiteTime > 0) this.reel(dt);
    if (this.isDead) return;
    this._recoverTime = this._status === RUN && this.mapsystem.checkEntityOutViewBound(this) ? this._recoverTime + dt : 0;
    if (this._recoverTime > SECONDS.behind) this.resetPos();
    this._roleHurtTime -= dt;
    if (this._roleHurtTime <= 0 && this.circleCollider.touching.length) this.hurtHeroes();
    this.mapsystem.checkOutMapTouchBound(this.node);
    this.enemysystem.checkHuLanBound(this);
  }

  private reel(dt: number): void {
    this._hurtWhiteTime = Math.max(0, this._hurtWhiteTime - dt);
    if (this._hurtWhiteTime < SECONDS.reel - SECONDS.white) this.body.look.white = false;
    if (!this._hurtWhiteTime && this._status === HURT) this.status = RUN;
  }

  /** Brings back a monster that was left behind, from the direction in which it first came. */
  resetPos(): void {
    const hero = this.rolesystem.lead.node;
    this._recoverTime = 0;
    this.node.setPosition(hero.x + this.createPos.x, hero.y + this.createPos.y);
    this.fadeIn();
  }

  private hurtHeroes(): void {
    const heroes = this.circleCollider.touching.flatMap(other => (other.group === COLLIDER_TYPE.ROLE && other.get(baseentity)) || []);
    if (!heroes.length) return;
    this._roleHurtTime = SECONDS.betweenTouches;
    this.skillPart.checkColliderHurt(heroes);
  }

  // ---- its status ----

  get status(): number {
    return this._status;
  }
  /** Only reset() brings back one that is gone, and a hit doesn't break off an attack. */
  set status(status: number) {
    if (status === this._status || this._status === DIE || this._status === MISS) return;
    if (status !== HURT || this._status !== ATK) this._status = status;
    if (status === WAIT) this.body.loop(ENEMY_ANIM_DEF.WAIT);
    else if (status === RUN) this.body.loop(ENEMY_ANIM_DEF.RUN);
    else if (status === ATK) this.onAtk();
    else if (status === HURT) this.onHurt();
    else if (status === DIE) this.onDead();
    else this.onMiss();
  }

  protected turnToHero(): void {
    const hero = this.rolesystem.getNearestRole(this.node);
    if (!hero) return;
    this.angle = angleTo(this.centerWorldPos, hero.centerWorldPos);
    face(this.node, hero.node.x < this.node.x);
  }

  /** Starts an attack. The monster turns to the hero, since some blows go where it is heading, and stands until its pose and its attack clip are over. */
  override doAtk(warnMs: number): void {
    if (this.isDead) return;
    this.turnToHero();
    this._doAtkWarnTime = warnMs / 1000 + SECONDS.pose;
    this.status = ATK;
    const endPose = () => {
      this._doAtkWarnTime = 0;
      if (this._isAtkAnimFinish) this.status = WAIT;
    };
    stopTweensByTag(POSE_TAG, this.node);
    tween(this.node).delay(this._doAtkWarnTime).call(endPose).tag(POSE_TAG).start();
  }

  protected onAtk(): void {
    this._isAtkAnimFinish = false;
    if (this.body.has(ENEMY_ANIM_DEF.ATK)) this.body.play(ENEMY_ANIM_DEF.ATK);
    else this.endAtkAnim();
  }

  protected endAtkAnim(): void {
    this._isAtkAnimFinish = true;
    if (this._doAtkWarnTime) this.body.loop(ENEMY_ANIM_DEF.WAIT);
    else this.status = WAIT;
  }

  /** Called when a clip has finished. */
  protected onAnimEvt(clip: string): void {
    if (clip === ENEMY_ANIM_DEF.FAIL) this.showDeadEft();
    else if (clip === ENEMY_ANIM_DEF.ATK) this.endAtkAnim();
  }

  protected onHurt(): void {
    if (this._hurtWhiteTime > 0) return;
    this._hurtWhiteTime = SECONDS.reel;
    this.body.look.white = true;
  }

  override showDizziness(on: boolean): void {
    super.showDizziness(on);
    this.body.look.gray = on || this._isShowPetrified;
  }

  override showPetrified(on: boolean): void {
    super.showPetrified(on);
    this.body.look.gray = on || this._isShowDizziness;
  }

  // ---- its life ----

  override onDamage(info: DamageInfo): void {
    if (this.isDead) return;
    const damage = this.buffPart.checkBuffEffect(info);
    // a buff may have dealt the last blow
    if (this.isDead || info.specialTyp === gatherdefine.T_DODGE) return;
    const middle = this.centerWorldPos;
    this.eftsystem.flyLabel(info.specialTyp === gatherdefine.T_CRIT ? GATHER_LABEL_TYPE.CIRT : GATHER_LABEL_TYPE.HURT, String(damage), middle);
    if (info.atkerId === player.getRoleID()) gathermanager.instance.addStatistica(info.skill.skillID, damage);
    this.attrPart.changeHp(-damage);
    this.status = HURT;
    if (info.skill.hurt) this.eftsystem.createHurtEft(info.skill.hurt, middle);
    this.updateBossHp();
    this.checkDead(info.atkerId);
  }

  override addHp(amount: number, source?: baseentity): void {
    if (!this.takesEffects()) return;
    this.attrPart.changeHp(this.showEffect(amount));
    if (amount < 0) this.status = HURT;
    this.updateBossHp();
    this.checkDead(source?.roleID);
  }

  updateBossHp(): void {
    if (this.enemyData.isBoss) this.gatherview.updateBossHp(this.attrPart.curHp, this.attrPart.hp, this.enemyCfg.name);
  }

  /** Only a death that is found here counts as a kill and drops something. */
  checkDead(killerID = 0): boolean {
    if (this.enemyData.isBoss) this.teamsyncsystem.syncBossHp(this);
    if (this.attrPart.curHp > 0) return false;
    gathermanager.instance.addKillCount(killerID);
    this.itemsystem.createItem(this.enemyCfg, this.node);
    this.status = DIE;
    return true;
  }

  // ---- its end ----

  private leaveFight(): void {
    this.attrPart.curHp = 0;
    this.standStill();
    this.node.opacity = 255;
    this.circleCollider.enabled = false;
  }

  protected onDead(): void {
    this.leaveFight();
    if (this._isWaitCreate) {
      this.showDeadEft(); // nobody has seen it yet
      return;
    }
    if (this.enemyCfg.deathMusic) audiomanager.instance.playGatherEffect(`audio/monster/${this.enemyCfg.deathMusic}`);
    this.repel(this, 10 * wholeBetween(1, 9), 0.5);
    this.body.play(ENEMY_ANIM_DEF.FAIL);
    tween(this.node)
      .delay(SECONDS.longestDeath)
      .call(() => this.showDeadEft())
      .start();
    this.eftsystem.createDeadEft(this.node);
  }

  /** The monster gets away in a puff of smoke. */
  protected onMiss(): void {
    this.leaveFight();
    this.eftsystem.createHurtEft(SMOKE, this.node);
    this.showDeadEft();
  }

  /** Fades the monster out; this is the only way back to the pool. */
  protected showDeadEft(): void {
    this.standStill();
    this.showShadow(false);
    const leave = () => {
      this.clearParts();
      this.enemysystem.removeEnemy(this);
      if (this.enemyData.isBoss) this.teamsyncsystem.removeBoss(this);
      this.node.opacity = 255;
    };
    tween(this.node).to(SECONDS.fade, { opacity: 0 }).call(leave).start();
  }
}
