// Painted maps: bands of land from far to near, a road through them, and what grows beside it. Houses stand on them as pictures of their own.
import { BEYOND } from '../../../src/engine/design';
import { TOWN } from '../../../src/rules/town';
import { at, clip, curve, el, glow, group, linear, mix, type Point, path, pts, rng, stroke } from '../draw/shape';
import { boat, stoneLamp } from './landmarks';
import { rooted } from './places';
import { bamboo, rocks } from './plants';
import { birds, HOUR, type Hour, type HourName, mist, motes, scene, strewn, wash } from './scenery';

const [W, H] = [720, 1280];
/** Where each band of land begins, and how near it is. */
const BANDS = [
  [322, 0.1],
  [512, 0.3],
  [736, 0.48],
  [966, 0.66],
] as const;

/** Land with a lit crest and terraces below it; its foot lies in mist. */
function land(y: number, depth: number, seed: number, D: Hour, foot = H): string {
  const next = rng(seed);
  const colour = mix(mix(D.mist, '#7fa08a', 0.55), mix(D.ink, '#3f8a66', 0.62), depth);
  const crest = Array.from({ length: 8 }, (_, i) => [-40 + i * 116, y + (next() - 0.5) * 52]);
  const line = (drop: number, flat: number) =>
    curve(
      crest.map(([x, cy]) => [x, y + drop + (cy - y) * flat]),
      false,
    );
  const body = `${line(0, 1)}V${foot + BEYOND}H-40Z`;
  const face = linear([
    [0, mix(colour, D.light, 0.5)],
    [0.16, colour],
    [0.7, mix(colour, D.ink, 0.34)],
    [1, mix(colour, D.ink, 0.5)],
  ]);
  const steps = [26, 58, 98, 146].map((drop, i) => {
    const lit = linear([
      [0, D.light, 0.2 - i * 0.035],
      [1, D.light, 0],
    ]);
    return lit.def + path(`${line(drop, 0.8 - i * 0.2)}V${y + drop + 34}H-40Z`, lit.url);
  });
  return (
    face.def +
    path(body, face.url) +
    clip(body, steps.join('')) +
    path(line(0, 1), 'none', { stroke: mix(colour, D.light, 0.75), 'stroke-width': 3.5 }) +
    mist(W * next(), y + 190, 420, 44, D, 0.4)
  );
}

/** A group of firs, dark on the left and lit on the right. */
function firs(x: number, y: number, s: number, D: Hour, seed: number): string {
  const next = rng(seed);
  return [0, 1, 2, 3]
    .map(i => {
      const [tx, h] = [x + (i - 1.5) * s * 0.42 + next() * 6, s * (0.8 + next() * 0.5)];
      const c = mix(mix(D.ink, '#2f6f5c', 0.5), D.mist, (i % 2) * 0.14);
      const w = h * 0.26;
      const d = `M${tx} ${y - h}C${tx + w * 0.5} ${y - h * 0.7} ${tx + w * 0.9} ${y - h * 0.3} ${tx + w} ${y}C${tx} ${y + 5} ${tx} ${y + 5} ${tx - w} ${y}C${tx - w * 0.9} ${y - h * 0.3} ${tx - w * 0.5} ${y - h * 0.7} ${tx} ${y - h}Z`;
      const boughs = [0.3, 0.52, 0.74].map(t =>
        stroke(
          [
            [tx - w * t, y - h * (1 - t)],
            [tx, y - h * (0.94 - t)],
            [tx + w * t, y - h * (1 - t)],
          ],
          4,
          0.2,
          0.2,
          0.5,
        ),
      );
      return (
        path(d, c) +
        clip(
          d,
          path(`M${tx + w * 0.1} ${y - h - 4}H${tx + w * 2}V${y + 8}H${tx + w * 0.3}Z`, D.light, { opacity: 0.26 }) +
            path(boughs.join(''), D.ink, { opacity: 0.3 }),
        )
      );
    })
    .join('');
}

