import { data, int, json, module } from '../schema';

const PetBox = module(
  59,
  {
    recruit: [int('count')],
    accept: [int('petIDA'), int('petIDB')],
    sell: [json<any>('petID')],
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
    onSetPetBoxDB: data<any>(),
    onUpdatePetBoxDB: data<any>(),
    onRecruit: data<any>(),
    onAccept: data<any>(),
    onSell: data<any>(),
    onUpgrade: data<any>(),
    onAdvance: data<any>(),
    onAdvanceEnd: data<any>(),
    onAdvanceSpeed: data<any>(),
    onChangeUpPets: data<any>(),
    onChangeOfflineOpenStatus: data<any>(),
    onGetOfflineReward: data<any>(),
    onSavePetPack: data<any>(),
    onOneKeySell: data<any>(),
  },
);
export default PetBox;
declare module '../schema' {
  interface Protocol {
    PetBox: typeof PetBox;
  }
}
