// The Homestead: its terraces, its nine buildings, and the light around what they yield.
import { C } from '../../../src/rules/colours';
import { HOMESTEAD } from '../../world/homestead';
import { range } from '../../world/words';
import { roundLine } from '../draw/pen';
import { at, box, circle, glow, oval, path, pts, stroke } from '../draw/shape';
import { breathing, moving, orbit } from '../effects/tracks';
import { centred, pictures } from '../family';
import { building, crate, house, legs, part, roof, wall } from '../land/buildings';
import { lantern } from '../land/landmarks';
import { farmland } from '../land/maps';
import { painting } from '../land/scenery';
import { numbered } from '../paths';

/**
 * Draws the buildings of the Homestead, the land they stand on and two moving lights. Small
 * helpers for plants, doves and stone blocks return SVG text, and the entries of DRAWINGS put them
 * together with ready-made buildings. An entry stands with its foot at (0, 0) and rises into
 * negative y; the export then sets it on a shadow near the lower edge of its picture. The place of
 * an entry in the list is its number in the path, less one.
 */
const [STRAW, WATER, ROCK, LEAF, BARK] = ['#d9b45a', '#6fb4b0', '#8a9a98', '#5f9a58', '#7a4a30'];
/**
 * The same line is drawn twice, first dark and 7 wide, then coloured and 3.4 wide, which leaves an
 * outline of 1.8 on either side.
 */
const stalk = (d: string, colour: string) => roundLine(d, C.line, 7) + roundLine(d, colour, 3.4);
/**
 * Three blades start from the same foot at (x, y); the curves are relative, so the tuft moves as a
 * whole.
 */
const rice = (x: number, y: number) => stalk(`M${x} ${y}q-2 -16 -11 -20M${x} ${y}q0 -22 4 -30M${x} ${y}q4 -14 13 -17`, '#f0cf6a');
/**
 * The stem ends at (x + lean, y - h), where the brown head sits, and a blade half as high bends
 * twice as far to the other side. With -72, -22, 78, -8 the head is at (-80, -100).
 */
const rush = (x: number, y: number, h: number, lean: number) =>
  stalk(`M${x} ${y}q0 ${-h / 2} ${lean} ${-h}M${x} ${y}q${-lean} ${-h / 3} ${-2 * lean} ${-h / 2}`, '#8fbf5c') +
  part(oval(x + lean, y - h, 5, 14), '#a8683c', '', 2);
/**
 * A facing of -1 mirrors the bird about its own x, eye included, so x stays the point it is placed
 * by.
 */
const dove = (x: number, y: number, facing = 1) =>
  at(x, y, part('M-20 -12L-8 -10C0 -12 2 -24 10 -23C14 -23 16 -20 21 -18L15 -15C16 2 -8 6 -20 -12Z', '#f4f0e2', path(circle(11, -19, 1.5), C.line), 2), [
    facing,
    1,
  ]);
/**
 * x is the middle of the foot and y the ground. The bush is 40 wide there and about 24 high, as
 * the curve reaches three quarters of the way to its handles.
 */
const bush = (x: number, y: number) =>
  part(
    `M${x - 20} ${y}C${x - 26} ${y - 32} ${x + 26} ${y - 32} ${x + 20} ${y}Z`,
    LEAF,
    roundLine(`M${x - 6} ${y - 12}l-3 -5M${x + 7} ${y - 13}l3 -5`, '#c8e890', 4),
    2.4,
  );
/**
 * Here x is the left edge, not the middle, and y the lower one. Blocks at -78 and -38 thus stand
 * side by side with a gap of 4.
 */
const block = (x: number, y: number) => part(box(x, y - 22, 36, 22), '#c2ccc4', '', 2.6);

