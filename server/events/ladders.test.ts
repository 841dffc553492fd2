/*
 * Checks the claim of a login day from the request to the reply, once where it succeeds and then
 * for five ways to be refused. Both tests use the DROP_BY event and compare the answers as a list,
 * since their order and number matter.
 */
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { FAIR_TICKET } from '../../content/events/rows';
import { visit } from '../../tests/support/testclient';
import { countOf } from '../shared/holdings';

const { DROP_BY } = EVENT_ID;

test('a login day is paid once, and the record goes out before the reply', async () => {
  const { ask } = await visit('mid');
  const answers = ask('ActivityDaily', 'takeLoginGift', DROP_BY, 3);
  const dropData = [
    { objectID: FAIR_TICKET, objectCount: 2 },
    { objectID: 43501, objectCount: 3 },
  ];
  expect(answers.at(-1)).toEqual(['ActivityDaily.onTakeLoginGift', { dropData }]);
  // The mid account had claimed day 1, so the record lists 1 and 3: the new claim is added and day
  // 2 stays open.
  expect(answers.find(([name]) => name === 'ActivityDaily.onUpdateDailyDB')?.[1]).toMatchObject({ activityDB: { [DROP_BY]: { day: 3, take: [1, 3] } } });
});

test.each([
  ['one that was claimed', 'mid', DROP_BY, 1, 'activity_login_gift_dup'],
  ['one that is still to come', 'mid', DROP_BY, 4, 'activity_login_gift_day'],
  ['one that there is not', 'mid', DROP_BY, 0, 'activity_login_gift_day'],
  ['one without an event', 'mid', 0, 2, 'activity_close'],
  ['one below the level of the event', 'new', DROP_BY, 1, 'activity_close'],
])('a login day is refused: %s', async (_what, account, id, day, code) => {
  const { p, ask } = await visit(account);
  const before = countOf(p, FAIR_TICKET);
  // The error has to be the only answer, so a refused claim may not send a record either.
  expect(ask('ActivityDaily', 'takeLoginGift', id, day)).toEqual([['ErrorCode.onErrorCode', code]]);
  expect(countOf(p, FAIR_TICKET)).toBe(before);
});
