// The Expedition: a run of twenty barriers, with boons that weaken the foes or strengthen the team to its end.
import { registerBattleType } from '../../../battle/battletypes';
import { scenemanager } from '../../../foundation/scenemanager';
import { registerSystem } from '../../../main/system/systemmanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { expeditionmanager } from './expeditionmanager';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.EXPEDITION, { hub: SYS_VIEW_ENUM.RISK, isRedPoint: () => expeditionmanager.instance.isRedPoint() });
  // enemyData is the opponent
  registerBattleType(G_BATTLE_TYPE_TAB.BattleExpedition, {
    enemies: ({ enemyData }, done) => done([enemyData.fighters]),
    background: () => 4006,
    win: ({ power, checkList, attrs }, { enemyData }) => Server.Expedition.challenge(enemyData.barrier, enemyData.sort, power, checkList, attrs),
    leave: () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.EXPEDITION),
  });
}
