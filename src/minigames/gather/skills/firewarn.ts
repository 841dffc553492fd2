import { type Node, type Part, type Sprite, stopTweens, tween } from '../../../engine';
import { gathercache } from '../gathercache';
import { gathercomponent, world } from '../gathercomponent';
import { BULLET_WARN_TYPE } from '../gatherdefine';
import type { Point } from '../geometry';
import type { baseprop } from './fireprop';

type Size = baseprop['warnSize'];

/** A shape on the ground that shows where a blow will land, and fills up until it does. */
export class firewarn extends gathercomponent {
  warnType: number = BULLET_WARN_TYPE.圆形;
  /** The outline and the filling. */
  node_1!: Part<Sprite>;
  node_2!: Part<Sprite>;
  private _bindNode?: Node;

  get bindNode(): Node | undefined {
    return this._bindNode;
  }
  /** Sets whose warning this is (the shape doesn't follow him) and empties it. A rectangle fills along its length, the others from their middle. */
  set bindNode(node: Node | undefined) {
    this._bindNode = node;
    stopTweens(this.node_2.node);
    this.node_2.node.setScale(0, this.warnType === BULLET_WARN_TYPE.方形 ? 1 : 0);
  }

  set size({ width, height }: Size) {
    this.node_1.node.setSize(width, height);
    this.node_2.node.setSize(width, height);
  }
  set angle(degrees: number) {
    this.node.angle = degrees;
  }
  set position({ x, y }: Point) {
    this.node.setPosition(x, y);
  }

  startWarn(seconds: number, done: () => void): void {
    tween(this.node_2.node)
      .to(seconds, { scaleX: 1, scaleY: 1 })
      .call(() => {
        done();
        gathercache.instance.recoverBulletWarn(this.node);
      })
      .start();
  }
}

/** Shows the warning of a group, and calls done when its time is over. */
export function warn({ warnType, warnTime }: baseprop, bindNode: Node, place: { size: Size; angle: number; position: Point }, done: () => void): void {
  const shape = world.eftsystem!.createBulletWarn(warnType).get(firewarn)!;
  Object.assign(shape, { bindNode }, place).startWarn(warnTime / 1000, done);
}
