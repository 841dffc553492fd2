/*
 * Checks the buildings' cycles, prices and refusals against a clock that the tests move by hand.
 * `farmer` ties a ready-made account to such a clock, and `hours` moves it on, so ripening and
 * midnight can be tested without waiting. The expected amounts come from the levels the accounts
 * start with and from the territory table.
 */
import { expect, test } from 'vitest';
import territory from '../../content/tables/territory';
import { MONEY } from '../../content/world/money';
import { COST_COUNT_TYPE } from '../../src/rules/constants';
import { errorOf, testClock, testGame, visit } from '../../tests/support/testclient';
import { gather } from '../frame';
import { priceOf } from '../shared/allowances';
import { countOf } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';

const { COINS, INGOTS, WHETSTONES, RUSH_SLIPS } = MONEY;

/** mid, level 69: buildings 1 and 4 are ripe, 2, 3, 5 and 6 at work, 7 can be unlocked. */
async function farmer(account = 'mid') {
  const clock = testClock();
  const game = await testGame(clock);
  const visitor = await visit(account, game);
  // Visitor and clock belong to the same game, so a request sent after `hours` is answered at the
  // new time.
  return { ...visitor, game, hours: (count: number) => (clock.time += 3600_000 * count) };
}

test('what has ripened while he was away for days pays one harvest, once', async () => {
  const { leave, hours, game } = await farmer();
  leave();
  hours(72);
  const { p, ask } = await visit('mid', game);
  const before = [WHETSTONES, RUSH_SLIPS].map(id => countOf(p, id));
  // Building 2 is at level 2 and yields 110. The harvest of everything that follows must not pay
  // it again.
  ask('Territory', 'harvest', 2);
  ask('Territory', 'harvest', 0);
  expect([WHETSTONES, RUSH_SLIPS].map((id, i) => countOf(p, id) - before[i])).toEqual([110, 3]);
  // The cycle runs for eight hours from the harvest, so 72 hours away held nine cycles and still
  // paid one.
  hours(7.99);
  expect([0, 2].map(id => errorOf(ask('Territory', 'harvest', id)))).toEqual(['building_not_ready', 'building_not_ready']);
  hours(0.01);
  expect(errorOf(ask('Territory', 'harvest', 2))).toBeUndefined();
});

// Building 10 has no row at all, while 8 exists but asks for a higher level. The number 0 means
// every building to a harvest only; a speed-up looks for a building 0 and finds it locked.
test.each([
  ['mid', 'lock', 1, 'building_unlocked_already'],
  ['mid', 'lock', 8, 'role_common_level'],
  ['mid', 'lock', 10, 'common_game_praram'],
  ['mid', 'upgrade', 1, 'role_common_level'],
  ['mid', 'upgrade', 7, 'building_locked'],
  ['full', 'upgrade', 1, 'building_level_max'],
  ['mid', 'harvest', 2, 'building_not_ready'],
  ['mid', 'speed', 1, 'building_ready_already'],
  ['mid', 'speed', 0, 'building_locked'],
  ['new', 'lock', 1, 'role_common_level'],
] as const)('%s: %s %i is refused with %s', async (account, request, id, error) => {
  const { ask } = await farmer(account);
  expect(errorOf(ask('Territory', request, id))).toBe(error);
});

test('an upgrade costs what its new level says, and the cycle goes on', async () => {
  const { p, ask } = await farmer();
  const { buildTime } = p.my.Territory.territory[3];
  // One Coin short is refused, and the exact price leaves 0. Row 302 is building 3 at level 2, the
  // level being bought.
  p.my.Player.gold = rowOf(territory, 302)!.costNum - 1;
  expect(errorOf(ask('Territory', 'upgrade', 3))).toBe('item_not_enough');
  p.my.Player.gold = rowOf(territory, 302)!.costNum;
  ask('Territory', 'upgrade', 3);
  expect(countOf(p, COINS)).toBe(0);
  // buildTime is the one from before the upgrade, so the running cycle isn't restarted.
  expect(p.my.Territory.territory[3]).toEqual({ buildID: 3, level: 2, state: 0, buildTime });
});

test('every level of a building yields more than the one before, and the last one two fifths more than the first, rounded up', () => {
  const yields = (building: number) => rowsOf(territory).flatMap(row => (row.territoryNum === building ? row.rewardNum : []));
  // 100 grows to 140; 2 * 1.4 = 2.8 becomes 3; 5 grows to 7; 3 * 1.4 = 4.2 becomes 5. The length
  // of each list is the number of levels.
  expect([2, 4, 6, 8].map(yields)).toEqual([
    [100, 110, 120, 130, 140],
    [2, 3],
    [5, 6, 7],
    [3, 4, 5],
  ]);
});

test('the first speed-up of a day is free, the others get dearer until midnight', async () => {
  const { p, ask, hours } = await farmer();
  const paid = () => {
    // A ripe building can't be sped up, so the last round's harvest is collected first to set
    // building 2 to work again.
    ask('Territory', 'harvest', 0);
    const before = countOf(p, INGOTS);
    expect(errorOf(ask('Territory', 'speed', 2))).toBeUndefined();
    return before - countOf(p, INGOTS);
  };
  expect([paid(), paid(), paid(), paid()]).toEqual([0, 50, 50, 100]);
  // Two days pass midnight, which brings back the free speed-up and the first price.
  hours(48);
  expect([paid(), paid()]).toEqual([0, 50]);
  // The price stops rising at 500: the 31st and the 46th cost the same.
  expect([10, 11, 31, 46].map(nth => priceOf(COST_COUNT_TYPE.TERRITORY_SPEED, nth))).toEqual([250, 300, 500, 500]);

  p.my.Player.diamond = 49;
  expect(errorOf(ask('Territory', 'speed', 3))).toBe('mall_buy_object_diamond');
  // The cycle had been finished and the purchase counted before the payment failed; neither may
  // remain.
  expect(p.my.Territory).toMatchObject({ buySpeed: 1, territory: { 3: { state: 0 } } });
});

test('the summary tells of a free speed-up only where it can be used', async () => {
  const waiting = async (account: string) => {
    const { territorySpeedFreeTimes, territoryIsCanGet, territoryIsCanUp } = gather((await farmer(account)).p, 'redPoint');
    return [territorySpeedFreeTimes, territoryIsCanGet, territoryIsCanUp];
  };
  // The new player owns no building, so his free speed-up isn't announced.
  expect([await waiting('new'), await waiting('mid')]).toEqual([
    [0, 0, 0],
    [1, 1, 1],
  ]);
});
