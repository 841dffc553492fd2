import type { BattleReply, CheckList, Dropped, TeamAttributes } from '../records';
import { data, int, json, module } from '../schema';
import type { Role } from './Player';

/** How far the player is in the Patrol. percent: the progress of his chapter, in 1/10000; boss: 1 once the last boss is beaten. */
export interface CruiseRecord {
  chapter: number;
  percent: number;
  boss: number;
}

const Cruise = module(
  28,
  {
    query: [],
    cruise: [int('num', 0)],
    challenge: [int('checkFP', 0), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr')],
    callRevive: [],
  },
  {
    onSetCruiseDB: data<CruiseRecord>(),
    onUpdateCruiseDB: data<CruiseRecord>(),
    onQuery: data<{ cruiseDB: CruiseRecord; roleDB?: Partial<Role> }>(),
    onCruise: data<Dropped>(),
    onChallenge: data<BattleReply>(),
  },
);
export default Cruise;
declare module '../schema' {
  interface Protocol {
    Cruise: typeof Cruise;
  }
}
