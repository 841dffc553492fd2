/*
 * Declares Mail under number 49 with both message tables empty.
 */
import { module } from '../schema';

const Mail = module(49, {}, {});
export default Mail;
declare module '../schema' {
  interface Protocol {
    Mail: typeof Mail;
  }
}
