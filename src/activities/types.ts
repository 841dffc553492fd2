// The registry of event types. Each type's folder registers it; the top bar, the lists and the groups look it up here.
import type { ActivityControl } from '../../content/protocol/ActivityConfig';
import type { EventType } from '../rules/events';
import type { activitydata } from './activitydata';

export interface ActivityType<E = activitydata> {
  /** Opens the event on a screen of its own. */
  open?(record: ActivityControl): void;
  /** The event's page in a group: the name of the class, and of its layout in prefab/activity. */
  page?: string;
  /** The page does without the group's frame, or without its picture. */
  isHideFrame?: boolean;
  isHideTop?: boolean;
  /** Whether the event has a red point. */
  isPrize?(event: E): boolean;
  /** Asks for the event's record, where the red point needs it and it comes only on request. Called whenever the server has sent its events. */
  query?(event: E): void;
  /** Whether the event gets into the top bar and the lists at all; asked when the server has sent its events. */
  isListed?(): boolean;
  /** Whether the event's icon shows now; asked whenever the icons are drawn. */
  isShown?(event: E): boolean;
  /** The text of the clock below the event's icon, see ActivityIcon. */
  timeLeft?(): string;
}

const types = new Map<number, ActivityType>(); // lasts: features register here

/** In a feature's install(): registerActivity(EVENT.DROP_BY, { page: 'activity2', isPrize }). A later call for the same type adds to it. */
export function registerActivity<E = activitydata>(tps: EventType | readonly EventType[], type: ActivityType<E>): void {
  for (const tp of [tps].flat()) types.set(tp, { ...types.get(tp), ...(type as ActivityType) });
}

export const activityType = (tp: EventType): ActivityType => types.get(Number(tp)) ?? {};

/** The path of an event's page or pop-up. */
export const activityLayout = (name: string): string => `prefab/activity/${name}`;
