// Soulforge: what a soul level costs, and what the piece gives then in all.
import { AttrIDEnum } from '../../src/rules/attributes';
import { GROWTH } from '../../src/rules/growth';
import { table } from '../schema';
import { range } from '../world/words';

const SOUL_SPLINTER = 40525;
const COINS = 43001;
/** The attribute that the soul of each kind of gear strengthens, and its place among the gains of a soul level: Attack, HP, Defence. */
const GIVES = [
  [AttrIDEnum.ATK, 0],
  [AttrIDEnum.HP, 1],
  [AttrIDEnum.DEF1, 2],
  [AttrIDEnum.DEF2, 2],
] as const;
const { souls } = GROWTH;
const rows = GIVES.flatMap(([effectType1, gain], i) =>
  range(souls.rows).map(lv => ({
    id: 100 * (i + 1) + lv,
    equipType: i + 1,
    lv,
    effectType1,
    effectVaule1: Math.round(souls.gives(lv)[gain]),
    costItem1: SOUL_SPLINTER,
    costNum1: Math.round(souls.cost(lv)),
    costItem2: COINS,
    costNum2: Math.round(souls.coins(lv)),
  })),
);

const equipforgesoul = table(
  'equipforgesoul',
  {
    id: 'int',
    equipType: 'int',
    lv: 'int',
    effectType1: 'int',
    effectVaule1: 'int',
    effectType2: 'int',
    effectVaule2: 'int',
    costItem1: 'int',
    costNum1: 'int',
    costItem2: 'int',
    costNum2: 'int',
  },
  rows,
);
export default equipforgesoul;
declare module '../schema' {
  interface Tables {
    equipforgesoul: typeof equipforgesoul;
  }
}
