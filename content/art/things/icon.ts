// Icons: one-colour outlines from the icon set get a material (base, one shade, one light) and an ink edge.
// The few things seen everywhere (money, tickets) are drawn here.
import { C, CAMPS, type Camp } from '../../../src/rules/colours';
import { outline } from '../draw/outlines';
import { contoured } from '../draw/pen';
import { at, circle, clip, glow, group, linear, mix, oval, path, pts, stroke } from '../draw/shape';

/**
 * Light and shade are mixed from these base colours while drawing, so a new material needs just
 * one entry. The keys are also words of the item descriptions and the last word of codes such as
 * treasure_broken_pottery_jade. After a key is renamed, codes that end in the old name no longer
 * find a material.
 */
export const MATERIAL = {
  gold: '#eebb56',
  jade: '#74c69d',
  steel: '#b4cbcb',
  wood: '#b67a44',
  paper: '#efe2c0',
  cloth: '#c9577a',
  blood: '#dc5140',
  water: '#6cb6dc',
  violet: '#a688dc',
  ink: '#5b7680',
  bone: '#e8dec8',
  leaf: '#8fbf5c',
};

/**
 * Derived from the keys, so a new entry above is accepted as a material at once.
 */
export type Material = keyof typeof MATERIAL;

/** A thing in a material, with an ink edge. Centre at (0, 0). */
export function itemIcon(name: string, material: Material = 'gold', size = 80): string {
  const c = MATERIAL[material];
  // The prefixes are tested before OWN: "ticket-lotus" becomes a pass with a lotus on it, while
  // plain "ticket" lacks the hyphen and goes on to OWN. The outline is 42 wide in the box of 100,
  // with its middle at y 8, because the frame on the pass runs from -18 to 35.
  if (name.startsWith(PASS))
    return group(pass(c, at(0, 8, plainIcon(name.slice(PASS.length), 42, mix(c, '#12283f', 0.78)))), { transform: `scale(${size / 100})` });
  // Drawings made here use a box of 100 instead of the 512 of the icon set, hence size / 100: a
  // size of 80 scales by 0.8.
  if (name.startsWith(ESSENCE)) return group(essence(c, name.slice(ESSENCE.length)), { transform: `scale(${size / 100})` });
  // OWN comes before the icon set, so a name that both know gets the drawing from here. The drawn
  // function in objects.ts still asks hasOutline first, so an OWN name must exist in the icon set
  // too if it is to be reached from there.
  if (name in OWN) return group(OWN[name](c), { transform: `scale(${size / 100})` });
  return inColour(name, c, size);
}
/** An outline of the icon set, as if made of something of this colour. */
export function inColour(name: string, c: string, size: number): string {
  const d = outline(name);
  // The ends of the gradient are mixed from c itself, so one base colour is enough for the whole
  // icon. metal.def has to be part of the returned drawing, or metal.url would point to nothing.
  const metal = linear(
    [
      [0, mix(c, '#fff0c8', 0.5)],
      [0.5, c],
      [1, mix(c, '#12283f', 0.4)],
    ],
    [0.7, 0, 0.3, 1],
  );
  // The stroke is centred on the outline, so 17 of its 34 units lie outside. The fill painted
  // afterwards hides the inner half; at size 80 about 2.7 units of ink remain visible.
  const edge = path(d, C.line, { stroke: C.line, 'stroke-width': 34, 'stroke-linejoin': 'round' });
  // Covers the lower left of the 512 box, opposite the light. It pays no heed to the outline and
  // would darken the background without the clip below.
  const shade = path('M0 512L0 250L250 300L512 512Z', '#12283f', { opacity: 0.25 });
  // The order counts: ink, then fill, then shade and light clipped to the outline. The light is
  // the outline's own stroke moved 9.3 left and 9.3 down. On the upper right it lands inside and
  // shows; on the lower left it lands outside and is cut off.
  return boxed(size, metal.def + edge + path(d, metal.url) + clip(d, shade + lit(d, mix(c, '#fff6dc', 0.72), 15)));
}
/** The edge that lantern light meets, from the upper right. */
const lit = (d: string, colour: string, width: number) =>
  path(d, 'none', { stroke: colour, 'stroke-width': width, opacity: 0.85, transform: `translate(${-0.62 * width} ${0.62 * width})` });

