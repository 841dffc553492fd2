// The mine and the smithy: a pick on rock, an ore that breaks open, a hammer on the anvil, hot iron in water.
import { fire } from '../../airs';
import { fading } from '../../basics';
import { note, shot } from '../../effect';
import { TUNED } from '../../struck';

/**
 * The one number goes in twice, to the glass and to the fade. play.ts fills that second argument
 * of the glass with a note's loudness, so changing it alters both.
 */
const ring = (pitch: string, seconds: number) => fading(TUNED.glass(note(pitch), seconds), seconds);
/**
 * The fade gets four fifths of the length: 0.28 for 0.35.
 */
const crumble = (seconds: number, seed: number) => fading(fire(seconds, seed), seconds * 0.8);

export default {
  minedig: () =>
    shot(
      'gain',
      [
        [ring('A6', 0.12), 0, -4],
        [ring('D5', 0.08), 0, -6],
        [crumble(0.35, 5), 0.02, -3],
      ],
      ['hall', 0.3, 0.6],
    ),
  // The high rings enter at 0.3 and 0.42, while the 0.6 seconds of crumbling still run.
  orecrack: () =>
    shot(
      'gain',
      [
        [ring('D4', 0.15), 0, -2],
        [crumble(0.6, 7), 0, -2],
        [ring('A5', 0.5), 0.3, -7],
        [ring('D6', 0.6), 0.42, -7],
      ],
      ['hall', 0.25, 0.8],
    ),
  // The last ring repeats the first pitch 9 dB lower, like a hammer bouncing.
  anvil: () =>
    shot(
      'gain',
      [
        [ring('D6', 0.4), 0, -2],
        [ring('A6', 0.25), 0, -7],
        [ring('D6', 0.2), 0.16, -11],
      ],
      ['hall', 0.15, 0.5],
    ),
  quench: () =>
    shot(
      'gain',
      [
        [ring('D6', 0.3), 0, -4],
        [crumble(1, 9), 0.15, 0],
        [TUNED.bowl(note('A4'), 0.9), 0.45, -4],
      ],
      ['hall', 0.2, 0.8],
    ),
};
