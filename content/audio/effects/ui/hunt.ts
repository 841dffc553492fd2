// The Treasure Hunt: a chart is turned over, and a spade strikes something.
import { cloth, metal } from '../../airs';
import { note, shot } from '../../effect';
import { strike, TUNED } from '../../struck';

export default {
  // as long as the mist covers the chart
  hunt_refresh: () =>
    shot('page', [
      [cloth([[0, 0.9, 0.24]], 1900), 0],
      [cloth([[0, 0.7, 0.2]], 2600, 2), 0.25, -2],
      [TUNED.glass(note('E6'), 0.5), 0.26, -9],
    ]),
  hunt_dig: () =>
    shot('gain', [
      [cloth([[0, 1, 0.12]], 900), 0],
      [strike('tom', 0.5), 0, -6],
      [cloth([[0, 1, 0.12]], 1100, 2), 0.26],
      [metal(1400, 0.3, 2, 0.5), 0.28, -7],
      [TUNED.bell(note('A5'), 0.5), 0.4, -8],
    ]),
};
