import { data, int, module } from '../schema';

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
    onSetTerritoryDB: data<any>(),
    onUpdateTerritoryDB: data<any>(),
    onQuery: data<any>(),
    onUpgrade: data<any>(),
    onLock: data<any>(),
    onHarvest: data<any>(),
    onSpeed: data<any>(),
    onBuySpeedNumber: data<any>(),
  },
);
export default Territory;
declare module '../schema' {
  interface Protocol {
    Territory: typeof Territory;
  }
}
