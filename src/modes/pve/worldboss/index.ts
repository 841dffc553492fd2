// The Kunlun Realm: one boss a day whom everybody fights together, and rankings of the damage.
import { registerBattleType } from '../../../battle/battletypes';
import { summary } from '../../../main/ports';
import { registerSystem } from '../../../main/system/systemmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { bossbattle } from './bossbattle';
import { worldbossmanager } from './worldbossmanager';

/**
 * Registers the fight along with the system, so that a battle of this type finds its rules in
 * bossbattle.
 */
export function install(): void {
  registerSystem(SYS_VIEW_ENUM.WORLDBOSS, {
    hub: SYS_VIEW_ENUM.RISK,
    isRedPoint: () => worldbossmanager.instance.isRedPoint(),
    brings: item => worldbossmanager.instance.brings(item),
  });
  registerBattleType(G_BATTLE_TYPE_TAB.BattleWorldBoss, bossbattle);
  // Brings the two server values that isRedPoint tests, without a query of the realm itself. A
  // field left out sets its default: closed, or 0 free tries.
  summary.add(({ worldBossStatus, worldBossTimes }) => {
    worldbossmanager.instance.setWorldBossStatus(worldBossStatus);
    worldbossmanager.instance.setFreeChallengeNum(worldBossTimes);
  });
}
