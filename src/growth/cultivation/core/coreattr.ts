/*
 * Fills one attribute row from an effect. The type alone picks the icon and the name; type and
 * value together give the change text.
 */
import type { Label, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb } from '../../../foundation/clientdb';
import { uihelper } from '../../../foundation/uihelper';
import type { Effect } from '../../../rules/effects';

/** One attribute in the list of what a Core gives. */
export class coreattr extends basecomponent {
  img_icon!: Part<Sprite>;
  text_name!: Part<Label>;
  text_value!: Part<Label>;

  show({ type, value }: Effect): void {
    const db = clientdb.instance;
    this.img_icon.path = uihelper.instance.getPetAttrImg(type);
    // A percent type gets its sign here, behind the name.
    this.text_name.text = `${db.getEffectTypeStr(type)}${db.isPercentAttr(type) ? '%' : ''}`;
    this.text_value.text = db.getAttrChangeStr(type, value);
  }
}
