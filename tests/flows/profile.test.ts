/*
 * Plays the profile window: renaming, choosing a face or frame, and redeeming a gift code. Each
 * test taps its way in from the bar at the top and then compares what the screen says with what
 * the server's role holds. Requests get a second to come back before the role is read.
 */
import { expect, test } from 'vitest';
import { play } from '../driver';

test('a player takes another name, and the profile and the bar above both say it', async () => {
  const me = await play('mid');
  me.tap('top/node_face');
  me.tap('btn_name');
  expect(me.sees('text_1')).toBe(true);
  // Blanks and the & are dropped before the name is judged: the first counts as empty, the second
  // as the name he already has. The underscore is refused.
  const refusals = [
    [' & ', '请输入昵称'],
    ['灯 下客', '相同昵称无须更改'],
    ['lamp_lit', '名字只能用汉字、字母和数字'],
  ];
  for (const [name, why] of refusals) {
    me.type('EditBox', name!);
    me.tap('btnOK');
    expect(me.texts('flytip').at(-1)).toBe(why);
  }
  me.type('EditBox', '守 灯人');
  me.tap('btnOK');
  me.seconds(1);
  expect([me.text('playerinfo/text_name'), me.text('top/text_name')]).toEqual(['名号：守灯人', '守灯人']);
  // the first change was free
  expect(me.role.my.Player.diamond).toBe(5000);
  me.tap('btn_name');
  expect(me.sees('text_1')).toBe(false);
  me.type('EditBox', '早起的人');
  me.tap('btnOK');
  me.seconds(1);
  // The second change costs 100.
  expect(me.role.my.Player.diamond).toBe(4900);
});

test('a player wears faces and frames that he has earned, and hears how to get the others', async () => {
  const me = await play('mid');
  me.tap('top/node_face');
  me.tap('btn_icon');
  const pick = (place: number) => {
    const { x, y } = me.client.hands.spot('lv_item');
    // Items lie in rows of four, 156 wide and 150 high, counted from 0: place 4 is the first of
    // the second row.
    me.touch(x - 234 + 156 * (place % 4), y + 271 - 150 * Math.floor(place / 4));
  };
  expect([me.sees('btn_use'), me.text('text_tip')]).toEqual([false, '正在使用']);
  pick(3);
  expect([me.sees('btn_use'), me.text('text_tip')]).toEqual([false, me.texts('flytip').at(-1)]);
  pick(1);
  me.tap('btn_use');
  me.seconds(1);
  // Numbers start at 1, so place 1 is face 2.
  expect([me.role.my.Player.face, me.sees('btn_use')]).toEqual([2, false]);
  me.tap('tabList/tab_1');
  pick(4);
  me.tap('btn_use');
  me.seconds(1);
  expect(me.role.my.Player.frame).toBe(5);
  pick(12);
  expect(me.sees('btn_use')).toBe(false);
});

test('a gift code pays once', async () => {
  const me = await play('mid');
  me.tap('top/node_face');
  me.tap('btn_gift');
  const { diamond } = me.role.my.Player;
  for (const code of ['nonsense', 'LateLamp', 'LATELAMP']) {
    me.type('edit_code', code);
    me.tap('btn_ok');
    me.seconds(1);
    if (me.sees('getrewardtip')) me.touch(0, -600);
    me.seconds(1);
  }
  // Capitals don't matter, so the last two are one code and 200 is paid once.
  expect(me.role.my.Player.diamond).toBe(diamond + 200);
});
