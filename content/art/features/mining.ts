// The mine: its gallery, the ores, the furnace and its fire, and the anvil where ore is cracked.
import { C, QUALITIES } from '../../../src/rules/colours';
import shenbingminingitem from '../../tables/shenbingminingitem';
import { range } from '../../world/words';
import { type Forms, form, INK, part } from '../draw/inked';
import { at, box, circle, glow, linear, mix, n1, oval, path, rng, svg } from '../draw/shape';
import { breathing, moving } from '../effects/tracks';
import { centred, pictures } from '../family';
import { iconPath, named, numbered, spinePath } from '../paths';
import { disc, emblem, filled } from '../things/emblems';
import { TILE } from '../things/tile';

const lines = (d: string, colour: string, width: number) =>
  path(d, 'none', { stroke: colour, 'stroke-width': width, 'stroke-linecap': 'round', 'stroke-linejoin': 'round' });
/**
 * The ink of all forms in one call goes down first and their art on top, so the outline of one
 * form does not cut across the colours of its neighbour. Forms that must overlap with a line
 * between them need separate calls, as the lantern and the rock in the gallery have.
 */
function inked(...forms: Forms[]): string {
  const { ink, art } = part(forms);
  return path(ink, INK, { stroke: INK, 'stroke-width': 6, 'stroke-linejoin': 'round' }) + art;
}

/** Outline and veins of the four ores: the older, the more shines through. */
const ORES = [
  ['M-52 34L-58 -4L-28 -34L22 -38L54 -8L50 36L0 46Z', 'M-26 -8L-6 4L-10 24', '#e6eade'],
  ['M-58 32L-50 -18L-18 -30L4 -52L44 -34L60 14L40 44L-22 48Z', 'M-34 4L-8 -6L8 14L34 4M8 14L2 34', '#8ff0a0'],
  ['M-60 36L-62 -10L-40 -44L-18 -32L6 -66L30 -36L52 -44L64 8L44 46L-20 52Z', 'M-40 -18L-20 6L6 -8L26 14L46 -10M6 -8V-40M-20 6L-26 32M26 14L20 36', '#8ad8ff'],
  [
    'M-52 44L-70 -2L-46 -14L-50 -54L-18 -40L2 -76L24 -40L56 -54L48 -12L72 4L48 48L0 58Z',
    'M0 -16L18 4L0 24L-18 4ZM0 -16L2 -52M18 4L48 6M-18 4L-46 4M0 24V44M10 -6L36 -34M-10 -6L-32 -32',
    '#e8b8ff',
  ],
];
/**
 * Quality counts from 1 and must not exceed the length of ORES: ORES is read at quality - 1, but
 * QUALITIES at quality itself. The inner glow grows from 0.12 for quality 1 to 0.48 for quality 4.
 * The veins are drawn twice, 8 wide in ink and then 4 wide in light, which leaves a dark edge of 2
 * on both sides.
 */
function ore(quality: number): string {
  const [outline, veins, light] = ORES[quality - 1];
  const body = form(outline, mix('#46525c', QUALITIES[quality].lo, 0.5), {
    light: 'M-10 -80L0 -14L80 0V-80Z',
    shade: 'M-80 10L0 28L80 20V70H-80Z',
    over: glow(0, 4, 44, 36, light, 0.12 * quality) + lines(veins, INK, 8) + lines(veins, light, 4),
  });
  return inked(body);
}

const BRICK = '#8a6450';
/**
 * The order runs from back to front: legs, brick belly, gold rim, and last the dark mouth, which
 * covers the joints of the brickwork behind it.
 */
