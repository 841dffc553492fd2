/** An allowance that is used up and grows back: a burst of `most`, and after that `perSecond`. Times are in seconds. */
export class Budget {
  private left: number;
  private since?: number;

  constructor(
    private readonly most: number,
    private readonly perSecond: number,
  ) {
    this.left = most;
  }

  /** How long it takes until so much is there; 0 when it is. */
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
