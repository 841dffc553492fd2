/*
 * Stores the server's gear pushes in equipmanager and turns replies into events. The replies do
 * not write their data to the store. Except for summoning, they go through grown(), which
 * recomputes attributes before it emits.
 */
import type { Handles, Reply } from '../../../content/schema';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { NET_EVT } from '../../foundation/eventdef';
import { type EventName, emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { petcalculatemanager } from '../../heroes/petcalculatemanager';
import { petmanager } from '../../heroes/petmanager';
import { handler } from '../../net/csdefmanager';
import { equipmanager } from './equipmanager';

/** Answers to the server module Equip. New levels come by pushes, before the reply at which the screens redraw. */
export class Equip extends handler implements Handles<'Equip'> {
  onSetEquipDB({ data }: Reply<'Equip', 'onSetEquipDB'>): void {
    equipmanager.instance.setEquipDB(data);
  }
  onUpdateEquipDB({ data }: Reply<'Equip', 'onUpdateEquipDB'>): void {
    // updateEquip adds a piece whose id it does not know, so this push can also bring new gear.
    for (const [id, record] of Object.entries(data)) equipmanager.instance.updateEquip(id, record);
  }
  onDelEquip({ id }: Reply<'Equip', 'onDelEquip'>): void {
    // The id stands in the message itself here, not in its data.
    equipmanager.instance.delEquip(id);
  }
  onSetFragmentDB(): void {}

  onUseEquip({ data }: Reply<'Equip', 'onUseEquip'>): void {
    grown(NET_EVT.EQUIP_USE, data);
  }
  onSummon({ data }: Reply<'Equip', 'onSummon'>): void {
    // Summoning does not go through grown(): it shows the reward, if there is one, and emits
    // without recomputing attributes.
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.EQUIP_SUMMON, data);
  }
  onEnhance({ data }: Reply<'Equip', 'onEnhance'>): void {
    grown(NET_EVT.EQUIP_ENHANCE, data, AudioConfig.UI_PetPeiYang1);
  }
  onOneKeyEnhance({ data }: Reply<'Equip', 'onOneKeyEnhance'>): void {
    grown(NET_EVT.EQUIP_ONEKEY_ENHANCE, data, AudioConfig.UI_PetPeiYang1);
  }
  onAdvance({ data }: Reply<'Equip', 'onAdvance'>): void {
    grown(NET_EVT.EQUIP_ADVANCE, data, AudioConfig.UI_PetPeiYang2);
  }
  onStar({ data }: Reply<'Equip', 'onStar'>): void {
    grown(NET_EVT.EQUIP_STAR, data, AudioConfig.UI_PetPeiYang2);
  }
  onSoulLevelUp({ data }: Reply<'Equip', 'onSoulLevelUp'>): void {
    grown(NET_EVT.EQUIP_SOULLEVELUP, data, AudioConfig.UI_PetPeiYang2);
  }
}

/** After gear has grown: recomputes the team's attributes and tells the screens. */
function grown(event: EventName, data: object, sound?: string): void {
  // This comes before the event, since listeners that redraw would otherwise read the old
  // attributes. The sound is optional: onUseEquip gives none.
  petmanager.instance.updatePetAttInfo();
  emit(event, data);
  petcalculatemanager.instance.checkAttrTip();
  if (sound) audiomanager.instance.playEffect(sound);
}
