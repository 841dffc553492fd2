/*
 * Checks the calendar in several zones, on days when the clocks change, and without a usable zone.
 * The zone is one variable of the module, so each test sets it before it asks for dates.
 */
import { afterEach, describe, expect, test } from 'vitest';
import { weekdayOf, windowAt } from './challenges';
import { calendarAt, closesIn, midnight, momentOf, reckonIn, secondsSinceMidnight } from './time';

afterEach(() => reckonIn());
/** Monday, 5 January 2026, 23:30 UTC. */
const NIGHT = Date.UTC(2026, 0, 5, 23, 30) / 1000;

test.each([
  ['UTC', 1, 23.5],
  ['Asia/Shanghai', 2, 7.5],
  ['America/New_York', 1, 18.5],
  ['Asia/Kolkata', 2, 5],
])('in %s it is weekday %i at %f hours', (zone, weekday, hours) => {
  reckonIn(zone);
  expect([weekdayOf(NIGHT), secondsSinceMidnight(NIGHT) / 3600, closesIn([weekday], NIGHT) / 3600]).toEqual([weekday, hours, 24 - hours]);
  // 4 January is a Sunday, so 4 + weekday is the date. Date.UTC drops the fraction of the hours,
  // which is passed as minutes instead.
  expect(momentOf(2026, 1, 4 + weekday, hours, (hours % 1) * 60)).toBe(NIGHT);
  // The window is that of the current date even when it is over: in UTC it ended 11 hours before
  // NIGHT.
  expect(windowAt('00:00:00-12:30:00', NIGHT)).toEqual({ start: NIGHT - hours * 3600, end: NIGHT + (12.5 - hours) * 3600 });
});

test.each([
  ['Europe/Berlin', 2026, 3, 29, 23],
  ['Europe/Berlin', 2026, 10, 25, 25],
  ['America/Santiago', 2026, 9, 6, 23], // it has no midnight: the clocks go from Saturday's end to one
  ['Africa/Cairo', 2026, 4, 24, 23],
])('in %s, %i-%i-%i has its own length (%i hours), and what closes that night counts it', (zone, year, month, day, hours) => {
  reckonIn(zone);
  const [begins, ends] = [momentOf(year, month, day), momentOf(year, month, day + 1)];
  // Where midnight is skipped, begins is one o'clock, so the 0 is expected of ends.
  expect([(ends - begins) / 3600, calendarAt(begins).day, calendarAt(begins - 1).day, secondsSinceMidnight(ends)]).toEqual([hours, day, day - 1, 0]);
  const { weekday } = calendarAt(begins);
  // A second before begins is still the previous day, so ends is 2 midnights on.
  expect([closesIn([weekday], begins), midnight(ends - 1, 1), midnight(begins - 1, 2)]).toEqual([hours * 3600, ends, ends]);
});

describe.each([undefined, 'Moon/Tranquility', 7])('with %s for a zone', name => {
  test("days are the machine's own", () => {
    // A valid zone comes first, to show that an unusable name clears it.
    reckonIn('Asia/Tokyo');
    reckonIn(name);
    const day = new Date(2026, 6, 4, 15, 30);
    expect([momentOf(2026, 7, 4, 15, 30), weekdayOf(day.getTime() / 1000)]).toEqual([day.getTime() / 1000, 6]);
  });
});