/** An outline of the icon set in one colour, for buttons and lists. edge: the colour of the line around it. */
export const plainIcon = (name: string, size: number, fill: string, edge?: string, width = 40) =>
  boxed(size, path(outline(name), fill, edge ? { stroke: edge, 'stroke-width': width, 'stroke-linejoin': 'round', 'paint-order': 'stroke' } : {}));
/**
 * Outlines live in a box of 512 with its corner at (0, 0). The translation is applied first and
 * puts their middle at (0, 0), then the scale shrinks them: size 80 gives 0.1563.
 */
const boxed = (size: number, inner: string) => `<g transform="scale(${(size / 512).toFixed(4)}) translate(-256 -256)">${inner}</g>`;

/**
 * The light is added after the inner parts, so it lies over them. Its width of 3 in a box of 100
 * matches the 15 of 512 in inColour, which keeps both kinds of icon alike.
 */
const shape = (d: string, c: string, inner = '') => contoured(d, c, inner + lit(d, mix(c, '#fff6dc', 0.72), 3), 9);
/**
 * The shade on the left is painted first, so the seal colour and the writing stay even across the
 * card. The tilt is applied to the finished group, so the parts can be drawn upright.
 */
const card = (c: string, seal: string) =>
  group(
    shape(
      'M-25 -43H25V43H-25Z',
      c,
      path('M-30 -50H-8V50H-30Z', mix(c, '#12283f', 0.2)) +
        path('M-25 -43H25V-30H-25ZM-25 30H25V43H-25Z', seal) +
        path('M-13 -20H-8V12H-13ZM-3 -20H2V18H-3Z', '#3a3a34') +
        path('M7 4H20V20H7Z', seal),
    ),
    { transform: 'rotate(12)' },
  );
