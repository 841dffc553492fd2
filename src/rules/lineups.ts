// The slots of a line-up: six a team, counted on from 1 through all teams.
import { constants } from './constants';

const SIZE = constants.PET_ARRAY_NUM;

/** Slots of a team, the first being team 1. */
export const slotsOf = (team: number): number[] => Array.from({ length: SIZE }, (_, i) => SIZE * (team - 1) + i + 1);
export const teamOf = (slot: number): number => Math.ceil(slot / SIZE);
/** A slot's place in its team, 1 to 6. */
export const placeOf = (slot: number): number => ((slot - 1) % SIZE) + 1;
/** An empty slot's entry; a hero who is put there uses the things of the same place in the team. */
export function blankEntry(slot: number) {
  const place = placeOf(slot);
  return { petID: 0, equipSlot: place, holySlot: place, gangqiSlot: place, artifactSlot: place, formationSlot: place };
}
/** One team of a line-up as a line-up of its own, on the slots 1 to 6. */
export const cutTeam = <T>(lineUp: Readonly<Record<number, T>>, team: number): Record<number, T> =>
  Object.fromEntries(slotsOf(team).flatMap(slot => (lineUp[slot] ? [[placeOf(slot), lineUp[slot]]] : [])));
