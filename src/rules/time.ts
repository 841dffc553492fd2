// Lengths of time in seconds, and the local calendar.

export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export function secondsSinceMidnight(now: number): number {
  const date = new Date(now * 1000);
  return date.getHours() * HOUR + date.getMinutes() * MINUTE + date.getSeconds();
}

/** Seconds until something that is open on these days (1 Monday to 7 Sunday) closes; 0: it is closed. */
export function closesIn(weekdays: readonly number[], now: number): number {
  const sinceMonday = (new Date(now * 1000).getDay() + 6) % 7;
  let days = 0;
  while (days < 7 && weekdays.includes(((sinceMonday + days) % 7) + 1)) days++;
  return days && days * DAY - secondsSinceMidnight(now);
}
