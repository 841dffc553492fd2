// The Treasure Hunt. map/: the player's own clues; points/: the spots that all fight over; records/: ranks and log.
import { registerBattleType } from '../../battle/battletypes';
import { againstPlayer } from '../../battle/rivalbattle';
import { registerCurrency } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { hunts } from '../../heroes/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { Server } from '../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { constants } from '../../rules/constants';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { tanbaomanager } from './tanbaomanager';

/** The first argument of challengeInfo that reports a victory. */
const WON = 2;

/**
 * Ties the hunt to currencies, systems, heroes and battles. The manager is looked up inside the
 * functions, so amounts and teams are read when they are asked for.
 */
export function install(): void {
  registerCurrency(constants.ITEM_CRUISETIMES, () => tanbaomanager.instance.getDigNum());
  registerCurrency(constants.ITEM_CRUISESCORE, () => tanbaomanager.instance.getCruiseScoreNum());
  registerSystem(S.TANBAO_MAIN_VIEW, { isRedPoint: () => tanbaomanager.instance.isRedPoint() });
  // An index without a team gives null, not undefined.
  hunts.fill({ getTeam: index => tanbaomanager.instance.getTeamInfoList()[index] ?? null });
  registerBattleType(G_BATTLE_TYPE_TAB.BattleTanBao, {
    ...againstPlayer,
    // This and the members below stand after the spread, so they replace those of the same name in
    // againstPlayer; what isn't named here, such as lose, stays as it is there.
    lineup: ({ sceneParam }) => ({ slots: tanbaomanager.instance.getLineUp(sceneParam.myTeamIdx), isOneTeam: true }),
    // The server's answer to this report arrives in onChallengeInfo of TreasureHunt.
    win: (_report, { sceneParam: { mapId, slotId, myTeamIdx } }) => Server.TreasureHunt.challengeInfo(WON, mapId, slotId, myTeamIdx),
    spoils: () => ({ line: 'spotIsYours' }),
    // Passes the mapId along, so the main view is told which map the fight was on.
    leave: (_options, { sceneParam }) => scenemanager.instance.changeViewBySysID(S.TANBAO_MAIN_VIEW, { mapId: sceneParam.mapId }),
  });
}
