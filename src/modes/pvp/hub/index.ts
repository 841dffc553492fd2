// The house of all contests in the town: each has a door there.
import { registerSystem } from '../../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';

export function install(): void {
  registerSystem(S.ARENA, { hub: S.MAIN });
}
