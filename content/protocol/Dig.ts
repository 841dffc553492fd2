/*
 * Declares the messages for digging and for the furnaces that smelt. put, sell, collect and
 * takeReward take a plain id, while speeding up, completing and moving go by furnaceID. Updates of
 * the dig record are Partial and have to be merged, whereas furnaces come as arrays in both the
 * set and the update message.
 */
import type { Done, Dropped } from '../records';
import { data, int, module } from '../schema';

export interface DigRecord {
  digNum: number;
  digTime: number;
  firstIds: number[];
  curOutputID: number;
  curOutputNum: number;
  digCount: number;
  buyNum: number;
}
/**
 * Furnaces travel in plain arrays, so match them by furnaceID and not by their place in the list.
 */
export interface Furnace {
  furnaceID: number;
  materialID: number;
  endTime: number;
  /** Absent for a furnace that may be used. */
  islock?: boolean;
}

/**
 * onComplSmelt and onOpenIron add a materialID to Dropped, which tells what material the reply is
 * about.
 */
const Dig = module(
  31,
  {
    dig: [],
    sell: [int('id')],
    collect: [int('id')],
    put: [int('id')],
    takeReward: [int('id')],
    accelSmelt: [int('furnaceID'), int('itemCount')],
    complSmelt: [int('furnaceID')],
    changePosition: [int('furnaceID'), int('targetID')],
    openIron: [int('oreID'), int('count')],
  },
  {
    onSetDigDB: data<DigRecord>(),
    onUpdateDigDB: data<Partial<DigRecord>>(),
    onSetFurnaceDB: data<Furnace[]>(),
    onUpdateFurnaceDB: data<Furnace[]>(),
    onDig: data<Done>(),
    onCollect: data<Done>(),
    onPut: data<Done>(),
    onSell: data<Dropped>(),
    onTakeReward: data<Dropped>(),
    onSmelt: data<Done>(),
    onAccelSmelt: data<Done>(),
    onComplSmelt: data<Dropped & { materialID: number }>(),
    onPurchase: data<Done>(),
    onOpenIron: data<Dropped & { materialID: number }>(),
    onChangePosition: data<Done>(),
  },
);
export default Dig;
declare module '../schema' {
  interface Protocol {
    Dig: typeof Dig;
  }
}
