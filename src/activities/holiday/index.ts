// The holiday draw. Its tasks, shop and ranks are events too, and open only from its pop-up.
import type { TaskState } from '../../../content/protocol/ActivityAchieve';
import type { ById } from '../../../content/records';
import { countOf } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { activitydata } from '../activitydata';
import { STATE } from '../tasks/taskbook';
import { registerActivity } from '../types';

const DRAW_COST = 10;

export function install(): void {
  registerActivity(43, { open: record => tipsmanager.instance.showGuoQingTips(record), isPrize: canDrawOrClaim });
}

function canDrawOrClaim(event: activitydata): boolean {
  const { cases, progress } = new activitydata<ById<TaskState>, { number_1: number; unlockTime: number }>(event.extraSetting('missionID'));
  const item = event.extraSetting('cost_item_id');
  return (!!item && countOf(item) >= DRAW_COST) || cases.some(row => server.getNowServerTime() >= row.unlockTime && progress[row.number_1]?.s === STATE.READY);
}
