// Houses to tap on: painted maps, the road of stages, the yard of a guild.
// Each stands with the middle of its foot at (0,0) and is about 200 wide. A bold outline says "tap me"; dark silhouettes for backgrounds are in landmarks.ts.
import { C } from '../../../src/rules/colours';
import { rounded, sh } from '../draw/inked';
import { contoured } from '../draw/pen';
import { at, box, circle, glow, mix, notched, oval, path, pts, stroke } from '../draw/shape';
import { plainIcon } from '../things/icon';
import { lantern } from './landmarks';

/**
 * The tint is a warm cream rather than pure white, so lit edges keep the tone of lamplight.
 * Callers pass a smaller t for quieter highlights: 0.16 on a roof's ridge, 0.22 on its right
 * slope.
 */
const light = (c: string, t = 0.4) => mix(c, '#ffe6b0', t);
/**
 * These are the default colours of the helpers below: PLASTER for walls, TILE for roofs, STONE for
 * plinths, WOOD for pillars and legs. A change here spreads to each building that passes no colour
 * of its own. The ore in the cave and LIT in evening.ts repeat '#ffd27a' by themselves and would
 * not follow.
 */
const LIT = '#ffd27a',
  WOOD = '#93432f',
  PLASTER = '#e6d3a6',
  STONE = '#7f9c92',
  TILE = '#2f6068';
/** One part: outline, colour, and a shade that falls from the left. */
export const part = (d: string, c: string, inner = '', w = 4) => contoured(d, c, inner + rounded(d, c, 0.85), w * 2);

