/*
 * Declares the set and update messages for BioDB, both typed Done, with no calls.
 */
import type { Done } from '../records';
import { data, module } from '../schema';

const BioCopy = module(
  22,
  {},
  {
    onSetBioDB: data<Done>(),
    onUpdateBioDB: data<Done>(),
  },
);
export default BioCopy;
declare module '../schema' {
  interface Protocol {
    BioCopy: typeof BioCopy;
  }
}