/** The buildings in the order of HOMESTEAD, each with the middle of its foot at (0, 0). */
const DRAWINGS: readonly (() => string)[] = [
  // a paddy before a thatched hut
  () =>
    at(22, -42, building('farm'), 0.82) +
    part('M-108 0L-84 -44H90L108 0Z', '#7f9a52', path('M-96 -6L-78 -37H84L97 -6Z', WATER)) +
    range(5, 0)
      .map(i => rice(-64 + 33 * i, -26))
      .join('') +
    range(6, 0)
      .map(i => rice(-80 + 33 * i, -8))
      .join(''),
  // a rock cut in steps, and a hoist
  () =>
    part(
      'M-104 0L-96 -70L-72 -122L-24 -134L-10 -96H18V-62H46V-30H70V0Z',
      ROCK,
      roundLine('M-60 -96H-10M-76 -62H18M-50 -30H46M-40 -96V-62M-12 -62V-30M20 -30V0', '#4a5c60', 3),
    ) +
    legs(pts('96,90'), 0, -140, 9) +
    part('M104 -128L34 -156L31 -148L101 -120Z', '#b67a44', '', 2.4) +
    roundLine('M44 -148V-112', C.line, 3) +
    block(26, -92) +
    block(-78, 2) +
    block(-38, 2) +
    block(-58, -22),
  // rushes in a pond, and a sheaf of them
  () =>
    part(oval(0, -20, 104, 24), WATER, roundLine('M-60 -12h36M14 -8h40', '#d6ece2', 3)) +
    pts('-72,-22,78,-8 -48,-32,104,6 -24,-20,88,-6 0,-34,112,7 22,-22,76,9')
      .map(([x, y, h, lean]) => rush(x, y, h, lean))
      .join('') +
    part('M52 0L66 -44L54 -86H96L84 -44L100 0Z', STRAW, roundLine('M68 0L72 -44L66 -86M84 0L78 -44L84 -86', '#9a7434', 2.4), 3) +
    part(box(63, -50, 24, 9), C.red, '', 2),
  // a loft on stilts
  () =>
    legs(pts('-44,-30 44,30'), 0, -58, 10) +
    roundLine('M-38 -12L32 -50M38 -12L-32 -50', BARK, 5) +
    part(box(-46, -116, 92, 54), '#e6d3a6', [-27, 0, 27].map(x => path(`M${x - 9} -70v-16a9 9 0 0 1 18 0v16Z`, '#3a1f1e')).join('')) +
    part(box(-84, -64, 168, 8), '#b67a44', '', 2.6) +
    roof(132, -116, 32, '#7a4a35') +
    dove(-68, -66, -1) +
    dove(68, -66) +
    dove(76, 0, -1),
  // sheets dry beside the shed
  () =>
    at(-34, 0, house(132, 1, { roof: '#5f7a4a', h: 66, top: 46 })) +
    legs(pts('100,100'), 0, -92, 7) +
    [-82, -44].map(y => roundLine(`M20 ${y}H100`, C.line, 3) + [34, 68].map(x => part(box(x, y - 2, 24, 30), C.paperHi, '', 2)).join('')).join(''),
  // an old tree, hung with red wishes
  () =>
    part(oval(0, -6, 62, 10), ROCK, '', 3) +
    part('M-30 -6C-8 -24 -14 -54 -40 -84H40C14 -54 10 -24 32 -6Z', BARK) +
    pts('-54,-98,44,28 54,-100,44,28 0,-128,58,34')
      .map(([x, y, rx, ry]) => part(oval(x, y, rx, ry), '#e0a84a', roundLine(`M${x - 16} ${y - 8}q8 -8 16 0q8 -8 16 0`, C.goldHi, 3)))
      .join('') +
    pts('-82,-82 -56,-74 -16,-100 22,-102 48,-76')
      .map(([x, y]) => part(`M${x - 4} ${y}h8l2 34l-6 -5l-6 5Z`, '#d9452f', '', 1.6))
      .join('') +
    lantern(80, -66, 13, { cord: 10 }),
  // rows of bushes on a knoll
  () =>
    at(0, -76, building('pavilion'), 0.5) +
    part('M-108 0C-90 -104 90 -104 108 0Z', '#9a8a58') +
    pts('-42,-54 0,-56 42,-54 -64,-28 -22,-28 22,-28 64,-28 -84,0 -42,0 0,0 42,0 84,0')
      .map(([x, y]) => bush(x, y))
      .join(''),
  () =>
    at(-8, 0, building('forge'), 0.76) +
    crate(82, 0, 32) +
    path(stroke(pts('-96,0 -82,-56'), 7, 1, 1), BARK, { stroke: C.line, 'stroke-width': 2 }) +
    part('M-106 -54Q-82 -74 -58 -44Q-82 -58 -106 -54Z', '#c2ccc4', '', 2.4),
  // a study, with books piled at its door
  () =>
    wall(124, 0, 80, { n: 3, door: true, c: '#d9dcc0' }) +
    roof(186, -80, 52, '#3d5a8a') +
    [-84, 84]
      .map(x =>
        ['#3f86b8', '#c9452f', '#5f8a6a']
          .map((cover, i) => part(box(x - 19 + (i % 2) * 5, -13 - 14 * i, 36, 12), cover, path(box(x - 12, -9 - 14 * i, 36, 4), C.paperHi), 2))
          .join(''),
      )
      .join(''),
];

const spark = () => glow(0, 0, 9, 9, C.goldHi, 0.9) + path(circle(0, 0, 2.5), '#fff6d8');
/**
 * The length of 3600 is given to moving and to orbit alike; keep the two equal, so that the
 * sparks' way and the loop end together.
 */
const working = () => moving({ ms: 3600, loop: true, layers: orbit(spark(), [20, 20], 3, 42, 42, 3600) });
/**
 * The glow is 168 across and fits its box of 172 with 2 to spare on each side. As above, the loop
 * and the breathing share one length, here 1600.
 */
const ripe = () =>
  moving({
    ms: 1600,
    loop: true,
    layers: [{ art: glow(0, 0, 84, 84, '#ffd060', 0.95), box: [172, 172], track: breathing(1600, { a: 0.6, s: 0.85 }, { a: 1 }), light: true }],
  });

/**
 * The paths are counted by HOMESTEAD.length but drawn from DRAWINGS, so both lists need the same
 * length and order. The pattern takes a single digit, which allows for nine buildings at most. The
 * foot is set at y 86, and the picture ends at 95, which leaves room for the shadow.
 */
export default pictures({
  draws: [
    [/^ui\/territory\/land$/, () => painting('ui/territory/land', farmland())],
    [
      /^ui\/territory\/building_(\d)$/,
      n => centred('homestead', 230, 190, at(0, 86, path(oval(0, 0, 112, 9), C.line, { opacity: 0.3 }) + DRAWINGS[Number(n) - 1]())),
    ],
  ],
  moves: { qy_glow: working, eft_ui_ronglian: ripe },
  paths: numbered('ui/territory/building_', 1, HOMESTEAD.length),
});
