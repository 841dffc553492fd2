import { data, int, json, module } from '../schema';

const ZhenFaCopy = module(
  82,
  {
    challenge: [int('power'), json<any>('checkList'), json<any>('attrs'), int('mapID'), int('difficulty')],
    sweeps: [int('mapID'), int('difficulty')],
    buySweepsCount: [int('mapID')],
    query: [],
  },
  {
    onSetCopyDB: data<any>(),
    onUpdateCopyDB: data<any>(),
    onChallenge: data<any>(),
    onSweeps: data<any>(),
    onBuySweepsCount: data<any>(),
    onQuery: data<any>(),
  },
);
export default ZhenFaCopy;
declare module '../schema' {
  interface Protocol {
    ZhenFaCopy: typeof ZhenFaCopy;
  }
}
