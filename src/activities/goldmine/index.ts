// The gold mine: some digs a day are free.
import { FREE_DIGS } from '../../rules/gifts';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';

export function install(): void {
  registerActivity(104, { page: 'goldmine', isHideFrame: true, isPrize: () => (activitymamanager.instance.getGoldMineDB().digNum ?? FREE_DIGS) < FREE_DIGS });
}
