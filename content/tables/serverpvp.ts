import { table } from '../schema';

const serverpvp = table(
  'serverpvp',
  {
    id: 'int',
    type: 'int',
    score_min: 'int',
    score_max: 'int',
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
  },
  [],
);
export default serverpvp;
declare module '../schema' {
  interface Tables {
    serverpvp: typeof serverpvp;
  }
}
