/*
 * Declares protocol module 19: battles for maps, and heroes left on a map to earn a reward. Both
 * kinds of progress share ArtifactExplore, whose fields are all optional.
 */
import type { BattleReply, ById, CheckList, Done, Dropped, TeamAttributes } from '../records';
import { data, int, json, module } from '../schema';

/** mapID: highest map cleared; guardID: map that is explored, guardData the heroes there. */
export interface ArtifactExplore {
  mapID?: number;
  guardID?: number;
  guardTime?: number;
  /**
   * Ids may be numbers or strings; bring both sides to one type before comparing, as 12 === '12'
   * is false.
   */
  guardData?: (number | string)[];
  guardNum?: number;
}

/**
 * challenge carries the outcome in win, so it can be called only once the battle is decided.
 */
const ArtifactCopy = module(
  19,
  {
    query: [],
    challenge: [int('groupID'), int('mapID'), int('win'), int('checkFP', 0), json<CheckList>('checkList'), json<TeamAttributes>('checkPetAttr')],
    guard: [int('groupID', 0), int('mapID'), json<(number | string)[]>('petIDS')],
    reward: [int('groupID', 0)],
    speedUp: [int('groupID', 0), int('count', 0)],
  },
  {
    onSetArtifactCopyDB: data<ById<ArtifactExplore>>(),
    onUpdateArtifactCopyDB: data<ById<ArtifactExplore>>(),
    onQuery: data<Done>(),
    onChallenge: data<BattleReply>(),
    onGuard: data<Done>(),
    onReward: data<Dropped>(),
    onSpeedUp: data<Done>(),
  },
);
export default ArtifactCopy;
declare module '../schema' {
  interface Protocol {
    ArtifactCopy: typeof ArtifactCopy;
  }
}
