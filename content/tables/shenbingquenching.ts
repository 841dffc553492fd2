// Tempering of weapons. A row holds all that its level gives.
import { GROWTH } from '../../src/rules/growth';
import { TEMPER_LEVELS } from '../../src/rules/weapons';
import { table } from '../schema';
import { TEMPERSTONES, threeEffects, weapons } from '../world/weapons';
import { range } from '../world/words';

const { cost, gives } = GROWTH.tempers;

/**
 * Each weapon has a row for level 0 too, the state before any tempering. The stones it costs
 * depend on the type of the weapon, not on the level.
 */
const shenbingquenching = table(
  'shenbingquenching',
  {
    id: 'int',
    shenbingId: 'int',
    level: 'int',
    costItem1: 'int',
    costNum1: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
  },
  weapons.flatMap(({ id, type }) =>
    range(TEMPER_LEVELS + 1, 0).map(level => {
      // The growth rules name Attack first, but threeEffects is given HP first, so the order
      // changes on the next line.
      const [atk, hp, def] = gives(level);
      // At level 0 the && yields 0 without calling cost.
      return { id: 100 * id + level, shenbingId: id, level, costItem1: TEMPERSTONES[type], costNum1: level && cost(level), ...threeEffects([hp, atk, def]) };
    }),
  ),
);
export default shenbingquenching;
declare module '../schema' {
  interface Tables {
    shenbingquenching: typeof shenbingquenching;
  }
}
