/*
 * Plays the homestead through its screens: unlocking, hurrying, collecting and upgrading
 * buildings. Most checks compare what the screen says with what the role holds on the server, so a
 * holding is counted just before the taps that should change it. Where the page has to decide
 * something by itself, a spy on the module's requests shows that nothing was asked. Cycles last
 * eight hours, and the tests reach their end by moving the clock or by hurrying the building.
 */
import { expect, test, vi } from 'vitest';
import { MONEY } from '../../content/world/money';
import { modules } from '../../server/frame';
import { topLevelOf } from '../../server/modules/Territory';
import { countOf } from '../../server/shared/holdings';
import { play, server } from '../driver';
import { closeTip } from '../support/gestures';
import { ordinary } from '../support/ordinary';

const { INGOTS, RUSH_SLIPS, WHETSTONES } = MONEY;

/**
 * The name of the first building is the sign that the map is drawn, so callers can tap its places
 * at once.
 */
async function onHomestead(account: string) {
  const game = await play(account);
  game.open('TERRITORY');
  game.see('place_1/text_name');
  game.seconds(0.5);
  return game;
}

test('a newcomer walks there, unlocks a building, hurries it, and collects again in the morning', async () => {
  await ordinary(await server(), 'ann', { level: 38 });
  const game = await play('ann');
  game.open('EVERYDAY');
  game.tap('btn_territory');
  game.see('place_2/node_lock');
  game.tap('place_2/btn_building');
  game.see('territoryproducetip');
  game.seconds(1);
  // Two buildings are open to unlock at this level. Each tap takes the first button left, so two
  // taps use up both, which gives the 2/9 below.
  expect(game.client.hands.count('lv_buildings/btn_unlock')).toBe(2);
  game.tap('lv_buildings/btn_unlock');
  game.tap('lv_buildings/btn_unlock');
  expect(game.sees('lv_buildings/btn_unlock')).toBe(false);
  game.tap('territoryproducetip/btn_close');
  game.seconds(3);
  expect(game.text('text_count')).toBe('已解锁建筑：2/9');
  // Three seconds and a little more of the eight hours are gone, so the clock stands in the last
  // ten seconds of 07:59.
  expect(game.text('place_2/text_time')).toMatch(/^07:59:5/);

  game.tap('btn_all');
  expect(game.client.hands.read()).toContain('还没有可收获的');
  const before = countOf(game.role, WHETSTONES);
  game.tap('place_2/btn_speed');
  game.tap('place_2/btn_building');
  closeTip(game);
  expect(countOf(game.role, WHETSTONES) - before).toBe(100);
  expect([game.sees('place_1/btn_speed'), game.sees('point_all')]).toEqual([false, false]);

  game.days(1);
  game.see('onhookrewardtip'); // the night's idling pays Whetstones, too
  game.seconds(1);
  game.touch(0, 625);
  game.open('TERRITORY');
  game.see('place_2/text_ready');
  expect(game.text('text_free')).toBe('免费加速：1');
  // Counted only after the idle pay has been closed. That pay holds Whetstones too, and would
  // otherwise be added to the 100 of the harvest.
  const inTheMorning = countOf(game.role, WHETSTONES);
  game.tap('btn_all');
  closeTip(game);
  expect(countOf(game.role, WHETSTONES) - inTheMorning).toBe(100);
  expect(game.sees('text_ready')).toBe(false);
});

test('it shows at once what waits there', async () => {
  const game = await play('full', 'en');
  game.client.hands.open('TERRITORY');
  game.seconds(0.3);
  expect([game.text('text_count'), game.sees('btn_all'), game.sees('point_all'), game.sees('place_2/text_name')]).toEqual(['Buildings: 9/9', true, true, true]);
});

test('without a free speed-up it asks first; Ingots or a Patron make the building ready', async () => {
  const game = await onHomestead('full');
  const offer = (place: number) => {
    game.tap(`place_${place}/btn_building`);
    game.seconds(2); // the button outlasts the redrawing of the clocks
    game.tap(`place_${place}/btn_speed`);
    game.seconds(1);
  };
  // Uses up the free speed-up, so that the next two buildings have to ask. Of those, one costs 50
  // Ingots and the other is left to the Patron, which is why the total below is 50 and not 100.
  game.tap('place_2/btn_speed');
  const before = countOf(game.role, INGOTS);
  offer(3);
  expect(game.text('territorybuytip/text_cost')).toBe('50');
  game.tap('btn_buy');
  game.see('place_3/text_ready');
  offer(5);
  game.tap('territorybuytip/ad');
  game.see('place_5/text_ready');
  expect(before - countOf(game.role, INGOTS)).toBe(50);
});

