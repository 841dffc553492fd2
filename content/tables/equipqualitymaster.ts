import { table } from '../schema';

const equipqualitymaster = table(
  'equipqualitymaster',
  {
    id: 'int',
    level: 'int',
    equipLevel: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectType5: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectValue4: 'int',
    effectValue5: 'int',
  },
  [],
);
export default equipqualitymaster;
declare module '../schema' {
  interface Tables {
    equipqualitymaster: typeof equipqualitymaster;
  }
}
