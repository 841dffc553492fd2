// The weapons of the Night Run: bullets, warnings, the pictures of buffs, the icons of skills.
// The hero's are steel, jade and lamplight; all that hurts him is crimson and violet. Everything points to the right.
import { C } from '../../../src/rules/colours';
import { BUFF_LOOK } from '../../../src/rules/gatherbuffs';
import gatherskill from '../../tables/gatherskill';
import { at, circle, glow, linear, mix, oval, type Point, path, pts, radial, stroke } from '../draw/shape';
import { hit, shield, splash } from '../effects/strokes';
import { breathing, type Effect, type Layer, moving, type Track } from '../effects/tracks';
import { centred, pictures } from '../family';
import { lantern } from '../land/landmarks';
import { below, named, spinePath } from '../paths';
import { itemIcon } from '../things/icon';

const [STEEL, ICE, JADE, LAMP, WHITE] = ['#dbe8e4', '#8fe0f4', '#8fe8a8', '#ffc864', '#fff8e0'];
const [DANGER, HOT, VIOLET] = ['#ff3d5a', '#ffc2c8', '#b04ae0'];

/**
 * With this paint-order the stroke is laid down before the fill, which then covers its inner half.
 * A line of 5 therefore shows as 2.5 outside the shape, and thin shapes keep their full width.
 */
const inked = (d: string, fill: string, line = 5) =>
  path(d, fill, { stroke: C.line, 'stroke-width': line, 'stroke-linejoin': 'round', 'paint-order': 'stroke' });
const lined = (d: string, colour: string, width: number, opacity = 1) =>
  path(d, 'none', { stroke: colour, 'stroke-width': width, 'stroke-linejoin': 'round', opacity });
/**
 * Thirteen points on a circle around (x, 0), with angles in degrees. As y grows downwards, a
 * growing angle runs clockwise on the screen, and a negative one lies above the middle. A negative
 * x moves the centre away to the left: arc(235, -36, 36, -220) has its middle point at angle 0,
 * which is (15, 0).
 */
const arc = (r: number, from: number, to: number, x = 0): Point[] =>
  Array.from({ length: 13 }, (_, i) => {
    const a = ((from + ((to - from) * i) / 12) * Math.PI) / 180;
    return [x + Math.cos(a) * r, Math.sin(a) * r];
  });
/**
 * The copies turn about the origin, so the art must already stand at its distance from it. With n
 * = 3 they are turned by 0, 120 and 240 degrees.
 */
const around = (n: number, art: string) => Array.from({ length: n }, (_, i) => at(0, 0, art, 1, (i * 360) / n)).join('');

/** The fading trail behind a fast bullet. */
function streak(from: number, to: number, half: number, colour: string) {
  // The colour goes from clear at the left to 0.85 at the right, in step with the triangle, whose
  // tip is at `from` and whose broad end, twice `half`, is at `to`. The definition has to be
  // returned together with the path that refers to it.
  const fading = linear(
    [
      [0, colour, 0],
      [1, colour, 0.85],
    ],
    'h',
  );
  return fading.def + path(`M${from} 0L${to} ${-half}L${to} ${half}Z`, fading.url);
}

// ---- the hero's ----

/** A sword that points right, with its guard at x = 0. */
const sword = (length: number, steel = STEEL) =>
  inked(`M0 -6H${length - 13}L${length} 0L${length - 13} 6H0Z`, steel) +
  path(`M2 0H${length}L${length - 13} 6H2Z`, mix(steel, '#12283f', 0.3)) +
  inked('M-19 -3H0V3H-19Z', '#b8402f') +
  inked(`M-4 -13L4 -10V10L-4 13Z${circle(-21, 0, 4.5)}`, C.gold, 4);
/**
 * The trail begins at -length - 22, and the widths in BULLETS must leave room for it on both sides
 * of the middle: for a length of 78 it starts at -100, and the width of 204 reaches to -102. A
 * longer sword needs a wider entry there.
 */
const flyingSword = (length: number, steel: string, light: string) =>
  streak(-length - 22, 14, 13, light) + glow(length * 0.4, 0, length * 0.8, 22, light, 0.55) + at(-6, 0, sword(length, steel));
const CRESCENT = 'M-8 -50C42 -52 62 -6 44 24C32 46 4 56 -22 46C14 40 32 18 28 -8C26 -28 12 -44 -8 -50Z';
/**
 * Both shapes share the inner edge, but the outer curve of the second is flatter, so a pale
 * cutting edge remains along the outside.
 */
