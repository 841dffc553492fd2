// Somebody is to stand in the team: the chooser and the recruit box say so by an event, and the screens that hear it ask the server here.
import { clock } from '../engine';
import { TEAM_MSG } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { Server } from '../net/csdefmanager';
import type { petdata } from './petdata';
import { petmanager } from './petmanager';

/** Goes with TEAM_MSG.PETADDTOTEAM. */
export interface joinevent {
  petData: petdata;
  /** Slot for which he was chosen: a place in the team, or a slot of a saved line-up. */
  slotIdx: number;
  /** Who stands there now. */
  oldPetData?: petdata | null;
  /** He replaces somebody in the team of six. */
  isMain?: boolean;
}
export const tellJoin = (event: joinevent): void => emit(TEAM_MSG.PETADDTOTEAM, event);

/** Several screens hear of one choice: only the first to ask within this time is listened to. */
const ONCE_SECONDS = 1;
let isRequestJoinFormationing = false;

/** He takes the places of the old one, or a free slot and the first free place in battle. */
export function requestJoinFormation({ petData, slotIdx, oldPetData }: joinevent): void {
  if (isRequestJoinFormationing) return;
  isRequestJoinFormationing = true;
  clock.scheduleOnce(() => (isRequestJoinFormationing = false), ONCE_SECONDS);
  if (oldPetData) Server.Pet.joinFormation(oldPetData.getBattlePos(), oldPetData.getTeamPos(), petData.getID());
  else Server.Pet.joinFormation(petmanager.instance.getFreeBattlePos(), slotIdx, petData.getID());
}
