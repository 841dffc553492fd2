// The skills of the Night Run, a row for each level: the hero's swords, what he may pick, and what foes do.
import { type Text, table } from '../schema';
import { ACTIVES, FIRST_SWORD, PASSIVES, type Pick, SKILL_KIND, SWORD_LEVELS } from '../world/nightskills';
import { range } from '../world/words';

const shown = (icon: string) => ({ folder: 'skill', icon: `night_${icon}`, skillMusic4: 'fly_learn' });

/** Every level is a skill of its own, so that it brings a new launcher. */
const swords = SWORD_LEVELS.map(([icon, desc], at) => ({
  ...shown(icon),
  ID: 11011 + at,
  skillID: at ? 1101 + at : FIRST_SWORD,
  level: at + 1,
  name: ['御剑术', 'Flying Swords'] as Text,
  desc,
  type: SKILL_KIND.active,
  fireRes: 'fire_yujianshu_1',
  fireId: 1001 + at,
  factor: 10000,
  weaponType: 1,
  hurt: 'eft_night_cut',
  skillMusic1: 'fly',
  skillMusic3: 'fly_hit',
}));

const picked = ({ id, name, icon }: Pick, level: number) => ({ ...shown(icon), ID: id * 10 + level, skillID: id, level, name });
const actives = ACTIVES.flatMap(skill =>
  range(6).map(level => ({
    ...picked(skill, level),
    ...skill.launcher,
    type: SKILL_KIND.active,
    desc: level === 1 ? skill.first : level === 6 ? skill.last : skill.gain((skill.perLevel * (level - 1)) / 100),
    buff: level > 1 ? [`${skill.id}+${level - 1}`] : [],
    hurt: 'eft_night_spark',
  })),
);
const passives = PASSIVES.flatMap(skill =>
  range(3).map(level => ({
    ...picked(skill, level),
    type: SKILL_KIND.passive,
    desc: skill.gain((skill.perLevel * level) / 100),
    buff: [`${skill.id}+${level}`],
  })),
);

/** The skill of a foe. It needs no name, since none is shown. */
const foe = (ID: number, fireRes: string, fireId: number, factor: number, skillMusic1: string, more = {}) => ({
  ID,
  skillID: ID,
  level: 1,
  type: SKILL_KIND.active,
  fireRes: `fire_foe_${fireRes}`,
  fireId,
  factor,
  skillMusic1,
  ...more,
});
const STEADY = '2200+1';
const INKED = '2103+1';
const foes = [
  // the archer and the sorcerer
  foe(21001, 'shot', 1, 32000, 'shot', { skillMusic3: 'hit_bow' }),
  foe(21002, 'mark', 1, 32000, 'daze', { skillMusic3: 'hit_brush', buff: ['2102+1'], hBuff: [INKED] }),
  // Three-Oar Huang
  foe(22001, 'charge', 1, 0, 'taunt', { buff: [STEADY, '2201+1'] }),
  foe(22002, 'sweep', 1, 41000, 'cast_tide', { skillMusic3: 'hit_staff' }),
  // the Master of Detention
  foe(23001, 'mark', 2, 36000, 'cast_moon', { skillMusic3: 'hit_brush', buff: [STEADY], hBuff: [INKED] }),
  foe(23002, 'orbit', 1, 26000, 'silence', { skillMusic3: 'hit_flute', hBuff: ['2301+1'] }),
  // Squire Snuff
  foe(24001, 'shot', 2, 22000, 'poison', { skillMusic3: 'hit_none', buff: [STEADY] }),
  foe(24002, 'shot', 3, 36000, 'swing_heavy', { skillMusic3: 'hit_umbrella' }),
  foe(24003, 'shot', 4, 26000, 'burn', { skillMusic3: 'hit_lantern' }),
  // the contact damage of all foes
  { ID: 50011, skillID: 50011, level: 1, type: SKILL_KIND.weapon, factor: 10000 },
];

/** What a pet fights with. */
const claw = { ID: 31001, skillID: 31001, level: 1, type: SKILL_KIND.active, fireRes: 'fire_claw', fireId: 1, factor: 10000, hurt: 'eft_night_cut' };

const gatherskill = table(
  'gatherskill',
  {
    ID: 'int',
    skillID: 'int',
    level: 'int',
    name: 'text',
    folder: 'string',
    icon: 'string',
    desc: 'text',
    type: 'int',
    fireRes: 'string',
    fireId: 'int',
    fireTarget: 'int',
    hurt: 'string',
    buff: 'stringarray',
    factor: 'int',
    weaponType: 'int',
    littletype: 'string',
    sBuff: 'stringarray',
    eBuff: 'stringarray',
    hBuff: 'stringarray',
    aBuff: 'stringarray',
    skillMusic1: 'string',
    skillMusic2: 'string',
    skillMusic3: 'string',
    skillMusic4: 'string',
  },
  [...swords, ...actives, ...passives, ...foes, claw],
);
export default gatherskill;
declare module '../schema' {
  interface Tables {
    gatherskill: typeof gatherskill;
  }
}
