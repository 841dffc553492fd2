// The ranking of an event: the players who have the same run, and the neighbours.
import { calendar } from '../../content/events/calendar';
import type { Player } from '../frame';
import { type Run, running, runningOf } from './events';
import { cardOf, person } from './people';
import { rankOf, type Standing, standings, topOf } from './ranks';

/** The standings of a run, best first, scored by the `ranks` of its type. */
export function eventStandings(p: Player, { id, from, closes }: Run): Standing[] {
  const event = calendar.find(event => event.id === id)!;
  const { par, step, least = 0, name = `event ${id}`, has = () => true, score } = runningOf(p, event)!.type.ranks!;
  const scores = p.everyone().flatMap(player => {
    const theirs = runningOf(player, event)?.run;
    return theirs?.from === from ? [[player.id, score(player, theirs)]] : [];
  });
  const season = { start: from, end: closes, scores: Object.fromEntries(scores) };
  return standings(p, { name, fromLevel: event.level, par: () => par, step }, season)
    .filter(({ who, score }) => has(who.id) && score >= least)
    .map((row, i) => ({ ...row, rank: i + 1 }));
}

/** What a ranking's screen shows: the first rows, and the player's own, whose rank is 0 while he has none. */
export function eventBoard(p: Player, run: Run) {
  const all = eventStandings(p, run);
  const { ranks } = running(p).find(one => one.run.id === run.id)!.type;
  const rows = topOf(p, all).map(row => ({ frame: 0, lvl: 0, ...row }));
  return { rows, mine: { ...cardOf(p, person(p, p.id)), rank: rankOf(all, p.id), score: ranks!.score(p, run) } };
}
