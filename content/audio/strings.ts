// Plucked strings: a loop of delay that loses its brightness at each round (Karplus-Strong), struck through a wooden body.
import { bent, clamp, type Dice, dice, RATE, ramp, samples, TAU, type Wave } from './basics';

/**
 * ring: seconds until a low (110 Hz) and a high (880 Hz) string has faded; shine: seconds until its overtones at 3 kHz have
 * touch: where the string is plucked (0.5 = middle); soft: how dull the finger is (Hz); warm: where overtones begin to thin out (Hz)
 * nail: its click; tail: how long a note rings on after its time; yin: trembling of the left hand [cents, turns a second, starts after]
 * body: the wood, [Hz, seconds, strength] each
 */
interface Plucked {
  ring: readonly [low: number, high: number];
  shine: number;
  touch: number;
  soft: number;
  warm: number;
  nail: number;
  tail: number;
  yin: readonly [cents: number, turns: number, after: number];
  body: readonly (readonly [hz: number, seconds: number, strength: number])[];
}
export const PLUCKED: Readonly<Record<string, Plucked>> = {
  guqin: {
    ring: [7, 2.6],
    shine: 0.42,
    touch: 0.17,
    soft: 2600,
    warm: 700,
    nail: 0.05,
    tail: 2.6,
    yin: [16, 4.4, 0.35],
    body: [
      [98, 0.09, 0.8],
      [187, 0.07, 0.7],
      [310, 0.05, 0.5],
      [520, 0.03, 0.35],
      [900, 0.018, 0.2],
    ],
  },
  guzheng: {
    ring: [5, 2.4],
    shine: 1.05,
    touch: 0.13,
    soft: 7200,
    warm: 1300,
    nail: 0.16,
    tail: 1.5,
    yin: [14, 5.3, 0.3],
    body: [
      [160, 0.05, 0.5],
      [290, 0.045, 0.6],
      [470, 0.035, 0.5],
      [830, 0.02, 0.4],
      [1600, 0.012, 0.3],
    ],
  },
  pipa: {
    ring: [1.9, 0.95],
    shine: 0.4,
    touch: 0.09,
    soft: 8200,
    warm: 1700,
    nail: 0.34,
    tail: 0.35,
    yin: [12, 6, 0.2],
    body: [
      [240, 0.03, 0.5],
      [430, 0.03, 0.8],
      [760, 0.022, 0.8],
      [1250, 0.014, 0.6],
      [2300, 0.008, 0.4],
    ],
  },
};

/** The finger: a short push, longer when it is soft, through the body's wood and thinned by the place where it happens. */
function finger(like: Plucked, hz: number, loud: number, chance: Dice): Wave {
  const n = Math.round(RATE * 0.07);
  const e = new Float32Array(n);
  for (const [f, fall, g] of like.body) {
    const w = (TAU * f * (1 + chance.near(0.01))) / RATE;
    const d = Math.exp(-6.91 / (fall * 2 * RATE));
    for (let i = 0, a = g * 0.1; i < n; i++, a *= d) e[i] += a * Math.sin(w * i);
  }
  const width = Math.max(3, RATE / (like.soft * (0.4 + 0.7 * loud)));
  for (let i = 0; i < 2 * width; i++) e[i] += (0.5 - 0.5 * Math.cos((Math.PI * i) / width)) * (2 / width);
  const click = 1 - Math.exp((-TAU * 7000) / RATE);
  for (let i = 0, y = 0; i < 48; i++) {
    y += click * (like.nail * loud * (chance() * 2 - 1) - y);
    e[i] += y * Math.sin((Math.PI * (i + 0.5)) / 48);
  }
  const thin = 1 - Math.exp((-TAU * like.warm * (0.55 + 0.65 * loud)) / RATE);
  for (let i = 0, y = 0; i < n; i++) e[i] = y += thin * (e[i] - y);
  const gap = Math.max(1, Math.round((like.touch * RATE) / hz));
  const out = new Float32Array(n + gap);
  for (let i = 0; i < n; i++) {
    out[i] += e[i];
    out[i + gap] -= e[i];
  }
  return out;
}

