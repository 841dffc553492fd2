// Effects that move: blows, gains, glows, states. Each is a few brush pieces with a track of its own; heroes.ts has those with bodies.
import type { Clip, Ease, Figure, Pose, Turn } from '../../src/engine/rig';
import { sample } from '../../src/engine/rig';
import { C, CAMPS, QUALITIES } from '../../src/rules/colours';
import { aura, heal, hit, pierce, rays, shield, slash, splash } from './effects';
import { sheet } from './figure';
import { plainIcon } from './icon';
import { meaning } from './objects';
import { circle, glow, mix, notched, path, pts, stroke } from './shape';
import { star } from './tile';
import type { Skeleton } from './types';

/** Turn in degrees, place, size, how much shows. */
interface State {
  r?: number;
  x?: number;
  y?: number;
  s?: number | readonly [number, number];
  a?: number;
}
/**
 * Times run upwards from 0, and the last key falls on the ms of the effect. Helpers that compute
 * times from a length must keep that order.
 */
type Track = readonly (readonly [ms: number, state: State, ease?: Ease])[];
interface Layer {
  art: string;
  /** Width and height of the drawing, which lies around (0, 0). */
  box: readonly [number, number];
  track: Track;
  light?: boolean;
}
interface Effect {
  ms: number;
  layers: readonly Layer[];
  loop?: boolean;
  /**
   * Left out, moving() adds a single hit at 35% of the length. An empty list means no event, which
   * the states on a fighter rely on.
   */
  events?: Clip['events'];
}

/**
 * Fills in whatever a key leaves out: no turn, no shift, full size, fully visible. A missing field
 * is not carried over from the key before, so a key { s: 1, a: 1 } after one with x: -70 brings
 * the layer back to x = 0.
 */
const turn = ({ r = 0, x = 0, y = 0, s = 1, a = 1 }: State): Turn => (typeof s === 'number' ? [r, x, y, s, s, a] : [r, x, y, s[0], s[1], a]);
/** Layouts and tables know the one clip by many names. */
const ALSO = Object.fromEntries(
  [
    'wait_01',
    'wait_02',
    'wait_1',
    'wait_2',
    'wait_3',
    'wait_4',
    'wait1',
    'wait2',
    'animation',
    'aut',
    'eft',
    'complete',
    'run',
    'run2',
    'shake',
    'talk',
    'enter',
    'hurt',
    'atk',
    'attack',
    'die',
    'idle',
    'loop',
  ].map(name => [name, 'wait']),
);
/**
 * Milliseconds between the poses that moving() samples. A peak between two of them is only
 * approximated: flash() peaks at 90, but the poses lie at 50 and 100. A smaller step follows the
 * tracks more closely and makes more keys.
 */
const STEP = 50;

/**
 * The layers have keys at different times, while the finished clip has one list of keys for all
 * joints. So each track first becomes a small clip of its own, all are sampled at shared times,
 * and the results are merged into one clip.
 */
function moving({ ms, layers, loop, events = [[ms * 0.35, 'hit']] }: Effect, scale = 1.2): Skeleton {
  const tracks = layers.map(
    (layer, i): Clip => ({ ms, keys: layer.track.map(([t, state, ease]) => [t, { joints: { [`l${i}`]: turn(state) } }, ease ?? 'line'] as const) }),
  );
  // The extra entry and the clamp make the last pose fall exactly on ms: 380 gives 0, 50 and so on
  // to 350, then 380; 1000 gives 21 poses.
  const times = Array.from({ length: Math.ceil(ms / STEP) + 1 }, (_, i) => Math.min(ms, i * STEP));
  // Merging is safe from overwriting because each layer moves a joint of its own, l0, l1 and so
  // on.
  const pose = (t: number): Pose => ({ joints: Object.assign({}, ...tracks.map(track => sample(track, t).joints)) });
  // All joints lie at (0, 0) and each drawing is centred on its joint, so turning and scaling
  // happen around its middle. Layers keep their order as pieces. The sampled poses are joined by
  // straight lines, since the easing is already in them, and the single clip answers to all the
  // names in ALSO.
  const figure: Figure<string> = {
    size: 1,
    top: 0,
    line: [0, 0],
    scale: 1,
    joints: [...layers.map((_, i) => ({ name: `l${i}`, x: 0, y: 0 })), { name: 'center', x: 0, y: 0 }],
    pieces: layers.map(({ art, box: [w, h], light }, i) => ({
      name: `l${i}`,
      joint: `l${i}`,
      show: 'own',
      looks: { own: { x: -w / 2, y: -h / 2, w, h, art } },
      ...(light && { light }),
    })),
    clips: { wait: { ms, ...(loop && { loop }), events, keys: times.map(t => [t, pose(t), 'line'] as const) } },
    also: ALSO,
  };
  return sheet(figure, scale);
}

