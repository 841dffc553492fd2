// Shared widgets and pop-ups. docs/widgets.md says how screens use them.
import { obtain } from '../foundation/ports';
import { obtainmanager } from './obtain/obtainmanager';

export function install(): void {
  obtain.fill({ showObtainTip: (itemID, isShort) => obtainmanager.instance.showObtainTip(itemID, isShort) });
}
