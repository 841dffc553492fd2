// Levels of the player. exp leads from the level before to this one.
import { expToNext, realmOf, TOP_LEVEL } from '../../src/rules/pacing';
import { table } from '../schema';
import { REALMS, range } from '../world/words';

/**
 * The same at every level: this limit does not grow with the player.
 */
const CHI_IN_THE_BAG = 200;

/**
 * Row 5 holds expToNext(4), the step from level 4 to 5. Level 1 has no level before it, so its exp
 * is 0 and expToNext is not asked about level 0.
 */
const playerlv = table(
  'playerlv',
  {
    id: 'int',
    exp: 'int',
    stage: 'int',
    floor: 'int',
    petCountLimit: 'int',
    holyCountLimit: 'int',
    equipCountLimit: 'int',
    name: 'text',
  },
  range(TOP_LEVEL).map(id => ({
    id,
    exp: id > 1 ? expToNext(id - 1) : 0,
    stage: realmOf(id).realm,
    floor: realmOf(id).floor,
    holyCountLimit: CHI_IN_THE_BAG,
    name: REALMS[realmOf(id).realm],
  })),
);
export default playerlv;
declare module '../schema' {
  interface Tables {
    playerlv: typeof playerlv;
  }
}
