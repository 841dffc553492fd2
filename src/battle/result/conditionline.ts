import type { Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';

/** What a battle asked for. */
export interface condition {
  desc: string;
  isMet: boolean;
}

/** One thing that a battle asked for, with the mark that says whether it was so. */
export class conditionline extends basecomponent {
  img_mark!: Part<Sprite>;
  text_line!: Part<Label>;

  setData({ desc, isMet }: condition) {
    this.text_line.text = desc;
    this.img_mark.path = isMet ? 'ui/common3/common3_1405' : 'ui/common3/common3_1409';
  }
}
