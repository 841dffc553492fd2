// Fights against the boss of the Kunlun Realm. Won or lost, the damage is reported. enemyData is the boss.
import type { BattleReport, BattleStart, BattleType } from '../../../battle/battletypes';
import { worldBoss } from '../../../battle/specialteams';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { worldbossmanager } from './worldbossmanager';

const RESULT = 'prefab/worldboss/worldbosswintip';

/**
 * Serves both win and lose, and reads the damage that onHp has summed since enemies reset it.
 */
function report({ power, checkList, attrs }: BattleReport, { enemyData }: BattleStart): void {
  Server.WorldBoss.challenge(enemyData.bossID, worldbossmanager.instance.getBossHurt(), power, checkList, attrs);
}

export const bossbattle: BattleType = {
  enemies({ enemyData }, done) {
    // The sum lives in the shared manager, so without this a second fight would add to the first
    // one's damage.
    worldbossmanager.instance.resetBossHurt();
    // The team builder is given the pet under petID, while the boss record spells it petId.
    done(worldBoss({ ...enemyData, petID: enemyData.petId }));
  },
  background: () => 4002,
  panel: 'prefab/battle/bossbar',
  // Counts changes on the boss alone, not on other soldiers.
  onHp: ({ soldier, dg }) => soldier.soldierCfg.isBoss && worldbossmanager.instance.addBossHurt(dg),
  win: report,
  lose: report,
  resultTip: { win: RESULT, lose: RESULT },
  leave: () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.WORLDBOSS),
};
