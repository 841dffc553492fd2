/*
 * Moves a bullet by a velocity that is added to its position every tick, until its life, a hit,
 * the edge of the view or its owner ends it. The start, homing, the way back and bounces off
 * colliders all set that velocity through one method, from an angle and a speed; only the edge of
 * the view changes it directly. Contacts arrive apart from the ticks and decide by flyModel
 * whether the bullet goes on.
 */
import type { Collider } from '../../../engine';
import { clamp } from '../../../rules/maths';
import { wholeBetween } from '../chance';
import type { baseentity } from '../entities/baseentity';
import { COLLIDER_TYPE, FULL } from '../gatherdefine';
import { angleTo, distance, type Point, RAD } from '../geometry';
import { FIND_TARGET_TYPE, FLY_CREATE_MODEL, FLY_MODEL, type feixingprop } from '../skills/fireprop';
import { bullet } from './bullet';

/** A returning bullet is caught within this distance of its owner. */
const CAUGHT = 50;
const ORIGIN: Point = { x: 0, y: 0 };

/** A bullet that flies. It may home in, bounce, pierce or come back. */
export class bullet_feixing extends bullet<feixingprop> {
  private speed = 0;
  private heading = 0;
  private readonly velocity: Point = { x: 0, y: 0 };
  private readonly next: Point = { x: 0, y: 0 };
  /** How much the turning speed has grown since the start. */
  private turnGrowth = 0;
  private flown = 0;
  private reboundsLeft = 0;
  private hitsLeft = 0;

  override initBullet(): void {
    super.initBullet();
    const { group } = this;
    const { bulletSpeed, reboundCount, pierceCount } = this.bindEntity.attrPart;
    if (group.isLockEntity) this.findTarget();
    this.speed = group.span * (1 + bulletSpeed / FULL);
    this.reboundsLeft = group.kickCount + reboundCount;
    this.hitsLeft = group.hitCount + pierceCount;
    // The order counts: the first angle may need the target found above, and aiming ahead divides
    // by the speed. The warning then needs the heading that is set here.
    this.fly(this.firstAngle(), this.speed);
    this.warnFirst(this.heading);
  }

  private firstAngle(): number {
    const { createModel, angles } = this.group;
    if (createModel === FLY_CREATE_MODEL.朝锁定目标发射) return this.lockEntity?.isValid ? angleTo(this.node, this.aim(this.lockEntity)) : 0;
    // Adding 360 keeps a small negative sum in range: an entry of -30 with the owner at 10 gives
    // 340. A missing entry counts as 0.
    if (createModel === FLY_CREATE_MODEL.角色朝向分布发射) return ((angles[this.index] ?? 0) + this.bindEntity.angle + 360) % 360;
    return wholeBetween(0, 359);
  }

  private aim(target: baseentity): Point {
    const { isAhead, isOpenWarn, warnTime } = this.group;
    // The flight time is reckoned to where the target is now, not to where it will be. At distance
    // 600 and speed 300 that is 2 seconds; a warnTime of 1000 makes it 3, as the bullet only sets
    // off after the warning.
    const flight = distance(this.node, target.centerWorldPos) / this.speed;
    return target.placeIn(isAhead ? flight + (isOpenWarn ? warnTime / 1000 : 0) : 0);
  }

  private fly(angle: number, speed: number): void {
    this.heading = angle;
    if (this.group.isSyncAngle) this.node.angle = angle;
    this.velocity.x = Math.cos(angle * RAD) * speed;
    this.velocity.y = Math.sin(angle * RAD) * speed;
  }

  /**
   * The base onTimer isn't called, so an entity that stays inside isn't hit again after hurtDelay;
   * a hit needs a new contact.
   */
  override onTimer(dt: number): void {
    const { maxDis, flyModel, recoveryFlyDis, isLockEntity } = this.group;
    // A bullet that has flown maxDis stands still but goes on ageing; a maxDis of 0 sets no limit.
    if (!this.age(dt) || (maxDis > 0 && this.flown >= maxDis)) return;
    const { node, next, velocity } = this;
    const isReturning = flyModel === FLY_MODEL.回收 && this.flown >= recoveryFlyDis;
    if (isReturning) this.turnHome();
    else if (isLockEntity) this.steer(dt);
    next.x = node.x + velocity.x * dt;
    next.y = node.y + velocity.y * dt;
    // On the way back the edges are ignored, so the owner can be reached outside the view. The
    // distance flown stops growing too, so the bullet keeps returning and can't run into maxDis.
    if (!isReturning) {
      this.meetBounds();
      this.flown += this.speed * dt;
    }
    // The way home or the edge of the view may have removed the bullet in this same tick.
    if (this.isValid) node.setPosition(next.x, next.y);
  }