const furnace = () =>
  inked(
    [-62, 38].map(x => form(`M${x} 70h24l-3 34h-18Z`, '#4a3a38')),
    form('M-60 -34C-102 -4 -96 62 -58 82H58C96 62 102 -4 60 -34Z', BRICK, {
      light: oval(54, 10, 26, 46),
      shade: 'M-110 -40H-50Q-80 40 -20 90H-110Z',
      over: lines('M-90 0H90M-90 30H90M-90 58H90M-44 -30V0M0 -30V0M44 -30V0M-62 0V30M62 0V30M-50 30V58M50 30V58', '#4a3028', 2),
    }),
    form('M-74 -52H74L64 -28H-64Z', C.gold, { light: box(-74, -52, 150, 8) }),
    form('M-34 70V38Q-34 8 0 8Q34 8 34 38V70Z', '#1a1214', { round: 0 }),
  );
/**
 * The path starts and ends at 0,0, the foot of the flame, so a change of size leaves the foot in
 * place.
 */
const flame = (size: number, colour: string) =>
  at(0, 0, path('M0 0C-26 0 -30 -22 -18 -38C-16 -28 -8 -30 -10 -44C-8 -52 -2 -56 4 -62C4 -44 26 -40 24 -18C22 -4 12 0 0 0Z', colour), size);
/**
 * The two flames move against each other: while the outer one is low and leans to -4, the inner
 * one is tall and leans to 6, and half a breath later it is the other way round. Each track has
 * the same 700 ms as the loop; a different length would break the rhythm where the loop starts
 * again.
 */
const fire = () =>
  moving({
    ms: 700,
    loop: true,
    layers: [
      { art: glow(0, -20, 70, 60, C.amber, 0.7), box: [150, 170], track: breathing(700, { a: 0.6 }, { a: 1 }), light: true },
      { art: flame(1, C.ember), box: [70, 130], track: breathing(700, { s: [1, 0.85], r: -4 }, { s: [0.92, 1], r: 4 }) },
      { art: flame(0.62, C.goldHi), box: [50, 90], track: breathing(700, { s: [0.9, 1.1], r: 6 }, { s: [1, 0.85], r: -6 }) },
    ],
  });
/**
 * The light swells and brightens in place while the ore rises by 6, both in the same 2200 ms. The
 * colour of the light is that of the veins, from the same entry of ORES.
 */
const shimmering = (quality: number) =>
  moving({
    ms: 2200,
    loop: true,
    layers: [
      { art: glow(0, 0, 100, 100, ORES[quality - 1][2], 0.55), box: [204, 204], track: breathing(2200, { a: 0.4, s: 0.85 }, { a: 1 }), light: true },
      { art: ore(quality), box: [160, 170], track: breathing(2200, { y: 0 }, { y: -6 }) },
    ],
  });