/**
 * Starts and ends in the same state, so a loop has no jump where it begins again.
 */
const breathing = (ms: number, from: State, to: State): Track => [
  [0, from],
  [ms / 2, to, 'both'],
  [ms, from, 'both'],
];

// ---- frames and lights of the interface ----

const corners = (s: number) => {
  // For s = 120 the corners lie at -60 and 60 with legs 19 long. The same path is drawn twice,
  // dark at 9 and gold at 5, which leaves a dark rim of 2 on each side.
  const [a, b] = [-s / 2, s / 2];
  const d = `M${a} ${a + 19}V${a}H${a + 19}M${b - 19} ${a}H${b}V${a + 19}M${b} ${b - 19}V${b}H${b - 19}M${a + 19} ${b}H${a}V${b - 19}`;
  return path(d, 'none', { stroke: C.line, 'stroke-width': 9 }) + path(d, 'none', { stroke: C.goldHi, 'stroke-width': 5 });
};
const select = (): Effect => ({ ms: 1000, loop: true, layers: [{ art: corners(120), box: [140, 140], track: breathing(1000, { s: 1 }, { s: 1.07 }) }] });
/**
 * The rays end on a full turn, which looks like the start, so the loop closes. In 9000 ms there
 * are 180 sampled steps of 2 degrees. The glow swells twice in that time and also ends where it
 * began.
 */
const turningRays = (colour: string, r = 190): Effect => ({
  ms: 9000,
  loop: true,
  layers: [
    {
      art: rays(0, 0, r, colour, 14, 0.75),
      box: [2 * r, 2 * r],
      light: true,
      track: [
        [0, { r: 0 }],
        [9000, { r: 360 }],
      ],
    },
    {
      art: glow(0, 0, r * 0.6, r * 0.6, colour, 0.7),
      box: [1.3 * r, 1.3 * r],
      light: true,
      track: [
        [0, { s: 0.9 }],
        [2250, { s: 1.1 }, 'both'],
        [4500, { s: 0.9 }, 'both'],
        [6750, { s: 1.1 }, 'both'],
        [9000, { s: 0.9 }, 'both'],
      ],
    },
  ],
});
/**
 * Centred on (0, 0), so the rim grows evenly on all sides. The shine in buttonGlow() travels
 * between -104 and 104, inside the half width of 116, and is transparent from 800 ms to the end,
 * which makes the pause between two passes.
 */
const BUTTON = notched(-116, -32, 232, 64, 13);
/** A rim of light around a button, and a shine that runs across. */
const buttonGlow = (colour: string = C.goldHi): Effect => ({
  ms: 1600,
  loop: true,
  layers: [
    {
      art:
        path(BUTTON, 'none', { stroke: colour, 'stroke-width': 10, 'stroke-linejoin': 'round', opacity: 0.5 }) +
        path(BUTTON, 'none', { stroke: '#ffffff', 'stroke-width': 3, 'stroke-linejoin': 'round' }),
      box: [250, 80],
      light: true,
      track: breathing(1600, { a: 0.25 }, { a: 1, s: [1.03, 1.08] }),
    },
    {
      art: path('M-8 -28H14L2 28H-20Z', '#ffffff', { opacity: 0.5 }),
      box: [60, 64],
      light: true,
      track: [
        [0, { x: -104, a: 0 }],
        [200, { x: -90, a: 1 }],
        [700, { x: 92, a: 1 }, 'both'],
        [800, { x: 104, a: 0 }],
        [1600, { x: 104, a: 0 }],
      ],
    },
  ],
});
const sparks = (colour: string, r: number) =>
  Array.from({ length: 12 }, (_, i) => {
    const a = (i / 12) * 2 * Math.PI + 0.2;
    // Three distances in turn, 0.72, 0.85 and 0.98 of r, so the stars do not form a plain ring:
    // for r = 150 that is 108, 127.5 and 147. The size follows the same rhythm, so the farthest
    // stars are the largest.
    const d = r * (0.72 + 0.26 * (((i * 7) % 3) / 2));
    return star(Math.cos(a) * d, Math.sin(a) * d, 7 + (i % 3) * 3, i % 2 ? '#fff8e0' : colour);
  }).join('');
