// Formations: each makes all heroes stronger, and the one that a team carries helps it when a fight begins.
import { arrays as battle } from '../../../battle/ports';
import { registerPower, arrays as teams } from '../../../heroes/ports';
import { registerSystem } from '../../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { inBattle } from './inbattle';
import { zhenfamanager } from './zhenfamanager';

export function install(): void {
  registerSystem(S.ZHENFA, { hub: S.EVERYDAY, isRedPoint: () => zhenfamanager.instance.isRedPoint() });
  registerPower('common', () => zhenfamanager.instance.getAllAttr());
  battle.fill({ inBattle });
  teams.fill({
    getSet(slot) {
      const array = zhenfamanager.instance.getCarried(slot);
      const row = array && zhenfamanager.instance.getZhenFaCfgByID(array.arrayID);
      return row && { name: row.name, icon: row.code1, level: array.level, star: array.star };
    },
  });
}
