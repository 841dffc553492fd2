import { data, int, json, module } from '../schema';

const WorldBoss = module(
  80,
  {
    query: [],
    challenge: [int('bossLevel'), int('atkValue'), int('checkFP'), json<any>('checkList'), json<any>('checkPetAttr')],
    getRank: [int('type')],
    callRevive: [],
  },
  {
    onQuery: data<any>(),
    onChallenge: data<any>(),
    onGetRank: data<any>(),
  },
);
export default WorldBoss;
declare module '../schema' {
  interface Protocol {
    WorldBoss: typeof WorldBoss;
  }
}
