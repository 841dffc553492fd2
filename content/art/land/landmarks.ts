// Landmarks of backgrounds: small dark buildings with lit windows, boats, lamps, paths.
import { circle, clip, glow, linear, mix, oval, path, rng, stroke } from '../draw/shape';
import { type Hour, mist } from './scenery';

/**
 * Returns only path data, so that callers can fill the roof and also clip light to it. The eaves
 * reach 0.62 of w to each side, so a roof is wider than its w: 100 gives 124 from tip to tip. The
 * flat ridge lies at y - h and the underside at y + 0.8 h.
 */
const roof = (x: number, y: number, w: number, h: number) =>
  `M${x - w * 0.62} ${y + h * 0.2}C${x - w * 0.5} ${y + h * 0.5} ${x - w * 0.3} ${y} ${x - w * 0.16} ${y - h}L${x + w * 0.16} ${y - h}C${x + w * 0.3} ${y} ${x + w * 0.5} ${y + h * 0.5} ${x + w * 0.62} ${y + h * 0.2}C${x + w * 0.5} ${y + h * 0.95} ${x + w * 0.3} ${y + h * 0.8} ${x} ${y + h * 0.8}C${x - w * 0.3} ${y + h * 0.8} ${x - w * 0.5} ${y + h * 0.95} ${x - w * 0.62} ${y + h * 0.2}Z`;
/**
 * Here base is the height of the foot and s sets the width of the lowest tier; all else follows
 * from s, except the spire's foot, which is always 4 wide.
 */
export function pagoda(x: number, base: number, s: number, H: Hour, tiers = 5, lit = '#ffcf78') {
  let out = '',
    y = base;
  const ink = mix(H.ink, '#000000', 0.15),
    edge = mix(ink, H.light, 0.4);
  const body = [];
  // Built from the ground up. Each tier is narrower by 13% of s while the height stays the same:
  // for s = 100 the widths are 100, 87, 74, 61 and 48, each 42 high. The width stays positive up
  // to eight tiers.
  for (let i = 0; i < tiers; i++) {
    const w = s * (1 - i * 0.13),
      h = s * 0.42;
    // Wall, windows, roof, then a bright patch clipped to the roof's right side. As the next tier
    // is added later, its wall covers the ridge of the roof beneath.
    body.push(
      path(`M${x - w * 0.34} ${y}L${x - w * 0.3} ${y - h}L${x + w * 0.3} ${y - h}L${x + w * 0.34} ${y}Z`, mix(ink, H.sky[2], 0.12)) +
        [-0.17, 0, 0.17].map(k => path(`M${x + w * k - w * 0.055} ${y - h * 0.12}v${-h * 0.42}h${w * 0.11}v${h * 0.42}Z`, lit, { opacity: 0.95 })).join('') +
        path(roof(x, y - h * 0.95, w, h * 0.42), ink) +
        clip(
          roof(x, y - h * 0.95, w, h * 0.42),
          path(`M${x + w * 0.1} ${y - h * 2}L${x + w * 0.22} ${y - h * 0.9}L${x + w * 0.8} ${y - h * 0.7}L${x + w} ${y - h * 2}Z`, edge, { opacity: 0.55 }),
        ),
    );
    // The step is a little more than the wall's height, which leaves part of the roof in sight: at
    // s = 100 each tier starts 47.88 above the last.
    y -= h * 1.14;
  }
  // The spire starts 0.1 s below the final y, inside the topmost roof, so no gap shows between
  // them.
  out = body.join('') + path(`M${x - 2} ${y + s * 0.1}L${x} ${y - s * 0.34}L${x + 2} ${y + s * 0.1}Z`, ink) + path(circle(x, y - s * 0.08, s * 0.035), lit);
  // The glow is put in front of the string and so lies behind the tower.
  return glow(x, base - s * 0.9, s * 1.1, s * 1.5, lit, 0.28) + out;
}
/**
 * The width w is a measure, not the outline: the walls take 0.84 of it and the lower eaves 1.24.
 * For w = 200, h is 60, and the roofs sit 60 and 105 above the base.
 */
