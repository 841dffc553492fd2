/*
 * Declares protocol module 4, a draw with score rewards and a ranking. onGetRank brings the
 * player's own row beside the list, both of type DrawRank, so the same code can show either.
 */
import type { Dropped } from '../records';
import { data, int, module } from '../schema';

export interface DrawRank {
  rank: number;
  score: number;
  name: string;
  svrID: number;
  face: number;
  frame: number;
  roleId: number;
  lv: number;
}

const ActivityDraw = module(
  4,
  {
    draw: [int('actID'), int('ten')],
    takeScoreReward: [int('actID'), int('number_1')],
    getRank: [int('actID')],
  },
  {
    onDrawDropData: data<Dropped>(),
    onTakeScoreReward: data<Dropped>(),
    onGetRank: data<{ myInfo: DrawRank; rankList: DrawRank[] }>(),
  },
);
export default ActivityDraw;
declare module '../schema' {
  interface Protocol {
    ActivityDraw: typeof ActivityDraw;
  }
}
