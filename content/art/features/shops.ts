// The shops: their street, a card for goods of each quality, and the ribbon on what is reduced.
import { C, QUALITIES } from '../../../src/rules/colours';
import { glow, linear, mix, notched, path, svg } from '../draw/shape';
import { pictures, piece } from '../family';
import { market } from '../land/market';
import { scene } from '../land/scenery';
import { numbered } from '../paths';
import type { Picture } from '../types';

/**
 * The quality shows in two places, the tint at the top and the thin rim. The lower half is the
 * same on all cards, which keeps the ground for words even.
 */
function card(quality: number) {
  const [w, h] = [170, 308];
  const { main, lo } = QUALITIES[quality];
  const ground = linear([
    [0, mix(lo, C.lacquerHi, 0.45)],
    [0.5, C.lacquer],
    [1, C.night],
  ]);
  // The dark outline is 4 wide and 2 from the edge, so it covers 0 to 4. At 4.5 the rim sits just
  // along its inner side, and it is painted last to stay whole.
  const rim = path(notched(4.5, 4.5, w - 9, h - 9, 12), 'none', { stroke: main, 'stroke-width': 1.6, opacity: 0.8 });
  return piece('shops', w, h, ground.def + path(notched(2, 2, w - 4, h - 4, 12), ground.url, { stroke: C.line, 'stroke-width': 4 }) + rim);
}

/** The evening behind the stall; its top is seen on tall phones only. */
function street(): Picture {
  const [w, h] = [720, 560];
  const layers = [
    { depth: 0.2, height: 170, count: 4 },
    { depth: 0.5, height: 90, count: 5, kind: 'hill' as const },
  ];
  // The fixed seed keeps the hills the same each time the street is drawn.
  const land = scene({ w, h, hour: 'dusk', seed: 6, horizon: 0.78, ground: 'stone', layers });
  // The warm light is laid over the finished scene, left of the middle and low down.
  return { svg: svg(w, h, land + glow(170, 410, 260, 150, '#ffb85a', 0.7)), size: [w, h], opaque: true, group: 'shop_street' };
}

/**
 * The notch takes up the last 12 of the 64 units, from x = 52. The border of 16 covers it, so it
 * keeps its shape when the ribbon is stretched.
 */
const ribbon = () => piece('shops', 64, 32, path('M2 2H61L52 16L61 30H2Z', C.red, { stroke: C.line, 'stroke-width': 3 }), { border: [6, 0, 16, 0] });

export default pictures({
  draws: [
    [/^ui\/shop\/card_(\d)$/, n => card(Number(n))],
    [/^ui\/shop\/ribbon$/, ribbon],
    [/^ui\/shop\/street$/, street],
    [/^ui\/shop\/market$/, market],
  ],
  paths: numbered('ui/shop/card_', 1, 8),
});
