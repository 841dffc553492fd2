/*
 * Declares one challenge call, which takes a lockPetID and has a Dropped reply, and a query
 * message typed Done.
 */
import type { Done, Dropped } from '../records';
import { data, int, module } from '../schema';

const GodWill = module(
  41,
  {
    challenge: [int('lockPetID')],
  },
  {
    onQuery: data<Done>(),
    onChallenge: data<Dropped>(),
  },
);
export default GodWill;
declare module '../schema' {
  interface Protocol {
    GodWill: typeof GodWill;
  }
}
