/*
 * Routes the server's raid answers: records go into limitbattlemanager, a query becomes an event,
 * and a fight's result goes to battlemanager under the raid's battle type.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { limitbattlemanager } from './limitbattlemanager';

/** Answers about the Timed Raid. */
export class LimitBattle extends handler implements Handles<'LimitBattle'> {
  onSetLimitBattleDB({ data }: Reply<'LimitBattle', 'onSetLimitBattleDB'>): void {
    limitbattlemanager.instance.setLimitBattleDB(data);
  }
  onUpdateLimitBattleDB({ data }: Reply<'LimitBattle', 'onUpdateLimitBattleDB'>): void {
    limitbattlemanager.instance.updateLimitBattleDB(data);
  }
  /**
   * Passes no progress on: limitbattleview reads the stage from limitbattlemanager when the event
   * comes, so the record has to be stored by then.
   */
  onQuery(): void {
    emit(NET_EVT.LIMITBATTLE_QUERY);
  }
  onChallenge({ data }: Reply<'LimitBattle', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleLimitBattle, data);
  }
}
