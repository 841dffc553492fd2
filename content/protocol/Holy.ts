import { array, data, json, module } from '../schema';

const Holy = module(
  45,
  {
    merge: [array<any>('materials')],
    oneMerge: [json<any>('id')],
    useHoly: [json<any>('petID'), json<any>('holyID')],
    takeOff: [json<any>('petID'), json<any>('holyID')],
  },
  {
    onSetHolyDB: data<any>(),
    onUpdateHolyDB: data<any>(),
    onDelHolyDB: data<any>(),
    onMerge: data<any>(),
    onOneMerge: data<any>(),
    onUseHoly: data<any>(),
    onTakeOff: data<any>(),
    onSetFragmentDB: data<any>(),
    onUpdateFragmentDB: data<any>(),
    onDelFragment: data<any>(),
  },
);
export default Holy;
declare module '../schema' {
  interface Protocol {
    Holy: typeof Holy;
  }
}
