import { table } from '../schema';

const shenbingzhushi = table(
  'shenbingzhushi',
  {
    id: 'int',
    level: 'int',
    name: 'text',
    type: 'int',
    code: 'string',
    effectType1: 'int',
    effectType2: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
  },
  [],
);
export default shenbingzhushi;
declare module '../schema' {
  interface Tables {
    shenbingzhushi: typeof shenbingzhushi;
  }
}
