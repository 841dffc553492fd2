// What each type of event says of itself. Its folder registers it; the top bar, the lists and the groups ask here.
import type { ActivityControl } from '../../content/protocol/ActivityConfig';
import type { activitydata } from './activitydata';

export interface activitytype<E = activitydata> {
  /** Opens it on a screen of its own. */
  open?(record: ActivityControl): void;
  /** Its page in a group: the name of the class, and of its layout in prefab/activity. */
  page?: string;
  /** The page does without the group's frame, or without its picture. */
  isHideFrame?: boolean;
  isHideTop?: boolean;
  /** Something waits there: the red point. */
  isPrize?(event: E): boolean;
  /** Whether it gets into the top bar and the lists at all; asked when the server has sent its events. */
  isListed?(): boolean;
  /** Whether it shows there now; asked whenever the icons are put up. */
  isShown?(event: E): boolean;
  /** The clock below its icon, see activityicon. */
  timeLeft?(): string;
}

const types = new Map<number, activitytype>();

/** In a feature's install(): registerActivity(2, { page: 'activity2', isPrize }). A later call for the same type adds to it. */
export function registerActivity<E = activitydata>(tps: number | readonly number[], type: activitytype<E>): void {
  for (const tp of [tps].flat()) types.set(tp, { ...types.get(tp), ...(type as activitytype) });
}

export const activityType = (tp: number): activitytype => types.get(Number(tp)) ?? {};

/** The path of an event's page or pop-up. */
export const activityLayout = (name: string): string => `prefab/activity/${name}`;
