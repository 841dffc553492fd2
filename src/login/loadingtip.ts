// The wait mask: shows that the game waits for an answer, and blocks all touches.
import type { Part, Skeleton, Sprite } from '../engine';
import { basetip } from '../foundation/basetip';
import { commondefine } from '../foundation/commondefine';

export class loadingtip extends basetip {
  imgBg!: Part<Sprite>;
  load!: Part<Skeleton>;
  load_1!: Part<Skeleton>;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.load_1.node.active = commondefine.IS_CHANGE_IMG;
    this.load.node.active = !commondefine.IS_CHANGE_IMG;
  }
}
