// The sixteen fabled weapons, named for what people say when they see them, and the stones that are set into them.
import { AttrIDEnum } from '../../src/rules/attributes';
import { WEAPON_STARS } from '../../src/rules/weapons';
import type { Text } from '../schema';
import { lasting } from './otherbuffs';
import { range } from './words';

export const IRON_BAR = 40589;
/** The item that tempers each type of weapon. */
export const TEMPERSTONES: Readonly<Record<number, number>> = { 1: 40591, 2: 40590, 3: 40592, 4: 40593 };

/**
 * Each Text holds the Chinese first and the English second. A line's place in its list decides the
 * weapon's id and buff, so moving a line gives its weapon another identity.
 */
type Line = readonly [name: Text, about: Text, skill: Text, state: string, amount: number];
/** state: what its hero has through a whole fight (skillcode.ts); amount: without stars. */
const SABERS: readonly Line[] = [
  [['不找零', 'No Change Given'], ['刀背上九个铜环，一个也不退。', 'Nine copper rings on its back, and none comes off.'], ['整数', 'Round Sum'], 'atk', 2],
  [['先切葱', 'Onions First'], ['厨房借来的，厨子还在等。', 'Borrowed from the kitchen. The cook is still waiting.'], ['细丝', 'Finely Sliced'], 'cdmg', 8],
  [['借个火', 'Got a Light'], ['出炉三百年，还没凉。', 'Three hundred years out of the forge, and not cool yet.'], ['暖手', 'Warm Hands'], 'drain', 4],
  [
    ['月亮呢', 'Where Is the Moon'],
    ['它出鞘的夜里，天上少了一弯。', 'On nights when it is drawn, the sky is one crescent short.'],
    ['守夜', 'Vigil'],
    'grief',
    2,
  ],
];
/**
 * Second in the list of groups but type 1, while the sabers come first and are type 2. The ids
 * follow the group: swords have 200201 to 200204.
 */
const SWORDS: readonly Line[] = [
  [
    ['先说好', 'Fair Warning'],
    ['剑穗上有铃，从没偷袭成功过。', 'A bell on the tassel. It has never surprised anybody.'],
    ['说到做到', 'As Promised'],
    'crit',
    3,
  ],
  [['借过', 'Coming Through'], ['细得能从两句话中间过去。', 'Thin enough to pass between two words.'], ['见缝', 'Finds a Gap'], 'pierce', 4],
  [['刚才还在', 'It Was Just Here'], ['照着溪水打的，也一样抓不住。', 'Forged after a brook, and as hard to hold.'], ['流水', 'Running Water'], 'dodge', 2],
  [['一人一把', 'One Each'], ['本是两兄弟的，谁也不肯先拿。', 'Made for two brothers. Neither would pick first.'], ['抢先', 'Me First'], 'spd', 2],
];
/**
 * Amounts may be fractions: 0.4 grows to 0.6 with one star and 0.8 with two, which the rounding to
 * tenths keeps exact.
 */
const POLEARMS: readonly Line[] = [
  [['远点说', 'From There Please'], ['一丈二，刚好是客气的距离。', 'Twelve feet: just the polite distance.'], ['够得着', 'Long Reach'], 'dbon', 2],
  [['别踩', 'Mind the Rake'], ['躺在草里，赢过七位高手。', 'Lying in the grass, it has beaten seven masters.'], ['自找的', 'Own Fault'], 'reflect', 5],
  [['跟紧了', 'Keep Up'], ['旗子在哪儿，饭就在哪儿。', 'Where the flag goes, dinner is.'], ['人多', 'All Together'], 'unity', 0.4],
  [['此路不通', 'Road Closed'], ['往地上一立，连风都绕道。', 'Plant it, and even the wind goes round.'], ['站定', 'Stand Firm'], 'def', 6],
];
const ODDITIES: readonly Line[] = [
  [['饭勺', 'The Ladle'], ['谁拿着它，谁说了算。', 'Whoever holds it has the last word.'], ['再来一碗', 'Seconds'], 'regen', 4],
  [['要下雨', 'Looks Like Rain'], ['撑开以后，什么都落不到头上。', 'Once it is open, nothing lands on you.'], ['遮头', 'Cover'], 'shield', 30],
  [['消消气', 'Cool Down'], ['扇三下，对面就忘了为什么来。', 'Three waves, and they forget what they came for.'], ['清风', 'Breeze'], 'dres', 2],
  [['等你回', 'Left On for You'], ['多晚都亮着。', 'It burns however late it gets.'], ['到家了', 'Nearly Home'], 'tonic', 8],
];

