// The four towers: the Lamp Tower for the team of six, and one for each of three camps with a line-up of its own.
import { registerBattleType } from '../../../battle/battletypes';
import { registerLineup, towers } from '../../../heroes/ports';
import { registerSystem } from '../../../main/system/systemmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { towerbattle } from './towerbattle';
import { towermanager } from './towermanager';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.TOWER_MAIN, {
    hub: SYS_VIEW_ENUM.MAIN,
    isRedPoint: () => towermanager.instance.isRedPoint(),
    brings: item => towermanager.instance.brings(item),
  });
  registerBattleType(G_BATTLE_TYPE_TAB.BattleTower, towerbattle);
  const getPlacedHeroes = () => towermanager.instance.getPlacedHeroes();
  registerLineup(getPlacedHeroes);
  towers.fill({ getCamps: type => towermanager.instance.getTypeRow(type).towerCamp, getPlacedHeroes });
}
