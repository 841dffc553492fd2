import { expect, test } from 'vitest';
import { heroPower, teamOf, teamPower } from '../../server/shared/heroes';
import { play } from '../driver';

const strength = (words: string) => Number(words.replace(/\D/g, ''));

test('somebody else takes a place in the team, and stays there', async () => {
  const game = await play('mid');
  game.open('TEAM');
  expect(game.text('label_name')).toBe('石铁');
  game.tap('slots/slot2');
  expect(game.text('label_name')).toBe('燕烈');

  game.tap('btn_change');
  const [, next] = game.texts('selectpettip/label_name'); // the first one stands there now
  game.tap('list/btn_right');
  expect(game.sees('selectpettip')).toBe(false);
  expect(game.text('teamview/label_name')).toBe(next);
  game.open('ONHOOK');
  game.open('TEAM');
  expect(game.text('label_name')).toBe(next);
});

test("client and server agree on everybody's power", async () => {
  const game = await play('mid'); // from a million on, only the first digits are shown
  game.open('TEAM');
  const shown = [1, 2, 3, 4, 5, 6].map(place => {
    if (place > 1) game.tap(`slots/slot${place}`);
    return Number(game.text('teamview/label_power'));
  });
  expect(shown).toEqual(teamOf(game.role).map(([id]) => heroPower(game.role, id)));
  expect(shown.reduce((sum, power) => sum + power)).toBe(teamPower(game.role));
});

test('heroes change their places in battle', async () => {
  const game = await play('mid');
  game.open('TEAM');
  game.tap('btn_formation');
  expect(game.text('cell1/label_name')).toBe('石铁');
  game.drag('cell1', 218, 0);
  expect([game.text('cell1/label_name'), game.text('cell2/label_name')]).toEqual(['燕烈', '石铁']);
  game.drag('cell1', 0, 90); // nobody there
  expect(game.text('cell1/label_name')).toBe('燕烈');
  game.tap('btn_close');
  game.tap('btn_formation');
  expect([game.text('cell1/label_name'), game.text('cell2/label_name')]).toEqual(['燕烈', '石铁']);
});

test('a line-up of two teams is put together, saved, and found again', async () => {
  const game = await play('mid');
  const open = () => game.open('prefab/tips/setformationtip', { typ: 5, teamNum: 2, sysID: 5500 });
  const put = (slot: string) => {
    game.tap(slot);
    game.tap('setteaminfotip/hero1');
    game.tap('list/btn_right');
    game.tap('setteaminfotip/btn_save');
  };
  open();
  put('icon1');
  const power = strength(game.texts('setformationcell/label_power')[0]!);
  expect(power).toBeGreaterThan(0);
  game.drag('icon1', 0, -240); // to the same place of the team below
  expect(game.texts('setformationcell/label_power').map(strength)).toEqual([0, power]);
  put('icon1');
  const saved = game.texts('setformationcell/label_power');
  game.tap('setformationtip/btn_save');
  expect(game.sees('setformationtip')).toBe(false);
  game.days(1);
  open();
  expect(game.texts('setformationcell/label_power')).toEqual(saved);
});

test('heroes are found by camp, looked at one after the other, and told of in the handbook', async () => {
  const game = await play('mid');
  game.open('PET_LIST');
  expect(game.texts('list/text_name')).toHaveLength(13);
  game.tap('camp2');
  const flame = game.texts('list/text_name');
  expect(flame).toContain('燕烈');
  game.tap('list/panel_touch');
  expect(game.text('funcsview/label_name')).toBe(flame[0]);
  game.tap('btn_left');
  expect(game.text('funcsview/label_name')).toBe(flame.at(-1));
  game.tap('btn_return');

  game.tap('btn_handbook');
  expect(game.text('label_progress')).toBe('月栈侠客(0/15)');
  game.tap('scroll/panel_touch');
  expect(game.text('pethandbookinfotip/label_name')).toBe('浮灯');
});
