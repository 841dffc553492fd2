// Screens show what is so now, whatever has changed it and however the player heard of it.
import { expect, test, vi } from 'vitest';
import { FAIR_TICKET } from '../../content/events/rows';
import { modules } from '../../server/frame';
import { give } from '../../server/shared/holdings';
import { type Player, play, server } from '../driver';
import { loseAnswer } from '../support/gestures';

test('after a lost answer the yard shows the team as it is', async () => {
  const ann = await play('mid', 'en');
  const team = () => ann.texts('node_words/label_name');
  const before = team();
  loseAnswer(ann, 'Pet', 'joinFormation');
  ann.tap('node_pet1');
  ann.see('selectpettip');
  ann.tap('selectpettip/btn_right');
  ann.seconds(8);
  expect(team()).not.toEqual(before);
});

test('after a lost answer a second name is no longer said to be free, and what was typed stays', async () => {
  const ann = await play('mid', 'en');
  ann.open('prefab/playerinfo/rename');
  expect(ann.sees('text_1')).toBe(true);
  loseAnswer(ann, 'Player', 'modifyRoleName');
  ann.type('EditBox', 'Wanderer');
  ann.tap('btnOK');
  ann.seconds(8);
  expect(ann.role.my.Player.roleName).toBe('Wanderer');
  expect(ann.sees('text_1')).toBe(false);
  expect(ann.text('EditBox')).toBe('Wanderer');
});

/** The server gives something without being asked. */
async function gain(ann: Player, id: number, count: number) {
  (await server()).step(() => give(ann.role, { [id]: count }));
  ann.seconds(1);
}

test.each([
  ['Lucky Dip', 1115, 'text_token'],
  ['Cards Upstairs', 1116, 'text_token'],
  ['Who Is It', 1032, 'btn_turn/text_count'],
])('tickets that come while %s is open stand there', async (_, event, purse) => {
  const ann = await play('full', 'en');
  ann.client.hands.openEvent(event);
  ann.seconds(1);
  const shown = () => Number(ann.text(purse).split('/')[0]!.replaceAll(',', ''));
  const before = shown();
  await gain(ann, FAIR_TICKET, 7);
  expect(shown()).toBe(before + 7);
});

test('the Grand Meet asks for its ranking once more after midnight', async () => {
  const ann = await play('full', 'en');
  ann.open('ARENA_ONLINE');
  const asked = vi.spyOn(modules.get('OnlineBattle')!.requests as { query(p: unknown): void }, 'query');
  ann.jumpTo(new Date(2026, 0, 6, 0, 0, 1));
  ann.seconds(30);
  expect(asked).toHaveBeenCalledOnce();
});
