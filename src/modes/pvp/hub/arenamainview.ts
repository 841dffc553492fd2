/*
 * Shows the three contests as doors and keeps their standings up to date. start first tells the
 * doors where they lead, then sets up the drawing and the request for the arena data. The figures
 * come from playerdata and from the two managers that work out power.
 */
import type { Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { scenemanager } from '../../../foundation/scenemanager';
import { petmanager } from '../../../heroes/petmanager';
import { playerdata } from '../../../main/player/playerdata';
import { Server } from '../../../net/csdefmanager';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { onlinebattlemanager } from '../onlinebattle/onlinebattlemanager';
import type { contestdoor } from './contestdoor';

/**
 * The order is shared with the prefab's doors and with the destructuring in showStandings; change
 * one and the others must follow.
 */
const CONTESTS = [S.ARENA_BASE, S.ARENA_BREAK, S.ARENA_ONLINE];

/** The Contests: a door each to the Arena, the Gauntlet and the Grand Meet. */
export class arenamainview extends baseview {
  node_top!: Part<basetopview>;
  door!: Part<contestdoor[]>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(S.ARENA);
    this.node_top.setReturnClick(() => scenemanager.instance.changeViewBySysID(S.MAIN));
  }

  override start(): void {
    super.start();
    // Comes before any drawing, because a door's show looks up its system by the id set here.
    for (const [i, door] of this.door.entries()) door.leadTo(CONTESTS[i]);
    this.keepDrawn(this.showStandings);
    this.keepAsked(() => Server.Player.getArenaInfo());
  }

  private showStandings(): void {
    // Until these parts arrive, the empty defaults let the doors show as unranked.
    const { arenaRank, breakData = {}, onlineData = {} } = playerdata.instance.getFightData();
    const [arena, gauntlet, meet] = this.door;
    const power = petmanager.instance.getTeamFightPoint(true);
    arena.show({ rank: arenaRank, power });
    gauntlet.show({ rank: breakData.myRank, power, start: breakData.startTime, end: breakData.endTime });
    // The Grand Meet has its own formation, so its power is calculated apart from the other two.
    meet.show({
      rank: onlineData.onlineRank,
      power: onlinebattlemanager.instance.calculatePowerByFormation(),
      start: onlineData.onlineStartTime,
      end: onlineData.onlineEndTime,
    });
  }
}
