// What grows and lies on the ground of backgrounds: pines, bamboo, blossoms, rocks.
import { circle, clip, curve, mix, n1, oval, type Point, path, pts, rng, stroke } from '../draw/shape';
import type { Hour } from './scenery';

export function pine(x: number, y: number, s: number, H: Hour, seed = 1, flip = false) {
  // The seed is used only in pad(), for one point of each outline; trunk and arms are the same for
  // every seed.
  const r = rng(seed),
    f = flip ? -1 : 1,
    ink = mix(H.ink, '#000000', 0.2),
    leaf = mix(H.ink, '#2f6f5c', 0.45),
    top = mix(leaf, H.light, 0.26);
  // The foot is at x, y and the rest are shares of s, with negative y upwards. f mirrors the
  // sideways sway.
  const spine = [
    [x, y],
    [x + f * s * 0.1, y - s * 0.3],
    [x + f * s * 0.02, y - s * 0.58],
    [x + f * s * 0.2, y - s * 0.88],
    [x + f * s * 0.3, y - s * 1.05],
  ];
  // Sideways place, height and half width of each tuft of needles. The first four get an arm from
  // the trunk; the fifth sits on the trunk's end and needs none, so it has to stay last.
  const pads = [
    [0.5, -0.46, 0.36],
    [-0.36, -0.56, 0.34],
    [0.6, -0.74, 0.34],
    [-0.1, -0.84, 0.32],
    [0.34, -1.08, 0.4],
  ];
  const arm = pads
    .slice(0, 4)
    .map(([px, py]) =>
      path(
        stroke(
          [
            [x + f * s * 0.06, y + s * (py + 0.12)],
            [x + f * s * px * 0.6, y + s * (py + 0.06)],
            [x + f * s * px, y + s * py],
          ],
          s * 0.05,
          0.8,
          0.3,
        ),
        ink,
      ),
    )
    .join('');
  // Only the centre is mirrored by f. The outline and its lit patch stay as they are, so the light
  // falls from the same side on a flipped tree.
  const pad = ([px, py, pw]: Point) => {
    const cx = x + f * s * px,
      cy = y + s * py,
      w = s * pw,
      d = curve([
        [cx - w, cy + w * 0.12],
        [cx - w * 0.72, cy - w * 0.16],
        [cx - w * 0.3, cy - w * 0.34 - r() * w * 0.08],
        [cx + w * 0.2, cy - w * 0.38],
        [cx + w * 0.7, cy - w * 0.16],
        [cx + w, cy + w * 0.1],
        [cx + w * 0.5, cy + w * 0.2],
        [cx, cy + w * 0.12],
        [cx - w * 0.5, cy + w * 0.22],
      ]);
    return path(d, leaf) + clip(d, path(oval(cx + w * 0.18, cy - w * 0.32, w * 0.8, w * 0.3), top, { opacity: 0.85 }));
  };
  // The tufts come last and cover the ends of the arms and the top of the trunk.
  return path(stroke(spine, s * 0.13, 1, 0.3, 0.1), ink) + arm + pads.map(pad).join('');
}
export function bamboo(x: number, y: number, h: number, H: Hour, seed = 1) {
  const r = rng(seed);
  let o = '';
  for (let i = 0; i < 4; i++) {
    const bx = x + i * h * 0.075 + r() * 8,
      bend = (r() - 0.5) * h * 0.12,
      c = mix(mix(H.ink, '#3f8064', 0.5), H.mist, i % 2 ? 0.12 : 0),
      w = h * 0.018,
      n = 6;
    // Six joints to a stem, each filling 0.94 of its share; the gap left over is the knot. The
    // bend grows with the square of the height, so half way up a stem has moved by a quarter of
    // it.
    for (let k = 0; k < n; k++)
      o += path(
        `M${n1(bx - w + bend * (k / n) ** 2)} ${n1(y - (h * k) / n)}L${n1(bx - w + bend * ((k + 0.94) / n) ** 2)} ${n1(y - (h * (k + 0.94)) / n)}h${n1(2 * w)}L${n1(bx + w + bend * (k / n) ** 2)} ${n1(y - (h * k) / n)}Z`,
        c,
      );
    for (let k = 0; k < 12; k++) {
      // Leaves grow from 0.35 of the height upwards. The angle is 25 to 55 or 150 to 180 degrees,
      // which points down on either side because y grows downwards; 57.3 turns degrees into
      // radians.
      const t = 0.35 + r() * 0.65,
        a = (r() < 0.5 ? 150 : 25) + r() * 30,
        l = h * 0.12,
        lx = bx + bend * t * t,
        ly = y - h * t;
      o += path(
        stroke(
          [
            [lx, ly],
            [lx + l * 0.5 * Math.cos(a / 57.3), ly + l * 0.35 * Math.sin(a / 57.3)],
            [lx + l * Math.cos(a / 57.3), ly + l * Math.sin(a / 57.3)],
          ],
          h * 0.02,
          0.2,
          0,
        ),
        c,
      );
    }
  }
  return o;
}
/** A branch from a screen edge, with blossoms or leaves: frames a picture. */
export function branch(x: number, y: number, s: number, H: Hour, o: { seed?: number; flip?: boolean; colour?: string } = {}) {
  // A seed of 0 counts as none and becomes 3.
  const r = rng(o.seed || 3),
    f = o.flip ? -1 : 1,
    ink = mix(H.ink, '#000000', 0.25),
    c = o.colour || '#e9a58e';
  // The two twigs begin at points of the main branch, 0.3,0.1 and 0.55,0.06; if those move, the
  // twigs come loose.
  const B = [pts('0,0 0.3,0.1 0.55,0.06 0.85,0.22 1.05,0.2'), pts('0.3,0.1 0.42,0.28 0.62,0.38 0.7,0.52'), pts('0.55,0.06 0.72,-0.06 0.92,-0.05')];
  const P = (p: Point) => [x + f * s * p[0], y + s * p[1]];
  let out = B.map((b, i) => path(stroke(b.map(P), s * (i ? 0.035 : 0.06), 1, 0.1, 0.05), ink)).join('');
  for (const b of B)
    for (let k = 0; k < 8; k++) {
      // Picks a stretch of the branch by its end point, from 1 to the last, then a spot t along
      // it. A line of five points gives i from 1 to 4, so i - 1 exists.
      const i = 1 + Math.floor(r() * (b.length - 1)),
        t = r(),
        p = P([b[i - 1][0] + (b[i][0] - b[i - 1][0]) * t, b[i - 1][1] + (b[i][1] - b[i - 1][1]) * t]),
        q = s * (0.022 + r() * 0.022),
        px = p[0] + (r() - 0.5) * s * 0.07,
        py = p[1] + (r() - 0.5) * s * 0.07;
      // Five petals, 72 degrees apart, in one path, with a dark centre on top. About three
      // blossoms in ten are paler.
      out +=
        path(
          [0, 72, 144, 216, 288].map(a => circle(px + q * 0.8 * Math.cos(a / 57.3), py + q * 0.8 * Math.sin(a / 57.3), q * 0.62)).join(''),
          r() < 0.3 ? mix(c, '#ffffff', 0.4) : c,
        ) + path(circle(px, py, q * 0.35), '#7a2f36');
    }
  return out;
}
/** Rocks in the axe-cut manner: flat planes, dark left, light on top. */
export function rocks(x: number, y: number, s: number, H: Hour, seed = 1, col?: string) {
  const r = rng(seed),
    c = col || mix(H.ink, H.mist, 0.2),
    P = (p: readonly Point[]) => `M${p.map((q: Point) => `${n1(q[0])} ${n1(q[1])}`).join('L')}Z`;
  let o = '';
  // Sideways shift and size of four stones, painted in this order, so the small last one lies in
  // front. With s = 100 the third is 85 to 115 wide.
  pts('-0.62,0.62 0.58,0.55 -0.05,1 0.3,0.4').forEach(([dx, k]) => {
    const w = s * k * (0.85 + r() * 0.3),
      h = w * (0.55 + r() * 0.3),
      cx = x + dx * s,
      a = [cx - w * 0.5, y + r() * 6],
      b = [cx - w * 0.36, y - h * 0.62],
      t = [cx - w * 0.08, y - h],
      u = [cx + w * 0.24, y - h * 0.84],
      m = [cx + w * 0.44, y - h * 0.4],
      z = [cx + w * 0.54, y + r() * 6],
      f = [cx - w * 0.1, y - h * 0.5],
      g = [cx + w * 0.2, y - h * 0.42];
    // The whole stone first, then its planes: dark on the left, light on top, a faint one in
    // front. They share the points t, f and g, so their edges meet.
    o +=
      path(P([a, b, t, u, m, z]), c, { stroke: c, 'stroke-width': w * 0.05, 'stroke-linejoin': 'round' }) +
      path(P([a, b, t, f, [cx - w * 0.16, y]]), H.ink, { opacity: 0.5 }) +
      path(P([t, u, m, g, f]), H.light, { opacity: 0.24 }) +
      path(P([f, g, [cx + w * 0.1, y]]), H.ink, { opacity: 0.18 });
  });
  return o;
}
/** Axe-cut marks on a cliff face: chisel strokes, flat above and pointed below. */
export function cuts(x: number, y: number, w: number, h: number, H: Hour, n = 16, seed = 3) {
  const r = rng(seed);
  let o = '';
  for (let i = 0; i < n; i++) {
    // Each stroke starts within the first 0.8 of its own slot, which keeps the strokes in order
    // from left to right.
    const a = x + (w * (i + r() * 0.8)) / n,
      b = y + r() * h * 0.35,
      q = w * (0.025 + r() * 0.035),
      l = h * (0.25 + r() * 0.55),
      lit = i % 4 === 1;
    o += path(
      `M${n1(a)} ${n1(b)}L${n1(a + q)} ${n1(b - 3)}L${n1(a + q * 0.8)} ${n1(b + l * 0.5)}L${n1(a + q * 0.1)} ${n1(b + l)}Z`,
      lit ? mix(H.ink, H.mist, 0.4) : '#061319',
      { opacity: lit ? 0.42 : 0.5 },
    );
  }
  return o;
}
