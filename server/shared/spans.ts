// Days and weeks by the server's local calendar, in seconds.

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

/** The midnight `days` days after the last one. By the calendar, since a day on which the clocks change hasn't 24 hours. */
function midnight(now: number, days: number): number {
  const date = new Date(now * 1000);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days).getTime() / 1000;
}

export const dayAt = (now: number): Span => ({ start: midnight(now, 0), end: midnight(now, 1) });

/** The week that `now` lies in, from Monday. */
export function weekAt(now: number): Span {
  const sinceMonday = (new Date(now * 1000).getDay() + 6) % 7;
  return { start: midnight(now, -sinceMonday), end: midnight(now, 7 - sinceMonday) };
}
