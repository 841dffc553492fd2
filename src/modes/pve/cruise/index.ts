// The Patrol: rounds that are paid with points, and a boss at the end of each chapter.
import { registerBattleType } from '../../../battle/battletypes';
import { loadFoes } from '../../../battle/fightlists';
import { scenemanager } from '../../../foundation/scenemanager';
import { registerSystem } from '../../../main/system/systemmanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { placesOf } from '../../../rules/scaledfoes';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { cruisemanager } from './cruisemanager';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.CRUIS, { isRedPoint: () => cruisemanager.instance.isRedPoint() });
  // enemyData is the chapter's row
  registerBattleType(G_BATTLE_TYPE_TAB.BattleCruise, {
    enemies: ({ enemyData }, done) => loadFoes([Object.fromEntries(placesOf(enemyData, 'monsterId'))], done),
    background: () => 4005,
    win: ({ power, checkList, attrs }) => Server.Cruise.challenge(power, checkList, attrs),
    leave: () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.CRUIS),
  });
}
