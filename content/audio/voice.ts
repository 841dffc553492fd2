// Calls without words: vocal cords (a row of pulses) and breath (noise), both through the same mouth.
import { along, clamp, type Dice, dice, drift, filter, type Points, RATE, samples, TAU, type Wave } from './basics';

/** Resonances of a grown man's mouth (Hz), h = half open, m = closed. Other people are the same, only shorter or longer. */
const MOUTH: Readonly<Record<string, readonly number[]>> = {
  a: [760, 1180, 2500, 3500, 4600],
  o: [560, 880, 2450, 3300, 4500],
  u: [330, 800, 2250, 3200, 4400],
  e: [520, 1750, 2500, 3500, 4600],
  h: [520, 1450, 2450, 3450, 4500],
  m: [260, 980, 2050, 3000, 4200],
};
const WIDTH = [85, 100, 140, 210, 300];

/** hz: speaking pitch; size: length of the throat against a grown man's; rough: how worn the cords are; air: how breathy. */
export interface Register {
  hz: number;
  size: number;
  rough: number;
  air: number;
}
export const REGISTERS: Readonly<Record<string, Register>> = {
  child: { hz: 330, size: 0.72, rough: 0.1, air: 0.3 },
  bright: { hz: 262, size: 0.82, rough: 0.06, air: 0.3 },
  warm: { hz: 208, size: 0.87, rough: 0.12, air: 0.4 },
  light: { hz: 158, size: 0.96, rough: 0.12, air: 0.26 },
  low: { hz: 118, size: 1.03, rough: 0.22, air: 0.26 },
  deep: { hz: 86, size: 1.15, rough: 0.4, air: 0.3 },
  old: { hz: 134, size: 1, rough: 0.65, air: 0.5 },
};

/** Vocal cords: f(hz, voiced) gives [pulse, opening]. Every round differs a little, and worn cords skip. */
function cords(press: number, rough: number, chance: Dice) {
  const shape = Array.from({ length: 60 }, (_, k) => (k + 1) ** (0.8 * press - 1.25));
  let phase = 0;
  let period = 1;
  let turn = 0;
  let strong = 1;
  return (hz: number, voiced: boolean) => {
    phase += (hz * period) / RATE;
    if (phase >= 1) {
      phase -= 1;
      turn++;
      period = 1 + chance.near(0.012 + 0.05 * rough);
      strong = 1 - (turn % 2) * 0.55 * rough + chance.near(0.1 + 0.2 * rough);
    }
    const open = Math.cos(TAU * phase);
    const n = voiced ? Math.min(60, Math.floor(7000 / hz)) : 0;
    let pulse = 0;
    for (let k = 0, a = 1, b = open; k < n; k++) {
      pulse += shape[k] * b * Math.min(1, (n - k) / 6);
      const next = 2 * open * b - a;
      a = b;
      b = next;
    }
    return [pulse * strong, Math.max(0, open)];
  };
}

export interface Call {
  pitch: Points;
  voice: Points;
  air: Points;
  mouth: readonly (readonly [at: number, letter: string])[];
  press?: number;
}
/**
 * pitch: [time, factor of the speaking pitch], voice and air: [time, strength], mouth: [time, letter]; all as points that are joined up.
 * press: 0 soft … 1 shouted, brightens everything.
 */
export function call({ pitch, voice, air, mouth, press = 0.5 }: Call, who: string | Register, seed = 1): Wave {
  const p = typeof who === 'string' ? REGISTERS[who] : who;
  const chance = dice(seed);
  const [quick, slow] = [drift(chance, 9), drift(chance, 3)];
  const pulse = cords(press, p.rough, chance);
  const tubes = WIDTH.map(filter);
  const [throat, lips, teeth] = [filter(), filter(), filter()];
  const form = new Float32Array(5);
  let hz = p.hz;
  let last = 0;
  return samples(Math.max(voice[voice.length - 1][0], air[air.length - 1][0])).map((_, i) => {
    const t = i / RATE;
    if (i % 32 === 0) {
      hz = p.hz * along(pitch, t) * (1 + (quick() - 0.5) * 0.03 + (slow() - 0.5) * 0.03);
      let k = 1;
      while (k < mouth.length - 1 && mouth[k][0] < t) k++;
      const [[from, x], [to, y]] = [mouth[k - 1], mouth[k]];
      const u = clamp((t - from) / (to - from));
      for (let j = 0; j < 5; j++) form[j] = (MOUTH[x][j] * (1 - u) + MOUTH[y][j] * u) / p.size;
    }
    const voiced = along(voice, t);
    const breath = along(air, t);
    const [tone, open] = pulse(hz, voiced > 0);
    const noise = chance() * 2 - 1;
    const hiss = noise - 0.85 * last;
    last = noise;
    let x = tone * voiced * 0.5 + hiss * (breath * 0.32 + voiced * p.air * 0.12 * (0.4 + 0.6 * open));
    for (let j = 0; j < 5; j++) x = tubes[j](x, form[j], form[j] / (WIDTH[j] * (1 + press))).low;
    return throat(x + (0.8 + 3.6 * press) * lips(x, 1800, 0.6).high + 0.05 * teeth(hiss * breath, 3400, 0.7).high, 90, 0.6).high;
  });
}

/** The three calls that everybody has. They last exactly 0.5, 0.8 and 1.2 seconds. */
export const CALLS: Readonly<Record<string, Call>> = {
  breath: {
    press: 0.2,
    mouth: [
      [0, 'h'],
      [0.15, 'a'],
      [0.5, 'u'],
    ],
    pitch: [
      [0, 1],
      [0.5, 0.9],
    ],
    voice: [
      [0, 0],
      [0.1, 0.12],
      [0.2, 0.05],
      [0.3, 0],
      [0.5, 0],
    ],
    air: [
      [0, 0],
      [0.06, 0.9],
      [0.16, 0.7],
      [0.36, 0.16],
      [0.5, 0],
    ],
  },
  shout: {
    press: 0.85,
    mouth: [
      [0, 'h'],
      [0.06, 'e'],
      [0.16, 'a'],
      [0.4, 'a'],
      [0.7, 'h'],
    ],
    pitch: [
      [0, 1.25],
      [0.07, 1.7],
      [0.2, 1.85],
      [0.42, 1.35],
      [0.6, 0.95],
      [0.8, 0.9],
    ],
    voice: [
      [0, 0],
      [0.045, 0.1],
      [0.085, 1],
      [0.26, 0.9],
      [0.42, 0.35],
      [0.56, 0],
      [0.8, 0],
    ],
    air: [
      [0, 0],
      [0.03, 0.8],
      [0.08, 0.3],
      [0.3, 0.2],
      [0.46, 0.4],
      [0.8, 0],
    ],
  },
  hum: {
    press: 0.1,
    mouth: [
      [0, 'm'],
      [1.2, 'm'],
    ],
    pitch: [
      [0, 0.95],
      [0.18, 1],
      [0.42, 1.13],
      [0.6, 1.1],
      [0.85, 0.92],
      [1.2, 0.86],
    ],
    voice: [
      [0, 0],
      [0.09, 0.7],
      [0.34, 1],
      [0.5, 0.7],
      [0.62, 1],
      [0.9, 0.5],
      [1.12, 0],
      [1.2, 0],
    ],
    air: [
      [0, 0],
      [0.05, 0.06],
      [1, 0.05],
      [1.1, 0.12],
      [1.2, 0],
    ],
  },
};
