/*
 * Checks the helpers gathered in commontool: first a table of single calls with their results,
 * then the time left until midnight, copying and delays. Texts are mocked to show their id and
 * values, so no result depends on a language or on loaded tables. Dates are built in local time,
 * and the midnight test sets the server's clock by a mock.
 */
import { expect, test, vi } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { Node, scene } from '../engine';
import { clientdb } from './clientdb';
import { commontool } from './commontool';
import { server } from './ports';

const { instance: tool } = commontool;
// texts show as their id and what fills them
vi.spyOn(clientdb.instance, 'getTextByID').mockImplementation((id, ...values) => [id, ...values].join(' '));
/**
 * Seconds since 1970 for a local time. Months count from 0, so at(2024, 4, 9, …) is the 9th of
 * May.
 */
const at = (...parts: [number, number, number, number, number, number]) => new Date(...parts).getTime() / 1000;

// These calls run while the table is being built, before any test starts, so the mock of
// getTextByID must already stand. Amounts are cut, not rounded: 1999999.9 is 199.99 ten-thousands
// and shows 199. 90061 seconds are one day, one hour, one minute and one second, which is why each
// place reads 01.
test.each([
  [tool.format('%d/%d', [3, 5]), '3/5'],
  [tool.format('100%% %05d', [7]), '100% 7'],
  [tool.format('%.1f', [12.345]), '12.345'],
  [tool.format('{0}{1}', [0]), '0{1}'],
  [tool.clearNote('a//b\nhttp://c/*d\ne*/f'), '\n\nhttp://c\nf'],
  [tool.clearNote('a // b /* c\nd /* e */'), 'a\n\nd \n'],
  [tool.intToString(0), '0'],
  [tool.intToString('abc'), 'abc'],
  [tool.intToString(999999), '999999'],
  [tool.intToString(1999999.9), 'tenThousands 199'],
  [tool.intToString(12345, 10000), 'tenThousands 1'],
  [tool.getBattleLevelByID(0), 0],
  [tool.getBattleLevelByID(305), 85],
  [tool.formatclock(75, 1), '75.00'],
  [tool.formatclock(3725, 2), '62:05'],
  [tool.formatclock(3725, 3), '01:02:05'],
  [tool.formatclock(360000, 3), '100:00:00'],
  [tool.formatclock(90061, 4), '01:01:01:01'],
  [tool.formatclock(90061, 5), '01:01:01'],
  [tool.formatclock(3725, 4, 1), 'hoursMinutesSeconds 01 02 05'],
  [tool.formatclock(90061, 5, 1), 'daysHoursMinutes 01 01 01'],
  [tool.formatclock(1, 6), undefined],
  [tool.getOfflineFormatString(40000000), 'offlineYears 1'],
  [tool.getOfflineFormatString(86400 * 8), 'offlineWeeks 1'],
  [tool.getOfflineFormatString(60), 'offlineMinutes 1'],
  [tool.getOfflineFormatString(59), undefined],
  [tool.getIntervalDay(0, 86340), 0],
  [tool.getIntervalDay(0, 86341), 1],
  [tool.awardCenterFormatTime(0, 7300), 'hoursAgo 2'],
  [tool.getActivityTime('20240229120005'), at(2024, 1, 29, 12, 0, 5)],
  [tool.getActivityTime(7), at(1970, 1, 1, 0, 0, 0)],
  [tool.timestampToDate(at(2024, 4, 9, 9, 5, 3)), '2024/05/09/09:05:03'],
  [tool.getCodeFolder('item_1001'), 'item/'],
  [tool.getCodeFolder('h7'), 'pet/'],
  [tool.checkWords('abc', 1), true],
  [tool.checkWords('abc', 0), false],
  [tool.checkWords('a b', 1), false],
  [tool.checkWords('一', 1), false],
  [tool.checkWords('丁', 1), true],
  [tool.filterWords('丁 a!', 1), '丁a'],
  [tool.filterWords('丁é', 1), ''],
])('%# gives %s', (actual, expected) => {
  // undefined is an expected result too: clock layout 6 and an offline time under 60 seconds give
  // no text.
  expect(actual).toBe(expected);
});

test('what is left until midnight', () => {
  const now = vi.spyOn(server, 'getNowServerTime');
  // At 10:00, 24 − 10 = 14 hours are left. One second before midnight, 'sec' gives the plain
  // number 1 instead of a clock text.
  now.mockReturnValue(at(2024, 0, 1, 10, 0, 0));
  expect(tool.getTimeTo24()).toBe('14:00:00');
  now.mockReturnValue(at(2024, 0, 1, 23, 59, 59));
  expect([tool.getTimeTo24(), tool.getTimeTo24('sec')]).toEqual(['00:00:01', 1]);
});

test('a copy shares no list and no plain record', () => {
  const hero = { skills: [{ id: 1 }], made: new Date(0) };
  const copy = tool.clone(hero);
  copy.skills[0]!.id = 2;
  expect(hero.skills[0]!.id).toBe(1);
  // A Date is neither a list nor a plain record, so the copy holds the very same object.
  expect(copy.made).toBe(hero.made);
});

test('a delay ends with its scene', () => {
  const engine = engineOn({});
  const called: string[] = [];
  tool.delayTime(1, () => called.push('old'));
  // Replacing the scene before the first delay is due must cancel it. The engine then runs long
  // enough for both, so 'old' would be in the list had it survived.
  scene.run(new Node('next'));
  tool.delayTime(1, () => called.push('new'));
  engine.run(2);
  expect(called).toEqual(['new']);
});
