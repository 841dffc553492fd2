// The altar, where things are taken apart. Only its frame is here: see pages.ts.
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { altarTabs } from './pages';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.ALTAR, { isOpen: () => Object.keys(altarTabs()).length > 0 });
}
