// Whole screens and what stands on them: backgrounds of views, fights and the login, painted maps, houses.
import { CAMPS, type Camp } from '../../src/rules/colours';
import { BUILDINGS, type Building, building } from './buildings';
import { centred, type Family } from './family';
import { field } from './fields';
import { drawPlace, PLACES, rooted } from './places';
import { bamboo, birds, HOUR, type Hour, type HourName, mist, rocks, scene, strewn } from './scenery';
import { at, curve, el, linear, mix, type Point, path, rng, stroke, svg } from './shape';
import type { Picture } from './types';
import { cardBox, skyGift, yard } from './yard';

const W = 720;
const H = 1280;
/**
 * The path doubles as the group, so a whole screen is a group of its own, while the houses share
 * one.
 */
const screen = (path: string, inner: string): Picture => ({ svg: svg(W, H, inner), size: [W, H], scale: 1.25, opaque: true, group: path });

/** Fields of the modes, by code: place and hour. */
const FIELDS: Readonly<Record<string, readonly [place: number, hour: HourName]>> = {
  battle_map_03: [0, 'dusk'],
  battle_map_04: [2, 'jade'],
  battle_map_05: [3, 'night'],
  battle_map_06: [1, 'dawn'],
  battle_map_07: [4, 'ember'],
  battle_map_08: [7, 'dawn'],
  battle_map_09: [9, 'dusk'],
  battle_map_10: [5, 'jade'],
  battle_map_11: [6, 'night'],
  map_fz_jin: [12, 'dawn'],
  map_fz_mu: [10, 'jade'],
  map_fz_shui: [13, 'snow'],
  map_fz_huo: [20, 'ember'],
  map_fz_tu: [17, 'dusk'],
};

// ---- painted maps: four bands of land with a road between them; houses stand on them as pictures of their own ----

function land(y: number, h: number, depth: number, seed: number, D: Hour): string {
  const next = rng(seed);
  // A hub gives its bands depths of 0.12, 0.32, 0.5 and 0.68 from far to near, which moves their
  // colour from mist toward ink.
  const colour = mix(mix(D.mist, '#7fa08a', 0.5), mix(D.ink, '#4f8a6c', 0.62), depth);
  // Eight points 116 apart run from -40 to 772, past both sides of the 720 wide screen, so the
  // ends of the ridge stay out of sight. A height strays by at most a quarter of h: 25 either way
  // when h is 100. The points use up the first eight random numbers, so changing their count also
  // moves the mist below.
  const edge = curve(
    Array.from({ length: 8 }, (_, i) => [-40 + i * 116, y + (next() - 0.5) * h * 0.5]),
    false,
  );
  const g = linear([
    [0, mix(colour, D.light, 0.34)],
    [0.25, colour],
    [1, mix(colour, D.ink, 0.2)],
  ]);
  // The edge is closed into a band that reaches 240 below y + h. This tucks it under the next band
  // (330 + 90 + 240 = 660, and the next lies near 520) and carries the last one to 1288, just past
  // the foot of the screen.
  return (
    g.def +
    path(`${edge}V${y + h + 240}H-40Z`, g.url) +
    path(edge, 'none', { stroke: mix(colour, D.light, 0.6), 'stroke-width': 4 }) +
    mist(W * next(), y + h * 1.25, 460, 46, D, 0.5)
  );
}
/**
 * Numbers start at 1. Hubs 1 and 5 are both at dusk but differ in their land, since n also goes
 * into the seeds.
 */
function hub(n: number): string {
  const hour = (['dusk', 'dawn', 'jade', 'night'] as const)[(n - 1) % 4];
  const D = HOUR[hour];
  const way = (points: readonly Point[], w: number) =>
    path(stroke(points, w + 8, 0.7, 0.7), mix(D.ink, '#d8c08c', 0.4), { opacity: 0.6 }) + path(stroke(points, w, 0.7, 0.7), '#d9c595');
  const far = scene({
    hour,
    seed: 40 + n * 4,
    horizon: 0.25,
    sun: [0.2, 0.12, 40],
    layers: [
      { depth: 0.06, height: 250, count: 4, kind: 'pillar' },
      { depth: 0.22, height: 210, count: 4, at: 0.55 },
    ],
  });
  // Painted from far to near, as later shapes cover earlier ones. A road is laid before the band
  // that follows it, and the next road starts above that band's edge, so the way seems to dip and
  // go on: the first ends at 540, the second band lies near 520, the second road begins at 500.
  // Widths grow from 15 to 32 to give distance.
  return (
    far +
    birds(470, 150, 9, D.ink) +
    land(330, 90, 0.12, 3 * n, D) +
    way(
      [
        [372, 352],
        [300, 400],
        [420, 470],
        [360, 540],
      ],
      15,
    ) +
    land(520, 100, 0.32, 8 * n, D) +
    rooted(30, 560, 120, D, 3) +
    bamboo(640, 470, 150, D, 4) +
    rocks(330, 520, 36, D, 6) +
    way(
      [
        [396, 500],
        [330, 556],
        [250, 606],
        [300, 690],
        [400, 735],
      ],
      19,
    ) +
    land(740, 100, 0.5, 5 * n, D) +
    rocks(410, 800, 46, D, 3) +
    strewn(W, 640, 90, D, 7, 9) +
    way(
      [
        [352, 706],
        [440, 764],
        [500, 850],
        [390, 940],
        [340, 1010],
      ],
      25,
    ) +
    land(968, 80, 0.68, 12 * n, D) +
    strewn(360, 1010, 150, D, 8, 3) +
    way(
      [
        [372, 950],
        [310, 1020],
        [300, 1090],
        [330, 1190],
      ],
      32,
    )
  );
}

