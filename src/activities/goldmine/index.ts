// The gold mine: some digs a day are free.
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';

const FREE_DIGS = 3;

export function install(): void {
  registerActivity(104, { page: 'goldmine', isHideFrame: true, isPrize: () => (activitymamanager.instance.getGoldMineDB().digNum ?? FREE_DIGS) < FREE_DIGS });
}
