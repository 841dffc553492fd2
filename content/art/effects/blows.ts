// Effects on a fighter: hits, fire, ice, gains, and lasting states. All are drawn around his chest.
import { C, CAMPS, type Camp } from '../../../src/rules/colours';
import { circle, glow, linear, mix, notched, oval, path, pts, stroke } from '../draw/shape';
import { plainIcon } from '../things/icon';
import { meaning } from '../things/objects';
import { star } from '../things/tile';
import { aura, heal, hit, pierce, shield, slash } from './strokes';
import { breathing, type Effect, type Layer, orbit, type Track } from './tracks';

/** Where the feet are, seen from the chest. */
const FEET = 62;
/**
 * Paint-order puts the night stroke down before the fill, so the fill hides its inner half: a
 * width of 5 shows as a rim of 2.5 outside the shape.
 */
const inked = (d: string, colour: string, width = 5) =>
  path(d, colour, { stroke: C.night, 'stroke-width': width, 'stroke-linejoin': 'round', 'paint-order': 'stroke' });

// ---- parts that many effects share ----

/** A flash that lights up whatever lies below it. */
const flare = (colour: string, r: number, ms: number, y = 0): Layer => ({
  art: glow(0, 0, r, r, colour, 0.7),
  box: [2 * r, 2 * r],
  light: true,
  track: [
    [0, { y, s: 0.3, a: 0.5 }],
    [ms * 0.16, { y, s: 1, a: 1 }, 'out'],
    [ms, { y, s: 1.15, a: 0 }],
  ],
});
/** A ring on the ground that runs outwards. */
const wave = (colour: string, ms: number, r = 92): Layer => ({
  art: path(oval(0, 0, r, r * 0.3) + oval(3, 2, r * 0.88, r * 0.24), mix(colour, '#ffffff', 0.45), { 'fill-rule': 'evenodd' }),
  box: [2.1 * r, 0.7 * r],
  light: true,
  track: [
    [0, { y: FEET, s: 0.2, a: 1 }],
    [ms * 0.6, { y: FEET, s: 1.05, a: 0.7 }, 'out'],
    [ms, { y: FEET, s: 1.2, a: 0 }],
  ],
});
/** A column of light that stands on the ground. */
const pillar = (colour: string, ms: number): Layer => {
  // The gradient comes in two parts: def has to be placed in the art, and url is the fill that
  // refers to it. Leaving def out of the art would leave the path without its gradient.
  const light = linear([
    [0, colour, 0],
    [0.7, colour, 0.36],
    [1, mix(colour, '#ffffff', 0.3), 0.5],
  ]);
  // The lower corners of the column lie at y 110. With the layer held at y -48 they land on 62,
  // which is FEET, so a change to the path or to -48 must keep that sum.
  return {
    art: light.def + path('M-52 110C-46 20 -40 -60 -34 -130H34C40 -60 46 20 52 110C20 122 -20 122 -52 110Z', light.url),
    box: [120, 260],
    light: true,
    track: [
      [0, { y: -48, s: [0.1, 1], a: 0 }],
      [160, { y: -48, s: [1, 1], a: 1 }, 'out'],
      [ms * 0.6, { y: -48, s: [0.9, 1], a: 0.8 }],
      [ms, { y: -48, s: [0.2, 1], a: 0 }, 'in'],
    ],
  };
};
/**
 * One particle's journey: from and to are points seen from the chest, start is the delay before it
 * sets off and ms is how long it then travels. In this file start plus ms stays within the length
 * of the effect.
 */
