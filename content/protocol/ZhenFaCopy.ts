/*
 * Defines challenges and sweeps of maps at a chosen difficulty. Progress and remaining tries come
 * as PeakState rows, apart from the replies.
 */
import type { BattleReply, ById, CheckList, Done, Dropped, TeamAttributes } from '../records';
import { data, int, json, module } from '../schema';

/** stageID: highest difficulty cleared; challenges: left today; buyNum: bought today. */
export interface PeakState {
  copyID: number;
  stageID: number;
  /**
   * Counts down, whereas the field of this name in TowerRecord counts wins.
   */
  challenges: number;
  buyNum: number;
}

/**
 * challenge lists mapID and difficulty last, after the check data; sweeps has nothing before them.
 */
const ZhenFaCopy = module(
  82,
  {
    challenge: [int('checkFP'), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr'), int('mapID'), int('difficulty')],
    sweeps: [int('mapID'), int('difficulty')],
    buySweepsCount: [int('mapID')],
    query: [],
  },
  {
    onSetCopyDB: data<ById<PeakState>>(),
    onUpdateCopyDB: data<ById<PeakState>>(),
    onChallenge: data<BattleReply>(),
    onSweeps: data<Dropped>(),
    onBuySweepsCount: data<Done>(),
    onQuery: data<Done>(),
  },
);
export default ZhenFaCopy;
declare module '../schema' {
  interface Protocol {
    ZhenFaCopy: typeof ZhenFaCopy;
  }
}
