import { data, int, module } from '../schema';

const Constellation = module(
  27,
  {
    active: [int('starID'), int('objectID')],
  },
  {
    onSetStarDB: data<any>(),
    onUpdateStarDB: data<any>(),
    onActive: data<any>(),
  },
);
export default Constellation;
declare module '../schema' {
  interface Protocol {
    Constellation: typeof Constellation;
  }
}
