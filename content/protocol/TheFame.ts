/*
 * Registers TheFame with no calls and two messages whose values nobody reads.
 */
import type { Done } from '../records';
import { data, module } from '../schema';

const TheFame = module(
  71,
  {},
  {
    onSetTheFameDB: data<Done>(),
    onUpdateTheFameDB: data<Done>(),
  },
);
export default TheFame;
declare module '../schema' {
  interface Protocol {
    TheFame: typeof TheFame;
  }
}
