/*
 * Declares the messages for idle rewards, with speedAward as the one call. onSyncHookDB carries
 * the whole record; the three award messages add to Dropped just two of its fields each, which
 * have to be copied into the held record.
 */
import type { Dropped } from '../records';
import { data, module } from '../schema';

/** boxStatus: 0 to 3; speedNum: paid quick battles of today; freeNum: free ones left. */
export interface IdleRecord {
  syncTime: number;
  boxTime: number;
  boxStatus: number;
  speedNum: number;
  freeNum: number;
  startTime: number;
}

const Onhook = module(
  56,
  {
    speedAward: [],
  },
  {
    onSyncHookDB: data<IdleRecord>(),
    onHookAward: data<Dropped & { syncTime: number; startTime: number }>(),
    onBoxAward: data<Dropped & { boxTime: number; boxStatus: number }>(),
    onSpeedAward: data<Dropped & { speedNum: number; freeNum: number }>(),
  },
);
export default Onhook;
declare module '../schema' {
  interface Protocol {
    Onhook: typeof Onhook;
  }
}
