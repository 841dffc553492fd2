import { table } from '../schema';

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
  [],
);
export default shenbingtupu;
declare module '../schema' {
  interface Tables {
    shenbingtupu: typeof shenbingtupu;
  }
}
