/*
 * Shows an attribute record as two titled blocks. SECTIONS fixes which attributes appear and in
 * what order; receive turns each type into a title and a value through clientdb and passes them to
 * an attrsection. The rows depend on SECTIONS alone, not on what the record holds.
 */
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, type TextName, text } from '../../foundation/clientdb';
import { AttrIDEnum as A, type attrdata, attrField } from '../../rules/attributes';
import type { hvlistview } from '../lists/hvlistview';
import { attrsection } from './attrsection';
import { fitToList } from './fittolist';

/**
 * attrsection puts two entries in a line, so the order matters: in the first section each value
 * stands beside its PER partner, such as HP and HPPER.
 */
const SECTIONS: readonly { title: TextName; types: readonly number[] }[] = [
  { title: 'baseAttributes', types: [A.HP, A.HPPER, A.ATK, A.ATKPER, A.DEF1, A.DEF1PER, A.DEF2, A.DEF2PER, A.SPEED, A.SPEEDPER] },
  { title: 'combatAttributes', types: [A.ADDHURT, A.SUBHURT, A.EXACT, A.DODGE, A.CRIT, A.UNCRIT, A.CRITHURT, A.CRITHURTSUB] },
];

/** All values of an attribute record, in two sections. */
export class addattrtip extends basetip {
  sv_attr!: Part<hvlistview>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override receive(record: attrdata): void {
    const db = clientdb.instance;
    this.sv_attr.show(SECTIONS, attrsection, (cell, { title, types }) => {
      const values = types.map(type => {
        // If attrField gives no field, or the record has no value there, 0 is shown, so no row
        // drops out.
        const field = attrField(type);
        return {
          type,
          title: `${db.getEffectTypeStr(type) ?? ''}${db.isPercentAttr(type) ? '%' : ''}`,
          value: db.getAttrChangeStr(type, (field && record[field]) || 0),
        };
      });
      cell.setData(text(title), values);
    });
    fitToList(this, this.sv_attr);
  }
}
