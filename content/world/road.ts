// Who stands on which stage of the road, and how strong he is.
import { FIRST_ENERGY, foe, JOBS, placed, type Strength, times } from '../../src/rules/fighters';
import { foesAt, isFight, isLastOfMap, LAST_STAGE, mapOf, stageId, stageLevel } from '../../src/rules/pacing';
import { table } from '../schema';
import type { Foe, Hero } from './fighter';
import { FOE_ATTRIBUTES } from './foeattributes';
import { foes } from './foes';
import { heroes } from './heroes';
import { places } from './places';
import { range } from './words';

const everybody = new Map<number, Hero | Foe>([...heroes, ...foes].map(who => [who.id, who]));
export const whoIs = (id: number) => everybody.get(id)!;

/** Tables of foes: monster01 holds those of the stages, and so on. */
export const FOE_TABLES = {
  stages: 1,
  tower: 2,
  pineTower: 3,
  flameTower: 4,
  tideTower: 5,
  drills: 6,
  trials: 7,
  robots: 8,
  guildRaid: 9,
  library: 10,
  patrol: 12,
  peaks: 19,
} as const;
/** A foe's id: number of the table, row of the mode, team 1 to 3, place 1 to 6. */
export const foeId = (foes: number, row: number, place: number, team = 1) => foes * 1_000_000 + row * 100 + team * 10 + place;

/** All foe tables have these columns; attr1 Attack, 2 HP, 3 and 4 Defences, 5 both, 6 Energy, 7 its gain; 51 to 55 shares of them in 1/10000. */
export const foeTable = <N extends string>(name: N, rows: readonly ReturnType<typeof foeRow>[]) =>
  table(
    name,
    {
      id: 'int',
      petID: 'int',
      level: 'int',
      ...FOE_ATTRIBUTES,
      buffList: 'stringarray',
    },
    rows,
  );

export const foeRow = (id: number, who: Hero | Foe, level: number, { atk, hp, def }: Strength) => ({
  id,
  petID: who.id,
  level: Math.round(level),
  speed: JOBS[who.job].speed,
  attr1: Math.round(atk),
  attr2: Math.round(hp),
  attr3: Math.round(def),
  attr4: Math.round(def),
  attr6: FIRST_ENERGY,
});

/** The order in which places are filled: the middle of the front row first. */
const ORDER = [2, 1, 3, 5, 4, 6];
/** Puts a team on its places, the slow ones in front. */
export const lineUp = (team: readonly (Hero | Foe)[]) =>
  [...team].sort((a, b) => JOBS[a.job].speed - JOBS[b.job].speed).map((who, i) => [ORDER[i], who] as const);

/** The team of a stage: place and fighter. The boss heads the last team of his map. */
export function teamAt(stage: number) {
  const { foes: kinds, boss } = places[mapOf(stage) - 1];
  const ids = range(foesAt(stage), 0).map(i => (isLastOfMap(stage) && i === 0 ? boss : kinds[(i + Math.floor(stage / 5)) % kinds.length]));
  return lineUp(ids.map(whoIs));
}
/** The factor on the last fight of a map, which is to hold players up for a visit or two. */
const LAST_FACTOR = 1.02;
/** The factor on the foes of a level above 75: from then on a team gains rates and skills of which its attributes don't tell. */
export const lateFactor = (level: number) => 1 + 0.002 * Math.max(0, level - 75);
/**
 * The factor on the foes of each map. From the ninth on the team that a map is made for wins two fights in three, since a lost one can be tried again at once.
 * They differ because some kinds are far stronger than their attributes say, above all prowlers, who strike first.
 */
// biome-ignore format: ten maps to a line
const EVENED = [
  1, 1, 1, 1, 1, 1, 1, 1, 1.14, 1.02,
  1.08, 1.1, 1.06, 1.06, 1, 1.08, 0.98, 0.92, 1.08, 1.02,
  1.08, 0.98, 1.1, 1.04, 1.08, 1.16, 0.96, 1.08, 0.84, 0.88,
  1, 0.9, 0.94, 0.88, 1.14, 0.94, 0.96, 0.86, 0.88, 0.94,
];

export const stageFoes = range(LAST_STAGE)
  .filter(isFight)
  .flatMap(stage => {
    const level = stageLevel(stage);
    const strength = times(foe(level), lateFactor(level) * EVENED[mapOf(stage) - 1] * (isLastOfMap(stage) ? LAST_FACTOR : 1));
    return teamAt(stage).map(([place, who]) => foeRow(foeId(FOE_TABLES.stages, stageId(stage), place), who, level, placed(strength, place)));
  })
  .sort((a, b) => a.id - b.id);
