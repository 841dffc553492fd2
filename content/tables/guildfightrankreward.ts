/*
 * Registers a table with one integer column and no rows, and adds its type to the schema.
 */
import { table } from '../schema';

const guildfightrankreward = table(
  'guildfightrankreward',
  {
    id: 'int',
  },
  [],
);
export default guildfightrankreward;
declare module '../schema' {
  interface Tables {
    guildfightrankreward: typeof guildfightrankreward;
  }
}
