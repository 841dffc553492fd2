/*
 * Raises or resets the keepsake of one hero, named by petID in each call. The new state comes in a
 * map of KeepsakeState, not in the reply.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';

/** The three tracks of a hero's keepsake. */
export interface KeepsakeState {
  grade: number;
  quality: number;
  star: number;
}

/**
 * The three record messages begin with set, update and del, without the on used elsewhere.
 */
const SpecialEquip = module(
  69,
  {
    intensify: [int('petID')],
    brokenMirror: [int('petID')],
    awake: [int('petID')],
    reborn: [int('petID')],
  },
  {
    setSpecialEquipDB: data<ById<KeepsakeState>>(),
    updateSpecialEquipDB: data<ById<KeepsakeState>>(),
    delSpecialEquipDB: data<number | string>(),
    onIntensify: data<Done>(),
    onBrokenMirror: data<Done>(),
    onAwake: data<Done>(),
    onReborn: data<Dropped>(),
  },
);
export default SpecialEquip;
declare module '../schema' {
  interface Protocol {
    SpecialEquip: typeof SpecialEquip;
  }
}
