/*
 * Declares the messages for a record of three parts: backpack, slots and gangqis. callSync names
 * the parts that are wanted, and onLoad and onUpdate carry a Partial record, so a part that is
 * absent was not sent and must not be read as empty.
 */
import type { Done, Dropped } from '../records';
import { data, int, json, module, signed } from '../schema';

export interface CoreSlot {
  slotId: number;
  status: { total: number; filled: number };
  list: { type: number; num: number; gangqiIds: number[] }[];
}
/**
 * Its three keys are the ones callSync accepts, so a new part has to be added in both places.
 */
export interface CoreRecord {
  backpack: { remain: number; total: number; next: number };
  slots: CoreSlot[];
  gangqis: { gangqiId: number; num: number }[];
}

/**
 * num of callAlloc is declared with signed, unlike the int arguments around it, so it can be below
 * zero.
 */
const DanTian = module(
  30,
  {
    callSync: [json<('backpack' | 'slots' | 'gangqis')[]>('keys')],
    callAlloc: [int('slotId', 0), int('type', 0), signed('num', 0)],
    callGangqiLevelUp: [int('gangqiId', 0)],
    callOneClickToGangqiLevelUp: [int('type', 0)],
    callModifyGangqi: [int('slotId', 0), int('type', 0), json<number[]>('gangqiIds')],
    callSpeed: [int('itemCount', 0)],
  },
  {
    onLoad: data<Partial<CoreRecord>>(),
    onUpdate: data<Partial<CoreRecord>>(),
    onSync: data<Done>(),
    onAlloc: data<Done>(),
    onGangqiLevelUp: data<Dropped & { status: number }>(),
    onOneClickToGangqiLevelUp: data<Dropped>(),
    onModifyGangqi: data<Done>(),
    onSpeed: data<Done>(),
  },
);
export default DanTian;
declare module '../schema' {
  interface Protocol {
    DanTian: typeof DanTian;
  }
}
