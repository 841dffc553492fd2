/*
 * Registers an empty table that has an id column only.
 */
import { table } from '../schema';

const transform = table(
  'transform',
  {
    id: 'int',
  },
  [],
);
export default transform;
declare module '../schema' {
  interface Tables {
    transform: typeof transform;
  }
}
