// Formations, the Five Peaks, the Core, Maxims and the Portrait Hall, as a player meets them.
import { expect, test, vi } from 'vitest';
import dantianyiqi from '../../content/tables/dantianyiqi';
import xinfaconfig from '../../content/tables/xinfaconfig';
import zhenfa from '../../content/tables/zhenfa';
import { modules } from '../../server/frame';
import { teamPower } from '../../server/shared/heroes';
import { countOf, give } from '../../server/shared/holdings';
import { rowOf } from '../../server/shared/tables';
import { type Player, play } from '../driver';
import { openingBuffs } from '../support/battles';
import { loseAnswer } from '../support/gestures';

/** Does something that changes the team's power; client and server then agree on it. */
function changesPower(game: Player, ...taps: string[]): void {
  // The taps are judged together: power is read once before the first and once after the last. A
  // tap that merely opens a tab or a list can thus share a call with the one that counts.
  const before = teamPower(game.role);
  for (const name of taps) game.tap(name);
  // Gives the answer time to arrive, as the client's own figure is compared as well as the
  // server's.
  game.seconds(0.5);
  expect(teamPower(game.role)).not.toBe(before);
  expect(game.client.innards.heldPower()).toBe(teamPower(game.role));
}
function closeReward(game: Player): void {
  game.see('getrewardtip');
  game.seconds(1);
  game.touch(0, 625);
}
const nextSaturday = ({ role }: Player): Date => {
  const today = new Date(1000 * role.now);
  // This is the Saturday of the week after, at noon, so the clock moves at least seven days
  // forward. On a Wednesday (3) it adds 13 - 3 = 10 days, on a Saturday (6) 7, on a Sunday (0) 13.
  // Date carries days past the end of a month into the next.
  return new Date(today.getFullYear(), today.getMonth(), today.getDate() + 13 - today.getDay(), 12);
};

test('a Formation is activated, fed, starred and given to the team', async () => {
  const game = await play('mid', 'en');
  game.open('ZHENFA');
  // Seven steps to the right lead to Formation 8, which the check of arrays[8] below relies on.
  for (let i = 0; i < 7; i++) game.tap('btn_right');
  game.tap('tab_1');
  expect(game.client.said.at(-1)).toBe('Activate this Formation first');
  game.tap('btn_active');
  game.tap('tab_1');
  changesPower(game, 'btn_upgrade');
  changesPower(game, 'btn_onekey');
  changesPower(game, 'tab_2', 'btn_star');
  expect(game.role.my.ZhenFa.arrays[8]).toMatchObject({ level: 1, star: 1 });

  game.tap('btn_go');
  game.see('zhenfaselecttip');
  game.seconds(1);
  game.tap('btn_select');
  // What the pop-up gives to the team is Formation 2, not the one that was just raised.
  expect(game.role.my.ZhenFa.slots[1].arrayID).toBe(2);
  game.tap('zhenfaselecttip/btn_close');
  expect(game.text('label_zhenfa')).toBe('Round the Stove');
});

test("the buffs of a Formation, a Maxim and a Core are there when a fight begins, a rival's too", async () => {
  const rival = await play('full');
  const game = await play('full');
  // Both accounts are 'full', so one list of wanted buffs holds for either side.
  game.client.fights.beginFriendlyFight(rival.role.id);
  game.see('battleview');
  const given = openingBuffs(game.client.innards.battleConfig());

  // The Core's row keeps several buffs in one string, parted by semicolons, while the other two
  // rows give one each.
  const wanted = [rowOf(zhenfa, 1)!.buffid35, rowOf(xinfaconfig, 190702)!.battleBuff, ...rowOf(dantianyiqi, 2)!.buffID.split(';')];
  // Entries 0 and 6 stand for the two sides. Other buffs may be there too, as arrayContaining asks
  // just for the wanted ones.
  for (const first of [0, 6]) expect(given[first]).toEqual(expect.arrayContaining(wanted));
});

test('a Peak Lord is fought, and the way leads back to his peak, where it can be swept', async () => {
  const game = await play('full', 'en');
  // Peak 1 is not open every day, as the next test shows, so the day has to be chosen before the
  // screen is opened.
  game.jumpTo(nextSaturday(game));
  game.open('ZHENFA_COPY');
  game.tap('peak_1/Text_name');
  game.see('zhenfacopystageview');
  game.tap('btn_fight');
  game.see('bossbar');
  // The fight runs second by second until its result shows. After 300 seconds the loop gives up,
  // and the checks below then fail instead of the test hanging.
  for (let seconds = 0; seconds < 300 && !game.sees('label_word'); seconds++) game.seconds(1);
  expect(game.role.my.ZhenFaCopy[1]).toMatchObject({ stageID: 10, challenges: 1 });
  for (let taps = 0; taps < 5 && game.sees('label_word'); taps++) game.touch(0, -600);
  game.see('beyond');
  expect(game.text('beyond/text_level')).toBe('Level 1');

  game.tap('ad');
  closeReward(game);
  game.tap('btn_buy');
  game.tap('buytip/btn_buy');
  game.tap('buytip/btn_cancel');
  expect(game.text('text_count')).toBe('Attempts left today: 2');
  game.tap('btn_return');
  game.seconds(2);
  expect(game.client.hands.top()).toBe('zhenfacopyview');
});

