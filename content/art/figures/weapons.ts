// Weapons and other things in the hand: the grip lies at (0, 0), the point looks upwards.
import { C } from '../../../src/rules/colours';
import { deco, type Forms, form, INK, li, part, ribbon } from '../draw/inked';
import { circle, n1, oval, path, pts } from '../draw/shape';
import type { Person, Weapon } from './look';

/**
 * Used where a look names no blade colour. Glaive and dagger have their colour written in, so a
 * look's blade does not reach them.
 */
const STEEL = '#c4d6d2';
/**
 * c fills the outline d, l is the lit area and s an optional shaded one; both are paths in the
 * same coordinates as d.
 */
const blade = (d: string, c: string, l: string, s?: string) => form(d, c, { light: l, shade: s, lt: 0.65 });
/**
 * w is half the width: grip(-14, 16) is 8 wide and 30 long. The span has to include y 0, where the
 * hand holds.
 */
const grip = (y0: number, y1: number, c = '#4a2b22', w = 4) => form(`M${-w} ${y0}L${w} ${y0}L${w} ${y1}L${-w} ${y1}Z`, c, { line: 1.4 });
/**
 * Drawn in the weapon's coordinates, not around its own hook. Its top sits at (-34, -116), the
 * joint given in HANGS, so moving the lamp means changing both.
 */
const lamp = (L: Person) => [
  form('M-36 -116L-32 -116L-32 -102L-36 -102Z', C.gold, { line: 1 }),
  form('M-52 -98C-58 -84 -58 -70 -50 -58L-18 -58C-10 -70 -10 -84 -16 -98Z', '#ffc864', {
    light: oval(-33, -77, 13, 17),
    lt: 0.75,
    shade: 'M-70 -110L-44 -110L-44 -50L-70 -50Z',
    st: 0.2,
  }),
  form('M-56 -104L-12 -104L-17 -96L-51 -96Z', L.accent),
  form('M-50 -60L-18 -60L-22 -53L-46 -53Z', L.accent),
  ribbon(pts('-34,-53 -37,-40 -32,-26'), 5, L.accent),
];
/**
 * Centred on (0, -96), the same point as the umbrella's joint in HANGS; off that point the canopy
 * would wobble as it turns.
 */
