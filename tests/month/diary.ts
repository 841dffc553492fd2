// All that the player of the month has met so far. It is saved with each evening.
import { Findings } from '../support/findings';

/** The record of the month: levels, requests, lessons, goods and findings. */
export class Diary {
  day = 0;
  /** His level when he stopped being a newcomer, and on each evening since. */
  readonly levels: number[] = [];
  readonly findings = new Findings();
  readonly screens = new Set<string>();
  /** How often each request has changed the game. */
  readonly requests = new Map<string, number>();
  /** Groups of the table guide. */
  readonly lessons = new Set<number>();
  readonly goodsHad = new Set<number>();
  /** The goods that the game has said he lacks, each with the day on which it first did. */
  readonly goodsLacked = new Map<number, number>();
  /** For each condition that holds, the number of evenings in a row. */
  private streaks = new Map<string, number>();

  did(request: string): void {
    this.requests.set(request, (this.requests.get(request) ?? 0) + 1);
  }
  lack(good: number): void {
    if (!this.goodsLacked.has(good)) this.goodsLacked.set(good, this.day);
  }
  fault(kind: string, what: string, example = ''): void {
    this.findings.add(kind, what, `day ${this.day} ${example}`);
  }

  /** Call it once an evening with what holds now; returns what has held for `evenings` evenings in a row. */
  lasting(subject: string, present: Iterable<string>, evenings: number): string[] {
    const keys = [...present].map(what => `${subject} ${what}`);
    for (const key of this.streaks.keys()) if (key.startsWith(subject) && !keys.includes(key)) this.streaks.delete(key);
    for (const key of keys) this.streaks.set(key, (this.streaks.get(key) ?? 0) + 1);
    return [...present].filter((_, i) => this.streaks.get(keys[i])! >= evenings);
  }

  /** Rebuilds a Diary from a saved copy, which has lost its classes. */
  static from(saved: Diary): Diary {
    return Object.assign(new Diary(), saved, { findings: Object.assign(new Findings(), saved.findings) });
  }
}