/** The moments when a finger strikes: once, or `roll` times a second for a trembling note. */
function strokes(like: Plucked, hz: number, long: number, loud: number, roll: number, chance: Dice) {
  const out: [at: number, push: Wave][] = [[0, finger(like, hz, loud, chance)]];
  if (!roll) return out;
  for (let t = 1 / roll; t < long - 0.03; t += (1 + chance.near(0.12)) / roll) {
    const swell = 0.62 + 0.3 * Math.sin((Math.PI * t) / long);
    out.push([Math.round(t * RATE), finger(like, hz, loud * chance.from(0.7, 1), chance).map(x => x * swell)]);
  }
  return out;
}

/** The string itself: goes round, loses `g` at each round and more of it above, so that 3 kHz fades in `shine` seconds. */
function ringing(hz: number, fall: number, shine: number, hits: readonly [number, Wave][], out: Wave): Wave {
  const period = RATE / hz;
  const w = TAU / period;
  const g = 10 ** (-3 / (hz * fall));
  // One-pole damping a, found from how much more 3 kHz has to lose in one round than the ground tone.
  const m = (10 ** (-3 / hz / Math.min(shine, fall * 0.9)) / g) ** 2;
  const q = 1 - m * Math.cos((TAU * 3000) / RATE);
  const a = m >= 1 ? 0 : (q - Math.sqrt(q * q - (1 - m) ** 2)) / (1 - m);
  // What the damping delays has to be taken off the line; the fraction of a sample is made by an all-pass.
  const rest = period - Math.atan2(a * Math.sin(w), 1 - a * Math.cos(w)) / w;
  const whole = Math.floor(rest - 0.4);
  const pass = Math.sin(((1 - rest + whole) * w) / 2) / Math.sin(((1 + rest - whole) * w) / 2);
  const line = new Float32Array(whole);
  let y = 0;
  let x1 = 0;
  let y1 = 0;
  let now = 0;
  for (let i = 0, k = 0; i < out.length; i++) {
    while (now + 1 < hits.length && hits[now + 1][0] <= i) now++;
    let into = 0;
    for (let j = Math.max(0, now - 1); j <= now; j++) if (i - hits[j][0] < hits[j][1].length) into += hits[j][1][i - hits[j][0]];
    const touched = now + 1 < hits.length && hits[now + 1][0] - i < 180 ? 0.8 : 1; // the next finger already lies on the string
    y = (1 - a) * line[k] + a * y;
    const z = pass * (y - y1) + x1;
    x1 = y;
    y1 = z;
    out[i] = line[k] = into + g * touched * z;
    if (++k === whole) k = 0;
  }
  return out;
}

export interface Pluck {
  hz: number;
  long?: number;
  loud?: number;
  from?: number;
  roll?: number;
  still?: boolean;
  like?: string;
  seed?: number;
}
/**
 * One string. long: until the next note takes the finger; loud: 0…1; from: slides in from so many half-tones away;
 * roll: strokes a second, for a trembling note; still: no trembling of the left hand.
 */
export function pluck({ hz, long = 1, loud = 0.7, from = 0, roll = 0, still = false, like = 'guzheng', seed = 1 }: Pluck): Wave {
  const p = PLUCKED[like];
  const chance = dice(seed);
  const high = clamp(Math.log2(hz / 110) / 3, -0.3, 1.3);
  const fall = p.ring[0] * (p.ring[1] / p.ring[0]) ** high;
  const out = ringing(hz, fall, p.shine, strokes(p, hz, long, loud, roll, chance), samples(Math.min(long + p.tail, fall * 1.1)));

  // Equally loud whatever the pitch, and taken back after its time.
  const n = Math.min(out.length, Math.round(RATE * 0.12));
  const level = (0.25 * loud ** 1.3) / Math.sqrt(out.subarray(0, n).reduce((s, x) => s + x * x, 0) / n + 1e-12);
  const damp = Math.max(long, 0.06);
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE - damp;
    const left = t > 0 ? Math.exp((-3.2 * t) / p.tail) * (1 - ramp(t, p.tail * 0.6, p.tail)) : 1;
    out[i] *= level * left * Math.min(1, (out.length - i) / 400);
  }

  const [cents, turns, after] = p.yin;
  const wave = still || roll || long < after + 0.25 ? 0 : cents / 1200;
  if (!wave && !from) return out;
  const trembling = (t: number) => wave * ramp(t, after, after + 0.35) * Math.exp(-t * 0.5) * Math.sin(TAU * turns * (t - after));
  return bent(out, t => 2 ** ((from / 12) * (1 - ramp(t, 0.05, 0.17)) + trembling(t)));
}
