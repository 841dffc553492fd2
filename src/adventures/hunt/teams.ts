/*
 * Counts the teams that the manager lists at the moment of the call and passes that number to the
 * shared formation pop-up, without an enemy list.
 */
import { tipsmanager } from '../../foundation/tipsmanager';
import { FORMATION_TYP } from '../../rules/battle';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { tanbaomanager } from './tanbaomanager';

/** Opens the line-up of all the hunt's teams. */
export function editTeams(): void {
  const teamNum = tanbaomanager.instance.getTeamInfoList().length;
  tipsmanager.instance.showSetFormationTip({ typ: FORMATION_TYP.BATTLETANBAO, enemyList: null, sysID: SYS_VIEW_ENUM.TANBAO_MAIN_VIEW, teamNum });
}
