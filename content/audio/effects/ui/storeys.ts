// Storeys: a sleeve, a lid, a gain, and a floor that gives way.
import { cloth, metal } from '../../airs';
import type { Layer } from '../../basics';
import { note, shot } from '../../effect';
import { pluck } from '../../strings';
import { strike, TUNED } from '../../struck';

export default {
  storeys_lift: () => shot('touch', [[cloth([[0, 0.8, 0.1]], 2400), 0]], ['near', 0.08, 0.1]),
  storeys_chest: () =>
    shot('gain', [
      [strike('block', 0.7), 0, -3],
      [metal(1900, 0.25, 2, 0.5), 0.08, -8],
      [TUNED.glass(note('A5'), 0.6), 0.12, -2],
    ]),
  storeys_gain: () =>
    shot(
      'gain',
      ['D5', 'A5', 'D6'].map((name, i): Layer => [pluck({ hz: note(name), long: 0.3, like: 'guzheng' }), 0.07 * i]),
    ),
  // beams creak for the second that the floors sink, then they land
  storeys_collapse: () =>
    shot(
      'gain',
      [...[0, 0.3, 0.52, 0.7, 0.84].map((at, i): Layer => [strike(i % 2 ? 'block2' : 'block', 0.5, i + 1), at, -7]), [strike('drum', 0.8), 1]],
      ['yard', 0.2, 0.4],
    ),
};
