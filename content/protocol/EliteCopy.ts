/*
 * Declares the set and update messages for EliteMapDB, both typed Done, with no calls.
 */
import type { Done } from '../records';
import { data, module } from '../schema';

const EliteCopy = module(
  32,
  {},
  {
    onSetEliteMapDB: data<Done>(),
    onUpdateEliteMapDB: data<Done>(),
  },
);
export default EliteCopy;
declare module '../schema' {
  interface Protocol {
    EliteCopy: typeof EliteCopy;
  }
}
