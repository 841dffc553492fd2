// Backgrounds, from back to front: sky, light, rows of mountains with mist between them, landmarks, ground, plants and air.
import { BEYOND, DESIGN } from '../../../src/engine/design';
import { circle, clip, curve, el, glow, group, linear, mix, n1, path, rng, type Stop, stroke, svg } from '../draw/shape';
import type { Picture } from '../types';
import { rocks } from './plants';

const { width: W, height: H } = DESIGN;
/** A painting of the whole screen, on a sheet of its own. */
export const painting = (group: string, inner: string, scale = 1.25, h = H): Picture => ({
  svg: svg(W, h + 2 * BEYOND, inner, 0, -BEYOND),
  size: [W, h + 2 * BEYOND],
  scale,
  opaque: true,
  group,
});
/** A gradient over the whole width between two heights. One that touches the top or bottom edge extends beyond it, for tall phones. */
export function wash(from: number, to: number, stops: readonly Stop[], w = W, h = H): string {
  // A start at or above 0 moves up to -BEYOND, and an end at or below h moves down to h + BEYOND,
  // so the rectangle can be longer than the span the caller named. Heights strictly inside the
  // screen stay as they are.
  const top = from > 0 ? from : -BEYOND;
  const length = (to < h ? to : h + BEYOND) - top;
  // The stops are fractions of from..to, but the gradient runs over the longer rectangle, so each
  // is converted to keep its colour at the height the caller meant. If BEYOND were 100, a wash
  // from 0 to 1000 with h = 1000 would be 1200 long, and stops 0 and 1 would become 0.0833 and
  // 0.9167.
  const fill = linear(stops.map(([at, colour, opacity]) => [Math.round(((from + at * (to - from) - top) / length) * 1e4) / 1e4, colour, opacity]));
  return fill.def + el('rect', { y: top, width: w, height: length, fill: fill.url });
}

export type HourName = 'dusk' | 'night' | 'dawn' | 'ember' | 'snow' | 'jade';
/** A time of day: the colours of the sky from top to horizon, and of mist, ink and light. */
export interface Hour {
  /**
   * Needs five entries: sky() reads indices 0 to 4. Index 2 also tints the mountains in range()
   * and gives the colour of water in ground(), so a change there reaches beyond the sky.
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
  depth: number;
  height: number;
  count: number;
  kind?: MountainKind;
  /**
   * Distance from the middle of the valley, as a fraction of the width, at which mountains regain
   * their full height. Zero or absent means no valley.
   */
  gap?: number;
  at?: number;
  /**
   * Height in pixels between the feet of neighbouring rows; scene() falls back to 1.2% of the
   * picture height.
   */
  step?: number;
}
export interface Place {
  w?: number;
  h?: number;
  hour?: HourName;
  seed?: number;
  horizon?: number;
  /** The sun's position as fractions of width and height, and its radius. */
  sun?: readonly [x: number, y: number, r: number] | null;
  layers?: readonly Layer[];
  ground?: GroundKind;
  /** What stands behind the row of that number, or in front of all. */
  marks?: readonly (readonly [row: number | 'front', draw: (H: Hour) => string])[];
}

export const HOUR: Record<HourName, Hour> = {
  dusk: { sky: ['#0c2430', '#1d4a55', '#5c8583', '#d9b07a', '#f3cf94'], mist: '#c9c9a8', ink: '#12303b', light: '#ffd893' },
  night: { sky: ['#081820', '#0f2f3d', '#215264', '#4b8288', '#86aca2'], mist: '#8fb5ab', ink: '#0c2430', light: '#e8f0cf' },
  dawn: { sky: ['#1b3348', '#3f6376', '#9d9f9f', '#e7b79b', '#f7dcb6'], mist: '#e3cfb8', ink: '#1c3a4a', light: '#ffe6c0' },
  ember: { sky: ['#1a1820', '#43272f', '#8c4538', '#d9793f', '#f3b765'], mist: '#d79a66', ink: '#221c26', light: '#ffd07a' },
  snow: { sky: ['#1c3444', '#3f6272', '#86a5aa', '#c4d2cb', '#eef0e2'], mist: '#e4eae0', ink: '#23404e', light: '#ffffff' },
  jade: { sky: ['#0a2422', '#174540', '#3f7a66', '#95b581', '#dcd79c'], mist: '#bcd0a0', ink: '#0f302d', light: '#fff0b0' },
};

/**
 * All five sky colours are squeezed in above the horizon and mist fills the rest. A horizon of 0.5
 * puts the stops at 0, 0.175, 0.34, 0.46 and 0.5; they scale together, so they stay in rising
 * order for a horizon between 0 and 1.
 */
