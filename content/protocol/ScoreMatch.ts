/*
 * Registers ScoreMatch under number 66 with no calls and no messages.
 */
import { module } from '../schema';

const ScoreMatch = module(66, {}, {});
export default ScoreMatch;
declare module '../schema' {
  interface Protocol {
    ScoreMatch: typeof ScoreMatch;
  }
}
