// The kit's purse, of which a class receives only the label.
import { Button, type Label, Sprite } from '../../engine';
import { countOf } from '../../foundation/clientdb';
import { commontool } from '../../foundation/commontool';
import { uihelper } from '../../foundation/uihelper';

export function showPurse(label: Label, item: number): void {
  label.node.parent!.child('icon')!.get(Sprite)!.path = uihelper.instance.getIconResByID(item);
  label.text = commontool.instance.intToString(countOf(item));
}

export const onPurse = (label: Label, tapped: () => void): void => void label.node.parent!.get(Button)!.onClick(tapped);
