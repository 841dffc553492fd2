/*
 * Follows two letters through a year and a month to see which of them midnight clears away.
 */
import { expect, test } from 'vitest';
import { constants } from '../../src/rules/constants';
import { DAY_MS, testClock, testGame, visit } from '../../tests/support/testclient';
import { sendMail } from './AwardCenter';

test('a letter whose gifts are taken goes after a month, one that waits never does', async () => {
  const clock = testClock();
  const game = await testGame(clock);
  const { p, ask } = await visit('new', game);
  game.step(() => sendMail(p, 6, { [constants.ITEM_DIAMOND]: 100 }));
  ask('AwardCenter', 'takeAward', 1);
  const after = (days: number) => {
    clock.time += days * DAY_MS;
    game.tick();
    return p.my.AwardCenter.mails.map(({ awardID }) => awardID);
  };
  // The ages add up to 29, 30 and 395 days: the taken letter goes at exactly 30.
  expect([after(29), after(1), after(365)]).toEqual([[1, 2], [2], [2]]);
});
