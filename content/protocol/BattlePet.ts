import { data, module } from '../schema';

const BattlePet = module(
  21,
  {},
  {
    onSetBattlePetDB: data<any>(),
    onUpdateBattlePetDB: data<any>(),
    onDelBattlePet: data<any>(),
    onSetFragmentDB: data<any>(),
    onUpdateFragmentDB: data<any>(),
    onDelFragment: data<any>(),
    onSetBattlePetAlbumDB: data<any>(),
    onUpdateBattlePetAlbumDB: data<any>(),
  },
);
export default BattlePet;
declare module '../schema' {
  interface Protocol {
    BattlePet: typeof BattlePet;
  }
}
