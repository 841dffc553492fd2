/*
 * Holds a bullet at a fixed offset from where it was launched or, with isFollow, from its owner's
 * centre. The angle has to be set first, because the offset is worked out from it, once. Later
 * ticks may turn the node, but the offset keeps its first direction.
 */
import { Skeleton } from '../../../engine';
import { ahead, type Point } from '../geometry';
import { ANGLE_SYNC_TYPE, type yuandiprop } from '../skills/fireprop';
import { bullet } from './bullet';

/** A bullet in place: a flash or a ring at its owner. */
export class bullet_yuandi extends bullet<yuandiprop> {
  /** The offset from the owner; it doesn't turn with him. */
  private offset: Point = { x: 0, y: 0 };

  override initBullet(): void {
    super.initBullet();
    const { node, group } = this;
    if (!this.get(Skeleton)) {
      this.remove();
      return;
    }
    node.angle = this.bulletAngle;
    if (group.distance > 0) this.offset = ahead(this.offset, node.angle, group.distance);
    this.placeAt(node);
    this.warnFirst(node.angle);
  }

  override onTimer(dt: number): void {
    super.onTimer(dt);
    if (!this.age(dt)) return;
    if (this.group.isFollowAngle) this.node.angle = this.bulletAngle;
    if (this.group.isFollow) this.placeAt(this.bindEntity.centerWorldPos);
  }

  private placeAt({ x, y }: Point): void {
    this.node.setPosition(x + this.offset.x, y + this.offset.y);
  }

  private get bulletAngle(): number {
    const { angles, angleSyncType } = this.group;
    const angle = angles[this.index] ?? 0;
    if (angleSyncType === ANGLE_SYNC_TYPE.同步朝向) return angle + this.bindEntity.angle;
    if (angleSyncType !== ANGLE_SYNC_TYPE.同步朝面 || this.bindEntity.orient > 0) return angle;
    // Facing the other way mirrors the angle left to right: 30 becomes 150 and 200 becomes 340.
    // Taking it from 540 beyond 180 keeps the result from going negative.
    return (angle >= 0 && angle <= 180 ? 180 : 540) - angle;
  }
}
