// Moves numbers of an object from here to there.

export const easings = {
  linear: (t: number) => t,
  backIn: (t: number) => t * t * (2.70158 * t - 1.70158),
  backOut: (t: number) => 1 + (t - 1) ** 2 * (2.70158 * (t - 1) + 1.70158),
};
export type Easing = keyof typeof easings | ((t: number) => number);

export interface TweenOptions<T> {
  easing?: Easing;
  onUpdate?: (target: T, ratio: number) => void;
}
/** The numbers of an object. */
export type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

export class Tween<T extends object> {
  constructor(readonly target: T) {}
  to(_seconds: number, _values: Numbers<T>, _options: TweenOptions<T> = {}): this {
    return this;
  }
  by(_seconds: number, _values: Numbers<T>, _options: TweenOptions<T> = {}): this {
    return this;
  }
  delay(_seconds: number): this {
    return this;
  }
  call(_fn: (target: T) => void): this {
    return this;
  }
  // biome-ignore lint/suspicious/noExplicitAny: tweens of other targets may run within
  parallel(..._tweens: Tween<any>[]): this {
    return this;
  }
  // biome-ignore lint/suspicious/noExplicitAny: as above
  sequence(..._tweens: Tween<any>[]): this {
    return this;
  }
  /** Runs t, or all steps so far, n times. */
  // biome-ignore lint/suspicious/noExplicitAny: as above
  repeat(_n: number, _t?: Tween<any>): this {
    return this;
  }
  // biome-ignore lint/suspicious/noExplicitAny: as above
  repeatForever(_t?: Tween<any>): this {
    return this;
  }
  tag(_tag: number): this {
    return this;
  }
  start(): this {
    return this;
  }
  stop(): this {
    return this;
  }
}

export const tween = <T extends object>(target: T) => new Tween(target);
export function stopTweens(_target: object) {}
export function stopTweensByTag(_tag: number, _target?: object) {}
