// Days and weeks by the server's local calendar, in seconds.
import { calendarAt, midnight } from '../../src/rules/time';

/** A span of time from its start up to, not including, its end. */
export interface Span {
  start: number;
  end: number;
}

/**
 * After a clock that was ahead has been put right: a time at which something began or was last done, and which lies later than `latest`, counts as that.
 * Times at which something ends stay.
 */
export function notAfter<K extends PropertyKey>(latest: number, record: { [key in K]?: number }, ...times: K[]): void {
  for (const time of times) if ((record[time] ?? 0) > latest) record[time] = latest;
}

export const dayAt = (now: number): Span => ({ start: midnight(now, 0), end: midnight(now, 1) });

/** The week that `now` lies in, from Monday. */
export function weekAt(now: number): Span {
  const sinceMonday = calendarAt(now).weekday - 1;
  return { start: midnight(now, -sinceMonday), end: midnight(now, 7 - sinceMonday) };
}
