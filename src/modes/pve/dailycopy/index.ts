// The Daily Drills: four of them, each with ten tiers and a few tries a day.
import { registerBattleType } from '../../../battle/battletypes';
import { getMonsterTeam, loadFoes } from '../../../battle/fightlists';
import { scenemanager } from '../../../foundation/scenemanager';
import { registerSystem } from '../../../main/system/systemmanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { dailycopymanager } from './dailycopymanager';

export function install(): void {
  // The callbacks fetch the manager's instance when they are called, so installing doesn't create
  // it.
  registerSystem(SYS_VIEW_ENUM.DAILY_COPY, {
    hub: SYS_VIEW_ENUM.MAIN,
    isRedPoint: () => dailycopymanager.instance.isRedPoint(),
    brings: item => dailycopymanager.instance.brings(item),
  });
  // enemyData is the tier's row
  registerBattleType(G_BATTLE_TYPE_TAB.BattleDailyCopy, {
    place: ({ enemyData }) => ({ tier: enemyData.id }),
    enemies: ({ enemyData }, done) => loadFoes(getMonsterTeam(enemyData), done),
    background: () => 4008,
    // Sent for a win with the tier that was fought; the reply arrives in DailyCopy.onChallenge,
    // which hands the result back to battlemanager.
    win: ({ power, checkList, attrs }, { enemyData }) => Server.DailyCopy.challenge(enemyData.id, 'battle', 1, power, checkList, attrs),
    // Returns to the drill just fought. Drills count from 1 and list places from 0, so drill 3
    // passes idex 2, which the view scrolls to. This holds only while the rows of dailymap stay in
    // the order of their ids.
    leave: (_, { enemyData }) => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.DAILY_COPY, { idex: enemyData.groupId - 1 }),
  });
}
