// Screens show what is so now, whatever has changed it and however the player heard of it.
import { expect, test, vi } from 'vitest';
import { FAIR_TICKET } from '../../content/events/rows';
import { modules } from '../../server/frame';
import { countOf, give } from '../../server/shared/holdings';
import { BOOKS } from '../../src/rules/arts';
import { constants } from '../../src/rules/constants';
import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import { type Player, play } from '../driver';
import { closeTip, loseAnswer } from '../support/gestures';

test('after a lost answer the yard shows the team as it is', async () => {
  const ann = await play('mid', 'en');
  const team = () => ann.texts('node_words/label_name');
  const before = team();
  loseAnswer(ann, 'Pet', 'joinFormation');
  ann.tap('node_pet1');
  ann.see('selectpettip');
  ann.tap('selectpettip/btn_right');
  // The answer does not come, so the names can change only once the client has found out the
  // team's state in another way. Eight seconds allow for that.
  ann.seconds(8);
  expect(team()).not.toEqual(before);
});

test('the yard is drawn without a fault while the news of a change in the team has come, and its answer has not', async () => {
  const ann = await play('mid');
  // One hero is taken out on the server without a tap by the player. The count is read at once,
  // with no time let pass, so the yard is drawn in the state between.
  ann.change(({ my }) => void Object.assign(Object.values(my.Pet.heroes).find(hero => hero.formation === 1)!, { formation: 0, formation_p: 0 }));
  expect(ann.client.hands.count('node_words/label_name')).toBe(5);
});

test('after a lost answer a second name is no longer said to be free, and what was typed stays', async () => {
  const ann = await play('mid', 'en');
  ann.open('prefab/playerinfo/rename');
  // The mark of the free renaming has to be there first, or its absence after the lost answer
  // would prove nothing.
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
function gain(ann: Player, id: number, count: number) {
  // The change is made on the server, and the second that follows lets the news reach the open
  // screen.
  ann.change(p => give(p, { [id]: count }));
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
  // Some purses show what is held against a price, and large numbers have commas: '1,234/10' is
  // read as 1234.
  const shown = () => Number(ann.text(purse).split('/')[0]!.replaceAll(',', ''));
  const before = shown();
  gain(ann, FAIR_TICKET, 7);
  expect(shown()).toBe(before + 7);
});

test('the Grand Meet asks for its ranking once more after midnight', async () => {
  const ann = await play('full', 'en');
  ann.open('ARENA_ONLINE');
  // The spy is set after the screen has opened, so its first question is not counted. The 30
  // seconds past midnight would show a second one.
  const asked = vi.spyOn(modules.get('OnlineBattle')!.requests as { query(p: unknown): void }, 'query');
  ann.jumpTo(new Date(2026, 0, 6, 0, 0, 1));
  ann.seconds(30);
  expect(asked).toHaveBeenCalledOnce();
});

test('after a lost answer a worn face and a taken chest of the road are no longer offered', async () => {
  const ann = await play('full', 'en');
  ann.open('prefab/playerinfo/changehead');
  const { x, y } = ann.client.hands.spot('lv_item');
  // The face is found by its distance from the list's own spot. The check below for face 2 shows
  // which one this touch picks.
  ann.touch(x - 78, y + 271);
  loseAnswer(ann, 'Player', 'modifyRoleFace');
  ann.tap('btn_use');
  ann.seconds(8);
  expect([ann.role.my.Player.face, ann.sees('btn_use')]).toEqual([2, false]);
  ann.tap('changehead/btn_close');

  ann.open('prefab/onhook/levelrewardtip');
  const first = () => ann.text('lv_cell_ts/label_condition');
  const before = first();
  loseAnswer(ann, 'NorCopy', 'takeSceneBox');
  ann.tap('lv_cell_ts/btn_get');
  closeTip(ann);
  // The first cell moves on to another condition once its chest counts as taken, although the
  // answer that said so was lost.
  expect(first()).not.toBe(before);
});

test('a task that is done while the list is open can be claimed there', async () => {
  const ann = await play('mid', 'en');
  ann.open('TASK');
  const ready = () => ann.texts('lv_task/btn_take/Label').length;
  const before = ready();
  // Seven deeds of this kind complete exactly one task of this account, hence the single further
  // button below.
  ann.change(p => p.did(constants.T_EQUIP_STRONG_CNT, 7));
  ann.seconds(1);
  expect(ready()).toBe(before + 1);
});

test('Maxims chosen for a breakthrough stay chosen over a lost connection', async () => {
  const ann = await play('full', 'en');
  ann.open('HEARTLAW_MAIN_VIEW', { sysId: SYS_VIEW_ENUM.HEARTLAW_CONTENT_INSIGHT });
  ann.tap('cost_3/icon_ts');
  ann.tap('tip_heartlaw_preview/icon');
  ann.tap('tip_heartlaw_preview/btn_ok');
  expect(ann.text('cost_3/text_have')).toBe('1');
  ann.break('closed');
  // The choice has not been sent yet, so the server could not give it back. The client has to keep
  // it while it connects again.
  ann.seconds(8);
  expect(ann.text('cost_3/text_have')).toBe('1');
});

test('what is chosen for salvage stays chosen, and is worth more when more of it comes', async () => {
  const ann = await play('mid', 'en');
  ann.open('ALTAR', { sysId: SYS_VIEW_ENUM.ALTAR_ARTIFACT_REMOVE });
  ann.tap('grid/icon');
  const [count, pages] = [ann.text('text_count'), ann.text('text_yield')];
  // Takes the first book of which the player holds at least one, as a count of 0 reads as false.
  // One more of it leaves the number of chosen kinds as it was but raises what they yield.
  gain(ann, BOOKS.find(book => countOf(ann.role, book))!, 1);
  expect(ann.text('text_count')).toBe(count);
  expect(ann.text('text_yield')).not.toBe(pages);
});

test('the next Chi to be made can be chosen while others still swirl', async () => {
  const ann = await play('full', 'en');
  ann.open('HOLY_GENIUS', { isMerging: true });
  const chosen = () => ann.client.hands.spot('grid/node_sel');
  const first = chosen();
  ann.tap('btn_merge');
  expect(ann.sees('icon_result')).toBe(false);
  // The next cell lies 128 to the right. The result is looked for before and after this touch, and
  // its absence both times shows that the choice was made while the merge was still running.
  ann.touch(first.x + 128, first.y);
  expect(ann.sees('icon_result')).toBe(false);
  expect(chosen().x).toBeGreaterThan(first.x);
});
