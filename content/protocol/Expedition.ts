import { data, int, json, module } from '../schema';

const Expedition = module(
  36,
  {
    query: [],
    reset: [],
    chooseBuff: [int('buffId')],
    refreshBuff: [],
    challenge: [int('barrierFought'), int('sort'), int('power'), json<any>('checkList'), json<any>('attributesByTeam')],
  },
  {
    onSetExpeditionDB: data<any>(),
    onUpdateExpeditionDB: data<any>(),
    onQuery: data<any>(),
    onChooseBuff: data<any>(),
    onChallenge: data<any>(),
    onRefreshBuff: data<any>(),
    onReset: data<any>(),
  },
);
export default Expedition;
declare module '../schema' {
  interface Protocol {
    Expedition: typeof Expedition;
  }
}
