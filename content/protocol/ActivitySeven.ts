import { data, int, module } from '../schema';

const ActivitySeven = module(
  11,
  {
    progressAward: [int('actID'), int('progressID')],
    takeAward: [int('actID'), int('sevenID'), int('choose')],
    buyHalf: [int('actID'), int('sevenID')],
  },
  {
    onSetSevenDB: data<any>(),
    onUpdateSevenDB: data<any>(),
    onQuerySevenDB: data<any>(),
    onTakeAward: data<any>(),
    onBuyHalf: data<any>(),
    onProgressAward: data<any>(),
  },
);
export default ActivitySeven;
declare module '../schema' {
  interface Protocol {
    ActivitySeven: typeof ActivitySeven;
  }
}