export function hall(x: number, base: number, w: number, H: Hour, lit = '#ffcf78') {
  const ink = mix(H.ink, '#000000', 0.15),
    h = w * 0.3,
    edge = mix(ink, H.light, 0.42),
    R1 = roof(x, base - h, w, w * 0.15),
    R2 = roof(x, base - h * 1.75, w * 0.66, w * 0.12);
  // The upper wall comes before both roofs, so the lower roof hides its foot and the upper one its
  // top. The six columns stand in the gaps of the five windows: a window ends at 0.05 of w from
  // the middle, and the column beside it starts at 0.063.
  return (
    glow(x, base - h * 0.5, w * 0.75, h * 1.6, lit, 0.45) +
    path(`M${x - w * 0.42} ${base}V${base - h}H${x + w * 0.42}V${base}Z`, mix(ink, '#5a2c24', 0.5)) +
    [-0.3, -0.15, 0, 0.15, 0.3].map(k => path(`M${x + w * (k - 0.05)} ${base - h * 0.1}v${-h * 0.62}h${w * 0.1}v${h * 0.62}Z`, lit)).join('') +
    [-0.375, -0.225, -0.075, 0.075, 0.225, 0.375].map(k => path(`M${x + w * k - w * 0.012} ${base}v${-h}h${w * 0.024}v${h}Z`, '#7a2f26')).join('') +
    path(`M${x - w * 0.2} ${base - h * 1.1}V${base - h * 1.8}H${x + w * 0.2}V${base - h * 1.1}Z`, mix(ink, '#5a2c24', 0.4)) +
    path(R1, ink) +
    clip(R1, path(`M${x + w * 0.05} ${base - h * 2}L${x + w * 0.3} ${base - h * 0.8}L${x + w} ${base - h}V${base - h * 3}Z`, edge, { opacity: 0.5 })) +
    path(R2, ink) +
    clip(R2, path(`M${x + w * 0.05} ${base - h * 3}L${x + w * 0.2} ${base - h * 1.6}L${x + w} ${base - h * 1.6}V${base - h * 3}Z`, edge, { opacity: 0.5 })) +
    path(`M${x - w * 0.52} ${base}h${w * 1.04}v${w * 0.05}h${-w * 1.04}Z`, mix(ink, H.mist, 0.25))
  );
}
/**
 * Unlike in pagoda and hall, x is the left edge at the top, not the middle. The fall widens to 1.7
 * w at its foot, so 40 becomes 68.
 */
export function waterfall(x: number, y: number, w: number, h: number, H: Hour) {
  // The water fades out fully at the foot, where the mist drawn last takes over; without that mist
  // the fall would end in nothing.
  const g = linear([
    [0, '#f4f6ea', 0.95],
    [0.7, '#e3efe6', 0.7],
    [1, H.mist, 0],
  ]);
  return (
    g.def +
    path(
      `M${x} ${y}C${x + w * 0.2} ${y + h * 0.3} ${x - w * 0.3} ${y + h * 0.6} ${x - w * 0.4} ${y + h}L${x + w * 1.3} ${y + h}C${x + w * 1.2} ${y + h * 0.6} ${x + w * 0.9} ${y + h * 0.3} ${x + w} ${y}Z`,
      g.url,
    ) +
    [0.3, 0.6]
      .map(k =>
        path(
          stroke(
            [
              [x + w * k, y + 6],
              [x + w * (k - 0.05), y + h * 0.4],
              [x + w * (k - 0.1), y + h * 0.8],
            ],
            w * 0.12,
            0.3,
            0,
          ),
          H.sky[2],
          { opacity: 0.35 },
        ),
      )
      .join('') +
    mist(x + w / 2, y + h, w * 3, h * 0.14, H, 0.9)
  );
}
/**
 * Here s is half the length of the hull. The glow goes before the hull, and the lamp last at the
 * same x, so the light seems to come from it: with s = 50 the lamp is 23 to the right of the
 * middle and 11 above y.
 */
