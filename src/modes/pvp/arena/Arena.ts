/*
 * Receives the server's Arena answers, passes their data to arenamanager, the battle or the reward
 * tip, and then emits an event for the screens. The data is stored before the event goes out, so a
 * listener that reads the manager finds the new state.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { text } from '../../../foundation/clientdb';
import { CITY_MSG, NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { arenamanager } from './arenamanager';

/** Answers of the Arena. After a fight the new opponents and the new rank come before its result. */
export class Arena extends handler implements Handles<'Arena'> {
  onGetArenaData({ data }: Reply<'Arena', 'onGetArenaData'>): void {
    arenamanager.instance.setArenaData(data);
    emit(NET_EVT.ARENA_GET_ARENA_DATA, { data });
  }
  /**
   * Stores the same kind of data as onGetArenaData but emits another event, so arenachallengetip
   * doesn't introduce a preselected opponent after a mere refresh.
   */
  onRefresh({ data }: Reply<'Arena', 'onRefresh'>): void {
    arenamanager.instance.setArenaData(data);
    tipsmanager.instance.flyMsg(text('newOpponentsFound'));
    emit(NET_EVT.ARENA_REFRESH);
  }
  onGetRank({ data }: Reply<'Arena', 'onGetRank'>): void {
    arenamanager.instance.setTopRankList(data);
    emit(NET_EVT.ARENA_GET_RANK, { data });
  }
  onChallenge({ data }: Reply<'Arena', 'onChallenge'>): void {
    // The battle gets its result first, and listeners hear of it afterwards.
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleArena, data);
    emit(NET_EVT.ARENA_CHALLENGE, { data });
  }
  onMopup({ data }: Reply<'Arena', 'onMopup'>): void {
    // An answer without drops opens no reward tip, but both events still go out.
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(CITY_MSG.RED_POINT, { sysID: SYS_VIEW_ENUM.RISK });
    emit(NET_EVT.ARENA_MOPUP, { data });
  }
}
