/*
 * Declares protocol module 14: spins, the final reward and the record of both.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';

/** num: spins left; award: slots won; lastAward: 0 while the final box waits. */
export interface TurnRecord {
  num: number;
  award: number[];
  /**
   * Compare with 0 exactly, since a falsy test would also accept an absent value.
   */
  lastAward?: number;
  firstTime?: number;
}

/**
 * Partial stands inside ById here, so an update may bring just num for an event; keep its other
 * fields.
 */
const ActivityTurn = module(
  14,
  {
    turn: [int('actID')],
    reward: [int('actID')],
    query: [],
  },
  {
    onSetTurnDB: data<ById<TurnRecord>>(),
    onUpdateTurnDB: data<ById<Partial<TurnRecord>>>(),
    onTurn: data<Dropped & { caseID: number }>(),
    onReward: data<Dropped>(),
    onQuery: data<Done>(),
  },
);
export default ActivityTurn;
declare module '../schema' {
  interface Protocol {
    ActivityTurn: typeof ActivityTurn;
  }
}
