import type { ById, Dropped } from '../records';
import { data, int, module } from '../schema';

/** flopped: what the turned cards held, by their positions: 0 the jackpot, else the number of a fixed prize. */
export interface FlopRecord {
  actId: number;
  level: number;
  choice: ById<number>;
  flopped: ById<number>;
}

const Flop = module(
  37,
  {
    query: [int('actId', 0)],
    choose: [int('actId', 0), int('item', 0), int('num', 0)],
    next: [int('actId', 0)],
    flop: [int('actId', 0), int('position', 0)],
  },
  {
    onQuery: data<FlopRecord>(),
    onChoose: data<{ actId: number; choice: ById<number> }>(),
    onNext: data<FlopRecord>(),
    onFlop: data<Dropped & { actId: number; position: number; prize: number; isJackpot: boolean }>(),
  },
);
export default Flop;
declare module '../schema' {
  interface Protocol {
    Flop: typeof Flop;
  }
}
