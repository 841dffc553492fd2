/*
 * Runs a puzzle whose whole state is its strips, by position from 1, each with the hero it shows
 * and a lock. Tickets pay for a spin, which redraws the unlocked strips; once all match, spinning
 * is refused and the exchange gives the prize and lays out new strips. The state object is always
 * changed in place, because the run holds on to it.
 */
import { PUZZLE_HEROES, whoIsIt } from '../../content/events/puzzle';
import type { PuzzleSlot } from '../../content/protocol/ActivityPuzzle';
import type { ById } from '../../content/records';
import { range } from '../../content/world/words';
import { pick, shuffled } from '../../src/rules/chance';
import { EVENT } from '../../src/rules/events';
import { isSolved, lockCount, PUZZLE_STRIPS, spinCost } from '../../src/rules/fair';
import { type Player, refuse, serverModule } from '../frame';
import { eventType } from '../shared/events';
import { give, take } from '../shared/holdings';
import { setting } from '../shared/tables';
import { roomFor } from '../shared/visitors';

type Strips = ById<PuzzleSlot>;
/**
 * Positions count from 1 and begin unlocked: [5, 7] becomes 1: id 5 and 2: id 7.
 */
const laidOut = (ids: readonly number[]): Strips => Object.fromEntries(ids.map((id, i) => [i + 1, { id, lock: 0 }]));
/** Random strips with each hero equally often, so that no picture begins half done. */
const mixed = (p: Player): Strips => laidOut(shuffled(range(PUZZLE_STRIPS), p.random).map(n => 1 + (n % PUZZLE_HEROES.length)));
/**
 * Holds only for solved strips: then all show the same hero, so the first one tells which. Callers
 * check isSolved before.
 */
const prizeOf = (strips: Strips, rows: ReturnType<typeof whoIsIt>) => [[rows.cases[strips[1].id].petId, 1] as const, ...rows.pay];
function halfDone(strips: Strips): void {
  // Hero 2 lies at positions 2, 3 and 5, and just these get locked, which leaves three strips to
  // spin.
  Object.assign(strips, laidOut([1, 2, 2, 3, 2, 1]));
  for (const slot of Object.values(strips)) slot.lock = Number(slot.id === 2);
}

const puzzle = eventType(EVENT.WHO_IS_IT, {
  rows: whoIsIt,
  fresh: mixed,
  ready: { mid: (_p, { state }) => halfDone(state), full: (_p, { state }) => halfDone(state) },
  owed: ({ state, rows }) => (isSolved(state) ? prizeOf(state, rows) : []),
});

/** Who Is It: six strips are spun until they show one hero. */
serverModule('ActivityPuzzle', {
  requests: {
    query: (p, actId) => p.push.ActivityPuzzle.onQuery(puzzle(p, actId).state),
    changeLock(p, actId, position) {
      const { state } = puzzle(p, actId);
      const slot = state[position] ?? refuse('common_game_praram');
      slot.lock = 1 - slot.lock;
      if (lockCount(state) >= PUZZLE_STRIPS) refuse('puzzle_cannot_lock');
      p.push.ActivityPuzzle.onChangeLock({ [position]: slot.lock });
    },
    spinning(p, actId) {
      const { state, rows } = puzzle(p, actId);
      // a solved puzzle must be claimed, not spun again
      if (isSolved(state)) refuse('common_game_praram');
      // The price depends on the strips as they stand, locks included, so it is worked out before
      // anything is drawn.
      take(p, { [setting('puzzle_ticket_item_id')]: spinCost(state) }, 'activity_draw_ticket_not_enough');
      // The entries hold the slots of the state themselves. The next line therefore changes the
      // state, and the same list then carries the new heroes to the client.
      const free = Object.entries(state).filter(([, { lock }]) => !lock);
      for (const [, slot] of free) slot.id = pick(Object.values(rows.cases), p.random).id;
      p.push.ActivityPuzzle.onUpdate(Object.fromEntries(free));
    },
    exchange(p, actId) {
      const { state, rows } = puzzle(p, actId);
      if (!isSolved(state)) refuse('puzzle_cannot_exchange');
      // The prize includes a hero, so there must be room for one before anything is given.
      if (roomFor(p) < 1) refuse('puzzle_pet_count_limit');
      // Must come before the strips are mixed again, since the prize is read from them.
      const dropData = give(p, prizeOf(state, rows));
      Object.assign(state, mixed(p));
      p.push.ActivityPuzzle.onExchange({ dropData });
      p.push.ActivityPuzzle.onQuery(state);
    },
  },
});
