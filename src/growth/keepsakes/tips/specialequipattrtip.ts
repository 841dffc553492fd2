import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import type { petdata } from '../../../heroes/petdata';
import { AttrIDEnum as A } from '../../../rules/attributes';
import type { attrlines } from '../../pieces/attrlines';
import { specialequipmanager } from '../specialequipmanager';

/** The combined defence attributes, which are listed as their two parts. */
const SPLIT: Readonly<Record<number, number[]>> = { [A.DEF]: [A.DEF1, A.DEF2], [A.DEFPER]: [A.DEF1PER, A.DEF2PER] };

/** All that a keepsake gives, grades and stars together. */
export class specialequipattrtip extends basetip {
  btn_close!: Part<Button>;
  attrs!: Part<attrlines>;

  override receive(hero: petdata): void {
    const keepsakes = specialequipmanager.instance;
    const effects = [...keepsakes.getGradeEffectData(hero), ...keepsakes.getStarEffectData(hero)];
    this.closeWith(this.btn_close);
    this.attrs.show(effects.length ? effects.flatMap(({ type, value }) => (SPLIT[type] ?? [type]).map(part => ({ type: part, value }))) : [text(400333)]);
  }
}
