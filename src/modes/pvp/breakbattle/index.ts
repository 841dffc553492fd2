// The Gauntlet: a week of victories for points, boxes and a rank. Read BreakBattle.ts and breakbattlemanager.ts first, then breakbattleview.
import { battlemanager } from '../../../battle/battlemanager';
import { type BattleReport, type BattleStart, registerBattleType } from '../../../battle/battletypes';
import { againstPlayer } from '../../../battle/rivalbattle';
import { rivalInfo } from '../../../battle/rivals';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { breakbattlemanager } from './breakbattlemanager';

/**
 * Builds the handler for one outcome, so that victory and defeat send the same report and differ
 * in the result alone, 1 or 0.
 */
const report =
  (result: 0 | 1) =>
  ({ power, checkList, attrs }: BattleReport, start: BattleStart) => {
    // The server is told how many enemies fell, not which.
    const fallen = battlemanager.instance.getDeadPetList(start.type, 0, SOLDIER_SIDE.ENEMY);
    Server.BreakBattle.challenge(
      breakbattlemanager.instance.getBattleEnemyInfo()?.roleID ?? 0,
      'BreakBattleChallenge',
      result,
      power,
      checkList,
      attrs,
      fallen.length,
    );
  };

/**
 * Ties the Gauntlet into the battle system. The entries after the spread replace those of the same
 * name in againstPlayer, so the spread has to stay first.
 */
export function install(): void {
  registerBattleType(G_BATTLE_TYPE_TAB.BattleBreak, {
    ...againstPlayer,
    // Must come before win or lose: their report takes the enemy's roleID from here, and sends 0
    // if none was stored.
    ready: ({ enemyData }) => breakbattlemanager.instance.setBattleEnemyInfo(rivalInfo(enemyData)),
    win: report(1),
    lose: report(0),
    leave: () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ARENA_BREAK),
  });
}
