import type { Handles, Reply } from '../../../content/schema';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { BOARD } from '../../rules/contests';
import { rankmanager } from './rankmanager';

const TEXT = { LIKE: 106024, DONE: 102078 };

/** Answers of the Rankings. */
export class Rank extends handler implements Handles<'Rank'> {
  onGetRank({ data }: Reply<'Rank', 'onGetRank'>): void {
    rankmanager.instance.setRankByType(data.rankType || BOARD.POWER, data);
    keepLikes(data);
    emit(NET_EVT.RANK_GET, data);
  }
  onPraise({ data }: Reply<'Rank', 'onPraise'>): void {
    tipsmanager.instance.flyMsg(text(TEXT.LIKE) + text(TEXT.DONE));
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
    keepLikes(data);
    emit(NET_EVT.RANK_PRAISE, data);
  }
  onSetRankNotice({ data }: Reply<'Rank', 'onSetRankNotice'>): void {
    emit(NET_EVT.RANK_SET_RANK_NOTICE, data);
  }
}

function keepLikes({ praiseCnt = 0, praiseArray = [] }: { praiseCnt?: number; praiseArray?: number[] }): void {
  rankmanager.instance.setPraiseCount(praiseCnt);
  rankmanager.instance.setPraiseList(praiseArray);
}

/** The module has no messages. */
export class ScoreMatch extends handler implements Handles<'ScoreMatch'> {}
