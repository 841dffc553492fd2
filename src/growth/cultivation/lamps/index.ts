// The Twelve Lamps: a chain of tasks whose every level makes all heroes stronger.
import { registerPower } from '../../../heroes/ports';
import { registerSystem } from '../../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { godtaskmanager } from './godtaskmanager';

export function install(): void {
  registerSystem(S.GODTASK, { hub: S.EVERYDAY, isRedPoint: () => godtaskmanager.instance.isRedPoint() });
  registerPower('common', () => godtaskmanager.instance.getAttr());
}
