import type { Attributes, ById, Done, Dropped } from '../records';
import { data, int, json, module } from '../schema';

/**
 * A hero as the server knows him. id: his kind; grade and floor: his realm; formation: team place, formation_p: battle place, 0 none; state: 0 visitor, 1
 * owned, 2 in the hero pack.
 */
export interface Hero {
  id: number;
  exp: number;
  level: number;
  grade: number;
  awake: number;
  floor: number;
  quality: number;
  power?: number;
  formation: number;
  formation_p: number;
  state: number;
  source: number;
  baseAttr: Attributes;
  extAttr1?: Attributes;
  extAttr2?: Attributes;
  /** His bonds, as far as they are unlocked. */
  destiny?: Bond[];
  /** Set once he has been trained: his state before that, and the goods spent on him. */
  trained?: Pick<Hero, 'grade' | 'awake' | 'baseAttr'> & { spent: ById<number> };
  /** Only for another player's hero: his total attributes. */
  attr?: Attributes & Partial<Record<'sumHp' | 'sumAtk' | 'sumPhyDef' | 'sumSpeDef' | 'sumSpeed', number>> & { buffList?: string[] };
}

/** Kinds of heroes: those whom a bond needs, and those who were drawn to take their place. */
export interface Bond {
  pet1: number[];
  pet2: number[];
}

const Pet = module(
  58,
  {
    adjustFormation: [json<ById<number>>('formation_p')],
    joinFormation: [int('formation_p'), int('slot'), int('petID')],
    upgrade: [int('petID'), int('oneKey')],
    advanceGrade: [int('petID')],
    awake: [int('petID'), json<{ pet: (number | string)[]; item: { num: number; id: number }[] }>('others')],
    lockDestiny: [int('petID')],
    randomDestiny: [int('petID'), json<number[]>('numbers')],
    saveDestiny: [int('petID'), json<number[]>('numbers')],
    joinWaitForBattle: [],
    joinAlly: [],
    leaveAlly: [],
    cultureRand: [],
    cultureReplace: [],
    cultureOneKey: [],
    potential: [int('petID')],
    summon: [int('stoneID')],
    decompose: [int('type'), json<(number | string)[]>('pets')],
    sale: [],
    reborn: [int('type'), json<number | string>('petID')],
    allSummon: [],
    wearAwakeEquip: [],
    queryTeamAttr: [int('type'), json<object>('params')],
  },
  {
    onSetPetDB: data<ById<Hero>>(),
    onUpdatePetDB: data<ById<Hero>>(),
    onDelPet: [json<(number | string)[], 'id'>('id')],
    onSetFragmentDB: data<ById<number>>(),
    onUpdateFragmentDB: data<ById<number>>(),
    onDelFragment: [int('id')],
    onSetAlbumDB: data<number[]>(),
    onUpdateAlbumDB: data<number[]>(),
    onAdjustFormation: data<Done>(),
    onJoinFormation: data<Done>(),
    onJoinWaitForBattle: data<Done>(),
    onJoinAlly: data<Done>(),
    onLeaveAlly: data<Done>(),
    onUpgrade: data<Done>(),
    onAdvanceGrade: data<Done>(),
    onCultureRand: data<Done>(),
    onCultureReplace: data<Done>(),
    onCultureOneKey: data<Done>(),
    onPotential: data<Done>(),
    onAwake: data<Dropped>(),
    onLockDestiny: data<{ index: number }>(),
    onRandomDestiny: data<Done>(),
    onSaveDestiny: data<Done>(),
    onSummon: data<Dropped>(),
    onDecompose: data<Dropped & { type: number }>(),
    onSale: data<Done>(),
    onReborn: data<Dropped & { type: number; petID?: number | string; itemArr?: ById<number> }>(),
    onAllSummon: data<Dropped>(),
    onWearAwakeEquip: data<Done>(),
    onQueryTeamAttr: data<ById<Attributes>>(),
  },
);
export default Pet;
declare module '../schema' {
  interface Protocol {
    Pet: typeof Pet;
  }
}