const canopy = (L: Person) => {
  // Ten points on an oval, 36 degrees apart and flattened to 0.92 in height. k shifts them by a
  // part of a step: 0.5 puts them halfway, at 18 degrees.
  const n = 10,
    rr = (r: number, k: number) =>
      Array.from({ length: n }, (_, i) => [r * Math.cos(((i + k) * 2 * Math.PI) / n), -96 + r * 0.92 * Math.sin(((i + k) * 2 * Math.PI) / n)]);
  // The tips lie at radius 74 and the control points between them at 68. A straight edge would
  // pass at about 70.4 there, so each edge curves inwards like stretched cloth. The % n joins the
  // last tip to the first.
  const out = rr(74, 0),
    mid = rr(68, 0.5),
    d =
      'M' +
      out.map((p, i) => `${n1(p[0])} ${n1(p[1])}Q${n1(mid[i][0])} ${n1(mid[i][1])} ${n1(out[(i + 1) % n][0])} ${n1(out[(i + 1) % n][1])}`).join('L') +
      'Z',
    c = L.canopy || L.accent;
  // The two circles with evenodd leave a band 8 wide, from radius 44 to 52. The ribs reuse the
  // tips in out, so they follow any change of n.
  return [
    form(d, c, {
      over:
        path(circle(0, -96, 52) + circle(0, -96, 44), li(c, 0.75), { 'fill-rule': 'evenodd' }) +
        path('M0 -96L-90 -110L-90 -10L10 -10Z', '#12283f', { opacity: 0.32 }) +
        out.map(p => path(`M0 -96L${n1(p[0])} ${n1(p[1])}`, 'none', { stroke: INK, 'stroke-width': 1.3, opacity: 0.55 })).join(''),
    }),
    form(circle(0, -96, 6), C.gold),
  ];
};
/** The drawing of each weapon. `alone` leaves out the part that moves by itself; for a bow it means pulled. */
export const WEAPON: Record<Weapon, (L: Person, alone?: boolean) => Forms> = {
  // Record asks for an entry for each weapon, so empty hands need one as well.
  none: () => null,
  // The guard reaches from -20 to -8 and so spans the gap between the blade's end at -16 and the
  // grip's start at -14.
  sword: L => [
    blade('M-6 -16L-5 -112L0 -128L6 -112L7 -16Z', L.blade ?? STEEL, 'M0 -128L6 -112L7 -16L1 -16Z'),
    grip(-14, 16),
    form('M-16 -20C-6 -14 8 -14 18 -20L14 -10C6 -8 -6 -8 -12 -10Z', C.gold),
    form(circle(0, 19, 5), C.gold),
    ribbon(pts('0,22 -6,34 -2,46 -10,58'), 5, L.accent),
  ],
  saber: L => [
    blade('M-7 -14C-8 -50 -12 -84 4 -122C20 -104 26 -66 12 -14Z', L.blade ?? STEEL, 'M4 -122C20 -104 26 -66 12 -14L6 -14C14 -60 12 -96 4 -122Z'),
    grip(-14, 22, L.accent, 4.5),
    form('M-16 -18L20 -18L20 -10L-16 -10Z', C.gold),
    form(circle(0, 27, 7), C.gold),
  ],
  // The long grip, down to 34, leaves room for the second hand, which GRIP puts at 22.
  great: L => [
    blade('M-14 -22L-20 -120L-2 -150L20 -128L16 -22Z', L.blade ?? '#8fa9aa', 'M20 -128L16 -22L8 -22L8 -138Z', 'M-14 -22L-20 -120L-12 -132L-6 -22Z'),
    form(circle(-6, -116, 5), C.gold),
    grip(-18, 34, '#3a2a2a', 5),
    form('M-24 -26L26 -26L20 -14L-18 -14Z', C.gold),
    form(circle(0, 38, 8), C.gold),
  ],
  // The shaft runs on to 92 behind the hand, and the other hand holds it in front, at -40.
  spear: L => [
    form('M-3.5 -112L3.5 -112L3.5 92L-3.5 92Z', '#7b3b2c', { light: 'M1 -120L4 -120L4 92L1 92Z' }),
    ribbon(pts('0,-108 -14,-96 -16,-80 -24,-66'), 15, L.accent, { tail: 0.1 }),
    blade('M0 -164C12 -146 12 -132 6 -114L-6 -114C-12 -132 -12 -146 0 -164Z', '#d3e0da', 'M0 -164C12 -146 12 -132 6 -114L1 -114Z'),
    form('M-8 -116L8 -116L6 -106L-6 -106Z', C.gold),
  ],
  glaive: L => [
    form('M-4 -70L4 -70L4 92L-4 92Z', '#2d4a4a'),
    blade('M-6 -66C-12 -90 -10 -124 12 -156C34 -132 38 -96 12 -66Z', '#c4d6d2', 'M12 -156C34 -132 38 -96 12 -66L8 -66C26 -96 24 -130 12 -156Z'),
    form('M-14 -96L-26 -104L-12 -110Z', C.gold),
    form('M-10 -70L14 -70L8 -56L-6 -56Z', C.gold),
    ribbon(pts('0,-58 -12,-44 -10,-30'), 9, L.accent, { tail: 0.1 }),
    form('M-5 86L5 86L0 104Z', C.gold),
  ],
  // The inner outline runs against the outer one, which leaves a hole in the gold head; the round
  // stone at (0, -128) sits in it.
  staff: L => [
    form('M-4 -104L4 -104L4 86L-4 86Z', '#6d4429', { light: 'M1 -110L4 -110L4 92L1 92Z' }),
    form(
      'M0 -150C22 -150 30 -128 18 -112C12 -104 -12 -104 -18 -112C-30 -128 -22 -150 0 -150ZM0 -140C-12 -140 -16 -126 -10 -118C-4 -114 4 -114 10 -118C16 -126 12 -140 0 -140Z',
      C.gold,
    ),
    form(circle(0, -128, 7), L.accent, { light: circle(2, -130, 3) }),
  ],
  // The ribs spread from the pivot at (0, 4): x is multiplied by 1.2, so the outermost, 30, ends
  // around 36.
  fan: L => [
    form('M0 4L-48 -48C-34 -74 34 -74 48 -48Z', L.fanColor || C.paperHi, {
      shade: 'M0 4L-48 -48L-40 -64L-20 -70Z',
      over:
        path('M-48 -48C-34 -74 34 -74 48 -48L38 -38C26 -56 -26 -56 -38 -38Z', L.accent) +
        [-30, -14, 0, 14, 30].map(x => path(`M-0.8 4L${x * 1.2 - 1} -76L${x * 1.2 + 1} -76L0.8 4Z`, INK, { opacity: 0.4 })).join(''),
    }),
    form(circle(0, 4, 4), C.gold),
    ribbon(pts('0,8 -4,20 0,32'), 4, L.accent),
  ],
  // Unlike the other weapons it has no point upwards: the limbs run along y and the arrow along x.
  // A bow angle near 0, as in its blow, therefore shoots forward.
  bow: (L, drawn) => {
    // Pulling moves the middle of the string from -14 to -60, close to the arrow's end at -62.
    // Change 46 and the arrow must move too.
    const k = drawn ? 46 : 0;
    // When the bow is not drawn, the first three entries are false or undefined instead of forms.
    return [
      drawn && form('M-62 -2L40 -2L40 2L-62 2Z', '#e9dfc4', { line: 1.2 }),
      drawn && form('M36 -6L52 0L36 6Z', '#9fb4b4', { line: 1.2 }),
      drawn && form('M-62 -2L-50 -9L-42 -9L-50 0L-42 9L-50 9L-62 2Z', L.accent, { line: 1.2 }),
      deco(path(`M-12 -68L${-14 - k} 0L-12 68`, 'none', { stroke: '#f3ecd2', 'stroke-width': 1.8 })),
      form('M-14 -72C2 -60 16 -36 10 -14L6 0L10 14C16 36 2 60 -14 72L-10 60C-2 44 0 30 -4 14L-6 0L-4 -14C0 -30 -2 -44 -10 -60Z', '#8a3a2c', {
        light: 'M10 -14L6 0L10 14L4 14L0 0L4 -14Z',
      }),
    ];
  },
  hammer: () => [
    form('M-5 -60L5 -60L5 60L-5 60Z', '#5b3a26'),
    form('M-34 -108C-38 -96 -38 -72 -34 -60L34 -60C38 -72 38 -96 34 -108Z', '#7f9595', {
      shade: 'M-50 -120L-14 -120L-14 -50L-50 -50Z',
      light: 'M22 -108L34 -108C38 -96 38 -72 34 -60L22 -60Z',
    }),
    form('M-12 -112L12 -112L12 -56L-12 -56Z', C.gold, { shade: 'M-12 -120L-4 -120L-4 -50L-12 -50Z' }),
  ],
  // bare leaves the canopy to HANGS, which turns it on its own joint; with both, it would be drawn
  // twice.
  umbrella: (L, bare) => [form('M-3 -96L3 -96L3 44L-3 44Z', '#6d4429'), ...(bare ? [] : canopy(L))],
  brush: () => [
    form('M-4 -70L4 -70L5 74L-5 74Z', '#7b3b2c', { light: 'M1 -80L4 -80L5 92L1 92Z' }),
    form('M-9 -84L9 -84L7 -66L-7 -66Z', C.gold),
    form('M-9 -84C-20 -104 -8 -124 4 -146C8 -126 20 -106 9 -84Z', C.paperHi, { over: path('M-30 -112C-8 -104 8 -116 30 -106L30 -150L-30 -150Z', INK) }),
  ],
  // The hook curves from the top of the pole to about (-34, -116), where the lamp hangs.
  lantern: (L, bare) => [
    form('M-3 -124L3 -124L3 76L-3 76Z', '#5a3a2a', { light: 'M1 -126L4 -126L4 80L1 80Z' }),
    form('M3 -124C-10 -136 -30 -132 -37 -116L-31 -113C-26 -124 -12 -126 -3 -116Z', '#5a3a2a'),
    ...(bare ? [] : lamp(L)),
  ],
  // Drawn upright like the rest; its blow lays it almost level with an aim of 86. The gold path
  // holds two bands, one for each end.
  flute: L => [
    form('M-5 -70L5 -70L5 44L-5 44Z', '#a9d08a', { light: 'M1 -72L6 -72L6 46L1 46Z', over: [-50, -38, -26, 18].map(y => path(circle(0, y, 2), INK)).join('') }),
    form('M-6.5 -70L6.5 -70L6.5 -62L-6.5 -62ZM-6.5 36L6.5 36L6.5 44L-6.5 44Z', C.gold, { line: 1.2 }),
    ribbon(pts('0,44 -8,58 -2,74'), 7, L.accent),
  ],
  // Its point is at -66, about half the sword's reach of -128.
  dagger: L => [
    blade('M-6 -12L-4 -58L4 -66L7 -12Z', '#c4d6d2', 'M4 -66L7 -12L2 -12Z'),
    grip(-12, 12, L.accent),
    form('M-12 -14L13 -14L13 -8L-12 -8Z', C.gold, { line: 1.4 }),
    form(circle(0, 15, 5), C.gold),
  ],
};
/** Parts of weapons that move by themselves: the lamp hangs, the canopy turns. */
export const HANGS: Partial<Record<Weapon, { x: number; y: number; hang?: number; art: (L: Person) => Forms }>> = {
  lantern: { x: -34, y: -116, hang: 0, art: lamp },
  umbrella: { x: 0, y: -96, art: canopy },
};
/** Where on the weapon the other hand takes hold. */
export const GRIP: Partial<Record<Weapon, number>> = { great: 22, hammer: 30, spear: -40, glaive: -36, staff: -34 };
/**
 * Worn, not held, so it has no entry in WEAPON. Without a gourd in the look the && passes on the
 * falsy value and nothing is built.
 */
export const gourd = (L: Person): Forms =>
  L.gourd &&
  part(
    ribbon(pts('-18,-8 -24,4 -26,14'), 3, L.accent),
    form('M-26 12C-20 12 -19 18 -21 23C-11 28 -12 46 -26 47C-41 46 -42 28 -32 23C-34 18 -32 12 -26 12Z', '#c8793a', {
      shade: 'M-50 0L-30 0L-30 60L-50 60Z',
      light: oval(-20, 34, 3, 5),
    }),
  );
