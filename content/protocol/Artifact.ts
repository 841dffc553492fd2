import { data, int, json, module } from '../schema';

const Artifact = module(
  18,
  {
    enhance: [int('artifactID')],
    useArtifact: [int('slot'), int('artifactID')],
    takeOff: [int('artifactID')],
    decompose: [json<any>('materials')],
    lock: [json<any>('lockIDS')],
  },
  {
    onSetArtifactDB: data<any>(),
    onUpdateArtifactDB: data<any>(),
    onDelArtifactDB: data<any>(),
    onEnhance: data<any>(),
    onUseArtifact: data<any>(),
    onTakeOff: data<any>(),
    onDecompose: data<any>(),
    onLock: data<any>(),
  },
);
export default Artifact;
declare module '../schema' {
  interface Protocol {
    Artifact: typeof Artifact;
  }
}
