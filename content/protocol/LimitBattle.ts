import { data, int, json, module } from '../schema';

const LimitBattle = module(
  47,
  {
    query: [],
    challenge: [int('power'), json<any>('checkList'), json<any>('attributesByTeam')],
  },
  {
    onSetLimitBattleDB: data<any>(),
    onUpdateLimitBattleDB: data<any>(),
    onQuery: data<any>(),
    onChallenge: data<any>(),
  },
);
export default LimitBattle;
declare module '../schema' {
  interface Protocol {
    LimitBattle: typeof LimitBattle;
  }
}
