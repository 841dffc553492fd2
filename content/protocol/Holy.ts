import type { ById, Done, Dropped } from '../records';
import { data, int, json, module } from '../schema';

/** A Chi or, unless state is 1, only the luck (rate, in 1/10000) that is gathered for merging one. owner: the hero who wears it, 0 free. */
export interface holyrecord {
  id: number;
  enhance?: number;
  refine?: number;
  owner: number;
  exp?: number;
  state: number;
  rate?: number;
}

const Holy = module(
  45,
  {
    merge: [json<(number | string)[]>('materials')],
    oneMerge: [int('id')],
    useHoly: [int('petID'), int('holyID')],
    takeOff: [int('petID'), int('holyID')],
  },
  {
    onSetHolyDB: data<ById<holyrecord>>(),
    onUpdateHolyDB: data<ById<holyrecord>>(),
    onDelHolyDB: data<number[]>(),
    onMerge: data<Dropped>(),
    onOneMerge: data<Dropped & { successNum: number; failNum: number }>(),
    onUseHoly: data<Done>(),
    onTakeOff: data<Done>(),
    onSetFragmentDB: data<Done>(),
    onUpdateFragmentDB: data<Done>(),
    onDelFragment: data<Done>(),
  },
);
export default Holy;
declare module '../schema' {
  interface Protocol {
    Holy: typeof Holy;
  }
}
