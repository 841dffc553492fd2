import { type Label, type Part, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { dropentry } from '../../foundation/tipsmanager';
import type { c_icon } from './c_icon';

/** A reward with its name, in every list of rewards. */
export class rewardcell extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;

  private hasAppeared = false;

  setData(objectID: number, count?: number): void {
    const record = this.icon.setItemId(objectID);
    this.icon.setCount(count);
    this.text_name.text = record?.getBase()?.name ?? '';
  }

  /** Pops the cell up, but only once: a cell that a list reuses is just there. */
  appear(delay: number): void {
    if (this.hasAppeared) return;
    this.hasAppeared = true;
    const { scale } = this.node;
    this.node.setScale(0.01);
    tween(this.node).delay(delay).to(0.3, { scale }, { easing: 'backOut' }).start();
  }
}

/** Fills a rewardcell with a reward from the server; for a list's show(). */
export const showReward = (cell: rewardcell, { objectID, objectCount }: dropentry): void => cell.setData(objectID, objectCount);
/** Fills a bare icon with a reward from the server; for a list's show(). */
export const showDrop = (icon: c_icon, { objectID, objectCount }: dropentry): void => {
  icon.setItemId(objectID);
  icon.setCount(objectCount);
};
