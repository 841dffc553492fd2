// The Escort Agency: hooves and a harness bell, a call to come home, notices on the board.
import { cloth } from '../../airs';
import type { Layer } from '../../basics';
import { note, shot } from '../../effect';
import { tone } from '../../held';
import { strike, TUNED } from '../../struck';

/** A trot that grows softer, or with a positive step louder. */
const hooves = (count: number, from: number, step: number) =>
  Array.from({ length: count }, (_, i): Layer => [strike(i % 2 ? 'block' : 'block2', 0.7, i + 1), from + 0.14 * i, -6 + step * (i - count / 2)]);
const harness = (at: number, db: number): Layer => [TUNED.bell(note('E6'), 0.4), at, db];

export default {
  escort_depart: () => shot('gain', [harness(0.3, -10), ...hooves(8, 0.3, -1.4), harness(0.86, -16)], ['yard', 0.2, 0.4]),
  escort_recall: () =>
    shot(
      'page',
      [[tone(note('A5'), 0.16, 0.7, 'dizi', 1), 0, -4], [tone(note('D5'), 0.3, 0.7, 'dizi', 2), 0.18, -4], ...hooves(4, 0.45, 1.5)],
      ['yard', 0.2, 0.4],
    ),
  escort_horse: () => shot('gain', [...hooves(3, 0, 1), [cloth([[0, 1, 0.25]], 900), 0.42, -4], harness(0.5, -8)]),
  escort_notices: () =>
    shot('page', [
      [cloth([[0, 0.8, 0.1]], 3200), 0],
      [strike('rim', 0.6), 0.16, -4],
      [strike('rim', 0.6, 2), 0.27, -4],
    ]),
};
