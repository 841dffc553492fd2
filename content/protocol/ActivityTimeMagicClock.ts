/*
 * Declares protocol module 13 with empty tables; it still gets its key in Protocol.
 */
import { module } from '../schema';

const ActivityTimeMagicClock = module(13, {}, {});
export default ActivityTimeMagicClock;
declare module '../schema' {
  interface Protocol {
    ActivityTimeMagicClock: typeof ActivityTimeMagicClock;
  }
}
