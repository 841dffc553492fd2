/*
 * Picks a spot once and keeps the bullet there until its life runs out. The place is set before
 * the warning starts, so the warning appears where the strike will be. Each tick first repeats the
 * hits on entities still inside, through the base class, and then counts the life down.
 */
import { Skeleton } from '../../../engine';
import { anyOf, wholeBetween } from '../chance';
import type { Point } from '../geometry';
import { DINGDIAN_CREATE_TYPE, type dingdianprop } from '../skills/fireprop';
import { bullet } from './bullet';

/** A bullet that strikes one place and stays there. */
export class bullet_dingdian extends bullet<dingdianprop> {
  override initBullet(): void {
    super.initBullet();
    if (!this.get(Skeleton)) {
      this.remove();
      return;
    }
    const { x, y } = this.choosePlace();
    this.node.setPosition(x, y);
    this.warnFirst(this.node.angle);
  }

  /** Where the bullet strikes: beside the owner, on an opponent, or else anywhere in view. */
  private choosePlace(): Point {
    const { createType, createPosList, isCheckTriggerDis, triggerDis, isAhead, warnTime } = this.group;
    if (createType === DINGDIAN_CREATE_TYPE.固定坐标) {
      // An index past the end of the list gives no offset, so the bullet lands on the owner's
      // position.
      const { x = 0, y = 0 } = createPosList[this.index] ?? {};
      return { x: this.bindEntity.node.x + x, y: this.bindEntity.node.y + y };
    }
    const near = isCheckTriggerDis ? this.bulletsystem.getEnmityListByDis(this, triggerDis) : [];
    // With isAhead and a warnTime of 1500, the target's place is asked for 1.5 seconds ahead.
    if (near.length) return anyOf(near).placeIn(isAhead ? warnTime / 1000 : 0);
    const { left, right, bottom, top } = this.mapsystem.getViewValidBound();
    return { x: wholeBetween(left, right - 1), y: wholeBetween(bottom, top - 1) };
  }

  override onTimer(dt: number): void {
    super.onTimer(dt);
    this.age(dt);
  }
}
