// Donations: two pages of the group view, on which items are given for a common goal.
import type { FestivalState } from '../../../content/protocol/ActivitySpringFestival';
import type { ById } from '../../../content/records';
import { countOf } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import type { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';

/** The column rewardType of a box. */
const BOX = 1;

export function install(): void {
  registerActivity(119, { page: 'activitytip117', isPrize: hasBox });
  registerActivity(120, { page: 'activitytip118', isPrize: (event: Donation) => hasBox(event) || canFillGoal(event) });
}

type Donation = activitydata<object, object, Record<'number_1' | 'rewardType' | 'point', number>>;

/** What the player has done there, once he has given anything. */
function donorIn({ id }: Donation): FestivalState['role'] {
  const store = activitymamanager.instance;
  const state = store.getValue<ById<FestivalState>>('Festival')?.[id];
  if (!state) store.askOnce(id, () => Server.ActivitySpringFestival.query119(id));
  return state?.role?.contribution ? state.role : undefined;
}

function hasBox(event: Donation): boolean {
  const donor = donorIn(event);
  return !!donor && event.extra.some(row => row.rewardType === BOX && row.number_1 > Number(donor.awarded ?? 0) && row.point <= donor.contribution);
}

function canFillGoal(event: Donation): boolean {
  const given = donorIn(event)?.subProgress ?? {};
  return [1, 2, 3, 4].some(n => {
    const item = event.setting(`cost_item${n}`);
    return item in given && countOf(item) + given[item] >= event.setting(`reward_speed${n}`);
  });
}
