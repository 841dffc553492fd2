import { Collider } from '../../../engine';
import { ENTITY_TYPE } from '../gatherdefine';
import { ahead, angleTo, face } from '../geometry';
import { firebase } from './firebase';
import { chongzhuangprop } from './fireprop';
import { warn } from './firewarn';

/** The width of the warning of an owner who has no body to measure. */
const PLAIN_WIDTH = 50;

/** The launcher that makes its owner charge at an opponent. What hurts is the owner's touch. */
export class fire_chongzhuang extends firebase<chongzhuangprop> {
  /** The charge under way, from the firing until the owner has run its length. It waits while its warning is on the ground. */
  private charge?: { angle: number; left: number; isRunning: boolean; done(): void };

  protected newProp() {
    return new chongzhuangprop();
  }

  protected createBullet(group: chongzhuangprop, done: () => void): void {
    const { bindEntity: owner, lockEntity: target } = this;
    if (!target?.isValid || target.isDead) return;
    const from = owner.centerWorldPos;
    const charge = { angle: angleTo(from, target.placeIn(group.isAhead ? group.warnTime / 1000 : 0)), left: group.ramDis, isRunning: !group.isOpenWarn, done };
    this.charge = charge;
    owner.isPauseAI = true;
    if (!group.isOpenWarn) return;
    const size = { width: group.ramDis, height: this.bodyWidth };
    warn(group, owner.node, { size, angle: charge.angle, position: from }, () => (charge.isRunning = true));
  }

  private get bodyWidth(): number {
    const { type, node } = this.bindEntity;
    const body = type === ENTITY_TYPE.ANIM || type === ENTITY_TYPE.ITEM ? null : node.get(Collider);
    return body ? 2 * body.radius : PLAIN_WIDTH;
  }

  override onTimer(dt: number): void {
    super.onTimer(dt);
    const { charge, baseProp, bindEntity: owner } = this;
    if (!charge?.isRunning || !baseProp) return;
    const step = baseProp.ramSpeed * dt;
    const to = ahead(owner.node, charge.angle, step);
    face(owner.node, to.x < owner.node.x);
    owner.node.setPosition(to.x, to.y);
    charge.left -= step;
    if (charge.left > 0 && !owner.isRepel) return;
    this.stop();
    charge.done(); // not at the firing: the launcher would be gone before its last charge
  }

  private stop(): void {
    if (this.charge) this.bindEntity.isPauseAI = false;
    this.charge = undefined;
  }

  /** An owner who falls in the middle of a charge must walk again in his next life. */
  override detached(): void {
    this.stop();
  }
}
