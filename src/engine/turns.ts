// Whose turn it is to be fetched: the newest screen's files come first, since it stands before the player, and what nobody waits for yet comes last.

/** The turn of what is fetched ahead of its use. */
export const LATER = 0;
/** The turn of what is being asked for, when it isn't the newest. */
let asking: number | undefined;

function within(turn: number | undefined, ask: () => void) {
  const before = asking;
  asking = turn;
  try {
    ask();
  } finally {
    asking = before;
  }
}

export const turns = {
  /** The turn of the screen that was opened last. */
  newest: 1,
  /** The turn of a file that is asked for now. */
  get now(): number {
    return asking ?? turns.newest;
  },
  /** A screen opens: what is asked for from now on comes before all that waits. */
  newScreen: () => void turns.newest++,
  /** Whatever this asks for gives way to all others. */
  later: (ask: () => void) => within(LATER, ask),
  /** An answer that asks for more does so in the turn of its own question, whatever has opened meanwhile. */
  keep<A extends unknown[]>(answer: (...values: A) => void): (...values: A) => void {
    const turn = turns.now;
    return (...values) => within(turn, () => answer(...values));
  },
};
