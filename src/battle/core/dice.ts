// Chance in a battle. Each battle has dice of its own: the same seed gives the same battle.

export class dice {
  private state: number;

  constructor(seed: number) {
    this.state = seed | 0;
  }

  /** From 0 to below 1. */
  private roll(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let t = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  }

  /** A whole number from low to high; each end comes half as often as a number between them. */
  getRandomNum(low: number, high: number): number {
    return low + Math.round(this.roll() * (high - low));
  }

  /** Whole percents count; what is no number always hits. */
  isChanceHitRand(percent: number): boolean {
    const whole = Math.abs(Math.floor(percent));
    if (whole === 0) return false;
    return !(whole < 100) || this.getRandomNum(1, 10000) <= 100 * whole;
  }

  /** A chance in 1/10000. */
  hits(rate: number): boolean {
    return this.isChanceHitRand(rate / 100);
  }

  /** One of the list, by the same uneven draw. */
  pick<T>(list: readonly T[]): T {
    return list[this.getRandomNum(0, list.length - 1)];
  }
}
