import { data, int, module } from '../schema';

const AwardCenter = module(
  20,
  {
    takeAward: [int('awardID')],
    oneTakeAward: [],
    cleanAll: [],
  },
  {
    onGetData: data<any>(),
    onTakeAward: data<any>(),
    onOneTakeAward: data<any>(),
  },
);
export default AwardCenter;
declare module '../schema' {
  interface Protocol {
    AwardCenter: typeof AwardCenter;
  }
}
