// What a fight in the Grand Meet changes: both scores, and the players' records.
import { MEET_POINTS } from '../../src/rules/contests';
import type { Player } from '../frame';
import { meetScore, meetSeason } from './meetteams';
import type { Person } from './people';
import { addScore } from './ranks';
import { bookRibbons } from './ribbons';

const REPORTS_KEPT = 20;

export const isVictory = (bouts: readonly boolean[]): boolean => bouts.filter(Boolean).length > bouts.length / 2;

/** Books a fight for one side: his points and, for a player, a line in his record. No score falls below 0. */
export function bookFight(p: Player, who: Person, other: Person, bouts: readonly boolean[], prize: number = MEET_POINTS.won): void {
  const score = Math.max(isVictory(bouts) ? prize : -MEET_POINTS.lost, -meetScore(p, who));
  if (who.player) {
    bookRibbons(who.player);
    const theirs = who.player.my.OnlineBattle;
    theirs.reports = [{ opponentID: other.id, roundResult: bouts.map(Number), score }, ...theirs.reports.slice(0, REPORTS_KEPT - 1)];
  }
  if (score) addScore(meetSeason(p), who.id, score);
}