export function sky(w: number, h: number, H: Hour, horizon = 0.62) {
  const colours: Stop[] = [
    [0, H.sky[0]],
    [horizon * 0.35, H.sky[1]],
    [horizon * 0.68, H.sky[2]],
    [horizon * 0.92, H.sky[3]],
    [horizon, H.sky[4]],
    [1, H.mist],
  ];
  return wash(0, h, colours, w, h);
}
/**
 * The three bands reach up to 1.1 r from the centre, past the rim, so they are clipped to the
 * disc. The glow comes first, as it would otherwise veil the disc.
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
  const r = rng(seed);
  // The opacity sits on the group and not on each stroke, so places where the strokes overlap do
  // not turn denser.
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
  // L collects the left outline from foot to summit. Rt is filled with unshift and so runs from
  // summit to foot. Joined, they go once around the mountain without crossing back.
  const L = [],
    Rt = [],
    n = 7,
    steep = { pillar: 0.42, peak: 0.95, hill: 1.9 }[kind] ?? 0.95;
  const lean = (r() - 0.5) * 0.22 * w,
    ax = x + lean;
  for (let i = 0; i <= n; i++) {
    // t climbs from 0 at the foot to 1 at the summit, and half is the share of the half width left
    // there. A hill follows a quarter circle; the others taper by a power and alternate wider and
    // narrower to form ledges. At i = 3 a pillar still keeps about 0.86, a peak about 0.64.
    const t = i / n,
      half = kind === 'hill' ? Math.sqrt(1 - t * t) : (1 - t) ** steep * (1 + (i > 4 ? -0.18 : i % 2 ? 0.09 : -0.05));
    L.push([x + lean * t - (w / 2) * half + (r() - 0.5) * w * 0.05, base - h * t]);
    Rt.unshift([x + lean * t + (w / 2) * half + (r() - 0.5) * w * 0.05, base - h * t + (r() - 0.5) * h * 0.03]);
  }
  // At the summit both sides have zero width plus separate jitter, so they could swap places.
  // These two fixed points replace them and leave a tip 3.2% of w wide, with the left side on the
  // left.
  L[n] = [ax - w * 0.012, base - h];
  Rt[0] = [ax + w * 0.02, base - h * 0.985];
  const d = curve([...L, ...Rt], true, 0.16);
  const body = linear([
    [0, col],
    [0.45, mix(col, H.mist, 0.28)],
    [1, H.mist, 0],
  ]);
  // A zigzag ridge from just above the tip down to the middle of the foot. It is the border of the
  // shade, and a shifted copy of it is the border of the light.
  const spine = [
    [ax, base - h * 1.02],
    [ax + w * 0.05, base - h * 0.8],
    [ax - w * 0.03, base - h * 0.6],
    [ax + w * 0.07, base - h * 0.35],
    [ax, base],
  ];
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
  // Follows the ridge down, then goes out to x - w and up past the summit, which is wider than the
  // mountain; the clip at the end trims it. The lit shape mirrors this with the ridge moved right
  // by 0.13 w, so a strip of plain body colour remains between them.
  const shadeD = `${curve(spine, false)}L${n1(x - w)} ${base}L${n1(x - w)} ${n1(base - h * 1.1)}Z`;
  const litD = `${curve(
    spine.map(p => [p[0] + w * 0.13, p[1]]),
    false,
  )}L${n1(x + w)} ${base}L${n1(x + w)} ${n1(base - h * 1.1)}Z`;
  let marks = '';
  // One dry stroke for about 34 pixels of height, held between 3 and 9: a height of 200 gives 6,
  // and anything from 306 upwards gives 9.
  const m = Math.min(9, Math.max(3, Math.round(h / 34)));
  for (let i = 0; i < m; i++) {
    // Here t counts down from the summit, the reverse of the outline loop. Two strokes in three
    // fall to the left, and they fade as t grows so that none stands out in the misty foot.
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
  return body.def + dark.def + lit.def + path(d, body.url) + clip(d, path(shadeD, dark.url) + path(litD, lit.url) + marks);
}
/** One layer: a row of mountains. depth 0 = far and pale, 1 = near and dark. */
export function range(w: number, base: number, o: Layer, H: Hour, seed: number) {
  // One generator serves the whole row: first the places and sizes of all mountains, then the
  // outline of each in painting order. Changing the count or the order of the draws therefore
  // reshapes every mountain of the row.
  const r = rng(seed),
    { depth = 0.5, height = 260, count = 5, kind = 'peak', gap = 0 } = o,
    col = mix(mix(H.mist, H.sky[2], 0.55), H.ink, depth);
  const list = Array.from({ length: count }, (_, i) => {
    // Each mountain has a slot of its own and strays at most 0.35 of a slot from its middle. With
    // w = 720 and count = 5 the first lies between about 22 and 122.
    const x = w * ((i + 0.5 + (r() - 0.5) * 0.7) / count),
      open = gap ? Math.min(1, Math.abs(x / w - (o.at ?? 0.5)) / gap) : 1;
    // In the middle of the valley a mountain keeps 35% of its height, rising to all of it at
    // distance gap. With at 0.62 and gap 0.4, one at 0.42 of the width is half open and gets the
    // factor 0.675. Without a gap, open is 1, which also avoids a division by zero.
    return { x, h: height * (0.55 + r() * 0.45) * (0.35 + 0.65 * open), w: (w / count) * (kind === 'pillar' ? 0.85 : 1.75) * (0.8 + r() * 0.5) };
  }).sort((a, b) => b.h - a.h);
  // The list is sorted from tallest to shortest, so low mountains are painted over the feet of
  // high ones and are not hidden by them.
  return list.map(p => peak(p.x, base, p.w, p.h, col, H, r, kind)).join('');
}

