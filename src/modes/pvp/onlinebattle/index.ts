// The Grand Meet: three teams against three, for a week's score. Read OnlineBattle.ts and onlinebattlemanager.ts first, then onlinebattleview.
import { battlemanager } from '../../../battle/battlemanager';
import { type BattleReport, type BattleStart, registerBattleType } from '../../../battle/battletypes';
import { againstPlayer } from '../../../battle/rivalbattle';
import { rivalInfo } from '../../../battle/rivals';
import { scenemanager } from '../../../foundation/scenemanager';
import { grandmeet, registerLineup } from '../../../heroes/ports';
import { registerSystem } from '../../../main/system/systemmanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { onlinebattlemanager } from './onlinebattlemanager';

/**
 * Wins and defeats open the same pop-up: `resultTip` below takes this path for both.
 */
const RESULT = 'prefab/onlinebattle/onlinebattlewintip';

/**
 * Makes the handler for one outcome: 1 is registered as `win`, 0 as `lose`, and the number goes to
 * the server as the result. The handler reads the opponent back from the manager, so `ready` must
 * have stored him before the fight.
 */
const report =
  (result: 0 | 1) =>
  ({ checkList, attrs }: BattleReport, start: BattleStart) => {
    const meet = onlinebattlemanager.instance;
    // Without an argument the power is that of all teams, taken from the line-up the server has,
    // not from the one in the editors.
    const power = meet.calculatePowerByFormation();
    // One entry for each bout, copied into an array of its own for the request.
    const bouts = [...battlemanager.instance.getBigRoundResult(start.type)];
    Server.OnlineBattle.challenge(meet.getBattleEnemyInfo()?.roleID ?? 0, 'OnlineBattleChallenge', result, power, checkList, attrs, bouts);
  };

export function install(): void {
  const getLineup = () => onlinebattlemanager.instance.getFormationDB();
  registerSystem(SYS_VIEW_ENUM.ARENA_ONLINE, { hub: SYS_VIEW_ENUM.ARENA, isRedPoint: () => onlinebattlemanager.instance.isRedPoint() });
  grandmeet.fill({ getLineup, getLockScore: slot => onlinebattlemanager.instance.getLockScore(slot) });
  registerLineup(() => Object.values(getLineup()).map(({ petID }) => petID));
  // The shared settings come first, so that the entries below replace those of the same name.
  registerBattleType(G_BATTLE_TYPE_TAB.BattleOnline, {
    ...againstPlayer,
    // Hands over the manager's own line-up object, not a copy.
    lineup: () => ({ slots: getLineup() }),
    // sceneParam: the opponent's row
    ready({ enemyData, sceneParam }, ours, enemies) {
      const meet = onlinebattlemanager.instance;
      meet.setChallengeInfo(sceneParam);
      meet.setBattleEnemyInfo(rivalInfo(enemyData));
      // Kept apart from the record, which `setOnlineBattleDB` replaces: `getScoreList` still gives
      // the score from before the fight once a new one has arrived.
      meet.setScoreList(1, meet.getOnlineBattleDB('score'));
      meet.setScoreList(2, sceneParam._score);
      meet.setFightList(ours, enemies);
      Server.OnlineBattle.enterChallenge();
    },
    panel: 'prefab/battle/onlinepanel',
    win: report(1),
    lose: report(0),
    resultTip: { win: RESULT, lose: RESULT },
    leave: () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ARENA_ONLINE),
  });
}
