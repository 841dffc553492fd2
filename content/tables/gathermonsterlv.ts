// The base attributes of the Night Run's monsters, for each level of a map.
import { table } from '../schema';

const gathermonsterlv = table(
  'gathermonsterlv',
  {
    level: 'int',
    hp: 'number',
    attack: 'number',
    def: 'number',
    effect_1008: 'number',
    effect_1022: 'number',
    effect_1023: 'number',
    effect_1001: 'number',
    effect_1003: 'number',
    effect_1005: 'number',
  },
  [{ level: 1, hp: 10, attack: 12, def: 0 }],
);
export default gathermonsterlv;
declare module '../schema' {
  interface Tables {
    gathermonsterlv: typeof gathermonsterlv;
  }
}
