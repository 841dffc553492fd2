// The pop-ups of offers. A build that is being reviewed shows none.
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import { text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { sdk } from '../../foundation/ports';
import { type Openers, openers } from '../../foundation/tipsmanager';
import { EVENT } from '../../rules/events';
import { activitymamanager } from '../activitymamanager';
import { activityLayout } from '../types';

/**
 * Either sign is enough: the sdk's audit flag or IS_IOS_CHECK.
 */
const isInReview = (): boolean => sdk.getIsAudit() || !!D.IS_IOS_CHECK;

const tips = openers({
  showLimitGift(): void {
    const store = activitymamanager.instance;
    // Without a config for the event nothing happens, not even a message. The message below is for
    // an event that runs but has no gift left.
    if (isInReview() || !store.getActivityConfigByTp(EVENT.THE_PEDLAR)) return;
    if (store.getLimitedDB().length) this.showTip(activityLayout('limitgift'));
    else this.flyMsg(text('noPackOnOffer'));
  },
  // A caller that already holds the record passes it in; otherwise it is looked up by type. Unlike
  // showLimitGift, this stays silent when there is nothing to buy.
  showLimitGiftOneTip(given?: ActivityControl): void {
    const store = activitymamanager.instance;
    const record = given ?? store.getActivityConfigByTp(EVENT.ONE_OFF);
    if (!isInReview() && record && store.getLimitedOnceDB().length) this.showTip(activityLayout('activitytip34'), record);
  },
});
/**
 * Adds the methods to the type of tipsmanager, so that callers can write
 * tipsmanager.instance.showLimitGift(). It has no effect at run time.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
