// The Homestead: nine buildings that yield goods by the clock.
import { summary } from '../../main/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { territorymanager } from './territorymanager';

export function install(): void {
  registerSystem(S.TERRITORY, {
    hub: S.EVERYDAY,
    // The manager is looked up when the question is asked, not when the system is registered.
    isRedPoint: () => territorymanager.instance.isRedPoint(),
    brings: item => territorymanager.instance.brings(item),
  });
  // A counter that the summary leaves out becomes 0, so each summary sets all three and an old
  // count cannot linger.
  summary.add(({ territorySpeedFreeTimes = 0, territoryIsCanGet = 0, territoryIsCanUp = 0 }) => {
    const homestead = territorymanager.instance;
    homestead.setTerritorySpeedFreeTimes(territorySpeedFreeTimes);
    homestead.setTerritoryIsCanGet(territoryIsCanGet);
    homestead.setTerritoryIsCanUp(territoryIsCanUp);
  });
}
