// Offers: packs that are on sale for some hours, and have an icon only during those.
import { server } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { registerIdlePart } from '../../main/idle/entries';
import { EVENT } from '../../rules/events';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';
import { clockWords, onceGifts } from './standing';

/**
 * Puts the button on the idle screen and registers both events. Each isListed reads the store when
 * asked, so an event drops out once its gifts are gone.
 */
export function install(): void {
  registerIdlePart('front', 'prefab/activity/limitgiftentry');
  registerActivity(EVENT.THE_PEDLAR, {
    open: () => tipsmanager.instance.showLimitGift(),
    isListed: () => activitymamanager.instance.getLimitedDB().length > 0,
  });
  registerActivity(EVENT.ONE_OFF, {
    open: record => tipsmanager.instance.showLimitGiftOneTip(record),
    isListed: () => activitymamanager.instance.getLimitedOnceDB().length > 0,
    // Gives the time of the first gift in the order of number_1. onceGifts leaves out gifts whose
    // time is up, so it may be empty, and then the words are, too.
    timeLeft() {
      const [first] = onceGifts();
      return first ? clockWords(first.ends - server.getNowServerTime()) : '';
    },
  });
}
