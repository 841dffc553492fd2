// Backgrounds, from back to front: sky, light, rows of mountains with mist between them, landmarks, ground, plants and air.
import { circle, clip, curve, el, glow, group, linear, mix, n1, oval, type Point, path, pts, rng, stroke } from './shape';

export type HourName = 'dusk' | 'night' | 'dawn' | 'ember' | 'snow' | 'jade';
/** Sky from top to horizon, colour of mist, ink and light: they change together. */
export interface Hour {
  /**
   * Read by index: sky() needs entries 0 to 4, and entry 2 also tints the mountains, the pagoda
   * walls, the waterfall streaks and the water ground. The type does not enforce the length, so a
   * new palette must supply all five.
   */
  sky: readonly string[];
  mist: string;
  ink: string;
  light: string;
}
export type GroundKind = 'earth' | 'stone' | 'snow' | 'water' | 'grass' | 'sand';
type MountainKind = 'pillar' | 'peak' | 'hill';
/** One row of mountains. depth: 0 far and pale, 1 near and dark; gap and at leave a valley open. */
export interface Layer {
  /**
   * Used twice: range() takes it as the share of ink in the row's colour, and scene() sets a row's
   * foot lower by 5% of the height times this value.
   */
  depth: number;
  height: number;
  count: number;
  kind?: MountainKind;
  /**
   * Distance from the valley's middle, as a share of the width, at which mountains are back to
   * full height. Zero or a missing value means no valley at all.
   */
  gap?: number;
  at?: number;
  /**
   * Distance in drawing units between the feet of neighbouring rows; scene() uses 1.2% of the
   * height when it is missing.
   */
  step?: number;
}
export interface Place {
  w?: number;
  h?: number;
  hour?: HourName;
  seed?: number;
  /**
   * Share of the height at which sky meets ground. Unlike w, h and seed, where 0 falls back to the
   * default, a 0 here is kept.
   */
  horizon?: number;
  /** Place as shares of width and height, and its radius. */
  sun?: readonly [x: number, y: number, r: number] | null;
  layers?: readonly Layer[];
  ground?: GroundKind;
  /** What stands behind the row of that number, or in front of all. */
  marks?: readonly (readonly [row: number | 'front', draw: (H: Hour) => string])[];
}

/**
 * The Record type makes the compiler demand a palette for each HourName, so a new hour needs both
 * a name there and an entry here.
 */
export const HOUR: Record<HourName, Hour> = {
  dusk: { sky: ['#0c2430', '#1d4a55', '#5c8583', '#d9b07a', '#f3cf94'], mist: '#c9c9a8', ink: '#12303b', light: '#ffd893' },
  night: { sky: ['#081820', '#0f2f3d', '#215264', '#4b8288', '#86aca2'], mist: '#8fb5ab', ink: '#0c2430', light: '#e8f0cf' },
  dawn: { sky: ['#1b3348', '#3f6376', '#9d9f9f', '#e7b79b', '#f7dcb6'], mist: '#e3cfb8', ink: '#1c3a4a', light: '#ffe6c0' },
  ember: { sky: ['#1a1820', '#43272f', '#8c4538', '#d9793f', '#f3b765'], mist: '#d79a66', ink: '#221c26', light: '#ffd07a' },
  snow: { sky: ['#1c3444', '#3f6272', '#86a5aa', '#c4d2cb', '#eef0e2'], mist: '#e4eae0', ink: '#23404e', light: '#ffffff' },
  jade: { sky: ['#0a2422', '#174540', '#3f7a66', '#95b581', '#dcd79c'], mist: '#bcd0a0', ink: '#0f302d', light: '#fff0b0' },
};

/**
 * Places the sky colours as shares of the horizon, so they squeeze together when it moves up. With
 * 0.62 the stops fall at 0, 0.217, 0.422, 0.570 and 0.62; from there down the fill drifts into
 * mist. Callers must pass the same share they use for the ground, or the brightest band will not
 * meet it.
 */
export function sky(w: number, h: number, H: Hour, horizon = 0.62) {
  const g = linear([
    [0, H.sky[0]],
    [horizon * 0.35, H.sky[1]],
    [horizon * 0.68, H.sky[2]],
    [horizon * 0.92, H.sky[3]],
    [horizon, H.sky[4]],
    [1, H.mist],
  ]);
  // The gradient's definition has to be emitted along with the rectangle, since the fill only
  // refers to it by url.
  return g.def + el('rect', { width: w, height: h, fill: g.url });
}
/**
 * The three bands across the disc run past its edge, to 1.1 r on one side, so they rely on the
 * clip to end exactly on the rim. The disc is lightened towards white so that bands in the plain
 * light colour still show on it.
 */
