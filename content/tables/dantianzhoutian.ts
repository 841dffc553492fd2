import { table } from '../schema';

const dantianzhoutian = table(
  'dantianzhoutian',
  {
    id: 'int',
    dantianType: 'int',
    desc: 'text',
    effectType1: 'int',
    effectValue1: 'int',
  },
  [],
);
export default dantianzhoutian;
declare module '../schema' {
  interface Tables {
    dantianzhoutian: typeof dantianzhoutian;
  }
}
