/*
 * Declares the messages for wearing, improving, breaking down and selling equipment, and for
 * summoning it from fragments. Pieces arrive as maps of EquipRecord in the set and update messages
 * and leave through onDelEquip by id. Apart from onSummon, the replies to calls are just Done, so
 * the new state of a piece has to come from those maps.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, json, module } from '../schema';

/** owner: team position 1 to 6; feeds: the materials spent on the piece. */
export interface EquipRecord {
  id: number;
  enhance: number;
  refine: number;
  exp: number;
  owner: number;
  feeds: { gold: number; item: ById<number> };
  star: number;
  soulLevel: number;
  advance: number;
}

/**
 * oneKeyEnhance, decompose and sale take a list whose entries may be numbers or strings, while the
 * other calls take one equipment or fragment id as an int. Code that compares ids has to allow for
 * both forms.
 */
const Equip = module(
  34,
  {
    useEquip: [int('equipID', 0), int('petID', 0)],
    takeOff: [int('equipID', 0)],
    summon: [int('fragmentID', 0)],
    enhance: [int('equipID', 0), int('enhanceNum', 0)],
    oneKeyEnhance: [json<(number | string)[]>('equips')],
    advance: [int('equipID', 0)],
    decompose: [int('type', 0), json<(number | string)[]>('equips')],
    sale: [json<(number | string)[]>('equips')],
    star: [int('equipID', 0)],
    reborn: [int('type', 0), int('equipID', 0)],
    soulLevelUp: [int('equipID', 0)],
  },
  {
    onSetEquipDB: data<ById<EquipRecord>>(),
    onUpdateEquipDB: data<ById<EquipRecord>>(),
    onDelEquip: [int('id', 0)],
    onSetFragmentDB: data<Done>(),
    onUpdateFragmentDB: data<Done>(),
    onDelFragment: [int('id', 0)],
    onUseEquip: data<Done>(),
    onTakeOff: data<Done>(),
    onSummon: data<Dropped>(),
    onEnhance: data<Done>(),
    onOneKeyEnhance: data<Done>(),
    onAdvance: data<Done>(),
    onDecompose: data<Done>(),
    onSale: data<Done>(),
    onStar: data<Done>(),
    onReborn: data<Done>(),
    onSoulLevelUp: data<Done>(),
  },
);
export default Equip;
declare module '../schema' {
  interface Protocol {
    Equip: typeof Equip;
  }
}