/** A quiet valley for views with panels: pale middle, dark head and foot. */
function valley(hour: HourName): string {
  // The seed follows the position of the hour among the keys of HOUR, 3 for the first and 17 for
  // the third, so reordering those keys reshapes the valleys.
  const seed = Object.keys(HOUR).indexOf(hour) * 7 + 3;
  // Fully clear from 0.16 to 0.66 of the height, about 205 to 845, where the panels lie.
  const shade = linear([
    [0, '#07151b', 0.55],
    [0.16, '#07151b', 0],
    [0.66, '#07151b', 0],
    [1, '#07151b', 0.72],
  ]);
  const layers = [
    { depth: 0.08, height: 360, count: 4, kind: 'pillar' as const, gap: 0.4, at: 0.5 },
    { depth: 0.3, height: 250, count: 4, gap: 0.5, at: 0.5 },
    { depth: 0.56, height: 150, count: 5, gap: 0.5, at: 0.5 },
  ];
  return (
    scene({ hour, seed, horizon: 0.56, sun: [0.5, 0.26, 74], layers, ground: hour === 'snow' ? 'snow' : 'water' }) +
    shade.def +
    el('rect', { width: W, height: H, fill: shade.url })
  );
}

/**
 * A place number of PLACES or more falls through to the last line and gives undefined, as does a
 * name without digits: its NaN fails the comparison.
 */
function sceneOf(name: string): string | undefined {
  const n = Number(name.match(/\d+$/)?.[0]);
  if (name.startsWith('place_') && n < PLACES) return drawPlace(n);
  if (name.startsWith('hub_')) return hub(n);
  if (name === 'home') return yard();
  return name in HOUR ? valley(name as HourName) : undefined;
}
const view = (path: string, inner: string | undefined) => (inner ? screen(path, inner) : undefined);

const house = (name: Building) => {
  const big = name === 'pagoda';
  return centred('houses', 260, 290, at(0, 138, building(name, big ? 0.94 : 1)));
};
/** Houses that pass by on the road. */
const ROADSIDE: readonly Building[] = ['stall', 'inn', 'farm', 'mill', 'pavilion', 'watch', 'tent', 'hall', 'forge', 'lamp'];
const roadside = (n: number): Picture => {
  const inner = scene({
    w: 360,
    h: 322,
    hour: (['dusk', 'dawn', 'jade'] as const)[n % 3],
    seed: 9,
    horizon: 0.62,
    layers: [
      { depth: 0.14, height: 120, count: 3, step: 3 },
      { depth: 0.4, height: 70, count: 4, step: 3 },
    ],
    ground: 'earth',
  });
  return { svg: svg(360, 322, inner), size: [360, 322], opaque: true, group: 'road' };
};
/** The land of a camp, behind the picture of all its people; the numbers of the pictures are older than those of the camps. */
const HOMELANDS: readonly (readonly [Camp, place: number])[] = [
  ['flame', 4],
  ['tide', 0],
  ['pine', 2],
  ['moon', 6],
];
const homeland = ([camp, n]: readonly [Camp, number]) => drawPlace(n) + el('rect', { width: W, height: H, fill: CAMPS[camp].lo, opacity: 0.3 });

/**
 * Where a pattern has an outer pair of brackets, the first argument is the whole path, which
 * screen needs as its group. A path such as place_12 fits both map patterns, but FIELDS has no
 * such name, so the general entry can't answer for it. Panoramas 2 to 5 become indexes 0 to 3 of
 * HOMELANDS.
 */
export const GROUNDS: readonly Family[] = [
  [/^(ui\/scene\/(\w+))$/, (path, name) => view(path, sceneOf(name))],
  [/^(ui\/battle\/map\/place_(\d+))$/, (path, n) => view(path, field(Number(n) % PLACES))],
  [/^(ui\/battle\/map\/(\w+))$/, (path, name) => (FIELDS[name] ? view(path, field(...FIELDS[name])) : undefined)],
  [/^(ui\/petpanorama\/petpanorama_1000([2-5]))$/, (path, n) => view(path, homeland(HOMELANDS[Number(n) - 2]))],
  [/^ui\/tour\/tour_10([0-2])$/, n => roadside(Number(n))],
  [/^ui\/tour\/tour_20(\d)$/, n => house(ROADSIDE[Number(n)])],
  [/^ui\/house\/(\w+)$/, name => (name in BUILDINGS ? house(name as Building) : undefined)],
  [/^ui\/home\/cardbox$/, () => centred('home', 220, 180, at(0, 84, cardBox(), 0.92))],
  [/^ui\/home\/skygift$/, () => centred('home', 150, 150, at(0, -4, skyGift()))],
];
