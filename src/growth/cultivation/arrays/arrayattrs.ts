import { stopTweens } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, text } from '../../../foundation/clientdb';
import { uihelper } from '../../../foundation/uihelper';
import { type ByType, listed } from '../../../rules/effects';
import { labelOf } from '../../../widgets/icons/iconparts';
import { zhenfamanager } from './zhenfamanager';

/** What a Formation gives every hero. An amount that has risen since it was last shown counts up. */
export class arrayattrs extends basecomponent {
  private shown: { arrayID: number; values: ByType } | null = null;
  /** What each row says, so that an amount that is drawn again counts on. */
  private readonly said: string[] = [];

  /** Shows a Formation's attributes. next: the values to show beside them. */
  show(arrayID: number, next?: ByType): void {
    const db = clientdb.instance;
    const values = zhenfamanager.instance.getAttrByZhenFaID(arrayID).attr2;
    const before = this.shown?.arrayID === arrayID ? this.shown.values : {};
    this.shown = { arrayID, values };
    const effects = listed(values);
    this.node.children.forEach((row, i) => {
      row.active = i < effects.length;
      if (!row.active) return;
      const { type, value } = effects[i];
      const amount = labelOf(row, 'text_value');
      labelOf(row, 'text_name').text = text('formationWholeTeam') + db.getEffectTypeStr(type);
      const says = `${arrayID} ${type} ${value}`;
      if (says !== this.said[i]) {
        this.said[i] = says;
        stopTweens(amount.node);
        amount.text = db.getAttrChangeStr(type, value);
        if (value > before[type] && !db.isPercentAttr(type)) uihelper.instance.createLabelChangeAct(amount, before[type], value);
      }
      row.child('img_arrow')!.active = !!next;
      labelOf(row, 'text_next').text = next ? db.getAttrChangeStr(type, next[type] ?? 0) : '';
    });
  }
}
