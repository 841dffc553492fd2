// Where fights take place: far horizon, a pool of light in the empty middle, dark plants and stones around it.
import { BEYOND } from '../../../src/engine/design';
import { curve, el, glow, linear, mix, n1, path, pts, radial, rng, stroke } from '../draw/shape';
import { lantern, stoneLamp } from './landmarks';
import { place, rooted, themeOf } from './places';
import { bamboo, branch, rocks } from './plants';
import { HOUR, type Hour, type HourName, motes, type Place, scene, snowOrRain, wash } from './scenery';

const [W, H] = [720, 1280];
const HORIZON = 0.335;
const TOP = H * HORIZON;
type Draw = (D: Hour, seed: number) => string;

// ---- the ground ----

/** Flagstones that run towards the horizon. */
const paving: Draw = D => {
  const colour = { stroke: D.ink, 'stroke-width': 2, opacity: 0.24 };
  const across = [0.05, 0.12, 0.21, 0.33, 0.48, 0.68, 0.94, 1.24].map(t => `M0 ${n1(TOP + 40 + t * 800)}H${W}`);
  const along = [-6, -4, -2.4, -1.2, 0, 1.2, 2.4, 4, 6].map(k => `M${n1(360 + k * 62)} ${TOP + 30}L${n1(360 + k * 268)} ${H + BEYOND}`);
  return path(across.join('') + along.join(''), 'none', colour);
};
/** Long low waves of sand or snow, each with a lit crest. */
const drifts: Draw = (D, seed) => {
  const next = rng(seed);
  return Array.from({ length: 9 }, (_, i) => {
    const y = TOP + 60 + i ** 1.35 * 42;
    const line = curve(
      Array.from({ length: 6 }, (_, k) => [-60 + k * 170 + next() * 60, y + (next() - 0.5) * (16 + i * 5)]),
      false,
    );
    const drop = 14 + i * 6;
    const fade = linear([
      [0, mix(D.ink, D.sky[2], 0.5), 0.2],
      [1, mix(D.ink, D.sky[2], 0.5), 0],
    ]);
    return (
      fade.def + path(`${line}V${n1(y + drop + 20)}H-60Z`, fade.url) + path(line, 'none', { stroke: D.light, 'stroke-width': 1.6 + i * 0.25, opacity: 0.4 })
    );
  }).join('');
};
/** Where many feet have gone, with tufts and small stones beside it. */
const trodden: Draw = (D, seed) => {
  const next = rng(seed);
  const way = curve(pts('330,440 250,640 200,900 150,1300 590,1300 540,900 480,640 400,440'));
  const light = linear([
    [0, D.light, 0],
    [0.3, D.light, 0.2],
    [1, D.light, 0.1],
  ]);
  const marks = Array.from({ length: 16 }, () => {
    const t = next();
    const [x, y, l] = [360 + (next() - 0.5) * (120 + 330 * t), TOP + 60 + t * 760, 12 + 34 * t];
    return stroke(
      [
        [x - l, y],
        [x, y - 2],
        [x + l, y + 1],
      ],
      2 + 4 * t,
      0,
      0,
      0.4,
    );
  });
  return light.def + path(way, light.url) + path(marks.join(''), D.ink, { opacity: 0.1 });
};

// ---- around it ----

/** Grass or reeds: blades that lean away from the middle of the field. */
function blades(x: number, y: number, height: number, n: number, colour: string, D: Hour, seed: number): string {
  const next = rng(seed);
  return Array.from({ length: n }, (_, i) => {
    const from = x + (i / n - 0.5) * height * 1.3;
    const lean = (next() - 0.5) * height * 0.7;
    const tall = height * (0.55 + next() * 0.45);
    const blade = stroke(
      [
        [from, y],
        [from + lean * 0.3, y - tall * 0.6],
        [from + lean, y - tall],
      ],
      height * 0.085,
      0.9,
      0,
      0.1,
    );
    return path(blade, i % 3 ? colour : mix(colour, D.light, 0.22));
  }).join('');
}
const near = (D: Hour) => mix(D.ink, '#050d12', 0.35);
const grass = (D: Hour) => mix(D.ink, '#4f8a6c', 0.42);
/** Small growth along the far edge, so that field and mountains belong together. */
const far: Draw = (D, seed) =>
  [14, 66, 128, 596, 662, 708].map((x, i) => blades(x, TOP + 34 + (i % 3) * 16, 26 + (i % 2) * 12, 7, mix(grass(D), D.mist, 0.3), D, seed + i)).join('');
