import { data, int, module } from '../schema';

const Mystery = module(
  54,
  {
    query: [],
    reward: [int('eventID')],
    skip: [],
  },
  {
    onSetMysteryDB: data<any>(),
    onUpdateMysteryDB: data<any>(),
    onQuery: data<any>(),
    onReward: data<any>(),
    onSkip: data<any>(),
  },
);
export default Mystery;
declare module '../schema' {
  interface Protocol {
    Mystery: typeof Mystery;
  }
}
