/*
 * Declares one call, which activates a starID with an objectID, and the set, update and reply
 * messages, all typed Done.
 */
import type { Done } from '../records';
import { data, int, module } from '../schema';

const Constellation = module(
  27,
  {
    active: [int('starID', 0), int('objectID', 0)],
  },
  {
    onSetStarDB: data<Done>(),
    onUpdateStarDB: data<Done>(),
    onActive: data<Done>(),
  },
);
export default Constellation;
declare module '../schema' {
  interface Protocol {
    Constellation: typeof Constellation;
  }
}