const crescent = () => inked(CRESCENT, '#eaf6ff') + path('M-8 -50C30 -42 48 -4 34 24C26 38 4 48 -22 46C14 40 32 18 28 -8C26 -28 12 -44 -8 -50Z', ICE);
/**
 * Each of the three arcs spans 135 degrees but they stand only 120 apart, so the end of one
 * overlaps the start of the next by 15. Widths are shares of r, so the ring can be drawn at any
 * size: at 190 for the effect, at 42 and 24 for the icon.
 */
const swordRing = (r: number) =>
  around(3, path(stroke(arc(r, 0, 135), r * 0.11, 0, 0, 0.75), ICE) + path(stroke(arc(r * 1.01, 20, 130), r * 0.05, 0, 0, 0.75), WHITE));
const flame = (colour: string, core: string) => inked('M0 -17C9 -6 12 0 10 6C8 14 -8 14 -10 6C-12 -2 -4 -4 0 -17Z', colour, 3) + path(oval(0, 5, 4.5, 6), core);
/**
 * Flames grow with the ring but never fall below 0.8. For r = 126 they are 1.05 in size; for the
 * icon's 36 the quotient would be 0.3, so 0.8 is used.
 */
const lampRing = (r: number) => lined(circle(0, 0, r), LAMP, r / 30, 0.8) + around(8, at(0, -r, flame(C.amber, WHITE), Math.max(0.8, r / 120)));

// ---- the foes' ----

const menace = (x: number, rx: number, ry = rx) => glow(x, 0, rx, ry, DANGER, 0.85);
const parasol = () =>
  inked(circle(0, 0, 40), '#7a2a6a') +
  lined(circle(0, 0, 37), DANGER, 6) +
  lined(circle(0, 0, 22), HOT, 4) +
  around(8, lined('M0 0H40', C.line, 1.6, 0.7)) +
  inked(circle(0, 0, 5), C.gold, 3);

/** The bullets by name: width, height, drawing. */
const BULLETS: Readonly<Record<string, readonly [number, number, () => string]>> = {
  sword: [160, 48, () => flyingSword(54, STEEL, LAMP)],
  longsword: [204, 48, () => flyingSword(78, '#e4f8ff', ICE)],
  goldsword: [216, 56, () => at(0, 0, flyingSword(78, '#ffe08a', C.amber), [1.05, 1.2])],
  // it circles counter-clockwise around a middle to its left
  blade: [
    140,
    220,
    () => path(stroke(arc(140, 48, 2, -140), 20, 0, 0.6, 0.9), LAMP, { opacity: 0.6 }) + glow(0, -6, 26, 50, LAMP, 0.6) + at(0, 16, sword(56), 1, -90),
  ],
  dart: [
    128,
    48,
    () =>
      streak(-62, 4, 10, JADE) +
      glow(12, 0, 32, 22, JADE, 0.6) +
      inked('M38 0L8 -12L-6 0L8 12Z', JADE) +
      path('M38 0L8 -12L10 0Z', WHITE) +
      lined(circle(-12, 0, 5), C.gold, 3),
  ],
  swallow: [
    112,
    80,
    () =>
      streak(-54, -4, 9, C.amber) +
      glow(2, 0, 36, 36, LAMP, 0.55) +
      inked('M28 0L12 -6L-14 -32L-4 -6L-28 -11L-16 0L-28 11L-4 6L-14 32L12 6Z', C.paperHi, 4) +
      path('M28 0H-16L-28 11L-4 6L-14 32L12 6Z', LAMP),
  ],
  lantern: [100, 100, () => lantern(0, -20, 42, { cord: 8, shine: 1.1 })],
  coin: [
    64,
    64,
    () => glow(0, 0, 31, 31, LAMP, 0.7) + inked(circle(0, 0, 18), '#eebb56') + lined(circle(0, 0, 14), C.goldLo, 2) + path('M-5 -5H5V5H-5Z', C.line),
  ],

  arrow: [
    140,
    44,
    () =>
      streak(-68, 10, 10, DANGER) +
      menace(24, 28, 21) +
      inked('M-34 -2.5H22V2.5H-34ZM-42 -9L-26 -2V2L-42 9L-37 0Z', HOT, 4) +
      inked('M42 0L18 -10L22 0L18 10Z', DANGER, 4),
  ],
  ruler: [
    120,
    76,
    () =>
      menace(0, 58, 37) +
      inked('M-40 -12H40V12H-40Z', '#c8304a') +
      lined('M-38 -10H38V10H-38Z', HOT, 2) +
      lined('M-26 -10v10M-13 -10v6M0 -10v10M13 -10v6M26 -10v10', HOT, 2),
  ],
  wisp: [
    124,
    76,
    () =>
      menace(12, 38) +
      path(circle(-26, 6, 10) + circle(-42, -5, 7) + circle(-54, 3, 4), VIOLET, { opacity: 0.7 }) +
      inked(circle(20, 0, 15) + circle(8, -11, 13) + circle(8, 11, 13) + circle(-5, 0, 14), VIOLET) +
      path('M14 -12L26 -4L14 -3ZM14 12L26 4L14 3Z', WHITE),
  ],
  snuffer: [
    100,
    100,
    () =>
      menace(0, 49) +
      inked('M0 -30C8 -28 14 0 26 22H-26C-14 0 -8 -28 0 -30Z', '#7a2a6a') +
      inked(`${oval(0, 22, 27, 7)}${circle(0, -32, 6)}`, DANGER, 4) +
      path(oval(0, 23, 17, 3.5), HOT),
  ],
  cinder: [84, 52, () => streak(-40, 6, 11, DANGER) + menace(8, 25) + inked(circle(8, 0, 11), DANGER, 4) + path(circle(9, 0, 5.5), WHITE)],
};