/** The road, narrow at the horizon and broad at the viewer's feet, with stones along its edge. */
const ROAD: readonly Point[] = pts('366,338 330,392 392,452 372,520 292,596 304,676 392,742 452,820 420,910 344,980 318,1070 346,1180 372,1290 360,1450');
function road(D: Hour, paved: boolean, way = ROAD): string {
  const earth = mix('#d9c595', D.sky[2], D === HOUR.night ? 0.3 : 0.08);
  const wide = (w: number) => stroke(way, w, 0.1, 1, 0.97);
  const body = wide(50);
  const next = rng(7);
  const slabs = Array.from({ length: 60 }, (_, i) => {
    const t = i / 60;
    const k = t * (way.length - 1);
    const [a, b] = [way[Math.floor(k)], way[Math.min(way.length - 1, Math.floor(k) + 1)]];
    const [x, y] = [0, 1].map(j => a[j] + (b[j] - a[j]) * (k % 1));
    const w = 5 + 17 * t;
    return stroke(
      [
        [x - w + next() * w, y],
        [x + next() * w, y + 1],
      ],
      2 + 3 * t,
      0.2,
      0.2,
    );
  });
  return (
    path(wide(62), mix(D.ink, earth, 0.35), { opacity: 0.55 }) +
    path(body, earth) +
    clip(
      body,
      path(slabs.join(''), mix(earth, D.ink, 0.4), { opacity: paved ? 0.6 : 0.3 }) +
        path(
          stroke(
            way.map(([x, y]) => [x - 14, y]),
            14,
            0.2,
            1,
            1,
          ),
          mix(earth, D.ink, 0.5),
          { opacity: 0.25 },
        ),
    )
  );
}

/** Still water in the lower right corner, with the sky in it. */
function lake(D: Hour): string {
  const d = 'M760 930C640 916 520 960 452 1040C410 1096 400 1180 430 1290V1450H760Z';
  const water = linear([
    [0, mix(D.sky[2], '#7cc4c0', 0.5)],
    [1, mix(D.sky[1], '#4a98a0', 0.55)],
  ]);
  const ripples = pts('600,985,60 520,1040,44 660,1060,70 560,1120,60 690,1150,40 500,1190,50').map(([x, y, l]) =>
    stroke(
      [
        [x - l, y],
        [x, y - 2],
        [x + l, y],
      ],
      5,
      0,
      0,
      0.5,
    ),
  );
  return (
    water.def +
    path(d, water.url) +
    path(d, 'none', { stroke: mix(D.mist, D.light, 0.5), 'stroke-width': 5, opacity: 0.7 }) +
    path(ripples.join(''), D.light, { opacity: 0.3 })
  );
}

interface Map {
  hour: HourName;
  paved?: boolean;
  /** The map's own scenery, behind the road and before it. */
  behind: (D: Hour) => string;
  before: (D: Hour) => string;
}
const MAPS: readonly Map[] = [
  // the sect: a paved way up between firs and lamps
  {
    hour: 'dusk',
    paved: true,
    behind: D => firs(648, 500, 70, D, 2) + rooted(20, 540, 110, D, 3),
    before: D => firs(60, 730, 84, D, 5) + firs(690, 960, 100, D, 8),
  },
  // practice: bamboo and falling blossoms in the morning
  {
    hour: 'dawn',
    behind: D => bamboo(634, 480, 150, D, 4) + bamboo(10, 520, 170, D, 7),
    before: D => firs(50, 740, 84, D, 12) + rooted(704, 985, 150, D, 6, true) + motes(W, 1180, 40, '#f3b6a8', 5, 4, 330),
  },
  // adventures: the road runs past a lake
  {
    hour: 'jade',
    behind: D => rooted(22, 540, 120, D, 5) + bamboo(640, 480, 140, D, 4),
    before: D => lake(D) + boat(640, 1010, 26, D) + firs(54, 950, 90, D, 3),
  },
  // the guild's land at night
  {
    hour: 'night',
    paved: true,
    behind: D => firs(60, 500, 70, D, 9) + firs(660, 520, 80, D, 4),
    before: D => firs(30, 960, 96, D, 6) + rooted(706, 980, 150, D, 4, true),
  },
];

/** Sky and mountains above the land; sun: how far to the right it stands. */
const distance = (hour: HourName, seed: number, sun: number) =>
  scene({
    hour,
    seed,
    horizon: 0.25,
    sun: [sun, 0.12, 40],
    layers: [
      { depth: 0.06, height: 250, count: 4, kind: 'pillar' },
      { depth: 0.22, height: 210, count: 4, at: 0.55 },
    ],
  });
/** Night at the upper and lower edge, for the bars. */
const darkEdges = () =>
  wash(0, H, [
    [0, '#07151b', 0.5],
    [0.12, '#07151b', 0],
    [0.84, '#07151b', 0],
    [1, '#07151b', 0.6],
  ]);

