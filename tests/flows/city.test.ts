/*
 * Plays through the town by touch: which houses open, how far it scrolls, when a house is lit and
 * when its lock goes. Most tests enter with btn_1 and wait a second before they measure or tap;
 * the last goes to RISK directly. Places are coordinates in which y grows upwards, and they must
 * be asked for again after a scroll because the houses move with the town.
 */
import { expect, test } from 'vitest';
import { play } from '../driver';

test('a house opens by a touch on its outline; a drag that begins there scrolls the town', async () => {
  const me = await play('mid');
  me.tap('btn_1');
  me.seconds(1);
  // A function, because the house has moved by the time it is asked again.
  const place = () => me.client.hands.spot('btn_awardcenter');
  const { x, y } = place();
  me.drag('btn_awardcenter', 0, 200);
  me.seconds(1);
  expect([place().y > y + 100, me.sees('awardcentertip')]).toEqual([true, false]);
  // beside the roof, but within its square
  me.touch(x - 108, place().y + 95);
  expect(me.sees('awardcentertip')).toBe(false);
  me.tap('btn_awardcenter');
  expect(me.sees('awardcentertip')).toBe(true);
});

test('the house where something waits is lit until it is taken', async () => {
  const me = await play('mid');
  me.tap('btn_1');
  me.seconds(1);
  expect(me.sees('btn_awardcenter/redPoint')).toBe(true);
  me.tap('btn_awardcenter');
  me.tap('btn_takeall');
  me.see('getrewardtip');
  me.touch(0, -600);
  me.seconds(1);
  me.tap('awardcentertip/btn_close');
  me.seconds(4);
  expect([me.sees('btn_awardcenter/redPoint'), me.sees('btn_awardcenter/arrow')]).toEqual([false, false]);
});

test("the town opens with its first houses below the events' icons and Mail's name above the bar, and whoever comes back from a house finds it as he left it", async () => {
  const me = await play('mid');
  me.tap('btn_1');
  me.seconds(1);
  expect(me.client.hands.buttons().map(({ name }) => name)).toContain('btn_guild');
  // spot throws for what cannot be touched, so the bag's house is out of reach when the town
  // opens.
  expect(() => me.client.hands.spot('btn_bag')).toThrow();
  me.tap('btn_awardcenter/Label');
  me.tap('awardcentertip/btn_close');
  me.open('BAG');
  me.tap('btn_return');
  me.seconds(1);
  me.tap('btn_bag');
  expect(me.sees('bagview')).toBe(true);
});

test('at the foot of the town one can read above the bar when the last houses open', async () => {
  const me = await play('mid');
  me.change(({ my }) => void (my.Player.level = 20));
  me.tap('btn_1');
  me.seconds(1);
  me.drag('btn_awardcenter', 0, 400);
  me.drag('btn_rank', 0, 400);
  const { x, y } = me.client.hands.spot('btn_cruise/text_note');
  // where long ones have their second line
  expect(me.client.hands.thingAt(x, y - 20)).toBe('nothing');
});

test('a house opens as soon as its realm is reached', async () => {
  const me = await play('mid', 'en');
  me.open('RISK');
  // Open houses have an empty note, which is dropped here. The text below has a no-break space
  // before 90, which an ordinary blank would not match.
  const locked = () => me.texts('text_note').filter(Boolean);
  expect(locked()).toEqual(['Opens at Harbour Light 10 (Lv.\u00a090)']);
  me.change(({ my }) => void (my.Player.level = 90));
  me.seconds(1);
  expect(locked()).toEqual([]);
});
