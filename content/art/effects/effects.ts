// Effects of the interface that move: frames, lights, bursts, banners; and which effect a code means.
import { C, CAMPS, QUALITIES } from '../../../src/rules/colours';
import { circle, glow, mix, notched, path, pts, stroke } from '../draw/shape';
import { lantern } from '../land/landmarks';
import { plainIcon } from '../things/icon';
import { star } from '../things/tile';
import type { Skeleton } from '../types';
import { blow, inkRising, lasting, underfoot } from './blows';
import { rays, splash } from './strokes';
import { breathing, type Effect, type Layer, moving } from './tracks';

// ---- frames and lights of the interface ----

const corners = (s: number) => {
  // The near and far edge of a square of side s round the origin; they serve for both x and y.
  const [a, b] = [-s / 2, s / 2];
  // Four separate corner brackets with arms of 19. For s at 120 the first runs from (-60, -41) up
  // to (-60, -60) and across to (-41, -60).
  const d = `M${a} ${a + 19}V${a}H${a + 19}M${b - 19} ${a}H${b}V${a + 19}M${b} ${b - 19}V${b}H${b - 19}M${a + 19} ${b}H${a}V${b - 19}`;
  // The dark stroke goes first and is 4 wider, which leaves an edge of 2 on both sides of the
  // gold.
  return path(d, 'none', { stroke: C.line, 'stroke-width': 9 }) + path(d, 'none', { stroke: C.goldHi, 'stroke-width': 5 });
};
/**
 * The frame swells by 7% and returns once a second. Breathing must get the same 1000 as ms.
 */
const select = (): Effect => ({ ms: 1000, loop: true, layers: [{ art: corners(120), box: [140, 140], track: breathing(1000, { s: 1 }, { s: 1.07 }) }] });
/**
 * The rays make one full turn, and 0 and 360 look the same, so the loop has no visible seam. The
 * glow beats twice in that time and ends on the size it began with. Art and boxes scale with r, so
 * one drawing serves anything from a small seal to a large backdrop.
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
 * A square of 104 with notched corners. The box of 120 in tileLight leaves 8 on each side, room
 * for the outer half of the widest stroke.
 */
const TILE_RIM = notched(-52, -52, 104, 104, 10);
/** Light on the rim of a tile, and two sparks that run round it. */
function tileLight(colour: string): Effect {
  const ms = 2800;
  // The corners in the order in which the sparks pass them, just inside the rim. Neighbours in
  // this list must be neighbours on the tile, or a spark would cut across it.
  const way = pts('-51,-51 51,-51 51,51 -51,51 -51,-51');
  // Makes a spark that begins at the corner numbered from. Starting one at 0 and the other at 2
  // keeps them opposite each other all the way round.
  const spark = (from: number): Layer => ({
    art: glow(0, 0, 17, 17, colour, 1) + path(circle(0, 0, 3.4), '#ffffff'),
    box: [36, 36],
    light: true,
    track: [0, 1, 2, 3, 4].map(k => {
      // The remainder wraps round after the fourth corner: with from at 2 the stops are 2, 3, 0, 1
      // and 2 again. Ending where it began closes the loop.
      const [x, y] = way[(k + from) % 4];
      // Five stops over four sides, so each side takes 700 ms.
      return [(k / 4) * ms, { x, y }] as const;
    }),
  });
  // A wide faint stroke for the shimmer, with a thin pale one on top for the edge itself.
  const rim =
    path(TILE_RIM, 'none', { stroke: colour, 'stroke-width': 9, opacity: 0.45 }) +
    path(TILE_RIM, 'none', { stroke: mix(colour, '#ffffff', 0.6), 'stroke-width': 2.6 });
  return {
    ms,
    loop: true,
    events: [],
    layers: [{ art: rim, box: [120, 120], light: true, track: breathing(ms, { a: 0.25 }, { a: 0.9 }) }, spark(0), spark(2)],
  };
}
/**
 * The outline that both strokes of buttonGlow follow. The shape is much wider than high, which is
 * why the pulse there stretches it by 3% across but 8% upwards: that adds about 7 and 5, nearly
 * the same margin all round.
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
/**
 * Returns all the stars as one piece of art. They fly apart because burst scales the whole layer,
 * not because each has a track.
 */
