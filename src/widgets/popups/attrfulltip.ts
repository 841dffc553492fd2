import type { Button, Label, Part, Sprite } from '../../engine';
import type { iconrecord } from '../../foundation/basedata';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { inFull, inPercent } from '../../foundation/numbers';
import { uihelper } from '../../foundation/uihelper';
import { AttrIDEnum as A, type attrdata } from '../../rules/attributes';
import type { hvlistview } from '../lists/hvlistview';
import { attrsection } from './attrsection';
import { fitToList } from './fittolist';

const CRIT = 15000;
type Line = readonly [type: number, title: number, value: (attributes: attrdata) => string];
const BASE: readonly Line[] = [
  [A.HP, 203709, a => inFull(a._hp)],
  [A.ATK, 203710, a => inFull(a._atk)],
  [A.DEF1, 203711, a => inFull(a._def1)],
  [A.DEF2, 203712, a => inFull(a._def2)],
  [A.SPEED, 203713, a => inFull(a._speed)],
];
const FIGHT: readonly Line[] = [
  [A.ADDHURT, 203714, a => inPercent(a._addhurt)],
  [A.SUBHURT, 203715, a => inPercent(a._subhurt)],
  [A.EXACT, 203716, a => inPercent(a._exact)],
  [A.DODGE, 203717, a => inPercent(a._dodge)],
  [A.CRIT, 203718, a => inPercent(a._crit)],
  [A.UNCRIT, 203719, a => inPercent(a._uncrit)],
  [A.CRITHURT, 203720, a => inPercent(CRIT + (a._critHurt ?? 0))],
];

/** The summed attributes of a hero. */
export class attrfulltip extends basetip {
  img_style!: Part<Sprite>;
  text_hurt!: Part<Label>;
  sv_attr!: Part<hvlistview>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.closeWith(this.btn_close);
  }

  override receive(hero: iconrecord & { getSumAttr(): attrdata }): void {
    const word = (id: number) => text(id);
    const { deviation, petJob } = hero.getBase();
    const attributes = hero.getSumAttr();
    replaceSpriteFrame(this.img_style.node, uihelper.instance.getPetDeviationRes(deviation));
    this.text_hurt.text = `${word(203723)}${petJob ?? ''}`;
    const sections = [
      { title: 204155, lines: BASE },
      { title: 204156, lines: FIGHT },
    ];
    this.sv_attr.show(sections, attrsection, (cell, { title, lines }) =>
      cell.setData(
        word(title),
        lines.map(([type, name, value]) => ({ type, title: word(name), value: value(attributes) })),
      ),
    );
    fitToList(this, this.sv_attr);
  }
}
