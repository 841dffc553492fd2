/*
 * Plays the pages of daily tasks and of fame through the client's buttons, and checks both what
 * the screen says and what the server's role holds. Progress that would take long to play is
 * written straight into the role, and the client then catches up by waiting, by a change or by a
 * restart. The tests share no game: each starts its own.
 */
import { expect, test } from 'vitest';
import activityachievecallname from '../../content/tables/activityachievecallname';
import { rowsOf } from '../../server/shared/tables';
import { constants as K } from '../../src/rules/constants';
import { play } from '../driver';
import { closeTip, waitUntil } from '../support/gestures';

test('tasks of the day pay, and their points open a chest', async () => {
  const me = await play('mid');
  expect(me.sees('btn_task/redPoint')).toBe(true); // today's pay of his rank
  // four tasks are done already, and this is the fifth
  me.role.did(K.T_EQUIP_STRONG_CNT, 7);
  me.seconds(21);
  me.tap('btn_task');
  me.seconds(1);
  // The reward tip covers the page, so it is touched away and given a second before the next tap.
  const claim = (name: string) => {
    me.tap(name);
    me.see('getrewardtip');
    me.touch(0, -600);
    me.seconds(1);
  };
  // what is done stands first
  for (let done = 0; done < 5; done++) claim('lv_task/btn_take');
  // Five tasks at 20 points make 100. That is enough for the first two boxes, while the third
  // wants 120 and must offer no button.
  expect([me.sees('lv_task/btn_take'), me.text('text_score')]).toEqual([false, '活跃度（100 / 160）']);
  me.tap('btn_box3');
  expect([me.sees('dailyreward/btn_take'), me.text('text_need')]).toEqual([false, '达到120积分可领取']);
  me.tap('dailyreward/btn_close');
  me.seconds(1);
  for (const box of ['btn_box1', 'btn_box2']) {
    me.tap(box);
    claim('dailyreward/btn_take');
  }
  expect(me.role.my.ActivityMission.box).toEqual([1, 2]);
  expect([me.sees('dailyreward'), me.sees('tab_0/redPoint')]).toEqual([false, false]);
});

test('at midnight the open page begins the new day', async () => {
  const me = await play('mid');
  waitUntil(me, new Date(2026, 0, 5, 23, 59));
  me.open('TASK');
  me.tap('lv_task/btn_take');
  closeTip(me);
  expect(me.text('text_score')).toBe('活跃度（20 / 160）');
  // From 23:59, 90 seconds lead past midnight; the page isn't opened again, so it has to reset
  // itself.
  me.seconds(90);
  expect(me.text('text_score')).toBe('活跃度（0 / 160）');
});

test('fame pays once a day, and rises when all is done that the next rank wants', async () => {
  const me = await play('mid');
  me.tap('btn_task');
  me.tap('tab_1');
  me.tap('btn_level');
  expect(me.texts('flytip')).toEqual(['还有条件没达成']);
  me.tap('icon1');
  me.see('getrewardtip');
  me.touch(0, -600);
  me.seconds(1);
  expect(me.sees('achievetask/node_taken')).toBe(true);
  // somebody who has climbed the tower, and never cared for fame
  me.role.my.ActivityAchieve.level = 1;
  me.role.my.Tower.towers[1] = { floor: 9, challenges: 0, sweeps: 0, buySweeps: 0, reward: [] };
  me.role.did(K.T_TOWER_LEVEL, 1, 9);
  // The role was changed behind the client's back, so a new login brings the tower's floor and the
  // rank to it.
  me.restart();
  me.enter();
  me.tap('btn_task');
  me.tap('tab_1');
  me.tap('btn_level');
  me.seconds(2);
  expect([me.role.my.ActivityAchieve.level, me.sees('achievetask/text_title')]).toEqual([2, true]);
  // above the last rank there is nothing to rise to
  me.change(({ my }) => void (my.ActivityAchieve.level = rowsOf(activityachievecallname).length));
  expect(me.sees('achievetask/text_title')).toBe(false);
});

test.each([
  ['a task', 'tab_0', 'lv_task/btn_take'],
  ['the pay of a rank', 'tab_1', 'icon1'],
])('%s that is tapped again before the answer is asked for once', async (_, tab, button) => {
  const me = await play('mid');
  me.tap('btn_task');
  me.tap(tab);
  // The spot is looked up once and both taps go straight to the engine with no game time between
  // them, so the second comes before the answer to the first. A second request would show as a
  // flying message.
  const { x, y } = me.lookAt(button);
  for (let taps = 0; taps < 2; taps++) {
    me.client.engine.finger.down(x, y);
    me.client.engine.finger.up(x, y);
  }
  me.see('getrewardtip');
  expect(me.texts('flytip')).toEqual([]);
});
