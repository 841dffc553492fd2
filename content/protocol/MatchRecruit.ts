/*
 * Declares one call without arguments, callLeaveRecruit, and no on… messages.
 */
import { module } from '../schema';

const MatchRecruit = module(
  51,
  {
    callLeaveRecruit: [],
  },
  {},
);
export default MatchRecruit;
declare module '../schema' {
  interface Protocol {
    MatchRecruit: typeof MatchRecruit;
  }
}
