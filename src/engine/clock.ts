// The game's time: updates, timers and all that moves are driven from here, one step a frame.
import { guarded } from './platform';

type Tick = (dt: number) => void;
/** The owner of timers; they pause while it is inactive. */
type Owner = object & { readonly isResting?: boolean };
interface Timer {
  fn: Tick;
  interval: number;
  left: number;
  passed: number;
  repeat: number;
  /** The frame in which the timer was set: it counts from the next one on. */
  born: number;
}

class Clock {
  timeScale = 1;
  /** A frame of more seconds counts as one of these: the game then runs slower, and all of it alike. */
  longestFrame = Number.POSITIVE_INFINITY;
  /** Seconds of game time since the start. */
  time = 0;
  /** Game time of this frame. */
  deltaTime = 0;
  frame = 0;
  private readonly timers = new Map<object, Set<Timer>>();
  private readonly systems: { order: number; run: Tick }[] = [];

  /** One frame: dt is real seconds. */
  step(dt: number) {
    this.frame++;
    this.deltaTime = Math.min(dt, this.longestFrame) * this.timeScale;
    this.time += this.deltaTime;
    for (const s of this.systems) s.run(this.deltaTime);
  }

  /** Adds a function that runs every frame, lower orders first: 10 starts and updates, 15 contacts, 20 timers, 30 tweens, 40 skeletons, 90 destruction, 95 and later what was changed and shows. */
  addSystem(order: number, run: Tick) {
    this.systems.push({ order, run });
    this.systems.sort((a, b) => a.order - b.order);
  }

  /** Calls fn(seconds since its last call) after delay, then every interval seconds, at most once a frame; repeat is how often after the first time. The same fn a second time only changes the interval. */
  schedule(fn: Tick, interval = 0, target: Owner = this, repeat = Number.POSITIVE_INFINITY, delay = interval) {
    let own = this.timers.get(target);
    if (!own) this.timers.set(target, (own = new Set()));
    for (const t of own)
      if (t.fn === fn) {
        t.interval = interval;
        return;
      }
    own.add({ fn, interval, left: delay, passed: 0, repeat, born: this.frame });
  }

  scheduleOnce(fn: Tick, delay = 0, target: Owner = this) {
    this.schedule(fn, 0, target, 0, delay);
  }

  unschedule(fn: Tick, target: Owner = this) {
    const own = this.timers.get(target);
    if (!own) return;
    for (const t of own) if (t.fn === fn) own.delete(t);
    if (!own.size) this.timers.delete(target);
  }

  unscheduleAll(target: Owner = this) {
    this.timers.get(target)?.clear();
    this.timers.delete(target);
  }

  get timerCount() {
    return [...this.timers.values()].reduce((n, own) => n + own.size, 0);
  }

  private runTimers(dt: number) {
    for (const [target, own] of this.timers) {
      if ((target as Owner).isResting) continue;
      for (const t of own) {
        if (t.born === this.frame) continue;
        t.left -= dt;
        t.passed += dt;
        if (t.left > 1e-9) continue;
        const passed = t.passed;
        t.passed = 0;
        t.left = t.interval > 0 ? t.interval + (t.left % t.interval) : 0; // the overshoot counts for the next time, so the timer doesn't drift
        if (t.repeat-- <= 0) this.unschedule(t.fn, target);
        guarded(() => t.fn.call(target, passed)); // so that methods can be scheduled as they are
      }
    }
  }

  constructor() {
    this.addSystem(20, dt => this.runTimers(dt));
  }
}

export const clock = new Clock();
