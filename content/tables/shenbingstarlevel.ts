// Stars of weapons: each costs spare weapons of the kind, and has its own picture and strength of the skill.
import { WEAPON_STARS } from '../../src/rules/weapons';
import type { Text } from '../schema';
import { table } from '../schema';
import { isAttribute, STATES } from '../world/skillcode';
import { threeEffects, weapons } from '../world/weapons';
import { range } from '../world/words';

/** A weapon's sheet has room to say what these states do. */
const IN_PLAIN_WORDS: Readonly<Record<string, Text>> = {
  drain: ['造成伤害的{a}%化为气血', 'heals by {a}% of the damage dealt'],
  pierce: ['无视{a}%的防御', 'strikes ignore {a}% of Defence'],
  reflect: ['受到伤害的{a}%还给对手', 'returns {a}% of the damage taken'],
  regen: ['每回合恢复攻击{a}%的气血', 'heals {a}% of Attack each round'],
  shield: ['护盾吸收攻击{a}%的伤害', 'a shield worth {a}% of Attack'],
  tonic: ['受到的治疗+{a}%', 'receives {a}% more healing'],
};

/**
 * Writes the amount into the sentence for a state, in both languages: regen at 15 gives "heals 15%
 * of Attack each round" if it takes no sign. Only the first {a} is replaced, so a text may have
 * just one.
 */
function told(state: string, amount: number): Text {
  // The plain words win; a state without them falls back to its text in STATES.
  const [zh, en] = IN_PLAIN_WORDS[state] ?? STATES[state];
  // Attributes get a plus sign before the amount, other states the bare number.
  const written = `${isAttribute(state) ? '+' : ''}${amount}`;
  return [`整场战斗：${zh.replace('{a}', written)}。`, `For the whole fight: ${en.replace('{a}', written)}.`];
}

/**
 * Stars run from 0 to WEAPON_STARS, so amounts needs one entry more than there are stars. The
 * strength of the skill counts from 1: star 0 unlocks the buff with +1, star 3 with +4. The cost
 * is the weapon's own id, as many as the star: none for star 0, three for star 3.
 */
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
