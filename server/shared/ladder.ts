// The Arena's ladder. Only players' ranks are saved: a robot holds the rank of his id unless a player does.
import robot from '../../content/tables/robot';
import { isRobot } from '../../src/rules/neighbours';
import type { Player } from '../frame';
import { isAround } from './people';
import { rowsOf } from './tables';

export interface Rung {
  id: number;
  rank: number;
}

const LAST_ROBOT = Math.max(...rowsOf(robot).map(({ rank }) => rank));
/** The opponents above are spread from the player's rank up to this fraction of it, which is about ten levels stronger. */
const REACH = 0.5;
const OFFERED = { above: 5, below: 2 };
/** How many of the opponents above are real players, if there are any within reach. */
const PLAYERS_FIRST = 3;

/** A player's rank in the Arena; 0 when he has none. */
export const arenaRankOf = (p: Player, id = p.id): number => p.world.Arena.ranks[id] ?? 0;

/** The player's rank or, if he has none yet, the one below everybody. */
const standsAt = (p: Player) => arenaRankOf(p) || Math.max(LAST_ROBOT, ...Object.values(p.world.Arena.ranks)) + 1;

/** Who stands where, the best first. A robot stands in for a ready-made account that is offline. */
export function ladder(p: Player): Rung[] {
  const players = p
    .everyone()
    .filter(other => arenaRankOf(p, other.id) && isAround(p, other))
    .map(({ id }) => ({ id, rank: arenaRankOf(p, id) }));
  const taken = new Set(players.map(({ rank }) => rank));
  const robots = rowsOf(robot).flatMap(({ ID, rank }) => (taken.has(rank) ? [] : { id: ID, rank }));
  return [...players, ...robots].sort((a, b) => a.rank - b.rank);
}

/** Picks the ids of opponents: some above p, from the next one to one whom he is unlikely to beat, and the next ones below. */
export function pickOpponents(p: Player): { above: number[]; below: number[] } {
  const own = standsAt(p);
  const all = ladder(p);
  const left = all.filter(({ rank }) => rank < own).reverse();
  const take = (rung: Rung) => left.splice(left.indexOf(rung), 1)[0].id;
  const players = left.filter(({ id, rank }) => arenaRankOf(p, id) && rank >= Math.min(own * REACH, own - OFFERED.above));
  const above = left.length ? [take(left[0])] : [];
  const met = players.filter(rung => left.includes(rung)).map(rung => ({ rung, lot: p.random() }));
  for (const { rung } of met.sort((a, b) => a.lot - b.lot).slice(0, PLAYERS_FIRST)) above.push(take(rung));
  while (above.length < OFFERED.above && left.length) {
    const wanted = own * REACH ** ((above.length + p.random()) / OFFERED.above);
    above.push(take(left.find(({ rank }) => rank <= wanted) ?? left[0]));
  }
  const below = all.filter(({ rank }) => rank > own).slice(0, OFFERED.below);
  return { above, below: below.map(({ id }) => id) };
}

/** p has beaten somebody and takes his rank, if it is still the better one; who held it gets p's. Answers the places climbed. */
export function climb(p: Player, beaten: number): number {
  const { ranks } = p.world.Arena;
  const own = standsAt(p);
  const rank = rankToWin(p, beaten);
  if (!rank) return 0;
  const holder = Object.keys(ranks).find(id => ranks[id] === rank);
  if (holder) ranks[holder] = own;
  ranks[p.id] = rank;
  return own - rank;
}

/** The rank that a victory over somebody wins now; 0 when he stands below p. If another player has taken a robot's rank, p gets the next free one. */
export function rankToWin(p: Player, beaten: number): number {
  const rung = ladder(p).find(({ id }) => id === beaten);
  const rank = rung?.rank ?? (isRobot(beaten) ? nextFree(p, beaten) : arenaRankOf(p, beaten));
  return rank <= standsAt(p) ? rank : 0;
}

/** The first rank from this one on that no player holds. */
export function nextFree(p: Player, from: number): number {
  const taken = new Set(Object.values(p.world.Arena.ranks));
  let rank = from;
  while (taken.has(rank)) rank++;
  return rank;
}