interface Flight {
  from: readonly [x: number, y: number];
  to: readonly [x: number, y: number];
  start: number;
  ms: number;
  /**
   * An angle in degrees reached at the end of the flight, not a number of turns: 90 is a quarter
   * turn.
   */
  turns?: number;
  /**
   * Multiplies the sizes that swarm gives the particle along its way; 1 when left out.
   */
  s?: number;
}
/** n copies of a particle, each on its own flight. */
const swarm = (art: string, box: readonly [number, number], n: number, way: (i: number) => Flight, light = false): Layer[] =>
  Array.from({ length: n }, (_, i) => {
    const { from, to, start, ms, turns = 0, s = 1 } = way(i);
    // Place and angle at the fraction t of the flight, on a straight line. Both ends work for any
    // direction, which is why a flight can be reversed by swapping from and to.
    const between = (t: number) => ({ x: from[0] + (to[0] - from[0]) * t, y: from[1] + (to[1] - from[1]) * t, r: turns * t });
    // The particle waits invisibly at its first point until start. After that the distance runs
    // ahead of the time: 22% of the time covers 35% of the way and 60% covers 75%, so it bursts
    // out and then slows down while it shrinks and fades.
    const track: Track = [
      [0, { ...between(0), s: 0.2 * s, a: 0 }],
      [start, { ...between(0), s: 0.2 * s, a: 0 }],
      [start + ms * 0.22, { ...between(0.35), s, a: 1 }, 'out'],
      [start + ms * 0.6, { ...between(0.75), s, a: 1 }],
      [start + ms, { ...between(1), s: 0.6 * s, a: 0 }],
    ];
    // The light key is added only when it is true; spreading false adds nothing. Art and box are
    // the same for each copy, and only the track differs.
    return { art, box, track, ...(light && { light }) };
  });
/** Particle flights outwards in all directions. */
const outwards =
  (n: number, r: number, ms: number, start = 60) =>
  (i: number): Flight => {
    // Spaces the particles evenly round the circle. The extra 0.35 radians, about 20 degrees,
    // keeps the first one off the horizontal axis.
    const a = (i / n) * 2 * Math.PI + 0.35;
    // Three distances alternate so that the burst does not end in a neat ring. The remainder runs
    // 0, 2, 1, which gives factors of 0.8, 1.1 and 0.95; with r at 118 that is 94.4, 129.8 and
    // 112.1.
    const far = r * (0.8 + 0.3 * ((i * 5) % 3) * 0.5);
    // Flights begin a fifth of the way out, not in the centre, and the height is pressed to 0.86
    // of the width. All share one start, so the burst goes off at once.
    return { from: [Math.cos(a) * r * 0.2, Math.sin(a) * r * 0.2], to: [Math.cos(a) * far, Math.sin(a) * far * 0.86], start, ms, turns: 90 };
  };
/** Particle flights up from the ground, spread over the width of the figure. */
const upwards =
  (n: number, ms: number, height: number, width = 104) =>
  (i: number): Flight => {
    // Steps of three keep particles that follow each other in time apart in space: with n at 7 the
    // slots run 0, 3, 6, 2, 5, 1, 4. Slot 0 at a width of 104 gives x of about -44.6. Starts are
    // spread over the first 40% of ms and each flight takes the other 60%, so the last one still
    // ends before ms.
    const x = ((((i * 3) % n) + 0.5) / n - 0.5) * width;
    return {
      from: [x, FEET - 8],
      to: [x * 1.15 + (i % 2 ? 8 : -8), FEET - 8 - height],
      start: (i / n) * ms * 0.4,
      ms: ms * 0.6,
      turns: i % 2 ? 30 : -30,
      s: 0.8 + ((i * 7) % 5) * 0.1,
    };
  };
const spark = (colour: string) => path(stroke(pts('-15,0 0,0 13,0'), 7, 0, 0, 0.7), mix(colour, '#ffffff', 0.55));

// ---- blows ----

const swing = (colour: string, r = 104): Effect => ({
  ms: 400,
  events: [[100, 'hit']],
  layers: [
    flare(colour, 120, 320),
    {
      art: slash(0, 0, r, 10, colour, 0.75),
      box: [3 * r, 2.3 * r],
      track: [
        [0, { r: -80, s: [0.7, 0.5], a: 0.6 }],
        [100, { r: 0, s: 1.04, a: 1 }, 'out'],
        [230, { r: 8, s: 1, a: 1 }],
        [400, { r: 18, s: 1.1, a: 0 }],
      ],
    },
    {
      art: hit(0, 0, 44, colour),
      box: [160, 160],
      track: [
        [0, { s: 0, a: 0 }],
        [90, { s: 0.2, a: 0 }],
        [150, { s: 1.15, a: 1 }, 'out'],
        [400, { s: 1.2, a: 0 }],
      ],
    },
    ...swarm(spark(colour), [36, 14], 7, outwards(7, 118, 280, 90), true),
  ],
});
/** A projectile that flies to the right, with a trail of light. */
const flying = (colour: string, art: string, r: number): Effect => ({
  ms: 300,
  loop: true,
  events: [],
  layers: [
    { art: glow(0, 0, r, r, colour, 0.8), box: [2 * r, 2 * r], light: true, track: breathing(300, { x: 8, s: 0.9 }, { x: 8, s: 1.1 }) },
    { art: path(stroke(pts('-84,0 0,0 84,0'), 15, 0, 0.6, 0.9), mix(colour, '#ffffff', 0.35)), box: [180, 24], light: true, track: [[0, { x: -60 }]] },
    { art, box: [120, 44], track: [[0, {}]] },
  ],
});
/**
 * Points to the right, the way flying sends it, and is centred on the origin: 52 to either side,
 * which fits the box 120 wide that flying gives its art. The feathers are added last so that they
 * cover the tail of the shaft.
 */