export function boat(x: number, y: number, s: number, H: Hour) {
  return (
    path(
      stroke(
        [
          [x - s * 0.9, y + s * 0.16],
          [x, y + s * 0.2],
          [x + s * 0.9, y + s * 0.16],
        ],
        s * 0.08,
        0,
        0,
      ),
      '#fff6d8',
      { opacity: 0.5 },
    ) +
    glow(x + s * 0.46, y - s * 0.24, s * 0.5, s * 0.5, '#ffcf78', 0.8) +
    path(
      `M${x - s} ${y - s * 0.16}C${x - s * 0.5} ${y + s * 0.06} ${x + s * 0.5} ${y + s * 0.06} ${x + s} ${y - s * 0.18}C${x + s * 0.6} ${y + s * 0.2} ${x - s * 0.6} ${y + s * 0.2} ${x - s} ${y - s * 0.16}Z`,
      H.ink,
    ) +
    path(`M${x - s * 0.45} ${y}C${x - s * 0.4} ${y - s * 0.42} ${x + s * 0.2} ${y - s * 0.42} ${x + s * 0.26} ${y}Z`, mix(H.ink, H.mist, 0.3)) +
    path(circle(x + s * 0.46, y - s * 0.22, s * 0.07), '#ffcf78')
  );
}

