// The Five Peaks. Their lords take no turns of their own: they count the attackers' turns, and answer at fixed counts.
import type { Text } from '../schema';

interface Peak {
  readonly name: Text;
  /** The id of its lord in foes.ts. */
  readonly lord: number;
  /** The weekdays on which it is open: 1 Monday to 7 Sunday. */
  readonly days: readonly number[];
  /** The factor on the lord's Attack that balances his skills: the team that a difficulty is made for wins three times in four. */
  readonly strikes: number;
  /** What he does between his Basic and his Ultimate, in the code of skillcode.ts. */
  readonly skills: readonly { readonly name: Text; readonly does: string }[];
}

export const peaks: readonly Peak[] = [
  {
    name: ['金峰', 'Metal Peak'],
    lord: 10145,
    days: [1, 3, 6, 7],
    strikes: 1.03,
    skills: [
      { name: ['敲一下', 'One Knock'], does: 'lane 110 def-15/2' },
      { name: ['回音', 'Echo'], does: 'any3 90 silence/1@40' },
    ],
  },
  {
    name: ['木峰', 'Wood Peak'],
    lord: 10146,
    days: [1, 4, 6, 7],
    strikes: 1.03,
    skills: [
      { name: ['落叶', 'Falling Leaves'], does: 'any3 70 wither40/2' },
      { name: ['扎根', 'Taking Root'], does: 'row 90 spd-15/2' },
    ],
  },
  {
    name: ['水峰', 'Water Peak'],
    lord: 10147,
    days: [2, 4, 6, 7],
    strikes: 1.2,
    skills: [
      { name: ['泼出去', 'Out the Window'], does: 'back 70 acc-15/2' },
      { name: ['结冰了', 'Mind the Ice'], does: 'any2 100 freeze/1@40' },
    ],
  },
  {
    name: ['火峰', 'Fire Peak'],
    lord: 10148,
    days: [2, 5, 6, 7],
    strikes: 0.9,
    skills: [
      { name: ['添把柴', 'Another Log'], does: 'any2 80 burn20/2' },
      { name: ['溅火星', 'Sparks'], does: 'blast 90' },
    ],
  },
  {
    name: ['土峰', 'Earth Peak'],
    lord: 10149,
    days: [3, 5, 6, 7],
    strikes: 0.95,
    skills: [
      { name: ['拍拍灰', 'Dusting Off'], does: 'all 40 acc-10/2' },
      { name: ['翻个身', 'Turning Over'], does: 'cross 90' },
    ],
  },
];

/** Turns after which a lord answers: with his Basic Skill, the two `skills` of his peak, his Ultimate. */
export const ANSWERS_AT = [4, 10, 19, 25] as const;
/** Last digits of the id of his skill n, from 0. */
export const stepOf = (n: number): string => `${n + 2}1`;
export const DIFFICULTIES = 10;
export const levelOfDifficulty = (difficulty: number): number => 45 + 10 * difficulty;
