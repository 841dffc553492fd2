// Forty places from one table: eight themes in five variations each. A new place is a theme with another hour, seed and landmark.
import { mix, rng } from '../draw/shape';
import { boat, hall, lantern, pagoda, stoneLamp, stonePath, waterfall } from './landmarks';
import { bamboo, branch, pine, rocks } from './plants';
import { birds, type GroundKind, HOUR, type Hour, type HourName, motes, type Place, scene, snowOrRain, strewn } from './scenery';

const W = 720;
/**
 * A mark waits for its hour: the position is settled in place(), while drawPlace() may still
 * replace the hour.
 */
type Mark = (H: Hour) => string;
/** A pine that grows out of rocks. */
export const rooted = (x: number, y: number, s: number, D: Hour, seed: number, flip = false) =>
  pine(x, y, s, D, seed, flip) + rocks(x, y + s * 0.08, s * 0.4, D, seed, mix(D.ink, D.mist, 0.18));

interface Theme {
  hour: HourName;
  ground: GroundKind;
  /**
   * Far, middle and near row, matched by index with the depths and heights in place().
   */
  kinds: readonly ['pillar' | 'peak' | 'hill', 'pillar' | 'peak' | 'hill', 'pillar' | 'peak' | 'hill'];
  /** The landmark at x, and the row of mountains that it goes with. */
  deep?: (x: number) => readonly [row: number, Mark];
  front: (x: number) => Mark;
}
/**
 * The order of the keys is part of the numbering: place n takes key n % 8, so moving a theme gives
 * its places other numbers.
 */
const THEMES: Readonly<Record<string, Theme>> = {
  ferry: {
    hour: 'dusk',
    ground: 'water',
    kinds: ['peak', 'peak', 'hill'],
    front: x => H => boat(x, 860, 64, H) + boat(W - x, 760, 34, H) + birds(x, 300, 11, H.ink),
  },
  hall: {
    hour: 'dawn',
    ground: 'stone',
    kinds: ['pillar', 'peak', 'peak'],
    deep: x => [1, H => hall(x, 712, 190, H)],
    // The tree stands on the side away from the hall and is flipped at the right edge, so that it
    // leans inwards.
    front: x => H => stonePath(360, 760, 1260, 90, 300, H) + rooted(x < 360 ? 700 : 20, 1010, 280, H, 4, x < 360),
  },
  bamboo: {
    hour: 'jade',
    ground: 'grass',
    kinds: ['hill', 'peak', 'hill'],
    // Nothing stands at x here; it only serves as a seed.
    front: x => H => bamboo(24, 1050, 840, H, x) + bamboo(590, 1060, 900, H, x + 3) + strewn(W, 1000, 260, H, 14, x),
  },
  snow: {
    hour: 'snow',
    ground: 'snow',
    kinds: ['peak', 'peak', 'peak'],
    deep: x => [1, H => pagoda(x, 720, 50, H, 4)],
    front: x => H => rooted(x < 360 ? 690 : 30, 1000, 290, H, 6, x < 360) + snowOrRain(W, 1280, 110, 'snow', x),
  },
  desert: {
    hour: 'ember',
    ground: 'sand',
    kinds: ['pillar', 'hill', 'hill'],
    deep: x => [2, H => pagoda(x, 740, 64, H, 3)],
    front: x => H => rocks(x < 360 ? 50 : 670, 980, 150, H, x) + birds(W - x, 340, 14, H.ink),
  },
  falls: {
    hour: 'jade',
    ground: 'water',
    kinds: ['pillar', 'peak', 'peak'],
    deep: x => [1, H => waterfall(x, 430, 36, 280, H)],
    front: x => H => rocks(90, 900, 150, H, x) + rocks(650, 1010, 170, H, x + 2),
  },
  market: {
    hour: 'night',
    ground: 'stone',
    kinds: ['hill', 'hill', 'hill'],
    deep: x => [1, H => hall(130, 730, 230, H) + hall(600, 735, 260, H) + pagoda(x, 716, 56, H, 5)],
    // The lamps have fixed places, so between variations only the pagoda behind them moves.
    front: () => H =>
      [70, 200, 520, 650].map((a, i) => lantern(a, 150 + (i % 2) * 70, 44, { cord: 260 })).join('') + stoneLamp(90, 980, 70, H) + stoneLamp(630, 980, 70, H),
  },
  hollow: {
    hour: 'dawn',
    ground: 'grass',
    kinds: ['hill', 'peak', 'hill'],
    deep: x => [2, H => hall(x, 735, 150, H)],
    front: x => H =>
      branch(-20, 90, 460, H, { seed: x }) +
      branch(740, 260, 340, H, { flip: true, seed: x + 2 }) +
      motes(W, 1200, 40, '#f3b6a8', x, 4) +
      strewn(W, 900, 340, H, 14, x),
  },
};
const NAMES = Object.keys(THEMES);
/**
 * The order of the keys in HOUR decides which hour a later variation gets.
 */
const HOURS = Object.keys(HOUR) as HourName[];
export const PLACES = 40;

export const themeOf = (n: number) => NAMES[n % 8];
/** Place n, 0 to 39, as the parameters of scene(). */
export function place(n: number): Place {
  const theme = THEMES[NAMES[n % 8]];
  const variation = Math.floor(n / 8);
  // One series feeds everything below, so the order of the draws matters: another call in between
  // changes all that comes after it.
  const r = rng(n + 11);
  const x = Math.round(150 + r() * 420);
  const open = 0.25 + r() * 0.5;
  // The first two variations keep the theme's hour; the next three move on by 1, 2 and 3, wrapping
  // at the end. Place 17 is the hall in variation 2 and gets the hour after dawn.
  const hour = variation < 2 ? theme.hour : HOURS[(HOURS.indexOf(theme.hour) + variation - 1) % HOURS.length];
  const horizon = 0.54 + r() * 0.06;
  // True for places 3 and 11. Without a sun two draws fall away, so their mountains come from
  // earlier numbers of the series.
  const clouded = theme.hour === 'snow' && variation < 2;
  const sun = clouded ? null : ([open, 0.16 + r() * 0.16, 40 + r() * 60] as const);
  // Each pass builds all three heights and keeps one, so a row uses four draws, count included.
  // Picking the height first would change every place. Sun and rows share open.
  const layers = theme.kinds.map((kind, i) => ({
    kind,
    depth: [0.12, 0.36, 0.64][i],
    height: [300 + r() * 170, 220 + r() * 130, 120 + r() * 90][i],
    count: 3 + Math.floor(r() * 3),
    gap: i ? 0.42 : 0.2,
    at: open,
  }));
  const deep = theme.deep?.(x);
  return { hour, seed: n * 3 + 5, horizon, ground: theme.ground, sun, layers, marks: [...(deep ? [deep] : []), ['front', theme.front(x)]] };
}
/**
 * Fields of o replace whole fields: own layers or marks are not merged with those of the place.
 */
export const drawPlace = (n: number, o: Place = {}) => scene({ ...place(n), ...o });
