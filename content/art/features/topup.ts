// The packs of ingots.

import topup from '../../tables/topup';
import { at, glow, pts } from '../draw/shape';
import { centred, pictures } from '../family';
import { below, named } from '../paths';
import { thing } from '../things/icon';

/** What one gets for real money: a growing pile of ingots. */
const pile = (n: number) => {
  const places = pts('0,30 -30,34 30,34 -15,10 16,10 -44,12 44,12 0,-12 -28,-10 28,-10').slice(0, Math.max(1, n + (n > 3 ? 2 : 0)));
  return centred(
    'ways',
    150,
    120,
    glow(0, 10, 70, 50, '#ffd88c', 0.35 + n * 0.06) +
      [...places]
        .sort((a, b) => a[1] - b[1])
        .map(([x, y]) => at(x, y, thing('ingot', n < 3 ? 70 : 54)))
        .join(''),
  );
};

export default pictures({
  draws: [[/^ui\/vip\/topup_(\d+)$/, n => pile(Number(n))]],
  paths: [...named(topup, ['icon'], below('ui/vip'))],
});