const arrow = () => inked('M-44 -2.5H26V-10L52 0L26 10V2.5H-44Z', '#e6d2a0') + inked('M-52 -10L-34 -2.5V2.5L-52 10L-44 0Z', '#d9653b');
/** A flame-shaped projectile in the colour of a camp. */
const lick = (colour: string) =>
  inked(stroke(pts('-44,4 -12,-3 30,0'), 30, 0, 0.55, 0.86), colour, 6) + path(stroke(pts('-22,2 0,-1 24,0'), 14, 0, 0.5, 0.86), mix(colour, '#ffffff', 0.7));
/**
 * The star reaches its full size at 80, the moment of the hit event. Keep it second in layers,
 * because stunning borrows it from here by its position.
 */
const impact = (): Effect => ({
  ms: 360,
  events: [[80, 'hit']],
  layers: [
    flare('#ffb060', 110, 300),
    {
      art: hit(0, 0, 62),
      box: [230, 230],
      track: [
        [0, { s: 0.3, a: 0.7, r: -14 }],
        [80, { s: 1.1, a: 1 }, 'out'],
        [190, { s: 1, a: 1 }],
        [360, { s: 1.14, a: 0, r: 5 }],
      ],
    },
    ...swarm(spark('#ffb060'), [36, 14], 8, outwards(8, 112, 260, 70), true),
  ],
});
/** A wound: three gashes, one after the other. */
const wounding = (): Effect => ({
  ms: 560,
  events: [[180, 'hit']],
  layers: [
    flare('#e0564a', 100, 460),
    ...[-26, 0, 26].map(
      (y, i): Layer => ({
        art: pierce(-66, -34, 66, 34, 26, '#e8483c'),
        box: [190, 130],
        track: [
          [0, { x: -34, y: y - 16, s: [0.1, 1], a: 0 }],
          [60 + i * 60, { x: -30, y: y - 14, s: [0.1, 1], a: 0.8 }],
          [130 + i * 60, { y, s: 1, a: 1 }, 'out'],
          [380, { y, a: 1 }],
          [560, { x: 8, y: y + 4, s: [1, 0.5], a: 0 }],
        ],
      }),
    ),
    ...swarm(path('M0 -9C5 -1 6 3 0 8C-6 3 -5 -1 0 -9Z', '#e0564a'), [14, 20], 6, i => ({
      from: [i * 16 - 40, 0],
      to: [i * 22 - 56, 62 + (i % 3) * 8],
      start: 180,
      ms: 360,
    })),
  ],
});
const washing = (): Effect => {
  // The wave is built from three strokes along nearly the same curve. This one is 58 wide against
  // 44 for the water, so about 7 of it shows on each side as a dark edge.
  const crest = path(stroke(pts('-120,46 -70,-6 -6,-46 62,-40 84,-8 58,8 44,-8'), 58, 0.1, 0.2, 0.45), C.night, { opacity: 0.8 });
  const water = path(stroke(pts('-118,46 -68,-4 -6,-42 58,-37 80,-9 58,5'), 44, 0.1, 0.2, 0.45), '#6cc4dc');
  const foam = path(stroke(pts('-96,24 -50,-18 4,-46 60,-44 86,-16'), 13, 0, 0.3, 0.7) + circle(72, 4, 6) + circle(50, 12, 4) + circle(94, -30, 5), '#f2ffff');
  // The wave rolls in from the left and stands at x 0 at 200, together with the hit event; move
  // both if one moves. The drops start just before, at 180, and fan out from x -120 to 120, odd
  // ones rising higher than even ones.
  return {
    ms: 620,
    events: [[200, 'hit']],
    layers: [
      flare('#8fd8ea', 120, 520),
      wave('#8fd8ea', 620, 104),
      {
        art: crest + water + foam,
        box: [280, 170],
        track: [
          [0, { x: -90, y: 40, s: [0.4, 0.2], a: 0 }],
          [200, { x: 0, y: 0, s: 1.06, a: 1 }, 'out'],
          [380, { x: 16, y: 2, s: 1, a: 1 }],
          [620, { x: 60, y: 30, s: [1.2, 0.5], a: 0 }, 'in'],
        ],
      },
      ...swarm(path(circle(0, 0, 5.5), '#d4f6ff'), [14, 14], 9, i => ({ from: [10, -10], to: [(i - 4) * 30, i % 2 ? -70 : -40], start: 180, ms: 400 })),
    ],
  };
};

