import { data, int, module } from '../schema';

const ActivitySpringFestival = module(
  12,
  {
    query119: [int('activityId')],
    query120: [int('activityId')],
    donate119: [int('activityId'), int('itemId'), int('count')],
    donate120: [int('activityId'), int('itemId'), int('count')],
    takeRward119: [int('activityId'), int('number1')],
    takeRward120: [int('activityId'), int('number1')],
    getRank: [int('activityId')],
  },
  {
    onQuery119: data<any>(),
    onQuery120: data<any>(),
    onDonate119: data<any>(),
    onDonate120: data<any>(),
    onTakeRward119: data<any>(),
    onTakeRward120: data<any>(),
    onGetRank: data<any>(),
  },
);
export default ActivitySpringFestival;
declare module '../schema' {
  interface Protocol {
    ActivitySpringFestival: typeof ActivitySpringFestival;
  }
}
