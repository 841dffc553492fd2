// Boxes for claiming many Patron Gifts (adverts) in a day.
import { table } from '../schema';

const adprogress = table(
  'adprogress',
  {
    ID: 'int',
    progress: 'int',
    item1: 'int',
    itemNum1: 'int',
  },
  [
    { ID: 1, progress: 5, item1: 43501, itemNum1: 50 },
    { ID: 2, progress: 10, item1: 45002, itemNum1: 25 },
    { ID: 3, progress: 15, item1: 43501, itemNum1: 100 },
  ],
);
export default adprogress;
declare module '../schema' {
  interface Tables {
    adprogress: typeof adprogress;
  }
}