  private turnHome(): void {
    const home = this.bindEntity.centerWorldPos;
    this.fly(angleTo(this.node, home), this.speed);
    if (distance(this.node, home) < CAUGHT) this.remove();
  }

  // ---- homing ----

  private findTarget(): void {
    const near = this.group.autofindtarget.findTargetType === FIND_TARGET_TYPE.离当前子弹最近 ? this : this.bindEntity;
    this.lockEntity = this.gathercontrol.getMinDisEntity(this.bindEntity, near.node);
    // A newly found target is chased at the plain turning speed again.
    this.turnGrowth = 0;
  }

  /** Turns towards the target the shorter way round; not at all when that lies straight behind. */
  private steer(dt: number): void {
    if (!this.lockEntity?.isValid || !this.lockEntity.isCanFound) this.findTarget();
    if (!this.lockEntity) return;
    // The result lies from -180 up to, but not including, 180. With a heading of 350 and the
    // target at 10, 200 - 180 gives 20, not -340.
    const off = ((angleTo(this.node, this.lockEntity.centerWorldPos) - this.heading + 540) % 360) - 180;
    if (off === 0) return;
    const { lockAngleSpeed, lockAngleSpeedAdd } = this.group.autofindtarget;
    // The turn is capped per tick: at a speed of 90 and a dt of 0.1 it is at most 9 degrees, so an
    // off of 20 takes a heading of 350 to 359.
    const most = off === -180 ? 0 : (lockAngleSpeed + this.turnGrowth) * dt;
    this.turnGrowth += lockAngleSpeedAdd * dt;
    this.fly((this.heading + clamp(off, -most, most) + 360) % 360, this.speed);
  }

  // ---- what it meets ----

  /** At the edge of the view the bullet bounces, one axis a tick, or is removed, or flies on. */
  private meetBounds(): void {
    const { isViewKick, isCanOutBound, isSyncAngle } = this.group;
    if (!isViewKick && isCanOutBound) return;
    const { next, velocity } = this;
    if (isViewKick) this.enemysystem.checkOutHuLanBound(next);
    const { left, right, bottom, top } = this.mapsystem.getViewValidBound();
    const isBeside = next.x < left || next.x > right;
    if (!isBeside && next.y >= bottom && next.y <= top) return;
    if (!isViewKick) {
      this.remove();
      return;
    }
    // inwards rather than reversed: the view moves, and may overtake a bullet that has turned already
    if (isBeside) {
      velocity.x = Math.abs(velocity.x) * (next.x < left ? 1 : -1);
      next.x = clamp(next.x, left, right);
    } else {
      velocity.y = Math.abs(velocity.y) * (next.y < bottom ? 1 : -1);
      next.y = clamp(next.y, bottom, top);
    }
    if (isSyncAngle) this.node.angle = this.heading = angleTo(ORIGIN, velocity);
  }

  override onContactBegin(self: Collider, other: Collider): void {
    const { isLockEntity, autofindtarget, isViewKick, flyModel } = this.group;
    // A bullet bound to its target passes through everything else, colliders of the HULAN group
    // included. Without a target it meets nothing.
    if (isLockEntity && autofindtarget.isLockEntityCollider && other.node !== this.lockEntity?.node) return;
    super.onContactBegin(self, other);
    if (other.group === COLLIDER_TYPE.HULAN) {
      if (isViewKick) this.bounceOff(other);
    } else if (flyModel === FLY_MODEL.命中销毁) this.remove();
    else if (flyModel === FLY_MODEL.回弹) {
      this.bounceOff(other);
      // The count is lowered before it is tested, so with 3 rebounds the third contact removes the
      // bullet, and with 0 or 1 the first does. The hits below are counted the same way.
      if (--this.reboundsLeft <= 0) this.remove();
    } else if (flyModel !== FLY_MODEL.回收 && --this.hitsLeft <= 0) this.remove();
  }

  private bounceOff({ node }: Collider): void {
    // The bullet flies straight away from the other node's position; the angle at which it came in
    // plays no part.
    this.fly(angleTo(node, this.node), this.group.span);
  }
}