/** Something was gained: ring, rays, stars that fly apart. */
const burst = (colour: string, r = 150, ms = 900): Effect => ({
  ms,
  events: [
    [200, 'scale'],
    [300, 'get'],
    [300, 'git'],
    [300, 'hit'],
  ],
  layers: [
    {
      art: rays(0, 0, r * 1.3, colour, 16, 0.9),
      box: [2.6 * r, 2.6 * r],
      light: true,
      track: [
        [0, { s: 0.2, a: 0 }],
        [180, { s: 1, a: 1 }, 'out'],
        [ms * 0.6, { s: 1.1, r: 14, a: 0.8 }],
        [ms, { s: 1.15, r: 22, a: 0 }],
      ],
    },
    {
      art: path(circle(0, 0, r * 0.8) + circle(0, 0, r * 0.7), mix(colour, '#ffffff', 0.4), { 'fill-rule': 'evenodd' }),
      box: [1.7 * r, 1.7 * r],
      light: true,
      track: [
        [0, { s: 0.1, a: 1 }],
        [420, { s: 1.15, a: 0.6 }, 'out'],
        [620, { s: 1.3, a: 0 }],
        [ms, { s: 1.3, a: 0 }],
      ],
    },
    {
      art: sparks(colour, r),
      box: [2.3 * r, 2.3 * r],
      track: [
        [0, { s: 0.15, a: 0 }],
        [120, { s: 0.4, a: 1 }],
        [520, { s: 1, r: 16, a: 1 }, 'out'],
        [ms, { s: 1.16, r: 26, a: 0 }],
      ],
    },
  ],
});
/** The brushed band behind the word of an outcome. */
const banner = (won: boolean): Effect => ({
  ms: 1200,
  events: [[260, 'hit']],
  layers: [
    {
      art: won ? rays(0, 0, 260, '#ffd88c', 16, 0.8) : '',
      box: [520, 520],
      light: true,
      track: [
        [0, { s: 0.3, a: 0 }],
        [240, { s: 0.3, a: 0 }],
        [520, { s: 1, a: 1 }, 'out'],
        [1200, { s: 1, r: 12, a: 1 }],
      ],
    },
    {
      art:
        path(stroke(pts('-330,18 -150,-2 120,4 350,-22'), 140, 0.5, 0.3, 0.4), C.night, { opacity: 0.94 }) +
        path(stroke(pts('-320,70 -110,56 120,58 334,26'), 10, 0.1, 0, 0.3) + stroke(pts('-230,-68 10,-72 290,-88'), 7, 0, 0, 0.5), won ? C.amber : C.mist),
      box: [720, 220],
      track: [
        [0, { x: -60, s: [0.05, 0.7], a: 0 }],
        [80, { x: -50, s: [0.2, 0.8], a: 1 }],
        [300, { x: 0, s: 1 }, 'out'],
        [1200, { s: 1 }],
      ],
    },
    {
      art: path(splashes(won ? C.ember : C.mist), won ? C.ember : C.mist),
      box: [720, 240],
      track: [
        [0, { s: 0.4, a: 0 }],
        [240, { s: 0.6, a: 0 }],
        [330, { s: 1, a: 1 }, 'out'],
        [1200, { s: 1, a: 1 }],
      ],
    },
  ],
});
/**
 * Takes just the path data out of the markup that splash() returns, so both splashes become one
 * path and the caller sets the fill. The space before the d in the pattern keeps it from matching
 * the end of another attribute such as id. If nothing matches, that splash adds nothing.
 */
function splashes(colour: string) {
  return [
    [-250, -10, 60, 3],
    [270, -20, 70, 5],
  ]
    .map(([x, y, r, seed]) => splash(x, y, r, colour, seed, 12).match(/ d="([^"]+)"/)?.[1] ?? '')
    .join('');
}

// ---- blows; all lie around the chest of who is hit ----

const flash = (art: string, box: readonly [number, number], ms = 360, turns = 0): Effect => ({
  ms,
  events: [[90, 'hit']],
  layers: [
    {
      art,
      box,
      track: [
        [0, { s: 0.4, a: 0.6, r: -turns }],
        [90, { s: 1.08, a: 1 }, 'out'],
        [ms * 0.55, { s: 1, a: 1, r: turns * 0.2 }],
        [ms, { s: 1.12, a: 0, r: turns * 0.3 }],
      ],
    },
  ],
});
/**
 * The blade swings from -70 degrees to level in 110 ms, then drifts on and fades. The star of
 * impact is held at size 0 until 90 ms and is full at 150, so it opens around the hit event at
 * 100.
 */
