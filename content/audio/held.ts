// Instruments that hold a tone: flutes, mouth organ, bowed strings. A whole line is one breath or bow, so notes flow into each other.
import { clamp, type Dice, dice, drift, filter, RATE, ramp, samples, TAU, type Wave } from './basics';

/** A body with resonances [Hz, width, strength]: how much of a frequency comes out. */
const body = (peaks: readonly (readonly [number, number, number])[], floor: number) => (hz: number) =>
  peaks.reduce((s, [f, width, g]) => s + g / (1 + ((hz - f) / width) ** 2), floor);
const fiddle = body(
  [
    [430, 160, 0.7],
    [820, 230, 1],
    [1350, 300, 0.65],
    [2700, 600, 0.42],
  ],
  0.14,
);
const viol = body(
  [
    [150, 70, 0.6],
    [330, 120, 1],
    [640, 200, 0.7],
    [1400, 500, 0.25],
  ],
  0.08,
);
const list =
  (...x: number[]) =>
  (h: number) =>
    x[h - 1] ?? 0;

/**
 * parts: number of overtones; tone(h, hz): strength of overtone h, which lies at hz; edge: how much brighter a strong tone is
 * air: breath or bow in the sound; puff: the same at the start of a tone; rise, fall: seconds to speak and to end
 * glide: seconds from note to note; scoop: cents from below at a fresh start; yin: trembling [cents, turns a second, starts after]
 */
interface Held {
  parts: number;
  tone: (h: number, hz: number) => number;
  edge: number;
  air: number;
  puff: number;
  rise: number;
  fall: number;
  glide: number;
  scoop: number;
  yin: readonly [cents: number, turns: number, after: number];
}
/** One note of a line, in seconds. from: slides in from so many half-tones away; cut: not tied to the one before. */
export interface HeldNote {
  at: number;
  long: number;
  hz: number;
  loud: number;
  from?: number;
  cut?: boolean;
}
export const HELD: Readonly<Record<string, Held>> = {
  xiao: {
    parts: 7,
    tone: list(1, 0.34, 0.2, 0.07, 0.045, 0.02, 0.01),
    edge: 0.5,
    air: 0.2,
    puff: 0.4,
    rise: 0.055,
    fall: 0.1,
    glide: 0.035,
    scoop: 35,
    yin: [14, 4.3, 0.35],
  },
  dizi: {
    parts: 12,
    tone: list(1, 0.58, 0.44, 0.26, 0.2, 0.13, 0.1, 0.07, 0.05, 0.03, 0.02, 0.01),
    edge: 0.7,
    air: 0.12,
    puff: 0.45,
    rise: 0.025,
    fall: 0.06,
    glide: 0.022,
    scoop: 25,
    yin: [16, 5.4, 0.25],
  },
  sheng: {
    parts: 14,
    tone: h => (h % 2 ? 1 : 0.6) / h ** 1.15,
    edge: 0.25,
    air: 0.02,
    puff: 0.05,
    rise: 0.14,
    fall: 0.22,
    glide: 0.01,
    scoop: 0,
    yin: [3, 3.2, 0.5],
  },
  erhu: {
    parts: 26,
    tone: (h, hz) => fiddle(hz) / h ** 0.75,
    edge: 0.3,
    air: 0.07,
    puff: 0.3,
    rise: 0.06,
    fall: 0.09,
    glide: 0.06,
    scoop: 45,
    yin: [26, 5.7, 0.22],
  },
  viol: {
    parts: 24,
    tone: (h, hz) => viol(hz) / h ** 0.8,
    edge: 0.35,
    air: 0.05,
    puff: 0.2,
    rise: 0.11,
    fall: 0.2,
    glide: 0.07,
    scoop: 20,
    yin: [13, 4.8, 0.35],
  },
};

