// Formations: a disc on which the six stand round its sign, the sign alone for its skills, and the ring that it draws on the ground of a battle.
import { C } from '../../../src/rules/colours';
import zhenfa from '../../tables/zhenfa';
import { type Formation, formations } from '../../world/arrays';
import { at, circle, glow, mix, oval, path, pts, radial, stroke } from '../draw/shape';
import { breathing, type Effect, moving, orbit } from '../effects/tracks';
import { centred, pictures } from '../family';
import { named, numbered, spinePath } from '../paths';
import { inColour, plainIcon } from '../things/icon';

/**
 * Figures, signs and rings use this light tint, so they stand out from a ground darkened from the
 * same colour.
 */
const pale = (colour: string) => mix(colour, '#fff6dc', 0.55);

function ground(r: number, colour: string): string {
  // The gradient has two parts: its definition must be in the output for the fill that refers to
  // it by url to work.
  const fill = radial([
    [0, mix(colour, C.night, 0.35)],
    [1, mix(colour, C.night, 0.8)],
  ]);
  // The width follows the radius, so the golden rim keeps its proportion: about 4.5 on the large
  // disc and 3 on the emblem.
  const rim = path(circle(0, 0, r - 6), 'none', { stroke: C.gold, 'stroke-width': r / 26 });
  return fill.def + path(circle(0, 0, r), C.line) + path(circle(0, 0, r - 3), fill.url) + rim;
}

/** A tiny figure for the disc: a hat on a robe. */
const someone = (colour: string) => {
  const edge = { stroke: C.line, 'stroke-width': 3, 'stroke-linejoin': 'round' };
  return path('M-11 15Q-10 -3 0 -3Q10 -3 11 15Z', pale(colour), edge) + path(circle(0, -7, 7), '#f0cfa4', edge) + path('M-14 -9L0 -20L14 -9Z', C.gold, edge);
};

function disc({ sign, colour, stand }: Formation) {
  // Sorted from back to front, so that a figure lower on the disc overlaps the one behind it.
  const places = pts(stand).sort(([, a], [, b]) => a - b);
  // A formation whose places all have y = 0 is a single row. It would run across the sign, so the
  // row moves down to 56 and the sign up by 18.
  const isLine = places.every(([, y]) => !y);
  // A place at distance 1 from the middle falls on the dashed ring of radius 78: 0,-1 becomes (0,
  // -78).
  const people = places.map(([x, y]) => at(x * (isLine ? 62 : 78), isLine ? 56 : y * 78, someone(colour), isLine ? 1 : 1.15)).join('');
  const ring = path(circle(0, 0, 78), 'none', { stroke: pale(colour), 'stroke-width': 2, 'stroke-dasharray': '3 8', opacity: 0.6 });
  return centred(
    'arrays',
    240,
    240,
    ground(118, colour) + glow(0, 0, 80, 80, colour, 0.7) + ring + at(0, isLine ? -18 : 0, inColour(sign, pale(colour), 96)) + people,
  );
}

const emblem = ({ sign, colour }: Formation) =>
  centred('arrays', 160, 160, ground(78, colour) + glow(0, 0, 60, 60, colour, 0.7) + inColour(sign, pale(colour), 96));

/** 1, 2 or 3 upright brush strokes: a number in every language. Lying, the first one is a no-entry sign to who reads no Chinese. */
function numeral(n: number) {
  const line = (x: number) => path(stroke(pts(`${x + 1},-9 ${x - 1},0 ${x},9`), 5, 0.6, 0.5), C.goldHi);
  // n must be 1, 2 or 3, the number of rows here; 2 puts strokes at -4 and 4.
  const lines = [[0], [-4, 4], [-7, 0, 7]][n - 1].map(line);
  return centred('arrays', 40, 40, path(circle(0, 0, 19), C.line) + path(circle(0, 0, 16.5), '#a8342a') + lines.join(''));
}

function underfoot({ sign, colour }: Formation): Effect {
  // The height is 0.42 of the width, which lays the ring flat on the ground. The sparks circle at
  // 114 by 48, between the rings of 104 and 124.
  const ring = (r: number, width: number) => path(oval(0, 0, r, 0.42 * r), 'none', { stroke: pale(colour), 'stroke-width': width });
  const art = glow(0, 0, 140, 62, colour, 0.8) + ring(124, 5) + ring(104, 2) + at(0, 0, plainIcon(sign, 130, pale(colour)), [1, 0.5]);
  // The empty events matter: without them moving would add a hit at 35 percent, here 2100 ms.
  // Breathing and orbit both last the full 6000 ms and end where they began, so the loop has no
  // jump.
  return {
    ms: 6000,
    loop: true,
    events: [],
    layers: [
      { art, box: [284, 128], light: true, track: breathing(6000, { a: 0.45 }, { a: 0.85, s: 1.04 }) },
      ...orbit(glow(0, 0, 12, 12, pale(colour), 1) + path(circle(0, 0, 3), '#ffffff'), [26, 26], 6, 114, 48, 6000),
    ],
  };
}

/**
 * Names count from 1 and the list from 0: fazhen_b002 shows formations[1], which moves as array_2.
 * Inserting a formation in the middle therefore shifts the pictures of those after it. The
 * patterns take one digit, enough for nine.
 */
export default pictures({
  draws: [
    [/^ui\/fazhen\/fazhen00([4-6])$/, n => numeral(Number(n) - 3)],
    [/^ui\/fazhen\/fazhen_b00(\d)$/, id => disc(formations[Number(id) - 1])],
    [/^ui\/fazhen\/fazhen_s00(\d)$/, id => emblem(formations[Number(id) - 1])],
  ],
  moves: Object.fromEntries(formations.map((formation, i) => [`array_${i + 1}`, () => moving(underfoot(formation))])),
  paths: [
    ...numbered('ui/fazhen/fazhen00', 4, 6),
    ...numbered('ui/fazhen/fazhen_b00', 1, formations.length),
    ...numbered('ui/fazhen/fazhen_s00', 1, formations.length),
    ...named(zhenfa, ['code3'], spinePath),
  ],
});
