/*
 * Declares protocol module 12, in which two events, 119 and 120, have the same calls under
 * separate names. Their answers share FestivalState, where actId alone is required: role, boss and
 * drop may be absent, so a handler has to test for each part before it uses it.
 */
import type { ById, Drop } from '../records';
import { data, int, module } from '../schema';

/** status: 1 not started, 2 resting, 3 active. */
export interface FestivalBoss {
  status: number;
  total: number;
  rebornTime: number;
}
export interface FestivalState {
  actId: number;
  role?: { contribution: number; awarded: number; subProgress: ById<number> };
  boss?: FestivalBoss;
  drop?: Drop[];
}
export interface FestivalRank {
  rank: number;
  name: string;
  face: number;
  ID: number;
  frame: number;
  score: number;
}

/**
 * The number is part of the name, so the caller picks the call by event: query119 is answered by
 * onQuery119. getRank has no such twin and tells events apart by actId.
 */
const ActivitySpringFestival = module(
  12,
  {
    query119: [int('actId')],
    query120: [int('actId')],
    donate119: [int('actId'), int('itemId'), int('count')],
    donate120: [int('actId'), int('itemId'), int('count')],
    takeRward119: [int('actId'), int('number_1')],
    takeRward120: [int('actId'), int('number_1')],
    getRank: [int('actId')],
  },
  {
    onQuery119: data<FestivalState>(),
    onQuery120: data<FestivalState>(),
    onDonate119: data<FestivalState>(),
    onDonate120: data<FestivalState>(),
    onTakeRward119: data<FestivalState>(),
    onTakeRward120: data<FestivalState>(),
    onGetRank: data<{ rankList: FestivalRank[]; myRank: FestivalRank }>(),
  },
);
export default ActivitySpringFestival;
declare module '../schema' {
  interface Protocol {
    ActivitySpringFestival: typeof ActivitySpringFestival;
  }
}