// Our own drawings of the commonest things, in a box of 100 around (0, 0).
export const THING = {
  // The things are functions, not finished strings, so that gradients and clips are made anew with
  // each drawing. Here the brown shade at 0.7 goes over the bright band and lets it shimmer
  // through on the left; the oval on top comes last.
  ingot: () =>
    shape(
      'M-46 -10C-40 -22 -28 -14 -18 -12C-12 -30 12 -30 18 -12C28 -14 40 -22 46 -10C42 12 32 28 20 30L-20 30C-32 28 -42 12 -46 -10Z',
      '#f0bc4e',
      path('M-60 -20L-18 -12C-8 -2 8 -2 18 -12L50 -20L50 -4C30 6 -30 6 -50 -4Z', '#ffe79e') +
        path('M-60 -10L-20 6L-10 40L-60 40Z', '#a5662c', { opacity: 0.7 }) +
        path(oval(0, -14, 14, 8), '#ffd977'),
    ),
  // The square hole is not transparent: evenodd leaves it out of the copper disc, and the dark
  // disc below shows through. The raised frame reaches in to 10 while the hole starts at 11, so
  // the frame covers the seam and a dark square 20 wide remains.
  coin: () =>
    path(circle(0, 0, 42), C.line) +
    path(`${circle(0, 0, 37)}M-11 -11L-11 11L11 11L11 -11Z`, '#d9964a', { 'fill-rule': 'evenodd' }) +
    path(circle(0, 0, 37) + circle(0, 0, 30), '#f6cf7c', { 'fill-rule': 'evenodd' }) +
    path('M-15 -15H15V15H-15ZM-10 -10V10H10V-10Z', '#f6cf7c', { 'fill-rule': 'evenodd' }) +
    path(oval(-17, 0, 3.5, 8) + oval(17, 0, 3.5, 8) + oval(0, -19, 7, 3) + oval(0, 19, 7, 3), '#7d4a22'),
  // The centre sits at y -4 to leave room below: the disc ends at y 36 and the red cord hangs on
  // to about 48. The cord is drawn last because it starts inside the disc.
  jade: () =>
    path(circle(0, -4, 40), C.line) +
    path(circle(0, -4, 35) + circle(0, -4, 13), '#6ecb9f', { 'fill-rule': 'evenodd' }) +
    path(stroke(pts('-26,-14 -14,-30 8,-34'), 8, 0.2, 0.1), '#d4f6dc') +
    path(stroke(pts('-20,18 0,28 22,18'), 8, 0.2, 0.1), '#2c7a68') +
    path(stroke(pts('0,10 -4,28 2,48'), 9, 0.6, 0.5), '#d8503a'),
  // The border is two rectangles in one evenodd path. The inner one is 4 smaller on each side, so
  // just the frame between them is filled.
  token: () =>
    shape(
      'M-26 -36L-14 -44L14 -44L26 -36L26 32L14 42L-14 42L-26 32Z',
      '#c2492f',
      path('M-40 -50L-10 -50L-10 50L-40 50Z', '#6a2026', { opacity: 0.6 }) +
        path('M-20 -33L20 -33L20 30L-20 30ZM-16 -29L-16 26L16 26L16 -29Z', '#f2c668', { 'fill-rule': 'evenodd' }) +
        path('M-9 -18H9V-12H3V8H11V14H-11V8H-3V-12H-9Z', '#ffe7a8'),
    ),
  card: () => card('#f3e6c4', '#b93a2a'), // a visitor's calling card
  goldcard: () => card('#f2c25a', '#7e2524'),
  // The dark left side goes on before the fittings, so the gold bands keep one colour over the
  // whole width. The keyhole must follow the lock plate, which would otherwise hide it.
  chest: () =>
    shape(
      'M-44 -8C-44 -32 -30 -36 0 -36C30 -36 44 -32 44 -8L42 34L-42 34Z',
      '#a5532f',
      path('M-50 -50L-18 -50L-18 50L-50 50Z', '#4f2326', { opacity: 0.55 }) +
        path('M-60 -10H60V0H-60Z', '#f0bc4e') +
        path('M-30 -50H-22V50H-30ZM22 -50H30V50H22Z', '#f0bc4e') +
        path('M-10 -16H10V12H-10Z', '#ffe79e') +
        path(circle(0, -2, 4), '#5a2a1c'),
    ),
};
/** A pendant of silk threads. */
const tassel = (y: number, c: string) =>
  path(`M-4 ${y}H4V${y + 6}H-4Z`, C.gold, { stroke: C.line, 'stroke-width': 2.4 }) +
  path(`M-5 ${y + 6}H5L8 ${y + 27}H-8Z`, c, { stroke: C.line, 'stroke-width': 3, 'stroke-linejoin': 'round' }) +
  path(`M-2 ${y + 8}L-3 ${y + 26}M2 ${y + 8}L3 ${y + 26}`, 'none', { stroke: mix(c, '#12283f', 0.45), 'stroke-width': 1.4 });
/**
 * The tassel is drawn first: it starts at y 22 and the disc reaches down to 23, so the disc covers
 * its upper end. A sign has to be drawn around (0, -10) and stay within 23 of it, or it runs into
 * the ring.
 */
const badge = (c: string, sign: string) =>
  tassel(22, C.red) +
  shape(
    circle(0, -10, 33),
    c,
    path(circle(-10, 0, 32), mix(c, '#12283f', 0.3), { opacity: 0.5 }) +
      path(circle(0, -10, 26) + circle(0, -10, 23), mix(c, '#12283f', 0.5), { 'fill-rule': 'evenodd' }) +
      path(sign, mix(c, '#fff6dc', 0.7), { stroke: mix(c, '#12283f', 0.7), 'stroke-width': 2, 'stroke-linejoin': 'round' }),
  );
