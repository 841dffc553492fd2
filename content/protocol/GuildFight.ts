import { data, int, json, module } from '../schema';

const GuildFight = module(
  43,
  {
    query: [],
    challenge: [int('bossID'), int('hurt'), int('checkFP'), json<any>('checkList'), json<any>('perFighter'), json<any>('checkPetAttr')],
    sweep: [int('bossID')],
    rankList: [int('bossID')],
    buyNumber: [],
  },
  {
    onSetAllianceFightDB: data<any>(),
    onUpdateAllianceFightDB: data<any>(),
    onQuery: data<any>(),
    onChallenge: data<any>(),
    onSweep: data<any>(),
    onRankList: data<any>(),
    onBuyNumber: data<any>(),
  },
);
export default GuildFight;
declare module '../schema' {
  interface Protocol {
    GuildFight: typeof GuildFight;
  }
}
