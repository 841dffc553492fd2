import { data, int, json, module, string } from '../schema';

const OnlineBattle = module(
  57,
  {
    query: [],
    challengeList: [],
    queryRoleInfo: [int('roleId')],
    enterChallenge: [],
    challenge: [
      int('opponentRoleId'),
      string('label'),
      int('outcome'),
      int('lineUpPower'),
      json<any>('battleStatistics'),
      json<any>('summedAttributes'),
      json<any>('roundOutcomes'),
    ],
    reward: [],
    record: [],
    justFormation: [json<any>('theWholeLine')],
  },
  {
    onSetOnlineBattleDB: data<any>(),
    onUpdateOnlineBattleDB: data<any>(),
    onQuery: data<any>(),
    onChallengeList: data<any>(),
    onQueryRoleInfo: data<any>(),
    onChallenge: data<any>(),
    onReward: data<any>(),
    onGetRank: data<any>(),
    onRecord: data<any>(),
    onSetFormation: data<any>(),
    onQueryFormation: data<any>(),
    onJustFormation: data<any>(),
    onEnterChallenge: data<any>(),
  },
);
export default OnlineBattle;
declare module '../schema' {
  interface Protocol {
    OnlineBattle: typeof OnlineBattle;
  }
}
