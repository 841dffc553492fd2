// The Lost Library ("artifact copy"): floors to win and to explore, from which Secret Arts come.
import { type BattleStart, registerBattleType } from '../../../battle/battletypes';
import { loadFoes } from '../../../battle/fightlists';
import { scenemanager } from '../../../foundation/scenemanager';
import { entering } from '../../../main/ports';
import { registerSystem } from '../../../main/system/systemmanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { foeTeams } from '../../../rules/library';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { librarymanager } from './librarymanager';
import type { LibraryFloorRow } from './wing';

const BACKGROUND = 4009;

/**
 * The hooks below take enemyData to be a whole floor row. The cast checks nothing, so whoever
 * starts this battle must pass one.
 */
const floorOf = ({ enemyData }: BattleStart) => enemyData as LibraryFloorRow;

export function install(): void {
  // Until the answer to this query arrives the manager has no record, and the red point stays off.
  entering.add(() => librarymanager.instance.queryCopyDB());
  registerSystem(S.ARTIFACT_COPY, {
    hub: S.RISK,
    isRedPoint: () => librarymanager.instance.isCopyRedPoint(),
    // For a Book this holds only while a floor above the highest one won pays it; for other items
    // it is true at once.
    brings: item => librarymanager.instance.brings(item),
  });
  registerBattleType(G_BATTLE_TYPE_TAB.BattleArtifact, {
    place: start => ({ wing: floorOf(start).groupId }),
    // The foes are loaded first and handed on through done, so the enemies are not there when this
    // returns.
    enemies: (start, done) => loadFoes(foeTeams(floorOf(start)), done),
    background: () => BACKGROUND,
    stage: start => ['floorNumber', floorOf(start).difficulty],
    // The server is told both the wing and the floor's own id, not its difficulty, which is the
    // number players see.
    win: ({ power, checkList, attrs }, start) => Server.ArtifactCopy.challenge(floorOf(start).groupId, floorOf(start).id, 1, power, checkList, attrs),
    // Goes back to the wing of the floor just fought, whatever the result.
    leave: (_options, start) => scenemanager.instance.changeViewBySysID(S.ARTIFACT_COPY, { groupID: floorOf(start).groupId }),
  });
}
