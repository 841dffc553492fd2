/*
 * Fetches rank lists by rankType and lets the player praise someone on them. Hot holds no id of
 * its own, so a player's id has to be taken from his key in hots.
 */
import type { ById, Done, Dropped, Hot } from '../records';
import { data, int, module } from '../schema';

export interface RankList {
  rankType: number;
  rankArray: number[];
  hots: ById<Hot>;
  /** The player's rank, counted from 0; 0 also stands for none. */
  myRank: number;
  praise?: number;
  /**
   * onPraise brings praiseCnt and praiseArray again, so both can be renewed without another
   * getRank.
   */
  praiseCnt?: number;
  praiseArray?: number[];
  luckSeat?: number[];
}

const Rank = module(
  63,
  {
    getRank: [int('rankType')],
    praise: [int('roleID'), int('rankType')],
  },
  {
    onGetRank: data<RankList>(),
    onPraise: data<Dropped & { praiseCnt: number; praiseArray: number[] }>(),
    onSetRankNotice: data<Done>(),
  },
);
export default Rank;
declare module '../schema' {
  interface Protocol {
    Rank: typeof Rank;
  }
}