/** A lantern of size s. `shine` is the radius of its light, as a multiple of s. */
export function lantern(x: number, y: number, s: number, o: { colour?: string; cord?: number; shine?: number } = {}) {
  // With ?? a given 0 is kept, so shine and cord can be turned off, while an empty colour falls
  // back to the red.
  const shine = s * (o.shine ?? 2.2);
  // k squeezes the curve of the lantern's side towards the middle: 1 and -1 would retrace the
  // outline, so the ribs at 0.22 and 0.62 bulge along with it.
  const rib = (k: number) =>
    `M${x + s * 0.42 * k} ${y}C${x + s * 0.68 * k} ${y + s * 0.3} ${x + s * 0.68 * k} ${y + s * 0.62} ${x + s * 0.42 * k} ${y + s * 0.92}`;
  const c = o.colour || '#e5573a';
  // y is the top of the body, not its centre. The cord rises from there, the body ends at 0.92 s
  // and the tassel at 1.65 s below it: the pavilion's lantern, with y = -128 and s = 26, reaches
  // down to about -85.
  const d = `M${x - s * 0.42} ${y}C${x - s * 0.68} ${y + s * 0.3} ${x - s * 0.68} ${y + s * 0.62} ${x - s * 0.42} ${y + s * 0.92}L${x + s * 0.42} ${y + s * 0.92}C${x + s * 0.68} ${y + s * 0.62} ${x + s * 0.68} ${y + s * 0.3} ${x + s * 0.42} ${y}Z`;
  // The golden caps come after the body and its clipped light, because they hide its cut upper and
  // lower ends.
  return (
    path(`M${x - 1} ${y - (o.cord ?? s)}h2V${y}h-2Z`, '#1a1a1a') +
    glow(x, y + s * 0.46, shine, shine, '#ffb35a', 0.7) +
    path(d, c) +
    clip(
      d,
      path(oval(x, y + s * 0.5, s * 0.4, s * 0.5), '#ffd27a', { opacity: 0.92 }) +
        path(oval(x + s * 0.03, y + s * 0.56, s * 0.2, s * 0.3), '#fff3c4', { opacity: 0.9 }) +
        path([-0.62, -0.22, 0.22, 0.62].map(rib).join(''), 'none', { stroke: '#8a2c20', 'stroke-width': s * 0.03, opacity: 0.55 }) +
        path(
          `M${x - s} ${y}L${x - s * 0.3} ${y}C${x - s * 0.5} ${y + s * 0.4} ${x - s * 0.4} ${y + s * 0.7} ${x - s * 0.25} ${y + s}L${x - s} ${y + s}Z`,
          '#6a1f22',
          { opacity: 0.4 },
        ),
    ) +
    path(
      `M${x - s * 0.42} ${y - s * 0.1}h${s * 0.84}v${s * 0.13}h${-s * 0.84}ZM${x - s * 0.42} ${y + s * 0.9}h${s * 0.84}v${s * 0.12}h${-s * 0.84}Z`,
      '#e2b565',
    ) +
    path(
      stroke(
        [
          [x, y + s],
          [x - s * 0.05, y + s * 1.3],
          [x + s * 0.05, y + s * 1.65],
        ],
        s * 0.14,
        0.5,
        0.5,
      ),
      '#e2b565',
    )
  );
}
/** Stone lamp beside a path. */
export function stoneLamp(x: number, y: number, s: number, H: Hour) {
  // P draws one stone part and darkens whatever of it lies left of x - 0.14 s. The shade is a tall
  // rectangle clipped to the part, so it fits any shape between 3 s above y and s below it.
  const a = mix(H.ink, '#9fb3a4', 0.55),
    b = mix(a, H.ink, 0.5),
    l = mix(a, H.light, 0.4),
    P = (d: string) =>
      path(d, a, { stroke: mix(H.ink, '#000000', 0.3), 'stroke-width': s * 0.05, 'stroke-linejoin': 'round' }) +
      clip(d, path(`M${x - s} ${y + s}V${y - s * 3}H${x - s * 0.14}V${y + s}Z`, b, { opacity: 0.8 }));
  // Stacked from the foot at y up to 1.8 s, so a lamp of size 58 is about 104 high. The lit window
  // uses path and not P, or the shade would fall on it too, and the glow's centre at 1.16 s is the
  // window's own middle.
  return (
    glow(x, y - s * 1.16, s * 1.9, s * 1.9, '#ffc060', 0.75) +
    P(`M${x - s * 0.44} ${y}L${x - s * 0.34} ${y - s * 0.2}H${x + s * 0.34}L${x + s * 0.44} ${y}Z`) +
    P(`M${x - s * 0.14} ${y - s * 0.2}V${y - s * 0.8}H${x + s * 0.14}V${y - s * 0.2}Z`) +
    P(`M${x - s * 0.38} ${y - s * 0.78}L${x - s * 0.3} ${y - s * 0.92}H${x + s * 0.3}L${x + s * 0.38} ${y - s * 0.78}Z`) +
    path(`M${x - s * 0.26} ${y - s * 0.92}V${y - s * 1.4}H${x + s * 0.26}V${y - s * 0.92}Z`, '#ffd27a', {
      stroke: mix(H.ink, '#000000', 0.3),
      'stroke-width': s * 0.05,
    }) +
    path(`M${x - s * 0.03} ${y - s * 0.92}V${y - s * 1.4}h${s * 0.06}V${y - s * 0.92}Z`, b) +
    P(
      `M${x - s * 0.56} ${y - s * 1.36}C${x - s * 0.34} ${y - s * 1.44} ${x - s * 0.2} ${y - s * 1.6} ${x - s * 0.08} ${y - s * 1.8}H${x + s * 0.08}C${x + s * 0.2} ${y - s * 1.6} ${x + s * 0.34} ${y - s * 1.44} ${x + s * 0.56} ${y - s * 1.36}Z`,
    ) +
    path(
      stroke(
        [
          [x + s * 0.08, y - s * 1.7],
          [x + s * 0.2, y - s * 1.54],
          [x + s * 0.42, y - s * 1.43],
        ],
        s * 0.07,
        0.3,
        0,
      ),
      l,
    )
  );
}
/** Flat stones that lead from a door towards the viewer. */
export function stonePath(x: number, y0: number, y1: number, w0: number, w1: number, H: Hour, seed = 4) {
  // Each stone takes three numbers from this stream, for position, width and height, in that
  // order; another order gives another path for the same seed.
  const r = rng(seed),
    n = 8;
  let o = '';
  for (let i = 0; i < n; i++) {
    // The power crowds the rows near y0, as distance does. From y0 = 100 to y1 = 300 the first row
    // lies at about 105 and the last at 284, while h grows from 5.4 to 18.8. Neighbouring rows
    // shift to opposite sides by a tenth of their width.
    const t = ((i + 0.5) / n) ** 1.3,
      y = y0 + (y1 - y0) * t,
      w = w0 + (w1 - w0) * t,
      h = 5 + t * 15,
      k = (i % 2 ? 1 : -1) * w * 0.1;
    for (const q of [-0.52, 0.52]) {
      const c = x + k + q * w * (0.9 + r() * 0.16),
        ww = w * (0.42 + r() * 0.1),
        d = oval(c, y + r() * h * 0.6, ww, h);
      // The lighter oval is moved up and to the right and clipped to the stone, which leaves a
      // dark rim at the lower left. It ignores the stone's random drop, so the rim differs from
      // stone to stone.
      o += path(d, mix(H.ink, '#9db5a4', 0.5)) + clip(d, path(oval(c + ww * 0.2, y - h * 0.35, ww, h), mix(H.ink, '#c5d2b8', 0.68)));
    }
  }
  return o;
}
