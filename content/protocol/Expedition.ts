/*
 * Declares the messages for a run through numbered barriers: reading it, fighting, choosing or
 * refreshing boons, and resetting. Updates are Partial and have to be merged into the record that
 * onSetExpeditionDB brought.
 */
import type { BattleReply, ById, CheckList, Done, TeamAttributes } from '../records';
import { data, int, json, module } from '../schema';

/** barrier: the armies that hold each barrier from 1 to 20, numbered from 1. choose: up to three boons to choose from. */
export interface ExpeditionRecord {
  barrierID: number;
  /**
   * Two levels of keys, the barrier first and then the army: barrier[3][2] is the second army of
   * barrier 3.
   */
  barrier: ById<ById<{ army: number; level: number }>>;
  buff: number[];
  choose: number[];
  refreshNum: number;
  resetNum: number;
  resetTime: number;
}

const Expedition = module(
  36,
  {
    query: [],
    reset: [],
    chooseBuff: [int('buffID')],
    refreshBuff: [],
    challenge: [int('barrierID'), int('sort'), int('checkFP'), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr')],
  },
  {
    onSetExpeditionDB: data<ExpeditionRecord>(),
    onUpdateExpeditionDB: data<Partial<ExpeditionRecord>>(),
    onQuery: data<Done>(),
    onChooseBuff: data<Done>(),
    onChallenge: data<BattleReply>(),
    onRefreshBuff: data<Done>(),
    onReset: data<Done>(),
  },
);
export default Expedition;
declare module '../schema' {
  interface Protocol {
    Expedition: typeof Expedition;
  }
}
