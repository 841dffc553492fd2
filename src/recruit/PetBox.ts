/*
 * Turns the server's replies into events that carry the reply's data, so that a screen needs to
 * know the event only and not this class. Where a reply also concerns a manager, that call comes
 * before the event, so listeners that ask the manager find it already told. Nothing is kept here:
 * the box's record goes to petboxmanager.
 */
import type { CardBox } from '../../content/protocol/PetBox';
import type { Handles, Reply } from '../../content/schema';
import { NET_EVT, UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { petmanager } from '../heroes/petmanager';
import { handler } from '../net/csdefmanager';
import { petboxmanager } from './petboxmanager';

/** Answers to the server module PetBox. Heroes, cards and the box's record arrive before them; the screens redraw at the events. */
export class PetBox extends handler implements Handles<'PetBox'> {
  /**
   * Sends no event, unlike onUpdatePetBoxDB, so a listener to PETBOX_UPDATE hears nothing of this
   * record.
   */
  onSetPetBoxDB({ data }: Reply<'PetBox', 'onSetPetBoxDB'>): void {
    petboxmanager.instance.setPetBoxDB(data);
  }
  onUpdatePetBoxDB({ data }: Reply<'PetBox', 'onUpdatePetBoxDB'>): void {
    // The cast is for the type checker alone; the record is handed on as it came.
    petboxmanager.instance.updatePetBoxDB(data as CardBox);
    emit(NET_EVT.PETBOX_UPDATE, data);
  }
  onRecruit({ data }: Reply<'PetBox', 'onRecruit'>): void {
    emit(NET_EVT.PETBOX_RECRUIT, data);
  }
  /** The accepted visitor may have taken somebody's place in the team. */
  onAccept({ data }: Reply<'PetBox', 'onAccept'>): void {
    petmanager.instance.updateInfo();
    emit(NET_EVT.PETBOX_ACCEPT, data);
  }
  onSell({ data }: Reply<'PetBox', 'onSell'>): void {
    emit(NET_EVT.PETBOX_SELL, data);
    // A second event for the gifts alone: its listeners get dropData, not the whole reply.
    emit(UI_EVT.PET_BOX_SELL_DROP_ITEM, data.dropData);
  }
  onUpgrade({ data }: Reply<'PetBox', 'onUpgrade'>): void {
    emit(NET_EVT.PETBOX_UPGRADE, data);
  }
  onAdvance({ data }: Reply<'PetBox', 'onAdvance'>): void {
    emit(NET_EVT.PETBOX_ADVANCE, data);
  }
  onAdvanceEnd({ data }: Reply<'PetBox', 'onAdvanceEnd'>): void {
    emit(NET_EVT.PETBOX_ADVANCEEND, data);
  }
  onAdvanceSpeed({ data }: Reply<'PetBox', 'onAdvanceSpeed'>): void {
    emit(NET_EVT.PETBOX_ADVANCE_SPEED, data);
  }
  onChangeUpPets({ data }: Reply<'PetBox', 'onChangeUpPets'>): void {
    emit(NET_EVT.PETBOX_UP_EXCHANGE, data);
  }
  onChangeOfflineOpenStatus({ data }: Reply<'PetBox', 'onChangeOfflineOpenStatus'>): void {
    emit(NET_EVT.OFFLINE_RECRUIT_CONFIG, data);
  }
  onGetOfflineReward({ data }: Reply<'PetBox', 'onGetOfflineReward'>): void {
    // With dropData absent or empty the length is undefined or 0, so no tip appears; the event
    // goes out all the same.
    if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.OFFLINE_RECRUIT_REWARD, data);
  }
  onSavePetPack({ data }: Reply<'PetBox', 'onSavePetPack'>): void {
    emit(NET_EVT.OFFLINE_RECRUIT_SAVE, data);
  }
  onOneKeySell({ data }: Reply<'PetBox', 'onOneKeySell'>): void {
    // The gifts are shown from here, without the PET_BOX_SELL_DROP_ITEM that onSell sends.
    if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.OFFLINE_RECRUIT_SELL, data);
  }
}
