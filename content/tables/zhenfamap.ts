import { table } from '../schema';

const zhenfamap = table(
  'zhenfamap',
  {
    id: 'int',
    name: 'text',
    desc: 'text',
    petID: 'int',
    weekday: 'intarray',
    openDesc: 'text',
    dropItem: 'intarray',
  },
  [],
);
export default zhenfamap;
declare module '../schema' {
  interface Tables {
    zhenfamap: typeof zhenfamap;
  }
}
