import { table } from '../schema';

const dailymap = table(
  'dailymap',
  {
    id: 'int',
    name: 'text',
    weekday: 'intarray',
    hpExpend: 'int',
    petID: 'int',
    petDialogue: 'int',
    ICON: 'int',
    showTab: 'int',
  },
  [],
);
export default dailymap;
declare module '../schema' {
  interface Tables {
    dailymap: typeof dailymap;
  }
}
