// What comes back by the clock, one at a time, up to a cap: pickaxes, Hunt Tokens.

export interface Supply {
  count: number;
  /** When the refill of the next one began; 0: none is running. */
  since: number;
}

/** The supply at this moment, refills included. Time already spent on the next one is kept. */
export function refilled({ count, since }: Supply, now: number, most: number, seconds: number): Supply {
  if (count >= most || !since || !seconds) return { count, since };
  const come = Math.max(0, Math.floor((now - since) / seconds));
  return count + come >= most ? { count: most, since: 0 } : { count: count + come, since: since + come * seconds };
}
