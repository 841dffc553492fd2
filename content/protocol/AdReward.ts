/*
 * Declares protocol module 15: rewards for using an advert and for the number of uses. Uses come
 * as arrays, in updates too, so entries have to be matched by id. The reply to a use names its
 * adId.
 */
import type { Dropped } from '../records';
import { data, int, module, string } from '../schema';

/** times: uses today; cd: server seconds of the last use. */
export interface AdUse {
  id: number;
  times: number;
  cd: number;
}
export interface AdProgress {
  list: number[];
  adTimes: number;
}

const AdReward = module(
  15,
  {
    useAdRewardById: [int('adId'), string('param')],
    getAdTimesReward: [int('id')],
  },
  {
    onSetAdRewardDB: data<AdUse[]>(),
    onUpdateAdRewardDB: data<AdUse[]>(),
    onUseAdRewardById: data<Dropped & { adId: number }>(),
    onSetAdTimesRewardDB: data<AdProgress>(),
    onUpdateAdTimesRewardDB: data<AdProgress>(),
    onGetAdTimesReward: data<Dropped>(),
  },
);
export default AdReward;
declare module '../schema' {
  interface Protocol {
    AdReward: typeof AdReward;
  }
}
