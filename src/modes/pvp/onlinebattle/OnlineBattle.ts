/*
 * Takes the server's replies for the Grand Meet. Lasting data goes into onlinebattlemanager before
 * its event is sent, so listeners can read it there; a fight's result goes to battlemanager. Some
 * replies aren't stored here and reach the screens through their event alone.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { onlinebattlemanager } from './onlinebattlemanager';

/** Answers of the Grand Meet. */
export class OnlineBattle extends handler implements Handles<'OnlineBattle'> {
  /**
   * The first record and later updates take the same path, so setOnlineBattleDB has to cope with
   * both.
   */
  onSetOnlineBattleDB(reply: Reply<'OnlineBattle', 'onSetOnlineBattleDB'>): void {
    this.onUpdateOnlineBattleDB(reply);
  }
  onUpdateOnlineBattleDB({ data }: Reply<'OnlineBattle', 'onUpdateOnlineBattleDB'>): void {
    onlinebattlemanager.instance.setOnlineBattleDB(data);
  }
  onQuery({ data }: Reply<'OnlineBattle', 'onQuery'>): void {
    onlinebattlemanager.instance.setRankListDB(data.rankList);
    emit(NET_EVT.OB_QUERY, { data });
  }
  onGetRank(): void {}
  onReward({ data }: Reply<'OnlineBattle', 'onReward'>): void {
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.OB_REWARD, { data });
  }
  onRecord({ data }: Reply<'OnlineBattle', 'onRecord'>): void {
    onlinebattlemanager.instance.setOnlineBattleRecord(data.onlineBattleRecordDB);
    emit(NET_EVT.OB_RECORD, { data });
  }

  /**
   * The event carries no data, so listeners must fetch the list from the manager.
   */
  onChallengeList({ data }: Reply<'OnlineBattle', 'onChallengeList'>): void {
    onlinebattlemanager.instance.setChallengeList(data);
    emit(NET_EVT.OB_CHALLENGELIST);
  }
  /**
   * Not stored: askDetail catches this event and checks the roleID itself, as the answer may
   * concern another player.
   */
  onQueryRoleInfo({ data }: Reply<'OnlineBattle', 'onQueryRoleInfo'>): void {
    emit(NET_EVT.OB_ROLEINFO, { data });
  }
  onEnterChallenge({ data }: Reply<'OnlineBattle', 'onEnterChallenge'>): void {
    emit(NET_EVT.OB_ENTER, { data });
  }
  /**
   * battlemanager has the result before listeners hear of the fight.
   */
  onChallenge({ data }: Reply<'OnlineBattle', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleOnline, data);
    emit(NET_EVT.OB_CHALLENGE, { data });
  }

  onSetFormation({ data }: Reply<'OnlineBattle', 'onSetFormation'>): void {
    onlinebattlemanager.instance.setFormationDB(data);
    emit(NET_EVT.OB_SET_FORMATION, { data });
  }
  /**
   * Handled like a saved formation, so listeners of OB_SET_FORMATION are also called after a mere
   * query.
   */
  onQueryFormation(reply: Reply<'OnlineBattle', 'onQueryFormation'>): void {
    this.onSetFormation(reply);
  }
  /**
   * Differs from onSetFormation in two ways: revertFormation runs once the new formation is
   * stored, and the event is its own, so listeners for a saved formation aren't called.
   */
  onJustFormation({ data }: Reply<'OnlineBattle', 'onJustFormation'>): void {
    onlinebattlemanager.instance.setFormationDB(data);
    onlinebattlemanager.instance.revertFormation();
    emit(NET_EVT.OB_JUST_FORMATION, { data });
  }
}
