// The boons of the Expedition.
import { table } from '../schema';
import { boonRows } from '../world/expedition';

/**
 * Declares the columns for rows that world/expedition builds; a change to the boons themselves
 * belongs there, and a new field needs its column here too.
 */
const expeditionbuff = table(
  'expeditionbuff',
  {
    id: 'int',
    effectObj: 'int',
    campNum: 'int',
    effectType: 'int',
    effectValue: 'int',
    effectQuality: 'int',
    desc: 'text',
    effectDesc: 'text',
    icon: 'string',
  },
  boonRows,
);
export default expeditionbuff;
declare module '../schema' {
  interface Tables {
    expeditionbuff: typeof expeditionbuff;
  }
}
