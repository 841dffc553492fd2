import type { BattleReply, ById, CheckList, Done, Dropped, TeamAttributes } from '../records';
import { data, int, json, module, string } from '../schema';

/** By drill: today's tries (dc_record) and purchases (buy_times), and the tiers that are cleared (record). dc_time: the weekday, 1 to 7. */
export interface DailyCopyRecord {
  dc_record: ById<number>;
  buy_times: ById<number>;
  record: ById<number[]>;
  dc_time: number;
}

const DailyCopy = module(
  29,
  {
    startChallenge: [int('id')],
    reward: [int('id')],
    challenge: [int('id'), string('label'), int('result'), int('checkFP'), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr')],
  },
  {
    onSetDailyCopyDB: data<DailyCopyRecord>(),
    onUpdateDailyCopyDB: data<Partial<DailyCopyRecord>>(),
    onStartChallenge: data<Done>(),
    onChallenge: data<BattleReply>(),
    onReward: data<Dropped>(),
    onBuy: data<Done>(),
  },
);
export default DailyCopy;
declare module '../schema' {
  interface Protocol {
    DailyCopy: typeof DailyCopy;
  }
}
