import { type Node, type Part, type Skeleton, type Sprite, tween } from '../../../engine';
import type { RowOf } from '../../../foundation/clientdb';
import { animationOf } from '../../../widgets/effects';
import { baseentity } from '../entities/baseentity';
import { angleTo, distance, towardsEdge } from '../geometry';
import type { role } from '../heroes/role';

const RADIUS = 30;
const HOP = 40;

/** Something that a monster has dropped. It lies there until it is in a hero's reach. */
export class battleitem extends baseentity {
  /** A glow below the rare ones. */
  node_spine!: Part<Skeleton>;
  img_item!: Part<Sprite>;
  private row!: RowOf<'gatherfightitem'>;
  private _bindRole?: role;
  private _delayTime = 0;
  private _arrow?: Node;

  get itemData(): RowOf<'gatherfightitem'> {
    return this.row;
  }
  set itemData(row: RowOf<'gatherfightitem'>) {
    this.row = row;
    this._bindRole = undefined;
    this.node.scale = 1;
    this.img_item.frame = this.itemsystem.itemAtlas?.frames[row.code1] ?? null;
    this.node_spine.node.active = !!row.code2;
    if (row.code2) this.node_spine.path = animationOf(row.code2);
  }

  /** Gives the pickup to this hero, wherever he is, after `delay` seconds. */
  isFollowRole(hero: role, delay = 0): void {
    this._bindRole = hero;
    this._delayTime = delay;
  }

  setTianShuArrow(arrow: Node): void {
    this._arrow = arrow;
  }

  override onTimer(dt: number): void {
    if (this._delayTime > 0) {
      this._delayTime -= dt;
      return;
    }
    const hero = this._bindRole ?? this.rolesystem.roleList.find(one => !one.isDead && distance(one.centerWorldPos, this.node) <= one.pickingRegion + RADIUS);
    this.node.active = !!hero || !this.mapsystem.checkEntityOutViewBound(this);
    if (hero) this.collect(hero);
    else this.updataArrowDir();
  }

  private collect(hero: role): void {
    if (this._arrow) this.itemsystem.releaseArrow(this._arrow);
    this._arrow = undefined;
    this.rolesystem.pickUpItem(this.row, hero);
    this.itemsystem.removeItem(this, hero);
  }

  /** Lets a pickup that has already taken effect hop up and fly to the hero, so that the player sees what it was. It flies below all entities, to hide none. */
  flyTo(hero: role, done: () => void): void {
    const { x, y } = this.node;
    this.gathercontrol.addNodeToBtmEft(this.node);
    const follow = (node: Node, ratio: number) => {
      const goal = hero.centerWorldPos;
      node.setPosition(x + (goal.x - x) * ratio ** 2, y + HOP + (goal.y - y - HOP) * ratio ** 2);
    };
    tween(this.node)
      .by(0.25, { y: HOP }, { easing: 'backOut' })
      .delay(this.row.code2 ? 0.4 : 0.1)
      .to(0.45, { scale: 0.6 }, { onUpdate: follow })
      .call(done)
      .start();
  }

  /** The book's pointer stands at the edge of the screen while the book is out of sight. */
  updataArrowDir(): void {
    const arrow = this._arrow;
    if (!arrow) return;
    arrow.active = !this.node.active;
    const hero = this.rolesystem.getMyRole()!.node;
    const { x, y } = towardsEdge(hero, this.node, 320, 580);
    arrow.setPosition(x, y);
    arrow.angle = angleTo(hero, this.node) - 90;
  }
}
