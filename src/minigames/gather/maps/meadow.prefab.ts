// The Lampless Meadow: grass without an end, and five minutes of monsters in three watches, each with a boss at its close.
import { prefab } from '../../../engine/layout';
import type { mapsystem } from '../field/mapsystem';
import { AIType, type MonsterData, MonsterType, wave } from '../field/waves';
import { ahead, type Point } from '../geometry';

/** Rows of table gathermonster. */
// biome-ignore format: minions, elites, bosses
const FOE = {
  bandit: 101, crab: 102, spearman: 103, wolf: 104, ghost: 105, brute: 106, oldBandit: 111, oldSpearman: 113,
  archer: 201, shieldman: 202, sorceress: 203,
  huang: 301, detention: 302, snuff: 303,
};

type Seconds = readonly [from: number, to: number];
const during = ([from, to]: Seconds) => ({ time_s: from * 1000, time_e: to * 1000 });
/** The camera draws back from watch to watch. */
const zoomAt = (second: number): number => (second < 90 ? 1 : second < 195 ? 0.88 : 0.76);

/** The place just out of sight in a direction. */
function outside(angle: number, second: number): Point {
  const { x, y } = ahead({ x: 0, y: 0 }, angle, 1);
  const far = Math.min(500 / Math.abs(x), (y > 0 ? 790 : 900) / Math.abs(y)) / zoomAt(second);
  return { x: Math.round(x * far), y: Math.round(y * far) };
}

/** A wave of `rate` monsters a second, from all sides in turn. Each wave begins at a side of its own. */
const stream = (id: number, seconds: Seconds, rate: number, more: Partial<MonsterData> = {}) =>
  wave({
    id,
    ...during(seconds),
    time_interval: 1000 / rate,
    mapScale: zoomAt(seconds[0]),
    node_pos: Array.from({ length: 21 }, (_, i) => outside(id * 31 + seconds[0] + i * 137.5, seconds[0])),
    ...more,
  });

/** A wave that comes all at once, in a ring that closes. */
const ring = (id: number, second: number, count: number) =>
  wave({
    id,
    ...during([second, second + 4]),
    count,
    atkCount: count,
    lead: 1.5,
    mapScale: zoomAt(second),
    node_pos: Array.from({ length: count }, (_, i) => outside((360 * i) / count, second)),
  });

/** Ghosts light up in plain sight, all around the hero: he has to cut his way out. */
const ambush = (second: number, count: number) => ({
  ...ring(FOE.ghost, second, count),
  group: 3,
  node_pos: Array.from({ length: count }, (_, i) => ahead({ x: 0, y: 0 }, (360 * i) / count, 400)),
});

/** Packs of wolves, one after the other, that run straight through from these directions. */
const tide = (second: number, pack: number, sides: readonly number[]) =>
  wave({
    id: FOE.wolf,
    ...during([second, second + 2.5 * sides.length]),
    monsterType: MonsterType.怪物潮,
    aiType: AIType.定向移动,
    maxDis: 2300,
    lead: 2.5,
    group: 2,
    count: pack,
    atkCount: pack,
    time_interval: 2500,
    mapScale: zoomAt(second),
    node_pos: sides.flatMap(side => Array.from({ length: pack }, (_, i) => outside(side + (i - pack / 2) * 11, second))),
  });

const boss = (id: number, second: number) =>
  wave({ id, ...during([second, second + 1]), monsterType: MonsterType.boss, mapScale: zoomAt(second), node_pos: [outside(90, second)] });

/** Ghosts drift through the crowd, and those who shoot stay behind it. */
const DRIFTS = { group: 3 };
const SHOOTS = { group: 3, keepDis: 330 };

const monsterArray = [
  ring(FOE.bandit, 0, 7),
  stream(FOE.bandit, [1, 86], 1.6),
  stream(FOE.crab, [6, 86], 0.4),
  ring(FOE.bandit, 15, 14),
  ring(FOE.bandit, 32, 22),
  ring(FOE.crab, 46, 16),
  stream(FOE.spearman, [56, 86], 0.7),
  stream(FOE.sorceress, [38, 82], 1 / 14, SHOOTS),
  tide(70, 5, [0, 180, 90]),
  boss(FOE.huang, 90),

  ring(FOE.bandit, 91, 24),
  stream(FOE.spearman, [91, 191], 1.3),
  stream(FOE.ghost, [91, 191], 0.5, DRIFTS),
  stream(FOE.brute, [105, 191], 0.5),
  stream(FOE.oldBandit, [135, 191], 1.4),
  stream(FOE.archer, [92, 186], 1 / 8, SHOOTS),
  stream(FOE.sorceress, [100, 186], 1 / 7, SHOOTS),
  stream(FOE.shieldman, [112, 186], 1 / 18),
  ambush(106, 12),
  tide(120, 7, [180, 0, 270]),
  ring(FOE.brute, 146, 32),
  ambush(134, 22),
  tide(160, 8, [90, 200, 340, 270]),
  ambush(178, 28),
  boss(FOE.detention, 195),

  ring(FOE.crab, 196, 28),
  stream(FOE.oldBandit, [196, 280], 1.7),
  stream(FOE.oldSpearman, [196, 280], 1.6),
  stream(FOE.ghost, [196, 280], 0.6, DRIFTS),
  stream(FOE.brute, [196, 280], 0.6),
  stream(FOE.archer, [200, 278], 1 / 5, SHOOTS),
  stream(FOE.sorceress, [196, 278], 1 / 3, SHOOTS),
  stream(FOE.shieldman, [204, 278], 1 / 14),
  ring(FOE.oldSpearman, 216, 38),
  ambush(228, 30),
  tide(236, 9, [0, 180, 90, 270]),
  ambush(246, 30),
  ring(FOE.brute, 252, 44),
  ring(FOE.oldSpearman, 272, 36),
  ambush(262, 30),
  tide(268, 9, [45, 225, 135, 315]),
  boss(FOE.snuff, 285),
];

/** Plain grass comes more often than a landmark. */
const GRASS = [1, 1, 2, 3, 4, 5, 6].map(n => `ui/gather/ground/${n}`);

export default prefab<mapsystem>(
  'prefab/minigame/gather/map/meadow',
  {},
  { name: 'mapsystem', size: [0, 0], components: { mapsystem: { mapSF: Array.from({ length: 9 }, () => GRASS), monsterArray } } },
);
