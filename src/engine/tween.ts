// Moves numbers of an object from here to there: tween(node).to(0.3, { x: 100 }, { easing: 'backOut' }).call(done).start().
import { clock } from './clock';
import { Component } from './component';
import { easings } from './easings';
import { Node } from './node';
import { guarded } from './platform';

export type Easing = keyof typeof easings | ((t: number) => number);
export interface TweenOptions<T> {
  easing?: Easing;
  /** Called at every step, with the progress from 0 to 1. */
  onUpdate?: (target: T, ratio: number) => void;
}
/** The numbers of an object. */
export type Numbers<T> = { readonly [K in keyof T as T[K] extends number ? K : never]?: number };
// biome-ignore lint/suspicious/noExplicitAny: a tween of whatever target
type AnyTween = Tween<any>;

/** One step of a tween. run gets the time and returns what it didn't need; undefined while the step goes on. */
interface Step {
  begin?(): void;
  run(dt: number): number | undefined;
}

const running = new Set<AnyTween>();
/** The tween that runs right now, with all that is inside it. */
let current: AnyTween | null = null;

export class Tween<T extends object> {
  private steps: Step[] = [];
  private at = -1;
  private mark: number | undefined;
  /** The frame in which the tween was started: it moves from the next one on. */
  private born = -1;

  constructor(readonly target: T) {}

  to(seconds: number, values: Numbers<T>, options: TweenOptions<T> = {}) {
    return this.move(seconds, values, options, false);
  }
  by(seconds: number, values: Numbers<T>, options: TweenOptions<T> = {}) {
    return this.move(seconds, values, options, true);
  }
  private move(seconds: number, values: Numbers<T>, { easing = 'linear', onUpdate }: TweenOptions<T>, relative: boolean) {
    const target = this.target as Record<string, number>;
    const keys = Object.keys(values);
    const goals = Object.values(values as Record<string, number>);
    const ease = typeof easing === 'function' ? easing : easings[easing];
    let from: number[] = [];
    let passed = 0;
    return this.step({
      begin: () => {
        passed = 0;
        from = keys.map(key => target[key]);
      },
      run: dt => {
        passed += dt;
        const ratio = seconds > 0 ? Math.min(1, passed / seconds) : 1;
        const k = ease(ratio);
        for (let i = 0; i < keys.length; i++) {
          const end = relative ? from[i] + goals[i] : goals[i];
          target[keys[i]] = ratio === 1 && k === 1 ? end : from[i] + (end - from[i]) * k;
        }
        if (onUpdate) guarded(onUpdate, this.target, ratio);
        return ratio === 1 ? passed - Math.max(0, seconds) : undefined;
      },
    });
  }
  delay(seconds: number) {
    let left = 0;
    return this.step({
      begin: () => void (left = seconds),
      run: dt => {
        left -= dt;
        return left <= 0 ? -left : undefined;
      },
    });
  }
  call(fn: (target: T) => void) {
    return this.step({
      run: dt => {
        guarded(fn, this.target);
        return dt;
      },
    });
  }
  /** Runs tweens at the same time, and goes on when the last of them is done. */
  parallel(...tweens: AnyTween[]) {
    let left: (number | undefined)[] = [];
    return this.step({
      begin: () => {
        for (const t of tweens) t.rewind();
        left = tweens.map(() => undefined);
      },
      run: dt => {
        tweens.forEach((t, i) => {
          if (left[i] === undefined) left[i] = t.run(dt);
          else left[i]! += dt;
        });
        return left.includes(undefined) ? undefined : Math.min(...(left as number[]));
      },
    });
  }
  /** Runs tweens one after the other. */
  sequence(...tweens: AnyTween[]) {
    for (const t of tweens) this.repeat(1, t);
    return this;
  }
  /** Runs t n times; without t, all steps so far run n times in all. */
  repeat(n: number, t?: AnyTween): this {
    if (!t) {
      const all = new Tween(this.target);
      all.steps = this.steps;
      this.steps = [];
      return this.repeat(n, all);
    }
    let left = 0;
    return this.step({
      begin: () => {
        left = n;
        t.rewind();
      },
      run: dt => {
        let over: number | undefined = dt;
        while (left > 0) {
          const before: number = over;
          over = t.run(over);
          if (over === undefined) return undefined;
          left--;
          t.rewind();
          if (over >= before && left > 1e6) return undefined; // steps without length, for ever: once a frame is enough
        }
        return over;
      },
    });
  }
  repeatForever(t?: AnyTween) {
    return this.repeat(Number.POSITIVE_INFINITY, t);
  }
  private step(step: Step) {
    this.steps.push(step);
    return this;
  }

  tag(tag: number) {
    this.mark = tag;
    return this;
  }
  hasTag(tag: number) {
    return this.mark === tag;
  }
  start() {
    this.born = clock.frame;
    this.rewind();
    running.add(this);
    return this;
  }
  stop() {
    running.delete(this);
    return this;
  }
  get isNew() {
    return this.born === clock.frame;
  }

  rewind() {
    this.at = -1;
  }
  /** Advances the tween by dt. Returns the time left over at its end, undefined before it. */
  run(dt: number): number | undefined {
    let left: number | undefined = dt;
    if (this.at < 0) this.enter(0);
    while (this.at < this.steps.length) {
      left = this.steps[this.at].run(left);
      if (left === undefined || !running.has(current!)) return undefined; // stopped by what it called
      this.enter(this.at + 1);
    }
    return left;
  }
  private enter(at: number) {
    this.at = at;
    this.steps[at]?.begin?.();
  }
}

/** Whether a target's tweens run: those of an inactive node pause, those of a destroyed node end. */
function state(target: object): 'runs' | 'rests' | 'gone' {
  const node = target instanceof Component ? target.node : target instanceof Node ? target : null;
  if (!node) return 'runs';
  return !node.isValid ? 'gone' : node.activeInHierarchy ? 'runs' : 'rests';
}

function advance(t: AnyTween) {
  const now = state(t.target);
  if (now === 'rests' || t.isNew) return;
  current = t;
  if (now === 'gone' || t.run(clock.deltaTime) !== undefined) running.delete(t);
}
clock.addSystem(30, () => {
  for (const t of running) guarded(advance, t);
});

export const tween = <T extends object>(target: T) => new Tween(target);
export function stopTweens(target: object) {
  for (const t of running) if (t.target === target) running.delete(t);
}
/** Stops the tweens with a tag; without a target, those of every target. */
export function stopTweensByTag(tag: number, target?: object) {
  for (const t of running) if (t.hasTag(tag) && (!target || t.target === target)) running.delete(t);
}
export const tweenCount = () => running.size;
