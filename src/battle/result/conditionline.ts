import type { Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';

/** A condition of a battle, and whether it was met. */
export interface BattleCondition {
  desc: string;
  isMet: boolean;
}

/** A line of the result: one condition of the battle, with a mark that says whether it was met. */
export class conditionline extends basecomponent {
  img_mark!: Part<Sprite>;
  text_line!: Part<Label>;

  setData({ desc, isMet }: BattleCondition) {
    this.text_line.text = desc;
    this.img_mark.path = isMet ? 'ui/common3/common3_1405' : 'ui/common3/common3_1409';
  }
}