/** Tiled roof with raised corners. y: the eaves; W: width between the corners. */
export function roof(W: number, y: number, h: number, c = TILE) {
  // The outline mirrors itself around x = 0, so a caller moves a roof sideways with at(). The
  // corners reach 8 past W on each side and 16 above the eaves, while the lower edge hangs 10
  // below y and so covers the top of a wall that ends there. For the gate, roof(208, -106, 34)
  // spans -112 to 112, with its flat top at -140 and its underside at -96.
  const a = W / 2,
    d = `M${-a - 8} ${y - 16}C${-a + 12} ${y - 6} ${-W * 0.34} ${y - h * 0.5} ${-W * 0.27} ${y - h}H${W * 0.27}C${W * 0.34} ${y - h * 0.5} ${a - 12} ${y - 6} ${a + 8} ${y - 16}C${a + 2} ${y + 2} ${W * 0.42} ${y + 10} ${W * 0.34} ${y + 10}H${-W * 0.34}C${-W * 0.42} ${y + 10} ${-a - 2} ${y + 2} ${-a - 8} ${y - 16}Z`;
  // Nine lines fan out downwards as i / 4 runs from -1 to 1. With W = 200 they lie 13 apart at the
  // top (-52 to 52) and 22 apart at the bottom (-88 to 88), which makes the slope seem to widen
  // towards the viewer.
  const tiles = [-4, -3, -2, -1, 0, 1, 2, 3, 4]
    .map(i =>
      path(
        stroke(
          [
            [(W * 0.26 * i) / 4, y - h],
            [(W * 0.3 * i) / 4, y - h * 0.45],
            [(W * 0.44 * i) / 4, y + 10],
          ],
          3.4,
          0.6,
          0.7,
        ),
        sh(c, 0.55),
        { opacity: 0.7 },
      ),
    )
    .join('');
  // The cap reaches 4 below the top edge of the slope, so it covers the seam and the upper ends of
  // the tile lines. Its tips rise to y - h - 12, which is the true height of a roof when something
  // has to stand on it.
  const ridge = `M${-W * 0.31} ${y - h - 12}C${-W * 0.29} ${y - h - 5} ${-W * 0.26} ${y - h - 6} ${-W * 0.22} ${y - h - 6}H${W * 0.22}C${W * 0.26} ${y - h - 6} ${W * 0.29} ${y - h - 5} ${W * 0.31} ${y - h - 12}L${W * 0.29} ${y - h + 4}H${-W * 0.29}Z`;
  // Later pieces paint over earlier ones: shade and light first, then the tile lines across both,
  // then the gold line along the eaves. The ridge is a part of its own and comes last, so its
  // outline stays whole.
  return (
    part(
      d,
      c,
      path(`M${-a - 20} ${y + 20}L${-W * 0.06} ${y + 20}L${-W * 0.16} ${y - h - 10}H${-a - 20}Z`, sh(c)) +
        path(`M${W * 0.2} ${y - h - 10}L${W * 0.33} ${y + 20}H${a + 20}V${y - h - 10}Z`, light(c, 0.22)) +
        tiles +
        path(
          `M${-a - 10} ${y - 14}C${-a} ${y + 3} ${-W * 0.4} ${y + 4} ${-W * 0.34} ${y + 4}H${W * 0.34}C${W * 0.4} ${y + 4} ${a} ${y + 3} ${a + 10} ${y - 14}`,
          'none',
          { stroke: '#d9b36a', 'stroke-width': 2.6 },
        ),
    ) + part(ridge, light(c, 0.16), '', 3)
  );
}
/** Wall with pillars and lit windows between y - h and y. n: how many windows; c: the wall's colour; door: one in the middle; open: a lit hall in place of the windows. */
export function wall(W: number, y: number, h: number, o: { n?: number; c?: string; door?: boolean; open?: boolean } = {}) {
  // Without n, or with n = 0, the count follows the width at about 42 per window, but never under
  // three. A wall 152 wide gives 3.6, so four bays of 38; one 111 wide gives 2.6 and is raised to
  // three.
  const n = o.n || Math.max(3, Math.round(W / 42)),
    s = W / n,
    x0 = -W / 2,
    c = o.c || PLASTER;
  // Draws the opening of bay i, counted from the left. It takes its measures from the enclosing
  // wall, so it has to stay inside that function.
  const bay = (i: number) => {
    // The gap of 5 on each side leaves room for pillars that cover 4 of it, so a bay must be wider
    // than 10 or w falls to zero or below. In the farm, W = 84 and n = 3 give s = 28; bay 1 starts
    // at -42 + 28 + 5 = -9 and is 18 wide, so its door is centred. A door runs down to y, while a
    // window stops 12 above it.
    const x = x0 + i * s + 5,
      mid = o.door && i === Math.floor(n / 2),
      t = y - h + (mid ? 9 : 12),
      b = mid ? y : y - 12,
      w = s - 10;
    // A door is a dark frame with two lit leaves, whose shares of the width (0.12 to 0.44 and 0.56
    // to 0.88) leave equal margins at both sides. A window is one lit pane with a cross of wood
    // over it.
    return (
      path(box(x, t, w, b - t), mid ? '#5a241c' : LIT, { stroke: C.line, 'stroke-width': 2.4 }) +
      (mid
        ? path(box(x + w * 0.12, t + 5, w * 0.32, b - t - 5) + box(x + w * 0.56, t + 5, w * 0.32, b - t - 5), LIT, { opacity: 0.85 })
        : path(`M${x + w / 2} ${t}v${b - t}M${x} ${(t + b) / 2}h${w}`, 'none', { stroke: WOOD, 'stroke-width': 2.6 }))
    );
  };
  // With open set, a dark box and a glow cover the wall's colour and shading, and no bays are
  // drawn, so door has no effect. The test i % n is zero just for the first and last pillar, so
  // those two remain and the hall between them is free. Pillars come after the wall and stick out
  // 4 beyond it at each end.
  return (
    part(
      box(x0, y - h, W, h),
      c,
      path(box(x0, y - h, W, 11), sh(c, 0.5)) +
        path(box(x0, y - h, W * 0.3, h), sh(c), { opacity: 0.6 }) +
        (o.open
          ? path(box(x0, y - h, W, h), '#3a1f1e') + glow(0, y - h * 0.4, W * 0.5, h * 0.8, LIT, 0.9)
          : Array.from({ length: n }, (_, i) => bay(i)).join('')),
    ) +
    Array.from({ length: n + 1 }, (_, i) =>
      o.open && i % n ? '' : part(box(x0 + i * s - 4, y - h, 8, h), WOOD, path(box(x0 + i * s - 4, y - h, 3, h), sh(WOOD)), 2),
    ).join('')
  );
}
/**
 * The base rests on y = 0 and its top is 8 narrower on each side. Whatever stands on it must start
 * near y = -h: house() begins at -14 to match the default, and the pavilion's legs begin at -16
 * for a plinth of 16.
 */
const plinth = (W: number, h = 14, c = STONE) =>
  part(
    `M${-W / 2} 0L${-W / 2 + 8} ${-h}H${W / 2 - 8}L${W / 2} 0Z`,
    c,
    path(box(-W / 2, -h, W, 5), light(c)) + path(box(-W / 2, -h, W * 0.25, h), sh(c), { opacity: 0.7 }),
  );
