/*
 * Shows a hero's style, role and summed attributes. The tables BASE and FIGHT say which rows
 * appear, under which name and how each value is written. receive takes the sum from the hero
 * once, runs the function of every row on it, and passes the finished strings to one attrsection
 * for each table.
 */
import type { Button, Label, Part, Sprite } from '../../engine';
import type { iconrecord } from '../../foundation/basedata';
import { basetip } from '../../foundation/basetip';
import { type TextName, text } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { inFull, inPercent } from '../../foundation/numbers';
import { uihelper } from '../../foundation/uihelper';
import { AttrIDEnum as A, type attrdata } from '../../rules/attributes';
import type { hvlistview } from '../lists/hvlistview';
import { attrsection } from './attrsection';
import { fitToList } from './fittolist';

/**
 * The base of critical damage, to which the hero's own _critHurt is added before formatting: 500
 * is shown as inPercent(15500), and a missing value as inPercent(15000).
 */
const CRIT = 15000;
/**
 * One row: the type picks the icon in attrsection, the title names the text, and the function
 * reads and formats the value. A new row needs only an entry in a table.
 */
type Line = readonly [type: number, title: TextName, value: (attributes: attrdata) => string];
/**
 * Plain amounts, written with inFull; the rows appear in this order, two in a line.
 */
const BASE: readonly Line[] = [
  [A.HP, 'hp', a => inFull(a._hp)],
  [A.ATK, 'attack', a => inFull(a._atk)],
  [A.DEF1, 'outerDefence', a => inFull(a._def1)],
  [A.DEF2, 'innerDefence', a => inFull(a._def2)],
  [A.SPEED, 'speed', a => inFull(a._speed)],
];
/**
 * Rates, written with inPercent. Seven entries leave the last line half filled.
 */
const FIGHT: readonly Line[] = [
  [A.ADDHURT, 'damageBonus', a => inPercent(a._addhurt)],
  [A.SUBHURT, 'damageResist', a => inPercent(a._subhurt)],
  [A.EXACT, 'accuracy', a => inPercent(a._exact)],
  [A.DODGE, 'dodge', a => inPercent(a._dodge)],
  [A.CRIT, 'crit', a => inPercent(a._crit)],
  [A.UNCRIT, 'critResist', a => inPercent(a._uncrit)],
  [A.CRITHURT, 'critDamage', a => inPercent(CRIT + (a._critHurt ?? 0))],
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
    const { deviation, petJob } = hero.getBase();
    const attributes = hero.getSumAttr();
    replaceSpriteFrame(this.img_style.node, uihelper.instance.getPetDeviationRes(deviation));
    // Without a petJob only the label remains, not the word "undefined".
    this.text_hurt.text = `${text('heroRole')}${petJob ?? ''}`;
    const sections = [
      { title: 'baseAttributes', lines: BASE },
      { title: 'combatAttributes', lines: FIGHT },
    ] as const;
    this.sv_attr.show(sections, attrsection, (cell, { title, lines }) =>
      cell.setData(
        text(title),
        lines.map(([type, name, value]) => ({ type, title: text(name), value: value(attributes) })),
      ),
    );
    // Comes after show, so that the list already has its sections when the pop-up is fitted to it.
    fitToList(this, this.sv_attr);
  }
}