const sparks = (colour: string, r: number) =>
  Array.from({ length: 12 }, (_, i) => {
    // Steps of 30 degrees, with a small offset that keeps the first star off the horizontal axis.
    const a = (i / 12) * 2 * Math.PI + 0.2;
    // Three distances in turn, at 0.72, 0.85 and 0.98 of r; for r at 150 they are 108, 127.5 and
    // 147.
    const d = r * (0.72 + 0.26 * (((i * 7) % 3) / 2));
    // The size follows the same rhythm as the distance: 7, 10 and 13, so the outer stars are the
    // larger ones.
    return star(Math.cos(a) * d, Math.sin(a) * d, 7 + (i % 3) * 3, i % 2 ? '#fff8e0' : colour);
  }).join('');
/** The burst for a gain: a ring, rays, and stars that fly apart. */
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
/** One broad stroke with dry ends. */
const BAND =
  stroke(pts('-300,10 -150,-2 120,2 300,-14'), 136, 0.74, 0.72, 0.45) +
  [-58, -38, -16, 6, 28, 50]
    .map((y, i) => stroke(pts(`${-346 + ((i * 37) % 50)},${y + 12} -240,${y + 4} 0,${y} 240,${y - 8} ${352 - ((i * 53) % 60)},${y - 14}`), 24, 0.1, 0, 0.5))
    .join('');
