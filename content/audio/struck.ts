// Everything that is struck: drums, wood, gongs, bells, bowls. Each is a sum of fading tones and a touch of noise.
import { blend, type Dice, decay, dice, even, filter, gainOf, type Layer, louder, RATE, samples, TAU, type Wave } from './basics';

interface Speaking {
  slide?: (t: number) => number;
  rise?: number;
  chance?: Dice;
  beat?: number;
}

/** Fading tones: parts = [[ratio, strength, fall seconds], …]; slide(t) bends them all; rise: how slowly they speak; beat: how fast they throb. */
export function tones(
  hz: number,
  parts: readonly (readonly [ratio: number, strength: number, fall: number])[],
  long: number,
  { slide, rise = 0.001, chance = dice(3), beat = 0 }: Speaking = {},
): Wave {
  const out = samples(long);
  parts.forEach(([ratio, strength, fall], k) => {
    const f = hz * ratio;
    if (f > RATE * 0.45) return;
    const n = Math.min(out.length, Math.round(fall * 1.15 * RATE));
    const less = Math.exp(-6.91 / (fall * RATE));
    const wide = beat ? chance.from(0.4, 1) * beat : 0;
    let phase = k ? chance() : 0;
    let throb = 0;
    for (let i = 0, a = strength; i < n; i++, a *= less) {
      const t = i / RATE;
      const bend = slide ? slide(t) : 1;
      phase += (f * bend) / RATE;
      throb += (wide * bend) / RATE;
      const edge = Math.min(1, t / rise, (n - i) / 200);
      out[i] += a * edge * Math.sin(TAU * phase) * (wide ? 0.62 + 0.38 * Math.cos(TAU * throb) : 1);
    }
  });
  return out;
}
/** Short burst of noise around a pitch: sticks, skins, nails. */
export function tick(hz: number, fall: number, q = 1.2, chance = dice(5)) {
  const f = filter();
  return samples(fall * 1.2).map((_, i) => f(chance() * 2 - 1, hz, q).band * decay(i / RATE, fall, 0.0004));
}

/** A skin is tighter while it is pushed in: the tone starts high and sinks. */
const skin = (loud: number, bend: number, time: number) => ({ slide: (t: number) => 1 + bend * loud * Math.exp(-t / time) });
const mix = (db: number, ...parts: Layer[]) => even(blend(...parts), db);

