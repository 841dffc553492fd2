// The Homestead: how its rows are numbered, when a harvest is ripe, and what can be built next.

export const BUILDING_STATE = { PRODUCING: 0, READY: 1 } as const;
/** In place of a building's number: harvest all that are ready. */
export const EVERY_BUILDING = 0;
export const FREE_SPEED_UPS = 1;

/** The key of a building's row in the table territory. */
export const buildingRowId = (building: number, level: number): number => 100 * building + level;

/** Seconds until the harvest of a building whose cycle takes so long; 0 when it is ready. */
export const secondsToHarvest = ({ state, buildTime }: { state: number; buildTime: number }, cycle: number, now: number): number =>
  state === BUILDING_STATE.READY ? 0 : Math.max(0, cycle - Math.max(0, Math.floor(now) - buildTime));

/** Whether a player of this level can take the step that a row stands for, with what he holds. */
export const canBuild = (row: { lockLv: number; costItem: number; costNum: number } | undefined, level: number, countOf: (item: number) => number): boolean =>
  !!row && row.lockLv <= level && (!row.costNum || countOf(row.costItem) >= row.costNum);
