import { data, int, json, module, string } from '../schema';

const DailyCopy = module(
  29,
  {
    startChallenge: [int('dailymapdataId')],
    reward: [int('dailymapdataIdOf')],
    challenge: [int('dailymapdataId'), string('label'), int('result'), int('power'), json<any>('checkList'), json<any>('attributesByTeam')],
  },
  {
    onSetDailyCopyDB: data<any>(),
    onUpdateDailyCopyDB: data<any>(),
    onStartChallenge: data<any>(),
    onChallenge: data<any>(),
    onReward: data<any>(),
    onBuy: data<any>(),
  },
);
export default DailyCopy;
declare module '../schema' {
  interface Protocol {
    DailyCopy: typeof DailyCopy;
  }
}
