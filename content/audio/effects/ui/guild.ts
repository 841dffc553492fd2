// The guild: a flame is lit at the check-in, and the hall's bowl answers.
import { fire } from '../../airs';
import { fading } from '../../basics';
import { note, shot } from '../../effect';
import { TUNED } from '../../struck';

export default {
  guildcheckin: () =>
    shot(
      'gain',
      [
        [fading(fire(0.7, 3), 0.5), 0, -6],
        [TUNED.bowl(note('D4'), 0.7), 0.12, -2],
        [TUNED.glass(note('A5'), 0.5), 0.26, -8],
      ],
      ['hall', 0.2, 0.7],
    ),
};
