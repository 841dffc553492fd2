// Friends: their lists, daily gifts and friendly fights. Read friendmanager.ts first, then friendview.ts.
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { friendmanager } from './friendmanager';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.FRIEND, { hub: SYS_VIEW_ENUM.MAIN, isRedPoint: () => friendmanager.instance.isRedPoint() });
}
