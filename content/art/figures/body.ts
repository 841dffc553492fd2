// The body of a person below the neck, and what he wears and carries on his back. Each part is drawn in its own joint.
import { C } from '../../../src/rules/colours';
import { deco, type Form, type Forms, form, INK, lerp, li, part, ribbon, sh } from '../draw/inked';
import { circle, curve, mix, n1, oval, type Point, path, pts, stroke } from '../draw/shape';
import type { Person } from './look';

/** The factor on the width of the body, by its build. */
export const breadth = (L: Person) => (L.build === 'broad' ? 1.28 : L.build === 'slim' ? 0.9 : 1);

/**
 * Builds the outline from the breadth, then lays the clothing over it. Only the points near the
 * neck stay unscaled, so a broad person gets shoulders at 28 × 1.28 = 35.84 but the same neck.
 */
export function torso(L: Person) {
  const w = breadth(L),
    d = `M${-19 * w} 2C${-22 * w} -16 ${-30 * w} -40 ${-28 * w} -58C${-22 * w} -71 -6 -76 4 -76C16 -76 ${26 * w} -70 ${28 * w} -57C${30 * w} -40 ${22 * w} -18 ${20 * w} 2Z`;
  const band = L.trim || L.second,
    dim = path(`M${-50 * w} -80L${-14 * w} -80C${-22 * w} -50 ${-16 * w} -20 ${-8 * w} 10L${-50 * w} 10Z`, '#12283f', { opacity: 0.36 });
  // Collects the clothing as SVG text, in which later paths cover earlier ones. Many of its edges
  // lie well outside the body, at 50 or 60, so they suit each build without being scaled.
  let over = '';
  if (L.top === 'armor') {
    const m = L.metal || '#8fa6a6';
    over =
      path('M-50 -80L50 -80L50 -42C24 -28 -18 -28 -50 -44Z', m) +
      path('M-50 -46C-18 -30 24 -30 50 -44L50 -38C24 -24 -18 -24 -50 -40Z', C.gold) +
      [-24, -12]
        .map(y =>
          path(
            stroke(
              [
                [-32 * w, y - 2],
                [0, y + 5],
                [32 * w, y - 2],
              ],
              2.4,
              1,
              1,
            ),
            sh(L.main, 0.55),
          ),
        )
        .join('') +
      [-18, -6, 6, 18].map(x => path(`M${x * w} -36h2v50h-2z`, sh(L.main, 0.5))).join('') +
      path(circle(8, -52, 10), C.gold) +
      path(circle(8, -52, 6), L.accent) +
      path(circle(10, -54, 2), '#fff', { opacity: 0.8 });
  } else if (L.top === 'bare') {
    // The body itself is filled with skin in this case, so this cloth leaves one shoulder and part
    // of the chest open.
    over =
      path('M-60 -80L-2 -80C0 -50 16 -22 44 -12L40 10L-60 10Z', L.second) +
      path('M-2 -80C0 -50 16 -22 44 -12L40 -4C10 -12 -10 -44 -12 -80Z', band) +
      path(stroke(pts('14,-52 22,-48 30,-50'), 2.4, 0.4, 0.2), sh(L.skin, 0.35));
  } else {
    // Serves each top that is neither armor nor bare, a missing one included. The order makes the
    // collar overlap: inner cloth, one band, the other band across it, and last a light edge that
    // follows the inner curve of that upper band.
    over =
      path('M-22 -82L0 -82L12 -54L4 -42Z', L.inner || C.paperHi) +
      path('M-18 -82L-10 -82L8 -50L2 -41Z', band) +
      path('M10 -82L26 -82C22 -52 0 -30 -20 -14L-32 -22C-8 -40 8 -58 10 -82Z', band) +
      path('M10 -82L13 -82C11 -56 -4 -38 -28 -20L-32 -22C-8 -40 8 -58 10 -82Z', li(band, 0.6));
  }
  // dim comes last so that its shadow also falls on collar and armour, not just on the cloth
  // beneath.
  return part(form(d, L.top === 'bare' ? L.skin : L.main, { over: over + dim }));
}
/**
 * Only an explicit false removes the sash; a look that doesn't mention it gets one. As f grows,
 * the ends swing from hanging, at 26,66 and -2,54, to streaming behind, at -66,22 and -78,-6. The
 * darker ribbon comes first and so lies underneath.
 */
