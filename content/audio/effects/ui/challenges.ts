// The challenge modes: stairs and a broom, a horn on the road, hooves, a gong on the mountain, drums before the wall.
import { cloth, metal } from '../../airs';
import type { Layer } from '../../basics';
import { note, shot } from '../../effect';
import { tone } from '../../held';
import { pluck } from '../../strings';
import { strike, TUNED } from '../../struck';

const beats = (drum: string, times: readonly number[], db = 0) => times.map((at, i): Layer => [strike(drum, 0.7, i + 1), at, db]);
/** Notes of the sheng, one after the other; the last is held. */
const call = (names: readonly string[], from: number, apart: number, held: number) =>
  names.map((name, i): Layer => [tone(note(name), i + 1 < names.length ? apart : held, 0.7, 'sheng', i + 1), from + apart * i, -3]);

export default {
  // up the stairs, as long as the storeys slide
  tower_climb: () =>
    shot('page', [...beats('block', [0, 0.24], -3), ...beats('block2', [0.12, 0.36], -2), [TUNED.bell(note('A5'), 0.5), 0.5, -7]], ['hall', 0.25, 0.5]),
  challenge_sweep: () =>
    shot('page', [
      [cloth([[0, 0.8, 0.16]], 2800), 0],
      [cloth([[0, 1, 0.22]], 2200, 2), 0.2],
    ]),
  drill_begin: () => shot('gain', [...beats('rim', [0, 0.1], -3), [strike('gong', 0.6), 0.22, -2]]),
  trial_choose: () => shot('touch', [[pluck({ hz: note('E5'), long: 0.14, like: 'guzheng' }), 0]], ['near', 0.08, 0.1]),
  expedition_start: () => shot('gain', [...beats('tom', [0], -4), ...call(['D4', 'A4'], 0.05, 0.22, 0.6)], ['yard', 0.25, 0.5]),
  expedition_boon: () =>
    shot('gain', [[metal(1700, 0.3, 2, 0.5), 0, -10], ...['A5', 'E6'].map((name, i): Layer => [TUNED.glass(note(name), 0.6), 0.06 + 0.12 * i, -3])]),
  expedition_end: () =>
    shot(
      'fanfare',
      [...beats('drum', [0, 0.3, 0.9], -2), ...call(['A4', 'E5', 'D5', 'A5'], 0, 0.3, 1.2), [TUNED.bell(note('D6'), 0.6), 0.9, -8]],
      ['yard', 0.25, 0.8],
    ),
  // as long as a round takes
  patrol_ride: () => shot('page', [...beats('block2', [0, 0.33, 0.66], -2), ...beats('block', [0.09, 0.42, 0.75], -4)]),
  kunlun_call: () => shot('gain', [[TUNED.bowl(note('D4'), 0.8), 0, -2], ...beats('drum', [0], -3)], ['hall', 0.35, 0.9]),
  raid_drums: () => shot('gain', [...beats('tom', [0, 0.14, 0.28], -3), ...beats('drum', [0.48])], ['yard', 0.2, 0.5]),
};
