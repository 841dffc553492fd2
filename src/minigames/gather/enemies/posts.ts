// Posts: monsters that only stand in the way. They never get any life, so nobody aims at them and nothing hurts them.
import type { Node } from '../../../engine';
import { enemy } from './enemy';

/** A post of the fence. */
export class enemy_hulan extends enemy {
  override repel(): void {}

  protected override updateImgDiPos(): void {
    this.img_di?.setPosition(this.node.x, this.node.y + 10);
  }

  protected override onDead(): void {
    this.node.destroy();
  }
}

/** A post without a shadow. */
export class enemy_guanzi extends enemy_hulan {
  protected override createShadow(): Node | undefined {
    return undefined;
  }
}
