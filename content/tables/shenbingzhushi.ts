// Stones for weapons.
import { AttrIDEnum } from '../../src/rules/attributes';
import { GROWTH } from '../../src/rules/growth';
import { stoneId } from '../../src/rules/weapons';
import { table } from '../schema';
import { MINE } from '../world/mine';
import { STONE_LEVELS, STONE_TYPES } from '../world/weapons';
import { range } from '../world/words';

/**
 * A stone gives a share of one attribute from the common growth: a share of 0.5 in Attack is half
 * of atk, rounded. The share must be of Attack, HP or Defence; another attribute finds nothing and
 * ends as NaN, since the ! only quiets the type check.
 */
function amount([attribute, share]: readonly [number, number], level: number): number {
  // The number of types is part of the step, so a new type of stone changes the amounts of all the
  // others.
  const [atk, hp, def] = GROWTH.stones.gives(STONE_TYPES.length * level);
  return Math.round(share * { [AttrIDEnum.ATK]: atk, [AttrIDEnum.HP]: hp, [AttrIDEnum.DEF]: def }[attribute]!);
}

/**
 * Type is the place in STONE_TYPES, counted from 1, and goes into the id and the picture, so that
 * order must stay. The no-break space keeps the English name and its level on one line. A stone
 * with one share gets no second effect.
 */
const shenbingzhushi = table(
  'shenbingzhushi',
  {
    id: 'int',
    level: 'int',
    name: 'text',
    desc: 'text',
    type: 'int',
    code: 'string',
    effectType1: 'int',
    effectType2: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    quality: 'int',
    wayNum: 'intarray',
  },
  STONE_TYPES.flatMap(({ name: [zh, en], about, shares: [first, second] }, i) =>
    range(STONE_LEVELS).map(level => ({
      id: stoneId(i + 1, level),
      level,
      quality: level,
      name: [`${level}级${zh}`, `${en}\u00a0${level}`] as const,
      desc: about,
      wayNum: [MINE],
      type: i + 1,
      code: `item_stone_${i + 1}_${level}`,
      effectType1: first[0],
      effectValue1: amount(first, level),
      ...(second && { effectType2: second[0], effectValue2: amount(second, level) }),
    })),
  ),
);
export default shenbingzhushi;
declare module '../schema' {
  interface Tables {
    shenbingzhushi: typeof shenbingzhushi;
  }
}