/** The prefix for a wooden pass with any outline burnt into it: ticket-lotus. */
const PASS = 'ticket-';
/** The prefix for a bead with any outline glowing in it: essence-flame. */
const ESSENCE = 'essence-';
/** The name of the outline, without these prefixes. */
export const outlineIn = (name: string) => name.replace(PASS, '').replace(ESSENCE, '');
/**
 * The bead is darkened first so that the glow in the pure colour stands out against it. The sign's
 * edge of 44 is measured in the 512 box: at size 56 it is about 4.8 wide, and half of that shows.
 */
const essence = (c: string, sign: string) =>
  shape(
    circle(0, 0, 43),
    mix(c, '#12283f', 0.55),
    glow(4, -4, 46, 46, c, 0.9) +
      plainIcon(sign, 56, mix(c, '#fff6dc', 0.62), mix(c, '#12283f', 0.75), 44) +
      path(stroke(pts('10,-35 25,-28 34,-13'), 7, 0.2, 0.1), '#ffffff', { opacity: 0.75 }),
  );
/** A wooden pass on a cord. */
export const pass = (c: string, sign: string) =>
  group(
    path('M0 -32C-14 -46 -8 -54 0 -54C8 -54 14 -46 0 -32', 'none', { stroke: C.line, 'stroke-width': 8 }) +
      path('M0 -32C-14 -46 -8 -54 0 -54C8 -54 14 -46 0 -32', 'none', { stroke: C.red, 'stroke-width': 3.6 }) +
      shape(
        'M-27 -26L-15 -40H15L27 -26V42H-27Z',
        c,
        path('M-40 -50H-10V50H-40Z', mix(c, '#12283f', 0.32)) +
          path('M-20 -18H20V35H-20ZM-17 -15V32H17V-15Z', mix(c, '#12283f', 0.55), { 'fill-rule': 'evenodd' }) +
          path(circle(0, -29, 4.5), C.line) +
          sign,
      ),
    { transform: 'rotate(10)' },
  );
