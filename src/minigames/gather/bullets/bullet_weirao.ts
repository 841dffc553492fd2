/*
 * Sets a bullet's position anew each tick from a centre, an angle and a radius, so nothing else
 * that moves the node lasts. The radius starts at 0 and, once it has opened, changes by
 * distanceAdd per second.
 */
import { type Point, RAD } from '../geometry';
import type { weiruprop } from '../skills/fireprop';
import { bullet } from './bullet';

/** Seconds in which a bullet swings out to its radius. */
const OPENING_SECONDS = 1 / 3;

/** A bullet that circles its owner, or the place where he stood. */
export class bullet_weirao extends bullet<weiruprop> {
  private centre!: Point;
  private radius = 0;
  private orbitAngle = 0;

  override initBullet(): void {
    super.initBullet();
    this.orbitAngle = this.group.angles[this.index] ?? 0;
    // A copy, so that the centre stays put even if the owner's own point changes later.
    this.centre = { ...this.bindEntity.centerWorldPos };
  }

  override onTimer(dt: number): void {
    if (!this.age(dt)) return;
    const { distance, distanceAdd, angleSpeed, angleSpeedAdd, angleSpeedMax, isSyncAngle, isFollow } = this.group;
    // With a distance of 120 and a dt of 0.05 the radius grows by 18.
    if (this.radius < distance) this.radius = Math.min(distance, this.radius + (distance * dt) / OPENING_SECONDS);
    else this.radius += distanceAdd * dt;
    this.orbitAngle += Math.min(angleSpeed + angleSpeedAdd * dt, angleSpeedMax) * dt;
    if (isSyncAngle) this.node.angle = this.orbitAngle;
    const { x, y } = isFollow ? this.bindEntity.centerWorldPos : this.centre;
    this.node.setPosition(x + Math.cos(this.orbitAngle * RAD) * this.radius, y + Math.sin(this.orbitAngle * RAD) * this.radius);
  }
}
