// Chi is breath, treasures are household brass and china, Secret Arts are paper.
import { cloth, scrape, whoosh } from '../../airs';
import type { Layer } from '../../basics';
import { note, shot } from '../../effect';
import { pluck } from '../../strings';
import { strike, TUNED } from '../../struck';

// biome-ignore format: pitch and loudness over time
const breath = (from: number, to: number, seconds: number, seed = 1) =>
  whoosh([[0, from], [seconds, to]], [[0, 0], [0.7 * seconds, 1], [seconds, 0]], 1.6, seed);
/** The rustle of `count` pages, `apart` seconds after one another. */
const leaves = (count: number, apart: number, seed = 1) =>
  cloth(
    Array.from({ length: count }, (_, i) => [apart * i, 1 - i / (2 * count), 0.09] as const),
    3200,
    seed,
  );
const zither = (names: readonly string[], at: number, apart: number) =>
  names.map((name, i): Layer => [pluck({ hz: note(name), long: 0.7, seed: i + 1 }), at + apart * i, -4]);

export default {
  // two breaths wind into one, as long as the swirl lasts
  chi_merge: () =>
    shot('gain', [
      [breath(300, 1400, 1.7), 0, -2],
      [breath(2400, 1400, 1.7, 2), 0, -6],
      [TUNED.bowl(note('D5'), 0.5), 1.5, -8],
    ]),
  chi_scatter: () =>
    shot('page', [
      [breath(1600, 250, 0.6), 0, 0],
      [strike('block2', 0.4), 0.5, -8],
    ]),
  chi_wear: () =>
    shot('gain', [
      [breath(500, 1800, 0.4), 0, -3],
      [TUNED.bowl(note('A4'), 0.7), 0.3, -2],
    ]),
  // it is set down on the shelf, and rings
  treasure_wake: () =>
    shot('gain', [[strike('block', 0.6), 0, -4], ...['D5', 'A5', 'D6'].map((name, i): Layer => [TUNED.bell(note(name), 0.6), 0.14 + 0.11 * i, -4])]),
  treasure_star: () =>
    shot('gain', [
      [leaves(3, 0.09, 4), 0, -8],
      [TUNED.glass(note('A5'), 0.5), 0.28, -5],
      [TUNED.glass(note('E6'), 0.6), 0.38, -3],
    ]),
  scroll_wear: () =>
    shot('gain', [
      [leaves(5, 0.05), 0, -2],
      [strike('block', 0.6), 0.3, -4],
    ]),
  // a stroke of the brush
  scroll_enhance: () => shot('gain', [[scrape(900, 1700, 0.2), 0, -12], ...zither(['A4', 'D5'], 0.14, 0.09)]),
  scroll_reveal: () => shot('fanfare', [...zither(['D4', 'A4', 'D5', 'E5', 'A5'], 0, 0.07), [TUNED.bell(note('D6'), 0.6), 0.38, -5]]),
  scroll_salvage: () => shot('gain', [[leaves(12, 0.055, 2), 0, 0]]),
  // steps that go away between the shelves
  library_explore: () =>
    shot(
      'page',
      [0, 1, 2, 3, 4].map((i): Layer => [strike(i % 2 ? 'block2' : 'block', 0.4, i), 0.17 * i, -3 * i]),
      ['hall', 0.4, 0.7],
    ),
};
