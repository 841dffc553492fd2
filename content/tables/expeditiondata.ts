// The armies of the Expedition.
import { table } from '../schema';
import { armyRows } from '../world/expedition';

/**
 * Declares an ID and six monster places for rows made in world/expedition, the module that also
 * supplies the boons and the strength rows.
 */
const expeditiondata = table(
  'expeditiondata',
  {
    ID: 'int',
    monster1: 'int',
    monster2: 'int',
    monster3: 'int',
    monster4: 'int',
    monster5: 'int',
    monster6: 'int',
  },
  armyRows,
);
export default expeditiondata;
declare module '../schema' {
  interface Tables {
    expeditiondata: typeof expeditiondata;
  }
}
