// Privilege packs. Features ask the port privileges what they add; src/rules/privileges.ts names the kinds.
import { registerActivity } from '../../activities/types';
import { scenemanager } from '../../foundation/scenemanager';
import { privileges } from '../../main/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { EVENT } from '../../rules/events';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { privilegemanager } from './privilegemanager';

/**
 * Ties the packs to the port, the system list and the activity list. The manager is looked up
 * inside each callback, so installing doesn't touch it yet.
 */
export function install(): void {
  privileges.fill({ sum: kind => privilegemanager.instance.getPrivilegeTotalValue(kind) });
  // privilegeview passes a pack's id as page to mark a single tab; without a page the answer
  // covers all the packs.
  registerSystem(SYS_VIEW_ENUM.PRIVILEGE, { isRedPoint: params => privilegemanager.instance.isRedPoint(params?.page) });
  registerActivity(EVENT.PRIVILEGES, {
    open: () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PRIVILEGE),
    isListed: () => privilegemanager.instance.isOpen(),
    isPrize: () => privilegemanager.instance.isRedPoint(),
  });
}
