// Square tiles for things and heads. The frame tells the quality (1 to 8).
import { C, PRISM, QUALITIES } from '../../../src/rules/colours';
import { at, clip, linear, mix, notched, path, pts, radial, type Stop, stroke } from '../draw/shape';

/**
 * Draws square tiles, tall card grounds and a star as SVG strings. Each ground or frame function
 * looks up the colours of its quality, builds its gradients, and returns their definitions
 * together with paths stacked from back to front. tileGround lies under a picture and tileFrame
 * over it; both use the same outer shape and the same FIELD, so their edges meet. QUALITIES must
 * have an entry for the quality passed in.
 */
export const TILE = 112;
const CORNER = TILE * 0.1;
/** The width of the frame, from the outer edge to the inner field. */
const RIM = TILE * 0.055;
const FIELD = notched(RIM, RIM, TILE - 2 * RIM, TILE - 2 * RIM, CORNER * 0.8);

export const inField = (inner: string) => clip(FIELD, inner);
/**
 * Quality 8 spreads the PRISM colours evenly: five of them would stop at 0, 0.25, 0.5, 0.75 and 1.
 * PRISM needs at least two colours, since a single one would divide 0 by 0.
 */
const frameOf = (quality: number) => {
  const { hi, main, lo } = QUALITIES[quality];
  return quality === 8
    ? linear(
        PRISM.map((c, i): Stop => [i / (PRISM.length - 1), c]),
        'd',
      )
    : linear(
        [
          [0, hi],
          [0.45, main],
          [1, mix(main, lo, 0.6)],
        ],
        'd',
      );
};
/**
 * Triangles from the origin, each `width` radians wide. With n = 12 one starts every 0.52 radians,
 * so a width of 0.2 leaves gaps of 0.32.
 */
const wedges = (n: number, r: number, width: number) =>
  Array.from({ length: n }, (_, i) => {
    const edge = (a: number) => `${(r * Math.cos(a)).toFixed(1)} ${(r * Math.sin(a)).toFixed(1)}`;
    const a = (i / n) * 2 * Math.PI;
    return `M0 0L${edge(a)}L${edge(a + width)}Z`;
  }).join('');

/** Coloured ground with one brush shade; from quality 6 with rays. */
export function tileGround(quality: number): string {
  const k = QUALITIES[quality];
  const ground = radial(
    [
      [0, quality === 8 ? '#8f86d8' : mix(k.main, k.hi, 0.15)],
      [0.55, mix(k.main, k.lo, 0.62)],
      [1, mix(k.lo, C.night, 0.45)],
    ],
    0.5,
    0.42,
    0.72,
  );
  // The radius of 112 is more than the 79 from centre to corner, so the rays run past the field
  // and need the clip.
  const rays = quality >= 6 ? at(TILE / 2, TILE / 2, path(wedges(12, TILE, 0.2), k.hi, { opacity: 0.22 })) : '';
  const shade = path(stroke(pts('0,96 45,87 112,78'), TILE * 0.3, 0.6, 0.3), C.night, { opacity: 0.3 });
  const frame = frameOf(quality);
  return (
    ground.def +
    frame.def +
    path(notched(0, 0, TILE, TILE, CORNER), C.line) +
    path(notched(1.5, 1, TILE - 3, TILE - 4, CORNER), frame.url) +
    path(FIELD, ground.url) +
    inField(rays + shade)
  );
}
/** The frame alone, to lie over a head; from quality 5 with leaves in its corners. */
export function tileFrame(quality: number): string {
  const k = QUALITIES[quality];
  const frame = frameOf(quality);
  // With evenodd the inner outline is a hole whichever way it is drawn, so the head below stays
  // visible.
  const ring = (d: string, inner: string, fill: string) => path(d + inner, fill, { 'fill-rule': 'evenodd' });
  const leaf = path('M4 22C4 10 10 4 22 4L16 10C12 11 11 12 10 16Z', quality === 8 ? '#ffffff' : k.hi, { stroke: C.line, 'stroke-width': 1 });
  // x and y pick the corner, and the signs mirror the one leaf so that it points inwards.
  const leaves =
    quality >= 5
      ? [
          [0, 0, 1, 1],
          [1, 0, -1, 1],
          [0, 1, 1, -1],
          [1, 1, -1, -1],
        ]
          .map(([x, y, sx, sy]) => at(x * TILE, y * (TILE - 2), leaf, [sx, sy]))
          .join('')
      : '';
  return (
    frame.def +
    ring(notched(0, 0, TILE, TILE, CORNER), notched(RIM, RIM, TILE - 2 * RIM, TILE - 2 * RIM, CORNER * 0.8), C.line) +
    ring(notched(1.5, 1, TILE - 3, TILE - 4, CORNER), notched(RIM - 1.5, RIM - 1.5, TILE - 2 * RIM + 3, TILE - 2 * RIM + 3, CORNER * 0.8), frame.url) +
    path(FIELD, 'none', { stroke: k.hi, 'stroke-width': 1, opacity: 0.4 }) +
    leaves
  );
}
/** Ground of a tall card with a half-length figure. */
export function cardGround(w: number, h: number, quality: number): string {
  const k = QUALITIES[quality];
  const frame = frameOf(quality);
  const ground = linear([
    [0, mix(k.main, k.lo, 0.5)],
    [0.55, mix(k.main, k.hi, 0.3)],
    [1, mix(k.lo, C.night, 0.2)],
  ]);
  // Leaves 6 at the top and sides but 8 at the bottom, so w must exceed 12 and h 14.
  const field = notched(6, 6, w - 12, h - 14, 9);
  const rays = quality >= 5 ? at(w / 2, h * 0.42, path(wedges(14, h, 0.2), k.hi, { opacity: 0.28 })) : '';
  return (
    frame.def +
    ground.def +
    path(notched(0, 0, w, h, 12), C.line) +
    path(notched(2, 2, w - 4, h - 6, 12), frame.url) +
    path(notched(4.5, 4.5, w - 9, h - 11, 9), C.line) +
    path(field, ground.url) +
    clip(field, rays) +
    path(field, 'none', { stroke: k.hi, 'stroke-width': 1, opacity: 0.5 })
  );
}
/**
 * Outer and inner points alternate every 36 degrees, starting straight up. The stroke is painted
 * first, so the fill hides its inner half.
 */
export const star = (x: number, y: number, r: number, colour = '#ffd766') => {
  const points = Array.from({ length: 10 }, (_, i) => {
    const a = -Math.PI / 2 + (i * Math.PI) / 5;
    const q = i % 2 ? r * 0.48 : r;
    return `${(x + q * Math.cos(a)).toFixed(1)} ${(y + q * Math.sin(a)).toFixed(1)}`;
  });
  return path(`M${points.join('L')}Z`, colour, { stroke: C.line, 'stroke-width': 3, 'paint-order': 'stroke', 'stroke-linejoin': 'round' });
};
