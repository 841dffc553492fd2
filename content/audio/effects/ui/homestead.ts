// On the Homestead: a mallet on a new beam, and a gust that hurries the crop.
import { cloth } from '../../airs';
import type { Layer } from '../../basics';
import { note, shot } from '../../effect';
import { strike, TUNED } from '../../struck';

export default {
  homestead_build: () =>
    shot(
      'gain',
      [...[0, 0.15, 0.3].map((at, i): Layer => [strike('block', 0.7, i), at, -4 + i]), [TUNED.bell(note('D5'), 0.6), 0.44, -5]],
      ['near', 0.15, 0.5],
    ),
  homestead_hurry: () =>
    shot(
      'page',
      [[cloth([[0, 1, 0.22]], 2400, 5), 0, -3], ...['D5', 'A5'].map((name, i): Layer => [TUNED.bell(note(name), 0.4), 0.14 + 0.08 * i, -8])],
      ['near', 0.1, 0.4],
    ),
};