export function moon(x: number, y: number, r: number, H: Hour) {
  return (
    glow(x, y, r * 3.4, r * 3.4, H.light, 0.55) +
    path(circle(x, y, r), mix(H.light, '#ffffff', 0.45)) +
    clip(
      circle(x, y, r),
      path(
        stroke(
          [
            [x - r * 1.1, y + r * 0.34],
            [x, y + r * 0.28],
            [x + r * 0.7, y + r * 0.36],
          ],
          r * 0.12,
          0.2,
          0,
        ) +
          stroke(
            [
              [x - r * 0.3, y + r * 0.56],
              [x + r * 0.4, y + r * 0.5],
              [x + r * 1.1, y + r * 0.58],
            ],
            r * 0.09,
            0,
            0.2,
          ) +
          stroke(
            [
              [x - r * 0.9, y - r * 0.2],
              [x - r * 0.3, y - r * 0.24],
              [x + r * 0.1, y - r * 0.2],
            ],
            r * 0.06,
            0,
            0,
          ),
        H.light,
        { opacity: 0.8 },
      ),
    )
  );
}
/** A long soft band of mist. */
export const mist = (x: number, y: number, rx: number, ry: number, H: Hour, a = 0.8) => glow(x, y, rx, ry, H.mist, a);

/** Thin drawn clouds: two or three flat strokes that run together. */
export function cloud(x: number, y: number, s: number, colour: string, a = 0.5, seed = 1) {
  // Seeded, so the same arguments give the same cloud. Each lower stroke starts further right and
  // is thinner: with s = 100 the left ends lie 90, 70 and 50 before x, plus up to 20 of jitter.
  // Opacity belongs to the group, not to the strokes, so overlaps do not show as denser patches.
  const r = rng(seed);
  return group(
    [0, 1, 2]
      .map(i =>
        path(
          stroke(
            [
              [x - s * (0.9 - i * 0.2) + r() * 20, y + i * s * 0.1],
              [x - s * 0.2, y + i * s * 0.1 - s * 0.05],
              [x + s * (0.5 + r() * 0.5), y + i * s * 0.1],
            ],
            s * (0.11 - i * 0.02),
            0.1,
            0,
            0.45,
          ),
          colour,
        ),
      )
      .join(''),
    { opacity: a },
  );
}

