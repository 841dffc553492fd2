// The Portrait Hall: Pigment for the shards of a hero whom the player has met.
import { registerSystem } from '../../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { godwillmanager } from './godwillmanager';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.GODWILL, { isRedPoint: () => godwillmanager.instance.isRedPoint() });
}