/**
 * x and y give the foot of the pole, and h its length upwards. s = 1 lets the cloth fly to the
 * right and s = -1 to the left, reaching 44 from the pole. The shade band is 100 wide and centred
 * on the pole, so it serves both directions.
 */
export const pennant = (x: number, y: number, h: number, c: string, s = 1) =>
  path(box(x - 2, y - h, 4, h), C.line) +
  part(
    `M${x + 2} ${y - h + 2}C${x + s * 14} ${y - h - 4} ${x + s * 26} ${y - h + 10} ${x + s * 44} ${y - h + 4}L${x + s * 34} ${y - h + 15}L${x + s * 42} ${y - h + 27}C${x + s * 24} ${y - h + 32} ${x + s * 14} ${y - h + 20} ${x + 2} ${y - h + 26}Z`,
    c,
    path(box(x - 50, y - h + 15, 100, 20), sh(c)),
    2.4,
  );
/**
 * Fixes one cord length for the lanterns hung on buildings, so callers choose just place and size.
 * The lamp entry in BUILDINGS is a separate drawing that does not use this helper.
 */
const lamp = (x: number, y: number, s = 17) => lantern(x, y, s, { cord: 10 });
/** House of some storeys, each smaller than the one below. */
export const house = (W = 170, tiers = 1, o: { h?: number; top?: number; wall?: string; roof?: string; open?: boolean } = {}) => {
  // y is the foot of the storey being built. It starts on top of the default plinth and gets more
  // negative with each storey, since up is negative here.
  let y = -14,
    out = '';
  // Storeys go from the ground up, so each one paints over the roof below. The next foot is placed
  // 0.62 of top above the eaves, lower than the roof's full height, which hides the middle of the
  // lower ridge and leaves its ends showing at the sides.
  for (let i = 0; i < tiers; i++) {
    // Both sizes shrink by a fixed share of the ground storey, not of the one below. A pagoda of
    // 132 gets widths of 132, 109.6, 87.1 and 64.7. Six tiers still have a positive width; a
    // seventh would give 1 - 6 * 0.17 = -0.02.
    const w = W * (1 - i * 0.17),
      h = (o.h || 54) * (1 - i * 0.12);
    // The wall takes 0.76 of the storey's width and the roof 1.12, so a storey of 200 has a wall
    // of 152 under a roof of 224. Door and open hall are for the ground storey alone. The roof
    // follows the wall so that its eaves overlap the wall's top.
    out += wall(w * 0.76, y, h, { door: !i, c: o.wall, open: o.open && !i }) + roof(w * 1.12, y - h, (o.top || 36) * (1 - i * 0.08), o.roof);
    y -= h + (o.top || 36) * 0.62;
  }
  // The plinth is put in front of the string, and so painted first, to let the ground wall stand
  // over its upper edge.
  return plinth(W * 0.96) + out;
};
/**
 * Each pair is [x at y0, x at y1], not a point: '-46,-30' is a leg that leans from -46 at the foot
 * to -30 at the head. Equal numbers make an upright leg. The same pts() text means x and y when it
 * goes to stroke().
 */
export const legs = (xs: readonly (readonly number[])[], y0: number, y1: number, w = 8) =>
  xs.map(([a, b]) => part(`M${a - w / 2} ${y0}L${b - w / 2} ${y1}h${w}L${a + w / 2} ${y0}Z`, WOOD, '', 2.4)).join('');
/**
 * x is the middle and y the bottom edge, so crates of different size line up on one floor by
 * sharing y.
 */
export const crate = (x: number, y: number, s: number, c = '#b67a44') =>
  part(
    box(x - s / 2, y - s, s, s),
    c,
    path(box(x - s / 2, y - s, s * 0.35, s), sh(c)) + path(`M${x - s / 2} ${y - s}L${x + s / 2} ${y}`, 'none', { stroke: sh(c, 0.5), 'stroke-width': 3 }),
    2.6,
  );
/** A hanging scroll with the portrait of somebody in a robe of this colour. */
const scroll = (robe: string) =>
  part(
    box(-19, 0, 38, 66),
    C.paperHi,
    path('M-13 58C-13 38 -7 32 0 32C7 32 13 38 13 58Z', robe) + path(circle(0, 23, 7) + circle(0, 13, 3.5), '#3a342e'),
    2.4,
  ) + [0, 66].map(y => part(box(-23, y - 2.5, 46, 5), WOOD, '', 2)).join('');

