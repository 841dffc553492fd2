import type { ById, LineUp } from '../../content/records';
import { FORMATION_TYP } from '../../src/rules/battle';
import { type Player, refuse, serverModule } from '../frame';
import { asLineUp, replaceIn } from '../shared/lineups';

const TYPES: readonly number[] = Object.values(FORMATION_TYP);
const TOP_TEAMS = 10;

/** The line-ups that the player has saved for battles of several teams. One that was cleared stays as {}. */
serverModule('Formation', {
  fresh: () => ({}),
  login: send,
  changed: send,
  lineUps: p => Object.values(p.my.Formation),
  handOver(p, from, to) {
    for (const lineup of Object.values(p.my.Formation)) replaceIn(lineup, from, to);
  },
  requests: {
    query: send,
    justFormation(p, type, lineup) {
      if (!TYPES.includes(type)) refuse('common_game_praram');
      p.my.Formation[type] = asLineUp(p, lineup, TOP_TEAMS);
      p.push.Formation.onJustFormation({ [type]: p.my.Formation[type] });
    },
  },
});

function send(p: Player): void {
  p.push.Formation.onQuery(p.my.Formation);
}

declare module '../frame' {
  interface Save {
    /** By kind of battle (FORMATION_TYP). */
    Formation: ById<LineUp>;
  }
}
