// The packs of ingots, and the glitter on them.
import topup from '../../tables/topup';
import { at, glow, path, pts } from '../draw/shape';
import { type Effect, moving } from '../effects/tracks';
import { centred, pictures } from '../family';
import { below, named } from '../paths';
import { thing } from '../things/icon';

/** The picture of a top-up pack: a pile of Ingots that grows with n. */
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

/** Stars that come and go, one after the other, for ever. */
const glitter = (places: readonly (readonly number[])[], ms = 2400): Effect => ({
  ms,
  loop: true,
  events: [],
  layers: places.map(([x, y], i) => {
    const from = 1 + (i * (ms - 700)) / places.length;
    const dark = { x, y, s: 0.2, a: 0 };
    return {
      art: path('M0 -14L3 -3L14 0L3 3L0 14L-3 3L-14 0L-3 -3Z', '#fff6d4'),
      box: [32, 32],
      track: [
        [0, dark],
        [from, dark],
        [from + 300, { x, y, r: 45 }, 'out'],
        [from + 600, { ...dark, r: 90 }],
        [ms, dark],
      ],
    };
  }),
});

export default pictures({
  draws: [[/^ui\/vip\/topup_(\d+)$/, n => pile(Number(n))]],
  moves: { eft_ui_202: () => moving(glitter(pts('0,0'))), eft_ui_203: () => moving(glitter(pts('-26,-4 30,14 4,-22'))) },
  paths: [...named(topup, ['icon'], below('ui/vip'))],
});
