import { afterEach, describe, expect, test } from 'vitest';
import { weekdayOf, windowAt } from './challenges';
import { calendarAt, closesIn, momentOf, reckonIn, secondsSinceMidnight } from './time';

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
  expect(momentOf(2026, 1, 4 + weekday, hours, (hours % 1) * 60)).toBe(NIGHT);
  expect(windowAt('00:00:00-12:30:00', NIGHT)).toEqual({ start: NIGHT - hours * 3600, end: NIGHT + (12.5 - hours) * 3600 });
});

test('a day on which the clocks change begins at its own midnight', () => {
  reckonIn('Europe/Berlin');
  const [before, after] = [momentOf(2026, 3, 29), momentOf(2026, 3, 30)];
  expect([after - before, secondsSinceMidnight(after), calendarAt(after)]).toEqual([23 * 3600, 0, { year: 2026, month: 3, day: 30, weekday: 1 }]);
});

describe.each([undefined, 'Moon/Tranquility', 7])('with %s for a zone', name => {
  test("days are the machine's own", () => {
    reckonIn('Asia/Tokyo');
    reckonIn(name);
    const day = new Date(2026, 6, 4, 15, 30);
    expect([momentOf(2026, 7, 4, 15, 30), weekdayOf(day.getTime() / 1000)]).toEqual([day.getTime() / 1000, 6]);
  });
});
