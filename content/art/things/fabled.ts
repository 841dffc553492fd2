// The sixteen fabled weapons, upright around (0, 0) and about 280 long, in the order of content/world/weapons.ts.
import { C } from '../../../src/rules/colours';
import { deco, type Forms, form, INK, part, ribbon } from '../draw/inked';
import { box, circle, oval, path, pts } from '../draw/shape';

/**
 * Shared by several weapons, so changing a colour here changes all of them; colours used by a
 * single weapon are written in its own drawing.
 */
const [STEEL, DARK, WOOD, RED, COPPER] = ['#cfe0dc', '#3a2a2a', '#8a5632', '#d8402f', '#d98a4a'];
/**
 * The fill must be 'none': these are open strokes, and a filled path would close them into solid
 * patches.
 */
const lines = (d: string, colour: string, width = 2) => path(d, 'none', { stroke: colour, 'stroke-width': width, 'stroke-linecap': 'round' });
/**
 * Gives back an array, which most drawings put straight into their list of forms, as they do with
 * twin(). So the lists are nested, and anything that reads them has to cope with that. With
 * strings the caller joins the result itself.
 */
const each = <T>(values: readonly number[], draw: (n: number) => T) => values.map(draw);

/** A blade that is lit to the right of x. */
const blade = (d: string, colour: string, x = 0, over = '') => form(d, colour, { light: box(x, -160, 90, 320), lt: 0.6, over });
/**
 * Four slanting bands divide the grip into fifths: for a length of 50 they start 13, 23, 33 and 43
 * below the top and rise 6 on their way across. They begin 1 unit outside the box and end 1 unit
 * outside the other side, so that no gap is left at the edges.
 */
const grip = (top: number, length: number, colour: string, x = 0) =>
  form(box(x - 7, top, 14, length), colour, { over: lines(each([1, 2, 3, 4], n => `M${x - 8} ${top + (n * length) / 5 + 3}l16 -6`).join(''), C.goldHi, 1.6) });
/**
 * Always ends at y = 142, whatever its top, so pole weapons share one foot. The light strip is
 * simply longer than any shaft used here and does not need to match its length.
 */
const shaft = (top: number, colour: string) => form(box(-5, top, 10, 142 - top), colour, { light: box(1, top, 6, 300) });
/**
 * The highlight is a circle of half the radius, moved up and right, on the same side from which
 * blade() is lit.
 */
const knob = (x: number, y: number, r: number, colour: string = C.gold) => form(circle(x, y, r), colour, { light: circle(x + r / 4, y - r / 3, r / 2) });
/**
 * Draws the ring twice, a wide ink line and a thinner coloured one on it, which leaves an ink edge
 * of 1.7 on both sides. As it is only stroked, the blade behind stays visible through the hole.
 */
const hoop = (x: number, y: number, r: number, colour: string) => deco(lines(circle(x, y, r), INK, 7) + lines(circle(x, y, r), colour, 3.6));
/**
 * Takes its points as text, "x,y" pairs divided by spaces, from the knot to the loose end. Where a
 * tassel stands in a weapon's list decides what covers it: before the grip it hangs behind, after
 * it in front.
 */
const tassel = (points: string, colour: string, width = 12) => ribbon(pts(points), width, colour, { tail: 0.1 });
/**
 * Both edges sag in the middle. The upper one goes from y - 8 at the ends to y - 3, the lower one
 * from y + 7 to y + 10.5, because a curve of this sort reaches only halfway to its control point.
 * The width w is measured from the middle to one end, so a guard of 28 spans 56.
 */
const guard = (y: number, w: number, colour: string = C.gold, x = 0) =>
  form(`M${x - w} ${y - 8}Q${x} ${y + 2} ${x + w} ${y - 8}L${x + w - 6} ${y + 7}Q${x} ${y + 14} ${x - w + 6} ${y + 7}Z`, colour);
