/*
 * Declares the messages of a ranked challenge: reading and refreshing the ranked entries, fighting
 * one, buying tries, claiming boxes and reading the ranking. The record comes whole in
 * onSetBreakBattleDB, but updates are Partial and have to be merged into it, not put in its place.
 */
import type { BattleReply, CheckList, Done, Dropped, Ranked, TeamAttributes } from '../records';
import { data, int, json, module, string } from '../schema';

/** box: the box claimed last. */
export interface BreakRecord {
  number: number;
  buyNum: number;
  refreshNum: number;
  score: number;
  box: number;
  /**
   * Optional even in the full record, so absence has to be handled apart from a rank.
   */
  myRank?: number;
}

const BreakBattle = module(
  24,
  {
    query: [],
    refresh: [],
    buyNumber: [],
    rewardBox: [],
    queryRankList: [],
    challenge: [int('roleID'), string('label'), int('result'), int('checkFP'), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr'), int('dead')],
  },
  {
    onSetBreakBattleDB: data<BreakRecord>(),
    onUpdateBreakBattleDB: data<Partial<BreakRecord>>(),
    onQuery: data<Ranked[]>(),
    onRefresh: data<Ranked[]>(),
    onChallenge: data<BattleReply>(),
    onRewardBox: data<Dropped>(),
    onBuyNumber: data<Done>(),
    onQueryRankList: data<{ rankList: Ranked[]; myInfo: Ranked }>(),
  },
);
export default BreakBattle;
declare module '../schema' {
  interface Protocol {
    BreakBattle: typeof BreakBattle;
  }
}