// ---- animated bullets ----

const turning = (ms: number, degrees = 360): Track => [
  [0, { r: 0 }],
  [ms, { r: degrees }],
];
/**
 * The art turns about the middle of a square box of side 2 * r, so everything in it has to stay
 * within r of the origin. The halo turns along unseen because it is round.
 */
const spinning = (ms: number, r: number, halo: string, art: string): Effect => ({
  ms,
  loop: true,
  layers: [{ art: glow(0, 0, r, r, halo, 0.7) + art, box: [2 * r, 2 * r], track: turning(ms) }],
});
/** A layer that flares up. It reaches its full size almost at once, because the bullet hits at once. */
const flaring = (ms: number, r: number, art: string, turn = 0): Layer => ({
  art,
  box: [2 * r, 2 * r],
  track: [
    [0, { s: 0.5 }],
    [ms / 4, { s: 0.96, r: turn * 0.6 }, 'out'],
    [ms * 0.55, { s: 1, r: turn * 0.85 }],
    [ms, { s: 1.05, r: turn, a: 0 }],
  ],
});
/**
 * Only the rim shows: clear up to 0.55 of the radius, strongest at 0.94, clear again at the edge.
 * Radius 134 therefore shines most at about 126, which is the radius of the ring of flames in
 * `ward`.
 */
function halo(r: number, colour: string, strength: number) {
  const rim = radial([
    [0.55, colour, 0],
    [0.94, colour, strength],
    [1, colour, 0],
  ]);
  return rim.def + path(circle(0, 0, r), rim.url);
}

/**
 * Each entry is a function, so an effect is built only when its move is asked for. The keys become
 * part of the public names: `ring` is found as eft_arms_ring.
 */