/**
 * One sword of a pair, complete with grip, guard and knob, moved sideways as a whole by x. The
 * guard reaches 21 to each side, so with the swords at -24 and 24 the guards end at -3 and 3 and
 * leave 6 units clear between them; a smaller distance would make them touch.
 */
const twin = (x: number, colour: string, band: string) => [
  blade(`M${x - 10} 52V-104L${x} -130L${x + 10} -104V52Z`, colour, x),
  grip(58, 48, band, x),
  guard(54, 21, C.gold, x),
  knob(x, 112, 8),
];

/** The drawing of each weapon, with the colour of its glow. */
const DRAWINGS: readonly (readonly [light: string, draw: () => Forms])[] = [
  [
    '#ffc270',
    () => [
      blade('M-14 64C-16 0 -22 -60 -26 -112L4 -142C42 -100 40 -10 18 64Z', STEEL, 14),
      each([0, 1, 2, 3, 4, 5, 6, 7, 8], n => hoop(-27 + 1.5 * n, -100 + 17.5 * n, 8, COPPER)),
      grip(70, 50, RED),
      guard(66, 28),
      hoop(0, 131, 11, C.gold),
    ],
  ],
  [
    '#b9ecae',
    () => [
      blade('M-14 44V-122H58Q70 -40 58 44Z', '#aebfc2', 44, path(box(-14, -122, 16, 170), INK, { opacity: 0.3 }) + path(circle(12, -98, 8), INK)),
      form('M-16 44H8L12 128Q-4 140 -18 128Z', WOOD, { light: box(-2, 40, 20, 100) }),
      each([70, 108], y => knob(-3, y, 4)),
      tassel('-10,52 -38,30 -52,-12 -44,-48', '#6fb85a', 11),
      tassel('-10,52 -44,52 -68,22', '#8fd070', 10),
      form(box(-19, 42, 31, 12), C.paperHi),
    ],
  ],
  [
    '#ff8a4a',
    () => [
      form('M-16 60C-44 20 -22 4 -40 -34C-26 -28 -24 -40 -30 -78C-14 -66 -16 -100 12 -146C50 -96 50 -10 20 60Z', '#ee6a2c', {
        light: 'M0 60C-20 0 -10 -60 14 -116C36 -70 34 0 14 60Z',
        lt: 0.7,
      }),
      blade('M-9 64C-8 0 -10 -60 12 -112C30 -66 28 0 13 64Z', '#5a2c2c', 14),
      grip(70, 52, DARK),
      guard(66, 30, COPPER),
      knob(0, 128, 10, RED),
    ],
  ],
  [
    '#d8c6f6',
    () => [
      blade('M-8 66C44 20 46 -76 -34 -138C84 -112 96 26 14 70Z', '#f3ecc8', 46, path(circle(48, -44, 6) + circle(44, -14, 4) + circle(30, -88, 4), '#b9b08a')),
      tassel('0,126 -26,118 -44,88 -62,92', '#9a6bd0'),
      grip(72, 50, '#43296f'),
      guard(68, 24, '#b8c8e8'),
      knob(0, 127, 9, '#e0c4ff'),
    ],
  ],
  [
    '#ffe3a0',
    () => [
      blade('M-14 56V-108L0 -142L14 -108V56Z', STEEL, 0, lines('M0 -96V44', C.goldLo, 3)),
      tassel('0,120 -28,122 -48,100 -54,70', RED, 9),
      form('M-72 74Q-72 42 -55 42Q-38 42 -38 74L-33 80H-77Z', C.gold, { light: oval(-50, 56, 6, 10) }),
      knob(-55, 84, 5, COPPER),
      grip(62, 52, RED),
      guard(58, 32),
      knob(0, 120, 10),
    ],
  ],
  [
    '#9af0c0',
    () => [
      blade('M-6 62L-4 -110L0 -148L4 -110L6 62Z', '#e4f4fc'),
      tassel('0,124 22,132 40,110 58,118', '#74c69d', 9),
      grip(70, 48, '#1f5140'),
      form('M-28 52Q0 60 28 52Q24 82 0 82Q-24 82 -28 52Z', '#74c69d', { light: oval(10, 62, 12, 8) }),
      knob(0, 123, 8, '#74c69d'),
    ],
  ],
  [
    '#8ad0ff',
    () => [
      blade('M-12 58C-30 24 8 6 -12 -28C-28 -60 6 -80 -8 -108L2 -144C30 -100 2 -84 12 -50C32 -10 -4 10 14 58Z', '#8fd2ee', 2),
      each([0, 1, 2], n => knob([34, -36, 32][n], [-84, -20, 14][n], 7 - n, '#b2e4fb')),
      grip(64, 52, '#1c456f'),
      form('M-34 44Q-22 62 0 52Q22 62 34 44Q36 74 0 72Q-36 74 -34 44Z', '#4c97cf'),
      knob(0, 122, 10, '#f2f7f4'),
    ],
  ],
  ['#ffb09a', () => [twin(-24, STEEL, RED), twin(24, '#f0d590', '#2f6068'), tassel('-24,118 -12,138 12,138 24,118', RED, 8)]],
  [
    '#ffb09a',
    () => [
      shaft(-70, '#7b3b2c'),
      form('M0 -74C-30 -66 -32 -40 -36 -18L-18 -30L-10 -12L2 -30L16 -14L20 -32L34 -24C28 -50 24 -68 0 -74Z', RED, { light: oval(12, -52, 10, 16) }),
      blade('M0 -148C22 -118 22 -98 9 -76H-9C-22 -98 -22 -118 0 -148Z', STEEL),
      knob(0, -72, 11),
      each([30, 80, 134], y => form(box(-7, y, 14, 9), C.gold)),
    ],
  ],
  [
    '#c6e08a',
    () => [
      shaft(-84, WOOD),
      each([-3, -2, -1, 0, 1, 2, 3], n => blade(`M${17 * n - 6} -94Q${17 * n - 6} -122 ${19 * n} -138Q${17 * n + 6} -116 ${17 * n + 6} -94Z`, STEEL, 17 * n)),
      form('M-62 -98H62V-80H16L6 -56H-6L-16 -80H-62Z', '#5b7680', { light: box(-62, -98, 124, 6) }),
      knob(0, -84, 7),
      tassel('2,-48 22,-36 26,-8', '#8fbf5c', 9),
      grip(70, 50, '#c9a24e'),
    ],
  ],
  [
    '#ffd598',
    () => [
      form('M4 -108C36 -116 60 -84 96 -88L78 -66L88 -48L60 -40L62 -18L34 -20L4 4Z', '#ea8a3a', {
        shade: 'M4 -30Q50 -60 100 -60V10H4Z',
        over: path('M18 -70H54Q52 -48 36 -48Q20 -48 18 -70Z', C.paperHi) + lines('M30 -78q-5 -6 0 -12M42 -78q-5 -6 0 -12', C.paperHi, 2.6),
      }),
      shaft(-112, '#2d4a4a'),
      blade('M0 -150L12 -122L6 -112H-6L-12 -122Z', C.gold),
      tassel('-2,-108 -22,-94 -20,-62', RED),
      grip(50, 56, RED),
    ],
  ],
  [
    '#a9c4d4',
    () => [
      shaft(-108, '#3a4450'),
      each([-1, 1], s =>
        blade(`M${5 * s} -88H${26 * s}Q${30 * s} -112 ${56 * s} -124Q${36 * s} -76 ${56 * s} -28Q${30 * s} -40 ${26 * s} -64H${5 * s}Z`, STEEL, 38 * s),
      ),
      blade('M0 -150L11 -118L6 -100H-6L-11 -118Z', STEEL),
      form(circle(0, -76, 17), RED, { over: path(box(-11, -80, 22, 8), C.paperHi) }),
      form('M-9 122H9L0 150Z', C.gold),
      grip(30, 60, '#1c456f'),
    ],
  ],
  [
    '#ffd598',
    () => [
      form('M-6 -44H6L10 128Q0 142 -10 128Z', WOOD, { light: box(1, -50, 12, 200), over: path(circle(0, 122, 3.6), INK) }),
      form(oval(0, -84, 48, 52), COPPER, { light: oval(16, -104, 26, 24) }),
      form(oval(0, -86, 36, 40), '#f0c088', { shade: 'M-40 -130H40Q-20 -110 -24 -50H-40Z' }),
      deco(lines('M-10 -72q-10 -12 0 -22t0 -22M12 -72q-10 -12 0 -22t0 -22', C.paperHi, 4)),
      form(box(-9, -34, 18, 14), C.gold),
      tassel('2,122 26,128 42,104', RED, 9),
    ],
  ],
  [
    '#8ad0ff',
    () => [
      form(box(-4, -132, 8, 256), '#b8a458'),
      form('M0 -120Q72 -102 98 -36Q72 -50 50 -30Q24 -46 0 -28Q-24 -46 -50 -30Q-72 -50 -98 -36Q-72 -102 0 -120Z', '#4c97cf', {
        light: 'M0 -120L50 -30H100V-120Z',
        over: lines('M-66 -78Q0 -94 66 -78', C.paperHi, 9) + lines('M0 -120L-50 -30M0 -120V-28M0 -120L50 -30', INK, 1.6),
      }),
      knob(0, -126, 8),
      grip(84, 46, DARK),
      tassel('0,130 -20,138 -36,120', '#b2e4fb', 9),
    ],
  ],
  [
    '#9af0c0',
    () => [
      form('M0 62C-70 30 -84 -60 -52 -112Q-26 -146 0 -122Q26 -146 52 -112C84 -60 70 30 0 62Z', '#74c69d', {
        light: box(0, -150, 90, 220),
        over: lines(each([-80, -46, -12, 22], y => `M-64 ${y - 34}Q-24 ${y - 4} 0 ${y + 14}Q24 ${y - 4} 64 ${y - 34}`).join(''), '#1f5140', 2.2),
      }),
      form('M-5 70L0 -112L5 70Z', C.gold),
      grip(68, 54, '#1f5140'),
      guard(62, 20),
      tassel('0,124 20,136 40,118', RED),
    ],
  ],
  [
    '#ffc864',
    () => [
      form('M34 142L42 142L44 -96Q40 -142 -34 -132V-124Q32 -130 34 -94Z', WOOD),
      form(box(-30, -126, 4, 26), C.gold),
      form('M-56 -92C-84 -66 -84 -18 -54 6H-2C28 -18 28 -66 0 -92Z', '#ffb850', {
        light: oval(-26, -44, 24, 32),
        lt: 0.8,
        over: lines('M-42 -92Q-64 -44 -42 6M-14 -92Q8 -44 -14 6', C.ember, 2),
      }),
      each([-102, 4], y => form(box(-58, y, 60, 12), RED)),
      tassel('-28,16 -34,44 -24,72', RED, 14),
      grip(76, 50, RED, 38),
    ],
  ],
];

/**
 * The index is the position in DRAWINGS, 0 to 15, and nothing is looked up by name: putting a
 * weapon in the middle shifts all those after it.
 */
export function fabled(index: number): { light: string; art: string } {
  // An index outside the list gives undefined here, and taking it apart throws, so callers must
  // pass a valid one. Each entry holds a function, so a weapon's shapes are built only when it is
  // asked for, and anew each time.
  const [light, draw] = DRAWINGS[index];
  const { ink, art } = part(draw());
  // The ink lies beneath the art and is stroked 7 wide, so about 3.5 units show outside the shapes
  // as one dark outline round the whole weapon. Painted after the art, it would cover the colours.
  // The light colour is handed back and not drawn here, which leaves the glow to the caller.
  return { light, art: path(ink, INK, { stroke: INK, 'stroke-width': 7, 'stroke-linejoin': 'round' }) + art };
}