test('a peak that closes at midnight sells nothing more to who still stands on it', async () => {
  const game = await play('mid', 'en');
  // setHours returns milliseconds, here those of Saturday 0:00. Two days less is Thursday 0:00,
  // and the jump goes to 20 seconds before that, so the 30 seconds below run past midnight with
  // the pop-up open.
  const thursday = nextSaturday(game).setHours(0, 0, 0) - 2 * 86_400_000;
  game.jumpTo(new Date(thursday - 20_000));
  game.open('ZHENFA_COPY');
  game.tap('peak_1/Text_name');
  game.see('zhenfacopystageview');
  game.tap('btn_buy');
  game.see('buytip');
  game.seconds(30);
  expect([game.sees('buytip'), game.sees('btn_buy')]).toEqual([false, false]);
});

test('the Five Peaks lead on to a peak only from its fight', async () => {
  const game = await play('mid', 'en');
  game.jumpTo(nextSaturday(game));
  // Stage 99 is beyond this account's strength, so the second fight below ends in failtip.
  game.change(({ my }) => Object.assign(my.ZhenFaCopy[1], { stageID: 99 }));
  game.open('ZHENFA_COPY');
  const enter = () => {
    game.tap('peak_1/Text_name');
    game.see('zhenfacopystageview');
  };
  enter();
  // First way out: the fight is asked for but its answer is lost. Going back afterwards has to end
  // at the list of peaks and not lead on to the peak again.
  loseAnswer(game, 'Pet', 'queryTeamAttr');
  game.tap('btn_fight');
  game.seconds(10);
  game.tap('btn_return');
  game.seconds(2);
  expect(game.client.hands.top()).toBe('zhenfacopyview');

  enter();
  game.tap('btn_fight');
  for (let seconds = 0; seconds < 300 && !game.sees('failtip'); seconds++) game.seconds(1);
  // Second way out: the player leaves a defeat through one of its hints. Opening the Five Peaks
  // later has to stay at the list, and the two seconds give a wrong step onward time to happen.
  game.tap('btn_obtainWay_1');
  game.open('ZHENFA_COPY');
  game.seconds(2);
  expect(game.client.hands.top()).toBe('zhenfacopyview');
});

test('the Core opens with its level, and is asked for each point once', async () => {
  const game = await play('mid');
  // The spy still lets each call through and merely counts it.
  const asked = vi.spyOn(modules.get('DanTian')!.requests!, 'callSync');
  game.change(({ my }) => void (my.Player.level = 75));
  game.seconds(5);
  expect(asked).toHaveBeenCalledTimes(1);
  game.open('DANTIAN_GENIUS');
  // next is in seconds. The clock stops 20 seconds short of the next point, and the 60 seconds
  // that follow carry the open screen past it.
  game.jumpTo(new Date(1000 * (game.role.my.DanTian.backpack.next - 20)));
  game.seconds(60);
  expect(game.text('yungong/text_count')).toBe('点数 1/1');
  // One question came with the level, which leaves two for opening the screen and for the new
  // point. Asking again every second would go far beyond three.
  expect(asked.mock.calls.length).toBeLessThanOrEqual(3);

  game.days(1);
  // After a day away the idle reward comes up first, so it is awaited before the Core is opened
  // again.
  game.see('onhookrewardtip');
  game.open('DANTIAN_GENIUS');
  const { total } = game.role.my.DanTian.backpack;
  expect(game.text('yungong/text_count')).toBe(`点数 ${total}/${total}`);
  game.change(p => give(p, { 230101: 1 }));
  for (let i = 0; i < 5; i++) game.tap('column_1/btn_more');
  changesPower(game, 'column_1/btn_add_1', 'btn_use');
  changesPower(game, 'column_1/btn_add_1', 'btn_remove');
  // The module is shared by the tests of this file, so the spy must not outlive this one.
  asked.mockRestore();
});