/** Things for which the icon set has only modern forms: drawn here, in any material. */
const OWN: Readonly<Record<string, (c: string) => string>> = {
  // Three brush strokes take the place of an outline. Their colour is the same mix that itemIcon
  // uses for "ticket-" names, so both look burnt into the wood.
  ticket: c =>
    pass(
      c,
      path(
        stroke(pts('-10,-6 0,-8 11,-7'), 5, 0.6, 0.4) + stroke(pts('1,-9 -2,8 -9,24'), 6, 0.6, 0.2) + stroke(pts('-1,4 6,14 12,24'), 6, 0.3, 0.6),
        mix(c, '#12283f', 0.78),
      ),
    ),
  medal: c => badge(c, 'M-3 -30H3V-25H11V-21H-11V-25H-3ZM-10 -19C-17 -11 -17 -3 -10 5H10C17 -3 17 -11 10 -19Z'),
  'star-medal': c => badge(c, 'M0 -29L5.5 -16L19 -15L8.5 -6L12 8L0 0L-12 8L-8.5 -6L-19 -15L-5.5 -16Z'),
  // The steam is drawn first, so the bowl and its rim cover the lower ends. Each strand is painted
  // twice, 10 wide in ink and 5.5 in cream, which leaves 2.25 of ink on both sides. The minus sign
  // is written in the template, so the heights there must stay positive: the middle strand runs
  // from -14 to -50, the outer ones from -18 to -46.
  soup: c =>
    [-17, 1, 19]
      .map((x, i) => pts(`${x},-${i % 2 ? 14 : 18} ${x - 6},-26 ${x + 5},-36 ${x - 1},-${i % 2 ? 50 : 46}`))
      .map(steam => path(stroke(steam, 10, 0.5, 0.3), C.line) + path(stroke(steam, 5.5, 0.5, 0.3), '#fff6dc'))
      .join('') +
    shape(
      'M-45 -8H45C44 20 30 34 17 38V45H-17V38C-30 34 -44 20 -45 -8Z',
      c,
      path('M-50 -10H-14C-14 16 -8 30 0 50H-50Z', mix(c, '#12283f', 0.35)) + path('M-40 8C-14 16 14 16 40 8L38 15C14 23 -14 23 -38 15Z', C.gold),
    ) +
    shape(oval(0, -8, 45, 11), mix(c, '#fff6dc', 0.35), path(oval(0, -6, 37, 7.5), '#f0a24a') + path(oval(-12, -7, 7, 2.4) + oval(14, -5, 5, 2), '#6ecb7f')),
  // a knot for luck
  ribbon: c =>
    tassel(20, c) +
    [
      [-20, -12],
      [20, -12],
      [0, -34],
      [-13, 6],
      [13, 6],
    ]
      .map(([x, y]) => shape(circle(x, y, 10) + circle(x, y, 3.5), c))
      .join('') +
    shape(
      'M0 -36L25 -11L0 14L-25 -11Z',
      c,
      path('M-30 -11L0 -11L0 20L-30 20Z', mix(c, '#12283f', 0.4)) +
        path('M-13 -24L13 2M-19 -18L7 8M13 -24L-13 2M19 -18L-7 8', 'none', { stroke: mix(c, '#fff6dc', 0.5), 'stroke-width': 2.6 }),
    ),
};
export type Thing = keyof typeof THING;
/**
 * size is the side of the box of 100, not the width of the drawing: an ingot 92 wide comes out
 * about 40 wide at 44, without its edge.
 */
export const thing = (name: Thing, size = 44) => group(THING[name](), { transform: `scale(${size / 100})` });

/** Camp emblem: a round seal with a drawn sign. */
const SIGN = {
  pine: 'M0 -24L15 -5H8L19 9H4V22H-4V9H-19L-8 -5H-15Z',
  flame: 'M2 -25C16 -12 20 -2 17 9C14 20 6 23 0 23C-9 23 -18 16 -17 4C-16 -3 -11 -6 -9 -13C-5 -10 -4 -7 -3 -4C2 -10 4 -17 2 -25Z',
  tide: 'M-22 8C-20 -14 -2 -24 15 -15C5 -14 2 -6 7 -1C12 4 19 2 22 -1C21 14 8 21 -4 18C-12 16 -14 10 -10 5C-14 4 -19 5 -22 8Z',
  moon: 'M6 -23C-12 -22 -22 -9 -20 5C-18 20 0 27 15 17C4 17 -6 9 -6 -3C-6 -12 -1 -19 6 -23ZM14 -14L17 -6L25 -4L17 -1L14 7L11 -1L3 -4L11 -6Z',
};
/**
 * r is the radius up to the outside of the dark rim: that circle has 36, so r 20 scales by about
 * 0.56 and the seal is 40 wide. objects.ts uses a function of the same name from emblems, not this
 * one.
 */
export function emblem(camp: Camp, r = 20) {
  const c = CAMPS[camp],
    g = linear([
      [0, mix(c.main, c.hi, 0.35)],
      [1, mix(c.main, c.lo, 0.5)],
    ]);
  // Discs of shrinking radius leave rings: 4 of ink, 3.5 of gold, then the coloured field. The
  // sign is reduced to 0.86 so that its points keep clear of the gold; the tip of the pine moves
  // from -24 to about -20.6.
  return group(
    g.def +
      path(circle(0, 0, 36), C.line) +
      path(circle(0, 0, 32), C.gold) +
      path(circle(0, 0, 28.5), g.url) +
      path(SIGN[camp], '#fff4d8', { transform: 'scale(.86)' }),
    { transform: `scale(${r / 36})` },
  );
}
