// The Night Run's field: ground, light and darkness, pickups, and hit effects.
import { C } from '../../../src/rules/colours';
import { edged } from '../draw/pen';
import { at, circle, curve, el, glow, group, mix, oval, path, pts, radial, rng, stroke } from '../draw/shape';
import { hit, shadow, slash, splash } from '../effects/strokes';
import { breathing, type Effect, moving } from '../effects/tracks';
import { centred, pictures, piece } from '../family';
import { hero } from '../figures/hero';
import { personOf } from '../figures/people';
import { stoneLamp } from '../land/landmarks';
import { rocks } from '../land/plants';
import { HOUR } from '../land/scenery';
import { below, numbered, spinePath } from '../paths';
import { inColour, itemIcon, MATERIAL } from '../things/icon';
import type { Picture } from '../types';

// ---- the ground ----

const TILE = 512;
const MEADOW = '#2a5a5c';
const DARK = '#04101a';
const { night } = HOUR;

/**
 * Five blades fan out from one foot at (x, y). Their shapes are written in units of s, so s is
 * close to the height of the tuft: the middle tip is 1.1 * s above the foot.
 */
const tuft = (x: number, y: number, s: number) =>
  [-2, -1, 0, 1, 2]
    .map(k => {
      // k bends a blade sideways and makes the outer ones shorter. With s = 10, blade 2 starts 2
      // right of the foot and ends 12 right and 7 up, while blade 0 goes straight up by 11.
      const blade = pts(`${k * 0.2},0 ${k * 0.3},-0.6 ${k * 0.6},${Math.abs(k) * 0.2 - 1.1}`).map(([u, v]) => [x + u * s, y + v * s]);
      return path(stroke(blade, s * 0.2, 0.8, 0, 0.1), k > 0 ? '#6fa088' : '#3f7a6c');
    })
    .join('');
/**
 * The darker oval lies 3 lower and is a little deeper, so that a rim of it shows below the slab
 * and gives it thickness.
 */
const slab = (x: number, y: number, w: number) => path(oval(x, y + 3, w, w * 0.42), '#1d4046') + path(oval(x, y, w, w * 0.4), '#46736f');
/**
 * The two ovals are written with x and y added, but the ripples are drawn around (0, 0) and moved
 * by their transform. A change of position has to reach both.
 */
const puddle = (x: number, y: number) =>
  path(oval(x, y, 74, 24) + oval(x + 44, y + 14, 46, 16), '#1f4752') +
  path(stroke(pts('-40,-4 -6,-7 26,-4'), 4, 0, 0) + stroke(pts('10,10 40,9 66,13'), 3, 0, 0), C.haze, { opacity: 0.45, transform: `translate(${x} ${y})` });

/** The landmark of each ground tile. All are dim and flat, so that none looks like a foe or a pickup. */
const LANDMARKS: readonly (() => string)[] = [
  () => '',
  () => rocks(340, 210, 40, night, 4),
  () => shadow(150, 392, 34) + stoneLamp(150, 390, 44, night),
  () => [0, 1, 2, 3, 4].map(i => slab(110 + i * 68, 330 - i * 34 + (i % 2) * 18, 24 + (i % 3) * 4)).join(''),
  () => puddle(270, 150) + tuft(190, 150, 26),
  () => rocks(130, 140, 30, night, 6) + [0, 1, 2].map(i => tuft(350 + i * 26, 400 + (i % 2) * 14, 28)).join(''),
];

