import { data, int, json, module } from '../schema';

const Cruise = module(
  28,
  {
    query: [],
    cruise: [int('num')],
    challenge: [int('checkFP'), json<any>('checkList'), json<any>('checkPetAttr')],
    callRevive: [],
  },
  {
    onSetCruiseDB: data<any>(),
    onUpdateCruiseDB: data<any>(),
    onQuery: data<any>(),
    onCruise: data<any>(),
    onChallenge: data<any>(),
  },
);
export default Cruise;
declare module '../schema' {
  interface Protocol {
    Cruise: typeof Cruise;
  }
}
