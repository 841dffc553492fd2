// Puts a hero into the team or a line-up; used by the chooser and the Card Box.
import { TEAM_MSG } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { Server } from '../net/csdefmanager';
import { askServer } from '../net/waiting';
import type { petdata } from './petdata';
import { petmanager } from './petmanager';

/** Goes with TEAM_MSG.PETADDTOTEAM. */
export interface JoinEvent {
  petData: petdata;
  /** The slot for which the hero was chosen: a place in the team, or a slot of a saved line-up. */
  slotIdx: number;
  /** The hero who is in that slot now. */
  oldPetData?: petdata | null;
  /** The hero joins the team of six, not a saved line-up. */
  isMain?: boolean;
}

/** Announces a chosen hero. For the team of six the server is asked here, whatever screen is open; a line-up is changed by the editor that hears the event. */
export function tellJoin(event: JoinEvent): void {
  if (event.isMain) askServer(petmanager.instance, () => requestJoinFormation(event));
  emit(TEAM_MSG.PETADDTOTEAM, event);
}

/** Asks the server to give the hero the places of the old one, or a free slot and the first free place in battle. */
function requestJoinFormation({ petData, slotIdx, oldPetData }: JoinEvent): void {
  if (oldPetData) Server.Pet.joinFormation(oldPetData.getBattlePos(), oldPetData.getTeamPos(), petData.getID());
  else Server.Pet.joinFormation(petmanager.instance.getFreeBattlePos(), slotIdx, petData.getID());
}
