// Rankings, and contests whose seasons end with pay. Players and neighbours stand in the same lists.
import type { ById, Ranked } from '../../content/records';
import { clamp } from '../../src/rules/maths';
import { diceOf } from '../../src/rules/neighbours';
import { DAY } from '../../src/rules/time';
import type { Player, Realm } from '../frame';
import { cardOf, type Person, people } from './people';
import type { Span } from './spans';

/** The number of rows that a ranking shows. */
export const TOP_ROWS = 50;

// ---- rankings ----

export interface Standing<T = Person> {
  who: T;
  score: number;
  rank: number;
}

/** Best first, rank from 1, without scores of 0. Ties keep their order: of people, players come first. */
export const ranking = <T>(all: readonly T[], score: (who: T) => number): Standing<T>[] =>
  all
    .map(who => ({ who, score: score(who) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map((row, i) => ({ ...row, rank: i + 1 }));

/** Somebody's rank; 0: he isn't ranked. */
export const rankOf = (all: readonly Standing[], id: number): number => all.find(({ who }) => who.id === id)?.rank ?? 0;

/** The first rows as lists show them. */
export const topOf = (p: Player, all: readonly Standing[], count = TOP_ROWS): (Ranked & { rank: number; score: number })[] =>
  all.slice(0, count).map(({ who, rank, score }) => ({ ...cardOf(p, who), rank, score }));

// ---- contests ----

/** A season of a contest, saved in the module's part of the world. */
export interface Season extends Span {
  /** By id: a player's score, or what fights with players have added to or taken from a neighbour's computed score. */
  scores: ById<number>;
}
/** A season that is already over, so that the first turnSeason begins one. */
export const noSeason = (): Season => ({ start: 0, end: 0, scores: {} });

export interface Contest {
  /** Seeds the neighbours' dice, so that they score differently in each contest. */
  name: string;
  fromLevel: number;
  /** The score that somebody gets by winning all free tries of a season. */
  par(who: Person): number;
  /** The score that everybody begins with. */
  base?: number;
  /** A neighbour's scores are multiples of it. */
  step?: number;
}

/** The fraction of par that a neighbour has scored by now: 0.1 to 0.95 at the end. He plays once a day, in its first three quarters. */
export function effort(id: number, name: string, { start, end }: Span, now: number): number {
  if (end <= start) return 0;
  const dice = diceOf(id, name, start);
  const zeal = 0.1 + 0.85 * (diceOf(id, 'zeal')() * dice()) ** 0.7;
  const visits = Math.max(1, Math.round((end - start) / DAY));
  const made = Math.floor((visits * (now - start)) / (end - start) + 1 - 0.75 * dice());
  return (zeal * clamp(made, 0, visits)) / visits;
}

export function scoreOf(contest: Contest, season: Season, who: Person, now: number): number {
  const { name, base = 0, step = 1 } = contest;
  const played = who.player ? 0 : step * Math.floor((contest.par(who) * effort(who.id, name, season, now)) / step);
  return base + played + (season.scores[who.id] ?? 0);
}

export function addScore(season: Season, id: number, points: number): void {
  season.scores[id] = (season.scores[id] ?? 0) + points;
}

export const standings = (p: Player, contest: Contest, season: Season): Standing[] =>
  ranking(people(p, contest.fromLevel), who => scoreOf(contest, season, who, p.now));

/** For worldMidnight. When the season is over, each player in its scores is paid, and it becomes the next one, empty. So does one that began in the future. */
export function turnSeason(realm: Realm, season: Season, next: Span, pay: (p: Player) => void): void {
  // the next one's start may lie ahead: the Kunlun Realm opens in the morning
  if (realm.now < season.end && season.start <= Math.max(realm.now, next.start)) return;
  for (const p of realm.everyone()) if (p.id in season.scores) pay(p);
  Object.assign(season, { start: next.start, end: next.end, scores: {} });
}
