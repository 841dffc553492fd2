import { basecomponent } from '../../foundation/basecomponent';
import { replaceSpriteFrame } from '../../foundation/hvuitool';

/** Stars side by side, centred however many they are. See starRow in parts.ts. */
export class starrow extends basecomponent {
  /** Set by the layout: the distance from one star to the next. */
  step = 28;
  /** Set by the layout: stars that aren't reached yet are shown dark. */
  hasUnlit = false;

  show(count: number): void {
    const shown = Math.min(this.hasUnlit ? Number.POSITIVE_INFINITY : count, this.node.children.length);
    this.node.children.forEach((star, i) => {
      star.active = i < shown;
      if (this.hasUnlit) replaceSpriteFrame(star, i < count ? 'ui/common3/common3_1405' : 'ui/common3/common3_1409');
      star.x = this.step * (i - (shown - 1) / 2);
    });
  }
}
