/*
 * Takes the rewards of lamp tasks from two screens and checks the task states, the diamonds and
 * the power of the team. The states are read from the live role, so each count follows what the
 * taps have just done.
 */
import { expect, test } from 'vitest';
import { teamPower } from '../../server/shared/heroes';
import { READY, TAKEN } from '../../server/shared/tasks';
import { play } from '../driver';

test('rewards of a lamp are taken on the idle screen or at the lamps', async () => {
  const me = await play('mid');
  const { GodTask: lamps, Player: role } = me.role.my;
  const { diamond } = role;
  const tasks = (state: number) => Object.values(lamps.task).filter(({ s }) => s === state).length;

  // what is ready can be taken on the idle screen, one after the other
  const ready = tasks(READY);
  me.tap('panel_godtask');
  me.see('getrewardtip');
  me.seconds(1);
  me.touch(0, 625);
  // One task has moved from `READY` to `TAKEN`; the 1 also proves that none was taken at the
  // start.
  expect([tasks(READY), tasks(TAKEN)]).toEqual([ready - 1, 1]);

  me.open('GODTASK');
  expect([me.client.hands.count('btn_get'), me.client.hands.count('img_done')]).toEqual([ready - 1, 1]);
  me.tap('btn_get');
  me.see('getrewardtip');
  me.seconds(1);
  me.touch(0, 625);
  me.seconds(3);
  expect(tasks(TAKEN)).toBe(2);
  expect(role.diamond).toBe(diamond + 10);
});

test.each([
  ['the idle screen', 'ONHOOK', 'panel_godtask'],
  ['the lamps', 'GODTASK', 'btn_get'],
])('a level that is lit at %s strengthens the team at once, and says so', async (_where, screen, button) => {
  const me = await play('mid');
  me.change(({ my }) => {
    // Leaves task 1 as the only one still to take, so a single tap completes the level.
    for (const [n, task] of Object.entries(my.GodTask.task)) task!.s = n === '1' ? READY : TAKEN;
  });
  me.open(screen);
  const before = teamPower(me.role);
  me.tap(button);
  me.seconds(1);
  expect(me.client.hands.census().getrewardtip).toBe(1);
  me.touch(0, 625);
  me.see('attrchangetip');
  // The client must hold the new power by itself, equal to what the server's rules give.
  expect(me.client.innards.heldPower()).toBe(teamPower(me.role));
  expect(teamPower(me.role)).toBeGreaterThan(before);
});
