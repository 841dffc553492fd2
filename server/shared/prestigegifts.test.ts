import { expect, test } from 'vitest';
import { type Answer, testClock, testGame, visit } from '../../tests/support/testclient';

const DAY = 24 * 3600 * 1000;
const refusal = (answers: Answer[]) => answers.find(([reply]) => reply === 'ErrorCode.onErrorCode')?.[1];

test('prestige 3 has its gift once a day, and the packs up to its own once a week', async () => {
  const clock = testClock();
  const { p, ask } = await visit('mid', await testGame(clock));
  const take = () => refusal(ask('ActivityDaily', 'takeVipDailyAward'));
  const buy = (level: number) => refusal(ask('ActivityDaily', 'buyVipWeeklyAward', level));
  const ingots = p.my.Player.diamond;
  expect([take(), take()]).toEqual([undefined, 'activity_vip_award_dup']);
  expect([buy(0), buy(3), buy(3), buy(4)]).toEqual([undefined, undefined, 'activity_vip_buy_dup', 'activity_vip_buy_level']);
  expect(p.my.Player.diamond).toBe(ingots + 25 - 60 - 120);
  clock.time += DAY;
  expect([take(), buy(3)]).toEqual([undefined, 'activity_vip_buy_dup']);
  clock.time += 6 * DAY;
  expect(buy(3)).toBeUndefined();
});
