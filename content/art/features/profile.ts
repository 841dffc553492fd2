// Avatar frames: the higher the realm, the richer.
import { C, QUALITIES } from '../../../src/rules/colours';
import faceframe from '../../tables/faceframe';
import { at, circle, path, stroke } from '../draw/shape';
import { centred, pictures } from '../family';
import { below, named } from '../paths';
import type { Picture } from '../types';

/**
 * Ornaments by number: frame 5 has 8 beads, frame 6 has 4 pieces, leaf and bead in turn, frame 10
 * has 6 with a flame at the top, and frame 14 has 6, flame and leaf in turn. The counts are even,
 * so the pattern closes around the ring.
 */
function faceFrame(n: number): Picture {
  // Quality rises by one about every 2.4 frames: 1 gives 1, 10 gives 5, and from 17 on it stays at
  // 8.
  const quality = Math.min(8, 1 + Math.floor(n / 2.4));
  const k = QUALITIES[quality];
  const [r, w] = [58, 140];
  // With the evenodd rule the inner circle cuts a hole into the outer one. The dark band from 49
  // to 61 leaves 3 to see on both sides of the coloured band from 52 to 58.
  const ring =
    path(circle(0, 0, r + 3) + circle(0, 0, r - 9), C.line, { 'fill-rule': 'evenodd' }) +
    path(circle(0, 0, r) + circle(0, 0, r - 6), k.main, { 'fill-rule': 'evenodd' }) +
    path(circle(0, 0, r - 1), 'none', { stroke: k.hi, 'stroke-width': 2 });
  // Each piece is drawn upright around (0, 0), moved up to the ring and then turned, so it points
  // outwards. The first is at the top; a count of 0, as for frame 1, gives nothing.
  const around = (count: number, draw: (i: number) => string, from = -90) =>
    Array.from({ length: count }, (_, i) => `<g transform="rotate(${from + 90 + (i * 360) / count}) translate(0 ${-r})">${draw(i)}</g>`).join('');
  const bead = path(circle(0, 0, 5), k.hi, { stroke: C.line, 'stroke-width': 2.4 });
  const leaf =
    path('M0 -11C8 -4 8 5 0 10C-8 5 -8 -4 0 -11Z', k.main, { stroke: C.line, 'stroke-width': 2.6 }) +
    path('M0 -8V7', 'none', { stroke: k.hi, 'stroke-width': 1.6 });
  const flame = at(
    0,
    1,
    path('M2 -22C14 -12 13 2 6 8H-6C-14 0 -12 -8 -5 -14C-4 -10 -2 -8 0 -8C3 -12 4 -16 2 -22Z', k.hi, {
      stroke: C.line,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
    0.55,
  );
  // more of the same from realm to realm, then something richer
  const ornaments =
    n < 6
      ? around(2 * (n - 1), () => bead)
      : n < 10
        ? around(2 * (n - 4), i => (i % 2 ? bead : leaf))
        : n < 14
          ? around(2 * (n - 7), i => (i ? (i % 2 ? bead : leaf) : flame))
          : around(2 * (n - 11), i => (i % 2 ? leaf : flame));
  // Thirteen points, 0.46 apart in radians, cover 5.52 of the full 6.28, so the stroke is an open
  // sweep and not a closed ring. It lies under the ring.
  const glowing =
    n > 16
      ? path(
          stroke(
            Array.from({ length: 13 }, (_, i) => [Math.cos(i * 0.46) * (r + 7), Math.sin(i * 0.46) * (r + 7)]),
            9,
            0.4,
            0,
            0.4,
          ),
          k.hi,
          { opacity: 0.8 },
        )
      : '';
  return centred('faces', w, w, glowing + ring + ornaments);
}

/**
 * The lazy \w*? leaves the whole number at the end to the group: a name that ends in 12 gives 12,
 * where a greedy one would leave 2.
 */
export default pictures({
  draws: [[/^ui\/photo\/\w*?(\d+)$/, n => faceFrame(Number(n))]],
  paths: [...named(faceframe, ['faceFrame'], below('ui/photo'))],
});
