import { type Label, Sprite } from '../engine';
import { uihelper } from '../foundation/uihelper';

/** Puts a thing's picture into a `cost` or a `purse` of the kit, of which a view has the label. */
export function showIcon(label: Label, objectID: number): void {
  label.node.parent!.child('icon')!.get(Sprite)!.path = uihelper.instance.getIconResByID(objectID);
}
