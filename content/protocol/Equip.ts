import { data, int, json, module } from '../schema';

const Equip = module(
  34,
  {
    useEquip: [int('equipID'), int('petID')],
    takeOff: [int('equipID')],
    summon: [int('fragmentID')],
    enhance: [int('equipID'), int('enhanceNum')],
    oneKeyEnhance: [json<any>('equips')],
    advance: [int('equipID')],
    decompose: [int('type'), json<any>('equips')],
    sale: [json<any>('equips')],
    star: [int('equipID')],
    reborn: [int('type'), int('equipID')],
    soulLevelUp: [int('equipID')],
  },
  {
    onSetEquipDB: data<any>(),
    onUpdateEquipDB: data<any>(),
    onDelEquip: data<any>(),
    onSetFragmentDB: data<any>(),
    onUpdateFragmentDB: data<any>(),
    onDelFragment: data<any>(),
    onUseEquip: data<any>(),
    onTakeOff: data<any>(),
    onSummon: data<any>(),
    onEnhance: data<any>(),
    onOneKeyEnhance: data<any>(),
    onAdvance: data<any>(),
    onDecompose: data<any>(),
    onSale: data<any>(),
    onStar: data<any>(),
    onReborn: data<any>(),
    onSoulLevelUp: data<any>(),
  },
);
export default Equip;
declare module '../schema' {
  interface Protocol {
    Equip: typeof Equip;
  }
}
