// At the counter: beads are pushed across, crates are set down, and Ingots land on the wood.
import { cloth, metal } from '../../airs';
import type { Layer } from '../../basics';
import { note, shot } from '../../effect';
import { strike, TUNED } from '../../struck';

export default {
  shop_buy: () =>
    shot('page', [...[0, 0.045, 0.1].map((at, i): Layer => [strike('block2', 0.5, i), at, -6 + i]), [metal(2600, 0.17, 3, 0.4), 0.19, -7]], ['near', 0.1, 0.2]),
  shop_restock: () =>
    shot(
      'page',
      [[cloth([[0, 1, 0.2]], 1500, 2), 0, -4], ...[0.16, 0.26, 0.33].map((at, i): Layer => [strike('block', 0.5, i), at, -4 - i])],
      ['near', 0.1, 0.2],
    ),
  topup: () =>
    shot(
      'gain',
      [...[0, 0.09, 0.16, 0.21].map((at, i): Layer => [metal(1100 + 170 * i, 0.22, i + 1, 0.4), at, -7]), [TUNED.bell(note('A5'), 0.6), 0.3, -5]],
      ['near', 0.15, 0.5],
    ),
};
