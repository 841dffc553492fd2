// Texts about a keepsake that its pages and pop-ups share.
import { clientdb, text } from '../../foundation/clientdb';
import type { petdata } from '../../heroes/petdata';
import { C } from '../../rules/colours';
import type { ByType, Effect } from '../../rules/effects';
import type { SkillChange } from './specialequipmanager';
import { specialequipmanager } from './specialequipmanager';

export const byType = (effects: readonly Effect[]): ByType => Object.fromEntries(effects.map(({ type, value }) => [type, value]));

/** What the breakthrough from this quality brings: a higher cap, and perhaps a new attribute. */
export function breakthroughText(hero: petdata, from: number): string {
  const keepsakes = specialequipmanager.instance;
  const capOf = (quality: number) => keepsakes.getCurQualityCfg(hero, quality)?.maxLv ?? 0;
  const before = byType(keepsakes.getGradeEffectData(hero, 1, from));
  const added = keepsakes.getGradeEffectData(hero, 1, from + 1).find(({ type }) => !before[type]);
  return `${text('keepsakeLevelCapRaised')}${capOf(from + 1) - capOf(from)}${added ? `\n${text('keepsakeNewAttribute')}${clientdb.instance.getEffectTypeStr(added.type)}` : ''}`;
}

/** A skill change as rich text, in colours for a paper ground. */
export function skillText({ desc, isActive }: SkillChange): string {
  const [words, state] = (isActive ? [C.text, C.gainInk] : [C.textSoft, C.textSoft]).map(colour => colour.slice(1));
  return text('keepsakeSkillAndState', words, desc, state, text(isActive ? 'keepsakeSkillActive' : 'keepsakeSkillInactive'));
}
