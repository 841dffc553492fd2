// The holiday draw. Its tasks, shop and ranks are events too, and have no icon: they open from its pop-up.
import { countOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { EVENT } from '../../rules/events';
import { TALLIES_A_DRAW } from '../../rules/fair';
import type { activitydata } from '../activitydata';
import { registerActivity } from '../types';
import { hasTaskReward, isDrawing } from './holidayevent';

export function install(): void {
  registerActivity(EVENT.LONG_TABLE, { open: record => tipsmanager.instance.showGuoQingTips(record), isPrize: canDrawOrClaim });
  registerActivity(EVENT.KITCHEN_DUTY, { open: record => tipsmanager.instance.showGuoQingTaskTips(record) });
}

function canDrawOrClaim(event: activitydata): boolean {
  return isDrawing(event) && (countOf(event.extraSetting('cost_item_id')) >= TALLIES_A_DRAW || hasTaskReward(event));
}
