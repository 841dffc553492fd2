// Fills the kit's purse through its label, which is the only part of it that a class receives.
import { Button, type Label } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { countOf } from '../../foundation/clientdb';
import { showIcon } from '../../widgets/showicon';

export function showPurse(label: Label, item: number): void {
  showIcon(label, item);
  label.text = intToString(countOf(item));
}

export const onPurse = (label: Label, tapped: () => void): void => void label.node.parent!.get(Button)!.onClick(tapped);
