// Answers to the server module Pet. Changed heroes come as pushes of their own, before the reply that tells the screens.
import type { Handles, Reply } from '../../content/schema';
import { AudioConfig } from '../foundation/audioconfig';
import { audiomanager } from '../foundation/audiomanager';
import { NET_EVT, UI_EVT } from '../foundation/eventdef';
import { type EventName, emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { systemmanager } from '../main/system/systemmanager';
import { handler } from '../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { petcalculatemanager } from './petcalculatemanager';
import { petmanager } from './petmanager';

/**
 * The first sound goes with an upgrade, the second with a new grade, an awakening and the changes
 * of destiny.
 */
const { UI_PetPeiYang1, UI_PetPeiYang2 } = AudioConfig;

/** After the team has moved or grown: shows its new power, and updates the screens and the red point. */
function tellTeam(event: EventName, data: object, sound?: string): void {
  // The team's info is renewed before the event goes out, so that a screen which reads petmanager
  // in its listener finds the new state.
  petmanager.instance.updateInfo();
  petcalculatemanager.instance.checkAttrTip();
  tell(event, data, sound);
}
/**
 * The part of tellTeam that onAdvanceGrade also needs. It neither renews the team's info nor shows
 * the power, so the caller sees to that first. Without a sound it stays silent, as for changes of
 * formation.
 */
function tell(event: EventName, data: object, sound?: string): void {
  emit(event, data);
  systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TEAM);
  if (sound) audiomanager.instance.playEffect(sound);
}

/**
 * The handlers that set, update or delete write the server's data into petmanager. The others
 * store nothing from the reply themselves: they pass it on with an event, and those that change
 * the team go through tellTeam or tell.
 */
export class Pet extends handler implements Handles<'Pet'> {
  onSetPetDB({ data }: Reply<'Pet', 'onSetPetDB'>): void {
    petmanager.instance.setPetDB(data);
    // Sent by each of the three handlers that set a whole store, for heroes, fragments and the
    // album, after the data is in place.
    emit(UI_EVT.LOADING_PROGRESS_UPDATE);
    // This must follow setPetDB, so that listeners find the heroes already there.
    emit(NET_EVT.PLAYER_CREATE_ROLE);
  }
  onUpdatePetDB({ data }: Reply<'Pet', 'onUpdatePetDB'>): void {
    // Keys of an object are strings, so the id is turned into a number for the heroes. Fragments
    // are updated by the string key as it is.
    for (const [id, row] of Object.entries(data)) petmanager.instance.updatePet(Number(id), row);
  }
  onDelPet({ id }: Reply<'Pet', 'onDelPet'>): void {
    // Here id is a list, and each hero in it is deleted in turn.
    for (const one of id) petmanager.instance.deletePet(one);
  }

  onSetFragmentDB({ data }: Reply<'Pet', 'onSetFragmentDB'>): void {
    petmanager.instance.setFragmentDB(data);
    emit(UI_EVT.LOADING_PROGRESS_UPDATE);
  }
  onUpdateFragmentDB({ data }: Reply<'Pet', 'onUpdateFragmentDB'>): void {
    // Only the fragments named in the data are touched, and no event is sent from here.
    for (const [id, count] of Object.entries(data)) petmanager.instance.updateFragment(id, count);
  }
  onDelFragment({ id }: Reply<'Pet', 'onDelFragment'>): void {
    petmanager.instance.delFragment(id);
  }

  onSetAlbumDB({ data }: Reply<'Pet', 'onSetAlbumDB'>): void {
    petmanager.instance.setAlbumDB(data);
    emit(UI_EVT.LOADING_PROGRESS_UPDATE);
  }
  onUpdateAlbumDB({ data }: Reply<'Pet', 'onUpdateAlbumDB'>): void {
    petmanager.instance.updateAlbumDB(data);
  }

  onAdjustFormation({ data }: Reply<'Pet', 'onAdjustFormation'>): void {
    // No sound is given, so a move within the formation is silent, and so is joining it below.
    tellTeam(NET_EVT.PET_ADJUST_FORMATION, data);
  }
  onJoinFormation({ data }: Reply<'Pet', 'onJoinFormation'>): void {
    tellTeam(NET_EVT.PET_JOIN_FORMATION, data);
  }

  onUpgrade({ data }: Reply<'Pet', 'onUpgrade'>): void {
    tellTeam(NET_EVT.PET_UPGRADE, data, UI_PetPeiYang1);
  }
  /** The grade page shows the new power itself, after its celebration. */
  onAdvanceGrade({ data }: Reply<'Pet', 'onAdvanceGrade'>): void {
    // Calls updateInfo and tell directly instead of tellTeam, which would show the power at once,
    // ahead of the celebration.
    petmanager.instance.updateInfo();
    tell(NET_EVT.PET_ADVANCE_GRADE, data, UI_PetPeiYang2);
  }
  onAwake({ data }: Reply<'Pet', 'onAwake'>): void {
    // The reward tip is asked for before the team's power is checked and the screens are told.
    tipsmanager.instance.showGetRewardTip(data.dropData);
    tellTeam(NET_EVT.PET_AWAKE, data, UI_PetPeiYang2);
  }
  onLockDestiny({ data }: Reply<'Pet', 'onLockDestiny'>): void {
    tellTeam(NET_EVT.PET_LOCK_DESTINY, data, UI_PetPeiYang2);
  }
  onRandomDestiny({ data }: Reply<'Pet', 'onRandomDestiny'>): void {
    tellTeam(NET_EVT.PET_RANDOM_DESTINY, data, UI_PetPeiYang2);
  }
  onSaveDestiny({ data }: Reply<'Pet', 'onSaveDestiny'>): void {
    tellTeam(NET_EVT.PET_SAVE_DESTINY, data, UI_PetPeiYang2);
  }

  onSummon({ data }: Reply<'Pet', 'onSummon'>): void {
    // Summoning only shows the reward and tells the screens. It doesn't go through tellTeam, so
    // neither the team's power nor its red point is renewed here.
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.PET_SUMMON, data);
  }
  onAllSummon({ data }: Reply<'Pet', 'onAllSummon'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.PET_ALLSUMMON, data);
  }

  /** type 1: the heroes were dismissed; 0: only a preview of the reward was asked for. */
  onDecompose({ data }: Reply<'Pet', 'onDecompose'>): void {
    // The event below goes out for a preview too, so the screen gets its data, but no reward tip
    // is shown for what hasn't been received.
    if (data.type === 1) tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.PET_DECOMPOSE, data);
  }
  onReborn({ data }: Reply<'Pet', 'onReborn'>): void {
    // Follows the rule of onDecompose: only type 1 shows the reward, while the event is sent for
    // any type.
    if (data.type === 1) tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.PET_REBORN, data);
  }

  onQueryTeamAttr({ data }: Reply<'Pet', 'onQueryTeamAttr'>): void {
    // The answer is not kept; it reaches only those who listen at this moment.
    emit(NET_EVT.PET_QUERY_TEAM_ATTR, data);
  }
}
