// The pop-ups of a run.
import { tipsmanager } from '../../foundation/tipsmanager';
import type { LearntSkill } from './team/teammanager';
import type { skillup } from './tips/skillup';

export const GAME_OVER = 'prefab/minigame/gather/tips/gameover';
export const STATISTICS = 'prefab/minigame/gather/tips/statistica';
export const SKILL_INFO = 'prefab/tips/skillinfotip';

/** The pop-ups in which skills are picked and shown. */
export const skillTip = (name: 'skillselected' | 'skillselected_team' | 'skillup' | 'skillwheel'): string => `prefab/minigame/gather/tips/${name}`;

/** Shows what has just been learnt, in the order of the skills and their levels. */
export function showLearnt(skills: readonly LearntSkill[]): void {
  const sorted = skills.map(({ id, level }) => ({ id, level })).sort((a, b) => a.id - b.id || a.level - b.level);
  tipsmanager.instance.showTip<skillup>(skillTip('skillup'), sorted);
}