/** Rings of rock that grow lighter towards the lamp, timber in front, and the floor on which the miner stands at y 640. */
function gallery(): string {
  // All six arches draw from this one sequence, 15 numbers each, in order. Another number of
  // points, or an extra call in between, changes the shape of every arch that follows.
  const random = rng(35);
  // Half an ellipse in 14 steps, from the left foot over the top to the right foot. Step 0 lies at
  // y 640 to the left of x 360, step 7 straight above 360, step 14 at y 640 on the right. The
  // factor `rough` moves each point in or out, which gives the broken edge; Z closes the arch
  // along the floor.
  const arch = (rx: number, ry: number) =>
    `M${range(15, 0)
      .map(i => {
        const [angle, rough] = [(Math.PI * i) / 14, 0.92 + 0.16 * random()];
        return `${n1(360 - rx * rough * Math.cos(angle))} ${n1(640 - ry * rough * Math.sin(angle))}`;
      })
      .join('L')}Z`;
  // The arches shrink as i grows, and each is painted over the one before, so the order must stay
  // from large to small. Arch 0 has radii 600 and 740 with 0.06 of mist; arch 5 has 160 and 260
  // with 0.81.
  const rock = range(6, 0).map(i => path(arch(600 - 88 * i, 740 - 96 * i), mix(C.ink, C.mist, 0.06 + 0.15 * i)));
  const floor = linear([
    [0, '#4a6260'],
    [0.25, C.deep],
    [1, C.night],
  ]);
  // The strip of light spans the whole width from y 190 to 208. Of the three timbers only the
  // beam, at 196 to 228, meets it; the posts begin at 214.
  const timber = (d: string) => form(d, '#6d4a32', { light: box(0, 190, 720, 18), soak: true });
  // Each entry is x, y and turn of a cluster. The middle crystal (dx 0) is 42 high and comes last,
  // so it stands before the two side ones, which are 28 high and lean outwards because their tips
  // lie at dx but their feet only at dx / 2.
  const crystals = [
    [196, 430, -50],
    [540, 380, 50],
    [250, 316, -20],
    [676, 620, 10],
  ].map(([x, y, turn]) =>
    at(
      x,
      y,
      glow(0, -12, 40, 40, '#8ad8ff', 0.4) +
        inked(
          [-14, 14, 0].map(dx =>
            form(`M${dx / 2 - 7} 0L${dx - 8} ${dx ? -18 : -30}L${dx} ${dx ? -28 : -42}L${dx + 8} ${dx ? -18 : -30}L${dx / 2 + 7} 0Z`, '#7cc4dc', {
              light: box(dx, -50, 10, 50),
            }),
          ),
        ),
      0.8,
      turn,
    ),
  );
  // The picture covers y -160 to 1440, so the night behind and the floor, which runs from 610 for
  // 830, both end exactly at the lower edge. The floor has to follow the rock: it hides the lowest
  // 30 of the arches, whose feet are at 640. Its gradient must be in the output as floor.def, or
  // floor.url would point to nothing.
  return svg(
    720,
    1600,
    path(box(0, -160, 720, 1600), C.night) +
      rock.join('') +
      glow(360, 470, 300, 260, '#ffd88c', 0.5) +
      floor.def +
      path(box(0, 610, 720, 830), floor.url) +
      crystals.join('') +
      inked(timber('M124 640L134 214H162L158 640Z'), timber('M596 640L586 214H558L562 640Z'), timber(box(104, 196, 512, 32))) +
      lines('M360 230V262', INK, 4) +
      glow(360, 292, 90, 90, C.goldHi, 0.7) +
      inked(
        form(oval(360, 292, 24, 28), '#ffc864', { light: circle(362, 292, 14), lt: 0.8 }),
        [260, 316].map(y => form(box(345, y, 30, 8), C.red)),
      ) +
      path(oval(470, 642, 120, 16), INK, { opacity: 0.4 }) +
      inked(
        form('M384 640L376 584L410 534L468 512L530 540L566 596L560 642Z', '#5b6c72', {
          light: 'M410 534L468 512L530 540L480 572Z',
          shade: 'M480 572L530 540L570 600V650H470Z',
          over: lines('M420 580L446 596L438 622M500 596L524 610', C.goldHi, 4),
        }),
      ),
    0,
    -160,
  );
}

/**
 * Numbers arrive as text from the patterns: shenbing_3002 captures "02", which gives disc(2). An
 * ore's digit must be 1 to 4, the qualities for which ORES has an entry. The moves cover the same
 * four, as ore_1 to ore_4.
 */
export default pictures({
  draws: [
    [/^ui\/train\/\w+$/, () => emblem(filled('anvil-impact', 'steel'))],
    [/^ui\/mining\/gallery$/, () => ({ svg: gallery(), size: [720, 1600], opaque: true, group: 'ui/mining/gallery' })],
    [/^ui\/mining\/furnace$/, () => centred('mining', 200, 220, furnace())],
    [/^icon\/item\/item_ore_(\d)$/, n => centred('things', TILE, TILE, at(0, 3, ore(Number(n)), 0.62))],
    [/^ui\/shenbing\/shenbing_30(\d\d)$/, n => disc(Number(n))],
  ],
  moves: { eft_ui_01: fire, ...Object.fromEntries(range(ORES.length).map(quality => [`ore_${quality}`, () => shimmering(quality)])) },
  paths: [
    ...named(shenbingminingitem, ['code'], iconPath),
    ...named(shenbingminingitem, ['spineCode'], spinePath),
    ...numbered('ui/shenbing/shenbing_', 3001, 3004),
  ],
});