/**
 * Buffs are numbered in blocks of four, 600 to 615 for the sixteen weapons. A fifth saber would
 * get 604, which is the first sword's, so a longer list needs a wider block.
 */
const FIRST_BUFF = 600;
/**
 * Type is looked up by group and can't be read from the id. For example, Keep Up is group 2, place
 * 2: id 200303, type 3, buff 610. Its amounts start at star 0, so the index in the list is the
 * number of stars. An amount of 3 becomes 3, 4.5, 6: the factor 5 with the final division by 10
 * does the halving and rounds to one decimal.
 */
export const weapons = [SABERS, SWORDS, POLEARMS, ODDITIES].flatMap((lines, group) =>
  lines.map(([name, about, skill, state, amount], i) => ({
    id: 200101 + 100 * group + i,
    type: [2, 1, 3, 4][group],
    name,
    about,
    skill,
    state,
    buff: FIRST_BUFF + 4 * group + i,
    /** By stars: each adds half of the first amount. */
    amounts: range(WEAPON_STARS + 1, 0).map(star => Math.round(5 * amount * (2 + star)) / 10),
  })),
);
/**
 * The buff's name comes from the state alone. All sixteen states differ now; two weapons with the
 * same state would have buffs of the same name under different ids.
 */
export const weaponBuffs = lasting(weapons.map(({ buff, state, amounts }) => ({ id: buff, name: `weapon_${state}`, state, amounts })));

/**
 * Must stand before STONE_TYPES, whose shares read these constants while the module loads.
 * threeEffects takes its amounts in this same order, HP, ATK, DEF, and rounds only after
 * multiplying, so pass it unrounded amounts.
 */
const { HP, ATK, DEF } = AttrIDEnum;
/** The columns of the three attributes that weapons give, so many times over. */
export const threeEffects = ([hp, atk, def]: readonly number[], times = 1) => ({
  effectType1: HP,
  effectType2: ATK,
  effectType3: DEF,
  effectValue1: Math.round(hp * times),
  effectValue2: Math.round(atk * times),
  effectValue3: Math.round(def * times),
});

/** Types 1 to 4, each with its place in a weapon. shares: of what four stones of a level give together. */
export const STONE_TYPES: readonly { name: Text; about: Text; temper: number; shares: readonly (readonly [attribute: number, share: number])[] }[] = [
  {
    name: ['赤石', 'Red Stone'],
    about: ['嵌在神兵上。握久了，手心发热。', 'Set it into a Fabled Weapon. Hold it long enough and your palm grows warm.'],
    temper: 0,
    shares: [[ATK, 2 / 3]],
  },
  {
    name: ['绿石', 'Green Stone'],
    about: ['嵌在神兵上。摸着总像刚下过雨。', 'Set it into a Fabled Weapon. It always feels as if it had just rained.'],
    temper: 0,
    shares: [[HP, 2 / 3]],
  },
  {
    name: ['蓝石', 'Blue Stone'],
    about: ['嵌在神兵上。敲它，它不理你。', 'Set it into a Fabled Weapon. Knock on it, and it takes no notice.'],
    temper: 1,
    shares: [[DEF, 1]],
  },
  {
    name: ['黄石', 'Yellow Stone'],
    about: ['嵌在神兵上。什么都会一点，从不声张。', 'Set it into a Fabled Weapon. It can do a little of everything and never says so.'],
    temper: 1,
    shares: [
      [ATK, 1 / 3],
      [HP, 1 / 3],
    ],
  },
];
/**
 * At every level the shares above add up to one whole for each attribute: ATK is 2/3 from red and
 * 1/3 from yellow, HP 2/3 from green and 1/3 from yellow, DEF all from blue. Whoever changes one
 * share has to balance it in another stone.
 */
export const STONE_LEVELS = 8;
