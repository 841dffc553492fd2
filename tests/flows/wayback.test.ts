// Whoever leaves a screen, to fetch something or to look something up, comes back to where he was.
import { expect, test } from 'vitest';
import { calendar, EVENT_ID } from '../../content/events/calendar';
import { systemtable } from '../../src/main/system/systemtable';
import { SYS_VIEW_ENUM as S, SYS_VIEW_TYPE } from '../../src/rules/systems';
import { play } from '../driver';
import { allScreens } from '../support/screenlist';

test('every screen opens on the tab that was left, but on its first when it is opened anew', { timeout: 60_000 }, async () => {
  const game = await play('full', 'en');
  const isChosen = (tab: string) => game.sees(`${tab}/node_sel`);
  const wrong: string[] = [];
  let left = 0;
  for (const { name, id } of allScreens) {
    if (systemtable[id]?.viewType === SYS_VIEW_TYPE.TIP || id === S.MINING_MAIN_VIEW) continue;
    game.open(name);
    game.seconds(0.5);
    const other = game.client.hands.buttons().find(button => button.name.startsWith('tab_') && !isChosen(button.name))?.name;
    if (!other) continue;
    left++;
    game.tap(other);
    game.open('MINING_MAIN_VIEW');
    game.tap('btn_return');
    game.seconds(1);
    if (!isChosen(other)) wrong.push(`${name} forgets ${other}`);
    game.open('MINING_MAIN_VIEW');
    game.open(name);
    game.seconds(0.5);
    if (isChosen(other)) wrong.push(`${name} opens on ${other}`);
  }
  expect(wrong).toEqual([]);
  expect(left).toBeGreaterThan(10);
});

test.each([
  ['ZHENFA', 'info/text_name'],
  ['HEARTLAW_MAIN_VIEW', 'insight/text_name'],
])('%s opens on what was chosen there', async (screen, name) => {
  const game = await play('full', 'en');
  game.open(screen);
  const first = game.text(name);
  game.tap('btn_right');
  const chosen = game.text(name);
  game.open('MINING_MAIN_VIEW');
  game.tap('btn_return');
  game.seconds(1);
  expect(game.text(name)).toBe(chosen);
  game.open('MINING_MAIN_VIEW');
  game.open(screen);
  expect([first, chosen]).toEqual([game.text(name), expect.not.stringMatching(first)]);
});

test('a screen of several events comes back with the one that was left, and opens anew on its first', async () => {
  const game = await play('full', 'en');
  const openRoadwork = () => {
    game.client.hands.openEvent(EVENT_ID.MEND_THE_ROAD);
    game.seconds(1);
  };
  openRoadwork();
  const { x, y } = game.client.hands.spot('lv_icons/c_activityicon');
  game.touch(x + 156, y);
  game.open('MINING_MAIN_VIEW');
  game.tap('btn_return');
  game.seconds(1);
  expect([game.sees('activitytip117'), game.sees('activitytip118')]).toEqual([false, true]);
  openRoadwork();
  expect([game.sees('activitytip117'), game.sees('activitytip118')]).toEqual([true, false]);
});

test('an event waits below the one to which its page has led', async () => {
  const game = await play('full', 'en');
  for (const id of Object.keys(game.role.my.Item)) delete game.role.my.Item[id as never];
  game.restart();
  game.enter();
  game.client.hands.openEvent(calendar.find(({ tp }) => tp === 303)!.id);
  game.seconds(1);
  game.tap('btn_one/btn_draw');
  game.see('obtainwaytip');
  game.seconds(1);
  game.tap('btn_go');
  game.seconds(1);
  expect(game.sees('themecall')).toBe(false);
  game.tap('activitygrouptip/btn_close');
  game.tap('obtainwaytip/btn_close');
  expect(game.sees('themecall')).toBe(true);
});
