// Sets of finds; a complete one strengthens every hero.
import { table } from '../schema';
import { FIND_SETS } from '../world/mine';

/**
 * A set lists its gains flat: attribute, value and perhaps a second pair, which is 0 and 0 if left
 * out. It needs at least two finds; a missing third becomes 0. Ids follow the order of FIND_SETS,
 * so new sets belong at its end.
 */
const shenbingtupu = table(
  'shenbingtupu',
  {
    id: 'int',
    name: 'text',
    needItemId1: 'int',
    needItemId2: 'int',
    needItemId3: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
  },
  FIND_SETS.map(({ name, finds, gives: [effectType1, effectValue1, effectType2 = 0, effectValue2 = 0] }, i) => ({
    id: i + 1,
    name,
    needItemId1: finds[0].id,
    needItemId2: finds[1].id,
    needItemId3: finds[2]?.id ?? 0,
    effectType1,
    effectValue1,
    effectType2,
    effectValue2,
  })),
);
export default shenbingtupu;
declare module '../schema' {
  interface Tables {
    shenbingtupu: typeof shenbingtupu;
  }
}
