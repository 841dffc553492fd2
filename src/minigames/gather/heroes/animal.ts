import { Collider, type Node, type Part, type Skeleton } from '../../../engine';
import { wholeBetween } from '../chance';
import { baseentity } from '../entities/baseentity';
import { ANIMAL_ANIM_DEF, ANIMAL_STATUS } from '../gatherdefine';
import { ahead, angleTo, distance, face, type Point } from '../geometry';
import type { role } from './role';

const { WAIT, FOLLOW, XUNLUO, DIE } = ANIMAL_STATUS;
/** A pet's distances from its hero: where it is put, beyond which it follows, and how far it strolls. */
const FAR = { side: 200, follow: 200, stroll: 150 };
/** Seconds before a pet follows, and before it strolls. */
const PATIENCE = { follow: 1, stroll: 5 };
const LEFT = 1;

/** A pet: it keeps near its hero, strolls while he stands, and fights with launchers of its own. Nothing hurts it. */
export class animal extends baseentity {
  skel!: Part<Skeleton>;
  /** The pet's hero; set before the pet starts. */
  bindEntity!: role;
  circleCollider!: Collider;

  private img_di!: Node;
  private _posIdx = LEFT;
  private _status: number = WAIT;
  private _waitTime = PATIENCE.follow;
  private _xunluoTime = 0;
  private _xunluoTargetPos: Point = { x: 0, y: 0 };
  /** The distance left of the current stroll. */
  private _xunluoDis = 0;

  override onLoad(): void {
    super.onLoad();
    this.initPart();
    this.circleCollider = this.get(Collider)!;
    this.img_di = this.enemysystem.createShadow(this);
    this.node.on('move', () => this.img_di.setPosition(this.node.x, this.node.y));
  }

  /** Binds the pet to a hero, whose present attributes it keeps for good. side: 1 is his left. */
  setData(hero: role, side: number): void {
    this.bindEntity = hero;
    this._posIdx = side;
    this.attrPart.setBaseAttr(hero.attrPart.baseAttr);
    this.resetPos();
    if (hero.isDead) this.status = DIE;
  }

  override onEnable(): void {
    super.onEnable();
    this.img_di.active = true;
  }

  override onDisable(): void {
    this.img_di.active = false;
  }

  override onDestroy(): void {
    super.onDestroy();
    this.img_di.destroy();
  }

  resetPos(): void {
    const { x, y } = this.bindEntity.node;
    this.node.setPosition(x + (this._posIdx === LEFT ? -FAR.side : FAR.side), y);
  }

  /** DIE: out of sight while its hero is dead. */
  get status(): number {
    return this._status;
  }
  set status(status: number) {
    if (status === this._status) return;
    this._status = status;
    if (status === DIE) this.node.active = false;
    else if (status === WAIT) this.skel.play(ANIMAL_ANIM_DEF.WAIT, true);
    else if (status === FOLLOW || status === XUNLUO) this.skel.play(ANIMAL_ANIM_DEF.RUN, true);
  }

  onRevive(): void {
    this.node.active = true;
    this.status = WAIT;
  }

  override onTimer(dt: number): void {
    if (this._status === DIE) return;
    super.onTimer(dt);
    this._waitTime -= dt;
    if (distance(this.node, this.bindEntity.node) > FAR.follow) this.follow(dt);
    else if (this._status === XUNLUO) this.stroll(dt);
    else this.rest(dt);
    this.collidersystem.updateAnimalPos(this, 0.1, 1);
  }

  private follow(dt: number): void {
    this._xunluoTime = 0;
    if (this._waitTime > 0) return;
    this.status = FOLLOW;
    this.walk(this.bindEntity.node, dt);
  }

  private rest(dt: number): void {
    this._waitTime = PATIENCE.follow;
    if (this._status !== WAIT) this.status = WAIT;
    else if ((this._xunluoTime += dt) > PATIENCE.stroll) this.setOut();
  }

  private setOut(): void {
    this._xunluoTime = 0;
    this._xunluoTargetPos = ahead(this.bindEntity.node, wholeBetween(0, 358), FAR.stroll);
    this._xunluoDis = distance(this.node, this._xunluoTargetPos);
    this.status = XUNLUO;
  }

  private stroll(dt: number): void {
    this.walk(this._xunluoTargetPos, dt);
    this._xunluoDis -= this.moveSpeed * dt;
    if (this._xunluoDis <= 0) this.status = WAIT;
  }

  private walk(to: Point, dt: number): void {
    this.angle = angleTo(this.node, to);
    face(this.node, this.node.x > to.x);
    const { x, y } = ahead(this.node, this.angle, this.moveSpeed * dt);
    this.node.setPosition(x, y);
  }
}
