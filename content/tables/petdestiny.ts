// The four bonds of every hero. The server draws the partners.
import { table } from '../schema';
import { heroes } from '../world/heroes';

/**
 * Every hero has the same bonds. The effect numbers are ids in petdestinyeffect: the first three
 * bonds give one effect each, the fourth gives both 4 and 5. The as const keeps each name a pair,
 * where TypeScript would otherwise see a plain string[].
 */
const rows = heroes.map(({ id }) => ({
  id,
  name1: ['同路', 'Same Road'] as const,
  name2: ['拼桌', 'Shared Table'] as const,
  name3: ['借火', 'A Light Lent'] as const,
  name4: ['还记得', 'Still Remembered'] as const,
  effect1_1: 1,
  effect2_1: 2,
  effect3_1: 3,
  effect4_1: 4,
  effect4_2: 5,
}));

const petdestiny = table(
  'petdestiny',
  {
    id: 'int',
    name1: 'text',
    name2: 'text',
    name3: 'text',
    name4: 'text',
    effect1_1: 'int',
    effect1_2: 'int',
    effect2_1: 'int',
    effect2_2: 'int',
    effect3_1: 'int',
    effect3_2: 'int',
    effect4_1: 'int',
    effect4_2: 'int',
  },
  rows,
);
export default petdestiny;
declare module '../schema' {
  interface Tables {
    petdestiny: typeof petdestiny;
  }
}
