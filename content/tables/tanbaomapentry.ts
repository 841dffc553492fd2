import { table } from '../schema';

const tanbaomapentry = table(
  'tanbaomapentry',
  {
    ID: 'int',
    name: 'text',
  },
  [],
);
export default tanbaomapentry;
declare module '../schema' {
  interface Tables {
    tanbaomapentry: typeof tanbaomapentry;
  }
}
