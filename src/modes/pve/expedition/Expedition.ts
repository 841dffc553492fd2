/*
 * Takes the server's answers about the expedition and spreads them. The two DB answers store the
 * record in expeditionmanager and then emit one shared update event; the others add sounds,
 * messages and an event of their own. Those carry no data in their events, so listeners read the
 * state from the manager.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { expeditionmanager } from './expeditionmanager';

/** Answers about the Expedition. The changed record always comes before the reply. */
export class Expedition extends handler implements Handles<'Expedition'> {
  /**
   * Store first, emit second: a listener that reads the manager during the event would otherwise
   * see the old record.
   */
  onSetExpeditionDB({ data }: Reply<'Expedition', 'onSetExpeditionDB'>): void {
    expeditionmanager.instance.setExpeditionDB(data);
    emit(NET_EVT.EXPEDITION_UPDATE);
  }
  onUpdateExpeditionDB({ data }: Reply<'Expedition', 'onUpdateExpeditionDB'>): void {
    expeditionmanager.instance.updateExpeditionDB(data);
    emit(NET_EVT.EXPEDITION_UPDATE);
  }

  onQuery(): void {
    emit(NET_EVT.EXPEDITION_QUERY);
  }
  onChallenge({ data }: Reply<'Expedition', 'onChallenge'>): void {
    // Set before the battle hears of the result, so that whatever battleResultCbk runs can already
    // read it. It is true whatever the reply holds.
    expeditionmanager.instance.setBattleResult(true);
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleExpedition, data);
  }
  onChooseBuff(): void {
    audiomanager.instance.playEffect('audio/ui/expedition_boon');
    emit(NET_EVT.EXPEDITION_CHOOSEBUFF);
  }
  onRefreshBuff(): void {
    audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin1);
    emit(NET_EVT.EXPEDITION_REFRESH);
  }
  /**
   * Clears nothing itself; it relies on the fresh record having been stored already.
   */
  onReset(): void {
    audiomanager.instance.playEffect('audio/ui/expedition_start');
    tipsmanager.instance.flyMsg(text('expeditionWasReset'));
    emit(NET_EVT.EXPEDITION_RESET);
  }
}
