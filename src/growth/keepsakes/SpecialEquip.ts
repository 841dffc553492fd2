/*
 * Takes the server's messages about keepsakes and passes them on within the client. The DB
 * messages change specialequipmanager and then refresh the skills of the heroes concerned. The
 * answers to single actions store nothing here; they go out through tellGrowth as events, with a
 * sound except after a rebirth.
 */
import type { Handles, Reply } from '../../../content/schema';
import { AudioConfig } from '../../foundation/audioconfig';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { petmanager } from '../../heroes/petmanager';
import { systemmanager } from '../../main/system/systemmanager';
import { handler } from '../../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { tellGrowth } from '../pieces/grown';
import { specialequipmanager } from './specialequipmanager';

/** The server's answers about keepsakes. */
export class SpecialEquip extends handler implements Handles<'SpecialEquip'> {
  setSpecialEquipDB({ data }: Reply<'SpecialEquip', 'setSpecialEquipDB'>): void {
    // Stores before refreshing, so that skill ids looked up through the manager already come from
    // the new keepsakes.
    specialequipmanager.instance.setSpecialEquipDB(data);
    refreshSkills(Object.keys(data));
    // Comes last, so listeners find the keepsakes stored and the refresh requested for each hero.
    // Later updates do not emit it.
    emit(NET_EVT.PLAYER_GET_INIT_DATA, data);
  }
  updateSpecialEquipDB({ data }: Reply<'SpecialEquip', 'updateSpecialEquipDB'>): void {
    specialequipmanager.instance.updateSpecialEquipDB(data);
    refreshSkills(Object.keys(data));
  }
  delSpecialEquipDB({ data }: Reply<'SpecialEquip', 'delSpecialEquipDB'>): void {
    specialequipmanager.instance.delSpecialEquipDB(data);
    // Here data is the id of one hero and not a table, so it is wrapped in a list.
    refreshSkills([data]);
  }

  onIntensify({ data }: Reply<'SpecialEquip', 'onIntensify'>): void {
    tellGrowth(NET_EVT.SPECIAL_EQUIP_INTENSIFY, data, AudioConfig.UI_PetPeiYang1);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TEAM);
  }
  onBrokenMirror({ data }: Reply<'SpecialEquip', 'onBrokenMirror'>): void {
    tellGrowth(NET_EVT.SPECIAL_EQUIP_BROKEN_MIRROR, data, AudioConfig.UI_PetPeiYang2);
  }
  onAwake({ data }: Reply<'SpecialEquip', 'onAwake'>): void {
    tellGrowth(NET_EVT.SPECIAL_EQUIP_AWAKE, data, AudioConfig.UI_PetPeiYang2);
  }
  onReborn({ data }: Reply<'SpecialEquip', 'onReborn'>): void {
    // Without drops, or with an empty list, the tip is left out, but the event below still goes
    // out.
    if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
    tellGrowth(NET_EVT.SPECIAL_EQUIP_REBORN, data);
  }
}

/**
 * Takes ids as numbers or as the strings that Object.keys gives, and converts them all to numbers.
 * An empty table refreshes nobody.
 */
function refreshSkills(heroes: readonly (number | string)[]): void {
  for (const id of heroes) petmanager.instance.refreshPetSkill(Number(id));
}
