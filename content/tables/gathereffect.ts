import { table } from '../schema';

const gathereffect = table(
  'gathereffect',
  {
    groupID: 'int',
    effectID: 'int',
    param1: 'int',
    param2: 'int',
    param3: 'int',
    param4: 'int',
    param5: 'int',
    param6: 'int',
    param7: 'int',
    param8: 'int',
  },
  [],
);
export default gathereffect;
declare module '../schema' {
  interface Tables {
    gathereffect: typeof gathereffect;
  }
}
