// Whole screens and what stands on them: backgrounds of views, fights and the login, painted maps, houses.
import { BEYOND } from '../../../src/engine/design';
import { CAMPS, type Camp } from '../../../src/rules/colours';
import { TOWN } from '../../../src/rules/town';
import background from '../../tables/background';
import { at, svg } from '../draw/shape';
import { centred, pictures, piece } from '../family';
import { below, named, numbered } from '../paths';
import type { Picture } from '../types';
import { BUILDINGS, type Building, building } from './buildings';
import { field } from './fields';
import { horizon, map, town } from './maps';
import { drawPlace, PLACES } from './places';
import { HOUR, type HourName, painting, scene, wash } from './scenery';
import { cardBox, gateFront, skyGift, yard } from './yard';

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

/** A quiet valley for views with panels: pale middle, dark head and foot. */
function valley(hour: HourName): string {
  // The seed comes from the hour's position among the keys of HOUR: the third gets 2 * 7 + 3 = 17.
  // Reordering those keys therefore changes the valleys.
  const seed = Object.keys(HOUR).indexOf(hour) * 7 + 3;
  const shade = wash(0, 1280, [
    [0, '#07151b', 0.55],
    [0.16, '#07151b', 0],
    [0.66, '#07151b', 0],
    [1, '#07151b', 0.72],
  ]);
  // Without `as const` the kind would widen to string, since this array is built apart from the
  // call that takes it.
  const layers = [
    { depth: 0.08, height: 360, count: 4, kind: 'pillar' as const, gap: 0.4, at: 0.5 },
    { depth: 0.3, height: 250, count: 4, gap: 0.5, at: 0.5 },
    { depth: 0.56, height: 150, count: 5, gap: 0.5, at: 0.5 },
  ];
  return scene({ hour, seed, horizon: 0.56, sun: [0.5, 0.26, 74], layers, ground: hour === 'snow' ? 'snow' : 'water' }) + shade;
}

/**
 * Each test falls through to the next, and undefined at the end means that there is no such scene.
 */
function sceneOf(name: string): string | undefined {
  // A name without digits at its end gives NaN, and NaN < PLACES is false, so such a name never
  // reaches drawPlace. place_12 gives 12.
  const n = Number(name.match(/\d+$/)?.[0]);
  if (name.startsWith('place_') && n < PLACES) return drawPlace(n);
  if (name.startsWith('hub_')) return map(n);
  if (name === 'home') return yard();
  return name in HOUR ? valley(name as HourName) : undefined;
}
/**
 * Passes a missing drawing on as undefined instead of framing it; an empty string counts as
 * missing too.
 */
const view = (path: string, inner: string | undefined) => (inner ? painting(path, inner) : undefined);

const house = (name: Building) => {
  // The pagoda is drawn at 0.94 where the other houses get 1, on the same canvas of 260 by 290.
  const big = name === 'pagoda';
  return centred('houses', 260, 290, at(0, 138, building(name, big ? 0.94 : 1)));
};
/** Houses that pass by on the road. */
const ROADSIDE: readonly Building[] = ['stall', 'inn', 'farm', 'mill', 'pavilion', 'watch', 'tent', 'hall', 'forge', 'lamp'];
/**
 * Seed, horizon and layers are the same for each n, so the pictures differ only by hour: tour_101
 * gives n = 1, dawn.
 */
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
  // Built by hand and not through painting, so 360 by 322 has to agree in scene, svg and size.
  return { svg: svg(360, 322, inner), size: [360, 322], opaque: true, group: 'road' };
};
/** The background of each camp's Group Portrait, in the order of the pictures' numbers, which differs from that of the camps. */
const HOMELANDS: readonly (readonly [Camp, place: number])[] = [
  ['flame', 4],
  ['tide', 0],
  ['pine', 2],
  ['moon', 6],
];
/**
 * A wash with a single stop has nothing to fade to, so the camp's colour tints the whole place
 * evenly.
 */
const homeland = ([camp, n]: readonly [Camp, number]) => drawPlace(n) + wash(0, 1280, [[0, CAMPS[camp].lo, 0.3]]);

/**
 * A draw function receives the groups captured by its pattern, not the whole match, which is why
 * patterns whose function needs the path wrap it in a group of its own. place_3 also fits the
 * general battle map pattern, but FIELDS has no entry for it, so the numbered rule before it must
 * serve it. petpanorama_10003 gives 3 - 2 = 1, the tide camp at place 0. In the paths,
 * battle_map_10 is listed singly because the prefix of the others already ends in 0.
 */
export default pictures({
  draws: [
    [/^ui\/main\/town$/, () => painting('ui/main/town', town(), 1.25, TOWN.height)],
    [/^ui\/main\/horizon$/, () => piece('ui/main/town', 720, TOWN.horizon + BEYOND, at(0, BEYOND, horizon()), { scale: 1.25 })],
    [/^(ui\/scene\/(\w+))$/, (path, name) => view(path, sceneOf(name))],
    [/^(ui\/battle\/map\/place_(\d+))$/, (path, n) => view(path, field(Number(n) % PLACES))],
    [/^(ui\/battle\/map\/(\w+))$/, (path, name) => (FIELDS[name] ? view(path, field(...FIELDS[name])) : undefined)],
    [/^(ui\/petpanorama\/petpanorama_1000([2-5]))$/, (path, n) => view(path, homeland(HOMELANDS[Number(n) - 2]))],
    [/^ui\/tour\/tour_10([0-2])$/, n => roadside(Number(n))],
    [/^ui\/tour\/tour_20(\d)$/, n => house(ROADSIDE[Number(n)])],
    [/^ui\/house\/(\w+)$/, name => (name in BUILDINGS ? house(name as Building) : undefined)],
    [/^ui\/home\/gate$/, () => piece('home', 360, 390, gateFront())],
    [/^ui\/home\/cardbox$/, () => centred('home', 220, 180, at(0, 84, cardBox(), 0.92))],
    [/^ui\/home\/skygift$/, () => centred('home', 150, 150, at(0, -4, skyGift()))],
  ],
  paths: [
    ...named(background, ['code'], below('ui/battle/map')),
    ...numbered('ui/battle/map/battle_map_0', 3, 9),
    'ui/battle/map/battle_map_10',
    ...background.rows.flatMap(({ code }) => (code?.startsWith('place_') ? `ui/scene/${code}` : [])),
    ...['board', 'cart', 'cave', 'stall'].map(below('ui/house')),
    ...numbered('ui/tour/tour_', 100, 102),
    ...numbered('ui/tour/tour_', 200, 209),
  ],
});
