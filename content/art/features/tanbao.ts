// The Treasure Hunt: its chart, the places on it, the clues, and the spots where teams dig.
import { C } from '../../../src/rules/colours';
import tanbaoissue from '../../tables/tanbaoissue';
import { roundLine } from '../draw/pen';
import { at, circle, clip, curve, glow, group, oval, path, pts, rng, stroke } from '../draw/shape';
import { centred, pictures, piece } from '../family';
import { type Building, building } from '../land/buildings';
import { type GroundKind, HOUR, type HourName, range, scene } from '../land/scenery';
import { below, named, numbered } from '../paths';
import { emblem, filled } from '../things/emblems';
import type { Material } from '../things/icon';

/** The outline and material of each clue: treasures from 101, common clues from 108. */
const CLUES: Readonly<Record<string, readonly [string, Material]>> = {
  '101': ['swap-bag', 'wood'],
  '102': ['covered-jar', 'leaf'],
  '103': ['locked-chest', 'water'],
  '104': ['crystal-cluster', 'jade'],
  '105': ['gold-stack', 'gold'],
  '106': ['open-treasure-chest', 'gold'],
  '108': ['footsteps', 'leaf'],
  '109': ['scroll-unfurled', 'paper'],
  '110': ['key', 'violet'],
  '111': ['spyglass', 'gold'],
  '112': ['treasure-map', 'blood'],
};

// ---- the map ----

const PLACES: readonly (readonly [Building, HourName, GroundKind])[] = [
  ['ship', 'dusk', 'water'],
  ['farm', 'jade', 'grass'],
  ['stall', 'night', 'stone'],
  ['cave', 'dawn', 'earth'],
  ['tent', 'ember', 'sand'],
  ['watch', 'snow', 'snow'],
];
/**
 * Each key is both a name that the ring pattern accepts and a path that the export lists, so a new
 * look needs only an entry here. A look without an entry is left undrawn, and two looks share one
 * colour.
 */
const RINGS: Readonly<Record<string, string>> = { shut: '#8a7a58', empty: '#8a7a58', gift: C.green, go: C.gold, busy: C.blue, done: C.goldHi, lost: C.red };
/**
 * Radius of the round window that shows a place. The ring is drawn 2 units further out, at 68, so
 * it sits over the cut edge; its wider line of 13 reaches 74.5, which still fits in the half-width
 * of 80 of its own canvas.
 */
const R = 66;

/**
 * Cuts a square landscape to a disc and stands a house in it. The pattern in the export admits 1
 * to 6 only, so n - 1 stays inside PLACES; a seventh place needs a wider pattern as well as a row.
 */
function place(n: number) {
  const [house, hour, ground] = PLACES[n - 1];
  // The seed differs for each place, so two places with like settings still get different hills:
  // place 3 uses 33. The picture keeps its look only while its number stays the same.
  const land = scene({ w: 2 * R, h: 2 * R, hour, ground, seed: 11 * n, horizon: 0.7, layers: [{ depth: 0.2, height: 60, count: 3, step: 3 }] });
  // The land is drawn from its top left corner, while the circle and the canvas are centred on
  // 0,0. Moving it by -R both ways puts its middle on the centre. The house is inside the clip
  // too, so nothing of it can stick out of the disc.
  return centred('hunt', 2 * R, 2 * R, clip(circle(0, 0, R), at(-R, -R, land) + at(0, 42, building(house, 0.48))));
}

/**
 * The dark line has to come first: the coloured one, 6 wide, then covers its middle and leaves a
 * dark edge of 3.5 on either side.
 */
const ring = (colour: string) => centred('hunt', 160, 160, roundLine(circle(0, 0, R + 2), C.line, 13) + roundLine(circle(0, 0, R + 2), colour, 6));

