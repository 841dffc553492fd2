/*
 * Takes the server's answers about the rankings, stores them in rankmanager and announces them.
 * Each answer that changes the store writes everything first and emits last, so listeners that
 * read rankmanager find the new state. Both a fetched board and a given like carry the count and
 * list of likes, which keepLikes stores for the two.
 */
import type { Handles, Reply } from '../../../content/schema';
import { text } from '../../foundation/clientdb';
import { CITY_MSG, NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { BOARD } from '../../rules/contests';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { rankmanager } from './rankmanager';

/** Answers of the Rankings. */
export class Rank extends handler implements Handles<'Rank'> {
  onGetRank({ data }: Reply<'Rank', 'onGetRank'>): void {
    // A missing rank or praise counts as 0; luckSeat has no default and may be handed on
    // undefined.
    const { rankType, rankArray, hots, myRank = 0, praise = 0, luckSeat } = data;
    const ranks = rankmanager.instance;
    ranks.setMyRank(myRank);
    // An answer without a type, or with 0, is filed under the power board. The event below still
    // carries the data as it was sent, without that fallback.
    ranks.setRankByType(rankType || BOARD.POWER, rankArray, hots);
    // Only the board of likes updates this, so an answer for another board can't overwrite it with
    // the default 0.
    if (rankType === BOARD.LIKES) ranks.setMyPraise(praise);
    ranks.setLuckSeat(luckSeat);
    keepLikes(data);
    emit(NET_EVT.RANK_GET, data);
  }
  onPraise({ data }: Reply<'Rank', 'onPraise'>): void {
    tipsmanager.instance.flyMsg(text('likePlayer') + text('successful'));
    // The reward tip is skipped when the like brought nothing.
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
    keepLikes(data);
    // Sent after the likes are stored, so whoever recomputes the mark of the rankings sees the new
    // count.
    emit(CITY_MSG.RED_POINT, { sysID: SYS_VIEW_ENUM.RANK });
    emit(NET_EVT.RANK_PRAISE, data);
  }
  /**
   * Stores nothing; the answer is only passed on to listeners.
   */
  onSetRankNotice({ data }: Reply<'Rank', 'onSetRankNotice'>): void {
    emit(NET_EVT.RANK_SET_RANK_NOTICE, data);
  }
}

/**
 * Replaces both values rather than adding to them. An answer that leaves a field out sets the
 * count to 0 or the list to empty.
 */
function keepLikes({ praiseCnt = 0, praiseArray = [] }: { praiseCnt?: number; praiseArray?: number[] }): void {
  rankmanager.instance.setPraiseCount(praiseCnt);
  rankmanager.instance.setPraiseList(praiseArray);
}

/** The module has no messages. */
export class ScoreMatch extends handler implements Handles<'ScoreMatch'> {}
