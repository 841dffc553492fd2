// The Newcomer's first hour. His log shows the game's pace: npm run flows -- firsthour --silent=false
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import { teamPower } from '../../server/shared/heroes';
import { setting } from '../../server/shared/tables';
import { play } from '../driver';
import { Newcomer } from '../newcomer';

const AFTER_AN_HOUR = { level: 18, stage: 79 };

setFlagsFromString('--expose_gc');
const collect = runInNewContext('gc') as () => void;
/** The heap after a garbage collection, in megabytes. */
function memory(): number {
  collect();
  return process.memoryUsage().heapUsed / 2 ** 20;
}
const isAbout = (value: number, wanted: number) => expect(Math.abs(value / wanted - 1), `${value} instead of ${wanted}`).toBeLessThanOrEqual(0.2);

test('a newcomer who plays by what he sees gets as far in an hour as he should, and the game stays as light as it was', async () => {
  const game = await play('newcomer');
  const newcomer = new Newcomer(game, line => console.info(line));
  newcomer.playFor(20);
  // by now he has met one goal after the other, and his Card Box can recruit by itself
  expect(game.role.my.GodTask.godLv).toBeGreaterThan(2);
  expect(game.role.my.PetBox.boxLevel).toBeGreaterThanOrEqual(setting('open_lv_auto_draw'));
  const before = memory();
  newcomer.playFor(40);
  const after = memory();
  isAbout(newcomer.level, AFTER_AN_HOUR.level);
  isAbout(newcomer.stage, AFTER_AN_HOUR.stage);
  expect(after / before, `${before.toFixed()} MB have become ${after.toFixed()}`).toBeLessThanOrEqual(1.2);
});

test('with a connection that breaks every two minutes he gets as far, and has all that he sees', async () => {
  const game = await play('newcomer');
  const newcomer = new Newcomer(game);
  for (let minutes = 0; minutes < 60; minutes += 2) {
    newcomer.playFor(2);
    game.break('closed');
  }
  newcomer.playFor(1);
  isAbout(newcomer.level, AFTER_AN_HOUR.level);
  isAbout(newcomer.stage, AFTER_AN_HOUR.stage);

  const { Item } = game.role.my;
  game.open('BAG');
  const owned = Object.entries(Item).filter(([, count]) => count > 1);
  expect(owned.length).toBeGreaterThan(2);
  expect(owned.map(([id]) => game.text(`item_${id}/node_count`))).toEqual(owned.map(([, count]) => `x${count}`));
  game.open('ONHOOK');
  expect(game.text('text_power')).toBe(String(teamPower(game.role)));
});

test('nothing on the main screens leaves a touch without an answer', async () => {
  const game = await play('newcomer');
  const newcomer = new Newcomer(game);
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
