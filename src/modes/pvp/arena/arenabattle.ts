// A fight in the Arena, and the sweep that takes its place against somebody below.
import type { RoleDetail } from '../../../../content/protocol/Player';
import type { BattleReport, BattleType } from '../../../battle/battletypes';
import { heroes } from '../../../battle/ports';
import { againstPlayer } from '../../../battle/rivalbattle';
import { rivalInfo } from '../../../battle/rivals';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { arenamanager } from './arenamanager';

/**
 * The one background for Arena battles.
 */
const RING = 4001;

/**
 * Tells the server of a win (1) or a loss (0). The opponent is read from arenamanager, so he must
 * have been set there before; otherwise role 0 is sent.
 */
function report(result: 0 | 1, { power, checkList, attrs }: BattleReport): void {
  Server.Arena.challenge(arenamanager.instance.getBattleEnemyInfo()?.roleID ?? 0, 'ArenaChallenge', result, power, checkList, attrs);
}

/** Reopens the Arena's screen with the list of opponents above it. */
export const backToOpponents = (): void => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ARENA_BASE, { isBattle: true });

/**
 * The entries below the spread replace those of againstPlayer, so they must stay after it.
 */
export const arenabattle: BattleType = {
  ...againstPlayer,
  place: start => ({ opponent: againstPlayer.rival(start).roleID }),
  // Remembers the opponent for report and for arenawintip, which both need him once the battle is
  // over.
  ready: ({ enemyData }) => arenamanager.instance.setBattleEnemyInfo(rivalInfo(enemyData)),
  background: () => RING,
  win: outcome => report(1, outcome),
  lose: outcome => report(0, outcome),
  resultTip: { win: 'prefab/battle/arenawintip' },
  leave: backToOpponents,
};

export function sweep(detail: RoleDetail): void {
  // Must come before the report, which takes the opponent's role from the manager.
  arenamanager.instance.setBattleEnemyInfo(rivalInfo(detail));
  // Reports a win without a battle, so there are no checks to send. The attributes are keyed by
  // place in the team: heroes at 1 and 3 give entries 1 and 3.
  report(1, { power: heroes.getPower(), checkList: {}, attrs: Object.fromEntries(heroes.getTeam().map(({ teamPos, attr }) => [teamPos, attr])) });
}