/** A seamless ground tile: strokes that cross an edge are the same on all tiles and wrap around, so any two fit together. */
function ground(n: number): Picture {
  // Each stroke takes its numbers from random in a fixed order, so the same generator in the same
  // state gives the same strokes. One more call anywhere in here changes all that follow.
  const strokes = (count: number, random: () => number, spot: (length: number) => readonly [number, number]) =>
    Array.from({ length: count }, () => {
      // This is half the width of a stroke, from 30 to 90. It is drawn before the position so that
      // spot can use it to keep a stroke off an edge or to lay it across one.
      const length = 30 + random() * 60;
      const [x, y] = spot(length);
      // The middle point is raised by 3 and the two ends sink by up to 8, which makes a flat arch
      // from x - length to x + length.
      const line = [-1, 0, 1].map(k => [x + k * length, y + (k ? random() * 8 : -3)]);
      return path(stroke(line, 8 + random() * 12, 0, 0), random() < 0.5 ? '#356b68' : '#23494e', { opacity: 0.6 });
    }).join('');
  // Seed 1 is shared by the tiles, and a tile's own seeds start at 2, so no tile repeats the
  // shared sequence. What has to match at the edges must draw from same, the rest from own.
  const [same, own] = [rng(1), rng(n + 1)];
  // Gives a place at least edge away from both sides. For a grass stroke with length 90 the middle
  // lies between 90 and 422, so its line runs at most from 0 to 512.
  const inside = (edge: number) => edge + own() * (TILE - 2 * edge);
  // The middle is at most 30 from the left edge and the half width is at least 30, so these
  // strokes reach that edge or cross it. The y stays between 20 and 492, away from top and bottom.
  const across = strokes(5, same, () => [same() * 60 - 30, 20 + same() * (TILE - 40)]);
  // Grass comes before the tufts in the use of own. Changing the count of strokes here also moves
  // the tufts of the tile.
  const grass = strokes(16, own, length => [inside(length), inside(16)]);
  const tufts = Array.from({ length: 3 }, () => tuft(inside(30), inside(36), 15 + own() * 10)).join('');
  // The second copy of across, one tile to the right, fills the right edge: a stroke from -40 to
  // 60 shows its last 60 on the left, and its copy from 472 shows the first 40 on the right. Tiles
  // count from 1, landmarks from 0.
  const inner = el('rect', { width: TILE, height: TILE, fill: MEADOW }) + across + at(TILE, 0, across) + grass + tufts + LANDMARKS[n - 1]();
  // not opaque: the gaps between the tiles on their sheet would be black, and show as seams
  return piece('nightground', TILE, TILE, inner, { scale: 1.25 });
}

/**
 * The third number of a stop is its opacity. The middle of the screen stays clear, halfway out it
 * is still at from, and towards the corners it rises to 0.72.
 */
function edges(colour: string, from: number): Picture {
  const stops = radial(
    [
      [0, colour, 0],
      [0.5, colour, from],
      [1, colour, 0.72],
    ],
    0.5,
    0.5,
    0.68,
  );
  // The rectangle refers to the gradient by its url, so the definition has to be put into the same
  // art.
  return piece('nightrun', 180, 320, stops.def + el('rect', { width: 180, height: 320, fill: stops.url }));
}

// ---- marks and signs ----

const small = (w: number, h: number, inner: string) => centred('nightrun', w, h, inner);

/** A drop of ink that has burst. */
function blot(r: number, colour: string, seed: number) {
  // The seed fixes the shape, so a mark looks the same whenever it is drawn again.
  const random = rng(seed);
  // Twelve points, 30 degrees apart, take turns between a fixed dent and a random spike. With r =
  // 26 the dents are at 7.8 and the spikes between 10.4 and 16.9.
  const edge = Array.from({ length: 12 }, (_, i) => {
    const reach = r * (i % 2 ? 0.3 : 0.4 + 0.25 * random());
    return [Math.cos((i * Math.PI) / 6) * reach, Math.sin((i * Math.PI) / 6) * reach];
  });
  // The splash gets the same centre, radius, colour and seed, so that its drops belong to the blot
  // in the middle.
  return path(curve(edge), colour) + splash(0, 0, r, colour, seed, 12);
}
/** A post of the fence; its foot is the lower edge. */
const post = () =>
  small(
    44,
    96,
    edged('M-13 45V-26L0 -45L13 -26V45Z', MATERIAL.wood) +
      path('M-11.5 43.5V-25.5L-3 -38V43.5Z', mix(MATERIAL.wood, C.ink, 0.4)) +
      edged('M-16 -8H16V0H-16Z', C.paperLo, 2) +
      edged('M-16 18H16V26H-16Z', C.paperLo, 2),
  );
