// The grid draw: tiles are drawn, full lines pay, and so do numbers of lines.
import { countOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { EVENT } from '../../rules/events';
import { coveredTiles } from '../../rules/fair';
import { activityLayout, registerActivity } from '../types';
import { boxRewards, costOf, type GridEvent, isDue, lineRewards } from './gridevent';

export function install(): void {
  registerActivity(EVENT.WIPE_THE_PANE, { open: record => tipsmanager.instance.showTip(activityLayout('activitytip121'), record), isPrize: canDrawOrClaim });
}

/**
 * Decides whether the event has something for the player to do: a draw that he can pay for or a
 * reward that he has not claimed.
 */
function canDrawOrClaim(event: GridEvent): boolean {
  const item = event.extraSetting('cost_item_id');
  // Without a cost item the answer is no, even if a reward is due.
  if (!item) return false;
  // Before the server has sent progress the pane counts as not clear, matching the covered grid
  // shown until then.
  const isClear = event.hasProgress && !coveredTiles(event.progress).length;
  return (!isClear && countOf(item) >= costOf(event, 'cost_item_num_once')) || [...lineRewards(event), ...boxRewards(event)].some(isDue);
}
