// The hero's levels in a Night Run: the experience that leads to each, and his life, attack, speed and weapon there.
import { table } from '../schema';

const EXP = [0, 30, 100, 180, 260, 500, 1000, 1600, 2600, 4000];
const SPEED = [150, 150, 160, 160, 170, 170, 180, 180, 190, 200];

const gatherfightlv = table(
  'gatherfightlv',
  {
    level: 'int',
    exp: 'int',
    ATTR_1: 'int',
    ATTR_2: 'int',
    ATTR_1030: 'int',
    skillID: 'string',
  },
  EXP.map((exp, level) => ({ level, exp, ATTR_1: 100 + 20 * level, ATTR_2: 10 + 5 * level, ATTR_1030: SPEED[level], skillID: String(11011 + level) })),
);
export default gatherfightlv;
declare module '../schema' {
  interface Tables {
    gatherfightlv: typeof gatherfightlv;
  }
}
