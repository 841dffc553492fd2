// The games of luck: a ratchet, a wet cloth, cards, a reel, food that lands.
import { cloth, scrape } from '../../airs';
import type { Layer } from '../../basics';
import { note, shot } from '../../effect';
import { strike, TUNED } from '../../struck';

const flick = (seed: number) => cloth([[0, 1, 0.07]], 2600, seed);
const times = (count: number, make: (i: number) => Layer): Layer[] => Array.from({ length: count }, (_, i) => make(i));

export default {
  fair_tick: () => shot('touch', [[strike('block2', 0.5), 0]], ['near', 0.08, 0.08]),
  fair_wipe: () =>
    shot('page', [
      [scrape(900, 1500, 0.16, 2), 0, -8],
      [scrape(1500, 1000, 0.16, 3), 0.17, -8],
      [TUNED.glass(note('E6'), 0.7), 0.32, -3],
    ]),
  fair_card: () =>
    shot('page', [
      [flick(1), 0],
      [flick(2), 0.28, -2],
      [strike('block', 0.3), 0.32, -10],
    ]),
  fair_shuffle: () =>
    shot(
      'page',
      times(9, i => [flick(i + 3), 0.045 * i, -0.6 * i]),
    ),
  fair_reel: () =>
    shot(
      'page',
      times(22, i => [strike('block2', 0.4, i + 1), 0.045 * i + 0.0022 * i * i, -0.4 * i]),
    ),
  fair_give: () =>
    shot('touch', [
      [strike('small', 0.5), 0],
      [TUNED.glass(note('A5'), 0.5), 0.03, -9],
    ]),
};