export const sash = (L: Person, f: number): Forms =>
  L.sash !== false && [
    ribbon(lerp(pts('10,0 20,20 14,42 26,66'), pts('8,0 -6,20 -34,30 -66,22'), f), 13, sh(L.accent, 0.22), { tail: 0.9, peak: 0.8 }),
    ribbon(lerp(pts('6,0 4,18 8,36 -2,54'), pts('6,0 -16,10 -44,8 -78,-6'), f), 12, L.accent, { tail: 0.9, peak: 0.8 }),
  ];
/**
 * The band widens with the body, by the same factor as torso and skirt, while the buckle keeps its
 * size for each build.
 */
export function belt(L: Person) {
  const w = breadth(L);
  return part(
    form(`M${-20 * w} -13C${-8 * w} -7 ${10 * w} -7 ${21 * w} -13L${22 * w} 1C${12 * w} 8 ${-10 * w} 8 ${-21 * w} 1Z`, L.accent, {
      shade: `M${-40 * w} -20L${-10 * w} -20L${-8 * w} 20L${-40 * w} 20Z`,
    }),
    form('M0 -4C0 -12 14 -13 15 -5C16 4 2 6 0 -4Z', C.gold, { light: circle(10, -7, 3), line: 1.4 }),
  );
}
/**
 * Works out the corners of the hem first and derives outline, trim, crease and shadow from them,
 * so that all move together in the wind. The hem length decides both how far the skirt falls and
 * how wide it flares.
 */
export function skirt(L: Person, f: number) {
  const w = breadth(L),
    len = { long: 50, mid: 34, short: 20 }[L.hem || 'mid'],
    s = f * 20,
    fl = { long: 1.12, mid: 0.98, short: 0.82 }[L.hem || 'mid'];
  // x0 is the back corner, x1 the front one and xm the lowest point between. Wind pulls the back
  // more than the front: for a mid hem, breadth 1 and f = 0.5, s is 10, so x0 goes from -45.08 to
  // -55.08 but x1 only from 41.16 to 38.16.
  const c = L.skirt || L.main,
    x0 = -46 * w * fl - s,
    x1 = 42 * w * fl - s * 0.3,
    xm = x1 * 0.18 - s * 0.4;
  const d = `M${-19 * w} -8C${-24 * w} ${len * 0.25} ${x0 * 0.72} ${len * 0.5} ${x0} ${len - 4}C${x0 * 0.7} ${len + 6} ${xm - 14} ${len + 2} ${xm} ${len + 10}C${xm + 10} ${len + 1} ${x1 * 0.8} ${len + 4} ${x1} ${len - 7}C${34 * w} ${len * 0.5} ${25 * w} ${len * 0.25} ${21 * w} -8Z`;
  // The upper edge repeats the hemline of d with the same horizontal control points, 8 to 10
  // higher, which sets the width of the trim. Change the lower curve of d and this one must
  // follow.
  const hem = `M${x0 - 20} ${len - 12}C${x0 * 0.7} ${len - 2} ${xm - 14} ${len - 6} ${xm} ${len + 1}C${xm + 10} ${len - 7} ${x1 * 0.8} ${len - 4} ${x1 + 12} ${len - 17}L${x1 + 20} ${len + 20}L${x0 - 20} ${len + 20}Z`;
  const fold = `M4 -8C8 ${len * 0.4} ${xm} ${len * 0.7} ${xm - 2} ${len + 14}L${xm + 12} ${len + 14}C${xm + 14} ${len * 0.6} 14 ${len * 0.3} 9 -8Z`;
  const dark = `M${-60 * w - s} -10L${-10 * w} -10C${-14 * w} ${len * 0.4} ${x0 * 0.5} ${len * 0.8} ${x0 * 0.5} ${len + 20}L${-80 * w - s} ${len + 20}Z`;
  const trim = L.trim || L.second;
  // Six diamonds spaced evenly between the corners, on an arc that sags in the middle and rises
  // towards the front. With x0 = -55.08, x1 = 38.16 and len = 34, the first (t = 0.08) sits at
  // about -47.6,34.
  const sewn = [0.08, 0.24, 0.4, 0.56, 0.72, 0.88].map(t => {
    const x = x0 + (x1 - x0) * t;
    const y = len - 1 + 5 * Math.sin(t * Math.PI) - 3 * t;
    return `M${n1(x - 4)} ${n1(y)}L${n1(x)} ${n1(y - 3.5)}L${n1(x + 4)} ${n1(y)}L${n1(x)} ${n1(y + 3.5)}Z`;
  });
  // The trim covers the end of the crease, the diamonds lie on the trim, and the shadow comes last
  // to darken all of them at the back.
  const over =
    path(fold, sh(c, 0.5)) +
    path(hem, trim) +
    path(hem, 'none', { stroke: li(trim, 0.7), 'stroke-width': 1.6 }) +
    path(sewn.join(''), mix(trim, L.accent, 0.75)) +
    path(dark, '#12283f', { opacity: 0.36 });
  return part(form(d, c, { soak: L.hem !== 'short', over }));
}
/**
 * The far leg uses the same shapes in toned colours, which keeps the two apart where they cross.
 * The wrapped shin comes first, so that the trouser leg hides its upper edge.
 */