const slashing = (colour: string): Effect => ({
  ms: 380,
  events: [[100, 'hit']],
  layers: [
    {
      art: slash(0, 0, 100, 10, colour, 0.75),
      box: [290, 220],
      track: [
        [0, { r: -70, s: [0.7, 0.5], a: 0.5 }],
        [110, { r: 0, s: 1, a: 1 }, 'out'],
        [230, { r: 8, a: 1 }],
        [380, { r: 16, s: 1.08, a: 0 }],
      ],
    },
    {
      art: hit(0, 0, 46, colour),
      box: [160, 160],
      track: [
        [0, { s: 0, a: 0 }],
        [90, { s: 0, a: 0 }],
        [150, { s: 1.1, a: 1 }, 'out'],
        [380, { s: 1.2, a: 0 }],
      ],
    },
  ],
});
const leaf = path('M0 -14C9 -4 9 6 0 13C-9 6 -9 -4 0 -14Z', '#d8ffc0', { stroke: '#4f9a5a', 'stroke-width': 2 });
/**
 * Copies of one drawing that go up one after the other. The last of them must be done before ms,
 * or the keys fall out of order: piece i ends at i * 60 + 460, so 900 ms has room for at most 8.
 */
const rising = (art: string, box: readonly [number, number], n = 6, ms = 900): Layer[] =>
  Array.from({ length: n }, (_, i) => {
    // Spreads the pieces evenly around the middle: six of them stand at -60, -36, -12, 12, 36 and
    // 60.
    const x = (i - (n - 1) / 2) * 24;
    const from = i * 60;
    // The first two keys are equal and hold the piece hidden below until its turn comes. After its
    // rise it stays transparent until the common end.
    return {
      art,
      box,
      track: [
        [0, { x, y: 40, a: 0 }],
        [from, { x, y: 40, a: 0 }],
        [from + 120, { x, y: 10, a: 1 }],
        [from + 460, { x: x + (i % 2 ? 10 : -10), y: -70, r: i % 2 ? 60 : -60, a: 0 }],
        [ms, { x, y: -70, a: 0 }],
      ],
    };
  });
/**
 * The circle opens and turns slowly while the leaves rise over it. The hit at 260 comes just after
 * the circle reaches full size at 220.
 */
const healing = (): Effect => ({
  ms: 900,
  events: [[260, 'hit']],
  layers: [
    {
      art: heal(0, 20, 78, 0.3),
      box: [220, 220],
      track: [
        [0, { s: 0.5, a: 0, r: -30 }],
        [220, { s: 1, a: 1 }, 'out'],
        [600, { a: 1, r: 6 }],
        [900, { s: 1.1, a: 0, r: 14 }],
      ],
    },
    ...rising(leaf, [30, 34]),
  ],
});
/**
 * The shield closes in from 1.4 to slightly under its size, settles at 1, and then fades while it
 * grows a little. The hit falls on the moment it is tightest.
 */
const shielding = (colour: string): Effect => ({
  ms: 700,
  events: [[180, 'hit']],
  layers: [
    {
      art: shield(0, 0, 92, colour),
      box: [200, 220],
      track: [
        [0, { s: 1.4, a: 0, r: -20 }],
        [180, { s: 0.96, a: 1 }, 'out'],
        [420, { s: 1, a: 0.9, r: 4 }],
        [700, { s: 1.04, a: 0, r: 8 }],
      ],
    },
  ],
});
/**
 * The wave comes from the left: x goes from -70 to 0, as the second key names none, then on to 10
 * and 40 while it flattens. The splashes are drawn for the wide banner, with centres 250 and 270
 * out, so they are shrunk here; at 0.36 they end about 90 and 97 from the middle.
 */
