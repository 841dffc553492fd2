// Noises of the world: wind, water, fire, cloth, metal, and the whoosh of everything that moves fast.
import { add, along, type Dice, decay, dice, drift, even, filter, type Points, RATE, ramp, samples, TAU, type Wave } from './basics';
import { tones } from './struck';

const rain = (chance: Dice) => chance() * 2 - 1;
/** Seconds until the next of random events that come `many` times a second. */
const pause = (chance: Dice, many: number) => -Math.log(chance() + 1e-6) / many;

/** Moving air. hz, loud: [time, value] points; q: how much it whistles. A blade is high and thin, a club low and wide. */
export function whoosh(hz: Points, loud: Points, q = 1.4, seed = 1): Wave {
  const chance = dice(seed);
  const [a, b] = [filter(), filter()];
  return samples(loud[loud.length - 1][0]).map((_, i) => {
    const f = along(hz, i / RATE);
    return b(a(rain(chance), f, q).band, f * 1.06, q).band * along(loud, i / RATE) ** 2;
  });
}

/** Wind over a ridge: gusts, and sometimes a thin whistle in the eaves. */
export function wind(seconds: number, seed = 1): Wave {
  const chance = dice(seed);
  const [air, rumble, eaves] = [filter(), filter(), filter()];
  const [gust, turn, thin] = [drift(chance, 0.28), drift(chance, 0.5), drift(chance, 0.35)];
  return samples(seconds).map(() => {
    const x = rain(chance);
    const g = 0.25 + 0.75 * gust();
    return rumble(air(x, 240 + 420 * g, 0.8).low, 110).high * g * g + eaves(x, 700 + 520 * turn(), 16).band * 0.2 * thin() ** 2 * g;
  });
}

/** Drops: each is a tiny bubble whose tone climbs. many: drops a second. */
export function drops(seconds: number, many: number, { from = 500, to = 2200, fall = 0.035, climb = 5, seed = 1 } = {}): Wave {
  const chance = dice(seed);
  const out = samples(seconds);
  for (let t = chance() / many; t < seconds - 0.01; t += pause(chance, many)) {
    const hz = from * (to / from) ** chance();
    const long = fall * chance.from(0.5, 1.5) * (900 / hz) ** 0.3;
    add(out, tones(hz, [[1, chance.from(0.15, 1) ** 2, long * 1.6]], long * 1.8, { slide: s => 1 + climb * s, chance }), t, 1, true);
  }
  return out;
}

/** A stream, or waves when `swell` (waves a second) is given. */
export function water(seconds: number, seed = 1, swell = 0): Wave {
  const chance = dice(seed);
  const [deep, foam] = [filter(), filter()];
  const move = drift(chance, 0.9);
  return drops(seconds, 46, { seed: seed + 1 }).map((drop, i) => {
    const s = swell ? 0.12 + 0.88 * Math.max(0, Math.sin((TAU * swell * i) / RATE)) ** 1.6 : 0.8 + 0.2 * move();
    const x = rain(chance);
    return (drop * 0.4 + deep(x, 500, 0.6).low * 0.22 + foam(x, 1300 + 1500 * s, 0.7).band * (swell ? 0.14 : 0.045)) * s;
  });
}

/** Fire: a low breath and crackling wood. */
export function fire(seconds: number, seed = 1, many = 34): Wave {
  const chance = dice(seed);
  const [low, high] = [filter(), filter()];
  const move = drift(chance, 7);
  const out = samples(seconds).map(() => {
    const m = move();
    return (low(rain(chance), 190 + 160 * m, 0.8).band * 0.5 + high(rain(chance), 900, 0.6).band * 0.14) * (0.45 + 0.55 * m);
  });
  for (let t = 0; t < seconds - 0.01; t += pause(chance, many)) {
    const f = filter();
    const hz = chance.from(900, 4200);
    const fall = chance.from(0.004, 0.02);
    add(
      out,
      samples(fall).map((_, i) => f(rain(chance), hz, 2).band * decay(i / RATE, fall, 0.0003)),
      t,
      chance() ** 3 * 2.4,
      true,
    );
  }
  return out;
}

/** Cloth, paper, feathers: flaps = [[at, loud, long], …]. */
export function cloth(flaps: readonly (readonly [at: number, loud: number, long: number])[], hz = 1500, seed = 1): Wave {
  const chance = dice(seed);
  const f = filter();
  const rough = drift(chance, 90);
  return samples(Math.max(...flaps.map(([at, , long]) => at + long))).map((_, i) => {
    let e = 0;
    for (const [at, g, long] of flaps) {
      const u = (i / RATE - at) / long;
      if (u >= 0 && u < 1) e += g * Math.sin(Math.PI * u ** 0.55) ** 2;
    }
    return f(rain(chance), hz * (0.8 + 0.6 * e), 0.7).band * e * (0.4 + 0.9 * rough());
  });
}

/** Blades that meet: bright tones without a key. hz 700 = heavy, 2700 = fine; long: how long they ring; loud: the clash before the ring. */
export function metal(hz: number, long = 0.6, seed = 1, loud = 1): Wave {
  const chance = dice(seed);
  const f = filter();
  const plates = [1, 1.37, 1.86, 2.41, 2.93, 3.62, 4.4, 5.2].map((r, i): [number, number, number] => [
    r * (1 + chance.near(0.03)),
    (0.5 + chance() * 0.7) / (1 + i * 0.16),
    (long * (0.5 + chance() * 0.6)) / (1 + i * 0.2),
  ]);
  return tones(hz, plates, long, { chance, beat: 14 }).map(
    (x, i) => x * 0.25 + f(rain(chance), hz * 2.4, 0.7).band * 0.9 * loud * decay(i / RATE, 0.03, 0.0003),
  );
}

/** Something pulled over metal: a sword from its sheath. */
export function scrape(from: number, to: number, long: number, seed = 1): Wave {
  const chance = dice(seed);
  const edges = [1, 1.52, 2.27, 3.1].map((ratio, k) => ({ ratio, f: filter(), g: 1 / (1 + k * 0.5) }));
  const rough = drift(chance, 160);
  return samples(long).map((_, i) => {
    const t = i / RATE / long;
    const hz = from + (to - from) * t ** 1.5;
    const x = rain(chance) * (0.4 + 0.8 * rough());
    return (
      edges.reduce((s, { ratio, f, g }) => s + f(x, hz * ratio, 9).band * g, 0) * Math.sin(Math.PI * Math.min(1, t * 0.92 + 0.05)) ** 0.7 * ramp(t, 0, 0.12)
    );
  });
}

/** Makes a noise loop seamlessly: its end is blended into its start. */
export function endless(make: (seconds: number) => Wave, seconds: number, level: number, blendFor = 1.5): Wave {
  const x = make(seconds + blendFor);
  const n = Math.round(seconds * RATE);
  const m = Math.round(blendFor * RATE);
  const out = x.slice(0, n);
  for (let i = 0; i < m; i++) {
    const turn = (i / m) * (Math.PI / 2);
    out[i] = x[i] * Math.sin(turn) + x[n + i] * Math.cos(turn);
  }
  return even(out, level);
}