/** The brushed band behind the word of an outcome. */
const banner = (won: boolean): Effect => ({
  ms: 1200,
  stays: 12_000,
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
      after: [
        [0, { r: 12 }],
        [12_000, { r: 372 }],
      ],
    },
    {
      art:
        path(BAND, C.night, { opacity: 0.94 }) +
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
 * Takes only the outline out of the markup that splash returns, so that banner can fill both blots
 * as one path. The colour given to splash is lost with the rest of its markup. The space before d
 * in the pattern keeps it from matching an id, and a blot without an outline adds nothing.
 */
function splashes(colour: string) {
  // Each row holds x, y, radius and seed; one blot for either end of the band.
  return [
    [-250, -10, 60, 3],
    [270, -20, 70, 5],
  ]
    .map(([x, y, r, seed]) => splash(x, y, r, colour, seed, 12).match(/ d="([^"]+)"/)?.[1] ?? '')
    .join('');
}

/**
 * The ring is fully faded at 900, so its jump back to the small size is not seen when the loop
 * starts again. The hand is mirrored first, then turned, then moved, since SVG applies such a list
 * from right to left.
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
      art: `<g transform="translate(30 34) rotate(88) scale(-1 1)">${plainIcon('pointing', 74, '#fff3d0', C.line, 40)}</g>`,
      box: [170, 170],
      track: breathing(900, { x: 0, y: 0 }, { x: 12, y: 14 }),
    },
  ],
});

/** A hero's arrival: light gathers from all sides, then opens. */
function gathering(): Effect {
  const ms = 2000;
  // The moment when gathering turns into opening; three layers take their keys from it. The last
  // spark sets off at 650 and is gone at 1350, so a much earlier opening would overlap with sparks
  // still on their way.
  const open = 1450;
  const spark = (i: number): Layer => {
    // Steps of 2.4 radians, about 137 degrees, send sparks that follow each other in from
    // different sides. The starts repeat after six, so the twelve sparks come in six pairs, 130 ms
    // apart.
    const [angle, begin] = [i * 2.4, (i % 6) * 130];
    // The waiting place, 250 from the centre. The spark stays there unseen until its turn and then
    // speeds up on the way in.
    const far = { x: 250 * Math.cos(angle), y: 250 * Math.sin(angle), s: 1.2 };
    return {
      art: glow(0, 0, 22, 22, '#ffcf78', 1) + path(circle(0, 0, 4.5), '#fffbe6'),
      box: [46, 46],
      light: true,
      track: [
        [0, { ...far, a: 0 }],
        [begin, { ...far, a: 0 }],
        [begin + 120, { ...far, a: 1 }],
        [begin + 640, { x: 0, y: 0, s: 0.5, a: 1 }, 'in'],
        [begin + 700, { x: 0, y: 0, s: 0.4, a: 0 }],
        [ms, { x: 0, y: 0, s: 0.4, a: 0 }],
      ],
    };
  };
  // Plays once and does not fade to nothing: rays and glow still stand at 0.9 in the last key, and
  // only the ring and the sparks have gone.
  return {
    ms,
    layers: [
      {
        art: rays(0, 0, 220, '#ffd88c', 16, 0.9),
        box: [440, 440],
        light: true,
        track: [
          [0, { s: 0.2, a: 0 }],
          [open, { s: 0.8, r: 40, a: 0.8 }, 'in'],
          [open + 200, { s: 1.25, r: 52, a: 1 }, 'out'],
          [ms, { s: 1.3, r: 62, a: 0.9 }],
        ],
      },
      {
        art: glow(0, 0, 120, 120, '#ffe9b0', 1),
        box: [240, 240],
        light: true,
        track: [
          [0, { s: 0.15, a: 0.4 }],
          [open, { s: 0.8, a: 1 }, 'in'],
          [open + 160, { s: 1.9, a: 1 }, 'out'],
          [ms, { s: 1.5, a: 0.9 }],
        ],
      },
      {
        art: path(circle(0, 0, 150) + circle(0, 0, 138), '#fff0c8', { 'fill-rule': 'evenodd' }),
        box: [304, 304],
        light: true,
        track: [
          [0, { s: 0.1, a: 0 }],
          [open, { s: 0.1, a: 0 }],
          [open + 40, { s: 0.3, a: 1 }],
          [ms, { s: 1.7, a: 0 }, 'out'],
        ],
      },
      ...Array.from({ length: 12 }, (_, i) => spark(i)),
    ],
  };
}
function fireflies(): Effect {
  const ms = 9000;
  const spark = (_: unknown, i: number): Layer => {
    // Scatters the fireflies without chance, so the picture is the same each time. x falls between
    // -310 and 309 and y between -400 and 479; the second one, for example, sits at (-113, -89).
    const [x, y] = [((i * 197) % 620) - 310, ((i * 311) % 880) - 400];
    const out = { x, y, a: 0 };
    // Halfway up the climb, where the light is brightest; the sideways drift is -26, 0 or 26.
    const lit = { x: x + (i % 3) * 26 - 26, y: y - 46, a: 0.9 };
    const away = { x, y: y - 92, a: 0 };
    // Even fireflies run half a cycle ahead of odd ones, so that some are lit at any time. Their
    // return from the top to the bottom falls inside the loop and is squeezed into 1 ms; both
    // places have zero opacity, so the jump stays hidden. For odd ones the same jump falls on the
    // restart.
    return {
      art: glow(0, 0, 13, 13, '#ffd98a', 1) + path(circle(0, 0, 2.6), '#fffbe6'),
      box: [28, 28],
      light: true,
      track:
        i % 2
          ? [
              [0, out],
              [ms / 2, lit, 'both'],
              [ms, away, 'both'],
            ]
          : [
              [0, lit],
              [ms / 2 - 1, away, 'both'],
              [ms / 2, out],
              [ms, lit, 'both'],
            ],
    };
  };
  return { ms, loop: true, layers: Array.from({ length: 16 }, spark) };
}

/** The loading spinner: a lantern inside a turning brush stroke. */
const waiting = (): Effect => {
  // The 14 points cover about 283 degrees of a circle. The gap that remains is what makes the
  // turning visible.
  const ring = Array.from({ length: 14 }, (_, i) => [46 * Math.cos(i * 0.38), 46 * Math.sin(i * 0.38)]);
  // Glow, ring and lantern all take 1400, so they come back to their first state together. The
  // ring makes one full turn in that time.
  return {
    ms: 1400,
    loop: true,
    events: [],
    layers: [
      { art: glow(0, 0, 60, 60, '#ffb84e', 0.9), box: [120, 120], light: true, track: breathing(1400, { s: 0.9, a: 0.6 }, { s: 1.1, a: 1 }) },
      {
        art: path(stroke(ring, 15, 0, 0.3, 0.85), C.line) + path(stroke(ring, 9, 0, 0.3, 0.85), C.goldHi),
        box: [116, 116],
        track: [
          [0, { r: 0 }],
          [1400, { r: 360 }],
        ],
      },
      { art: lantern(0, -18, 36, { cord: 8, shine: 0.1 }), box: [60, 90], track: breathing(1400, { r: -7 }, { r: 7 }) },
    ],
  };
};
/**
 * Positions in QUALITIES for codes that name a colour instead of ending in a number.
 */
const QUALITY_WORDS: Readonly<Record<string, number>> = { green: 2, blue: 3, purple: 4, orange: 5, red: 6, gold: 7 };
const colourOf = (code: string) => {
  // The name may stand anywhere in the code; if several fit, the first in the table wins.
  const word = Object.keys(QUALITY_WORDS).find(name => code.includes(name));
  // Without a colour name the digits after the last underscore count, so a code ending in _3 gives
  // 3. With neither, 5 is used.
  const n = word ? QUALITY_WORDS[word] : Number(code.match(/_(\d+)$/)?.[1] ?? 5);
  // Clamped to 1 to 8 so that the lookup stays in that range: 12 becomes 8 and 0 becomes 1.
  return QUALITIES[Math.max(1, Math.min(8, n))].main;
};
/** Effects by their codes; the first that fits is taken. */
const EFFECTS: readonly (readonly [RegExp, (code: string) => Effect])[] = [
  [/^effect_hurt|^ui_hurt$/, () => blow('hit')],
  [/^eft_life/, () => blow('heal')],
  [/^state_/, code => lasting(code.slice(6))],
  [/^eft_(?!ui_|special|artifact|shenbing|heartlaw)/, code => blow(code.slice(4))],
  [/^ui_select|^ui_frame4/, select],
  [/^ui_frame|^ui_0/, () => tileLight('#ffdc8a')],
  [/^ui_tx/, () => tileLight('#9ae4e8')],
  // behind the seal of a camp
  [/^ui_godlight/, () => turningRays('#d8c6f6', 34)],
  [/^ui_button/, code => buttonGlow(code.endsWith('_4') ? QUALITIES[2].hi : C.goldHi)],
  [/^ui_finger/, pointing],
  [/^effect_ui_hd$/, fireflies],
  [/^ui_waiting/, waiting],
  [/^ui_soul/, () => burst('#ffd27a', 46, 1200)],
  // long enough to read the new level in it
  [/^eft_ui_13$/, () => burst('#ffd27a', 210, 1900)],
  [/^ui_victory|^ui_cross|^ui_fighting|^ui_popup|^ui_skill/, () => banner(true)],
  [/^ui_fail/, () => banner(false)],
  [/^ui_die$/, inkRising],
  [/^(ui_backlight|eft_ui_(109|236|10|22|35|234)$|qy_glow|eft_special|eft_artifact|eft_shenbing|eft_heartlaw)/, () => turningRays('#ffd88c', 120)],
  [/^ui_advanced|^ui_upstar/, () => turningRays('#ffd88c', 260)],
  [/^ui_summon/, gathering],
  [/^(chouka|jian)/, code => burst(colourOf(code), 190, 1100)],
  [/^aura_turn$/, () => underfoot('#ffd27a')],
  [/^ui_zhenfa|^ui_dt|^aura_/, code => underfoot(CAMPS[(['pine', 'flame', 'tide', 'moon'] as const)[code.length % 4]].hi)],
  [/^(ui|eft_ui|effect)_/, () => burst('#ffd27a')],
];
/**
 * The order of EFFECTS decides, so a narrow pattern must stand above a wider one: eft_ui_13 gets
 * its own long burst, while an eft_ui_ code with no row of its own falls through to the last one.
 * The drawing is built anew on each call from the full code, and moving turns it into a skeleton.
 * A code that fits no pattern gives undefined, which the caller has to handle.
 */
export function effect(code: string): Skeleton | undefined {
  const found = EFFECTS.find(([pattern]) => pattern.test(code));
  return found && moving(found[1](code));
}
