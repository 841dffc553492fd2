// Lengths of time in seconds, and the calendar by which days are reckoned.

export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Shows the time in the zone whose days count; without one, they are this machine's. */
let zone: Intl.DateTimeFormat | undefined;
const SHOWN = { year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric', second: 'numeric', hourCycle: 'h23' } as const;

/** From now on days are those of this time zone: the client takes the server's. Without a name that this machine knows, they are its own. */
export function reckonIn(name?: unknown): void {
  try {
    zone = typeof name === 'string' && name ? new Intl.DateTimeFormat('en-US', { ...SHOWN, timeZone: name }) : undefined;
  } catch {
    zone = undefined;
  }
}

/** Seconds by which the calendar is ahead of UTC at a moment. */
function aheadAt(now: number): number {
  const date = new Date(now * 1000);
  if (!zone) return -date.getTimezoneOffset() * MINUTE;
  const [month, day, year, hour, minute, second] = zone.format(date).match(/\d+/g)!.map(Number);
  return Date.UTC(year, month - 1, day, hour, minute, second) / 1000 - Math.floor(now);
}

/** Where a moment stands in the calendar; month counts from 1, weekday from 1 Monday to 7 Sunday. */
export function calendarAt(now: number) {
  const date = new Date((now + aheadAt(now)) * 1000);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate(), weekday: date.getUTCDay() || 7 };
}

/** The moment of a date and time of the calendar, in seconds; month counts from 1. What the clocks skip lies as much later, what they show twice is the first. */
export function momentOf(year: number, month: number, day: number, hour = 0, minute = 0, second = 0): number {
  const shown = Date.UTC(year, month - 1, day, hour, minute, second) / 1000;
  const before = aheadAt(shown - DAY);
  const after = aheadAt(shown + DAY);
  return aheadAt(shown - before) !== before && aheadAt(shown - after) === after ? shown - after : shown - before;
}

/** The midnight `days` days after the last one. By the calendar, since a day on which the clocks change hasn't 24 hours. */
export function midnight(now: number, days = 0): number {
  const { year, month, day } = calendarAt(now);
  return momentOf(year, month, day + days);
}

/** The time of day on the clock, in seconds. */
export function secondsSinceMidnight(now: number): number {
  return (Math.floor(now) + aheadAt(now) + DAY) % DAY;
}

export function isSameDay(a: number, b: number): boolean {
  const [from, to] = [calendarAt(a), calendarAt(b)];
  return from.year === to.year && from.month === to.month && from.day === to.day;
}

/** Whole days between two moments; the last minute of a day is given. 0 when one is missing. */
export const daysBetween = (a?: number, b?: number): number => (a != null && b != null ? Math.floor((Math.abs(a - b) + 59) / DAY) : 0);

/** Seconds until something that is open on these days (1 Monday to 7 Sunday) closes; 0: it is closed. */
export function closesIn(weekdays: readonly number[], now: number): number {
  const { weekday } = calendarAt(now);
  let days = 0;
  while (days < 7 && weekdays.includes(((weekday - 1 + days) % 7) + 1)) days++;
  return days && midnight(now, days) - Math.floor(now);
}
