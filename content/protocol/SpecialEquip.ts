import { data, int, module } from '../schema';

const SpecialEquip = module(
  69,
  {
    intensify: [int('petID')],
    brokenMirror: [int('petID')],
    awake: [int('petID')],
    reborn: [int('petID')],
  },
  {
    setSpecialEquipDB: data<any>(),
    updateSpecialEquipDB: data<any>(),
    delSpecialEquipDB: data<any>(),
    onIntensify: data<any>(),
    onBrokenMirror: data<any>(),
    onAwake: data<any>(),
    onReborn: data<any>(),
  },
);
export default SpecialEquip;
declare module '../schema' {
  interface Protocol {
    SpecialEquip: typeof SpecialEquip;
  }
}