export function leg(L: Person, near: boolean) {
  const t = L.pants || mix(L.second, '#2a3a48', 0.25),
    c = near ? t : sh(t, 0.3),
    wr = near ? L.wrap || '#d9cfb4' : sh(L.wrap || '#d9cfb4', 0.3);
  return part(
    form('M-7 26L8 26L6 52L-6 52Z', wr, {
      shade: 'M-20 20L-1 20L-1 60L-20 60Z',
      over: [33, 40, 47].map(y => path(`M-12 ${y}L12 ${y - 4}L12 ${y - 2.4}L-12 ${y + 1.6}Z`, sh(wr, 0.5))).join(''),
    }),
    form('M-11 -8C-16 10 -18 22 -11 33C-4 37 6 37 12 33C17 22 15 8 12 -8Z', c, { shade: 'M-26 -10L-3 -10C-6 10 -6 24 -2 40L-26 50Z' }),
  );
}
/**
 * The outline of the shoe ends at y 11 below the ankle. The test for standing figures adds that
 * same 11 to the joint, so both have to change together.
 */
export function foot(L: Person, near: boolean) {
  const b = L.boots || '#2b3b47',
    c = near ? b : sh(b, 0.35),
    sole = near ? '#e9dfc4' : sh('#e9dfc4', 0.4);
  return part(
    form('M-8 -6C-3 -2 4 -2 7.5 -6C10 -1 17 1 22 -1C25 1 25 7 21 11L-8 11C-11 6 -10 0 -8 -6Z', c, {
      light: 'M9 -3C14 1 19 1 23 0L22 4C16 5 11 3 7 0Z',
      over: path('M-14 8L25 7L25 14L-14 14Z', sole),
    }),
  );
}
export function upperArm(L: Person, near: boolean) {
  // Arms know just two widths: a broad body gets 1.25, while a slim one stays at 1 and doesn't get
  // thinner arms.
  const c0 = L.sleeve || L.main,
    c = near ? c0 : sh(c0, 0.3),
    w = breadth(L) > 1 ? 1.25 : 1;
  const pad =
    L.top === 'armor'
      ? [
          form(`M${-16 * w} 14C${-18 * w} -8 -6 -15 4 -14C14 -13 ${16 * w} -4 ${15 * w} 12C6 18 -8 19 ${-16 * w} 14Z`, L.metal || '#8fa6a6', {
            shade: 'M-30 -20L-4 -20L-6 24L-30 24Z',
            over: path(`M-30 8C-8 18 8 16 30 6L30 12C8 22 -8 24 -30 14Z`, C.gold),
          }),
        ]
      : [];
  // With a bare top only the near arm shows skin; the far one keeps its sleeve. The shoulder plate
  // follows the arm so that it lies on top.
  return part(
    form(
      `M${-11 * w} -6C${-7 * w} -13 ${8 * w} -13 ${11 * w} -5C${13 * w} 10 ${11 * w} 22 ${10 * w} 32C5 38 -5 38 ${-10 * w} 32C${-12 * w} 20 ${-13 * w} 6 ${-11 * w} -6Z`,
      L.top === 'bare' && near ? L.skin : c,
      { shade: 'M-20 -20L-3 -20L-4 40L-20 40Z' },
    ),
    ...pad,
  );
}
/**
 * Draws the hand first and the sleeve or guard over it. The fist begins at y 27 and the coverings
 * reach 29 or lower, so the overlap hides the wrist.
 */