/** The envelope of a held line: follows the notes and gives pitch and strength at each moment. */
function player(notes: readonly HeldNote[], p: Held, chance: Dice, STEP: number) {
  const wander = drift(chance, 2.3);
  const flow = drift(chance, 3.1);
  const toward = (x: number, goal: number, time: number) => x + (goal - x) * (1 - Math.exp(-STEP / RATE / time));
  const now = { hz: 220, force: 0, wave: 0, flow: 1, fresh: -9 };
  let n = -1;
  let pitch = 0;
  let turn = 0;
  return (t: number) => {
    while (n + 1 < notes.length && notes[n + 1].at <= t) {
      const last = notes[n];
      const next = notes[++n];
      const tied = last && !next.cut && next.at - last.at - last.long < 0.03 && Math.abs(last.hz - next.hz) > 1;
      if (last) now.force *= tied ? 0.86 : 0.35;
      if (!tied) {
        now.fresh = next.at;
        pitch = Math.log2(next.hz) - p.scoop / 1200;
      }
    }
    const note = notes[n];
    if (note) {
      const since = t - note.at;
      const on = since < note.long;
      pitch = toward(pitch, Math.log2(note.hz) + ((note.from ?? 0) / 12) * (1 - ramp(since, 0.03, 0.16)), p.glide * 0.45);
      const swell = note.long > 0.5 ? 0.84 + 0.24 * Math.sin(Math.PI * clamp(since / note.long) ** 0.7) : 1;
      const want = on ? note.loud * swell : 0;
      now.force = toward(now.force, want, (want > now.force ? p.rise : p.fall) * 0.6);
      turn += (STEP / RATE) * p.yin[1] * (0.94 + 0.12 * wander());
      now.wave = Math.sin(TAU * turn) * ramp(since, p.yin[2], p.yin[2] + 0.45) * (on ? 1 : 0.4);
    }
    now.hz = 2 ** (pitch + (now.wave * p.yin[0]) / 1200 + (wander() - 0.5) / 240);
    now.flow = 0.95 + 0.1 * flow();
    return now;
  };
}

/** notes: [{ at, long, hz, loud, from, cut }] in seconds, one after the other; a note that starts where the last one ends is tied to it unless cut. */
export function hold(notes: readonly HeldNote[], like = 'xiao', seconds = 0, seed = 1): Wave {
  const p = HELD[like];
  const chance = dice(seed);
  const last = notes[notes.length - 1];
  const out = samples(seconds || last.at + last.long + p.fall * 5);
  const STEP = 32;
  const follow = player(notes, p, chance, STEP);
  const strength = new Float32Array(p.parts);
  const goal = new Float32Array(p.parts);
  const tube = filter();
  const hiss = filter();
  let now = follow(0);
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    if (i % STEP === 0) {
      if (i) now = follow(t);
      let sum = 0;
      for (let h = 1; h <= p.parts; h++) {
        const g = h * now.hz > RATE * 0.46 ? 0 : p.tone(h, h * now.hz) * (0.4 + now.force) ** (p.edge * (h - 1) * 0.5) * (1 + now.wave * 0.05 * (h - 1));
        goal[h - 1] = g;
        sum += g * g;
      }
      const level = (0.28 * now.force * (1 + now.wave * 0.06) * now.flow) / Math.sqrt(sum + 1e-9);
      for (let h = 0; h < p.parts; h++) goal[h] *= level;
    }
    phase = (phase + now.hz / RATE) % 1;
    // All overtones from one sine and one cosine: sin(n+1) = 2 cos · sin(n) - sin(n-1).
    const s = Math.sin(TAU * phase);
    const c = 2 * Math.cos(TAU * phase);
    let y = 0;
    for (let h = 0, a = 0, b = s; h < p.parts; h++) {
      strength[h] += (goal[h] - strength[h]) * 0.03;
      y += strength[h] * b;
      const next = c * b - a;
      a = b;
      b = next;
    }
    const puff = t >= now.fresh ? p.puff * Math.exp((now.fresh - t) / 0.035) : 0;
    const rough = (chance() * 2 - 1) * now.force * (p.air + puff);
    out[i] = y + tube(rough, now.hz * 2, 1.2).band * 0.5 + hiss(rough, 4200, 0.8).band * 0.22 * (0.6 + 0.4 * s);
  }
  return out;
}
/** One held tone, for effects. */
export const tone = (hz: number, long: number, loud = 0.7, like = 'xiao', seed = 1, more: Partial<HeldNote> = {}) =>
  hold([{ at: 0, long, hz, loud, ...more }], like, 0, seed);
