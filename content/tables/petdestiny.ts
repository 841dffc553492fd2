import { table } from '../schema';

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
  [],
);
export default petdestiny;
declare module '../schema' {
  interface Tables {
    petdestiny: typeof petdestiny;
  }
}
