// What makes all heroes stronger, whoever they are.
import { SYS_VIEW_ENUM as S } from '../../foundation/sysdata';
import { registerPower } from '../../heroes/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { godtaskmanager } from './lamps/godtaskmanager';

export function install(): void {
  registerSystem(S.GODTASK, { isRedPoint: () => godtaskmanager.instance.isRedPoint(), alsoOn: [S.EVERYDAY] });
  registerPower('common', () => godtaskmanager.instance.getAttr());
}
