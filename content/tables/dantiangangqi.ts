import { table } from '../schema';

const dantiangangqi = table(
  'dantiangangqi',
  {
    ID: 'int',
    type: 'int',
    name: 'text',
    desc: 'text',
    icon: 'string',
    longIcon: 'string',
    obtainwayID: 'intarray',
    quality: 'int',
    level: 'int',
    dantianNum: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectValue4: 'int',
  },
  [],
);
export default dantiangangqi;
declare module '../schema' {
  interface Tables {
    dantiangangqi: typeof dantiangangqi;
  }
}
