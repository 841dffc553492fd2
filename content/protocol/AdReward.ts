import { data, int, json, module } from '../schema';

const AdReward = module(
  15,
  {
    useAdRewardById: [int('adId'), json<any>('param')],
    getAdTimesReward: [int('id')],
  },
  {
    onSetAdRewardDB: data<any>(),
    onUpdateAdRewardDB: data<any>(),
    onUseAdRewardById: data<any>(),
    onSetAdTimesRewardDB: data<any>(),
    onUpdateAdTimesRewardDB: data<any>(),
    onGetAdTimesReward: data<any>(),
  },
);
export default AdReward;
declare module '../schema' {
  interface Protocol {
    AdReward: typeof AdReward;
  }
}
