/*
 * Declares the messages for a season of ranked fights against other players: listing opponents,
 * viewing one, entering and reporting a fight, claiming the reward, reading past fights and
 * setting the line-up. The record comes whole in onSetOnlineBattleDB, and its updates are Partial
 * and have to be merged.
 */
import type { BattleReply, CheckList, Done, Dropped, LineUp, Ranked } from '../records';
import { data, int, json, module, string } from '../schema';
import type { ArenaOpponents } from './Arena';
import type { RoleDetail } from './Player';

/** currency: Ribbons that wait. number: free fights used today. The times are the season's. */
export interface MeetRecord {
  score: number;
  rank: number;
  currency: number;
  number: number;
  startTime: number;
  endTime: number;
}
export interface MeetReport {
  serverID: number;
  name: string;
  face: number;
  frame: number;
  level: number;
  opponentID: number;
  roundResult: number[];
  score: number;
}

/**
 * challenge sends rounds as booleans, while MeetReport.roundResult holds numbers, so the two can't
 * be compared directly. onSetFormation, onQueryFormation and onJustFormation carry one LineUp
 * each, unlike the Formation module, whose replies hold a map of them.
 */
const OnlineBattle = module(
  57,
  {
    query: [],
    challengeList: [],
    queryRoleInfo: [int('roleID')],
    enterChallenge: [],
    challenge: [
      int('roleID'),
      string('label'),
      int('result'),
      int('checkFP'),
      json<CheckList>('checkList'),
      json<object>('checkPetAttr'),
      json<boolean[]>('rounds'),
    ],
    reward: [],
    record: [],
    justFormation: [json<LineUp>('formation')],
  },
  {
    onSetOnlineBattleDB: data<MeetRecord>(),
    onUpdateOnlineBattleDB: data<Partial<MeetRecord>>(),
    onQuery: data<{ rankList: Ranked[] }>(),
    onChallengeList: data<ArenaOpponents>(),
    onQueryRoleInfo: data<RoleDetail>(),
    onChallenge: data<BattleReply & { onlineBattleOppDB: { score: number } }>(),
    onReward: data<Dropped>(),
    onGetRank: data<Done>(),
    onRecord: data<{ onlineBattleRecordDB: MeetReport[] }>(),
    onSetFormation: data<LineUp>(),
    onQueryFormation: data<LineUp>(),
    onJustFormation: data<LineUp>(),
    onEnterChallenge: data<Done>(),
  },
);
export default OnlineBattle;
declare module '../schema' {
  interface Protocol {
    OnlineBattle: typeof OnlineBattle;
  }
}
