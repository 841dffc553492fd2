// The two usual ways in which a handler of events answers a reply: onTakeAward = reward(NET_EVT.…).
import type { Dropped } from '../../content/records';
import { type EventName, emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';

/** A reply handler that only emits these events, with the reply's data. */
export const notice =
  (...events: EventName[]) =>
  ({ data }: { data: unknown }): void => {
    for (const event of events) emit(event, data);
  };

/** A reply handler that shows the claimed reward, then emits these events. */
export const reward =
  (...events: EventName[]) =>
  (reply: { data: Dropped }): void => {
    tipsmanager.instance.showGetRewardTip(reply.data.dropData);
    notice(...events)(reply);
  };
