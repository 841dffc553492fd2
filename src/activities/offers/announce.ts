// Offers that open by themselves: a timed gift whenever a new one has come, the one-time gift once. Never during a lesson.
import { guide, offers } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { activitymamanager } from '../activitymamanager';

const mayOpen = (count: number): boolean => count > 0 && offers.mayOpen() && guide.isFinished();

/** Each opens its offers if there is a new one. The player is told at home; a screen that he has just opened may call them, too. */
export const offerNews = {
  openTimed(): void {
    const store = activitymamanager.instance;
    if (!mayOpen(store.limitedTip) || !store.getLimitedDB().length) return;
    // at once, as several screens may ask before the pop-up has loaded
    store.limitedTip = 0;
    tipsmanager.instance.showLimitGift();
  },
  openOnce(): void {
    const store = activitymamanager.instance;
    if (!mayOpen(store.limitedOneTip) || !store.getLimitedOnceDB().length) return;
    store.limitedOneTip = 0;
    tipsmanager.instance.showLimitGiftOneTip();
  },
};
