import { table } from '../schema';

const treasurechip = table(
  'treasurechip',
  {
    ID: 'int',
    obtainWay: 'intarray',
    name: 'int',
    code: 'int',
    quality: 'int',
  },
  [],
);
export default treasurechip;
declare module '../schema' {
  interface Tables {
    treasurechip: typeof treasurechip;
  }
}
