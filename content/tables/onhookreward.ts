/*
 * Declares a table with a single id column and no rows.
 */
import { table } from '../schema';

const onhookreward = table(
  'onhookreward',
  {
    id: 'int',
  },
  [],
);
export default onhookreward;
declare module '../schema' {
  interface Tables {
    onhookreward: typeof onhookreward;
  }
}
