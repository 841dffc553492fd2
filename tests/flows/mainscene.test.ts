/*
 * Plays the main screen through a driven client and looks at what shows there: pop-ups that cover
 * one another, passing lines of text, locked buttons, the light of a new level and the top bar.
 * Taps and opens go in through the driver, seconds lets the client's time run, and sees, texts or
 * the census then tell the result. Effects that take time are looked at only after such a wait.
 */
import { expect, test } from 'vitest';
import { play } from '../driver';
import { taught } from '../support/taught';

test('one pop-up hides the other, and a new view closes them all', async () => {
  const me = await play('mid');
  me.tap('btn_battle');
  me.open('prefab/onhook/speedrewardtip');
  expect([me.sees('traveltip'), me.sees('speedrewardtip')]).toEqual([false, true]);
  me.tap('btn_close');
  me.seconds(1);
  expect([me.sees('traveltip'), me.sees('speedrewardtip')]).toEqual([true, false]);
  me.open('TEAM');
  expect(me.sees('traveltip')).toBe(false);
});

test('the road waits beside the screen and is as it was when the player comes back', async () => {
  const me = await play('mid');
  // The census is taken before the first switch, so a second onhookview built on the way back
  // would show as a higher count at the end.
  const before = me.client.hands.census();
  me.tap('btn_4');
  expect(me.sees('teamview')).toBe(true);
  expect(() => me.tap('btn_battle')).toThrow();
  me.tap('btn_3');
  me.seconds(1);
  expect(me.sees('teamview')).toBe(false);
  me.tap('btn_battle');
  me.tap('btn_close');
  me.seconds(1);
  expect(me.client.hands.census().onhookview).toBe(before.onhookview);
});

test('a hub that is not open yet is lit when it is touched and says when it opens, and the player stays where he is', async () => {
  const me = await taught(2);
  me.tap('btn_4');
  expect(me.texts('flytip')).toEqual(['达到星火三重（3级）开启']);
  expect(me.sees('onhookview')).toBe(true);
  expect([me.sees('btn_3/Img_bg'), me.sees('btn_4/Img_bg')]).toEqual([false, true]);
  // The level is written straight into the role rather than gained in play, so time has to pass
  // before the lock is looked at.
  me.role.my.Player.level = 3;
  me.seconds(25);
  expect(me.sees('btn_4/node_lock')).toBe(false);
});

test('the name of a new level comes with the light', async () => {
  const me = await play('mid');
  me.client.innards.tips().showLevelUpTip();
  me.seconds(0.2);
  const isNamed = me.sees('leveluptip/text_level');
  me.seconds(0.3);
  expect([isNamed, me.sees('leveluptip/text_level')]).toEqual([false, true]);
});

test('passing lines queue below the title: three at most, none twice, none on another', async () => {
  const me = await play('mid');
  // The fourth line pushes out 'one', which leaves two, three, four. The repeated 'three' then
  // takes the place of the older one and moves to the end: two, four, three.
  for (const line of ['one', 'two', 'three', 'four', 'three']) {
    me.client.innards.tips().flyMsg(line);
    me.seconds(0.2);
  }
  me.seconds(0.4);
  expect(me.texts('flytip')).toEqual(['two', 'four', 'three']);
  const heights = me.client.innards.heightsInLane();
  expect(heights[0] - heights[1]).toBeGreaterThan(60);
  expect(heights[1] - heights[2]).toBeGreaterThan(60);
  // the purses end at 520, the middle of the screen stays free
  expect(heights[0]).toBeLessThan(490);
  expect(heights[2]).toBeGreaterThan(320);
  me.seconds(3);
  expect(me.sees('flytip')).toBe(false);
});

test('of three pop-ups of one kind that arrive in one frame, one stays', async () => {
  const me = await play('mid');
  // No time passes between the three calls, so none of the pop-ups is up yet when the next is
  // asked for.
  for (let i = 0; i < 3; i++) me.client.hands.open('prefab/onhook/speedrewardtip');
  me.seconds(1);
  expect(me.client.hands.census().speedrewardtip).toBe(1);
});

test('a pop-up that asks for the lowest place waits below the others', async () => {
  const me = await play('mid');
  me.tap('btn_battle');
  me.client.innards.tips().showTip('prefab/onhook/speedrewardtip', undefined, null, 0);
  me.seconds(1);
  expect([me.sees('traveltip'), me.sees('speedrewardtip')]).toEqual([true, false]);
});

test('what was gained while the top bar was hidden does not float when it is back', async () => {
  const me = await play('mid');
  me.open('EQUIP_GENIUS', { pos: 2, index: 1, pageIdx: 2 });
  expect(me.sees('top')).toBe(false);
  // The gain has to happen while the bar is hidden. With the bar in view there would be nothing to
  // hold back on return.
  me.tap('btn_grow');
  me.open('ONHOOK');
  expect([me.sees('top'), me.sees('difference')]).toEqual([true, false]);
});
