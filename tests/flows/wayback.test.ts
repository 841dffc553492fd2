// Whoever leaves a screen, to fetch something or to look something up, comes back to where he was.
import { expect, test } from 'vitest';
import { calendar, EVENT_ID } from '../../content/events/calendar';
import { setting } from '../../server/shared/tables';
import { systemtable } from '../../src/main/system/systemtable';
import { SYS_VIEW_ENUM as S, SYS_VIEW_TYPE } from '../../src/rules/systems';
import { play, shared } from '../driver';
import { allScreens } from '../support/screenlist';

test('every screen opens on the tab that was left, but on its first when it is opened anew', { timeout: 60_000 }, async () => {
  const game = await play('full', 'en');
  const isChosen = (tab: string) => game.sees(`${tab}/node_sel`);
  const wrong: string[] = [];
  let left = 0;
  for (const { name, id } of allScreens) {
    // Tips are left out, and so is the mining screen, because the test uses it as the place to go
    // to in between.
    if (systemtable[id]?.viewType === SYS_VIEW_TYPE.TIP || id === S.MINING_MAIN_VIEW) continue;
    game.open(name);
    game.seconds(0.5);
    // Picks a tab that isn't chosen now; a screen without one has nothing to remember and is
    // passed over.
    const other = game.client.hands.buttons().find(button => button.name.startsWith('tab_') && !isChosen(button.name))?.name;
    if (!other) continue;
    left++;
    game.tap(other);
    game.open('MINING_MAIN_VIEW');
    // Going back must restore the tab that was left, whereas opening the screen by name, further
    // down, must not.
    game.tap('btn_return');
    game.seconds(1);
    if (!isChosen(other)) wrong.push(`${name} forgets ${other}`);
    game.open('MINING_MAIN_VIEW');
    game.open(name);
    game.seconds(0.5);
    if (isChosen(other)) wrong.push(`${name} opens on ${other}`);
  }
  expect(wrong).toEqual([]);
  // Guards against a loop that skipped nearly everything and so found nothing wrong.
  expect(left).toBeGreaterThan(10);
});

/**
 * Each row below takes its game from here, and so begins by opening TERRITORY, whatever an earlier
 * row has left behind.
 */
const collector = shared(() => play('full', 'en'));

// The taps change something on the screen after it has opened, and the last column names a label
// whose text tells the states apart. Where a tap closes a tip, the list of open screens tells them
// apart as well.
test.each<[screen: string, params: object, taps: string[], shows: string]>([
  ['TEAM', { slotIdx: 3 }, ['slot5'], 'label_name'],
  ['TEAM', { isZhenfa: true }, ['zhenfaselecttip/btn_close', 'formationtip/btn_close'], 'label_name'],
  ['EQUIP_GENIUS', { pos: 2, index: 2 }, ['btn_right', 'icon4'], 'label_name'],
  ['DANTIAN_GENIUS', { slotIdx: 2 }, ['heroes/icon'], 'yungong/text_power'],
  ['ZHENFA', { index: 2 }, ['btn_right'], 'info/text_name'],
  ['HEARTLAW_MAIN_VIEW', { index: 2 }, ['btn_right'], 'insight/text_name'],
  ['SHENBING_MAIN_VIEW', {}, ['btn_right'], 'text_hero'],
  ['PRIVILEGE', { index: 1 }, ['tab_2'], 'node_sel/text'],
  ['SHOP2', { shopType: 101 }, ['tab_102'], 'node_sel/text'],
  ['GUILD_COPY', { boss: 2 }, ['btn_right'], 'text_name'],
  ['SUMMON', {}, ['Btn_1'], 'btn_one/text_count'],
  ['CAMP_SUMMON', {}, ['node_camp2'], 'lv_content/text_name'],
  ['TRIAL_ROAD', { mapID: 1, sceneID: 2 }, ['trialroadtip/btn_close'], 'text_title'],
  ['ARENA_BASE', { isBattle: true }, ['arenachallengetip/btn_close'], 'text_title'],
  ['ARTIFACT_COPY', { groupID: 1 }, ['artifactbattletip/btn_close'], 'text_title'],
  ['MINING_MAIN_VIEW', { sysId: S.MINING_CONSTENT_STORAGE, tip: true }, ['tip_mining_itematlas/btn_close'], 'node_sel/text'],
  ['TANBAO_MAIN_VIEW', { tip: true, index: 1 }, ['tip_tanbao_rank/btn_close'], 'text_title'],
])('%s, opened with %o, comes back as it was left, and opens anew as it is asked to', async (screen, params, taps, shows) => {
  const game = await collector();
  const now = () => [...game.client.hands.screens(), ...game.texts(shows)];
  game.open('TERRITORY');
  // A copy is handed over each time, so nothing the screen does to its parameters can reach the
  // second opening.
  game.open(screen, { ...params });
  const first = now();
  for (const tap of taps) game.tap(tap);
  const left = now();
  game.open('TERRITORY');
  game.tap('btn_return');
  game.seconds(1);
  expect(now()).toEqual(left);
  game.open('TERRITORY');
  game.open(screen, { ...params });
  // Opened anew, the screen must look as it did at first. The second half demands that the taps
  // had made a difference, since otherwise coming back "as it was left" would prove nothing.
  expect([first, left]).toEqual([now(), expect.not.arrayContaining(first)]);
});

test('the way back leads to Line-up also when its button was tapped again, or that of a hub that is still locked', async () => {
  const game = await play('mid', 'en');
  // One level below the one in the setting keeps the hub behind btn_5 locked, so tapping it leads
  // nowhere and must not disturb the way back.
  game.change(({ my }) => void (my.Player.level = setting('open_lv_xiaoyouxi') - 1));
  for (const hub of ['btn_4', 'btn_5']) {
    game.tap('btm/btn_4');
    game.tap(`btm/${hub}`);
    game.tap('btn_handbook');
    game.tap('btn_return');
    expect(game.sees('teamview')).toBe(true);
  }
});

test('a screen of several events comes back with the one that was left, and opens anew on its first', async () => {
  const game = await play('full', 'en');
  const openRoadwork = () => {
    game.client.hands.openEvent(EVENT_ID.MEND_THE_ROAD);
    game.seconds(1);
  };
  openRoadwork();
  const { x, y } = game.client.hands.spot('lv_icons/c_activityicon');
  // 156 to the right of the first icon lies the next event's; the first icon's place serves as the
  // measure because the icons share one name.
  game.touch(x + 156, y);
  game.open('MINING_MAIN_VIEW');
  game.tap('btn_return');
  game.seconds(1);
  // After the return the second event is open, 118 and not 117; opened anew, it is the other way
  // round.
  expect([game.sees('activitytip117'), game.sees('activitytip118')]).toEqual([false, true]);
  openRoadwork();
  expect([game.sees('activitytip117'), game.sees('activitytip118')]).toEqual([true, false]);
});

test('an event waits below the one to which its page has led', async () => {
  const game = await play('full', 'en');
  // With no items left the draw can't be paid, and so its button leads to the tip that tells where
  // to get them. The restart brings the empty bag to the client.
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
  // While the other event is open the first is out of sight, but it isn't closed: once the event
  // and the tip above it are put away, it shows again.
  expect(game.sees('themecall')).toBe(false);
  game.tap('activitygrouptip/btn_close');
  game.tap('obtainwaytip/btn_close');
  expect(game.sees('themecall')).toBe(true);
});
