import { table } from '../schema';
import { FOE_ATTRIBUTES } from '../world/foeattributes';

const limittimebossdata = table(
  'limittimebossdata',
  {
    id: 'int',
    ...FOE_ATTRIBUTES,
  },
  [],
);
export default limittimebossdata;
declare module '../schema' {
  interface Tables {
    limittimebossdata: typeof limittimebossdata;
  }
}
