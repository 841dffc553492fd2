// From single voices to a finished sound: room, loudness, limiter. Stereo is a pair [left, right], kept narrow.
import { clamp, dice, filter, gainOf, louder, RATE, samples, TAU, type Wave } from './basics';

/** seconds until the echo has gone, how bright it is (Hz), seconds to the first wall */
export const ROOMS: Readonly<Record<string, readonly [fall: number, bright: number, wall: number]>> = {
  near: [0.7, 5000, 0.006],
  yard: [1.4, 4200, 0.016],
  hall: [2.1, 3800, 0.022],
  valley: [3.2, 3000, 0.034],
  cave: [3.8, 2200, 0.028],
};

function swap(list: Float64Array, i: number, j: number) {
  const first = list[i];
  list[i] = list[j];
  list[j] = first;
}

const turns = new Map<number, Record<'cos' | 'sin', Float64Array>>();
/** The cosines and sines of half a circle, of which the whole has so many steps; below 0 it is walked clockwise. */
function turnsOf(steps: number) {
  const along = (wave: (angle: number) => number) => new Float64Array(Math.abs(steps) / 2).map((_, k) => wave((TAU / steps) * k));
  if (!turns.has(steps)) turns.set(steps, { cos: along(Math.cos), sin: along(Math.sin) });
  return turns.get(steps)!;
}

/** Fast Fourier transform in place; size a power of two. */
function fft(re: Float64Array, im: Float64Array, back = false) {
  const n = re.length;
  for (let i = 1, j = 0; i < n; i++) {
    let bit = n >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) {
      swap(re, i, j);
      swap(im, i, j);
    }
  }
  for (let size = 2; size <= n; size *= 2) {
    const half = size / 2;
    const { cos, sin } = turnsOf(back ? size : -size);
    for (let i = 0; i < n; i += size) {
      for (let k = 0, a = i, b = i + half; k < half; k++, a++, b++) {
        const x = re[b] * cos[k] - im[b] * sin[k];
        const y = re[b] * sin[k] + im[b] * cos[k];
        re[b] = re[a] - x;
        im[b] = im[a] - y;
        re[a] += x;
        im[a] += y;
      }
    }
  }
}

/** A room's impulse response: a few reflections, then noise that fades and darkens. Each ear gets its own seed. */
function clap([fall, bright, wall]: readonly [number, number, number], seed: number) {
  const chance = dice(seed);
  const [dark, thin] = [filter(), filter()];
  const out = samples(fall * 0.9);
  const from = Math.round(wall * RATE);
  for (let i = from; i < out.length; i++) {
    const t = (i - from) / RATE;
    out[i] =
      thin(dark(chance() * 2 - 1, 300 + bright * Math.exp((-2.2 * t) / fall), 0.6).low, 140, 0.6).high * Math.min(1, t / 0.03) * Math.exp((-6.9 * t) / fall);
  }
  for (let k = 0; k < 7; k++) out[Math.round(from * (0.6 + k * 0.45 + chance() * 0.3))] += (k % 2 ? -0.9 : 0.9) / (1 + k * 0.5);
  const energy = Math.sqrt(out.reduce((s, x) => s + x * x, 0));
  return out.map(x => x / energy);
}

/** Echo of a mono sound as [left, right]. On a loop the echo of its end falls on its start. */
export function echo(sound: Wave, room = 'hall', loop = false): [left: Wave, right: Wave] {
  const [a, b] = [clap(ROOMS[room], 21), clap(ROOMS[room], 22)];
  const size = 2 ** Math.ceil(Math.log2(a.length * 2));
  const step = size - a.length;
  const n = sound.length;
  const left = new Float32Array(n);
  const right = new Float32Array(n);
  // Both ears travel in one transform: the left as its real, the right as its imaginary part.
  const [hr, hi] = [new Float64Array(size), new Float64Array(size)];
  hr.set(a);
  hi.set(b);
  fft(hr, hi);
  for (let at = 0; at < n; at += step) {
    const [re, im] = [new Float64Array(size), new Float64Array(size)];
    re.set(sound.subarray(at, at + step));
    fft(re, im);
    for (let i = 0; i < size; i++) {
      const x = re[i] * hr[i] - im[i] * hi[i];
      im[i] = re[i] * hi[i] + im[i] * hr[i];
      re[i] = x;
    }
    fft(re, im, true);
    for (let i = 0; i < size && (loop || at + i < n); i++) {
      left[(at + i) % n] += re[i] / size;
      right[(at + i) % n] += im[i] / size;
    }
  }
  return [left, right];
}

