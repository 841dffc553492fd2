/** A rate limit: allows a burst of `most`, then `perSecond`. Times are in seconds. */
export class Budget {
  private left: number;
  private since?: number;

  constructor(
    private readonly most: number,
    private readonly perSecond: number,
  ) {
    this.left = most;
  }

  /** Seconds until `amount` is available; 0 when it is. */
  waitFor(amount: number, now: number): number {
    // the clock may have been set back
    this.left = Math.min(this.most, this.left + Math.max(0, now - (this.since ?? now)) * this.perSecond);
    this.since = now;
    return Math.max(0, (amount - this.left) / this.perSecond);
  }

  spend(amount: number): void {
    this.left -= amount;
  }
}
