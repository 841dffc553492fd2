/*
 * Declares the messages for improving maxims and giving them to heroes. Maxims arrive as arrays,
 * and deletions as a list of numbers.
 */
import type { ById, Done, Dropped } from '../records';
import { array, data, int, module } from '../schema';

/** owner: hero who follows it, 0 free; point: levels by point 1 to 5. */
export interface Maxim {
  /**
   * The id that insight, useHeart and takeOff go by; protoID appears in no call, so it can't stand
   * in for it.
   */
  heartID: number;
  protoID: number;
  owner: number;
  point: ById<number>;
}

const HeartLaw = module(
  44,
  {
    insight: [int('heartID'), int('point'), array<string>('materials')],
    useHeart: [int('heartID'), int('petID')],
    takeOff: [int('heartID')],
  },
  {
    onSetHeartLawDB: data<Maxim[]>(),
    onUpdateHeartLawDB: data<Maxim[]>(),
    onDeleteHeartLawDB: data<number[]>(),
    onInsight: data<Dropped>(),
    onUseHeart: data<Done>(),
    onTakeOff: data<Done>(),
  },
);
export default HeartLaw;
declare module '../schema' {
  interface Protocol {
    HeartLaw: typeof HeartLaw;
  }
}
