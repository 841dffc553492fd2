import { text } from '../../../foundation/clientdb';
import { commontool } from '../../../foundation/commontool';
import { dantianmanager } from './dantianmanager';

/** The text of the time until the next point, or that all have come. */
export function nextPointText(): string {
  const { hasAllPoints, backpack } = dantianmanager.instance;
  return hasAllPoints ? text('allCorePointsReceived') : commontool.instance.formatclock(backpack.overTime, 3);
}
