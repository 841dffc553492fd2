/*
 * Declares the messages for a raid that goes by stages. challenge sends check data but no stage;
 * the stage is found in limitDB of the record, whose updates are Partial and have to be merged.
 */
import type { BattleReply, ById, CheckList, Done, TeamAttributes } from '../records';
import { data, int, json, module } from '../schema';

export interface TimedRaid {
  limitDB: { stage: number; level?: number };
  passList: ById<{ name: string; face: number }>;
}

const LimitBattle = module(
  47,
  {
    query: [],
    challenge: [int('checkFP'), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr')],
  },
  {
    onSetLimitBattleDB: data<TimedRaid>(),
    onUpdateLimitBattleDB: data<Partial<TimedRaid>>(),
    onQuery: data<Done>(),
    onChallenge: data<BattleReply>(),
  },
);
export default LimitBattle;
declare module '../schema' {
  interface Protocol {
    LimitBattle: typeof LimitBattle;
  }
}
