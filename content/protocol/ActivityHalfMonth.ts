import { data, module } from '../schema';

const ActivityHalfMonth = module(
  6,
  {},
  {
    onSetHalfMonthDB: data<any>(),
    onUpdateHalfMonthDB: data<any>(),
  },
);
export default ActivityHalfMonth;
declare module '../schema' {
  interface Protocol {
    ActivityHalfMonth: typeof ActivityHalfMonth;
  }
}
