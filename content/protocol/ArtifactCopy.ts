import { data, int, json, module } from '../schema';

const ArtifactCopy = module(
  19,
  {
    query: [],
    challenge: [int('groupID'), int('mapID'), int('win'), int('checkFP'), json<any>('checkList'), json<any>('checkPetAttr')],
    guard: [int('groupID'), int('mapID'), json<any>('petIDS')],
    reward: [int('groupID')],
    speedUp: [int('groupID'), int('count')],
  },
  {
    onSetArtifactCopyDB: data<any>(),
    onUpdateArtifactCopyDB: data<any>(),
    onQuery: data<any>(),
    onChallenge: data<any>(),
    onGuard: data<any>(),
    onReward: data<any>(),
    onSpeedUp: data<any>(),
  },
);
export default ArtifactCopy;
declare module '../schema' {
  interface Protocol {
    ArtifactCopy: typeof ArtifactCopy;
  }
}
