// The four launchers that make bullets. They differ in the kind of bullet, and in when each one of a firing comes.
import type { Node } from '../../../engine';
import { Skeleton } from '../../../engine';
import type { bullet } from '../bullets/bullet';
import { bullet_dingdian } from '../bullets/bullet_dingdian';
import { bullet_feixing } from '../bullets/bullet_feixing';
import { bullet_weirao } from '../bullets/bullet_weirao';
import { bullet_yuandi } from '../bullets/bullet_yuandi';
import { firebase } from './firebase';
import { type bulletprop, dingdianprop, feixingprop, weiruprop, yuandiprop } from './fireprop';

abstract class firevolley<P extends bulletprop> extends firebase<P> {
  /** Milliseconds from the firing to the bullet of that index. */
  protected abstract delayOf(group: P, index: number): number;
  /** Makes a bullet of a template's copy. */
  protected abstract arm(copy: Node): bullet<P>;

  protected createBullet(group: P, done: () => void): void {
    const count = group.count + this.bindEntity.attrPart.fireCount;
    let left = count;
    for (let index = 0; index < count; index++) {
      const shoot = () => {
        this.shoot(group, index);
        if (--left === 0) done();
      };
      const delay = this.delayOf(group, index);
      if (delay > 0) this.scheduleOnce(shoot, delay / 1000);
      else shoot();
    }
  }

  private shoot(group: P, index: number): void {
    const template = this.isValid && this.node.child(group.node_bullet);
    if (template) this.bulletsystem.addBullet(this.arm(template.clone()), this.bindEntity, this.lockEntity, this.skillData, group, this, index);
  }
}

/** The launcher of bullets that stay in place at their owner. */
export class fire_yuandi extends firevolley<yuandiprop> {
  protected newProp() {
    return new yuandiprop();
  }
  protected delayOf({ intervals }: yuandiprop, index: number) {
    return intervals[index] ?? 0;
  }
  /** The template's own figure is switched off: only its children are seen. */
  protected arm(copy: Node) {
    const figure = copy.get(Skeleton);
    if (figure) figure.enabled = false;
    return copy.add(bullet_yuandi);
  }
}

/** The launcher of flying bullets. */
export class fire_feixing extends firevolley<feixingprop> {
  protected newProp() {
    return new feixingprop();
  }
  protected delayOf({ interval }: feixingprop, index: number) {
    return index * interval;
  }
  protected arm(copy: Node) {
    return copy.add(bullet_feixing);
  }
}

/** The launcher of bullets that orbit their owner. */
export class fire_weirao extends firevolley<weiruprop> {
  protected newProp() {
    return new weiruprop();
  }
  protected delayOf() {
    return 0;
  }
  protected arm(copy: Node) {
    return copy.add(bullet_weirao);
  }
}

/** The launcher of bullets that strike a fixed point. */
export class fire_dingdian extends firevolley<dingdianprop> {
  protected newProp() {
    return new dingdianprop();
  }
  protected delayOf({ interval }: dingdianprop, index: number) {
    return index * interval;
  }
  protected arm(copy: Node) {
    return copy.add(bullet_dingdian);
  }
}
