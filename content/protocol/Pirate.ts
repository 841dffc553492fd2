/*
 * Registers Pirate under number 60 with no calls and no messages.
 */
import { module } from '../schema';

const Pirate = module(60, {}, {});
export default Pirate;
declare module '../schema' {
  interface Protocol {
    Pirate: typeof Pirate;
  }
}
