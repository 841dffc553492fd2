// Donations: two pages of the group view, on which items are given for a common goal.
import { countOf } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import { EVENT } from '../../rules/events';
import { canOpen } from '../fair/scorerows';
import { registerActivity } from '../types';
import { type DonationEvent, donationBoxes, festivalOf, giftsOf } from './donationevent';

export function install(): void {
  registerActivity(EVENT.MOVE_IT_ALONG, { page: 'activitytip117', query: ({ id }) => Server.ActivitySpringFestival.query119(id), isPrize: hasBox });
  registerActivity(EVENT.MEND_THE_ROAD, {
    page: 'activitytip118',
    query: ({ id }) => Server.ActivitySpringFestival.query120(id),
    isPrize: (event: DonationEvent) => hasBox(event) || canFillGoal(event),
  });
}

const hasBox = (event: DonationEvent): boolean => donationBoxes(event).some(canOpen);

/** Whether the player owns enough to reach an item's goal. False until he has donated once. */
function canFillGoal(event: DonationEvent): boolean {
  return !!festivalOf(event).role?.contribution && giftsOf(event).some(({ item, given, goal }) => countOf(item) + given >= goal);
}
