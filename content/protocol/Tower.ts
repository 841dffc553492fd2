import { data, int, json, module } from '../schema';

const Tower = module(
  75,
  {
    challenge: [int('towerID'), int('type'), int('checkFP'), json<any>('checkList'), json<any>('checkPetAttr'), int('result')],
    reward: [int('type'), int('towerID')],
    sweeps: [int('type'), int('towerID')],
    getRank: [int('type')],
    buySweepsCount: [],
    query: [],
    justFormation: [int('type'), json<any>('formation')],
    lastFormationList: [int('type'), json<any>('floor')],
  },
  {
    onSetTowerDB: data<any>(),
    onUpdateTowerDB: data<any>(),
    onChallenge: data<any>(),
    onReward: data<any>(),
    onSweeps: data<any>(),
    onGetRank: data<any>(),
    onBuySweepsCount: data<any>(),
    onQuery: data<any>(),
    onJustFormation: data<any>(),
    onLastFormationList: data<any>(),
  },
);
export default Tower;
declare module '../schema' {
  interface Protocol {
    Tower: typeof Tower;
  }
}
