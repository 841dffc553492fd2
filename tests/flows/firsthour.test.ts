// The Newcomer's first hour. His log shows the game's pace: npm run flows -- firsthour --silent=false
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import { setting } from '../../server/shared/tables';
import { beginner, expectAnHoursPace } from '../support/firsthour';

setFlagsFromString('--expose_gc');
const collect = runInNewContext('gc') as () => void;
/** The heap after a garbage collection, in megabytes. */
function memory(): number {
  collect();
  return process.memoryUsage().heapUsed / 2 ** 20;
}

test('a newcomer who plays by what he sees gets as far in an hour as he should, and the game stays as light as it was', async () => {
  const newcomer = await beginner(line => console.info(line));
  const { me } = newcomer;
  newcomer.playFor(20);
  // by now he has met one goal after the other, and his Card Box can recruit by itself
  expect(me.role.my.GodTask.godLv).toBeGreaterThan(2);
  expect(me.role.my.PetBox.boxLevel).toBeGreaterThanOrEqual(setting('open_lv_auto_draw'));
  const before = memory();
  newcomer.playFor(40);
  const after = memory();
  expectAnHoursPace(newcomer);
  expect(after / before, `${before.toFixed()} MB have become ${after.toFixed()}`).toBeLessThanOrEqual(1.2);
});

test('nothing on the main screens leaves a touch without an answer', async () => {
  const newcomer = await beginner();
  const game = newcomer.me;
  newcomer.playFor(14);
  const answers = () => [...game.client.hands.screens(), game.client.said.length].join();
  const silent: string[] = [];
  for (const hub of [1, 2, 3]) {
    const open = () => {
      newcomer.goHome();
      game.tap(`btm/btn_${hub}`);
      game.seconds(1);
    };
    open();
    for (const { name, x, y } of game.client.hands.buttons()) {
      const before = answers();
      game.touch(x, y);
      game.seconds(1);
      if (answers() === before) silent.push(name);
      open();
    }
  }
  expect(silent).toEqual([]);
});
