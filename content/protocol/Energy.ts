/*
 * Declares the set and update messages for EnergyInfo, both typed Done, with no calls.
 */
import type { Done } from '../records';
import { data, module } from '../schema';

const Energy = module(
  33,
  {},
  {
    onSetEnergyInfo: data<Done>(),
    onUpdateEnergyInfo: data<Done>(),
  },
);
export default Energy;
declare module '../schema' {
  interface Protocol {
    Energy: typeof Energy;
  }
}
