// The jobs of the Escort Agency: what is carried, and what it pays.
import { TOP_LEVEL } from '../../src/rules/pacing';
import type { Text } from '../schema';
import { MONEY } from './money';
import { GOODS, minutes } from './teams';

interface Slot {
  /** `factor` grows with the stars; `level` is the one that the row is made for. */
  pay(factor: number, level: number): readonly [id: number, count: number];
  /** Whether the slot has a row for each ten levels. */
  isByLevel?: boolean;
  cargoes: readonly (readonly [name: Text, desc: Text])[];
}
const coins: Slot['pay'] = (factor, level) => minutes(30 * factor, level);

/** Each of the five slots of an agency always pays in the same kind. */
export const JOB_SLOTS: readonly Slot[] = [
  {
    pay: coins,
    isByLevel: true,
    cargoes: [
      [
        ['一车官盐', 'A Load of Salt'],
        ['别淋雨。上回送到的是一车咸水。', 'Keep it dry. The last load arrived as soup.'],
      ],
      [
        ['新娘的嫁妆', "The Bride's Dowry"],
        ['十二口箱子，新娘说一口都不能少。新郎倒是可以。', 'Twelve chests. She can spare the groom, but none of these.'],
      ],
      [
        ['三百斤灯油', 'Lamp Oil'],
        ['夜里赶路，别凑近了看。', 'If it gets dark, do not strike a light to check on it.'],
      ],
    ],
  },
  {
    pay: () => [GOODS.TREASURE_TICKET, 1],
    cargoes: [
      [
        ['不许打开的匣子', 'The Sealed Box'],
        ['它要是敲，别答应。', 'If it knocks, do not answer.'],
      ],
      [
        ['祖传花瓶', 'The Family Vase'],
        ['传了九代，粘了七回。', 'Handed down nine times, glued together seven.'],
      ],
      [
        ['一尊小石佛', 'A Small Stone Buddha'],
        ['看着小，抬过的人都不这么说。', 'Nobody who has lifted it calls it small.'],
      ],
    ],
  },
  {
    pay: factor => [MONEY.WHETSTONES, Math.round(100 * factor)],
    cargoes: [
      [
        ['铁匠的砧子', "The Smith's Anvil"],
        ['不怕偷，只怕桥。', 'Thieves are no worry. Bridges are.'],
      ],
      [
        ['四十把菜刀', 'Forty Cleavers'],
        ['是给厨子的，路上见谁都这么说。', 'They are for a cook. Tell that to everybody you meet.'],
      ],
      [
        ['庙里的大钟', 'The Temple Bell'],
        ['每过一个坑，十里外都知道镖到哪了。', 'Each pothole tells the whole valley where you are.'],
      ],
    ],
  },
  {
    pay: coins,
    isByLevel: true,
    cargoes: [
      [
        ['头采春茶', 'First Spring Tea'],
        ['东家数过叶子。', 'The owner has counted the leaves.'],
      ],
      [
        ['六十只鹅', 'Sixty Geese'],
        ['说不清是谁在保护谁。', 'It is not clear who is guarding whom.'],
      ],
      [
        ['钱庄的账本', "The Banker's Books"],
        ['半个镇子盼着它丢。', 'Half the town hopes that they get lost.'],
      ],
    ],
  },
  {
    pay: factor => [MONEY.RUSH_SLIPS, Math.round(3 * factor)],
    cargoes: [
      [
        ['一篮鲜荔枝', 'Fresh Lychees'],
        ['送到时还得是荔枝。', 'They should still be lychees when they arrive.'],
      ],
      [
        ['赶考的书生', 'A Late Scholar'],
        ['考试在明天。他说是在明天。', 'The examination is tomorrow. He thinks.'],
      ],
      [
        ['一封道歉信', 'An Apology'],
        ['已经晚了三年，一刻也不能再等。', 'Three years late, and it cannot wait another hour.'],
      ],
    ],
  },
];

/** The range of those tens of levels, from the lowest at which anybody has an agency. */
export const TENS = { first: 2, last: TOP_LEVEL / 10 };

/** The row of biaojuactivetask for a slot, from 1, and one of its cargoes, from 0. */
export function jobId(slot: number, cargo: number, level: number): number {
  const ten = JOB_SLOTS[slot - 1].isByLevel ? Math.max(TENS.first, Math.floor(level / 10)) : 0;
  return 1000 * slot + 100 * cargo + ten;
}
