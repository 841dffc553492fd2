// The heroes, gear and Chi in each chest, by which the client checks for room beforehand. No chest holds any, so the rows are empty.
import { table } from '../schema';
import { items } from '../world/items';

const reward = table(
  'reward',
  {
    id: 'int',
    pet: 'intarray',
    petNum: 'intarray',
    equip: 'intarray',
    equipNum: 'intarray',
    holy: 'intarray',
    holyNum: 'intarray',
  },
  items.flatMap(({ id, holds = [] }) => holds.map((_, i) => ({ id: 100 * id + i + 1 }))),
);
export default reward;
declare module '../schema' {
  interface Tables {
    reward: typeof reward;
  }
}
