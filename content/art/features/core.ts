// The Core: Currents as whirls, the cells that take them, and the sparks that rise in a filled one.
import { C } from '../../../src/rules/colours';
import { CELLS } from '../../../src/rules/core';
import dantiangangqi from '../../tables/dantiangangqi';
import { elements } from '../../world/currents';
import { at, circle, glow, linear, mix, notched, path, stroke } from '../draw/shape';
import { type Effect, type Layer, moving } from '../effects/tracks';
import { pictures, piece } from '../family';
import { iconPath, named, numbered, spinePath } from '../paths';
import { element, emblem } from '../things/emblems';
import { plainIcon } from '../things/icon';

/**
 * Draws Currents, the cells that hold them and the Core, and animates the sparks and the merging.
 * Nearly everything takes its colour from elements, whose order is the thread through the code:
 * SIGNS must follow it, and the digits 1 to 5 in the paths are places in it plus one. Still
 * pictures are chosen by pattern, while the animations are listed by name, one for each element's
 * letter and one for the merging.
 */
const SIGNS = ['metal-bar', 'oak-leaf', 'water-drop', 'flame', 'mountains'];
const light = (colour: string) => mix(colour, '#ffffff', 0.55);

/** The whirl of a Current. It has one arm more than its level. */
function whirl(type: number, level: number): string {
  const { colour } = elements[type];
  // Seven points that wind outwards: the radius grows from 17 to 44.6 while the angle turns by
  // 2.52 radians, about 144 degrees.
  const spiral = Array.from({ length: 7 }, (_, i) => [(17 + 4.6 * i) * Math.cos(0.42 * i), (17 + 4.6 * i) * Math.sin(0.42 * i)]);
  // Arms get thinner as the level rises, since more of them must fit around the bead. With
  // paint-order the outline goes under the fill and doesn't eat into the arm.
  const arm = path(stroke(spiral, 15 - level, 0.8, 0, 0.25), light(colour), { stroke: C.line, 'stroke-width': 3, 'paint-order': 'stroke' });
  // The copies share the full turn evenly: level 1 has two arms 180 degrees apart, level 2 three
  // at 120.
  const arms = Array.from({ length: level + 1 }, (_, i) => at(0, 0, arm, 1, (360 * i) / (level + 1))).join('');
  const bead = path(circle(0, 0, 25), C.line) + path(circle(0, 0, 22), mix(colour, C.night, 0.35)) + plainIcon(SIGNS[type], 32, light(colour), C.line, 30);
  return glow(0, 0, 52, 52, colour, 0.9) + arms + bead;
}

/**
 * The inset of 3 on a piece of 95 leaves room for the outer half of the 6 wide outline of a filled
 * cell.
 */
const CELL = notched(3, 3, 89, 89, 10);
const openCell = (colour: string) =>
  piece('core', 95, 95, path(CELL, mix(colour, C.night, 0.72), { stroke: colour, 'stroke-width': 2.4, 'stroke-dasharray': '8 6' }));

/** A filled cell of the Core. It stretches over as many cells as a Current takes. */
function filledCell(colour: string) {
  const sides = linear(
    [
      [0, colour, 0.85],
      [0.5, colour, 0.3],
      [1, colour, 0.85],
    ],
    'h',
  );
  // The gradient's definition has to go into the picture along with the shape, or its url would
  // point at nothing.
  const inner = sides.def + path(CELL, sides.url, { stroke: C.line, 'stroke-width': 6 }) + path(CELL, 'none', { stroke: light(colour), 'stroke-width': 2.6 });
  // The border of 18 is wider than the inset and the notch together, 3 + 10, so the cut corners
  // keep their shape when the middle is stretched.
  return piece('core', 95, 95, inner, { border: [18, 18, 18, 18] });
}

