// Where the main screens take what features bring along. A feature calls these in its install().
import type { RedPoints } from '../../content/protocol/Player';

/** Steps that features add, run in rising order: 0 unless said otherwise. */
function steps<T extends unknown[]>() {
  const list: { order: number; run: (...values: T) => void }[] = [];
  return {
    add(run: (...values: T) => void, order = 0): void {
      list.push({ order, run });
      list.sort((a, b) => a.order - b.order);
    },
    run(...values: T): void {
      for (const step of list) step.run(...values);
    },
  };
}

/** The player has entered the game and the main scene stands: time for a feature's first questions to the server. */
export const entering = steps();
/** A returning player sees the idle screen first: time for a feature's pop-up. */
export const welcoming = steps();
/** The server's summary for red points, every 20 seconds: each feature takes its own fields. */
export const summary = steps<[RedPoints]>();
