import { stopTweens, tween } from '../../../engine';
import { buffpart } from '../buffs/buffpart';
import { gathercomponent } from '../gathercomponent';
import { type DamageInfo, ENTITY_TYPE, FULL, GATHER_LABEL_TYPE } from '../gatherdefine';
import { ahead, type Point } from '../geometry';
import { skillpart2 } from '../skills/skillpart2';
import { attrpart2 } from './attrpart2';
import type { basepart } from './basepart';

/** A part that walks its entity. An entity holds one of each name. */
export type AIPart = basepart & { readonly name: string };

/** Base of all that stands on the map: heroes, pets, monsters, pickups. The place of its node is where its feet are. */
export class baseentity extends gathercomponent {
  entity_size = { width: 0, height: 0 };
  entityType: number = ENTITY_TYPE.ROLE;
  /** The entity's heading, in degrees. */
  angle = 0;
  /** True while something else moves the entity, such as a launcher that makes it charge. */
  isPauseAI = false;
  /** The parts for attributes, buffs and skills; a pickup has none of them. */
  attrPart!: attrpart2;
  skillPart!: skillpart2;
  buffPart!: buffpart;
  protected _isRepel = false;
  protected _isShowDizziness = false;
  protected _isShowPetrified = false;
  private _aiPartList: AIPart[] = [];

  // ---- what it is ----

  get type(): number {
    return this.entityType;
  }
  get size(): Readonly<{ width: number; height: number }> {
    return this.entity_size;
  }
  /** The player behind a hero; 0 for everybody else. */
  get roleID(): number {
    return 0;
  }
  /** A hero's EQUIP_WEAPON_TYPE. */
  get weaponType(): number | undefined {
    return undefined;
  }
  /** A monster's ENEMY_TYPE. */
  get rank(): number | undefined {
    return undefined;
  }
  get isDead(): boolean {
    return !this.attrPart || this.attrPart.curHp === 0;
  }
  /** May others aim at it? */
  get isCanFound(): boolean {
    return !this.isDead;
  }

  /** The entities that this one may aim at. */
  getFoundList(): readonly baseentity[] {
    if (this.type === ENTITY_TYPE.ROLE || this.type === ENTITY_TYPE.ANIM) return this.enemysystem.enemyList;
    return this.type === ENTITY_TYPE.ENEMY || this.type === ENTITY_TYPE.BOSS ? this.rolesystem.roleList : [];
  }

  // ---- where it is ----

  /** The middle of the body, seen from its feet. */
  get centerPos(): Point {
    return { x: 0, y: this.size.height / 2 };
  }
  /** The middle of the body on the map. */
  get centerWorldPos(): Point {
    return { x: this.node.x, y: this.node.y + this.size.height / 2 };
  }
  /** Where the middle of the body will be so many seconds from now, if the entity goes on as it does. */
  placeIn(_seconds: number): Point {
    return this.centerWorldPos;
  }
  /** −1 while the entity looks to the left, else 1. */
  get orient(): number {
    return this.node.scaleX < 0 ? -1 : 1;
  }
  get moveSpeed(): number {
    return this.attrPart.moveSpeed;
  }
  get isRepel(): boolean {
    return this._isRepel;
  }

  /** Knocks the entity back, against its own heading. */
  repel(attacker: baseentity, distance: number, seconds: number): void {
    const far = distance * (1 + attacker.attrPart.repel / FULL);
    if (far > 0) this.doRepel(ahead(this.node, this.angle + 180, far), seconds);
  }

  doRepel({ x, y }: Point, seconds: number): void {
    if (this._isRepel) return;
    this._isRepel = true;
    tween(this.node)
      .to(seconds, { x, y }, { easing: 'circOut' })
      .call(() => (this._isRepel = false))
      .start();
  }

  /** Ends whatever moves its node, a knock-back too. */
  protected standStill(): void {
    stopTweens(this.node);
    this._isRepel = false;
  }

  // ---- its parts ----

  initPart(): void {
    this.attrPart = this.bind(this.node.add(attrpart2));
    this.skillPart = this.bind(this.node.add(skillpart2));
    this.buffPart = this.bind(this.node.add(buffpart));
  }

  private bind<P extends basepart>(part: P): P {
    part.bindEntity = this;
    return part;
  }

  /** Adds a way of walking; returns undefined if the entity has one of that name already. */
  addAIPart<P extends AIPart>(part: P): P | undefined {
    if (this._aiPartList.some(held => held.name === part.name)) return undefined;
    this._aiPartList.push(part);
    return this.bind(part);
  }

  removeAIPart(name: string): void {
    for (const part of this._aiPartList) if (part.name === name) part.destroy();
    this._aiPartList = this._aiPartList.filter(part => part.name !== name);
  }

  clearAIPart(): void {
    for (const part of this._aiPartList.splice(0).reverse()) part.destroy();
  }

  override onTimer(dt: number): void {
    if (this.isDead) return;
    this.attrPart.onTimer(dt);
    this.skillPart.onTimer(dt);
    this.buffPart.onTimer(dt);
    if (!this.isPauseAI) for (const part of this._aiPartList) part.onTimer(dt);
  }

  // ---- what happens to it ----

  reset(): void {
    this.standStill();
    if (this.attrPart) this.attrPart.curHp = this.attrPart.hp;
    this.showDizziness(false);
    this.showPetrified(false);
  }

  onDamage(_info: DamageInfo): void {}

  /** Heals; a negative amount hurts. */
  addHp(_amount: number, _source?: baseentity): void {}

  /** Whether effects may change the entity's life: not when it is dead, nor at full life. */
  protected takesEffects(): boolean {
    if (this.isDead) return false;
    this.attrPart.changeHp(0);
    return this.attrPart.curHp < this.attrPart.hp;
  }

  /** Shows the amount that an effect heals or hurts, and returns it as a whole number. */
  protected showEffect(amount: number): number {
    const whole = Math.floor(amount);
    this.eftsystem.flyLabel(whole > 0 ? GATHER_LABEL_TYPE.CURE : GATHER_LABEL_TYPE.HURT, String(Math.abs(whole)), this.node);
    return whole;
  }

  /** Called when one of the entity's launchers fires, after a warning of `warnMs` milliseconds. */
  doAtk(_warnMs: number): void {}

  showDizziness(on: boolean): void {
    this._isShowDizziness = on;
  }

  showPetrified(on: boolean): void {
    this._isShowPetrified = on;
  }
}
