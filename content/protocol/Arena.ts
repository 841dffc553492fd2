import type { BattleReply, ById, CheckList, Dropped, Hot, Ranked, TeamAttributes } from '../records';
import { data, int, json, module, string } from '../schema';

/** The opponents on offer, by role id. frontN: those ranked above the player; backN: those below him; hots: what lists show of them. */
export interface ArenaOpponents {
  frontN: ById<{ rank: number }>;
  backN: ById<{ rank: number }>;
  hots: ById<Hot>;
}
export interface ArenaData extends ArenaOpponents {
  rank: number;
  /** The total of ranks that he has climbed. */
  topRank: number;
  freeBattle: number;
}

const Arena = module(
  17,
  {
    getArenaData: [],
    getRank: [],
    refresh: [],
    challenge: [int('roleID'), string('label'), int('result'), int('checkFP'), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr')],
  },
  {
    onGetArenaData: data<ArenaData>(),
    onGetRank: data<{ topn: Ranked[]; rank: number; topRank: number }>(),
    onChallenge: data<BattleReply>(),
    onMopup: data<Dropped>(),
    onRefresh: data<ArenaData>(),
  },
);
export default Arena;
declare module '../schema' {
  interface Protocol {
    Arena: typeof Arena;
  }
}
