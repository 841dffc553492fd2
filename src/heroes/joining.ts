// Somebody is to stand in the team or in a line-up: the chooser and the recruit box say so here.

import { TEAM_MSG } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { Server } from '../net/csdefmanager';
import { askServer } from '../net/waiting';
import type { petdata } from './petdata';
import { petmanager } from './petmanager';

/** Goes with TEAM_MSG.PETADDTOTEAM. */
export interface joinevent {
  petData: petdata;
  /** Slot for which he was chosen: a place in the team, or a slot of a saved line-up. */
  slotIdx: number;
  /** Who stands there now. */
  oldPetData?: petdata | null;
  /** He is for the team of six, not for a saved line-up. */
  isMain?: boolean;
}

/** The team of six is the server's, so that is asked for here, whatever screen is open. A line-up is changed by the editor that hears the event. */
export function tellJoin(event: joinevent): void {
  if (event.isMain) askServer(petmanager.instance, () => requestJoinFormation(event));
  emit(TEAM_MSG.PETADDTOTEAM, event);
}

/** He takes the places of the old one, or a free slot and the first free place in battle. */
function requestJoinFormation({ petData, slotIdx, oldPetData }: joinevent): void {
  if (oldPetData) Server.Pet.joinFormation(oldPetData.getBattlePos(), oldPetData.getTeamPos(), petData.getID());
  else Server.Pet.joinFormation(petmanager.instance.getFreeBattlePos(), slotIdx, petData.getID());
}
