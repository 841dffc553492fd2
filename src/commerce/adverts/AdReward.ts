/*
 * Receives the server's replies about adverts and passes them on. Records go into adrewardmanager,
 * where the screens read them; claims show what was won and emit an event.
 */
import type { Handles, Reply } from '../../../content/schema';
import { GAME_AD_DEF } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { adrewardmanager } from './adrewardmanager';

/** What the server says of adverts. Its records always come whole. */
export class AdReward extends handler implements Handles<'AdReward'> {
  onSetAdRewardDB({ data }: Reply<'AdReward', 'onSetAdRewardDB'>): void {
    adrewardmanager.instance.setAdRewardData(data);
  }
  onUpdateAdRewardDB(reply: Reply<'AdReward', 'onUpdateAdRewardDB'>): void {
    // An update replaces the stored records just as the first reply does; nothing is merged.
    this.onSetAdRewardDB(reply);
  }
  onSetAdTimesRewardDB({ data }: Reply<'AdReward', 'onSetAdTimesRewardDB'>): void {
    adrewardmanager.instance.setAdTimesRewardDB(data);
  }
  onUpdateAdTimesRewardDB(reply: Reply<'AdReward', 'onUpdateAdTimesRewardDB'>): void {
    this.onSetAdTimesRewardDB(reply);
  }

  onUseAdRewardById({ data }: Reply<'AdReward', 'onUseAdRewardById'>): void {
    if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
    // Advert ids count from 1 and the array from 0: adId 2 reads AD_TYPE[1], which is AD_REWARD.
    // An id beyond the array gives undefined, and then nothing is emitted.
    const event = adrewardmanager.instance.AD_TYPE[data.adId - 1];
    if (event) emit(event);
  }
  onGetAdTimesReward({ data }: Reply<'AdReward', 'onGetAdTimesReward'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(GAME_AD_DEF.AD_GET_PROCESS_REWARD);
  }
}
