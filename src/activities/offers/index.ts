// Offers: packs that stand for some hours. They have an icon only meanwhile.
import { tipsmanager } from '../../foundation/tipsmanager';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';

export function install(): void {
  registerActivity(23, {
    open: () => tipsmanager.instance.showLimitGift(),
    isListed: () => activitymamanager.instance.getLimitedDB().length > 0,
  });
  registerActivity(34, {
    open: record => tipsmanager.instance.showLimitGiftOneTip(record),
    isListed: () => activitymamanager.instance.getLimitedOnceDB().length > 0,
  });
}
