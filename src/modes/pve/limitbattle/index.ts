// The Timed Raid: a ladder of twenty stages that stands only while its event runs.
import { registerBattleType } from '../../../battle/battletypes';
import { scenemanager } from '../../../foundation/scenemanager';
import { summary } from '../../../main/ports';
import { registerSystem } from '../../../main/system/systemmanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { limitbattlemanager } from './limitbattlemanager';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.LIMIT_BATTLE, {
    isOpen: () => limitbattlemanager.instance.isOpen(),
    isRedPoint: () => limitbattlemanager.instance.isRedPoint(),
  });
  summary.add(({ limitBattleStage = 0 }) => limitbattlemanager.instance.setStage(limitBattleStage));
  // enemyData is the army
  registerBattleType(G_BATTLE_TYPE_TAB.BattleLimitBattle, {
    enemies: ({ enemyData }, done) => done([enemyData.fighters]),
    background: () => 4007,
    win: ({ power, checkList, attrs }) => Server.LimitBattle.challenge(power, checkList, attrs),
    // the raid may have ended during the fight
    leave: () => scenemanager.instance.changeViewBySysID(limitbattlemanager.instance.isOpen() ? SYS_VIEW_ENUM.LIMIT_BATTLE : SYS_VIEW_ENUM.MAIN),
  });
}
