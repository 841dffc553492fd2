// Strength and pay of an army, ten rows a level.
import { table } from '../schema';
import { barrierStrengthRows } from '../world/expedition';
import { FOE_ATTRIBUTES } from '../world/foeattributes';

/**
 * Declares the columns for strength rows built in world/expedition. The attribute columns are
 * spread in from FOE_ATTRIBUTES, so one added there turns up here as well. A column written below
 * the spread would replace one of the same name from it.
 */
const expeditiongroup = table(
  'expeditiongroup',
  {
    ID: 'int',
    ...FOE_ATTRIBUTES,
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
    startReward1ShowIcon: 'intarray',
    startReward1ShowCount: 'intarray',
    startReward2ShowIcon: 'intarray',
    startReward2ShowCount: 'intarray',
    startReward3ShowIcon: 'intarray',
    startReward3ShowCount: 'intarray',
    startReward4ShowIcon: 'intarray',
    startReward4ShowCount: 'intarray',
  },
  barrierStrengthRows,
);
export default expeditiongroup;
declare module '../schema' {
  interface Tables {
    expeditiongroup: typeof expeditiongroup;
  }
}
