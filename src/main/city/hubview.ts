/*
 * Collects the houses under node_buildList in onLoad, sends each tap through enter, which a
 * subclass may override, and from start on keeps the red points drawn.
 */
import type { Node, Part } from '../../engine';
import { baseview } from '../../foundation/baseview';
import { scenemanager } from '../../foundation/scenemanager';
import { hubhouse, showWaiting } from './hubhouse';

/** A painted map whose houses lead to other screens. */
export abstract class hubview extends baseview {
  node_buildList!: Part<Node>;

  protected houses: hubhouse[] = [];

  override onLoad(): void {
    super.onLoad();
    // Children without a hubhouse are dropped. The order stays, and showWaiting highlights the
    // first house that waits.
    this.houses = this.node_buildList.children.flatMap(node => node.get(hubhouse) ?? []);
    for (const house of this.houses) house.setData(() => this.enter(house.system));
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateRedPoint);
  }

  protected enter(system: number): void {
    scenemanager.instance.changeViewBySysID(system, {});
  }

  override updateRedPoint(): void {
    showWaiting(this.houses);
  }
}
