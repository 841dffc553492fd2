// The eight Formations, named after how people stand in daily life, and their skills at the start of a fight.
import { AttrIDEnum as A } from '../../src/rules/attributes';
import type { Text } from '../schema';

export interface Formation {
  readonly name: Text;
  readonly about: Text;
  /** An outline of the icon set. */
  readonly sign: string;
  /** The colour of the disc on which the sign stands. */
  readonly colour: string;
  /** Where the six stand on its picture, from -1 to 1. */
  readonly stand: string;
  /** The rate that its stars raise. */
  readonly rate: number;
  /** Its three skills at so many stars, each one state in the code of skillcode.ts. */
  skills(star: number): readonly [string, string, string];
}

export const formations: readonly Formation[] = [
  {
    name: ['排队', 'The Queue'],
    about: ['一个跟一个，不许插队。前面的挨打，后面的攒劲。', 'One behind the other, no pushing in. The front takes it, the back saves up.'],
    sign: 'footprint',
    colour: '#d9a441',
    stand: '-1,0 -.6,0 -.2,0 .2,0 .6,0 1,0',
    rate: A.EXACT,
    skills: s => [`+front dres+${5 + s}/3`, `+back atk+${5 + s}/3`, `+all acc+${5 + s}/20`],
  },
  {
    name: ['围炉', 'Round the Stove'],
    about: ['谁冷了，谁就往里坐一点。', 'Whoever is cold moves in a little.'],
    sign: 'campfire',
    colour: '#e0703c',
    stand: '1,0 .5,.87 -.5,.87 -1,0 -.5,-.87 .5,-.87',
    rate: A.UNCRIT,
    skills: s => [`+all regen${10 + 2 * s}/3`, `+front def+${10 + 2 * s}/3`, `+all tonic${10 + 2 * s}/20`],
  },
  {
    name: ['让座', 'After You'],
    about: ['大家都客气，对手反而不知道该打谁。', 'Everybody is so polite that the foe cannot tell whom to hit.'],
    sign: 'wooden-chair',
    colour: '#6fb27c',
    stand: '-.8,-.55 0,-.95 .8,-.55 -.8,.55 0,.95 .8,.55',
    rate: A.DODGE,
    skills: s => [`+front shield${60 + 12 * s}/2`, `+back spd+${4 + s}/2`, `+back dodge+${4 + s}/20`],
  },
  {
    name: ['关门', 'Shut the Door'],
    about: ['进来的时候没人拦，出去要商量。', 'Anybody may come in. Leaving has to be discussed.'],
    sign: 'wooden-door',
    colour: '#b0604a',
    stand: '.75,-.7 1,0 .75,.7 -.75,-.7 -1,0 -.75,.7',
    rate: A.SUBHURT,
    skills: s => [`all spd-${3 + s}/2`, `+front reflect${8 + 2 * s}/3`, `ace1 atk-${10 + 2 * s}/3`],
  },
  {
    name: ['拔河', 'Tug of War'],
    about: ['喊到三一起使劲。总有人从二开始。', 'Pull on three. Somebody always starts on two.'],
    sign: 'rope-coil',
    colour: '#c9577a',
    stand: '-.95,.4 -.6,.75 -.2,.95 .2,-.95 .6,-.75 .95,-.4',
    rate: A.ADDHURT,
    skills: s => [`+all atk+${3 + s}/20`, `row def-${10 + 2 * s}/3`, `+front dres+${3 + s}/20`],
  },
  {
    name: ['合伞', 'One Umbrella'],
    about: ['六个人，一把伞。每人湿一个肩膀。', 'Six people, one umbrella. Each gets one wet shoulder.'],
    sign: 'umbrella',
    colour: '#4f9ad0',
    stand: '-1,.1 -.8,-.6 -.3,-.95 .3,-.95 .8,-.6 1,.1',
    rate: A.CRITHURTSUB,
    skills: s => [`+back shield${50 + 10 * s}/3`, `+all dres+${4 + s}/2`, `+back drain${8 + 2 * s}/20`],
  },
  {
    name: ['赶集', 'Market Day'],
    about: ['去晚了，好的都让人挑走了。', 'Come late and the good ones are gone.'],
    sign: 'abacus',
    colour: '#4fb0a8',
    stand: '1,0 .6,-.7 .6,.7 -.2,-.95 -.2,.95 -1,0',
    rate: A.CRIT,
    skills: s => [`+all spd+${4 + s}/2`, `+all crit+${5 + s}/3`, `+ace1 cdmg+${20 + 4 * s}/20`],
  },
  {
    name: ['守夜', 'Night Watch'],
    about: ['总有一个人醒着。是谁，对手猜不到。', 'One of them is always awake. The foe never knows which.'],
    sign: 'old-lantern',
    colour: '#8a6fc0',
    stand: '0,-1 -.9,.4 -.5,.85 0,1 .5,.85 .9,.4',
    rate: A.CRITHURT,
    skills: s => [`all acc-${4 + s}/3`, `+front counter${15 + 3 * s}/3`, `+all grief${2 + s}/20`],
  },
];

/** Metal, wood, water, fire and earth: what fills the elements of a level. */
export const ESSENCES = [40611, 40612, 40613, 40614, 40615] as const;
export const FLAG = 40616;
