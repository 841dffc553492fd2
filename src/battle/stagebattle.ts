// Fights for the stages of the road, and the way from one stage to the next.
import { commondefine } from '../foundation/commondefine';
import { player } from '../foundation/ports';
import { scenemanager } from '../foundation/scenemanager';
import type { StageRow } from '../main/stages/levelmanager';
import { Server } from '../net/csdefmanager';
import { sdkmanager } from '../net/sdkmanager';
import { FORMATION_TYP, G_BATTLE_TYPE_TAB } from '../rules/battle';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { battlemanager } from './battlemanager';
import type { BattleReport, BattleStart, BattleType } from './battletypes';
import { getMonsterTeam, loadFoes } from './fightlists';
import { heroes, stages } from './ports';

/** Whether the saved line-up has somebody for each team that waits there. */
export const isReadyFor = ({ monstercount }: StageRow): boolean => monstercount <= 1 || heroes.haveFormation(FORMATION_TYP.BATTLELEVEL, monstercount);

/** Fights for a stage. False: refused, the player has been told why. */
export function fightStage(row: StageRow): boolean {
  // The row is saved before the battle is asked for, and nothing here takes it back when
  // battleStart refuses.
  stages.saveFightMapData(row);
  // The saved line-up is named only for a stage with more than one team; with a single team null
  // is passed.
  return battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleLevel, row, null, row.monstercount > 1 ? FORMATION_TYP.BATTLELEVEL : null);
}

/**
 * An unchecked cast: whoever starts a battle of this type must pass a StageRow, as fightStage
 * does.
 */
const rowOf = ({ enemyData }: BattleStart) => enemyData as StageRow;

/**
 * Shared by win and lose, which differ only in result: 1 for won, 0 for lost. The stage is read
 * from the start data, so it is the one that was fought.
 */
function report({ power, checkList, attrs }: BattleReport, start: BattleStart, result: number) {
  const { mapNum, sceneNum } = rowOf(start);
  // Without NorCopy the call is skipped silently.
  Server.NorCopy?.challenge(mapNum, sceneNum, 'battle', 3, power, checkList, attrs, result);
}

export const stagebattle: BattleType = {
  enemies(start, done) {
    sdkmanager.instance.sdkUprole(commondefine.EVENT_ROLE.ENTER_BATTLE_LEVEL);
    loadFoes(getMonsterTeam(rowOf(start)), done);
  },
  background: start => rowOf(start).background[0],
  stage: start => ['stageNumber', rowOf(start).mapdataID],
  win: (told, start) => report(told, start, 1),
  lose: (told, start) => report(told, start, 0),
  hasNext: won => (won ? undefined : player.getLevel() >= (stages.getNextMapDataCfg()?.openLv ?? Number.POSITIVE_INFINITY)),
  onResult: () => stages.showLevelUp(),
  leave(options) {
    // options.continue is what the result pop-up passes on when it closes. Without it no next
    // stage is looked up.
    const next = options.continue ? stages.getNextMapDataCfg() : undefined;
    // Level and line-up are checked again here, at the moment of leaving. With openLv 30 a player
    // of level 29 goes to the ONHOOK view, as does one whose saved line-up lacks somebody for a
    // waiting team. That view is told the battle type only when the player did not want to go on.
    if (next && player.getLevel() >= next.openLv && isReadyFor(next)) fightStage(next);
    else scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK, options.continue ? {} : { battleType: G_BATTLE_TYPE_TAB.BattleLevel });
  },
};
