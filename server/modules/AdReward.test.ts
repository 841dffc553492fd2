/*
 * Plays advert claims through a test client and checks the refusals as well as the counts of a
 * day. The later test moves a fake clock to reach the pause, the limit, the boxes and the next
 * day.
 */
import { expect, test } from 'vitest';
import { MONEY } from '../../content/world/money';
import { ADVERT } from '../../src/rules/adverts';
import { errorOf, testClock, testGame, visit } from '../../tests/support/testclient';
import { countOf } from '../shared/holdings';

test.each([
  ['without the Patron pack', 'mid', ADVERT.SKY_GIFT, '{}', 'insufficient_conditions'],
  ['that no table knows', 'full', 28, '{}', 'common_game_praram'],
  ['with broken words', 'full', ADVERT.SKY_GIFT, '{', 'common_game_praram'],
  ['on something that is no id', 'full', ADVERT.SKY_GIFT, '{"param1":"__proto__"}', 'common_game_praram'],
  ['that its feature has no use for', 'full', ADVERT.CARD_BOX_RUSH, '{}', 'insufficient_conditions'],
])('an advert %s is refused and not used up', async (_, account, id, param, code) => {
  const { p, ask } = await visit(account);
  expect(errorOf(ask('AdReward', 'useAdRewardById', id, param))).toBe(code);
  // The use is written before `param` is parsed, so with broken words this holds only because a
  // refusal undoes what the request has changed.
  expect(p.my.AdReward.uses).toEqual({});
});

test('adverts keep their pause and their limit, fill the boxes, and begin anew each day', async () => {
  const clock = testClock();
  const { p, ask } = await visit('full', await testGame(clock));
  const claim = (id: number, afterSeconds = 0) => {
    clock.time += 1000 * afterSeconds;
    return errorOf(ask('AdReward', 'useAdRewardById', id, '{}'));
  };
  const box = () => errorOf(ask('AdReward', 'getAdTimesReward', 1));
  const ingots = countOf(p, MONEY.INGOTS);

  // The claims fall at 0, 599, 600, 1200 and 1800 seconds. The refused second one doesn't restart
  // the pause, or the third would fail too.
  const tries = [0, 599, 1, 600, 600].map(seconds => claim(ADVERT.SKY_GIFT, seconds));
  expect(tries).toEqual([undefined, 'operating_too_fast', undefined, undefined, 'advert_none_left']);
  expect(countOf(p, MONEY.INGOTS) - ingots).toBe(300);

  // This is the fourth use of the day, one too few for the box; HALL_COINS makes the fifth.
  claim(ADVERT.HALL_CARDS);
  expect(box()).toBe('insufficient_conditions');
  claim(ADVERT.HALL_COINS);
  expect([box(), box()]).toEqual([undefined, 'has_already_taken']);

  expect(claim(ADVERT.SKY_GIFT, 24 * 3600)).toBeUndefined();
  expect(p.my.AdReward.boxes).toEqual([]);
});
