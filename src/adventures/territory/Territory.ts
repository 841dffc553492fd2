/*
 * Passes the server's replies on to the rest of the client. The two database replies go straight
 * into territorymanager, and a query is only sent on as an event. Replies to the player's own
 * actions go through tell, which shows a message, emits the event and may play a sound; none of
 * them changes the manager here.
 */
import type { Handles, Reply } from '../../../content/schema';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { type TextName, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { type EventName, emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { territorymanager } from './territorymanager';

/** The server's answers about the Homestead. */
export class Territory extends handler implements Handles<'Territory'> {
  onSetTerritoryDB({ data }: Reply<'Territory', 'onSetTerritoryDB'>): void {
    territorymanager.instance.setTerritoryDB(data);
  }
  onUpdateTerritoryDB({ data }: Reply<'Territory', 'onUpdateTerritoryDB'>): void {
    territorymanager.instance.updateTerritoryDB(data);
  }

  onQuery({ data }: Reply<'Territory', 'onQuery'>): void {
    emit(NET_EVT.TERRITORY_QUERY, data);
  }
  onUpgrade({ data }: Reply<'Territory', 'onUpgrade'>): void {
    tell('upgraded', NET_EVT.TERRITORY_UPLV, data, 'audio/ui/homestead_build');
  }
  onLock({ data }: Reply<'Territory', 'onLock'>): void {
    tell('buildingUnlocked', NET_EVT.TERRITORY_LOCK, data, 'audio/ui/homestead_build');
  }
  /**
   * A harvest may come without dropData, and then only the message and the event follow. It passes
   * no sound to tell.
   */
  onHarvest({ data }: Reply<'Territory', 'onHarvest'>): void {
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
    tell('harvestCollected', NET_EVT.TERRITORY_HARVEST, data);
  }
  onSpeed({ data }: Reply<'Territory', 'onSpeed'>): void {
    tell('spedUp', NET_EVT.TERRITORY_SPEED, data, 'audio/ui/homestead_hurry');
  }
  /**
   * Shares its event with onSpeed, so listeners treat a purchase and a speed-up alike; only the
   * words and the sound differ.
   */
  onBuySpeedNumber({ data }: Reply<'Territory', 'onBuySpeedNumber'>): void {
    tell('purchaseDone', NET_EVT.TERRITORY_SPEED, data, AudioConfig.UI_HuoDeWuPin1);
  }
}

/**
 * The message is raised before the event, so it does not wait for what the listeners do. Without a
 * sound the call stays silent.
 */
function tell(words: TextName, event: EventName, data: unknown, sound?: string): void {
  tipsmanager.instance.flyMsg(text(words));
  emit(event, data);
  if (sound) audiomanager.instance.playEffect(sound);
}