test('Currents are merged, and the last point is hurried', async () => {
  const game = await play('full');
  game.open('DANTIAN_GENIUS');
  for (const name of ['btn_speed', 'btn_item', 'btn_ok', 'btn_close']) game.tap(name);
  expect([game.role.my.DanTian.backpack.total, game.sees('btn_speed')]).toEqual([150, false]);

  game.tap('tab_2302');
  for (let i = 0; i < 5; i++) game.tap('levels/icon');
  expect(game.text('text_chance')).toBe('成功率：40%');
  game.tap('btn_merge');
  closeReward(game);
  // The merge hangs on the 40% shown above. The account starts with 12 Currents of this kind, and
  // either five go, which leaves 7, or one goes, which leaves 11.
  expect([7, 11]).toContain(countOf(game.role, 230101));
  game.tap('btn_onekey');
  closeReward(game);
  // Merging takes five of a kind, so none of the four lower kinds may have five left.
  expect([230101, 230102, 230103, 230104].filter(id => countOf(game.role, id) >= 5)).toEqual([]);
});

test('a merge whose answer is lost holds nothing up', async () => {
  const game = await play('full');
  game.open('DANTIAN_GENIUS');
  game.tap('tab_2302');
  // The line stays up but says nothing, so the client has to give up waiting by itself. The 60
  // seconds leave room for that, and the confirm pop-up then offers the way on.
  game.break('silent');
  game.tap('btn_onekey');
  game.seconds(60);
  game.tap('confirmtip/btn_1');
  game.seconds(2);
  // All 12 are still there: the merge did not take place, and the next one starts from the full
  // number.
  expect(countOf(game.role, 230101)).toBe(12);
  game.tap('btn_onekey');
  closeReward(game);
  expect(countOf(game.role, 230101)).toBeLessThan(5);
});

test('a Maxim is pondered, swapped, put aside and taken up again', async () => {
  const game = await play('full');
  game.open('TEAM');
  game.tap('btn_heartlaw');
  game.see('view_heartlaw_main');
  expect(game.client.hands.read()).toContain('心法信息');
  game.tap('btn_insight');
  expect(game.client.said.at(-1)).toBe('心法还没选够');
  changesPower(game, 'cost_3/icon_ts', 'grid/icon', 'btn_ok', 'btn_insight');
  changesPower(game, 'tab_3710', 'info/btn_exchange', 'list/btn_exchange');
  expect(game.text('info/text_name')).toBe('灯别吹');
  // Five Maxims are worn and each one counts towards power. With the last one gone the screen
  // gives way to teamview.
  for (let i = 0; i < 5; i++) changesPower(game, 'btn_takeoff');
  game.see('teamview');
  changesPower(game, 'btn_heartlaw', 'btn_wear');
});

test('a Maxim that was put aside while the connection was lost has left the strip', async () => {
  const game = await play('full');
  loseAnswer(game, 'HeartLaw', 'takeOff');
  game.open('HEARTLAW_MAIN_VIEW', { sysId: 3710 });
  const shown = game.text('info/text_name');
  game.tap('btn_takeoff');
  // Ten seconds leave time to connect again and to learn what the server has done meanwhile.
  game.seconds(10);
  expect(game.text('info/text_name')).not.toBe(shown);
});

test('the Maxim that is shown after another was put aside is shown again after a visit elsewhere', async () => {
  const game = await play('full');
  game.open('HEARTLAW_MAIN_VIEW', { sysId: 3710 });
  game.tap('btn_right');
  game.tap('btn_right');
  const name = () => game.text('info/text_name');
  const removed = name();
  game.tap('btn_takeoff');
  game.seconds(1);
  const shown = name();
  game.open('TERRITORY');
  game.tap('btn_return');
  game.seconds(1);
  // Two things in one check: the name after the visit is the one shown before it, and that one is
  // not the Maxim that was put aside.
  expect([name(), shown]).toEqual([shown, expect.not.stringMatching(removed)]);
});

test('the Portrait Hall gives shards until the Pigment is gone', async () => {
  const game = await play('full', 'en');
  // One exchange costs 5 Pigment. From 7 the first leaves 2, which is the '2/5' at the end, and
  // the second is turned down.
  game.change(({ my }) => Object.assign(my.Item, { 41001: 7 }));
  game.open('GODWILL');
  game.tap('tab_1');
  game.tap('page_2/panel_touch');
  // match gives a list with one entry, which Number turns into the number itself.
  const shards = () => Number(game.text('text_shards').match(/\d+/));
  const before = shards();
  game.tap('btn_exchange');
  closeReward(game);
  game.tap('btn_exchange');
  expect(game.client.said.at(-1)).toBe('Not enough Pigment');
  game.tap('obtainwaytip/btn_close');
  expect([shards(), game.text('text_cost')]).toEqual([before + 10, '2/5']);
});
