import { Button, Label, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { uihelper } from '../../../foundation/uihelper';
import { constants } from '../../../rules/constants';

/** The room for the Ingot icon, which stands before the price; the two are centred together. */
const INGOT = 34;

/** A button with its price in Ingots below its words. See pricedButton() in parts.ts. */
export class pricedbutton extends basecomponent {
  get button(): Button {
    return this.get(Button)!;
  }

  /** A price of 0 shows as free; a string is shown in the price's place and says what is missing. badge: a picture on the button's corner. */
  show(caption: string, price: number | string, badge = ''): void {
    const [ingot, line] = [this.node.child('img_cost')!, this.node.child('text_cost')!];
    const label = line.get(Label)!;
    this.button.text = caption;
    this.node.child('img_type')!.get(Sprite)!.path = badge;
    label.text = typeof price === 'string' ? price : price ? intToString(price) : text('priceFree');
    ingot.active = typeof price === 'number' && price > 0;
    ingot.get(Sprite)!.path = uihelper.instance.getIconResByID(constants.ITEM_DIAMOND);
    ingot.x = -label.textWidth / 2;
    line.x = ingot.active ? INGOT / 2 : 0;
  }
}