/** Tufts and stones at the sides, larger towards the viewer. */
const sides: Draw = (D, seed) => {
  const next = rng(seed + 5);
  return Array.from({ length: 10 }, (_, i) => {
    const t = (i + 1) / 10;
    const x = i % 2 ? 700 - next() * 70 : 20 + next() * 70;
    const y = TOP + 70 + t * 640;
    return i % 3 === 2 ? rocks(x, y, 16 + 26 * t, D, i + seed, mix(D.ink, D.mist, 0.45)) : blades(x, y, 20 + 30 * t, 6, grass(D), D, seed + i);
  }).join('');
};
/** What stands in the lower corners stands on these, as tall phones show. */
const banks = (D: Hour) => path('M-10 1284H150C196 1288 214 1320 226 1450H-10ZM730 1284H590C540 1288 512 1330 504 1450H730Z', near(D));
const corner = (D: Hour, seed: number) =>
  banks(D) +
  rocks(24, 1286, 150, D, seed, near(D)) +
  rocks(712, 1290, 170, D, seed + 4, near(D)) +
  blades(110, 1290, 100, 11, near(D), D, seed) +
  blades(622, 1292, 110, 12, near(D), D, seed + 1);
const fence = (D: Hour) => {
  const wood = mix(D.ink, '#5b4030', 0.35);
  const posts = [-4, 62, 122].map((x, i) => `M${x - 11} ${1460}V${1116 + i * 22}L${x - 5} ${1108 + i * 22}H${x + 6}L${x + 11} ${1116 + i * 22}V1460Z`);
  const rope = stroke(pts('-20,1140 26,1176 62,1150 92,1188 124,1172'), 8, 1, 1);
  return (
    path(rope, '#8a5a3a') +
    path(posts.join(''), wood, { stroke: near(D), 'stroke-width': 4 }) +
    path('M-2 1124V1440M64 1146V1440M124 1168V1440', 'none', { stroke: D.light, 'stroke-width': 2.4, opacity: 0.35 })
  );
};
/** Undergrowth at the foot of the bamboo. */
const thicket = (D: Hour, seed: number) => [6, 70, 664, 716].map((x, i) => blades(x, 612, 58, 12, grass(D), D, seed + i)).join('');
const hung = (D: Hour) =>
  [40, 680].map((x, i) => lantern(x, 128 + i * 34, 40, { cord: 460 }) + lantern(x + (i ? -74 : 74), 80, 28, { cord: 460 })).join('') +
  stoneLamp(664, 1150, 62, D);

/** Each theme: its ground, and what frames it. */
const FRAMES: Readonly<Record<string, readonly [ground: Draw, frame: Draw]>> = {
  ferry: [drifts, D => fence(D) + stoneLamp(662, 1150, 58, D)],
  hall: [paving, (D, n) => rooted(16, 560, 170, D, n) + stoneLamp(60, 1150, 58, D) + stoneLamp(662, 1150, 58, D)],
  bamboo: [trodden, (D, n) => bamboo(-46, 600, 780, D, n) + bamboo(672, 600, 800, D, n + 3) + thicket(D, n) + corner(D, n)],
  snow: [drifts, (D, n) => rooted(706, 560, 180, D, n, true) + corner(D, n) + snowOrRain(W, H, 90, 'snow', n)],
  desert: [drifts, (D, n) => rocks(20, 560, 110, D, n) + corner(D, n)],
  falls: [trodden, (D, n) => rocks(16, 540, 100, D, n) + rocks(706, 560, 120, D, n + 2) + corner(D, n)],
  market: [paving, hung],
  hollow: [
    trodden,
    (D, n) => branch(-20, 70, 400, D, { seed: n }) + branch(740, 150, 300, D, { flip: true, seed: n + 2 }) + corner(D, n) + motes(W, 1200, 46, '#f3b6a8', n, 4),
  ],
};

