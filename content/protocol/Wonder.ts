/*
 * Registers Wonder under number 79 with no calls and no messages.
 */
import { module } from '../schema';

const Wonder = module(79, {}, {});
export default Wonder;
declare module '../schema' {
  interface Protocol {
    Wonder: typeof Wonder;
  }
}