/** The ring under the hero, with an arrow for his direction. */
const ring = () =>
  small(200, 200, path(circle(0, 0, 60), C.amber, { 'fill-opacity': 0.18, stroke: '#ffc98a', 'stroke-width': 7 }) + path('M70 -24L98 0L70 24L77 0Z', C.goldHi));

// ---- what the hero picks up ----

const ember = (size: number, colour: string) =>
  glow(0, 0, 30 * size, 30 * size, '#ffd27a', 0.9) + edged(oval(0, 0, 8 * size, 10 * size), colour) + path(oval(0, 0, 4.5 * size, 6.5 * size), C.goldHi);
/**
 * The light is painted first and the icon on top of it; the other order would wash the icon out.
 */
const find = (icon: string, light: string) => glow(0, 0, 46, 46, light, 0.85) + icon;
/**
 * Returns a function and not the art itself, so that it fits into PICKUPS beside the arrow
 * functions there.
 */
const food = (name: string, size: number) => () => find(inColour(name, '#e09a4a', size), '#b8f0a0');

/**
 * The keys are the last part of the picture paths. They serve twice, to find the drawing and to
 * list the paths, so a new entry here needs no change further down.
 */
const PICKUPS: Readonly<Record<string, () => string>> = {
  // The five embers grow from 0.9 to 1.55 and differ in the colour of their rim; the core is the
  // same gold in each.
  fightitem_jingyan01: () => ember(0.9, '#e5573a'),
  fightitem_jingyan02: () => ember(1.15, '#f0a24a'),
  fightitem_jingyan03: () => ember(1.4, '#6cb6dc'),
  fightitem_jingyan04: () => ember(1.5, MATERIAL.jade),
  fightitem_jingyan05: () => ember(1.55, MATERIAL.violet),
  fightitem_kaoji: food('roast-chicken', 58),
  fightitem_kaoji01: food('chicken-leg', 48),
  fightitem_kaoji02: food('dumpling-bao', 52),
  fightitem_kaoji03: food('noodles', 56),
  fightitem_qiandai: () => find(itemIcon('swap-bag', 'gold', 54), C.goldHi),
  fightitem_tianshu: () => find(itemIcon('spell-book', 'violet', 60), '#e0c8ff'),
  fightitem_zhadan: () => find(itemIcon('firework-rocket', 'blood', 56), C.amber),
  fightitem_zijinhulu: () => find(itemIcon('drink-me', 'violet', 56), C.goldHi),
  fightitem_haste: () => find(itemIcon('wingfoot', 'jade', 56), '#b8f0d8'),
  fightitem_shield: () => find(itemIcon('round-shield', 'water', 54), '#b8e8f8'),
};

// ---- the door in the list of mini-games ----

/** The Night Run's poster: the hero in his lamplight, and foes coming out of the dark. */
function poster(): Picture {
  const [w, h] = [692, 368];
  // Figures to the right of x = 360 are mirrored, so the two sides of the picture face opposite
  // ways. The id must belong to a known person, or reading the look throws.
  const runner = (id: number, x: number, y: number, size: number, pose = 'run') =>
    shadow(x, y, 60 * size) + at(x, y, hero(personOf(String(id))!.look, pose, { flip: x > 360, line: 6, flow: 0.9 }), size);
  // The trail and the sword are turned together, so the slash stays in the same place against the
  // blade at any angle.
  const sword = (x: number, y: number, turn: number) => at(x, y, slash(-24, 10, 52, 0, '#ffd27a') + itemIcon('broadsword', 'steel', 54), 1, turn);
  const embers = pts('250,270 440,296 470,200 210,170').map(([x, y]) => at(x, y, ember(1, '#e5573a')));
  const field =
    el('rect', { width: w, height: h, fill: mix(MEADOW, DARK, 0.35) }) +
    glow(340, 190, 380, 250, '#ffdf9a', 0.6) +
    pts('60,300 170,330 520,330 420,70 660,290')
      .map(([x, y]) => tuft(x, y, 24))
      .join('') +
    stoneLamp(50, 130, 46, night);
  // Foes further back are smaller, except the big one on the right, who stands still and waits
  // while the others run.
  const foes =
    runner(10101, 160, 140, 0.42) +
    runner(10117, 80, 240, 0.5) +
    runner(10135, 590, 235, 0.8, 'wait') +
    runner(10103, 500, 300, 0.45) +
    runner(10101, 160, 300, 0.5);
  // Later art covers earlier art: embers lie on the field, foes run over them, and the hero and
  // his swords come last so that nothing hides them.
  return piece('nightposter', w, h, field + embers.join('') + foes + runner(10001, 340, 262, 0.78) + sword(470, 130, 20) + sword(226, 110, 200));
}