/** One mountain: an ink shape that melts into mist at the foot; shade left, light right, a few dry strokes. */
export function peak(x: number, base: number, w: number, h: number, col: string, H: Hour, r: () => number, kind: MountainKind = 'peak') {
  // L collects the left flank from foot to summit, while Rt is filled from the front and so runs
  // from summit to foot. Joined, they go once round the mountain, which the closed curve depends
  // on.
  const L = [],
    Rt = [],
    n = 7,
    steep = { pillar: 0.42, peak: 0.95, hill: 1.9 }[kind] ?? 0.95;
  // Shifts the summit by up to 11% of the width to either side; each point on the flanks takes its
  // share of this by height.
  const lean = (r() - 0.5) * 0.22 * w,
    ax = x + lean;
  // Here t runs from 0 at the foot to 1 at the summit, and half is the share of the half width
  // left at that height. Hills follow a quarter circle; the others a power curve, where a small
  // exponent keeps the flanks upright: halfway up, a pillar still has 0.75 and a peak 0.52, before
  // the factor that alternates 0.95 and 1.09 to make ledges, then pinches the top to 0.82.
  for (let i = 0; i <= n; i++) {
    const t = i / n,
      half = kind === 'hill' ? Math.sqrt(1 - t * t) : (1 - t) ** steep * (1 + (i > 4 ? -0.18 : i % 2 ? 0.09 : -0.05));
    L.push([x + lean * t - (w / 2) * half + (r() - 0.5) * w * 0.05, base - h * t]);
    Rt.unshift([x + lean * t + (w / 2) * half + (r() - 0.5) * w * 0.05, base - h * t + (r() - 0.5) * h * 0.03]);
  }
  // At the top both flanks shrink to the same point plus random jitter and could cross. Fixed
  // points replace them: a summit 3.2% of the width across, slightly lower on the right. Rt[0] is
  // the summit because of the unshift above.
  L[n] = [ax - w * 0.012, base - h];
  Rt[0] = [ax + w * 0.02, base - h * 0.985];
  const d = curve([...L, ...Rt], true, 0.16);
  // Solid at the top and fully transparent at the foot, so the base line of a mountain never shows
  // as a hard edge.
  const body = linear([
    [0, col],
    [0.45, mix(col, H.mist, 0.28)],
    [1, H.mist, 0],
  ]);
  // A wavering ridge line that parts shade from light. It starts 2% above the summit so that no
  // unshaded sliver is left at the very top.
  const spine = [
    [ax, base - h * 1.02],
    [ax + w * 0.05, base - h * 0.8],
    [ax - w * 0.03, base - h * 0.6],
    [ax + w * 0.07, base - h * 0.35],
    [ax, base],
  ];
  // The shade is gone at 85% of the way down, before the body itself has vanished; otherwise a
  // dark patch would hang in the mist.
  const dark = linear([
      [0, H.ink, 0.62],
      [0.5, H.ink, 0.3],
      [0.85, H.ink, 0],
    ]),
    lit = linear([
      [0, H.light, 0.3],
      [0.6, H.light, 0.06],
      [1, H.light, 0],
    ]);
  // Closes the ridge line into an area that reaches well outside the left flank and above the
  // summit. Only the clip by the outline gives it its real shape, so it need not follow the flank.
  const shadeD = `${curve(spine, false)}L${n1(x - w)} ${base}L${n1(x - w)} ${n1(base - h * 1.1)}Z`;
  // The same ridge moved right by 13% of the width: the strip between the two areas keeps the
  // plain body colour as a middle tone.
  const litD = `${curve(
    spine.map(p => [p[0] + w * 0.13, p[1]]),
    false,
  )}L${n1(x + w)} ${base}L${n1(x + w)} ${n1(base - h * 1.1)}Z`;
  let marks = '';
  // One dry stroke for about 34 units of height, held between 3 and 9: a height of 260 gives 8, 60
  // gives 3 and 400 gives 9.
  const m = Math.min(9, Math.max(3, Math.round(h / 34)));
  for (let i = 0; i < m; i++) {
    // This t counts down from the summit, the reverse of the loop above. Two strokes out of three
    // fall to the left; the lower ones reach further out and are fainter, from about 0.45 opacity
    // near the top to 0.15.
    const t = 0.1 + 0.55 * (i / m) + r() * 0.06,
      side = i % 3 === 2 ? 1 : -1,
      y = base - h * (1 - t),
      sx = ax + (r() - 0.4) * w * 0.1,
      len = h * (0.1 + r() * 0.12);
    marks += path(
      stroke(
        [
          [sx, y],
          [sx + side * w * 0.05, y + len * 0.5],
          [sx + side * w * (0.1 + r() * 0.1) * (0.5 + t), y + len],
        ],
        Math.max(2, w * 0.028),
        0.3,
        0,
        0.3,
      ),
      H.ink,
      { opacity: n1(0.5 * (1 - t)) },
    );
  }
  // The three definitions go before the shapes that refer to them. Shade, light and strokes share
  // one clip, so none of them can spill over the outline.
  return body.def + dark.def + lit.def + path(d, body.url) + clip(d, path(shadeD, dark.url) + path(litD, lit.url) + marks);
}
/** One layer: a row of mountains. depth 0 = far and pale, 1 = near and dark. */
export function range(w: number, base: number, o: Layer, H: Hour, seed: number) {
  // One generator serves the whole row: first the places and sizes, then the flanks and strokes in
  // drawing order. An extra r() call anywhere, here or in peak(), therefore changes the mountains
  // that follow it.
  const r = rng(seed),
    { depth = 0.5, height = 260, count = 5, kind = 'peak', gap = 0 } = o,
    col = mix(mix(H.mist, H.sky[2], 0.55), H.ink, depth);
  const list = Array.from({ length: count }, (_, i) => {
    // Each mountain keeps to its own slot, moved by at most 0.35 of a slot: for width 720 and
    // count 5 the first lies at 72, give or take 50. For the valley, open grows from 0 at its
    // middle to 1 at distance gap: with gap 0.3 around 0.5, a mountain at 0.65 gets 0.5.
    const x = w * ((i + 0.5 + (r() - 0.5) * 0.7) / count),
      open = gap ? Math.min(1, Math.abs(x / w - (o.at ?? 0.5)) / gap) : 1;
    // Even in the middle of the valley 35% of the height remains; an open of 0.5 leaves 67.5%.
    // Peaks and hills are wider than their slot, 1.4 to 2.3 times, so they overlap into a chain,
    // while pillars, at 0.68 to 1.1 times, mostly stand apart.
    return { x, h: height * (0.55 + r() * 0.45) * (0.35 + 0.65 * open), w: (w / count) * (kind === 'pillar' ? 0.85 : 1.75) * (0.8 + r() * 0.5) };
  }).sort((a, b) => b.h - a.h);
  // The list is sorted tallest first, so the lower mountains are painted later and stand in front
  // instead of being hidden.
  return list.map(p => peak(p.x, base, p.w, p.h, col, H, r, kind)).join('');
}