const washing = (colour: string): Effect => ({
  ms: 520,
  events: [[160, 'hit']],
  layers: [
    {
      art: pierce(-150, 20, 150, -6, 70, colour),
      box: [360, 130],
      track: [
        [0, { x: -70, s: [0.2, 1], a: 0.4 }],
        [160, { s: 1, a: 1 }, 'out'],
        [320, { x: 10, a: 1 }],
        [520, { x: 40, s: [1.1, 0.7], a: 0 }],
      ],
    },
    {
      art: path(splashes(colour), colour),
      box: [720, 240],
      track: [
        [0, { s: 0.1, a: 0 }],
        [150, { s: 0.2, a: 1 }],
        [520, { s: 0.36, a: 0 }, 'out'],
      ],
    },
  ],
});
/** A sign of what happens, in a glow, that swells and fades. */
const signed = (word: string, ms = 760): Effect => {
  // Sign and colour both follow from the word. Glow and sign are full at 200 ms, together with the
  // hit; the sign overshoots to 1.12, settles by 300 and then floats up. ms * 0.7 has to come
  // after 300, so a length under about 430 would break the order of the keys.
  const { outline, colour } = meaning(word);
  return {
    ms,
    events: [[200, 'hit']],
    layers: [
      {
        art: aura(0, 60, 74, colour),
        box: [220, 230],
        light: true,
        track: [
          [0, { s: 0.3, a: 0 }],
          [200, { s: 1, a: 1 }, 'out'],
          [ms, { s: 1.2, a: 0 }],
        ],
      },
      {
        art: plainIcon(outline, 92, mix(colour, '#ffffff', 0.35), C.night, 44),
        box: [130, 130],
        track: [
          [0, { s: 0.3, y: 30, a: 0 }],
          [200, { s: 1.12, y: 0, a: 1 }, 'out'],
          [300, { s: 1, a: 1 }],
          [ms * 0.7, { y: -8, a: 1 }],
          [ms, { y: -34, a: 0 }],
        ],
      },
    ],
  };
};

// ---- states and auras: loops on a fighter ----

const orbit = (art: string, box: readonly [number, number], n: number, rx: number, ry: number, ms: number): Layer[] =>
  Array.from({ length: n }, (_, i) => ({
    art,
    box,
    track: Array.from({ length: 13 }, (_, k) => {
      // Thirteen keys, 30 degrees apart, the last on the place of the first, so the circle closes.
      // As y points down, the lowest point counts as nearest: there a piece has full size and
      // opacity, while at the top, behind, it drops to 0.64 and 0.2.
      const a = (i / n + k / 12) * 2 * Math.PI;
      return [(k / 12) * ms, { x: Math.cos(a) * rx, y: Math.sin(a) * ry, s: 0.82 + 0.18 * Math.sin(a), a: 0.6 + 0.4 * Math.sin(a) }] as const;
    }),
  }));
function lasting(word: string): Effect {
  const { outline, colour } = meaning(word);
  // Both words share the ring, but shield has a fixed colour, the same as the effect eft_shield,
  // while ironwall takes the one from its meaning.
  if (word === 'shield' || word === 'ironwall') {
    const ring = shield(0, 0, 88, word === 'shield' ? '#8fd8ea' : colour);
    return { ms: 2600, loop: true, events: [], layers: [{ art: ring, box: [190, 200], track: breathing(2600, { s: 0.97, a: 0.45 }, { s: 1.02, a: 0.75 }) }] };
  }
  // Four stars circle on a flat ellipse, 42 wide and 12 high from its middle, so the ring seems to
  // lie level. The orbit takes the same 1400 ms as the effect; a different length would break the
  // loop.
  if (word === 'stun' || word === 'daze')
    return { ms: 1400, loop: true, events: [], layers: orbit(star(0, 0, 10, word === 'stun' ? '#ffd766' : colour), [30, 30], 4, 42, 12, 1400) };
  // Every other word gets its sign, bobbing up by 7 with a glow behind it. New states therefore
  // need no case of their own here, only an entry that meaning() can answer with.
  return {
    ms: 1300,
    loop: true,
    events: [],
    layers: [
      {
        art: glow(0, 0, 26, 26, colour, 0.8) + plainIcon(outline, 38, mix(colour, '#ffffff', 0.3), C.night, 50),
        box: [60, 60],
        track: breathing(1300, { y: 0 }, { y: -7, s: 1.08 }),
      },
    ],
  };
}
/**
 * A light on the floor with five dots that circle it once in each loop. For the codes that lead
 * here, the table picks the camp colour by the length of the code modulo 4: ui_dt has 5 characters
 * and gets flame.
 */
const underfoot = (colour: string): Effect => ({
  ms: 2400,
  loop: true,
  events: [],
  layers: [
    { art: aura(0, 0, 78, colour), box: [220, 90], light: true, track: breathing(2400, { s: 0.96, a: 0.7 }, { s: 1.06, a: 1 }) },
    ...orbit(path(circle(0, 0, 4), mix(colour, '#ffffff', 0.5)), [12, 12], 5, 74, 20, 2400),
  ],
});

