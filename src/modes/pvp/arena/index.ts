// The Arena: a ladder of robots and players. Read Arena.ts and arenamanager.ts first, then arenabaseview and arenachallengetip.
import { registerBattleType } from '../../../battle/battletypes';
import { arena } from '../../../foundation/ports';
import { entering, summary } from '../../../main/ports';
import { registerSystem, systemmanager } from '../../../main/system/systemmanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { arenabattle } from './arenabattle';
import { arenamanager } from './arenamanager';

/**
 * Joins the Arena to the rest of the game. The ports receive functions, not values, so they read
 * the manager's state at the moment somebody asks.
 */
export function install(): void {
  registerSystem(SYS_VIEW_ENUM.ARENA_BASE, { hub: SYS_VIEW_ENUM.ARENA, isRedPoint: () => arenamanager.instance.isRedPoint() });
  registerBattleType(G_BATTLE_TYPE_TAB.BattleArena, arenabattle);
  arena.fill({ getRank: () => arenamanager.instance.getRank().rank });
  // A summary without the count sets the free battles to 0, which also puts out the red point.
  summary.add(({ arenaFreeTimes = 0 }) => arenamanager.instance.setFreeBattle(arenaFreeTimes));
  entering.add(() => {
    // Fetches the rank and opponents on entering, before the Arena's screen is opened, but only
    // for players who have the system open.
    if (systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.ARENA_BASE)) Server.Arena.getArenaData();
  });
}