/** Each is (loud 0…1, seed) → sound. Loud strokes are brighter and longer, not only louder. */
export const STRUCK: Readonly<Record<string, (loud: number, seed: number) => Wave>> = {
  /** big drum */
  drum: (v, s) =>
    mix(
      -13,
      [
        tones(
          78,
          [
            [1, 1, 0.95],
            [1.59, 0.75, 0.55],
            [2.14, 0.6, 0.4],
            [2.65, 0.42, 0.3],
            [3.16, 0.3, 0.24],
            [4.06, 0.2, 0.16],
          ],
          1,
          { ...skin(v, 0.28, 0.035), chance: dice(s) },
        ),
      ],
      [tick(420 + 900 * v, 0.05, 0.7, dice(s)), 0, 1.4 * v],
      [tick(2600, 0.016, 1, dice(s + 1)), 0, 0.9 * v * v],
    ),
  tom: (v, s) =>
    mix(
      -13,
      [
        tones(
          138,
          [
            [1, 1, 0.5],
            [1.59, 0.7, 0.3],
            [2.14, 0.45, 0.22],
            [2.92, 0.3, 0.15],
            [3.6, 0.16, 0.1],
          ],
          0.55,
          { ...skin(v, 0.22, 0.03), chance: dice(s) },
        ),
      ],
      [tick(900 + 900 * v, 0.035, 0.8, dice(s)), 0, 1.2 * v],
    ),
  /** small drum */
  small: (v, s) =>
    mix(
      -14,
      [
        tones(
          262,
          [
            [1, 1, 0.2],
            [1.59, 0.6, 0.13],
            [2.3, 0.45, 0.09],
            [3.2, 0.25, 0.06],
          ],
          0.25,
          { ...skin(v, 0.12, 0.02), chance: dice(s) },
        ),
      ],
      [tick(2300, 0.035, 0.7, dice(s)), 0, 1.1 * v],
    ),
  rim: (v, s) =>
    mix(
      -16,
      [
        tones(
          610,
          [
            [1, 1, 0.06],
            [1.71, 0.8, 0.05],
            [2.9, 0.5, 0.03],
          ],
          0.08,
          { chance: dice(s) },
        ),
      ],
      [tick(3300, 0.02, 1, dice(s)), 0, v],
    ),
  block: (v, s) =>
    mix(
      -16,
      [
        tones(
          790,
          [
            [1, 1, 0.11],
            [1.52, 0.35, 0.07],
            [2.63, 0.4, 0.04],
          ],
          0.14,
          { chance: dice(s) },
        ),
      ],
      [tick(2600, 0.008, 1, dice(s)), 0, 0.5 * v],
    ),
  block2: (v, s) =>
    mix(
      -16,
      [
        tones(
          1050,
          [
            [1, 1, 0.09],
            [1.52, 0.35, 0.06],
            [2.63, 0.35, 0.035],
          ],
          0.12,
          { chance: dice(s) },
        ),
      ],
      [tick(3000, 0.008, 1, dice(s)), 0, 0.5 * v],
    ),
  shake: (_, s) => {
    const f = filter();
    const chance = dice(s);
    return even(
      samples(0.11).map((_, i) => f(chance() * 2 - 1, 6200, 0.9).band * Math.min(1, i / RATE / 0.03) * Math.exp(-Math.max(0, i / RATE - 0.03) * 55)),
      -20,
    );
  },
  /** small stage gong: its tone climbs, which makes people smile */
  gong: (v, s) =>
    mix(
      -15,
      [
        tones(
          560,
          [
            [1, 1, 1],
            [1.48, 0.5, 0.8],
            [2.03, 0.55, 0.7],
            [2.74, 0.35, 0.5],
            [3.41, 0.3, 0.4],
            [4.35, 0.2, 0.3],
            [5.6, 0.12, 0.2],
          ],
          1.05,
          { slide: t => 1.13 - 0.15 * Math.exp(-t / 0.11), chance: dice(s), beat: 5 },
        ),
      ],
      [tick(3000, 0.03, 0.8, dice(s)), 0, 0.5 * v],
    ),
  /** big gong: the deep tones come first, the shimmer blooms after */
  tam: (v, s) => {
    const chance = dice(s);
    const shimmer = Array.from({ length: 26 }, (_, i): [number, number, number] => [
      3 + i * 0.93 + chance.near(0.4),
      0.5 / (1 + i * 0.11),
      2.6 / (1 + i * 0.09),
    ]);
    return mix(
      -14,
      [
        tones(
          92,
          [
            [1, 1, 4.2],
            [1.47, 0.7, 3.6],
            [2.09, 0.7, 3.2],
            [2.56, 0.5, 2.8],
          ],
          4,
          { slide: t => 1 - 0.02 * Math.exp(-t / 0.4), chance, beat: 1.3, rise: 0.006 },
        ),
      ],
      [tones(92, shimmer, 3.2, { chance, beat: 4, rise: 0.16 }), 0, 0.35 + 0.5 * v],
      [tick(300, 0.05, 0.7, chance), 0, 0.5],
    );
  },
  /** pair of cymbals */
  cymbal: (v, s) => {
    const chance = dice(s);
    const plates = Array.from({ length: 22 }, (): [number, number, number] => [chance.from(1700, 9000), 0.3, chance.from(0.25, 0.8)]);
    return mix(-19, [tick(6500, 0.7, 0.6, chance)], [tones(1, plates, 0.9, { chance, beat: 9 }), 0, 0.5 + 0.5 * v], [tick(3800, 0.05, 0.8, chance), 0, 0.5]);
  },
};
/** The sound of a percussion instrument by its name; `loud` is from 0 to 1. */
export const strike = (name: string, loud = 0.7, seed = 1) => louder(STRUCK[name](loud, seed), gainOf(16 * (loud - 0.8)));

/** Tuned metal, (hz, loud, seed) → sound. Their overtones are chosen not to quarrel with the five notes. */
export const TUNED = {
  bell: (hz: number, v = 0.7, s = 1) =>
    mix(
      -15 + 8 * (v - 0.7),
      [
        tones(
          hz,
          [
            [1, 1, 2.6],
            [0.5, 0.25, 3],
            [2, 0.55, 1.7],
            [3, 0.28, 1.1],
            [4.17, 0.2, 0.7],
            [5.43, 0.12, 0.45],
            [6.8, 0.08, 0.3],
          ],
          2.6,
          { chance: dice(s), beat: 0.8 },
        ),
      ],
      [tick(hz * 5, 0.012, 1.5, dice(s)), 0, 0.25 * v],
    ),
  /** lamp glass, struck with a nail */
  glass: (hz: number, v = 0.7, s = 1) =>
    mix(
      -16 + 8 * (v - 0.7),
      [
        tones(
          hz,
          [
            [1, 1, 1.1],
            [2, 0.18, 0.8],
            [2.76, 0.3, 0.45],
            [5.4, 0.16, 0.18],
            [8.9, 0.06, 0.08],
          ],
          1.1,
          { chance: dice(s) },
        ),
      ],
      [tick(5200, 0.006, 1, dice(s)), 0, 0.2 * v],
    ),
  /** singing bowl */
  bowl: (hz: number, v = 0.7, s = 1) =>
    mix(-15 + 8 * (v - 0.7), [
      tones(
        hz,
        [
          [1, 1, 6],
          [2.71, 0.42, 3.6],
          [5.15, 0.16, 1.8],
          [8.43, 0.05, 0.9],
        ],
        5,
        { chance: dice(s), beat: 1.1, rise: 0.02 },
      ),
    ]),
};