test('a cycle that ends on the open screen is ready there, and nobody asks the server for it', async () => {
  const game = await onHomestead('mid');
  // Placed after the screen has opened, so that the requests of the opening itself do not count.
  const asked = vi.spyOn(modules.get('Territory')!.requests!, 'query');
  const { buildTime } = game.role.my.Territory.territory[6];
  // Lands 40 seconds before the end of the cycle. After 30 seconds 10 are left and the building is
  // still at work; 11 more take it 1 second past the end.
  game.jumpTo(new Date(1000 * (buildTime + 8 * 3600 - 40)));
  game.seconds(30);
  expect([game.sees('place_6/text_ready'), game.sees('place_6/btn_speed')]).toEqual([false, true]);
  game.seconds(11);
  expect([game.sees('place_6/text_ready'), game.sees('place_6/btn_speed')]).toEqual([true, false]);
  expect(asked).not.toHaveBeenCalled();
});

test('the list shows an upgrade at once, and says what is short for the next', async () => {
  const game = await onHomestead('mid');
  game.tap('btn_list');
  game.seconds(1);
  game.tap('lv_buildings/btn_upgrade');
  expect(game.texts('lv_buildings/text_level')[2]).toBe('等级：2');
  expect(game.role.my.Territory.territory[3].level).toBe(2);

  game.role.my.Territory.territory[3].level = 1;
  game.role.my.Player.gold = 0;
  game.days(0);
  game.open('TERRITORY');
  game.tap('btn_list');
  game.seconds(1);
  const asked = vi.spyOn(modules.get('Territory')!.requests!, 'upgrade');
  // it has opened at a building that costs nothing yet
  game.drag('lv_buildings', 0, -600);
  game.tap('lv_buildings/btn_upgrade');
  expect(game.client.hands.read()).toContain('铜钱不足');
  // The page itself sees that the Copper is short, so the upgrade must not even be sent.
  expect(asked).not.toHaveBeenCalled();
});

test('the list opens at the first building that can be built', async () => {
  const game = await onHomestead('full');
  game.change(({ my }) => {
    for (const building of Object.values(my.Territory.territory).slice(0, -1)) building.level = topLevelOf(building.buildID);
  });
  // Every building but the last is at its top level, so the list has to open at number 9. The
  // first button in sight then raises that one and no other.
  game.tap('btn_list');
  game.seconds(1);
  game.tap('lv_buildings/btn_upgrade');
  expect(game.role.my.Territory.territory[9].level).toBe(4);
});

test('a harvest that is lost with the connection can be collected after the return, once', async () => {
  const game = await onHomestead('mid');
  const before = countOf(game.role, RUSH_SLIPS);
  // The silent line swallows the first tap, and closing it makes the game connect anew. Exactly 3
  // slips at the end show that the two taps together have paid once.
  game.break('silent');
  game.tap('place_4/btn_building');
  game.break('closed');
  game.seconds(15);
  game.tap('place_4/btn_building');
  closeTip(game);
  expect([game.sees('place_4/text_ready'), countOf(game.role, RUSH_SLIPS) - before]).toEqual([false, 3]);
});

test('the red point goes as soon as nothing waits', async () => {
  const game = await onHomestead('full');
  const { territory } = game.role.my.Territory;
  // At their top level no building can be upgraded, so a harvest is all that can light the red
  // point.
  for (const building of Object.values(territory)) building.level = topLevelOf(building.buildID);
  game.days(0);
  game.seconds(21);
  game.open('TERRITORY');
  game.tap('place_2/btn_speed');
  const isRed = () => {
    // Looking at the point leaves the homestead, which therefore has to be opened again before
    // anything is collected.
    game.open('EVERYDAY');
    return game.sees('btn_territory/redPoint');
  };
  expect(isRed()).toBe(true);
  game.open('TERRITORY');
  game.tap('btn_all');
  closeTip(game);
  expect(isRed()).toBe(false);
});
