/*
 * Defines the calls for recruiting heroes, accepting or selling them and raising the box they come
 * from. The box arrives whole in onSetPetBoxDB and in part in onUpdatePetBoxDB, so an update has
 * to be merged into the record already held.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';

/** upPets: invited kinds by slot; time: the date of useUpCount; offlineTime in minutes. */
export interface CardBox {
  boxLevel: number;
  progress: number;
  levelTime: number;
  drawCount: number;
  upPets: ById<number>;
  useUpCount: number;
  time: string;
  openState: number;
  /**
   * Partial<CardBox> is shallow: an update may leave offlineData out, but one that has it must
   * give all four parts.
   */
  offlineData: { offlineTime: number; currentReward: ById<number>; totalReward: ById<number>; costNum: number };
}

const PetBox = module(
  59,
  {
    recruit: [int('count')],
    accept: [int('petIDA'), int('petIDB')],
    sell: [int('petID')],
    upgrade: [],
    advance: [],
    advanceEnd: [],
    advanceSpeed: [int('itemCount')],
    changeUpPets: [int('location'), int('petID')],
    changeOfflineOpenStatus: [],
    getOfflineReward: [],
    savePetPack: [int('petID')],
    oneKeySell: [],
  },
  {
    onSetPetBoxDB: data<CardBox>(),
    onUpdatePetBoxDB: data<Partial<CardBox>>(),
    onRecruit: data<Done>(),
    onAccept: data<Done>(),
    onSell: data<Dropped>(),
    onUpgrade: data<Done>(),
    onAdvance: data<Done>(),
    onAdvanceEnd: data<Done>(),
    onAdvanceSpeed: data<Done>(),
    onChangeUpPets: data<Done>(),
    onChangeOfflineOpenStatus: data<Done>(),
    onGetOfflineReward: data<Dropped>(),
    onSavePetPack: data<Done>(),
    onOneKeySell: data<Dropped>(),
  },
);
export default PetBox;
/**
 * Merges the module into Protocol for the type checker only; typeof follows the definition above,
 * so new calls need no edit here.
 */
declare module '../schema' {
  interface Protocol {
    PetBox: typeof PetBox;
  }
}
