// Offers that open by themselves: a timed gift whenever a new one has come, the one-time gift once. Never during a lesson.

import { guide } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { news } from '../../main/ports';
import { activitymamanager } from '../activitymamanager';

const mayOpen = (count: number): boolean => count > 0 && !offerNews.isOff && guide.isFinished();

export const offerNews = {
  /** Set by scripts that play the game, so that no offer opens by itself. */
  isOff: false,
  /** Opens the timed gifts if there is a new one. A screen calls this when it has time for a pop-up. */
  tellTimed(): void {
    const store = activitymamanager.instance;
    news.tell(() => {
      if (!mayOpen(store.limitedTip) || !store.getLimitedDB().length) return;
      // at once, as several screens may ask before the pop-up has loaded
      store.limitedTip = 0;
      tipsmanager.instance.showLimitGift();
    });
  },
  tellOnce(): void {
    const store = activitymamanager.instance;
    news.tell(() => {
      if (!mayOpen(store.limitedOneTip) || !store.getLimitedOnceDB().length) return;
      store.limitedOneTip = 0;
      tipsmanager.instance.showLimitGiftOneTip();
    });
  },
};