/** Light from the sky falls on the middle; head and foot sink into night, for there lies the interface. */
function atmosphere(D: Hour, sun: Place['sun']): string {
  // snow is light enough by itself
  const strength = D === HOUR.snow ? 0.2 : 0.5;
  const pool = radial([
    [0, D.light, strength],
    [0.5, D.light, strength * 0.4],
    [1, D.light, 0],
  ]);
  const edges = linear(
    [
      [0, D.ink, 0.42],
      [0.2, D.ink, 0],
      [0.8, D.ink, 0],
      [1, D.ink, 0.42],
    ],
    'h',
  );
  const night = wash(0, H, [
    [0, '#07151b', 0.4],
    [0.12, '#07151b', 0.08],
    [0.3, '#07151b', 0],
    [0.8, '#07151b', 0],
    [1, '#07151b', 0.45],
  ]);
  const beam = linear([
    [0, D.light, 0],
    [0.25, D.light, 0.13],
    [1, D.light, 0],
  ]);
  const x = (sun?.[0] ?? 0.5) * W;
  const shafts = [-250, -60, 150].map((to, i) => `M${x + to * 0.3 - 30} ${TOP - 40}L${360 + to} 1050H${480 + to + i * 40}L${x + to * 0.3 + 26} ${TOP - 40}Z`);
  return (
    pool.def +
    edges.def +
    beam.def +
    el('ellipse', { cx: 360, cy: 740, rx: 400, ry: 420, fill: pool.url }) +
    el('rect', { y: TOP, width: W, height: H + BEYOND - TOP, fill: edges.url }) +
    shafts.map(d => path(d, beam.url)).join('') +
    night
  );
}

/** Water lies behind the field; nobody fights on it. */
const SHORE = linear([
  [0, '#5c8f92', 0],
  [0.3, '#5c8f92', 0.95],
  [0.62, '#8fb5ab', 0.8],
  [1, '#8fb5ab', 0],
]);

/** Snow at dusk, so that pale fighters stand out. */
const DIM = wash(TOP, H, [
  [0, '#5f8496', 0],
  [0.12, '#5f8496', 0.42],
  [1, '#5f8496', 0.55],
]);

/** The field of place n, at its own hour or another. */
export function field(n: number, hour?: HourName): string {
  const there = place(n);
  const theme = themeOf(n);
  const light = hour ?? there.hour ?? 'dusk';
  const D = HOUR[light];
  const [ground, frame] = FRAMES[theme];
  const lift = TOP - (there.horizon ?? 0.55) * H;
  const isShore = there.ground === 'water';
  const sun = there.sun && ([there.sun[0], Math.min(there.sun[1], 0.2), there.sun[2]] as const);
  const lifted = there.marks?.flatMap(([row, draw]) =>
    row === 'front' || theme === 'falls' ? [] : [[row, (E: Hour) => `<g transform="translate(0 ${n1(lift)})">${draw(E)}</g>`] as const],
  );
  const low = there.layers?.map(layer => ({ ...layer, height: layer.height * 0.72 }));
  return (
    scene({ ...there, sun, hour: light, marks: lifted, horizon: HORIZON, layers: low, ground: isShore || there.ground === 'stone' ? 'sand' : there.ground }) +
    (isShore ? SHORE.def + el('rect', { y: 424, width: W, height: 110, fill: SHORE.url }) : '') +
    (there.ground === 'snow' ? DIM : '') +
    ground(D, n + 3) +
    far(D, n) +
    sides(D, n) +
    atmosphere(D, sun) +
    frame(D, n + 2) +
    glow(360, 1290, 300, 60, D.ink, 0.4)
  );
}
