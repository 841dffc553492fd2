/*
 * Declares protocol module 18: enhancing, wearing, locking and breaking down artifacts. Removals
 * have a message of their own, onDelArtifactDB, so an artifact that is absent from an update is
 * not thereby gone.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, json, module } from '../schema';

/** state: 1 locked; petID: hero who wears it, 0 free; attributes are rows of artifacteffect. */
export interface ArtifactRecord {
  id: number;
  enhance?: number;
  exp?: number;
  state: number;
  petID: number;
  mainAttr: number;
  minorAttr1: number;
  minorAttr2: number;
  minorAttr3: number;
  minorAttr4: number;
}

/**
 * JavaScript object keys are strings, so keys taken from the artifact map fit decompose and lock
 * as they are, while onDelArtifactDB lists numbers.
 */
const Artifact = module(
  18,
  {
    enhance: [int('artifactID')],
    useArtifact: [int('slot'), int('artifactID')],
    takeOff: [int('artifactID')],
    decompose: [json<string[]>('materials')],
    lock: [json<(number | string)[]>('lockIDS')],
  },
  {
    onSetArtifactDB: data<ById<ArtifactRecord>>(),
    onUpdateArtifactDB: data<ById<ArtifactRecord>>(),
    onDelArtifactDB: data<number[]>(),
    onEnhance: data<Done>(),
    onUseArtifact: data<Done>(),
    onTakeOff: data<Done>(),
    onDecompose: data<Dropped>(),
    onLock: data<Done>(),
  },
);
export default Artifact;
declare module '../schema' {
  interface Protocol {
    Artifact: typeof Artifact;
  }
}
