// Tasks and achievements: a sign for each kind, and the titles that achievements earn.
import activityachieve from '../../tables/activityachieve';
import activityachievecallname from '../../tables/activityachievecallname';
import activitymission from '../../tables/activitymission';
import { at, glow } from '../draw/shape';
import { pictures } from '../family';
import { building } from '../land/buildings';
import { below, iconPath, named } from '../paths';
import { emblem, filled, stars } from '../things/emblems';
import type { Material } from '../things/icon';

/** Kinds of tasks, by the hundreds of their numbers: see T_… in src/rules/constants.ts. */
const TASKS: readonly (readonly [string, Material])[] = [
  ['paper-lantern', 'blood'],
  ['crossed-swords', 'steel'],
  ['flying-flag', 'blood'],
  ['pagoda', 'jade'],
  ['old-wagon', 'wood'],
  ['treasure-map', 'paper'],
  ['shopping-bag', 'wood'],
  ['stone-path', 'bone'],
  ['envelope', 'paper'],
  ['anvil-impact', 'steel'],
  ['meeple-group', 'jade'],
  ['shaking-hands', 'gold'],
  ['trophy-cup', 'gold'],
  ['upgrade', 'gold'],
  ['herbs-bundle', 'leaf'],
  ['shopping-bag', 'cloth'],
  ['gem-pendant', 'violet'],
  ['paper-lantern', 'gold'],
];
const task = (kind: string) => emblem(filled(...TASKS[Math.floor(Number(kind) / 100) % TASKS.length]));
/** The picture of the nth title: a lamp that grows with n. */
const title = (n: number) =>
  emblem(
    glow(0, 0, 30 + n * 2, 30 + n * 2, '#ffc860', 0.4 + n * 0.04) + at(0, 46, building('lamp', 0.28 + n * 0.011)) + stars(Math.min(5, Math.ceil(n / 3)), 44),
  );

export default pictures({
  draws: [
    [/^(?:icon\/pet|icon\/item|ui\/task)\/task_(\d+)$/, task],
    [/^ui\/task\/\w*?_?(\d+)$/, n => title(Number(n))],
  ],
  paths: [
    ...named(activityachieve, ['code'], iconPath),
    ...named(activitymission, ['code'], iconPath),
    ...named(activityachievecallname, ['code'], below('ui/task')),
  ],
});