export function foreArm(L: Person, near: boolean) {
  const c0 = L.sleeve || L.main,
    c = near ? c0 : sh(c0, 0.3),
    kind = L.cuff || 'wide',
    skin = near ? L.skin : sh(L.skin, 0.15);
  // a loose fist: three fingers and the thumb across them
  const fist = form('M-9 27C-11 36 -8 45 1 45.5C9 45 12 37 10 27Z', skin, {
    shade: 'M-12 20L-2 20L-3 48L-12 48Z',
    st: 0.2,
    over: path(
      stroke(pts('-4,45 -3,40 -3,37'), 1.8, 0.6, 0.2) + stroke(pts('1,46 1.5,41 1,38'), 1.8, 0.6, 0.2) + stroke(pts('6,44 6,40 5,38'), 1.8, 0.6, 0.2),
      sh(skin, 0.6),
    ),
  });
  const thumb = form('M3 29C9 28 14 31 13 36C11 39 6 38 3 35Z', skin, { line: 1.5, round: 0.7 });
  const hand = part(fist, thumb);
  // This is only the upper half of a wide sleeve; drop adds the part that hangs.
  if (kind === 'wide')
    return part(
      hand,
      form('M-10 -5C-4 -10 5 -10 10 -4C13 8 14 18 14 29C6 34 -6 34 -14 29C-14 18 -12 8 -10 -5Z', c, { shade: 'M-20 -14L-3 -14L-4 40L-20 40Z' }),
    );
  // A bare cuff gives a plain forearm in the tone of the hand. Each other kind becomes a guard
  // with three slanting straps.
  return part(
    hand,
    form('M-10 -4C-4 -9 5 -9 10 -3C11 10 11 20 10 29C4 33 -5 33 -10 29C-11 18 -11 8 -10 -4Z', kind === 'bare' ? skin : L.guard || L.second, {
      shade: 'M-20 -14L-3 -14L-4 40L-20 40Z',
      over: kind === 'bare' ? '' : [6, 14, 22].map(y => path(`M-14 ${y}L14 ${y - 4}L14 ${y - 1.5}L-14 ${y + 2.5}Z`, sh(L.guard || L.second, 0.6))).join(''),
    }),
  );
}
/** The hanging half of a wide sleeve. It turns by itself so that it always falls downwards. */
export function drop(L: Person, near: boolean): Forms {
  // The default must match the one in foreArm, or a look without a cuff would get one half of the
  // sleeve without the other.
  if ((L.cuff || 'wide') !== 'wide') return null;
  const c0 = L.sleeve || L.main,
    c = near ? c0 : sh(c0, 0.3);
  return part(
    form('M-12 -12C-16 8 -22 28 -30 46C-18 58 10 58 22 46C18 28 14 6 12 -12Z', c, {
      soak: true,
      shade: 'M-40 -14L-4 -14C-6 14 -10 36 -14 62L-40 62Z',
      over: path('M-40 38C-18 51 10 50 30 37L30 70L-40 70Z', L.trim || L.second) + path('M-40 36L-8 44L-12 62L-40 62Z', '#12283f', { opacity: 0.3 }),
    }),
  );
}
/** Loose ink strokes behind cloth in the wind. */
const trail = ([x, y]: Point, f: number): Forms =>
  f > 0.6 &&
  deco(
    path(
      stroke(
        [
          [x + 8, y - 8],
          [x - 18, y - 12 - 4 * f],
          [x - 30 - 40 * f, y - 6 - 12 * f],
        ],
        5,
        0.2,
        0,
        0.3,
      ) +
        stroke(
          [
            [x + 6, y + 6],
            [x - 16, y + 5],
            [x - 20 - 30 * f, y + 8 - 8 * f],
          ],
          3.5,
          0.2,
          0,
          0.3,
        ),
      INK,
      { opacity: 0.8 },
    ),
  );
