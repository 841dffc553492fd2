import type { Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { c_icon } from '../icons/c_icon';
import { showDrop } from '../icons/rewardcell';
import type { hvlistview } from '../lists/hvlistview';

/** A row of a prize list: a range of ranks, and up to four reward tiles. */
export class prizerow extends basecomponent {
  text_ranks!: Part<Label>;
  lv_goods!: Part<hvlistview>;

  show(words: string, goods: readonly (readonly [id: number, count: number])[]): void {
    this.text_ranks.text = words;
    this.lv_goods.show(goods, c_icon, (icon, [objectID, objectCount]) => showDrop(icon, { objectID, objectCount }));
  }
}
