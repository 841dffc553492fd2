// The Newcomer's first hour on a bad line.
import { expect, test } from 'vitest';
import { teamPower } from '../../server/shared/heroes';
import { beginner, expectAnHoursPace } from '../support/firsthour';

test('with a connection that breaks every two minutes he gets as far, and has all that he sees', async () => {
  const newcomer = await beginner();
  const game = newcomer.me;
  for (let minutes = 0; minutes < 60; minutes += 2) {
    newcomer.playFor(2);
    game.break('closed');
  }
  // The last break falls at the very end of the hour, so one more minute lets the game recover
  // before anything is compared.
  newcomer.playFor(1);
  expectAnHoursPace(newcomer);

  const { Item } = game.role.my;
  game.open('BAG');
  const owned = Object.entries(Item).filter(([, count]) => count > 1);
  // Without enough items the comparison of counts below could pass on an empty list.
  expect(owned.length).toBeGreaterThan(2);
  expect(owned.map(([id]) => game.text(`item_${id}/node_count`))).toEqual(owned.map(([, count]) => `x${count}`));
  game.open('ONHOOK');
  expect(game.text('text_power')).toBe(String(teamPower(game.role)));
});