// ---------- landmarks: small dark buildings with lit windows ----------
const roof = (x: number, y: number, w: number, h: number) =>
  `M${x - w * 0.62} ${y + h * 0.2}C${x - w * 0.5} ${y + h * 0.5} ${x - w * 0.3} ${y} ${x - w * 0.16} ${y - h}L${x + w * 0.16} ${y - h}C${x + w * 0.3} ${y} ${x + w * 0.5} ${y + h * 0.5} ${x + w * 0.62} ${y + h * 0.2}C${x + w * 0.5} ${y + h * 0.95} ${x + w * 0.3} ${y + h * 0.8} ${x} ${y + h * 0.8}C${x - w * 0.3} ${y + h * 0.8} ${x - w * 0.5} ${y + h * 0.95} ${x - w * 0.62} ${y + h * 0.2}Z`;
/**
 * Stacks the tiers upwards from base, with s as the width unit of the lowest one. Each tier is
 * narrower by 13% of s, so the widths run 1, 0.87, 0.74, 0.61 and 0.48. Eight tiers is the limit:
 * a ninth would get a width of 1 - 1.04, below zero.
 */
export function pagoda(x: number, base: number, s: number, H: Hour, tiers = 5, lit = '#ffcf78') {
  let out = '',
    y = base;
  const ink = mix(H.ink, '#000000', 0.15),
    edge = mix(ink, H.light, 0.4);
  const body = [];
  // Going from the bottom up matters for the overlap: each tier's walls are painted over the roof
  // below it.
  for (let i = 0; i < tiers; i++) {
    const w = s * (1 - i * 0.13),
      h = s * 0.42;
    body.push(
      path(`M${x - w * 0.34} ${y}L${x - w * 0.3} ${y - h}L${x + w * 0.3} ${y - h}L${x + w * 0.34} ${y}Z`, mix(ink, H.sky[2], 0.12)) +
        [-0.17, 0, 0.17].map(k => path(`M${x + w * k - w * 0.055} ${y - h * 0.12}v${-h * 0.42}h${w * 0.11}v${h * 0.42}Z`, lit, { opacity: 0.95 })).join('') +
        path(roof(x, y - h * 0.95, w, h * 0.42), ink) +
        clip(
          roof(x, y - h * 0.95, w, h * 0.42),
          path(`M${x + w * 0.1} ${y - h * 2}L${x + w * 0.22} ${y - h * 0.9}L${x + w * 0.8} ${y - h * 0.7}L${x + w} ${y - h * 2}Z`, edge, { opacity: 0.55 }),
        ),
    );
    // The step is a little more than the wall height, which leaves room for the roof. After the
    // last tier y marks where the spire begins.
    y -= h * 1.14;
  }
  out = body.join('') + path(`M${x - 2} ${y + s * 0.1}L${x} ${y - s * 0.34}L${x + 2} ${y + s * 0.1}Z`, ink) + path(circle(x, y - s * 0.08, s * 0.035), lit);
  // The glow is built last but put first in the string, so it lies behind the tower.
  return glow(x, base - s * 0.9, s * 1.1, s * 1.5, lit, 0.28) + out;
}
export function hall(x: number, base: number, w: number, H: Hour, lit = '#ffcf78') {
  // All sizes follow from w, the wall height being 0.3 of it. The roofs are kept as path strings
  // because each is used twice, as a shape and as the clip for its own highlight.
  const ink = mix(H.ink, '#000000', 0.15),
    h = w * 0.3,
    edge = mix(ink, H.light, 0.42),
    R1 = roof(x, base - h, w, w * 0.15),
    R2 = roof(x, base - h * 1.75, w * 0.66, w * 0.12);
  // The order builds the depth: windows and columns on the wall, then the upper storey, whose foot
  // the lower roof covers, and the plinth over the foot of everything. The columns sit at odd
  // multiples of 0.075 and the windows at multiples of 0.15, so they alternate.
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
 * Here x is the left edge of the lip, not the middle. The water spreads from w at the top to 1.7 w
 * at the foot, from x - 0.4 w to x + 1.3 w.
 */
export function waterfall(x: number, y: number, w: number, h: number, H: Hour) {
  // The water fades out completely at the bottom, where the band of mist added last takes over
  // from it.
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
export function boat(x: number, y: number, s: number, H: Hour) {
  // The pale streak on the water and the lamp's glow come before the hull so that they lie behind
  // it; the lamp itself comes last and sits on top of the cabin's end.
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

// ---------- plants ----------
export function pine(x: number, y: number, s: number, H: Hour, seed = 1, flip = false) {
  // Flipping mirrors only the offsets multiplied by f. The highlight on each pad is shifted right
  // without it, so a flipped tree is still lit from the same side as the rest of the scene.
  const r = rng(seed),
    f = flip ? -1 : 1,
    ink = mix(H.ink, '#000000', 0.2),
    leaf = mix(H.ink, '#2f6f5c', 0.45),
    top = mix(leaf, H.light, 0.26);
  const spine = [
    [x, y],
    [x + f * s * 0.1, y - s * 0.3],
    [x + f * s * 0.02, y - s * 0.58],
    [x + f * s * 0.2, y - s * 0.88],
    [x + f * s * 0.3, y - s * 1.05],
  ];
  // Each pad is its offset from the foot in x and y and its half width, all in sizes of s.
  const pads = [
    [0.5, -0.46, 0.36],
    [-0.36, -0.56, 0.34],
    [0.6, -0.74, 0.34],
    [-0.1, -0.84, 0.32],
    [0.34, -1.08, 0.4],
  ];
  // The fifth pad is left out because it sits on the tip of the trunk; the others need an arm,
  // which leaves the trunk 0.12 s below its pad and rises to it.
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
  // Pads are drawn after trunk and arms to hide where the wood ends.
  return path(stroke(spine, s * 0.13, 1, 0.3, 0.1), ink) + arm + pads.map(pad).join('');
}
export function bamboo(x: number, y: number, h: number, H: Hour, seed = 1) {
  const r = rng(seed);
  let o = '';
  for (let i = 0; i < 4; i++) {
    // Stalks stand 7.5% of h apart, with up to 8 units of jitter. The bend is the sideways shift
    // at the tip, at most 6% of h either way.
    const bx = x + i * h * 0.075 + r() * 8,
      bend = (r() - 0.5) * h * 0.12,
      c = mix(mix(H.ink, '#3f8064', 0.5), H.mist, i % 2 ? 0.12 : 0),
      w = h * 0.018,
      n = 6;
    // Six segments per stalk, each drawn for 94% of its length, so the gaps read as the joints:
    // with h = 600 a segment takes 100 and 6 of them stay open. The bend goes with the square of
    // the height, which keeps the foot upright.
    for (let k = 0; k < n; k++)
      o += path(
        `M${n1(bx - w + bend * (k / n) ** 2)} ${n1(y - (h * k) / n)}L${n1(bx - w + bend * ((k + 0.94) / n) ** 2)} ${n1(y - (h * (k + 0.94)) / n)}h${n1(2 * w)}L${n1(bx + w + bend * (k / n) ** 2)} ${n1(y - (h * k) / n)}Z`,
        c,
      );
    for (let k = 0; k < 12; k++) {
      // Leaves grow on the upper 65% only. Angles are in degrees, 150 to 180 or 25 to 55, and 57.3
      // turns them into radians; as y grows downwards, both ranges hang down, to the left or to
      // the right. The t * t must match the stalk's own bend, or the leaves would float beside it.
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
  const r = rng(o.seed || 3),
    f = o.flip ? -1 : 1,
    ink = mix(H.ink, '#000000', 0.25),
    c = o.colour || '#e9a58e';
  // Main stem and two twigs in units of s. The twigs begin at (0.3, 0.1) and (0.55, 0.06), which
  // are points of the stem; move those and the twigs come off.
  const B = [pts('0,0 0.3,0.1 0.55,0.06 0.85,0.22 1.05,0.2'), pts('0.3,0.1 0.42,0.28 0.62,0.38 0.7,0.52'), pts('0.55,0.06 0.72,-0.06 0.92,-0.05')];
  // Turns unit points into drawing points and is the one place where flip acts on the wood.
  const P = (p: Point) => [x + f * s * p[0], y + s * p[1]];
  let out = B.map((b, i) => path(stroke(b.map(P), s * (i ? 0.035 : 0.06), 1, 0.1, 0.05), ink)).join('');
  for (const b of B)
    for (let k = 0; k < 8; k++) {
      // Picks a piece of the twig by its end point, so i starts at 1 and b[i - 1] exists; t is the
      // spot along that piece. A stem of five points gives i from 1 to 4. The flower then moves up
      // to 0.035 s off the wood.
      const i = 1 + Math.floor(r() * (b.length - 1)),
        t = r(),
        p = P([b[i - 1][0] + (b[i][0] - b[i - 1][0]) * t, b[i - 1][1] + (b[i][1] - b[i - 1][1]) * t]),
        q = s * (0.022 + r() * 0.022),
        px = p[0] + (r() - 0.5) * s * 0.07,
        py = p[1] + (r() - 0.5) * s * 0.07;
      // The five petals are one path and so share a colour, which is paler for about three flowers
      // in ten.
      out +=
        path(
          [0, 72, 144, 216, 288].map(a => circle(px + q * 0.8 * Math.cos(a / 57.3), py + q * 0.8 * Math.sin(a / 57.3), q * 0.62)).join(''),
          r() < 0.3 ? mix(c, '#ffffff', 0.4) : c,
        ) + path(circle(px, py, q * 0.35), '#7a2f36');
    }
  return out;
}
/** shine: how far its light reaches, in sizes. */
export function lantern(x: number, y: number, s: number, o: { colour?: string; cord?: number; shine?: number } = {}) {
  // y is the top of the body, which hangs down from there to y + 0.92 s; the cord goes up from it.
  // Both shine and cord keep an explicit 0.
  const shine = s * (o.shine ?? 2.2);
  // The right side of the outline squeezed sideways by k. At 1 and -1 it would lie on the edges of
  // d, so a change to the body's curve must be made here too.
  const rib = (k: number) =>
    `M${x + s * 0.42 * k} ${y}C${x + s * 0.68 * k} ${y + s * 0.3} ${x + s * 0.68 * k} ${y + s * 0.62} ${x + s * 0.42 * k} ${y + s * 0.92}`;
  const c = o.colour || '#e5573a';
  const d = `M${x - s * 0.42} ${y}C${x - s * 0.68} ${y + s * 0.3} ${x - s * 0.68} ${y + s * 0.62} ${x - s * 0.42} ${y + s * 0.92}L${x + s * 0.42} ${y + s * 0.92}C${x + s * 0.68} ${y + s * 0.62} ${x + s * 0.68} ${y + s * 0.3} ${x + s * 0.42} ${y}Z`;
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
  // P paints one stone part and darkens its left side through a clip. The shade ends 0.14 s left
  // of the middle, which is the edge of the stem, so the stem stays in the light tone.
  const a = mix(H.ink, '#9fb3a4', 0.55),
    b = mix(a, H.ink, 0.5),
    l = mix(a, H.light, 0.4),
    P = (d: string) =>
      path(d, a, { stroke: mix(H.ink, '#000000', 0.3), 'stroke-width': s * 0.05, 'stroke-linejoin': 'round' }) +
      clip(d, path(`M${x - s} ${y + s}V${y - s * 3}H${x - s * 0.14}V${y + s}Z`, b, { opacity: 0.8 }));
  // y is the foot, and the parts go from the bottom up, so the roof, which starts at 1.36 s,
  // covers the top of the lit box at 1.4 s.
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
  // y0 and w0 belong to the far end, y1 and w1 to the near one.
  const r = rng(seed),
    n = 8;
  let o = '';
  for (let i = 0; i < n; i++) {
    // The power crowds the far rows together as distance does: of eight rows the first has t =
    // 0.03 and the last 0.92, and the stones' half height grows from about 5 to 19.
    const t = ((i + 0.5) / n) ** 1.3,
      y = y0 + (y1 - y0) * t,
      w = w0 + (w1 - w0) * t,
      h = 5 + t * 15,
      k = (i % 2 ? 1 : -1) * w * 0.1;
    for (const q of [-0.52, 0.52]) {
      const c = x + k + q * w * (0.9 + r() * 0.16),
        ww = w * (0.42 + r() * 0.1),
        d = oval(c, y + r() * h * 0.6, ww, h);
      // The paler oval is the same stone moved up and right, then clipped to it, which leaves a
      // dark rim below as its thickness.
      o += path(d, mix(H.ink, '#9db5a4', 0.5)) + clip(d, path(oval(c + ww * 0.2, y - h * 0.35, ww, h), mix(H.ink, '#c5d2b8', 0.68)));
    }
  }
  return o;
}
/** Rocks in the axe-cut manner: flat planes, dark left, light on top. */
export function rocks(x: number, y: number, s: number, H: Hour, seed = 1, col?: string) {
  const r = rng(seed),
    c = col || mix(H.ink, H.mist, 0.2),
    P = (p: readonly Point[]) => `M${p.map((q: Point) => `${n1(q[0])} ${n1(q[1])}`).join('L')}Z`;
  let o = '';
  // Four stones as offset and size in units of s. The list is also the painting order: the largest
  // overlaps the two before it, and the smallest comes last, in front.
  pts('-0.62,0.62 0.58,0.55 -0.05,1 0.3,0.4').forEach(([dx, k]) => {
    // The points a, b, t, u, m and z go round the stone from the left foot over the top to the
    // right foot; f and g lie inside and are where the planes meet.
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
    // The outline is stroked in its own colour to round the corners. The planes over it are
    // see-through, so col tints the whole stone.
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
    // Marks are spread one to a slot, so they cover the width evenly. Starting up to 0.35 h down
    // and up to 0.8 h long, a mark can end at 1.15 h, beyond the given height.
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
export const birds = (x: number, y: number, s: number, c: string, n = 4) =>
  Array.from({ length: n }, (_, i) => {
    // No randomness: the flock is a fixed pattern. With s = 10 four birds stand at 0, 19, 30 and
    // 49 to the right and 0, 8, 16 and 0 up.
    const bx = x + i * s * 1.5 + (i % 2) * s * 0.4,
      by = y - (i % 3) * s * 0.8;
    return path(
      stroke(
        [
          [bx - s, by - s * 0.2],
          [bx - s * 0.4, by - s * 0.45],
          [bx, by],
        ],
        s * 0.18,
        0.1,
        0.6,
      ) +
        stroke(
          [
            [bx, by],
            [bx + s * 0.4, by - s * 0.45],
            [bx + s, by - s * 0.2],
          ],
          s * 0.18,
          0.6,
          0,
        ),
      c,
    );
  }).join('');
export function motes(w: number, h: number, n: number, colour: string, seed = 1, size = 3, y0 = 0) {
  const r = rng(seed);
  // Spots fall between y0 and h, so y0 keeps the part above it empty. Radii run from 0.4 to 1.4
  // times size.
  return Array.from({ length: n }, () => path(circle(r() * w, y0 + r() * (h - y0), size * (0.4 + r())), colour, { opacity: n1(0.3 + r() * 0.6) })).join('');
}
export function snowOrRain(w: number, h: number, n: number, kind: 'snow' | 'rain', seed = 2) {
  const r = rng(seed);
  return kind === 'rain'
    ? Array.from({ length: n }, () => {
        const x = r() * w,
          y = r() * h,
          l = 30 + r() * 50;
        // Falls to the left by a quarter of its length: a drop 80 long ends 20 further left.
        return path(`M${n1(x)} ${n1(y)}l${n1(-l * 0.25)} ${n1(l)}`, 'none', { stroke: '#d6e6e2', 'stroke-width': 1.4, opacity: 0.35 });
      }).join('')
    : motes(w, h, n, '#ffffff', seed, 3.6);
}

// ---------- ground ----------
export function ground(w: number, y: number, h: number, H: Hour, kind: GroundKind = 'earth', seed = 5) {
  const r = rng(seed),
    near = {
      earth: mix(H.ink, '#72a592', 0.66),
      stone: mix(H.ink, '#7c8c88', 0.42),
      snow: mix(H.mist, '#ffffff', 0.5),
      water: H.sky[2],
      grass: mix(H.ink, '#4f7a58', 0.5),
      sand: mix(H.mist, '#b98a54', 0.4),
    }[kind],
    far = mix(near, H.mist, 0.78);
  // Starts transparent and is nearly solid at 9%, so the ground rises out of the mist instead of
  // cutting the mountains off with a line.
  const g = linear([
      [0, far, 0],
      [0.09, far, 0.95],
      [0.5, mix(near, far, 0.45)],
      [1, near],
    ]),
    ink = mix(near, H.ink, 0.6);
  let o = g.def + el('rect', { x: 0, y, width: w, height: h, fill: g.url });
  for (let i = 0; i < 26; i++) {
    // The power below 1 pushes strokes towards the viewer: 0.5 becomes 0.57. Length and thickness
    // grow with t too, which gives the ground its depth.
    const t = r() ** 0.8,
      yy = y + h * (0.12 + t * 0.86),
      x = r() * w,
      l = (30 + r() * 90) * (0.4 + t),
      light = r() < 0.45;
    o += path(
      stroke(
        [
          [x - l, yy + r() * 4],
          [x, yy - 2],
          [x + l, yy + r() * 5],
        ],
        3 + t * 9,
        0,
        0,
        0.4,
      ),
      light ? H.light : ink,
      { opacity: n1((light ? 0.16 : 0.2) + t * 0.06) },
    );
  }
  return o;
}

/** Grass tufts and small stones strewn over a ground: more and larger towards the viewer. */
export function strewn(w: number, y: number, h: number, H: Hour, n = 16, seed = 7, col?: string) {
  const r = rng(seed),
    c = col || mix(H.ink, '#4f8a6c', 0.55);
  let o = '';
  for (let i = 0; i < n; i++) {
    // Going through i in order paints from far to near, so nearer tufts overlap those behind.
    // About three in four are kept within the outer fifth on either side, which leaves the middle
    // mostly free.
    const t = (i + 0.5) / n,
      side = r() < 0.5 ? r() * 0.2 : 1 - r() * 0.2,
      x = w * (r() < 0.75 ? side : r()),
      yy = y + h * t,
      s = 10 + t * 26;
    // A tuft has five blades, the middle one 1.1 s high and the outer ones 0.7 s, with those on
    // the right lit. Otherwise small rocks are drawn with a seed of their own, so they take
    // nothing from this generator.
    if (r() < 0.7)
      for (let k = -2; k <= 2; k++)
        o += path(
          stroke(
            [
              [x + k * s * 0.16, yy],
              [x + k * s * 0.24, yy - s * 0.6],
              [x + k * s * 0.5 + s * 0.1, yy - s * (1.1 - Math.abs(k) * 0.2)],
            ],
            s * 0.17,
            0.8,
            0,
            0.1,
          ),
          k > 0 ? mix(c, H.light, 0.3) : c,
        );
    else o += rocks(x, yy, s * 0.62, H, i + 3, mix(H.ink, H.mist, 0.52));
  }
  return o;
}

/** A whole background. */
export function scene(p: Place) {
  // Builds the picture by adding to one string, so the order of the steps is the order from back
  // to front.
  const w = p.w || 720,
    h = p.h || 1280,
    H = HOUR[p.hour || 'dusk'],
    hz = h * (p.horizon ?? 0.55),
    s = p.seed || 1;
  let o = sky(w, h, H, p.horizon ?? 0.55);
  if (p.sun) o += moon(p.sun[0] * w, p.sun[1] * h, p.sun[2], H);
  o +=
    cloud(w * 0.22, hz * 0.35, w * 0.3, H.light, 0.2, s) +
    cloud(w * 0.8, hz * 0.52, w * 0.34, H.light, 0.24, s + 1) +
    cloud(w * 0.4, hz * 0.68, w * 0.26, H.light, 0.2, s + 2);
  (p.layers || []).forEach((l, i, a) => {
    // The last row stands at the horizon and each one before it a step higher, then depth lowers
    // it. For three rows and h = 1280 the steps give -30.7, -15.4 and 0, to which up to 64 is
    // added for depth 1.
    const base = hz + (i - a.length + 1) * (l.step ?? h * 0.012) + h * 0.05 * (l.depth ?? 0.5);
    // The mist goes over the row just drawn to hide its feet. Its middle is worked out from i and
    // the seed, between 0.2 and 0.79 of the width: i = 1 with seed 1 gives 0.7.
    o += range(w, base, l, H, s * 31 + i * 7) + mist(w * (0.2 + ((i * 37 + s * 13) % 60) / 100), base - 6, w * 0.75, 46 + l.height * 0.1, H, 0.75);
    // Added after row i and its mist, so the mark stands before that row and behind the next one.
    // Several marks may share a number and keep their order; a number without a row draws nothing.
    for (const m of p.marks || []) if (m[0] === i) o += m[1](H);
  });
  // Starts 1% above the horizon, since its top edge is transparent, and is made taller by as much
  // so that it still ends at h.
  if (p.ground) o += ground(w, hz - h * 0.01, h - hz + h * 0.01, H, p.ground, s);
  for (const m of p.marks || []) if (m[0] === 'front') o += m[1](H);
  return o;
}
