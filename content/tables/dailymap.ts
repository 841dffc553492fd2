// The Daily Drills.
import { table } from '../schema';
import { drillRows } from '../world/drills';

/**
 * drillRows brings the rows ready-made, so this call settles just the columns and their types;
 * weekday alone holds a list.
 */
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
  drillRows,
);
export default dailymap;
declare module '../schema' {
  interface Tables {
    dailymap: typeof dailymap;
  }
}