/** Pale hills, a river, and a dotted trail from place to place. */
function chart() {
  // Spreads dusk into a new object to swap its mist for the paper colour, so the shared HOUR entry
  // keeps its own mist for other pictures.
  const hills = (x: number, y: number, seed: number) =>
    group(at(x, y, range(280, 120, { depth: 0.75, height: 120, count: 3 }, { ...HOUR.dusk, mist: C.paper }, seed)), { opacity: 0.26 });
  const river = path(stroke(pts('0,318 150,290 330,352 520,322 680,338'), 22, 0.1, 0.1), '#7fa9a4', { opacity: 0.4 });
  // The trail runs to the right, turns back to the left lower down and then goes right again,
  // ending at 565,438. The places themselves are not drawn here, so moving a point shifts the dots
  // alone.
  const trail = curve(pts('115,88 230,110 340,168 455,190 565,128 660,230 560,330 380,352 230,330 115,398 225,420 340,478 455,490 565,438'), false);
  // Dashes of 2 with gaps of 15 give one mark every 17 units; at a width of 5 they read as dots
  // instead of a line.
  const dots = roundLine(trail, '#a5482c', 5, { 'stroke-dasharray': '2 15', opacity: 0.7 });
  return piece('hunt', 680, 684, hills(200, -10, 4) + hills(380, 250, 9) + hills(20, 560, 14) + hills(390, 570, 21) + river + dots);
}

/** A bank of mist that covers the map while its clues change. */
function mist() {
  // The generator starts afresh from a fixed seed in each call, so the mist comes out the same
  // every time. Each puff takes three numbers, for x, y and radius in that order; one more call in
  // between would shift all the puffs after it.
  const roll = rng(7);
  // Three columns and nine rows, filled row by row. Puff 13 is in column 1 and row 4, so it starts
  // from x 180 and y 298 before the random shift is added.
  const puffs = Array.from({ length: 27 }, (_, i) => glow(100 + 80 * (i % 3) + 20 * roll(), 110 + 47 * Math.floor(i / 3), 80 + 15 * roll(), 100, C.paperHi, 1));
  return piece('hunt', 360, 600, puffs.join(''), { scale: 0.5 });
}

// ---- a spot ----

/** A digging spot: a hole in a mound, with a spade beside it. Gold lies around a prime one. */
function spot(isPrime: boolean) {
  const inked = (d: string, fill: string) => path(d, fill, { stroke: C.line, 'stroke-width': 3, 'stroke-linejoin': 'round' });
  const mound = inked(curve(pts('-78,26 -58,4 -22,-4 24,-6 60,4 80,26 40,40 -36,40')), isPrime ? '#c49a52' : '#a88660');
  // The smaller oval lies 4 units lower than the rim, so the dark rim shows mostly above it and
  // the hole seems deep. At a prime spot that oval is gold.
  const hole = inked(oval(0, 20, 42, 12), '#3a2a20') + path(oval(0, 24, 32, 6), isPrime ? C.gold : '#241812');
  // The parts overlap by a unit or two: the shaft ends at -16 and the blade, painted after it,
  // begins at -18. That hides the joints when the whole spade is tilted by 14 degrees.
  const spade = at(
    60,
    12,
    inked('M-2.5 -52h5v36h-5Z', '#b9854a') + inked('M-9 -58h18v7h-18Z', '#b9854a') + inked('M-10 -18h20v14L0 6L-10 -4Z', '#b8c6c8'),
    1,
    14,
  );
  // The index narrows the stones in turn, with half-widths of 8, 7 and 6, while their height stays
  // the same.
  const stones = pts('-60,18 -46,30 46,31').map(([x, y], i) => inked(oval(x, y, 8 - i, 5), isPrime ? C.goldHi : '#8d9590'));
  return centred('hunt', 180, 110, (isPrime ? glow(0, 4, 88, 50, C.amber, 0.8) : '') + at(0, 4, mound + hole + stones.join('') + spade));
}

/**
 * A pattern hands its captured text to the function beside it. The check before the spread of a
 * clue matters: 107 fits the pattern but has no entry, and spreading undefined would throw,
 * whereas this way the result is just undefined.
 */
export default pictures({
  draws: [
    [/^ui\/tanbao\/tanbao_(1\d\d)$/, n => CLUES[n] && emblem(filled(...CLUES[n]))],
    [/^ui\/tanbao\/place_([1-6])$/, n => place(Number(n))],
    [/^ui\/tanbao\/ring_(\w+)$/, look => (RINGS[look] ? ring(RINGS[look]) : undefined)],
    [/^ui\/tanbao\/spot_(plain|prime)$/, kind => spot(kind === 'prime')],
    [/^ui\/tanbao\/chart$/, chart],
    [/^ui\/tanbao\/mist$/, mist],
  ],
  paths: [
    ...named(tanbaoissue, ['icon'], below('ui/tanbao')),
    ...numbered('ui/tanbao/place_', 1, PLACES.length),
    ...Object.keys(RINGS).map(look => `ui/tanbao/ring_${look}`),
    'ui/tanbao/spot_plain',
    'ui/tanbao/spot_prime',
  ],
});
