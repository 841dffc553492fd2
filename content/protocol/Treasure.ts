/*
 * Activates treasures and raises their stars, with fragments kept in a map of their own. A
 * fragment count is wrapped in an object here, while Pet's messages of the same names carry bare
 * numbers.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';

const Treasure = module(
  77,
  {
    active: [int('id')],
    upgrade: [int('id')],
  },
  {
    onSetTreasureDB: data<ById<{ id: number; star: number }>>(),
    onUpdateTreasureDB: data<ById<{ id: number; star: number }>>(),
    onSetFragmentDB: data<ById<{ number: number }>>(),
    onUpdateFragmentDB: data<ById<{ number: number }>>(),
    onDelFragment: [int('id')],
    onActive: data<Done>(),
    onUpgrade: data<Dropped>(),
  },
);
export default Treasure;
declare module '../schema' {
  interface Protocol {
    Treasure: typeof Treasure;
  }
}