export const CAPE: Record<NonNullable<Person['cape']>, (L: Person, flow: number) => Forms> = {
  none: () => null,
  // A is the cape at rest and B the cape in full wind, with twelve points each in matching order.
  // The first and last are equal in both, which pins the cape to the shoulders. At f = 0.5 the
  // outer corner, -94,116 against -172,4, lies at -133,60.
  long: (L, f) => {
    const c = L.capeColor || L.second,
      A = pts('-6,-8 -36,2 -54,40 -72,84 -94,116,1 -64,112 -46,126,1 -22,114 0,122,1 14,80 20,20 18,-6'),
      B = pts('-6,-8 -40,-10 -80,14 -122,20 -172,4,1 -146,32 -158,58,1 -118,60 -108,84,1 -50,72 0,40 18,-6'),
      d = curve(lerp(A, B, f));
    // Creases are blended with the same f as the outline, so they stay on the cloth as it lifts.
    const fold = (a: readonly Point[], b: readonly Point[]) => path(stroke(lerp(a, b, f), 9, 0.1, 0.5, 0.8), sh(c, 0.55));
    // Points 4 and 6 are two of the marked corners of the hem. A point inserted before them would
    // shift the ink strokes elsewhere. trail draws nothing until f exceeds 0.6.
    return [
      form(d, c, {
        soak: true,
        over: fold(pts('-20,6 -38,50 -58,118'), pts('-20,6 -80,30 -160,34')) + fold(pts('-10,14 -20,60 -32,120'), pts('-14,16 -60,50 -132,66')),
      }),
      trail(lerp(A, B, f)[4], f),
      trail(lerp(A, B, f)[6], f),
    ];
  },
  // The end of the scarf is written twice, in the ribbon and in the call of trail; the strokes
  // leave the cloth if only one is changed.
  scarf: (L, f) => [
    ribbon(lerp(pts('-12,-4 -40,6 -58,34 -78,60 -92,64'), pts('-12,-4 -50,-12 -88,4 -124,-8 -160,2'), f), 24, L.capeColor || L.accent, {
      shade: 'M-200 80L0 80L0 2C-40 10 -70 40 -200 50Z',
      peak: 0.75,
      tail: 0.7,
    }),
    trail(lerp([[-92, 64]], [[-160, 2]], f)[0], f),
  ],
  // Five feathers share one root and fan out with i: at rest their tips run from -84,108 to
  // 12,124. Odd ones are toned so that neighbours stay distinct.
  feather: (L, f) =>
    [0, 1, 2, 3, 4].map(i =>
      ribbon(
        lerp(
          [
            [-6, -4],
            [-26 - i * 3, 24 + i * 3],
            [-64 + i * 17, 70 + i * 7],
            [-84 + i * 24, 108 + i * 4],
          ],
          [
            [-6, -4],
            [-50, -6 + i * 9],
            [-100 + i * 8, 2 + i * 17],
            [-150 + i * 15, 4 + i * 24],
          ],
          f,
        ),
        30,
        i % 2 ? sh(L.capeColor || L.second, 0.22) : L.capeColor || L.second,
        { tail: 0.1, peak: 0.7, head: 0.4 },
      ),
    ),
};
/** Something large on the back: the quickest way to a silhouette of one's own. */
export const PACK: Record<NonNullable<Person['pack']>, (L: Person, flow: number) => readonly (Form & { rot: number })[]> = {
  // An empty list rather than null, because a pack is a list of separately turned pieces: four for
  // the flags, one each for gourd and swords.
  none: () => [],
  // four pennants of a general
  flags: (L, f) =>
    [-66, -40, 30, 56].map((a, i) => {
      // Only the free side of the cloth moves with the wind. The points at x 0 stay on the pole,
      // while at f = 0.95 the upper corner goes from -56 to -65.5.
      const b = f * 10,
        d = curve(
          [
            [0, -150, 1],
            [-16 - b, -134],
            [-56 - b, -126, 1],
            [-38 - b, -108],
            [0, -92, 1],
          ],
          true,
          0.14,
        );
      // The gold border is a wide stroke along the edge of the cloth, so the thin ink line has to
      // be drawn again on top of it.
      return {
        rot: a,
        ...part(
          form('M-2.5 0L-2.5 -156L2.5 -156L2.5 0Z', '#7b3b2c', { line: 1.4 }),
          form(d, i % 2 ? L.accent : L.flag || '#2f6a68', {
            shade: 'M-80 -160L-80 -108L0 -104L0 -80L-80 -80Z',
            over:
              path(d, 'none', { stroke: C.gold, 'stroke-width': 11 }) +
              path(d, 'none', { stroke: INK, 'stroke-width': 2 }) +
              path('M-12 -128L-6 -121L-12 -114L-18 -121Z', C.gold),
          }),
          form('M-4 -154L0 -168L4 -154Z', C.gold, { line: 1.2 }),
        ),
      };
    }),
  // a wine gourd as large as a child
  gourd: L => [
    {
      rot: -26,
      ...part(
        form('M-6 -112L6 -112L7 -98L-7 -98Z', '#5a3a2a'),
        form(
          'M0 -102C18 -102 24 -86 20 -72C17 -62 20 -58 27 -50C44 -30 34 4 0 5C-34 4 -44 -30 -27 -50C-20 -58 -17 -62 -20 -72C-24 -86 -18 -102 0 -102Z',
          '#d08a40',
          { shade: 'M-60 -110L-6 -110C-14 -80 -10 -60 -16 -40C-22 -16 -8 4 0 10L-60 10Z', light: oval(16, -32, 7, 14) + oval(10, -86, 4, 7) },
        ),
        form('M-19 -66C-8 -60 8 -60 19 -66L20 -57C8 -51 -8 -51 -20 -57Z', L.accent),
        ribbon(pts('16,-60 30,-50 28,-34'), 7, L.accent),
      ),
    },
  ],
  // sword case with three hilts
  swords: L => [
    {
      rot: -30,
      ...part(
        ...[-11, 0, 11].flatMap(x => [
          form(`M${x - 3} -112L${x + 3} -112L${x + 3} -84L${x - 3} -84Z`, L.accent, { line: 1.3 }),
          form(`M${x - 6} -88L${x + 6} -88L${x + 6} -82L${x - 6} -82Z`, C.gold, { line: 1.3 }),
          form(circle(x, -114, 4), C.gold, { line: 1.3 }),
        ]),
        form('M-20 -82L20 -82L15 24L-15 24Z', '#5b3226', {
          shade: 'M-40 -90L-5 -90L-4 40L-40 40Z',
          over: path('M-30 -66H30V-58H-30ZM-30 -6H30V2H-30Z', C.gold),
        }),
      ),
    },
  ],
};
/**
 * No colour means no beads. Nine beads follow the chest, and index 4, the lowest, is the larger
 * gold one; adding a bead before it would move the gold. Breadth stretches the string sideways
 * only: for a broad body the last x becomes 32 instead of 25.
 */
export const beads = ({ beads: colour, ...L }: Person): Forms =>
  colour &&
  part(
    pts('-24,-62 -26,-51 -21,-41 -12,-34 -1,-31 10,-33 19,-40 25,-50 25,-61').map(([x, y], i) =>
      form(circle(x * breadth(L), y, i === 4 ? 8 : 6.4), i === 4 ? C.gold : colour, { light: circle(x * breadth(L) + 2, y - 2, 2.2), line: 1.4 }),
    ),
  );
/**
 * The colour doubles as the switch. The fur isn't scaled, since its span from about -40 to 42
 * already exceeds broad shoulders at 35.84.
 */
export const mantle = (L: Person): Forms =>
  L.mantle &&
  part(
    form(
      'M-40 -40C-44 -58 -30 -72 -8 -76C6 -80 20 -78 28 -72C42 -66 46 -52 42 -40C34 -30 24 -36 16 -28C6 -20 -4 -30 -12 -24C-24 -22 -32 -30 -40 -40Z',
      L.mantle,
      { shade: 'M-60 -80L-14 -80C-24 -60 -24 -40 -14 -16L-60 -16Z', light: 'M16 -76C34 -72 42 -58 40 -46C34 -60 26 -66 12 -68Z' },
    ),
  );
