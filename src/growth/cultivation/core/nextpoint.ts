import { text } from '../../../foundation/clientdb';
import { formatclock } from '../../../foundation/timewords';
import { dantianmanager } from './dantianmanager';

/** The text of the time until the next point, or that all have come. */
export function nextPointText(): string {
  const { hasAllPoints, backpack } = dantianmanager.instance;
  return hasAllPoints ? text('allCorePointsReceived') : formatclock(backpack.overTime, 3);
}
