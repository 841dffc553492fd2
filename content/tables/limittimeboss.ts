// The stages of the Timed Raid.
import { table } from '../schema';
import { raidRows } from '../world/expedition';

/**
 * The rows arrive finished from raidRows, so a column added here also needs its value made there,
 * under the same key.
 */
const limittimeboss = table(
  'limittimeboss',
  {
    id: 'int',
    petId1: 'int',
    petId2: 'int',
    petId3: 'int',
    petId4: 'int',
    petId5: 'int',
    petId6: 'int',
    petLv: 'int',
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
  },
  raidRows,
);
export default limittimeboss;
declare module '../schema' {
  interface Tables {
    limittimeboss: typeof limittimeboss;
  }
}
