// Everything before the main scene: the login with its accounts, the choice of a server, loading, a new role's name. Also the running messages and the wait
// mask.
// support/ has the customer service pop-ups.
import { systems } from '../foundation/ports';
import type { sysdata } from '../foundation/sysdata';
import { SYS_VIEW_ENUM, SYS_VIEW_TYPE } from '../rules/systems';

const view = (sysID: number, rootPrefab: string, bgMusic: string | null): sysdata => ({
  sysID,
  name: '',
  level: 1,
  viewType: SYS_VIEW_TYPE.VIEW,
  rootPrefab,
  bgMusic,
  scroll_y: 0.6,
  isCanSameChangeView: false,
});
const VIEWS: Readonly<Record<number, sysdata>> = {
  [SYS_VIEW_ENUM.LOGIN]: view(SYS_VIEW_ENUM.LOGIN, 'prefab/login/loginview', 'audio/scene/dengluyinyue'),
  [SYS_VIEW_ENUM.LOAD]: view(SYS_VIEW_ENUM.LOAD, 'prefab/load/loadview', null),
};

export function install(): void {
  systems.fill({ getSysByID: id => VIEWS[id] ?? null });
}
