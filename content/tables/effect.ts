import { table } from '../schema';

const effect = table(
  'effect',
  {
    groupID: 'int',
    effectID: 'int',
    param1: 'number',
    param2: 'number',
    param3: 'number',
    param4: 'number',
    param5: 'number',
    param6: 'number',
    param7: 'number',
    param8: 'number',
    param9: 'number',
    param10: 'number',
  },
  [],
);
export default effect;
declare module '../schema' {
  interface Tables {
    effect: typeof effect;
  }
}
