// The gold mine: some digs a day are free.
import { EVENT } from '../../rules/events';
import { FREE_DIGS } from '../../rules/gifts';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';

export function install(): void {
  registerActivity(EVENT.GOLD_MINE, {
    page: 'goldmine',
    isHideFrame: true,
    isPrize: () => (activitymamanager.instance.getGoldMineDB().digNum ?? FREE_DIGS) < FREE_DIGS,
  });
}
