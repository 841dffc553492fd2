// The stars of the Formations. Above all they make its skills stronger: see zhenfa.ts.
import { TOP_STAR } from '../../src/rules/arrays';
import { AttrIDEnum as A } from '../../src/rules/attributes';
import { table } from '../schema';
import { FLAG, formations } from '../world/arrays';
import { range } from '../world/words';

/**
 * Gives each Formation one row for each star from 1 to TOP_STAR; star 0 is the starting state and
 * has no row. The cost grows with the star, 15, 30, 45 and so on, but the three effect values are
 * the same in every row. The type of the third effect is the Formation's own rate.
 */
const rows = formations.flatMap(({ rate }, i) =>
  range(TOP_STAR).map(star => ({
    id: 100 * (i + 1) + star,
    zhenfaID: i + 1,
    star,
    starCostItem: FLAG,
    starCostNum: 15 * star,
    starEffectType1: A.ATK,
    starEffectValue1: 10,
    starEffectType2: A.HP,
    starEffectValue2: 30,
    starEffectType3: rate,
    starEffectValue3: 20,
  })),
);

/**
 * The fourth and fifth effect pairs are declared but stay unset.
 */
const zhenfastar = table(
  'zhenfastar',
  {
    id: 'int',
    zhenfaID: 'int',
    star: 'int',
    starCostItem: 'int',
    starCostNum: 'int',
    starEffectType1: 'int',
    starEffectType2: 'int',
    starEffectType3: 'int',
    starEffectType4: 'int',
    starEffectType5: 'int',
    starEffectValue1: 'int',
    starEffectValue2: 'int',
    starEffectValue3: 'int',
    starEffectValue4: 'int',
    starEffectValue5: 'int',
  },
  rows,
);
export default zhenfastar;
declare module '../schema' {
  interface Tables {
    zhenfastar: typeof zhenfastar;
  }
}
