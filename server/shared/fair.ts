// What the Fair's games of luck share on the server.
import { type Brackets, LEAST_RANKED, type Lot, POINTS_A_DRAW } from '../../content/events/fair';
import { FAIR_TICKET } from '../../content/events/rows';
import type { Drop } from '../../content/records';
import { weighted } from '../../src/rules/chance';
import { type Goods, type Player, refuse } from '../frame';
import type { Run } from './events';
import { give, take } from './holdings';

/** The Fair Tickets that a player gets for free in a week. */
export const TICKETS_A_WEEK = 44;

/** Refuses once only exchanging is left. */
export function mustBeDrawing(p: Player, { closes }: Run): void {
  if (p.now >= closes) refuse('activity_draw_over');
}

export const takeTickets = (p: Player, count: number): void => take(p, { [FAIR_TICKET]: count }, 'activity_draw_ticket_not_enough');

/** The flag of a request for one draw (0) or for several (1), as their number. */
export const timesOf = (flag: number, several = 10): number => [1, several][flag] ?? refuse('common_game_praram');

/** Draws `times` lots and gives their prizes. Each is an entry of its own in the reward list. */
export const drawLots = (p: Player, lots: readonly Lot[], times: number): Drop[] =>
  Array.from({ length: times }, () => give(p, [weighted(lots, lot => lot.weight, p.random).prize])[0]);

/** A box or a row is paid once, and only when it has been reached. */
export function mustBeDue(isReached: boolean, isTaken: boolean): void {
  if (isTaken) refuse('activity_reward_taken');
  if (!isReached) refuse('activity_reward_not_reached');
}

export const payOfRank = ({ rows }: { rows: { brackets: Brackets } }, rank: number): Goods => rows.brackets.find(({ to }) => rank <= to)?.goods ?? [];

/** The `ranks` of a game whose draws bring points, all but its `score`. draws: how many a run gives for free. */
export const byPoints = (letter: number, draws: number) => ({ letter, par: POINTS_A_DRAW * draws, step: POINTS_A_DRAW, least: LEAST_RANKED, pay: payOfRank });