const FIGURES: Readonly<Record<string, () => Effect>> = {
  crescent: () => spinning(400, 68, ICE, crescent()),
  parasol: () => spinning(900, 60, DANGER, parasol()),
  // The turn of 110 is spread unevenly: 66 degrees are done after the first 105 ms, 93.5 after 231
  // ms, and the rest while the ring fades.
  ring: () => ({ ms: 420, layers: [flaring(420, 215, halo(205, ICE, 0.35) + swordRing(190), 110)] }),
  // The sword is turned by 90 to point down, so its box is that of the long sword with width and
  // height exchanged. It drops from y -240 to -52 in 100 ms, while the splash below is already
  // flaring, then stands until 340 ms and fades with it.
  rain: () => ({
    ms: 480,
    layers: [
      flaring(480, 72, halo(64, ICE, 0.6) + splash(0, 0, 56, WHITE, 3, 10)),
      {
        art: at(0, 0, flyingSword(78, '#e4f8ff', ICE), 1, 90),
        box: [48, 204],
        track: [
          [0, { y: -240, s: [1, 1.5] }],
          [100, { y: -52 }],
          [340, { y: -50 }],
          [480, { y: -50, a: 0 }],
        ],
      },
    ],
  }),
  burst: () => ({ ms: 400, layers: [flaring(400, 140, glow(0, 0, 130, 130, C.amber, 0.8) + hit(0, 0, 92, C.amber), 14)] }),
  // Eight flames stand 45 degrees apart, so a turn of 45 brings each to the place of the next, and
  // the loop closes without a jump. With another number of flames the angle must become 360
  // divided by that number.
  ward: () => ({
    ms: 1000,
    loop: true,
    layers: [
      { art: halo(134, C.amber, 0.45), box: [270, 270], track: breathing(1000, { a: 0.6 }, { a: 1 }) },
      { art: lampRing(126), box: [300, 300], track: turning(1000, 45) },
    ],
  }),
  blot: () => ({
    ms: 400,
    layers: [
      flaring(400, 104, halo(88, DANGER, 0.8) + splash(0, 0, 84, VIOLET, 5, 22) + path(circle(0, 0, 40), '#2a1038') + splash(0, 0, 64, '#2a1038', 9, 26)),
    ],
  }),
  // the oar's wake, through the sector of its warning
  sweep: () => ({
    ms: 360,
    layers: [
      {
        art:
          path(stroke(arc(235, -36, 36, -220), 84, 0, 0, 0.6), DANGER, { opacity: 0.85 }) +
          path(stroke(arc(252, -32, 35, -220), 26, 0, 0, 0.65) + stroke(arc(150, -30, 30, -220), 14, 0, 0, 0.7), HOT),
        box: [260, 380],
        track: [
          [0, { x: 205, y: -80, r: -21, a: 0.7 }],
          [100, { x: 220 }],
          [200, { x: 216, y: 40, r: 10 }],
          [360, { x: 214, y: 50, r: 13, a: 0 }],
        ],
      },
    ],
  }),
};

// ---- warnings ----

const SECTOR = 'M-96 0L39 -135A191 191 0 0 1 39 135Z';
/**
 * Width, height and outline. The sector is a quarter circle with its tip at (-96, 0) and radius
 * 191: the corners lie 135 across and 135 up or down from the tip, so it opens 45 degrees to each
 * side. Its arc reaches x 95, within the half width of 100.
 */
const SHAPES: Readonly<Record<string, readonly [number, number, string]>> = {
  box: [48, 32, 'M-21 -13H21V13H-21Z'],
  circle: [170, 170, circle(0, 0, 81)],
  sector: [200, 280, SECTOR],
};
/**
 * The line and the fill of a shape have the same size and outline, so the fill matches the line
 * when laid over it. Any part other than 'fill' gives the line.
 */
function warning(shape: string, part: string) {
  const [w, h, d] = SHAPES[shape];
  const art = part === 'fill' ? path(d, DANGER, { opacity: 0.5 }) : path(d, '#c00018', { opacity: 0.28 }) + lined(d, DANGER, 5.5) + lined(d, HOT, 2);
  // Only the box has a border. Its outline lies 3 from the edge and is 5.5 wide, so it ends at
  // 5.75, inside the border of 8.
  return centred('nightarms', w, h, art, shape === 'box' ? { border: [8, 8, 8, 8] } : {});
}

// ---- buffs: around a figure that is 110 high ----

const WORN: Readonly<Record<number, () => string>> = {
  // The keys come from BUFF_LOOK, and the paths at the end are made from the same values. A look
  // added there needs a drawing here, since the buff pattern calls the entry without asking
  // whether it exists.
  [BUFF_LOOK.shield]: () => shield(0, 0, 72),
  // The strokes are drawn for the right side only; a width scale of -1 mirrors them to the left.
  [BUFF_LOOK.haste]: () =>
    [1, -1]
      .map(side =>
        at(0, 0, path(stroke(pts('30,58 52,50 74,28'), 9) + stroke(pts('34,44 52,34 66,12'), 7) + stroke(pts('24,68 52,66 76,52'), 6), JADE), [side, 1]),
      )
      .join(''),
  // Each page is turned back by its own angle before it is carried round, so all four end with the
  // same tilt of 10: for 150 that is -140 + 150.
  [BUFF_LOOK.book]: () =>
    halo(76, LAMP, 0.4) +
    [-150, -30, 30, 150]
      .map(a => at(0, 0, at(66, 0, inked('M-7 -10H7V10H-7Z', C.paperHi, 3) + lined('M-2 -6V6M3 -6V2', C.ember, 1.8), 1, -a + 10), 1, a))
      .join(''),
  // The dark arc is 5 wider and runs 3 degrees further at both ends, which leaves an outline
  // around the gold one.
  [BUFF_LOOK.guard]: () => path(stroke(arc(70, -58, 58, -8), 15, 0, 0, 0.5), C.line) + path(stroke(arc(70, -55, 55, -8), 10, 0, 0, 0.5), C.goldHi),
  [BUFF_LOOK.rage]: () => halo(70, DANGER, 0.3) + at(40, -52, around(4, inked(stroke(pts('3,-12 4,-4 12,-3'), 4.5, 0.7, 0.7), DANGER, 2)), 1, 15),
  // Squeezed to 0.42 of its height and moved down to y 52, the splash lies like a puddle at the
  // feet.
  [BUFF_LOOK.ink]: () => at(0, 52, splash(0, 0, 56, VIOLET, 4, 22) + splash(0, 0, 40, '#2a1038', 7, 20), [1, 0.42]),
};

