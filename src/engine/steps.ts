// The game in steps: nothing happens but when whoever owns the clock says so.
import { clock } from './clock';
import { Listeners } from './platform';
import { finger } from './touch';

interface Timer {
  id: number;
  due: number;
  every: number | null;
  fn: () => void;
}

/** Timers that fire only when step() is called. */
class Timers {
  private readonly all = new Map<number, Timer>();
  private last = 0;
  constructor(
    public now: number,
    private readonly failed: (error: unknown) => void,
  ) {}

  /** Advances the time and fires the due timers, in order. Timers set meanwhile wait for the next step. */
  step(ms: number) {
    this.now += ms;
    const due = [...this.all.values()].filter(t => t.due <= this.now).sort((a, b) => a.due - b.due || a.id - b.id);
    for (const t of due) {
      if (!this.all.has(t.id)) continue;
      if (t.every === null) this.all.delete(t.id);
      else t.due = Math.max(t.due + t.every, this.now);
      try {
        t.fn();
      } catch (error) {
        this.failed(error);
      }
    }
  }
  private wait(fn: () => void, ms: number, every: number | null) {
    const id = ++this.last;
    this.all.set(id, { id, due: this.now + Math.max(0, ms || 0), every, fn });
    return id;
  }

  /** The clock and timer functions, for use in a Platform. */
  readonly services = {
    now: () => this.now,
    setTimeout: (fn: () => void, ms: number) => this.wait(fn, ms, null),
    setInterval: (fn: () => void, ms: number) => this.wait(fn, ms, ms || 0),
    clearTimeout: (id: number) => void this.all.delete(id),
    clearInterval: (id: number) => void this.all.delete(id),
  };
}

export class Steps {
  readonly timers: Timers;
  readonly finger = finger;
  protected readonly errors: unknown[] = [];
  protected readonly hidden = new Listeners();
  protected readonly shown = new Listeners();

  /** now: milliseconds since 1970. draw: brings the picture up to date; steps leave that to whoever looks. */
  constructor(
    now: number,
    readonly draw: () => void = () => {},
  ) {
    this.timers = new Timers(now, error => void this.errors.push(error));
  }

  /** Runs one frame. Throws the first error that was met in it, when nobody else takes it. */
  step(seconds = 1 / 60) {
    this.timers.step(seconds * 1000);
    clock.step(seconds);
    if (this.errors.length) throw this.errors.splice(0)[0];
  }
  /** Runs as many frames as that time takes. */
  run(seconds: number, frame = 1 / 60) {
    for (let left = seconds; left > 1e-9; left -= frame) this.step(Math.min(frame, left));
  }
  /** A tap at a point of the world, a frame long. */
  tap(x: number, y: number) {
    finger.down(x, y);
    this.step();
    finger.up(x, y);
  }
  /** The game goes to the background, and comes back. */
  hide() {
    this.hidden.call();
  }
  show() {
    this.shown.call();
  }
}
