/*
 * Takes the server's answers for both donations and passes them to the views. The handlers made by
 * keep store the record, emit their events with it and then show a reward if one came. The ranking
 * answer is passed on without being stored.
 */
import type { FestivalState } from '../../../content/protocol/ActivitySpringFestival';
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { type EventName, emit } from '../../foundation/eventmanager';
import { delayTime } from '../../foundation/nodes';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { keepFestival } from './donationevent';

/** Seconds for which the donated items fly before the reward shows. */
const FLIGHT = 1;

const keep =
  (events: readonly EventName[], rewardAfter = 0) =>
  ({ data }: { data: FestivalState }): void => {
    // Must come before the events, so that a listener which reads the festival record finds the
    // new one.
    keepFestival(data);
    for (const event of events) emit(event, data);
    // An absent or empty drop shows no tip.
    if (data.drop?.length) delayTime(rewardAfter, () => tipsmanager.instance.showGetRewardTip(data.drop));
  };

/** The answers of both donations; each brings the whole record. */
export class ActivitySpringFestival extends handler implements Handles<'ActivitySpringFestival'> {
  onQuery119 = keep([NET_EVT.ACTIVITY_NEWYEAR_QUERY_119]);
  onQuery120 = keep([NET_EVT.ACTIVITY_NEWYEAR_QUERY_120]);
  /**
   * Only the donation answers hold back the reward; the others use a delay of 0.
   */
  onDonate119 = keep([NET_EVT.ACTIVITY_NEWYEAR_UPDATE_119, NET_EVT.ACTIVITY_NEWYEAR_USEITEM_119], FLIGHT);
  onDonate120 = keep([NET_EVT.ACTIVITY_NEWYEAR_UPDATE_120, NET_EVT.ACTIVITY_NEWYEAR_USEITEM_120, UI_EVT.ACTIVITY_UPDATE_VIEW], FLIGHT);
  onTakeRward119 = keep([NET_EVT.ACTIVITY_NEWYEAR_QUERY_119]);
  onTakeRward120 = keep([NET_EVT.ACTIVITY_NEWYEAR_REWARD_120]);

  onGetRank({ data }: Reply<'ActivitySpringFestival', 'onGetRank'>): void {
    emit(NET_EVT.ACTIVITY_NEWYEAR_GETRANK, data);
  }
}
