// Fights for the floors of a tower, and the way from one floor to the next.
import { battlemanager } from '../../../battle/battlemanager';
import type { BattleReport, BattleStart, BattleType } from '../../../battle/battletypes';
import { getMonsterTeam, loadFoes } from '../../../battle/fightlists';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { formationmanager } from '../../../heroes/formationmanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { LAMP_TOWER, towerFormation } from '../../../rules/challenges';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { type TowerFloorRow, towermanager } from './towermanager';

/** Whether the saved line-up has a team for each enemy team of the floor. */
export const isReadyFor = ({ monstercount, towerType }: TowerFloorRow): boolean =>
  monstercount <= 1 || formationmanager.instance.haveFormation(towerFormation(towerType), monstercount);

/**
 * Starts the fight without asking isReadyFor, which is left to the caller. A floor with one enemy
 * team passes null for the formation; one with three, say, passes the number of the tower's saved
 * line-up.
 */
export function fightFloor(row: TowerFloorRow): void {
  const formation = row.monstercount > 1 ? towerFormation(row.towerType) : null;
  battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleTower, row, { type: row.towerType }, formation);
}

/** Opens the line-up editor for a floor with several enemy teams. */
export function lineUpFor(row: TowerFloorRow): void {
  const type = row.towerType;
  tipsmanager.instance.showSetFormationTip({ typ: towerFormation(type), enemyList: getMonsterTeam(row), campType: type, sysID: SYS_VIEW_ENUM.TOWER });
}

/**
 * The cast isn't checked at run time. It holds because fightFloor hands over the floor's row as
 * the enemy.
 */
const floorOf = ({ enemyData }: BattleStart) => enemyData as TowerFloorRow;

/** The next floor, if the tower is open today and a fight is left. */
function following(type: number): TowerFloorRow | undefined {
  const towers = towermanager.instance;
  // With 12 floors cleared this is the row of floor 13. At the top, on a closed day or with no
  // fights left it is undefined.
  return towers.isOpenToday(type) && towers.getFightsLeft(type) ? towers.getNextFloor(type) : undefined;
}

/**
 * The result is 1 for a win and 0 for a loss; floor and tower come from the row with which the
 * fight began, not from the present record.
 */
function report({ power, checkList, attrs }: BattleReport, start: BattleStart, result: number): void {
  const { floor, towerType } = floorOf(start);
  Server.Tower.challenge(floor, towerType, power, checkList, attrs, result);
}

/**
 * What the battle code asks about a tower fight. The answers are drawn from the floor's row in
 * start, so nothing is remembered here between two fights.
 */
export const towerbattle: BattleType = {
  lineup(start) {
    const { towerType } = floorOf(start);
    // A camp's tower brings its own six from towermanager; the Lamp Tower names no line-up of its
    // own.
    return towerType === LAMP_TOWER ? undefined : { slots: towermanager.instance.getFormationDB(towerType), isOneTeam: true };
  },
  place: start => ({ tower: floorOf(start).towerType }),
  enemies: (start, done) => loadFoes(getMonsterTeam(floorOf(start)), done),
  background: () => 4003,
  stage: start => ['floorNumber', floorOf(start).floor],
  win: (told, start) => report(told, start, 1),
  lose: (told, start) => report(told, start, 0),
  screen: SYS_VIEW_ENUM.TOWER_MAIN,
  // The outcome doesn't matter, because the record tells: after a win its floor has risen and the
  // next one is offered, after a loss the same floor again.
  hasNext: (_won, start) => !!following(floorOf(start).towerType),
  leave(options, start) {
    const type = floorOf(start).towerType;
    const next = options.continue ? following(type) : undefined;
    // Goes straight on only if the saved line-up has enough teams. If the next floor has three
    // enemy teams and only two are saved, the player lands on the tower's screen instead.
    if (next && isReadyFor(next)) fightFloor(next);
    else scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TOWER, { type });
  },
};
