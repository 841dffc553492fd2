/*
 * Declares the set and update messages for MechaDB, both typed Done, with no calls.
 */
import type { Done } from '../records';
import { data, module } from '../schema';

const Mecha = module(
  52,
  {},
  {
    onSetMechaDB: data<Done>(),
    onUpdateMechaDB: data<Done>(),
  },
);
export default Mecha;
declare module '../schema' {
  interface Protocol {
    Mecha: typeof Mecha;
  }
}
