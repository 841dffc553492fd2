/*
 * Takes the server's replies for the Gauntlet and passes them on: records, opponents and rankings
 * into breakbattlemanager, a fight's result into battlemanager, gains and purchases into messages.
 * Where a reply is both stored and announced, storing comes first, so a listener that reads the
 * manager finds the new state.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { playerdata } from '../../../main/player/playerdata';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { breakbattlemanager } from './breakbattlemanager';

/** Answers of the Gauntlet. Counts and points change only by the server's record. */
export class BreakBattle extends handler implements Handles<'BreakBattle'> {
  onSetBreakBattleDB({ data }: Reply<'BreakBattle', 'onSetBreakBattleDB'>): void {
    breakbattlemanager.instance.setBreakInfo(data);
  }
  onUpdateBreakBattleDB({ data }: Reply<'BreakBattle', 'onUpdateBreakBattleDB'>): void {
    // The rank lives in two places: the hub's door reads it from the fight data, the Gauntlet's
    // own screen from the record. An update without a rank must not wipe the known one.
    if (data.myRank !== undefined) playerdata.instance.updateFightData({ breakData: { myRank: data.myRank } });
    breakbattlemanager.instance.updateBreakInfo(data);
  }
  onQuery({ data }: Reply<'BreakBattle', 'onQuery'>): void {
    breakbattlemanager.instance.setChallengeList(data);
    emit(NET_EVT.BREAK_BATTLE_QUERY);
  }
  /**
   * A refresh brings a whole new list, so it is handled as a query first. Listeners of the query
   * event hear it too, before the refresh event.
   */
  onRefresh(reply: Reply<'BreakBattle', 'onRefresh'>): void {
    this.onQuery(reply);
    emit(NET_EVT.BREAK_BATTLE_REFRESH);
  }
  onChallenge({ data }: Reply<'BreakBattle', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleBreak, data);
    emit(NET_EVT.BREAK_BATTLE_CHALLENGE, { data });
  }
  onRewardBox({ data }: Reply<'BreakBattle', 'onRewardBox'>): void {
    // Without dropData there is no pop-up, but the event still goes out.
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.BREAK_BATTLE_REWARD, { data });
  }
  onBuyNumber(): void {
    tipsmanager.instance.flyMsg(text('purchaseDone'));
    emit(NET_EVT.BREAK_BATTLE_BUY);
  }
  onQueryRankList({ data }: Reply<'BreakBattle', 'onQueryRankList'>): void {
    breakbattlemanager.instance.setRankList(data);
    emit(NET_EVT.BREAK_BATTLE_QUERY_RANK);
  }
}