// ---- icons: a skill shows its bullet ----

const aslant = (art: string, scale = 1) => at(0, 0, art, scale, -45);
/**
 * Icons call the drawing function of a bullet, its third entry, or the same parts, so a change to
 * a bullet shows in its icon too.
 */
const ICONS: Readonly<Record<string, () => string>> = {
  sword: () => aslant(at(-16, 0, sword(58)), 1.25),
  swords: () => aslant(at(-22, -15, sword(54)) + at(-8, 15, sword(54)), 1.05),
  longsword: () => aslant(at(-28, 0, sword(82, ICE)), 1.1),
  // The three swords share one hilt point at (-24, 24). The middle one, at -45, comes last in
  // order to lie on top.
  goldsword: () => [-75, -15, -45].map(r => at(-24, 24, sword(78, '#ffe08a'), 0.88, r)).join(''),
  blade: () => lined(circle(0, 0, 33), LAMP, 4) + around(3, at(33, 12, sword(46), 0.75, -90)),
  crescent: () => at(-12, 0, crescent(), 0.88),
  dart: () => aslant(BULLETS.dart[2](), 1.15),
  ring: () => swordRing(42) + swordRing(24),
  // The swords point down. The middle one hangs 16 lower than the two beside it, -8 against -24.
  rain: () => [-28, 0, 28].map(x => at(x, x ? -24 : -8, sword(62, ICE), 0.8, 90)).join(''),
  swallow: () => aslant(BULLETS.swallow[2](), 1.25),
  lantern: () => lantern(0, -28, 54, { cord: 14, shine: 0.9 }),
  coin: () => at(-16, 14, BULLETS.coin[2](), 1.2) + at(16, -14, BULLETS.coin[2](), 1.2),
  ward: () => lampRing(36) + at(0, 0, flame(C.amber, WHITE), 1.3),
  step: () => itemIcon('wingfoot', 'jade', 84),
  jacket: () => itemIcon('kimono', 'cloth', 84),
  eye: () => itemIcon('beast-eye', 'gold', 84),
};

/**
 * The pattern for bullets also matches the names of warnings and buffs, but BULLETS has no such
 * keys, so it gives undefined for them, as it does for an unknown name. The icons follow the same
 * rule. `warning` takes its two arguments straight from the two groups of its pattern.
 */
export default pictures({
  draws: [
    [/^ui\/gather\/arms\/warn_(box|circle|sector)_(line|fill)$/, warning],
    [/^ui\/gather\/arms\/buff_(\d)$/, id => centred('nightarms', 160, 160, WORN[Number(id)]())],
    [/^ui\/gather\/arms\/(\w+)$/, name => BULLETS[name] && centred('nightarms', BULLETS[name][0], BULLETS[name][1], BULLETS[name][2]())],
    [/^icon\/skill\/night_(\w+)$/, name => ICONS[name] && centred('nightskills', 112, 112, glow(0, 0, 54, 54, LAMP, 0.35) + ICONS[name]())],
  ],
  moves: Object.fromEntries(Object.entries(FIGURES).map(([name, effect]) => [`eft_arms_${name}`, () => moving(effect())])),
  paths: [
    ...Object.values(BUFF_LOOK).map(id => `ui/gather/arms/buff_${id}`),
    ...named(gatherskill, ['icon'], below('icon/skill')),
    ...named(gatherskill, ['hurt'], spinePath),
  ],
});
