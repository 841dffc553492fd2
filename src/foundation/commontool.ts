// The toolbox: all small helpers under the one name by which they are known outside. The game's own code imports them from the files that have them.
import { daysBetween, HOUR, isSameDay, secondsSinceMidnight } from '../rules/time';
import * as amounts from './amounts';
import * as clipboard from './clipboard';
import * as dice from './dice';
import * as formats from './formats';
import * as missions from './missions';
import * as nodes from './nodes';
import { server } from './ports';
import * as timewords from './timewords';
import { CodeFolderTab, getCodeFolder } from './uihelper';
import * as wordfilter from './wordfilter';

/** A function bound to its receiver. */
export const handler =
  <A extends unknown[], R>(target: object, fn: (...args: A) => R) =>
  (...args: A): R =>
    fn.apply(target, args);

export class commontool {
  static readonly instance = {
    ...amounts,
    ...clipboard,
    ...dice,
    ...formats,
    ...missions,
    ...nodes,
    ...timewords,
    ...wordfilter,
    CodeFolderTab,
    getCodeFolder,
    trim: (value: string): string => value.trim(),
    PrefixInteger: (value: number, width: number): string => String(value).padStart(width, '0'),
    isSameDay,
    getIntervalDay: daysBetween,
    isInTodayTimeSlot(time: number, fromHour: number, toHour: number): boolean {
      const hour = Math.floor(secondsSinceMidnight(time) / HOUR);
      return !isSameDay(time, server.getNowServerTime()) || (hour >= fromHour && hour <= toHour);
    },
    // these three read a time written as yyyyMMddHHmmss: as milliseconds, as its parts, as seconds
    getStampTime: (value: number | string): number => formats.activitySeconds(value) * 1000,
    getActivityTurnTime: formats.activityTime,
    getActivityTime: formats.activitySeconds,
  };
}
