import { table } from '../schema';

const petdestinyeffect = table(
  'petdestinyeffect',
  {
    id: 'int',
    type: 'int',
    value1: 'int',
    value2: 'int',
    value3: 'int',
    value4: 'int',
    value5: 'int',
    value6: 'int',
    value7: 'int',
    value8: 'int',
  },
  [],
);
export default petdestinyeffect;
declare module '../schema' {
  interface Tables {
    petdestinyeffect: typeof petdestinyeffect;
  }
}
