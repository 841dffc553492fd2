// The ranking of an event: the players who have the same run, and the neighbours.
import { calendar } from '../../content/events/calendar';
import type { Player } from '../frame';
import { type Run, runningOf } from './events';
import { type Standing, standings } from './ranks';

/** Best first, by the type's ranks. */
export function eventStandings(p: Player, { id, from, closes }: Run): Standing[] {
  const event = calendar.find(event => event.id === id)!;
  const { par, step, least = 0, name = `event ${id}`, score } = runningOf(p, event)!.type.ranks!;
  const scores = p.everyone().flatMap(player => {
    const theirs = runningOf(player, event)?.run;
    return theirs?.from === from ? [[player.id, score(player, theirs)]] : [];
  });
  const season = { start: from, end: closes, scores: Object.fromEntries(scores) };
  return standings(p, { name, fromLevel: event.level, par: () => par, step }, season).filter(({ score }) => score >= least);
}
