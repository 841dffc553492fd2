// Visitors who want to join: the Card Box in the round gate, what becomes of them, and draws by card (summon/).
// Read petboxmanager.ts first, then recruitbox.ts.

import { registerIdlePart } from '../main/idle/entries';
import { entering } from '../main/ports';
import { registerSystem, SYS_VIEW_ENUM } from '../main/system/systemmanager';
import './openers';
import './summon/drawresults';
import { petboxmanager } from './petboxmanager';

export function install(): void {
  registerIdlePart('gate', 'prefab/petbox/recruitbox');
  registerSystem(SYS_VIEW_ENUM.ONHOOK, { isRedPoint: () => petboxmanager.instance.isRedPoint() });
  entering.add(() => petboxmanager.instance.updatePetPackLockState());
}
