/*
 * Registers Transform under number 76 with no calls and no messages.
 */
import { module } from '../schema';

const Transform = module(76, {}, {});
export default Transform;
declare module '../schema' {
  interface Protocol {
    Transform: typeof Transform;
  }
}