/** The painting of map n, counted from 1. */
export function map(n: number): string {
  const { hour, paved = false, behind, before } = MAPS[(n - 1) % MAPS.length];
  const D = HOUR[hour];
  const far = distance(hour, 40 + n * 4, 0.2);
  const lands = BANDS.map(([y, depth], i) => land(y, depth, n * 13 + i * 5, D) + (i === 1 ? behind(D) : ''));
  const lamps = pts('438,452,15 246,640,20 498,800,25 272,1010,32').map(([x, y, s]) => glow(x, y, s * 2.6, s, '#ffc060', 0.5) + stoneLamp(x, y, s, D));
  return (
    far +
    birds(470, 150, 9, D.ink) +
    lands.join('') +
    strewn(W, 560, 560, D, 14, n + 8) +
    rocks(410, 560, 26, D, n) +
    rocks(252, 800, 38, D, n + 3) +
    before(D) +
    road(D, paved) +
    lamps.join('') +
    darkEdges()
  );
}

/** The Homestead in the morning: three terraces with room for three buildings each. */
export function farmland(): string {
  const D = HOUR.dawn;
  return (
    distance('dawn', 61, 0.72) +
    birds(250, 150, 9, D.ink) +
    [290, 580, 880, 1130].map((y, i) => land(y, 0.2 + i * 0.16, 31 + i * 5, D)).join('') +
    strewn(W, 480, 640, D, 18, 4) +
    firs(242, 330, 52, D, 2) +
    bamboo(478, 630, 110, D, 4) +
    firs(240, 920, 62, D, 5) +
    darkEdges()
  );
}

/** The slope between the horizon and the first houses: with it, these stand below the events' icons when the town opens. */
const SLOPE = 440;
const MAIN_STREET = pts(
  '334,-380 366,-290 398,-200 386,-110 334,-20 322,70 386,160 400,250 366,338 330,400 386,470 400,560 330,650 318,740 392,830 410,930 336,1020 312,1110 388,1210 402,1310 330,1400 318,1500 396,1600 404,1700 334,1800 320,1900 380,2010 360,2140 340,2300',
);
/** The sky and the mountains above the town, with mist at their foot: they stand still, and the houses scroll away behind them. */
export function horizon(): string {
  const fade = linear([
    [0, '#ffffff', 1],
    [1 - 60 / (TOWN.horizon + BEYOND), '#ffffff', 1],
    [1, '#ffffff', 0],
  ]);
  const area = { y: -BEYOND, width: W, height: TOWN.horizon + BEYOND };
  const shade = wash(
    0,
    210,
    [
      [0, '#07151b', 0.5],
      [1, '#07151b', 0],
    ],
    W,
    TOWN.height,
  );
  const heights = distance('dusk', 44, 0.8) + birds(230, 170, 9, HOUR.dusk.ink) + shade;
  return `${fade.def}<mask id="horizon">${el('rect', { ...area, fill: fade.url })}</mask>${group(heights, { mask: 'url(#horizon)' })}`;
}
/** The player's own town: a paved street up the hill, with room for two houses on each terrace. */
export function town(): string {
  const D = HOUR.dusk;
  const terraces = Array.from({ length: Math.ceil(TOWN.height / TOWN.terrace) }, (_, i) =>
    land(i * TOWN.terrace + 17, 0.04 + i * 0.06, 2 + i * 5, D, TOWN.height),
  );
  const lamps = pts('262,90,10 462,290,13 440,480,15 262,650,19 462,830,22 250,1020,25 462,1215,28 246,1400,30 470,1600,33 250,1820,34');
  const onTerraces =
    strewn(W, 210, 1835, D, 42, 9) +
    firs(620, -170, 34, D, 7) +
    firs(90, -120, 38, D, 3) +
    firs(150, -92, 40, D, 9) +
    rocks(506, -60, 24, D, 4) +
    rooted(712, 60, 92, D, 6, true) +
    firs(560, 90, 46, D, 5) +
    bamboo(14, 130, 100, D, 8) +
    rocks(190, 160, 30, D, 2) +
    firs(694, 500, 60, D, 2) +
    rooted(14, 560, 110, D, 3) +
    bamboo(700, 770, 130, D, 4) +
    firs(30, 1010, 84, D, 5) +
    rooted(706, 1240, 130, D, 6, true) +
    bamboo(12, 1460, 160, D, 7) +
    firs(700, 1700, 100, D, 8) +
    rooted(10, 1960, 140, D, 9, true) +
    road(D, true, MAIN_STREET) +
    lamps.map(([x, y, s]) => glow(x, y, s * 2.6, s, '#ffc060', 0.5) + stoneLamp(x, y, s, D)).join('');
  const shade = wash(
    0,
    TOWN.height,
    [
      [0.1, '#07151b', 0],
      [1, '#07151b', 0.25],
    ],
    W,
    TOWN.height,
  );
  return terraces.join('') + at(0, SLOPE, onTerraces) + shade;
}