/** Loudness as people hear it (LUFS): deep tones count less, quiet stretches not at all. all: over the whole; top: loudest block; blocks: every half block. */
export function loudness(channels: readonly Wave[], block = 0.4) {
  const heard = channels.map(c => {
    const [ear, deep] = [filter(), filter()];
    const out = new Float32Array(c.length);
    for (let i = 0; i < c.length; i++) out[i] = deep(c[i] + 0.58 * ear(c[i], 1500, 0.7).high, 60, 0.5).high;
    return out;
  });
  const n = Math.round(RATE * block);
  const hop = n >> 1;
  const power: number[] = [];
  for (let i = 0; i < Math.max(1, channels[0].length - hop); i += hop) {
    const end = Math.min(i + n, channels[0].length);
    let sum = 0;
    for (const c of heard) for (let k = i; k < end; k++) sum += c[k] ** 2;
    power.push((sum / (end - i)) * (2 / channels.length));
  }
  const db = (x: number) => 10 * Math.log10(x + 1e-12) - 0.7;
  const mean = (a: readonly number[]) => a.reduce((s, x) => s + x, 0) / (a.length || 1);
  const sounding = power.filter(x => db(x) > -60);
  const gate = db(mean(sounding)) - 10;
  return { all: db(mean(sounding.filter(x => db(x) > gate))), top: db(Math.max(...power)), blocks: power.map(db) };
}
export const peak = (channels: readonly Wave[]) => channels.reduce((m, c) => c.reduce((a, x) => Math.max(a, Math.abs(x)), m), 0);

/** Keeps peaks under a ceiling: turns down 5 ms before each one and comes back gently. On a loop it runs round the seam. */
export function limit(channels: readonly Wave[], ceiling = 0.65, loop = false): Wave[] {
  const STEP = 16;
  const AHEAD = 7;
  const blocks = Math.ceil(channels[0].length / STEP);
  const need = new Float32Array(blocks).fill(1);
  for (const c of channels)
    c.forEach((x, i) => {
      need[i >> 4] = Math.min(need[i >> 4], ceiling / Math.abs(x));
    });
  const gain = new Float32Array(blocks * STEP);
  const back = 1 - Math.exp(-1 / (RATE * 0.12));
  let g = 1;
  for (let b = loop ? -blocks : -AHEAD; b < blocks; b++) {
    let m = 1;
    for (let k = b; k <= b + AHEAD; k++) if (loop || (k >= 0 && k < blocks)) m = Math.min(m, need[(k + blocks) % blocks]);
    for (let i = 0; i < STEP; i++) {
      g += (m - g) * (m < g ? 0.06 : back);
      if (b >= 0) gain[b * STEP + i] = g;
    }
  }
  return channels.map(c => c.map((x, i) => clamp(x * gain[i], -0.98, 0.98)));
}

/** The final filter: cuts deep rumble, which small speakers can't play, and softens what lies above 1.5 kHz. */
function dusk(sound: Wave, loop: boolean): Wave {
  const [low, high] = [filter(), filter()];
  const tone = (x: number) => {
    const y = low(x, 45).high;
    return y - 0.28 * high(y, 1500, 0.6).high;
  };
  if (loop) sound.slice(-4000).forEach(tone); // the filters hear the end first, so that they are settled at the start
  return sound.map(tone);
}

export interface Voice {
  sound: Wave;
  level?: number;
  pan?: number;
  room?: number;
}
/**
 * voices: [{ sound, level, pan, room }]: level = dB under the leading voice, measured, so that nobody has to guess gains;
 * pan -1…1, room = how much goes into the echo. Answers [left, right] at the wanted loudness.
 */
export function mix(voices: readonly Voice[], { loud = -20, room = 'hall', loop = false, ceiling = 0.65 }): Wave[] {
  const n = voices[0].sound.length;
  const [left, right, send] = [new Float32Array(n), new Float32Array(n), new Float32Array(n)];
  for (const { sound, level = 0, pan = 0, room: wet = 0.3 } of voices) {
    const now = loudness([sound]).all;
    if (now < -90) continue;
    const g = gainOf(-24 + level - now);
    const side = 0.25 * clamp(pan, -1, 1);
    const [l, r] = [g * Math.sqrt(0.5 - side), g * Math.sqrt(0.5 + side)];
    for (let i = 0; i < sound.length; i++) {
      left[i] += sound[i] * l;
      right[i] += sound[i] * r;
      send[i] += sound[i] * g * wet;
    }
  }
  const [a, b] = echo(send, room, loop);
  for (let i = 0; i < n; i++) {
    left[i] += a[i] * 0.7 + b[i] * 0.3;
    right[i] += b[i] * 0.7 + a[i] * 0.3;
  }
  const out = [dusk(left, loop), dusk(right, loop)];
  const g = gainOf(loud - loudness(out).all);
  return limit(
    out.map(c => louder(c, g)),
    ceiling,
    loop,
  );
}
