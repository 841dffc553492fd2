// The Patrol: meadows at dawn, with a path that passes every spot.
import { PATROL_SPOTS } from '../../../src/rules/challenges';
import { at, curve, oval, path } from '../draw/shape';
import { pictures } from '../family';
import { type Building, building } from '../land/buildings';
import { bamboo, pine, rocks } from '../land/plants';
import { birds, type Hour, motes, painting, scene, strewn } from '../land/scenery';

/** The Patrol's spots in picture coordinates, from near to far. */
const ROUTE = [0, 1, 3, 4, 6, 5, 2].map(i => [360 + PATROL_SPOTS[i][0], 640 - PATROL_SPOTS[i][1]]);
/** The houses beside the path, the far ones first. */
const HOUSES: readonly (readonly [Building, x: number, y: number, size: number])[] = [
  ['mill', 96, 392, 0.5],
  ['watch', 520, 372, 0.46],
  ['inn', 372, 470, 0.56],
  ['farm', 620, 610, 0.7],
  ['stable', 110, 850, 0.8],
];
const EARTH = '#d9c08a';

/**
 * Drawn from the ground up, since each piece covers those before it: path, spots, grass, plants,
 * houses, then birds and motes. The path enters from below the picture at y 1300 and then runs
 * through ROUTE, so it meets every spot even if PATROL_SPOTS changes. The houses have fixed places
 * and would have to be moved by hand.
 */
function meadows(H: Hour): string {
  const line = { fill: 'none', 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };
  const way = curve([[420, 1300], [340, 1010], ...ROUTE], false);
  // The dark line is 44 wide and the earth over it 34, which leaves a soft edge of 5 on either
  // side.
  return [
    path(way, 'none', { ...line, stroke: H.ink, 'stroke-width': 44, opacity: 0.2 }),
    path(way, 'none', { ...line, stroke: EARTH, 'stroke-width': 34, opacity: 0.7 }),
    ...ROUTE.map(([x, y]) => path(oval(x, y, 50, 22), EARTH, { opacity: 0.8 })),
    strewn(720, 480, 560, H, 26, 9),
    pine(690, 490, 110, H, 3, true) + bamboo(14, 600, 220, H, 4) + rocks(680, 790, 70, H, 6),
    ...HOUSES.map(([house, x, y, size]) => at(x, y, building(house, size))),
    birds(300, 230, 11, H.ink) + motes(720, 1000, 24, '#f3b6a8', 5, 4, 300),
  ].join('');
}

/**
 * The list stands outside the call to scene, so without 'as const' the kind would widen to a plain
 * string and no longer fit the type.
 */
const layers = [
  { depth: 0.12, height: 170, count: 5 },
  { depth: 0.4, height: 90, count: 5, kind: 'hill' as const },
];

export default pictures({
  draws: [
    [
      /^ui\/cruise\/map$/,
      () =>
        painting('ui/cruise/map', scene({ hour: 'dawn', seed: 14, horizon: 0.25, ground: 'grass', sun: [0.7, 0.16, 38], layers, marks: [['front', meadows]] })),
    ],
  ],
});
