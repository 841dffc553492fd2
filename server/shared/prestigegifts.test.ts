/*
 * Plays one account through a week of gifts and packs, checking refusals, the ingots spent and
 * what each renewal brings back.
 */
import { expect, test } from 'vitest';
import { DAY_MS, errorOf, testClock, testGame, visit } from '../../tests/support/testclient';

test('prestige 3 has its gift once a day, and the packs up to its own once a week', async () => {
  const clock = testClock();
  const { p, ask } = await visit('mid', await testGame(clock));
  const take = () => errorOf(ask('ActivityDaily', 'takeVipDailyAward'));
  const buy = (level: number) => errorOf(ask('ActivityDaily', 'buyVipWeeklyAward', level));
  const ingots = p.my.Player.diamond;
  expect([take(), take()]).toEqual([undefined, 'activity_vip_award_dup']);
  expect([buy(0), buy(3), buy(3), buy(4)]).toEqual([undefined, undefined, 'activity_vip_buy_dup', 'activity_vip_buy_level']);
  // Refused tries cost nothing: the balance falls by 155 in all.
  expect(p.my.Player.diamond).toBe(ingots + 25 - 60 - 120);
  clock.time += DAY_MS;
  expect([take(), buy(3)]).toEqual([undefined, 'activity_vip_buy_dup']);
  // Seven days after the start it is another week, whichever weekday the clock began on.
  clock.time += 6 * DAY_MS;
  expect(buy(3)).toBeUndefined();
});