// ---- fire, ice, poison and other harm ----

const FLAME = 'M0 24C-20 22 -27 4 -19 -12C-16 -4 -12 -3 -10 -6C-14 -24 -4 -38 6 -50C4 -34 12 -28 18 -16C21 -20 21 -24 20 -28C28 -12 28 20 0 24Z';
/**
 * The same outline three times, smaller and paler towards the core. The shifts of 7 and 12 make up
 * for the scaling and keep the bases together: the lowest point at y 24 comes to 23.3 and 20.6,
 * while the tips drop from -50 to -27 and -6.
 */
const flame =
  inked(FLAME, '#f0692c') +
  path(FLAME, '#ffb443', { transform: 'translate(1 7) scale(.68)' }) +
  path(FLAME, '#fff0b0', { transform: 'translate(1 12) scale(.36)' });
/**
 * The flames take their paths from upwards but replace two of its values, so those must come after
 * the spread. Turns of 0 keeps them upright, and the sizes jump between 0.8 and 1.44 so that
 * neighbours differ.
 */
const burning = (): Effect => ({
  ms: 820,
  events: [[200, 'hit']],
  layers: [
    flare('#ff8a3c', 130, 760, 10),
    ...swarm(flame, [70, 90], 7, i => ({ ...upwards(7, 820, 62, 116)(i), turns: 0, s: 0.8 + ((i * 4) % 5) * 0.16 })),
    ...swarm(path(circle(0, 0, 3.6), '#ffd27a'), [10, 10], 9, upwards(9, 820, 150, 130), true),
  ],
});
/**
 * The night disc reaches 2.5 beyond the green one and serves as the outline. At 24 across, the
 * bubble leaves 2 free on each side of its box of 28.
 */
const bubble = path(circle(0, 0, 12), C.night) + path(circle(0, 0, 9.5), '#9ecb4a') + path(circle(3, -3.4, 3), '#f0ffc0');
/**
 * Both swarms get the full 860 in upwards, so their last particles fade out with the effect. The
 * wisps keep the tilt that upwards gives them and only change in size.
 */
const poisoning = (): Effect => ({
  ms: 860,
  events: [[220, 'hit']],
  layers: [
    flare('#a9d04f', 110, 800, 12),
    wave('#a9d04f', 860),
    ...swarm(path(stroke(pts('-26,6 -8,-6 10,4 28,-6'), 20, 0.1, 0), '#6f9a3a', { opacity: 0.75 }), [70, 40], 4, i => ({ ...upwards(4, 860, 96)(i), s: 1.2 })),
    ...swarm(bubble, [28, 28], 8, upwards(8, 860, 118)),
  ],
});
/**
 * One row per shard: x from the chest, height, and lean in degrees. The order also sets the timing
 * in freezing, so the outer shards break out first and the tallest, in the middle, comes last.
 */