/** Who is beaten goes with ink rising around him. */
const inkRising = (): Effect => ({ ms: 900, layers: rising(path(stroke(pts('0,24 -4,0 2,-26'), 15, 0.3, 0), C.night, { opacity: 0.8 }), [30, 64], 7) });
/**
 * The ring grows and vanishes while the finger dips towards it and comes back, both within 900 ms.
 * With no events given, each round carries the default hit at 315 ms.
 */
const pointing = (): Effect => ({
  ms: 900,
  loop: true,
  layers: [
    {
      art: path(circle(0, 0, 40) + circle(0, 0, 34), C.goldHi, { 'fill-rule': 'evenodd' }),
      box: [90, 90],
      track: [
        [0, { s: 0.5, a: 1 }],
        [900, { s: 1.3, a: 0 }, 'out'],
      ],
    },
    {
      art: `<g transform="translate(34 40) rotate(-34)">${plainIcon('pointing', 74, '#fff3d0', C.line, 40)}</g>`,
      box: [170, 170],
      track: breathing(900, { x: 0, y: 0 }, { x: 12, y: 14 }),
    },
  ],
});

/**
 * The numbers are positions in QUALITIES, the same scale as a number at the end of a code.
 */
const QUALITY_WORDS: Readonly<Record<string, number>> = { green: 2, blue: 3, purple: 4, orange: 5, red: 6, gold: 7 };
const colourOf = (code: string) => {
  const word = Object.keys(QUALITY_WORDS).find(name => code.includes(name));
  // A colour word anywhere in the code wins over a trailing number, and without either the quality
  // is 5: chouka_red_2 gives 6, jian_3 gives 3, and jian gives 5.
  const n = word ? QUALITY_WORDS[word] : Number(code.match(/_(\d+)$/)?.[1] ?? 5);
  // Held between 1 and 8 so that a code with a higher or lower number still finds a colour:
  // ui_summon_12 gets quality 8, jian_0 quality 1.
  return QUALITIES[Math.max(1, Math.min(8, n))].main;
};
/** Effects by their codes; the first that fits is taken. */
const EFFECTS: readonly (readonly [RegExp, (code: string) => Effect])[] = [
  [/^eft_slash|^eft_blade/, () => slashing('#ffb04a')],
  [/^eft_hit|^effect_hurt|^ui_hurt$/, () => flash(hit(0, 0, 78), [230, 230], 320, 12)],
  [/^eft_heal$|^eft_life/, healing],
  [/^eft_shield$/, () => shielding('#8fd8ea')],
  [/^eft_water$/, () => washing('#8fd8ea')],
  [/^state_/, code => lasting(code.slice(6))],
  [/^eft_(?!ui_|special|artifact|shenbing|heartlaw)/, code => signed(code.slice(4))],
  [/^ui_select|^ui_frame4/, select],
  [/^ui_button/, code => buttonGlow(code.endsWith('_4') ? QUALITIES[2].hi : C.goldHi)],
  [/^ui_finger/, pointing],
  [/^ui_victory|^ui_cross|^ui_fighting|^ui_popup|^ui_skill/, () => banner(true)],
  [/^ui_fail/, () => banner(false)],
  [/^ui_die$/, inkRising],
  [
    /^(ui_frame|ui_godlight|ui_backlight|ui_0|ui_tx|eft_ui_(109|236|10|22|35|234)$|qy_glow|eft_special|eft_artifact|eft_shenbing|eft_heartlaw)/,
    () => turningRays('#ffd88c', 120),
  ],
  [/^(chouka|jian|ui_summon)/, code => burst(colourOf(code), 190, 1100)],
  [/^ui_zhenfa|^ui_dt|^aura_/, code => underfoot(CAMPS[(['pine', 'flame', 'tide', 'moon'] as const)[code.length % 4]].hi)],
  [/^(ui|eft_ui|effect)_/, () => burst('#ffd27a')],
];
export function effect(code: string): Skeleton | undefined {
  // The order of the table decides, as patterns overlap. eft_heal is caught by its own row before
  // the general one for eft_, and ui_die before the last row, which takes any remaining ui_ code.
  // A special case has to stand above the general one, or it is not reached.
  const found = EFFECTS.find(([pattern]) => pattern.test(code));
  // The table holds functions, so only the chosen effect is built, anew at each call. The code is
  // passed along because some rows read a word, colour or number from it: state_stun becomes
  // lasting('stun'). A code that no pattern fits gives undefined, which callers have to expect.
  return found && moving(found[1](code));
}
