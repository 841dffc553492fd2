import { table } from '../schema';

const dantianget = table(
  'dantianget',
  {
    ID: 'int',
    Time: 'int',
  },
  [],
);
export default dantianget;
declare module '../schema' {
  interface Tables {
    dantianget: typeof dantianget;
  }
}
