/*
 * Receives the server's replies about the raid and passes each on without keeping anything. Data
 * on the player's fights goes to guildmanager, a battle's result to battlemanager, and the rest
 * goes out as events to the screens that wait for them.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { handOver } from '../../../main/gains';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { guildmanager } from '../guildmanager';

/** Answers about the Guild Raid. */
export class GuildFight extends handler implements Handles<'GuildFight'> {
  /**
   * Hands over the record with setFightDB; the message below goes through updateFightDB, which
   * also takes single fields, as the summary uses it.
   */
  onSetAllianceFightDB({ data }: Reply<'GuildFight', 'onSetAllianceFightDB'>): void {
    guildmanager.instance.setFightDB(data);
  }
  onUpdateAllianceFightDB({ data }: Reply<'GuildFight', 'onUpdateAllianceFightDB'>): void {
    guildmanager.instance.updateFightDB(data);
  }
  /**
   * Carries no data: the event just tells that the query has been answered.
   */
  onQuery(): void {
    emit(NET_EVT.GUILDFIGHT_QUERY);
  }
  /**
   * The battle type tells battlemanager which kind of battle the result belongs to.
   */
  onChallenge({ data }: Reply<'GuildFight', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleGuildFight, data);
  }
  /**
   * Gains go through handOver and not a plain emit. guildcopyview listens for the event to show
   * the result.
   */
  onSweep({ data }: Reply<'GuildFight', 'onSweep'>): void {
    handOver(NET_EVT.GUILDFIGHT_SWEEP, data);
  }
  /**
   * guildcopyranktip takes its list from this event.
   */
  onRankList({ data }: Reply<'GuildFight', 'onRankList'>): void {
    emit(NET_EVT.GUILDFIGHT_RANKLIST, data);
  }
}
