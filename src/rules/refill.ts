// What comes back by the clock, one at a time, up to a cap: pickaxes, Hunt Tokens.

/** The cap, and the seconds that each one takes. */
interface Pace {
  most: number;
  seconds: number;
}

/** Such a supply in a record, which names two fields of its own for it: how many there are, and since when the next one is coming (0: none is). */
export class refill<Count extends string, Since extends string> {
  constructor(
    private readonly count: Count,
    private readonly since: Since,
  ) {}

  /** The supply at this moment, refills included. Time already spent on the next one is kept. */
  at(record: Readonly<Record<Count | Since, number>>, now: number, { most, seconds }: Pace): Record<Count | Since, number> {
    const [count, since] = [record[this.count], record[this.since]];
    if (count >= most || !since || !seconds) return this.of(count, since);
    const come = Math.max(0, Math.floor((now - since) / seconds));
    return count + come >= most ? this.of(most, 0) : this.of(count + come, since + come * seconds);
  }

  /** The same after some more have been given or taken. Above the cap nothing comes back. */
  with(more: number, record: Readonly<Record<Count | Since, number>>, now: number, pace: Pace): Record<Count | Since, number> {
    const before = this.at(record, now, pace);
    const count = before[this.count] + more;
    return this.of(count, count >= pace.most ? 0 : Math.min(before[this.since] || now, now));
  }

  /** Seconds until the next one is there; 0: none is coming. */
  nextIn(record: Readonly<Record<Count | Since, number>>, now: number, pace: Pace): number {
    const supply = this.at(record, now, pace);
    return supply[this.since] && supply[this.count] < pace.most ? Math.max(0, supply[this.since] + pace.seconds - now) : 0;
  }

  private of = (count: number, since: number) => ({ [this.count]: count, [this.since]: since }) as Record<Count | Since, number>;
}