const ICE = [
  [-54, 40, -22],
  [54, 44, 20],
  [-26, 66, -9],
  [28, 70, 10],
  [0, 88, 0],
] as const;
const freezing = (): Effect => ({
  ms: 820,
  events: [[150, 'hit']],
  layers: [
    flare('#bfeeff', 120, 700),
    wave('#bfeeff', 820),
    ...ICE.map(([x, h, lean], i): Layer => {
      // The shard is drawn with its foot at y 0 and its tip at -h, so that the facets can be given
      // as shares of the height.
      const d = `M-14 0L-9 ${-h * 0.72}L2 ${-h}L12 ${-h * 0.66}L15 0Z`;
      // Moving the art down by half its height centres it on the origin, so a resting y of FEET -
      // h / 2 puts the foot on the ground. For h 88 the centre is at 18 and the shard reaches from
      // -26 to 62. At its peak it is 1.08 times as tall, and h * 0.52 raises the centre to keep
      // the foot near the ground. The shards start 22 ms apart but settle together at 560.
      return {
        art: `<g transform="translate(0 ${h / 2})">${inked(d, '#8fd8ea')}${path(`M2 ${-h}L12 ${-h * 0.66}L15 0H3Z`, '#e4fbff')}${path(`M-14 0L-9 ${-h * 0.72}L-3 ${-h * 0.5}L-4 0Z`, '#4d9cb8')}</g>`,
        box: [44, h + 14],
        track: [
          [0, { x, y: FEET, r: lean, s: [0.6, 0.02], a: 0 }],
          [30 + i * 22, { x, y: FEET, r: lean, s: [0.6, 0.05], a: 1 }],
          [130 + i * 22, { x, y: FEET - h * 0.52, r: lean, s: [1.05, 1.08], a: 1 }, 'out'],
          [560, { x, y: FEET - h / 2, r: lean, s: 1, a: 1 }],
          [820, { x, y: FEET - h / 2 + 6, r: lean, s: [1.1, 0.9], a: 0 }],
        ],
      };
    }),
    ...swarm(star(0, 0, 8, '#ffffff'), [20, 20], 7, outwards(7, 104, 520, 140), true),
  ],
});
/**
 * The slice takes just the star out of impact, without its flare and sparks. That layer keeps its
 * own timing and has faded by 360, while the small stars fly on until 610.
 */
const stunning = (): Effect => ({
  ms: 620,
  events: [[120, 'hit']],
  layers: [flare('#ffd766', 110, 520), ...impact().layers.slice(1, 2), ...swarm(star(0, 0, 13, '#ffd766'), [36, 36], 7, outwards(7, 116, 520, 90))],
});
/** A seal: a strip of paper with a sign falls down and sticks. */
const sealing = (colour: string): Effect => ({
  ms: 860,
  events: [[240, 'hit']],
  layers: [
    flare(colour, 110, 780),
    wave(colour, 860),
    {
      art:
        inked(notched(-22, -52, 44, 104, 5), '#f1dfa4', 6) +
        path('M-22 -52H22V-42H-22ZM-22 42H22V52H-22Z', '#b93a2a') +
        path(
          stroke(pts('-11,-30 0,-32 12,-30'), 6, 0.7, 0.4) +
            stroke(pts('0,-32 -2,-8 1,12'), 6, 0.7, 0.5) +
            stroke(pts('-12,-8 2,-12 13,-6 4,6 -10,16 0,28 12,24'), 6, 0.6, 0.2),
          '#b93a2a',
        ),
      box: [60, 120],
      track: [
        [0, { y: -110, r: -24, s: 1.5, a: 0 }],
        [200, { y: 4, r: 6, s: 0.94, a: 1 }, 'in'],
        [290, { y: 0, r: 3, s: 1.04, a: 1 }],
        [640, { y: 0, r: 3, s: 1, a: 1 }],
        [860, { y: 0, r: 3, s: 1.3, a: 0 }],
      ],
    },
  ],
});
/**
 * Turns of 0 replaces the quarter turn from outwards, so that the signs fly apart without
 * tumbling. They are gone at 540, before the ground wave ends.
 */
const taunting = (): Effect => ({
  ms: 640,
  events: [[140, 'hit']],
  layers: [
    flare('#f0793c', 120, 560),
    wave('#f0793c', 640, 110),
    ...swarm(inked('M-7 -22L8 -24L3 -4L12 -5L-6 24L-1 4L-10 5Z', '#ff6a42', 5), [36, 62], 6, i => ({ ...outwards(6, 108, 480, 60)(i), turns: 0, s: 1.1 })),
  ],
});
const dazing = (): Effect => {
  // Each point goes on by 0.62 radians and out by 3.1. The 22 points make just over two windings
  // and end at a radius of 73.1; with half the stroke of 17 that is 81.6, inside the half box of
  // 85.
  const spiral = Array.from({ length: 22 }, (_, i) => [Math.cos(i * 0.62) * (8 + i * 3.1), Math.sin(i * 0.62) * (8 + i * 3.1)]);
  // The angle only grows, from -180 to 330, so the spiral spins in one direction from its entry to
  // its end.
  return {
    ms: 860,
    events: [[220, 'hit']],
    layers: [
      flare('#c9a8f0', 110, 780),
      {
        art: path(stroke(spiral, 17, 0.3, 0, 0.7), C.night, { opacity: 0.8 }) + path(stroke(spiral, 10, 0.3, 0, 0.7), '#d8c0ff'),
        box: [170, 170],
        track: [
          [0, { r: -180, s: 0.2, a: 0 }],
          [220, { r: 0, s: 1.05, a: 1 }, 'out'],
          [620, { r: 200, s: 1, a: 1 }],
          [860, { r: 330, s: 0.5, a: 0 }],
        ],
      },
    ],
  };
};

