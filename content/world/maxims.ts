// The Maxims: advice in a few words. From Purple on each also does something in battle.
import type { Text } from '../schema';

/**
 * The quality has no field of its own: it is held in `id` and read back by qualityOf. Moving a
 * Maxim to another quality therefore means giving it a new id.
 */
export interface Saying {
  /** 190000 + 100 x quality + its number. */
  readonly id: number;
  readonly name: Text;
  readonly about: Text;
  /** An outline of the icon set. */
  readonly sign: string;
  /** One state for its hero, in the code of skillcode.ts. */
  readonly does?: string;
}

/**
 * Puts the target before the state, so 'dodge+6/20' is stored as '+self dodge+6/20'. Without a
 * state `does` stays undefined, which marks a Maxim that has no effect in battle.
 */
const saying = (id: number, sign: string, name: Text, about: Text, state?: string): Saying => ({ id, sign, name, about, does: state && `+self ${state}` });

/**
 * Ids must be unique, and the number within a quality must stay below 100, or it would carry over
 * into the digits of the quality. The entries of quality 3 pass no state.
 */
export const maxims: readonly Saying[] = [
  saying(190301, 'bowl-of-rice', ['吃饱再打', 'Eat First'], ['空着肚子，道理也讲不过人。', 'Nobody wins on an empty stomach, not even an argument.']),
  saying(190302, 'walking-boot', ['鞋带系好', 'Tie Your Laces'], ['许多高手，是自己绊倒的。', 'Many a master was beaten by his own feet.']),
  saying(190303, 'pillow', ['早点睡觉', 'Go to Bed'], ['明天的事，明天的你更在行。', "Tomorrow's you is better at tomorrow."]),
  saying(190304, 'teapot', ['多喝热水', 'Drink It Warm'], ['治不了什么，也从没害过谁。', 'It cures nothing and has never hurt anybody.']),
  saying(190401, 'human-ear', ['让他先说', 'Let Him Talk'], ['他说完了，你也看明白了。', 'By the time he has finished, you have seen it all.'], 'dodge+6/20'),
  saying(190402, 'eye-target', ['看准再动', 'Look First'], ['多看一眼，不花钱。', 'A second look costs nothing.'], 'acc+12/20'),
  saying(190403, 'umbrella', ['出门带伞', 'Take an Umbrella'], ['用不上最好。', 'Best of all if you never need it.'], 'shield80/3'),
  saying(190404, 'broom', ['先扫门前', 'Sweep Your Step'], ['脚下干净，站得就稳。', 'One stands well on a clean step.'], 'def+15/20'),
  saying(190501, 'hot-surface', ['趁热打铁', "While It's Hot"], ['凉了再打，铁会笑你。', 'Wait, and the iron laughs at you.'], 'dbon+15/3'),
  saying(190502, 'abacus', ['有借有还', 'Give It Back'], ['挨的每一下，都记在账上。', 'Every blow goes into the book.'], 'reflect15/20'),
  saying(190503, 'snail', ['慢慢来吧', 'No Hurry'], ['路不会跑。', 'The road is not going anywhere.'], 'regen18/20'),
  saying(190504, 'sunrise', ['赶早不赶晚', 'Be Early'], ['早到的人，可以挑座位。', 'Who comes first picks the seat.'], 'spd+10/20'),
  saying(190601, 'well', ['留一口井', 'Keep a Well'], ['打出去的力气，总要回来一点。', 'Some of what you give should come back.'], 'drain20/20'),
  saying(190602, 'key', ['门不是墙', 'A Door Is No Wall'], ['再厚的人，也有个开处。', 'The thickest of them opens somewhere.'], 'pierce30/20'),
  saying(190603, 'turtle', ['不跟他急', 'Keep Your Temper'], ['火是他的，让他自己烤。', 'It is his fire. Let him sit by it.'], 'dres+14/20'),
  saying(190701, 'candle-light', ['灯别吹', 'Leave the Light On'], ['还有人没回来。', 'Somebody is still out.'], 'laststand/20'),
  saying(190702, 'nested-hearts', ['一起回家', 'All Come Home'], ['出门几个，回来几个。', 'As many back as set out.'], 'unity3/20'),
];

/**
 * Cuts off the number, then the leading 19: 190403 becomes 1904, then 4. On the scale of worthOf
 * that is 1 / 1.18, about 0.85, while quality 7 gives about 1.39.
 */
export const qualityOf = ({ id }: Saying): number => Math.floor(id / 100) % 100;
/** How much a Maxim of a quality gives, against an Orange one. */
export const worthOf = (quality: number): number => 1.18 ** (quality - 5);
/**
 * The id of a good, not of a Maxim, so it has no entry in `maxims`. The Tea Garden in homestead.ts
 * yields it.
 */
export const CLEAR_TEA = 40531;