/**
 * Entries are functions, so a drawing is built when asked for. Inside each, the order of the sum
 * is the order of painting, from back to front, and many joints depend on it: feet, heads and
 * seams are hidden by what comes later.
 */
export const BUILDINGS = {
  hall: () => house(200, 1, { h: 62, top: 50 }) + lamp(-70, -70) + lamp(70, -70),
  inn: () => house(176, 2, { roof: '#7a4a35' }) + lamp(-62, -64) + lamp(62, -64),
  library: () =>
    house(180, 2, { roof: '#3d5a8a', wall: '#d9dcc0', top: 40 }) +
    part(notched(-17, -122, 34, 26, 4), '#7e2524', path('M-9 -115H9M-9 -109H9M-9 -103H4', 'none', { stroke: C.goldHi, 'stroke-width': 2.6 }), 2.4),
  // The spire comes first so that the top roof hides its foot. Four storeys put the last eaves at
  // about -220.7 and the tips of the ridge at about -255.5, just above the spire's base at -250. A
  // change to h, top or the number of tiers means moving the spire too.
  pagoda: () => part('M-3 -250L0 -292L3 -250Z', C.gold, '', 2) + house(132, 4, { h: 46, top: 30 }),
  // The beam covers the pillar heads at -96, and the roof's underside, also at -96, overlaps the
  // beam. The plaque has to follow the roof, as its top at -98 would otherwise be partly covered.
  gate: () =>
    plinth(190, 8) +
    [-68, 68].map(x => part(box(x - 9, -96, 18, 90), WOOD, path(box(x - 9, -96, 6, 90), sh(WOOD))) + part(box(x - 15, -16, 30, 10), STONE, '', 3)).join('') +
    part(box(-92, -102, 184, 16), '#7e2524', path(box(-92, -102, 184, 5), C.gold, { opacity: 0.8 })) +
    roof(208, -106, 34) +
    part(notched(-28, -98, 56, 26, 4), C.lacquer, path('M-16 -85H16', 'none', { stroke: C.goldHi, 'stroke-width': 4 }), 2.4) +
    lamp(-40, -84) +
    lamp(40, -84),
  // The crates come before the counter, which covers their upper edges. The fruits sink 1 into the
  // counter's top, and each needs an entry in the colour list at the same index. The awning's
  // stripes narrow by 0.75 towards the top, close to the awning's own 94 to 70.
  stall: () =>
    legs(pts('-72,-72 72,72'), 0, -92) +
    crate(-34, 0, 30) +
    crate(34, 0, 26, '#5f8a6a') +
    part(box(-76, -44, 152, 16), '#b67a44', path(box(-76, -44, 152, 5), light('#b67a44'))) +
    [-46, -16, 14, 42].map((x, i) => part(circle(x, -52, 9), ['#f0a24a', '#d9653b', '#8fbf5c', '#e8b25e'][i], '', 2.4)).join('') +
    part(
      'M-94 -84L-70 -124H70L94 -84C84 -74 74 -74 66 -84C56 -74 44 -74 34 -84C24 -74 10 -74 0 -84C-10 -74 -24 -74 -34 -84C-44 -74 -56 -74 -66 -84C-74 -74 -84 -74 -94 -84Z',
      '#f0dfb4',
      [-62, 2, 66].map(x => path(`M${x - 32} -70L${x * 0.75 - 20} -126H${x * 0.75 + 4}L${x} -70Z`, '#c9452f')).join('') +
        path(box(-100, -130, 60, 60), '#12283f', { opacity: 0.24 }),
    ) +
    lamp(0, -78),
  // The wheel is drawn around (0,0) and moved by at(), because the spokes' rotate() names no
  // centre and turns about the origin. Four bars through the hub make eight arms; the extra 12
  // degrees keep them from lying level or upright.
  mill: () =>
    house(150, 1, { roof: '#5f7a4a', h: 60, top: 48 }) +
    at(
      76,
      -42,
      part(
        circle(0, 0, 44),
        '#7a4a30',
        path(circle(0, 0, 31), '#33656a') +
          [0, 45, 90, 135].map(a => `<rect x="-46" y="-4" width="92" height="8" fill="#b67a44" transform="rotate(${a + 12})"/>`).join('') +
          path(circle(0, 0, 9), '#4f2326'),
      ),
    ) +
    path(stroke(pts('52,4 84,-2 118,6'), 10, 0.2, 0), '#cfe6e0'),
  // The platform hides the heads of the legs, which end inside it at -120. Wall and roof are built
  // from y = 0 and lifted together to -126, so the cabin can be moved with one number. The pennant
  // stands outside that group and must be moved separately.
  watch: () =>
    legs(pts('-46,-30 46,30 -6,-6'), 0, -120) +
    path('M-42 -20L36 -70M42 -20L-36 -70', 'none', { stroke: WOOD, 'stroke-width': 6 }) +
    part(box(-50, -126, 100, 12), '#b67a44') +
    at(0, -126, wall(70, 0, 42, { n: 3 }) + roof(116, -42, 40)) +
    pennant(0, -200, 44, '#c9452f'),
  // Chimney and smoke come before the house, so the roof hides the chimney's lower end. The open
  // hall replaces the door that house() asks for on the ground storey. The second glow and the
  // last shape follow the house, or the hall's dark box would cover them.
  forge: () =>
    part(box(38, -150, 26, 70), '#6f7f7c', path(box(38, -150, 9, 70), sh('#6f7f7c'))) +
    glow(51, -170, 40, 34, '#ff9a4a', 0.6) +
    path(stroke(pts('51,-154 64,-184 44,-208 70,-236'), 22, 0.3, 0.2), '#cfd6c8', { opacity: 0.55 }) +
    house(174, 1, { roof: '#5a4a4c', wall: '#9a8a78', open: true, h: 60, top: 46 }) +
    glow(0, -40, 60, 40, '#ff8a3a', 0.9) +
    part('M-26 -22H22L12 -14L10 -6H14V0H-18V-6H-14L-16 -12Z', '#5b6f78', '', 2.6),
  // The roof is a shape of its own, since roof() has a flat top and this one rises to a point. Its
  // lower edge at -82 covers the legs' heads at -86, and the gold ball overlaps the tip by 2.
  pavilion: () =>
    plinth(160, 16) +
    legs(pts('-56,-56 -22,-22 22,22 56,56'), -16, -86) +
    path(box(-56, -38, 112, 5), WOOD) +
    glow(0, -50, 60, 44, LIT, 0.8) +
    part(
      'M-104 -98C-70 -96 -20 -116 0 -164C20 -116 70 -96 104 -98C84 -80 60 -82 0 -82C-60 -82 -84 -80 -104 -98Z',
      '#4f8a78',
      path('M-110 -70L-14 -84L-4 -170H-110Z', sh('#4f8a78')) +
        path('M-2 -168C10 -120 30 -100 52 -84M-2 -168C-14 -120 -32 -100 -54 -84', 'none', { stroke: sh('#4f8a78', 0.55), 'stroke-width': 3 }),
    ) +
    part(circle(0, -170, 8), C.gold, '', 2.6),
  // a hill of hewn rock with ore in it
  cave: () =>
    part(
      'M-108 0L-100 -46L-84 -58L-72 -98L-48 -108L-34 -136L4 -146L34 -130L48 -110L76 -98L84 -62L102 -44L108 0Z',
      '#5d7f80',
      path('M-110 0L-100 -46L-84 -58L-72 -98L-48 -108L-34 -136L-16 -96L-52 -60L-56 0Z', sh('#5d7f80')) +
        path('M4 -146L34 -130L20 -98L-16 -96ZM48 -110L76 -98L62 -66L34 -78ZM84 -62L102 -44L88 -20L66 -34Z', light('#5d7f80', 0.3)) +
        path('M20 -98L34 -78M62 -66L66 -34M-52 -60L-84 -58M-72 -98L-46 -86', 'none', { stroke: sh('#5d7f80', 0.7), 'stroke-width': 2.4 }) +
        path('M-80 -30L-72 -44L-62 -34L-68 -20ZM78 -24L86 -36L94 -24L86 -12ZM38 -104L46 -112L52 -102L44 -96Z', '#ffd27a', {
          stroke: '#8a5a24',
          'stroke-width': 2,
        }),
    ) +
    part('M-46 0C-50 -50 -26 -82 2 -82C32 -82 52 -48 48 0Z', '#2a1a1c', glow(0, -10, 60, 70, '#ffb04a', 0.95)) +
    legs(pts('-50,-44 50,46'), 0, -76, 10) +
    part(box(-56, -86, 114, 12), WOOD, '', 3) +
    lamp(0, -72),
  // snow on the heights, and a gate at their foot
  peak: () =>
    part(
      'M-106 0L-92 -44L-74 -66L-58 -108L-38 -96L-20 -146L0 -176L20 -140L34 -126L50 -84L66 -92L88 -42L106 0Z',
      '#5b7f96',
      path('M-106 0L-92 -44L-74 -66L-58 -108L-46 -60L-30 -84L0 -176L-14 -70L-40 0Z', sh('#5b7f96')) +
        path('M-58 -108L-38 -96L-20 -146L0 -176L20 -140L34 -126L40 -108L22 -118L12 -92L0 -122L-14 -96L-26 -112L-40 -82L-50 -92L-66 -84Z', '#f2f7f4') +
        path('M0 -176L-20 -146L-38 -96L-58 -108L-66 -84L-50 -92L-40 -82L-26 -112L-14 -96L-6 -112Z', '#c3d8e2') +
        path('M50 -84L66 -92L78 -64L66 -72L58 -58Z', '#f2f7f4'),
    ) +
    path(stroke(pts('-112,-34 -70,-40 -30,-32'), 13, 0.2, 0.1) + stroke(pts('28,-44 70,-50 116,-40'), 13, 0.2, 0.1), '#e4efec', { opacity: 0.9 }) +
    glow(0, -18, 40, 44, LIT, 0.9) +
    legs(pts('-24,-24 24,24'), 0, -44, 9) +
    roof(84, -42, 18, '#a8423a') +
    lamp(0, -40, 12),
  // posts to stand and leap on
  posts: () =>
    plinth(206, 12) +
    pennant(-84, -10, 150, '#c9452f') +
    [
      [-58, 62],
      [26, 104],
      [-18, 82],
      [68, 52],
    ]
      .map(
        ([x, h]) =>
          part(box(x - 13, -10 - h, 26, h), '#b67a44', path(box(x - 13, -10 - h, 9, h), sh('#b67a44')) + path(box(x - 13, -h + 8, 26, 9), '#c9452f'), 3) +
          part(oval(x, -10 - h, 15, 6), light('#b67a44'), '', 3),
      )
      .join('') +
    lamp(90, -78, 13) +
    path('M78 -78H94V-10', 'none', { stroke: C.line, 'stroke-width': 4 }),
  // The left pennant comes first and its foot is hidden behind the small tent. The other starts at
  // -120, 8 below the big tent's peak, and is painted after it, so its pole stays visible in
  // front.
  tent: () =>
    pennant(-66, -60, 66, '#4f9a78') +
    part('M-100 0L-62 -84L-20 0Z', '#8aa67e', path('M-100 0L-62 -84L-66 0Z', sh('#8aa67e'))) +
    part(
      'M-58 0L20 -128L98 0Z',
      PLASTER,
      path('M-58 0L20 -128L14 0Z', sh(PLASTER, 0.28)) + path('M20 -128L-2 0H44Z', '#7e2f26') + path('M20 -100L8 0H32Z', LIT),
    ) +
    pennant(20, -120, 50, '#c9452f') +
    glow(-8, 0, 34, 22, '#ffb04a', 0.9) +
    path('M-8 4C-20 -2 -16 -14 -8 -26C-2 -14 6 -4 -2 4Z', '#ffb04a', { stroke: C.line, 'stroke-width': 2 }),
  // The right pennant has s = -1, so both flags fly inwards and stay within the width. Their feet
  // at -26 are covered by the platform. The disc's centre lies at -54 - 38 = -92, and the legs
  // come after it to hold its lower edge from the front.
  ring: () =>
    pennant(-84, -26, 96, '#c9452f') +
    pennant(84, -26, 96, '#3f86b8', -1) +
    part(
      'M-104 -26L-76 -54H76L104 -26V0H-104Z',
      '#b67a44',
      path(box(-110, -26, 220, 30), sh('#b67a44')) +
        path('M-60 -52L-80 -26M-20 -52L-28 -26M20 -52L28 -26M60 -52L80 -26', 'none', { stroke: sh('#b67a44', 0.5), 'stroke-width': 2.6 }),
    ) +
    part(oval(0, -40, 34, 9), '#c9452f', path(oval(0, -40, 22, 5), PLASTER), 2.4) +
    at(
      0,
      -54,
      part(
        circle(0, -38, 34),
        '#b93a2a',
        path(circle(0, -38, 25), '#f0dfb4', { stroke: C.line, 'stroke-width': 3 }) + path(box(-40, -76, 26, 80), '#12283f', { opacity: 0.25 }),
      ),
    ) +
    legs(pts('-30,-20 30,20'), -50, -72, 7),
  // The hull follows mast and sails because it has to cover the mast's foot at -30; its rim dips
  // to about -34 in the middle. It reaches down to y = 4, into the water painted first. The
  // bracket ends at x = -84, where the lamp hangs, so the two move together.
  ship: () =>
    path(stroke(pts('-110,4 0,10 110,2'), 12, 0.1, 0), '#d6ece2', { opacity: 0.8 }) +
    path(box(-3, -170, 7, 140), WOOD, { stroke: C.line, 'stroke-width': 2.4 }) +
    part(
      'M8 -164C60 -150 82 -120 84 -60L8 -52Z',
      '#e0a04a',
      path('M8 -140L74 -118M8 -112L82 -94M8 -84L86 -74', 'none', { stroke: sh('#e0a04a', 0.45), 'stroke-width': 3.4 }) +
        path('M4 -170H30V-40H4Z', sh('#e0a04a'), { opacity: 0.6 }),
    ) +
    part(
      'M-8 -130C-44 -120 -62 -90 -64 -56L-8 -50Z',
      '#c9452f',
      path('M-8 -108L-56 -92M-8 -82L-62 -72', 'none', { stroke: sh('#c9452f', 0.45), 'stroke-width': 3 }),
    ) +
    part(
      'M-104 -44C-60 -30 60 -30 108 -50C100 -16 76 4 56 4H-56C-80 4 -98 -16 -104 -44Z',
      '#7a4a30',
      path('M-110 -22C-50 -10 50 -10 110 -28V10H-110Z', sh('#7a4a30')) +
        path('M-100 -34C-50 -22 60 -22 104 -40', 'none', { stroke: C.gold, 'stroke-width': 3 }),
    ) +
    path('M-98 -40V-92H-84', 'none', { stroke: C.line, 'stroke-width': 4 }) +
    lamp(-84, -82, 14),
  // The furrows are drawn from x - 12 in front to x * 0.82 - 6 at the back, which draws them
  // together with distance. The thatch hangs to -34 at its corners, over the wall's top at -42,
  // and shares the wall's at() so that both move as one.
  farm: () =>
    part(
      'M-106 0L-80 -26H90L108 0Z',
      '#7f9a52',
      [-60, -24, 12, 48, 84].map(x => path(`M${x - 12} 4L${x * 0.82 - 6} -30`, 'none', { stroke: sh('#7f9a52', 0.5), 'stroke-width': 5 })).join(''),
    ) +
    at(
      -28,
      -20,
      wall(84, 0, 42, { door: true, n: 3 }) +
        part(
          'M-66 -34C-50 -44 -40 -80 -30 -92H30C40 -80 50 -44 66 -34C40 -26 -40 -26 -66 -34Z',
          '#c9a050',
          path('M-70 -20L-8 -30L-14 -96H-70Z', sh('#c9a050')) +
            path('M-40 -30L-24 -90M0 -28V-92M40 -30L24 -90', 'none', { stroke: sh('#c9a050', 0.5), 'stroke-width': 2.6 }),
        ),
    ),
  // a horse looks out over the half door
  stable: () =>
    plinth(196, 10) +
    wall(150, -10, 76, { n: 3, c: '#a8794a', open: true }) +
    at(-4, -52, plainIcon('horse-head', 66, '#f0dfb4', C.line, 36)) +
    part(
      box(-71, -34, 142, 24),
      '#b67a44',
      path('M-71 -34L0 -10L71 -34M-71 -10L0 -34L71 -10', 'none', { stroke: sh('#b67a44', 0.5), 'stroke-width': 3 }),
      2.6,
    ) +
    roof(206, -90, 44, '#a9853f') +
    part(
      'M66 0C64 -26 78 -42 90 -42C104 -42 114 -24 112 0Z',
      '#d9b45a',
      path('M80 0L86 -40M98 0L94 -40', 'none', { stroke: sh('#d9b45a'), 'stroke-width': 2.6 }),
      2.6,
    ) +
    pennant(-92, -8, 150, '#3f86b8') +
    lamp(56, -78, 14),
  // portraits hang out to dry under the eaves
  studio: () =>
    house(186, 1, { roof: '#6a4a7a', wall: '#efe2c0', h: 80, top: 50 }) + [-56, 56].map((x, i) => at(x, -86, scroll(i ? '#3f86b8' : '#c9452f'))).join(''),
  // notices on a board; a cart with its flag
  board: () =>
    legs(pts('-66,-66 66,66'), 0, -112, 11) +
    part(box(-74, -100, 148, 70), '#b67a44', path(box(-80, -100, 50, 70), sh('#b67a44'), { opacity: 0.7 })) +
    [
      [-50, -92, 40, 50, -4],
      [-4, -90, 30, 36, 5],
      [34, -94, 30, 44, -3],
    ]
      .map(([x, y, w, h, r], i) =>
        at(
          x + w / 2,
          y + h / 2,
          path(box(-w / 2, -h / 2, w, h), C.paperHi, { stroke: C.line, 'stroke-width': 2.6 }) +
            path(
              box(-w / 2 + 6, -h / 2 + 10, w - 12, 3) + box(-w / 2 + 6, -h / 2 + 18, w - 16, 3) + (i ? '' : box(-w / 2 + 6, -h / 2 + 26, w - 12, 3)),
              '#5a5348',
            ) +
            path(box(w / 2 - 14, h / 2 - 14, 9, 9), '#c9452f'),
          1,
          r,
        ),
      )
      .join('') +
    roof(196, -108, 34),
  // The load comes after the cart's body and sits 2 below its upper edge. Unlike in the mill, the
  // spokes name their centre, (x, -22), in rotate(); the bars' y of -24.5 is that height less half
  // their thickness. A wheel moved up or down needs both changed along with its circles.
  cart: () =>
    pennant(56, -66, 84, '#c9452f') +
    part('M-84 -30L-76 -62H70L80 -30Z', '#8a4a30', path('M-90 -70H-30L-34 -20H-90Z', sh('#8a4a30'))) +
    crate(-40, -60, 40) +
    crate(6, -60, 46, '#5f8a6a') +
    crate(42, -60, 26, '#c99a50') +
    path(stroke(pts('78,-40 104,-34 124,-44'), 7, 1, 0.8), WOOD, { stroke: C.line, 'stroke-width': 3 }) +
    [-46, 42]
      .map(x =>
        part(
          circle(x, -22, 24),
          '#a8683c',
          path(circle(x, -22, 16), '#2a1c1c') +
            [0, 60, 120].map(a => `<rect x="${x - 17}" y="-24.5" width="34" height="5" fill="#a8683c" transform="rotate(${a} ${x} -22)"/>`).join('') +
            path(circle(x, -22, 5), C.gold),
          3,
        ),
      )
      .join(''),
  // The pieces are stacked by fixed heights, each touching or overlapping the one below, so a
  // taller post means shifting everything above it. The roof's underside at -156 covers the top of
  // the lit box at -164. The ball reaches down to -200, 2 into the ridge, whose middle lies at
  // -202.
  lamp: () =>
    glow(0, -150, 110, 110, '#ffc060', 0.8) +
    plinth(110, 12) +
    part('M-34 -12L-24 -30H24L34 -12Z', STONE, path(box(-40, -30, 26, 20), sh(STONE))) +
    part(box(-13, -104, 26, 76), STONE, path(box(-13, -104, 9, 76), sh(STONE))) +
    part('M-34 -104L-26 -118H26L34 -104Z', STONE, path(box(-40, -120, 26, 20), sh(STONE))) +
    part(box(-24, -164, 48, 46), LIT, path('M0 -164V-118M-24 -141H24', 'none', { stroke: WOOD, 'stroke-width': 4 })) +
    roof(96, -166, 30, '#4b6a6a') +
    part(circle(0, -206, 6), C.gold, '', 2.4),
};
/**
 * The names come from the keys of the table, so a new entry is accepted at once and a removed one
 * fails to compile where it is still used.
 */
export type Building = keyof typeof BUILDINGS;
/**
 * Scaling works from (0,0), the middle of the foot, so a building keeps its footing on the ground
 * at any s. Each call draws it afresh.
 */
export const building = (name: Building, s = 1) => at(0, 0, BUILDINGS[name](), s);
