// The sounds of beaten foes (`deathMusic`). Nobody dies here: people sit down, beasts grumble off, ghosts fade.
import { cloth, drops, scrape, water, whoosh } from '../airs';
import { fading, type Layer } from '../basics';
import { note, shot } from '../effect';
import { tone } from '../held';
import { strike, tones } from '../struck';
import { call, REGISTERS } from '../voice';

/**
 * Builds the short sounds of beaten foes from voices, strikes and noises. Each entry of the
 * default export is a function that makes its layers anew when called and hands them to gone,
 * which mixes them in a small room. A layer is a sound, its start in seconds and its dB. Since
 * shot levels the finished mix as a call, those dB only balance the layers against each other.
 */
const gone = (...parts: Layer[]) => shot('call', parts, ['near', 0.16, 0.3]);
/** A sigh that loses height, then somebody sits down. */
const sigh = (who: string, seed: number) =>
  call(
    {
      press: 0.35,
      pitch: [
        [0, 1.35],
        [0.12, 1.3],
        [0.42, 0.8],
      ],
      voice: [
        [0, 0],
        [0.05, 0.8],
        [0.2, 0.5],
        [0.38, 0],
        [0.5, 0],
      ],
      air: [
        [0, 0],
        [0.05, 0.5],
        [0.3, 0.5],
        [0.5, 0],
      ],
      mouth: [
        [0, 'h'],
        [0.1, 'o'],
        [0.45, 'u'],
      ],
    },
    who,
    seed,
  );
/**
 * The cloth starts 0.03 s before the thud, so `at` should be at least 0.03 or its beginning is
 * lost. db moves both layers: sit(0.34, -2) puts the tom at -6 and the cloth at -7.
 */
const sit = (at: number, db = 0): Layer[] => [
  [strike('tom', 0.5), at, -4 + db],
  [cloth([[0, 1, 0.13]], 900, 3), at - 0.03, -5 + db],
];
/**
 * Copies the low register and replaces three values, so the shared one stays as it is.
 */
const beast = (hz: number, size: number, rough: number) => ({ ...REGISTERS.low, hz, size, rough });

export default {
  // The voice is silent from 0.38 s and the breath from 0.5 s, so the thud at 0.34 s falls into
  // the end of the sigh.
  man: () => gone([sigh('low', 3)], ...sit(0.34)),
  woman: () => gone([sigh('warm', 4)], ...sit(0.34, -2)),
  boss: () => gone([sigh('deep', 5)], [strike('drum', 0.9), 0.4, 0], [strike('tam', 0.5), 0.42, -3], ...sit(0.4)),
  wolf: () =>
    gone([
      call(
        {
          press: 0.4,
          pitch: [
            [0, 1.2],
            [0.1, 1.7],
            [0.4, 0.9],
          ],
          voice: [
            [0, 0],
            [0.04, 0.8],
            [0.25, 0.6],
            [0.42, 0],
          ],
          air: [
            [0, 0.2],
            [0.42, 0],
          ],
          mouth: [
            [0, 'u'],
            [0.15, 'o'],
            [0.42, 'u'],
          ],
        },
        beast(380, 0.8, 0.15),
        6,
      ),
    ]),
  // Two grunts: the voice dips to 0.1 at 0.14 s and comes back to 0.8 at 0.2 s, while the breath
  // is strongest in between.
  ape: () =>
    gone(
      [
        call(
          {
            press: 0.5,
            pitch: [
              [0, 1],
              [0.1, 1.4],
              [0.2, 1],
              [0.3, 1.2],
              [0.45, 0.7],
            ],
            voice: [
              [0, 0],
              [0.04, 1],
              [0.14, 0.1],
              [0.2, 0.8],
              [0.42, 0],
            ],
            air: [
              [0, 0.4],
              [0.15, 0.6],
              [0.45, 0],
            ],
            mouth: [
              [0, 'u'],
              [0.45, 'o'],
            ],
          },
          beast(190, 0.95, 0.4),
          7,
        ),
      ],
      ...sit(0.4, -2),
    ),
  // The drum falls at 0.3 s, before the scrape of 0.35 s has ended, so no gap opens between them.
  lion: () => gone([scrape(220, 420, 0.35, 8), 0, 0], [strike('drum', 0.8), 0.3, 2], [strike('block', 0.6), 0.36, -6], [strike('rim', 0.5), 0.45, -9]),
  crab: () => gone(...[0, 0.06, 0.11, 0.2].map((t, i): Layer => [strike(i % 2 ? 'block' : 'rim', 0.6), t, -i * 2]), [strike('small', 0.4), 0.26, -6]),
  scorpion: () =>
    gone(...[0, 0.04, 0.08, 0.12].map((t, i): Layer => [strike('rim', 0.5, i + 1), t, -i]), [strike('shake', 0.9), 0.14, 4], [strike('shake', 0.7), 0.22, 0]),
  // Water and drops keep their strength to the end, so without fading they would break off.
  carp: () => gone([strike('small', 0.5), 0, -4], [fading(water(0.4, 6)), 0.02, 2], [fading(drops(0.5, 50, { seed: 8 })), 0.02, 3]),
  // The slide falls from 1.1 to 0.68 over 0.6 s with a quick wobble of 0.03 on top. The partials
  // take 3 s to decay, so it is fading that ends the sound.
  bees: () =>
    gone([
      fading(
        tones(
          212,
          [1, 2, 3, 4, 5, 6, 7, 8].map((h): [number, number, number] => [h, 1 / h ** 0.7, 3]),
          0.6,
          { slide: t => 1.1 - t * 0.7 + 0.03 * Math.sin(t * 90), beat: 17 },
        ),
      ),
    ]),
  ghost: () =>
    gone(
      [fading(tone(note('A5'), 0.7, 0.6, 'xiao', 4, { from: -3 })), 0, -2],
      [
        whoosh(
          [
            [0, 600],
            [0.8, 2200],
          ],
          [
            [0, 0],
            [0.2, 1],
            [0.8, 0],
          ],
          3,
          9,
        ),
        0,
        -4,
      ],
    ),
  paper: () =>
    gone([
      cloth(
        [
          [0, 1, 0.09],
          [0.07, 0.8, 0.08],
          [0.15, 1, 0.12],
          [0.27, 0.4, 0.12],
        ],
        2700,
        10,
      ),
    ]),
};