// ---- gains ----

const LEAF = path('M0 -14C9 -4 9 6 0 13C-9 6 -9 -4 0 -14Z', '#d8ffc0', { stroke: '#4f9a5a', 'stroke-width': 2 });
/**
 * The sign is fully open at 220, shortly before the hit event at 260, and then keeps turning
 * slowly while the leaves rise round it.
 */
const healing = (): Effect => ({
  ms: 900,
  events: [[260, 'hit']],
  layers: [
    pillar('#a8eea0', 860),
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
    ...swarm(LEAF, [30, 34], 7, upwards(7, 900, 130)),
  ],
});
/**
 * The shield closes in from one and a half times its size and is at its tightest at 180, on the
 * hit event. The small swell to 1.03 afterwards reads as a rebound.
 */
const shielding = (colour: string): Effect => ({
  ms: 700,
  events: [[180, 'hit']],
  layers: [
    flare(colour, 120, 560),
    {
      art: shield(0, 0, 92, colour),
      box: [200, 220],
      track: [
        [0, { s: 1.5, a: 0, r: -30 }],
        [180, { s: 0.95, a: 1 }, 'out'],
        [260, { s: 1.03, a: 1, r: 2 }],
        [440, { s: 1, a: 0.9, r: 4 }],
        [700, { s: 1.05, a: 0, r: 8 }],
      ],
    },
  ],
});
/**
 * Drawn pointing up; changing turns it by 180 degrees for a debuff.
 */
const ARROW = 'M0 -22L19 0H8V20H-8V0H-19Z';
/** A buff, which rises from the ground, or a debuff, which drains out of the fighter. */
const changing = (up: boolean): Effect => {
  const colour = up ? '#ffd766' : '#b48ae0';
  // The first number must match the count given to swarm below, since it sets how the particles
  // share the width.
  const way = upwards(5, 800, 120, 110);
  return {
    ms: 800,
    events: [[220, 'hit']],
    layers: [
      pillar(colour, 760),
      wave(colour, 800),
      ...swarm(inked(ARROW, mix(colour, '#ffffff', 0.2)) + path('M0 -22L19 0H8V20H2V-18Z', '#fff8dc', { opacity: 0.5 }), [50, 56], 5, i => {
        // The two ends are taken out of the flight so that they can be swapped.
        const { from, to, ...rest } = way(i);
        // A debuff flies the same line backwards: the first arrow of a buff goes from y 54 to -66,
        // that of a debuff from -66 to 54. Turns stays 0 in both cases. The half turn is then
        // written into each key of the track, because turns would only bring it about gradually
        // during the flight.
        return up ? { ...rest, from, to, turns: 0 } : { ...rest, from: to, to: from, turns: 0 };
      }).map(layer => (up ? layer : { ...layer, track: layer.track.map(([t, state, ease]) => [t, { ...state, r: 180 }, ease] as const) })),
    ],
  };
};
/**
 * The flame sign shoots up slightly past its place at 200, settles at 300 and then drifts upwards
 * as it fades. The hit event falls between the first two of these.
 */