/** The sparks in a filled cell. Drawn five cells high; a mask cuts them to the Current's size. */
function rising(colour: string): Effect {
  const [ms, step] = [2400, 110];
  const spark = (x: number, y: number) => glow(x, y, 13, 22, light(colour), 0.9) + path(circle(x, y, 2.4), '#ffffff');
  // The column moves up by exactly one step in each round, from half a step below to half a step
  // above. At the end each spark stands where its upper neighbour began, so the loop has no
  // visible seam. Change the distance and the spacing only together.
  const column = (x: number, from: number): Layer => ({
    art: Array.from({ length: 6 }, (_, i) => spark(0, step * (i - 2.5))).join(''),
    box: [28, 6 * step],
    light: true,
    track: [
      [0, { x, y: from + step / 2 }],
      [ms, { x, y: from - step / 2 }],
    ],
  });
  // The three columns start at different heights, so their sparks don't rise in rows.
  return { ms, loop: true, events: [], layers: [column(-26, -30), column(2, 25), column(27, -5)] };
}

/** The Core itself, on the team screen. */
function core() {
  // Each bead is drawn at the top, 35 from the middle, and turned into place. The 72 degrees fit
  // five elements.
  const beads = elements.map(({ colour }, i) => at(0, 0, path(circle(0, -35, 10), colour, { stroke: C.line, 'stroke-width': 3 }), 1, 72 * i));
  return emblem(glow(0, 0, 52, 52, C.gold, 0.8) + beads.join('') + plainIcon('meditation', 54, C.goldHi, C.line));
}

/** The effect of merging Currents: five beads spiral into the middle. */
function merging(): Effect {
  const [ms, keys] = [700, 14];
  const bead = ({ colour }: (typeof elements)[number], i: number): Layer => ({
    art: glow(0, 0, 30, 30, colour, 1) + path(circle(0, 0, 7), light(colour)),
    box: [62, 62],
    light: true,
    track: Array.from({ length: keys + 1 }, (_, k) => {
      // A bead starts at its own fifth of the circle and makes one full turn while its distance
      // shrinks from 150 to 0. Halfway, at key 7 and 350 ms, it is 75 out and half a turn on. It
      // is fully visible from key 2 and ends at twice its size.
      const [r, angle] = [150 * (1 - k / keys), 2 * Math.PI * (i / elements.length + k / keys)];
      return [(ms * k) / keys, { x: r * Math.cos(angle), y: r * Math.sin(angle), a: Math.min(1, k / 2), s: 1 + k / keys }] as const;
    }),
  });
  return { ms, layers: elements.map(bead) };
}

/**
 * In an icon's name the letter picks the element and the last digit is the number of cells. The
 * level is counted back from it, so a Current that takes fewer cells has more arms.
 */
export default pictures({
  draws: [
    [/^ui\/dantian\/dantian_10([1-5])$/, type => element(Number(type) - 1)],
    [/^ui\/dantian\/dantian_20([1-5])$/, type => openCell(elements[Number(type) - 1].colour)],
    [/^ui\/dantian\/dantian_30([1-5])$/, type => filledCell(elements[Number(type) - 1].colour)],
    [
      /^icon\/dantian\/dantian_(\w)_00(\d)$/,
      (letter, cells) =>
        emblem(
          whirl(
            elements.findIndex(one => one.letter === letter),
            CELLS + 1 - Number(cells),
          ),
        ),
    ],
    [/^icon\/dantian\/dantian_core$/, core],
  ],
  moves: {
    ...Object.fromEntries(elements.map(({ letter, colour }) => [`ui_dt_${letter}`, () => moving(rising(colour))])),
    ui_dt_merge: () => moving(merging()),
  },
  paths: [
    ...[101, 201, 301].flatMap(first => numbered('ui/dantian/dantian_', first, first + elements.length - 1)),
    ...elements.map(({ letter }) => spinePath(`ui_dt_${letter}`)),
    spinePath('ui_dt_merge'),
    iconPath('dantian_core'),
    ...named(dantiangangqi, ['icon'], iconPath),
  ],
});
