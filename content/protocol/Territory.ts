/*
 * Runs the player's buildings: they are upgraded, sped up and harvested by id. Only harvest is
 * answered with Dropped; the other replies carry nothing to read, so changes are taken from the
 * Estate messages.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';

/** state: 0 producing, 1 ready. */
export interface Building {
  buildID: number;
  level: number;
  state: number;
  buildTime: number;
}
/**
 * Partial<Estate> is shallow: an update may omit territory, but any Building it holds is complete.
 */
export interface Estate {
  territory: ById<Building>;
  speedNum: number;
  buySpeed: number;
}

const Territory = module(
  70,
  {
    query: [],
    upgrade: [int('id')],
    lock: [int('id')],
    harvest: [int('id')],
    speed: [int('id')],
    buySpeedNumber: [],
  },
  {
    onSetTerritoryDB: data<Estate>(),
    onUpdateTerritoryDB: data<Partial<Estate>>(),
    onQuery: data<Done>(),
    onUpgrade: data<Done>(),
    onLock: data<Done>(),
    onHarvest: data<Dropped>(),
    onSpeed: data<Done>(),
    onBuySpeedNumber: data<Done>(),
  },
);
export default Territory;
declare module '../schema' {
  interface Protocol {
    Territory: typeof Territory;
  }
}
