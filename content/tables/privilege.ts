import { table } from '../schema';

const privilege = table(
  'privilege',
  {
    id: 'int',
    privilege: 'int',
    param: 'int',
    paramType: 'int',
    desc: 'text',
  },
  [],
);
export default privilege;
declare module '../schema' {
  interface Tables {
    privilege: typeof privilege;
  }
}
