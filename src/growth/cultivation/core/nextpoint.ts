import { text } from '../../../foundation/clientdb';
import { commontool } from '../../../foundation/commontool';
import { dantianmanager } from './dantianmanager';

const ALL_HERE = 402215;

/** The text of the time until the next point, or that all have come. */
export function nextPointText(): string {
  const { hasAllPoints, backpack } = dantianmanager.instance;
  return hasAllPoints ? text(ALL_HERE) : commontool.instance.formatclock(backpack.overTime, 3);
}
