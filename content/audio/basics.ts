// What every sound is made of: samples, chance, envelopes, filters. All sounds are mono Float32Arrays at RATE.
export const RATE = 22050;
export const TAU = Math.PI * 2;

/** Mono samples. */
export type Wave = Float32Array<ArrayBuffer>;
/** A curve, given as points that are joined by straight lines. */
export type Points = readonly (readonly [at: number, value: number])[];
/** A sound within another: what, when, how loud (a factor, or dB where a recipe says so). */
export type Layer = readonly [sound: Wave, at?: number, loud?: number];
export interface Dice {
  (): number;
  near(x: number): number;
  from(a: number, b: number): number;
}

/** Seeded chance: dice() gives 0…1, near(x) about -x…x and mostly small, from(a, b) anything between. The same seed gives the same sound. */
export function dice(seed = 1): Dice {
  let s = (seed * 2654435761) >>> 0 || 1;
  const next = () => {
    s = (s + 0x6d2b79f5) | 0;
    let t = Math.imul(s ^ (s >>> 15), 1 | s);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  const near = (x: number) => (next() + next() + next() - 1.5) * x * 0.9;
  const from = (a: number, b: number) => a + (b - a) * next();
  return Object.assign(next, { near, from });
}

export const samples = (seconds: number): Wave => new Float32Array(Math.max(1, Math.round(seconds * RATE)));
export const hzOf = (midi: number) => 440 * 2 ** ((midi - 69) / 12);
export const gainOf = (db: number) => 10 ** (db / 20);
export const clamp = (x: number, a = 0, b = 1) => Math.min(b, Math.max(a, x));
/** Soft step from 0 to 1 while x goes from a to b. */
export const ramp = (x: number, a: number, b: number) => {
  const t = clamp((x - a) / (b - a));
  return t * t * (3 - 2 * t);
};
/** Value at t on a path of [time, value] points, straight in between. */
export function along(points: Points, t: number) {
  let i = 1;
  while (i < points.length - 1 && points[i][0] < t) i++;
  const [a, x] = points[i - 1];
  const [b, y] = points[i];
  return x + (y - x) * clamp((t - a) / (b - a || 1));
}

/** Adds a sound into another at a moment; what hangs over the end is lost, or comes in again at the start with `wrap`. */
export function add(into: Wave, sound: Wave, at = 0, gain = 1, wrap = false) {
  const start = Math.round(at * RATE);
  const n = into.length;
  for (let i = 0; i < sound.length; i++) {
    let k = start + i;
    if (wrap) k = ((k % n) + n) % n;
    else if (k < 0) continue;
    else if (k >= n) break;
    into[k] += sound[i] * gain;
  }
  return into;
}
/** Several sounds as one: blend([sound, at, gain], …). */
export function blend(...parts: Layer[]): Wave {
  const out = new Float32Array(Math.max(...parts.map(([s, at = 0]) => s.length + Math.round(at * RATE))));
  for (const [s, at, gain] of parts) add(out, s, at, gain);
  return out;
}
/** A loop and not map(), which takes ten times as long over the millions of samples of a track. */
export function louder(sound: Wave, gain: number): Wave {
  const out = new Float32Array(sound.length);
  for (let i = 0; i < out.length; i++) out[i] = sound[i] * gain;
  return out;
}
export const shaped = (sound: Wave, f: (t: number) => number) => sound.map((x, i) => x * f(i / RATE));
/** Fades a sound out over its whole length. rise: the fraction of it that fades in. */
export const fading = (sound: Wave, rise = 0.04, power = 1.5) =>
  sound.map((x, i, a) => x * Math.min(1, (i + 1) / (a.length * rise + 1)) * (1 - i / a.length) ** power);
/** Strike and decay: there within `rise`, 60 dB down after `fall` seconds. */
export const decay = (t: number, fall: number, rise = 0.001) => (t < rise ? t / rise : 1) * Math.exp((-6.91 * t) / fall);

/** Brings the loudest tenth of a second to a level (0 dB = full scale), so that sounds of all makes are comparable. */
export function even(sound: Wave, db = -12): Wave {
  const w = Math.min(sound.length, Math.round(RATE * 0.1));
  let sum = 0;
  let top = 0;
  for (let i = 0; i < sound.length; i++) {
    sum += sound[i] ** 2 - (i >= w ? sound[i - w] ** 2 : 0);
    top = Math.max(top, sum);
  }
  const g = top ? gainOf(db) / Math.sqrt(top / w) : 0;
  return louder(sound, g);
}

/** Two-pole filter that can be moved while it runs: f(x, hz, q) gives { low, band, high }. */
export function filter() {
  const out = { low: 0, band: 0, high: 0 };
  // in an object: a number in a closure's variable is allocated anew at each sample
  const held = { a: 0, b: 0, hz: 0, g: 0 };
  return (x: number, hz: number, q = Math.SQRT1_2) => {
    if (hz !== held.hz) {
      held.g = Math.tan((Math.PI * Math.min(hz, RATE * 0.46)) / RATE);
      held.hz = hz;
    }
    const { a, b, g } = held;
    const k = 1 / q;
    const v = (a + g * (x - b)) / (1 + g * (g + k));
    const w = b + g * v;
    held.a = 2 * v - a;
    held.b = 2 * w - b;
    out.low = w;
    out.band = v * k;
    out.high = x - k * v - w;
    return out;
  };
}
/** Slow wandering between 0 and 1, about `speed` turns a second. */
export function drift(chance: Dice, speed: number) {
  let a = chance();
  let b = chance();
  let t = 0;
  return () => {
    t += speed / RATE;
    if (t >= 1) {
      t -= 1;
      a = b;
      b = chance();
    }
    return a + (b - a) * t * t * (3 - 2 * t);
  };
}
/** Plays a sound at a changing speed: ratio(t) 1 = as it is, 2 = an octave up. */
export function bent(sound: Wave, ratio: (t: number) => number): Wave {
  const out = new Float32Array(sound.length);
  // silence around it: reading beyond an array's ends is slow
  const wide = new Float32Array(sound.length + 3);
  wide.set(sound, 1);
  for (let i = 0, p = 0, r = 1; i < out.length && p < sound.length; i++, p += r) {
    if (i % 16 === 0) r = ratio(i / RATE);
    const k = Math.floor(p);
    const t = p - k;
    const a = wide[k];
    const b = wide[k + 1];
    const c = wide[k + 2];
    const d = wide[k + 3];
    out[i] = b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
  }
  return out;
}
