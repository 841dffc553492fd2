// Formations, the Core and Maxims: footsteps, swirling air, a humming bowl.
import { whoosh } from '../../airs';
import type { Layer } from '../../basics';
import { note, shot } from '../../effect';
import { strike, TUNED } from '../../struck';

export default {
  formation_set: () =>
    shot(
      'gain',
      [...[0, 1, 2, 3, 4, 5].map((i): Layer => [strike(i % 2 ? 'block2' : 'block', 0.5, i), 0.06 * i, -9 + i]), [TUNED.bell(note('D5'), 0.6), 0.4, -3]],
      ['near', 0.15, 0.5],
    ),
  current_whirl: () => {
    // biome-ignore format: pitch and loudness over time
    const air = whoosh([[0, 400], [1.1, 2200]], [[0, 0], [0.9, 1], [1.2, 0]], 1.1);
    return shot(
      'gain',
      [[air, 0, -4], ...['D5', 'E5', 'A5', 'B5', 'D6'].map((name, i): Layer => [TUNED.glass(note(name), 0.4), 0.5 + 0.12 * i, -12 + i])],
      ['near', 0.15, 0.3],
    );
  },
  maxim_ponder: () =>
    shot(
      'gain',
      [
        [TUNED.bowl(note('A4'), 0.6), 0, -4],
        [TUNED.glass(note('E6'), 0.4), 0.14, -9],
      ],
      ['near', 0.15, 0.6],
    ),
};
