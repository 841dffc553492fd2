/*
 * Joins the effect rows of four sources into one table, in the order they are spread. Nothing is
 * merged, renumbered or filtered on the way, so ids must already be final in the sources.
 * Parameters are text.
 */
import { table } from '../schema';
import { suitEffectRows } from '../world/arts';
import { effectRows } from '../world/battlerows';
import { otherEffectRows } from '../world/otherbuffs';
import { weaponBuffs } from '../world/weapons';

const effect = table(
  'effect',
  {
    groupID: 'int',
    effectID: 'int',
    param1: 'string',
    param2: 'string',
    param3: 'string',
    param4: 'string',
    param5: 'string',
    param6: 'string',
    param7: 'string',
    param8: 'string',
    param9: 'string',
    param10: 'string',
  },
  [...otherEffectRows, ...weaponBuffs.effectRows, ...suitEffectRows, ...effectRows],
);
export default effect;
declare module '../schema' {
  interface Tables {
    effect: typeof effect;
  }
}
