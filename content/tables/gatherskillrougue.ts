import { table } from '../schema';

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
  [],
);
export default gatherskillrougue;
declare module '../schema' {
  interface Tables {
    gatherskillrougue: typeof gatherskillrougue;
  }
}
