import { data, int, module } from '../schema';

const Treasure = module(
  77,
  {
    active: [int('id')],
    upgrade: [int('id')],
  },
  {
    onSetTreasureDB: data<any>(),
    onUpdateTreasureDB: data<any>(),
    onSetFragmentDB: data<any>(),
    onUpdateFragmentDB: data<any>(),
    onDelFragment: data<any>(),
    onActive: data<any>(),
    onUpgrade: data<any>(),
  },
);
export default Treasure;
declare module '../schema' {
  interface Protocol {
    Treasure: typeof Treasure;
  }
}
