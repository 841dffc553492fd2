/*
 * Declares protocol module 6, which takes no calls and has two messages, both typed Done.
 */
import type { Done } from '../records';
import { data, module } from '../schema';

const ActivityHalfMonth = module(
  6,
  {},
  {
    onSetHalfMonthDB: data<Done>(),
    onUpdateHalfMonthDB: data<Done>(),
  },
);
export default ActivityHalfMonth;
declare module '../schema' {
  interface Protocol {
    ActivityHalfMonth: typeof ActivityHalfMonth;
  }
}
