// Shared widgets and pop-ups. docs/widgets.md says how screens use them.
import { taps } from '../engine';
import { audiomanager } from '../foundation/audiomanager';
import { obtain } from '../foundation/ports';
import { obtainmanager } from './obtain/obtainmanager';

export function install(): void {
  taps.around = tap => audiomanager.instance.heard(tap);
  obtain.fill({ showObtainTip: (itemID, isShort) => obtainmanager.instance.showObtainTip(itemID, isShort) });
}
