/*
 * Receives the server's answers for the token lottery and passes them on as events. It keeps no
 * state; the pop-ups that listen do the drawing.
 */
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handOver } from '../../main/gains';
import { handler } from '../../net/csdefmanager';

/** The token lottery's answers; its score comes with the records of all events. */
export class ActivityDraw extends handler implements Handles<'ActivityDraw'> {
  onDrawDropData({ data }: Reply<'ActivityDraw', 'onDrawDropData'>): void {
    handOver(NET_EVT.RECRUIT_DRAW_ITEM, data);
  }
  /**
   * The reward tip is asked for first, then listeners get the whole answer, not just the dropped
   * goods.
   */
  onTakeScoreReward({ data }: Reply<'ActivityDraw', 'onTakeScoreReward'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.RECRUIT_DRAW_REWARD_ITEM, data);
  }
  /**
   * tokenlotteryranktip subscribes to this same event in onLoad, so the two have to change
   * together.
   */
  onGetRank({ data }: Reply<'ActivityDraw', 'onGetRank'>): void {
    emit(NET_EVT.WORLD_BOSS_GET_RANK, data);
  }
}