const kindling = (): Effect => ({
  ms: 800,
  events: [[220, 'hit']],
  layers: [
    pillar('#ffc860', 760),
    {
      art: plainIcon('lantern-flame', 92, '#ffe9a8', C.night, 44),
      box: [130, 130],
      track: [
        [0, { s: 0.3, y: 40, a: 0 }],
        [200, { s: 1.14, y: -4, a: 1 }, 'out'],
        [300, { s: 1, y: 0, a: 1 }],
        [560, { y: -10, a: 1 }],
        [800, { y: -50, s: 0.7, a: 0 }],
      ],
    },
    ...swarm(path(circle(0, 0, 4), '#fff0b0'), [12, 12], 10, upwards(10, 800, 150, 120), true),
  ],
});
/** The fallback for an effect without a drawing: its sign in a glow that swells and fades. */
const signed = (word: string, ms = 760): Effect => {
  // One lookup gives both the sign and the colour, so flare, ground wave and icon match.
  const { outline, colour } = meaning(word);
  return {
    ms,
    events: [[200, 'hit']],
    layers: [
      flare(colour, 110, ms),
      wave(colour, ms),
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

/** The effects by the part of their code after eft_. */
const BLOWS: Readonly<Record<string, () => Effect>> = {
  // The table holds functions, so an effect is built only when it is asked for. Drawings that need
  // a colour or a direction are wrapped to fix it here; the others are entered directly.
  slash: () => swing('#ffb04a'),
  blade: () => swing('#ff8a4a', 116),
  counter: () => swing('#8fd8ea'),
  hit: impact,
  wound: wounding,
  water: washing,
  burn: burning,
  poison: poisoning,
  freeze: freezing,
  stun: stunning,
  silence: () => sealing('#c9a8f0'),
  seal: () => sealing('#c9a8f0'),
  taunt: taunting,
  daze: dazing,
  heal: healing,
  shield: () => shielding('#8fd8ea'),
  raise: () => changing(true),
  lower: () => changing(false),
  energy: kindling,
  // Keeps its fly_ because blow looks up the whole word first and strips that part only for the
  // camps.
  fly_arrow: () => flying('#ffd27a', arrow(), 40),
};
/**
 * Tries three sources in order: a drawing in BLOWS, a projectile in the colour of a camp, and at
 * last the sign of the word. So fly_arrow finds its own drawing, and fly_flame gets a flame in the
 * colour of that camp.
 */
export function blow(word: string): Effect {
  // The cast does not prove that the word is a camp. For any other word the lookup gives
  // undefined, and the question mark passes that on to the choice below.
  const colour = CAMPS[word.replace('fly_', '') as Camp]?.hi;
  return BLOWS[word]?.() ?? (colour ? flying(colour, lick(colour), 56) : signed(word));
}

// ---- states and auras: loops on a fighter ----

export function lasting(word: string): Effect {
  const { outline, colour } = meaning(word);
  // Spread into each result below. The events list is empty, as a state that goes on has no moment
  // of impact.
  const loop = { loop: true, events: [] };
  // These two words share a ring round the whole figure and differ only in colour. The length is
  // given to breathing as well as to ms, and the two must agree for the loop to close.
  if (word === 'shield' || word === 'ironwall') {
    const ring = shield(0, 0, 88, word === 'shield' ? '#8fd8ea' : colour);
    return { ...loop, ms: 2600, layers: [{ art: ring, box: [190, 200], track: breathing(2600, { s: 0.97, a: 0.45 }, { s: 1.02, a: 0.75 }) }] };
  }
  // Stars circle for both words; again the last argument of orbit repeats ms.
  if (word === 'stun' || word === 'daze')
    return { ...loop, ms: 1400, layers: orbit(star(0, 0, 10, word === 'stun' ? '#ffd766' : colour), [30, 30], 4, 42, 12, 1400) };
  // Any other word gets its small sign on a glow, which bobs up by 7 and back.
  return {
    ...loop,
    ms: 1300,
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
 * Centred on the origin without the FEET offset that wave uses, so whoever places it must put it
 * at ground level.
 */
export const underfoot = (colour: string): Effect => ({
  ms: 2400,
  loop: true,
  events: [],
  layers: [
    { art: aura(0, 0, 78, colour), box: [220, 90], light: true, track: breathing(2400, { s: 0.96, a: 0.7 }, { s: 1.06, a: 1 }) },
    ...orbit(path(circle(0, 0, 4), mix(colour, '#ffffff', 0.5)), [12, 12], 5, 74, 20, 2400),
  ],
});
/** Ink that rises around a beaten fighter as he leaves. */
export const inkRising = (): Effect => ({
  ms: 900,
  layers: swarm(path(stroke(pts('0,24 -4,0 2,-26'), 15, 0.3, 0), C.night, { opacity: 0.8 }), [30, 64], 8, upwards(8, 900, 110)),
});
