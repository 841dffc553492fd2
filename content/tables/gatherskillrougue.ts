// The skills that a Night Run can offer.
import { table } from '../schema';
import { ACTIVES, FIRST_SWORD, PASSIVES, SKILL_KIND } from '../world/nightskills';

const gatherskillrougue = table(
  'gatherskillrougue',
  {
    id: 'int',
    skillID: 'int',
    type: 'int',
    weight: 'int',
    coiledNum: 'int',
    mapNeed: 'int',
    level6Skill: 'int',
    level6SkillLv: 'int',
    aboutSkill: 'intarray',
  },
  [
    // the hero starts with it; its levels come with his own, so it is never offered
    { skillID: FIRST_SWORD, type: SKILL_KIND.weapon, weight: 0 },
    ...ACTIVES.map(({ id, needs }) => ({ skillID: id, type: SKILL_KIND.active, weight: 1200, level6Skill: needs, level6SkillLv: 1, aboutSkill: [needs] })),
    ...PASSIVES.map(({ id }) => ({
      skillID: id,
      type: SKILL_KIND.passive,
      weight: 1000,
      aboutSkill: ACTIVES.filter(({ needs }) => needs === id).map(skill => skill.id),
    })),
  ].map((row, at) => ({ id: at + 1, coiledNum: 10000, mapNeed: 1, ...row })),
);
export default gatherskillrougue;
declare module '../schema' {
  interface Tables {
    gatherskillrougue: typeof gatherskillrougue;
  }
}