export const birds = (x: number, y: number, s: number, c: string, n = 4) =>
  Array.from({ length: n }, (_, i) => {
    // Odd birds shift right by 0.4 s and the height repeats after three, so the flock does not
    // form a straight line.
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
/**
 * y0 keeps the part above it free of motes. Radii run from 0.4 to 1.4 times size.
 */
export function motes(w: number, h: number, n: number, colour: string, seed = 1, size = 3, y0 = 0) {
  const r = rng(seed);
  return Array.from({ length: n }, () => path(circle(r() * w, y0 + r() * (h - y0), size * (0.4 + r())), colour, { opacity: n1(0.3 + r() * 0.6) })).join('');
}
export function snowOrRain(w: number, h: number, n: number, kind: 'snow' | 'rain', seed = 2) {
  const r = rng(seed);
  return kind === 'rain'
    ? Array.from({ length: n }, () => {
        const x = r() * w,
          y = r() * h,
          l = 30 + r() * 50;
        // Rain slants to the left by a quarter of its fall: a drop 40 high moves 10 sideways.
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
  // The top edge starts fully transparent and is nearly solid after 9% of the height, so the
  // ground has no hard line against the mist behind it.
  const colours: Stop[] = [
    [0, far, 0],
    [0.09, far, 0.95],
    [0.5, mix(near, far, 0.45)],
    [1, near],
  ];
  const ink = mix(near, H.ink, 0.6);
  // y + h is passed both as the end and as the picture height, so wash() takes it for the bottom
  // edge and extends the ground beyond it.
  let o = wash(y, y + h, colours, w, y + h);
  for (let i = 0; i < 26; i++) {
    // The power below 1 pushes t towards the viewer: a draw of 0.5 becomes 0.57. Strokes grow
    // longer and thicker with t, which gives the ground its depth.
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
    // Depth goes by the index and not by chance, so tufts and stones are painted from back to
    // front and grow from about 10 to 36. About three in four are kept to the outer fifth at
    // either side, leaving the middle open.
    const t = (i + 0.5) / n,
      side = r() < 0.5 ? r() * 0.2 : 1 - r() * 0.2,
      x = w * (r() < 0.75 ? side : r()),
      yy = y + h * t,
      s = 10 + t * 26;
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
  // Zero counts as absent for width, height and seed, but a horizon of 0 is kept.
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
    // The last row stands at the horizon and earlier ones a step higher each, with nearer depth
    // pushing the foot down. With h = 1280, horizon 0.55, depth 0.5 and two rows, the feet lie at
    // about 720.6 and 736.
    const base = hz + (i - a.length + 1) * (l.step ?? h * 0.012) + h * 0.05 * (l.depth ?? 0.5);
    o += range(w, base, l, H, s * 31 + i * 7) + mist(w * (0.2 + ((i * 37 + s * 13) % 60) / 100), base - 6, w * 0.75, 46 + l.height * 0.1, H, 0.75);
    // A mark is painted after its own row and that row's mist, so it covers row i and is covered
    // by row i + 1. A number without a row draws nothing.
    for (const m of p.marks || []) if (m[0] === i) o += m[1](H);
  });
  // Starts 1% of the height above the horizon, so its transparent upper edge overlaps the feet of
  // the mountains, and ends exactly at h.
  if (p.ground) o += ground(w, hz - h * 0.01, h - hz + h * 0.01, H, p.ground, s);
  for (const m of p.marks || []) if (m[0] === 'front') o += m[1](H);
  return o;
}
