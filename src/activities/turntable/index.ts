// The turntable: sixteen slots, and a box when all are won.
import { tipsmanager } from '../../foundation/tipsmanager';
import { EVENT } from '../../rules/events';
import { TURN_SLOTS } from '../../rules/fair';
import type { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';

/**
 * Ties the pop-up and the red point to the one event type.
 */
export function install(): void {
  registerActivity(EVENT.TURNING_LAMP, { open: record => tipsmanager.instance.showTurnRewardTip(record), isPrize: canTurnOrOpen });
}

/**
 * With all sixteen won, only a lastAward of 0 counts; before that, one spin left is enough.
 * Missing fields mean no wins and no spins, hence no red point.
 */
function canTurnOrOpen({ id }: activitydata): boolean {
  const { award = [], num = 0, lastAward } = activitymamanager.instance.getTurnDB(id);
  return award.length >= TURN_SLOTS ? lastAward === 0 : num > 0;
}
