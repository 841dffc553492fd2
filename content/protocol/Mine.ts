/*
 * Declares Mine under number 53 with both message tables empty.
 */
import { module } from '../schema';

const Mine = module(53, {}, {});
export default Mine;
declare module '../schema' {
  interface Protocol {
    Mine: typeof Mine;
  }
}
