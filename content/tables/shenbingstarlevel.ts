import { table } from '../schema';

const shenbingstarlevel = table(
  'shenbingstarlevel',
  {
    id: 'int',
    shenbingId: 'int',
    level: 'int',
    icon: 'string',
    painting: 'string',
    unlockSkillId: 'string',
    skillName: 'text',
    skillDesc: 'text',
    costNum1: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    costItem1: 'int',
    costItem2: 'int',
    costNum2: 'int',
    costItem3: 'int',
    costNum3: 'int',
  },
  [],
);
export default shenbingstarlevel;
declare module '../schema' {
  interface Tables {
    shenbingstarlevel: typeof shenbingstarlevel;
  }
}
