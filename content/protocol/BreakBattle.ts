import { data, int, json, module, string } from '../schema';

const BreakBattle = module(
  24,
  {
    query: [],
    refresh: [],
    buyNumber: [],
    rewardBox: [],
    queryRankList: [],
    challenge: [
      int('opponentRoleId'),
      string('label'),
      int('result'),
      int('power'),
      json<any>('checkList'),
      json<any>('attributesByTeam'),
      int('deadEnemyHeroes'),
    ],
  },
  {
    onSetBreakBattleDB: data<any>(),
    onUpdateBreakBattleDB: data<any>(),
    onQuery: data<any>(),
    onRefresh: data<any>(),
    onChallenge: data<any>(),
    onRewardBox: data<any>(),
    onBuyNumber: data<any>(),
    onQueryRankList: data<any>(),
  },
);
export default BreakBattle;
declare module '../schema' {
  interface Protocol {
    BreakBattle: typeof BreakBattle;
  }
}
