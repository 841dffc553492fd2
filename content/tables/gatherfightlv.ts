import { table } from '../schema';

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
  [],
);
export default gatherfightlv;
declare module '../schema' {
  interface Tables {
    gatherfightlv: typeof gatherfightlv;
  }
}