// ---- effects: small and short, for dozens are seen at once ----

const flash = (art: string, size: number, turn = 0): Effect => ({
  ms: 260,
  events: [],
  layers: [
    {
      art,
      box: [size, size],
      track: [
        [0, { s: 0.5 }],
        [100, { s: 1, r: turn / 2 }, 'out'],
        [260, { s: 1.15, r: turn, a: 0 }],
      ],
    },
  ],
});
/**
 * The same 1200 is given to the effect and to its breathing, so that one breath fills one round of
 * the loop. Change both together.
 */
const beckoning = (): Effect => ({
  ms: 1200,
  loop: true,
  events: [],
  layers: [{ art: glow(0, 0, 70, 70, '#ffd27a', 0.9), box: [144, 144], light: true, track: breathing(1200, { s: 0.7, a: 0.5 }, { s: 1 }) }],
});

/**
 * The number of ground paths follows LANDMARKS, but the pattern for them stops at 6, so a seventh
 * landmark needs a wider pattern too. An item name that is not in PICKUPS gives undefined.
 */
export default pictures({
  draws: [
    [/^ui\/gather\/ground\/([1-6])$/, n => ground(Number(n))],
    [/^ui\/gecao\/gecao_002$/, poster],
    [/^ui\/gather\/dark$/, () => edges(DARK, 0.06)],
    [/^ui\/gather\/hurt$/, () => edges(C.red, 0)],
    [/^ui\/gather\/light$/, () => centred('nightlight', 900, 900, glow(0, 0, 450, 420, '#ffdf9a', 0.46), { scale: 0.5 })],
    [/^ui\/gather\/shadow$/, () => small(100, 30, shadow(0, 0, 46))],
    [/^ui\/gather\/mark\/([1-3])$/, n => small(72, 72, group(blot(26, C.ink, Number(n)), { opacity: 0.45 }))],
    [/^ui\/gather\/post$/, post],
    [/^ui\/gather\/ring$/, ring],
    [/^ui\/gather\/pointer$/, () => small(56, 60, edged('M0 -26L23 24L0 12L-23 24Z', C.goldHi, 4))],
    [/^ui\/gather\/item\/item\/(\w+)$/, name => (name in PICKUPS ? small(96, 96, PICKUPS[name]()) : undefined)],
  ],
  moves: {
    // The slash turns by 20 degrees while it grows and by 40 until it is gone. The part of the key
    // after eft_night_ has to be in the list of names under paths as well.
    eft_night_cut: () => moving(flash(slash(0, 0, 38, -30, '#bfe8f0'), 130, 40)),
    eft_night_spark: () => moving(flash(hit(0, 0, 28, '#ffb04a', 4), 120)),
    // With the fixed seed 3 every burst of ink has the same shape.
    eft_night_ink: () => moving(flash(blot(44, MATERIAL.violet, 3), 130)),
    // Unlike the three flashes, this one loops and goes on until it is stopped.
    eft_night_glow: () => moving(beckoning()),
  },
  paths: [
    ...numbered('ui/gather/ground/', 1, LANDMARKS.length),
    ...numbered('ui/gather/mark/', 1, 3),
    ...Object.keys(PICKUPS).map(below('ui/gather/item/item')),
    ...['cut', 'spark', 'ink', 'glow'].map(name => spinePath(`eft_night_${name}`)),
  ],
});
