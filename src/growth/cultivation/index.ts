// What makes all heroes stronger, whoever they are.

import { registerPower } from '../../heroes/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { godtaskmanager } from './lamps/godtaskmanager';

/**
 * Both entries are functions, so the manager is looked up when the red point or the power is asked
 * for, not during installation.
 */
export function install(): void {
  registerSystem(S.GODTASK, { isRedPoint: () => godtaskmanager.instance.isRedPoint(), alsoOn: [S.EVERYDAY] });
  registerPower('common', () => godtaskmanager.instance.getAttr());
}
