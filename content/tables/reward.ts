import { table } from '../schema';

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
  [],
);
export default reward;
declare module '../schema' {
  interface Tables {
    reward: typeof reward;
  }
}
