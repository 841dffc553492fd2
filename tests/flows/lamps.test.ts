import { expect, test } from 'vitest';
import { play } from '../driver';

test('rewards of a lamp are taken on the idle screen or at the lamps', async () => {
  const me = await play('mid');
  const { GodTask: lamps, Player: role } = me.role.my;
  const { diamond } = role;

  // what is ready can be taken on the idle screen, one after the other
  me.tap('panel_godtask');
  me.see('getrewardtip');
  me.seconds(1);
  me.touch(0, 625);
  expect(lamps.task[1]!.s).toBe(2);

  me.open('GODTASK');
  expect(me.client.hands.count('btn_get')).toBe(2);
  expect(me.client.hands.count('img_done')).toBe(1);
  me.tap('btn_get');
  me.see('getrewardtip');
  me.seconds(1);
  me.touch(0, 625);
  me.seconds(3);
  expect(role.diamond).toBe(diamond + 10);
});
