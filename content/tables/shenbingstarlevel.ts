// Stars of weapons: each costs spare weapons of the kind, and has its own picture and strength of the skill.
import { WEAPON_STARS } from '../../src/rules/weapons';
import type { Text } from '../schema';
import { table } from '../schema';
import { isAttribute, STATES } from '../world/skillcode';
import { threeEffects, weapons } from '../world/weapons';
import { range } from '../world/words';

function told(state: string, amount: number): Text {
  const [zh, en] = STATES[state];
  const written = `${isAttribute(state) ? '+' : ''}${amount}`;
  return [`整场战斗：${zh.replace('{a}', written)}。`, `For the whole fight: ${en.replace('{a}', written)}.`];
}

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
  },
  weapons.flatMap(({ id, skill, state, buff, amounts }) =>
    range(WEAPON_STARS + 1, 0).map(level => ({
      id: 100 * id + level,
      shenbingId: id,
      level,
      icon: `item_weapon_${id}_${level}`,
      painting: `treasure_weapon_${id}_${level}`,
      unlockSkillId: `${buff}+${level + 1}`,
      skillName: skill,
      skillDesc: told(state, amounts[level]),
      costItem1: id,
      costNum1: level,
      ...threeEffects([9900, 400, 330], level),
    })),
  ),
);
export default shenbingstarlevel;
declare module '../schema' {
  interface Tables {
    shenbingstarlevel: typeof shenbingstarlevel;
  }
}
