import { type Part, stopTweens, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { getRandomNum } from '../../foundation/dice';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { GoodsList } from '../../widgets/icons/goods';
import { showDrop } from '../../widgets/icons/rewardcell';
import { sparkle } from '../fair/sparkle';

const FADE = 0.8;
const BOB = 12;

/** A prize that floats beside the jar for a while, fades, and comes back as another of its group. */
export class floatingprize extends basecomponent {
  icon!: Part<c_icon>;

  private prizes: GoodsList = [];

  /** Starts floating with the prize at `first`. isModest: later prizes come from the smaller half only. */
  show(prizes: GoodsList, first: number, isModest: boolean): void {
    const isNew = !this.prizes.length;
    this.prizes = prizes;
    if (isNew && prizes.length) this.float(prizes[first] ? first : 0, isModest);
  }

  private float(index: number, isModest: boolean): void {
    const { length } = this.prizes;
    const half = Math.floor(length / 2);
    const [objectID, objectCount] = this.prizes[Math.min(index, length - 1)];
    const { node } = this.icon;
    showDrop(this.icon, { objectID, objectCount });
    this.icon.enableIconClick();
    stopTweens(node);
    node.opacity = 0;
    tween(node)
      .to(FADE, { opacity: 255 })
      .repeat(2, tween(node).to(1, { y: BOB }, { easing: 'sineInOut' }).to(1, { y: 0 }, { easing: 'sineInOut' }))
      .call(() => this.icon.setNoClicking())
      .to(FADE, { opacity: 0 })
      .call(() => sparkle(this.node, 'eft_ui_112', 0.5))
      .delay(1)
      .call(() => this.float(isModest ? getRandomNum(1, half + 1) : getRandomNum(half, length), isModest))
      .start();
  }
}
