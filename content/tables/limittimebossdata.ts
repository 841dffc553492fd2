// Strength in the Timed Raid, ten rows a level.
import { table } from '../schema';
import { raidStrengthRows } from '../world/expedition';
import { FOE_ATTRIBUTES } from '../world/foeattributes';

const limittimebossdata = table(
  'limittimebossdata',
  {
    id: 'int',
    ...FOE_ATTRIBUTES,
  },
  raidStrengthRows,
);
export default limittimebossdata;
declare module '../schema' {
  interface Tables {
    limittimebossdata: typeof limittimebossdata;
  }
}
