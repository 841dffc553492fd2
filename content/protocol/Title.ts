/*
 * Registers Title with no calls and two messages whose values nobody reads.
 */
import type { Done } from '../records';
import { data, module } from '../schema';

const Title = module(
  73,
  {},
  {
    onSetTitleDB: data<Done>(),
    onUpdateTitleDB: data<Done>(),
  },
);
export default Title;
declare module '../schema' {
  interface Protocol {
    Title: typeof Title;
  }
}
