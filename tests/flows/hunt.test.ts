// The Treasure Hunt as it is played: clues, refreshes, and points taken from each other.
import { expect, test, vi } from 'vitest';
import { modules } from '../../server/frame';
import { countOf } from '../../server/shared/holdings';
import { holdersOf } from '../../server/shared/hunt/huntpoints';
import { placeIssue } from '../../server/shared/hunt/huntsites';
import { TANBAO_STATUS } from '../../src/rules/constants';
import { slotsOfLevel } from '../../src/rules/hunt';
import { usualPower } from '../../src/rules/neighbours';
import { HOUR } from '../../src/rules/time';
import { type Player, play, server } from '../driver';
import { closeTip, loseAnswer, tapAll } from '../support/gestures';
import { freePoint, readyToHunt } from '../support/hunting';
import { ordinary } from '../support/ordinary';
import { fight } from '../support/results';
import { visit } from '../support/testclient';

const [TOKENS, SCORE] = [40701, 40702];
/**
 * Reads the site anew on each call, so that a check after a step does not look at an old state.
 */
const site = (game: Player, mapId = 1) => game.role.my.TreasureHunt.sites[mapId];

/**
 * Expects the map screen to be open and the point to lie on the first tab of map 1. The button has
 * to say "challenge", which means that somebody holds the point; on a vacant one there would be no
 * fight to play.
 */
function fightFor(game: Player, slot: number) {
  tapAll(game, 'node_inlet_1', 'node_tab/tab_0', `point_${slot}`);
  expect(game.text('tip_tanbao_info/btn_ok')).toBe('挑战');
  tapAll(game, 'team_2', 'tip_tanbao_info/btn_ok');
  fight(game);
}

test('a newcomer finds the hunt, follows a clue, refreshes, buys tokens and makes a team', async () => {
  const world = await server();
  await ordinary(world, 'ann', { level: 90 });
  const game = await play('ann', 'en');
  // Gives the sites 1, 2 and 3 a fixed clue each before the screen opens, so that the texts and
  // points below do not depend on chance.
  world.step(() => [1003, 2001, 2006].map((issue, i) => placeIssue(game.role, site(game, i + 1), issue)));
  game.open('RISK', { isClearTips: true });
  tapAll(game, 'btn_tanbao', 'node_inlet_1');
  closeTip(game, 'getrewardtip');
  expect([game.text('node_item'), game.text('text_daily'), game.text('text_progress')]).toEqual(['Hunt Points 400', 'Hunts today: 1/30', '1/10']);
  expect(game.text('node_inlet_4/text_issue')).toBe('Opens in 1d');

  // The first attempt has to fail, because team 1 is still empty. The point's pop-up stays open
  // behind the team's screens, so once the team is saved the same button sends it out.
  tapAll(game, 'node_inlet_2', 'node_tab/tab_0', `point_${freePoint(game.role)}`, 'tip_tanbao_info/btn_ok');
  expect(game.text('flytip')).toContain('no heroes');
  tapAll(game, 'team_1', 'setformationtip/icon1', 'setteaminfotip/hero1', 'list/btn_right', 'setteaminfotip/btn_save', 'setformationtip/btn_save');
  tapAll(game, 'tip_tanbao_info/btn_ok', 'tip_tanbao_infolist/btn_close');
  expect(site(game, 2)).toMatchObject({ status: TANBAO_STATUS.ING, teamId: 1 });

  tapAll(game, 'btn_refresh', 'btn_skip', 'btn_cancel');
  // A refresh that was cancelled must not cost anything: all 60 tokens are still there. The next
  // one goes through and leaves 56, so it costs 4.
  expect(countOf(game.role, TOKENS)).toBe(60);
  tapAll(game, 'btn_refresh');
  expect(game.text('text_times')).toMatch(/^56\/60\(1[12]:\d\d\)$/);
  expect(game.text('node_inlet_1/text_issue')).not.toBe('No clue');
  tapAll(game, 'node_top/cell_item', 'confirmtip/btn_1', 'text_times', 'confirmtip/btn_2');
  // The same question is answered twice, first with no and then with yes. Only one purchase may
  // count, and 56 + 12 = 68 tokens confirm it.
  expect(game.text('confirmtip/text_content')).toContain('Bought so far: 1');
  expect(countOf(game.role, TOKENS)).toBe(68);
});

test('two players take a point from each other, each while the other is offline', async () => {
  const world = await server();
  // Bob's team has half the usual power for level 90, so that Ann's wins when she attacks his
  // point.
  const bob = await readyToHunt(world, 'bob', usualPower(90) / 2);
  await readyToHunt(world, 'ann');
  const slot = freePoint(bob);
  const visitor = await visit('bob', world);
  visitor.ask('TreasureHunt', 'startChallenge', 1, slot, 1);
  // Bob has to be gone before Ann plays, since the point is to be taken from somebody who is
  // offline.
  visitor.leave();

  const ann = await play('ann');
  ann.open('TANBAO_MAIN_VIEW', { isClearTips: true });
  fightFor(ann, slot);
  expect(ann.text('norcopywintip/text_bounty')).toBe('这块宝地归你了');
  closeTip(ann, 'norcopywintip');
  ann.see('tip_tanbao_infolist');
  expect(ann.text(`point_${slot}/text_name`)).toBe('ann');
  // Ann's site carries team 2, the one fightFor() sends, and Bob's is marked as broken off though
  // he has not been there.
  expect([site(ann).teamId, bob.my.TreasureHunt.sites[1].status]).toEqual([2, TANBAO_STATUS.BREAK]);

  // Bob is back and strikes while Ann looks at the list
  ann.jumpTo(new Date((ann.role.now + 300) * 1000));
  const again = await visit('bob', world);
  // Bob first clears the site that was broken off, then looks at the point, and only then strikes
  // back.
  again.ask('TreasureHunt', 'rewardMapData', 1);
  again.ask('TreasureHunt', 'pointInfo', 1, slot);
  again.ask('TreasureHunt', 'challengeInfo', 2, 1, slot, 1);
  ann.seconds(2);
  expect([ann.sees('tip_tanbao_infolist'), ann.text('node_inlet_1/text_state')]).toEqual([false, '被赶走']);
  tapAll(ann, 'node_inlet_1');
  closeTip(ann, 'getrewardtip');
  // The five minutes between her victory and his return are still paid, though she has lost the
  // point.
  expect(countOf(ann.role, SCORE)).toBe(20);
  tapAll(ann, 'node_inlet_1', 'btn_log');
  expect(ann.text('cell_tanbao_log/text_name')).toContain('bob');
});

test('the open list follows the neighbours on the hour, and a point that was vacant when it was tapped starts no fight', async () => {
  const world = await server();
  await readyToHunt(world, 'ann');
  const game = await play('ann', 'en');
  /** Opens the list at the end of an hour. The point is vacant now, and held in the next one. */
  const openList = () => {
    // The next full hour in seconds. At 7300 it is (2 + 1) * 3600 = 10800, and on a full hour it
    // is the following one, so there are always more than 30 seconds before it.
    const end = (Math.floor(game.role.now / HOUR) + 1) * HOUR;
    // Asks who will hold the points at another moment. The copy inherits everything from the role
    // and has only its own clock, so the real role keeps its time.
    const held = (now: number) => holdersOf(Object.create(game.role, { now: { value: now } }), 1);
    // Looks for a point that is vacant in the last second of the hour and held in the first second
    // of the next.
    const slot = slotsOfLevel(1).find(id => id % 100 < 10 && !held(end - 1).has(id) && held(end).has(id))!;
    game.jumpTo(new Date(1000 * (end - 30)));
    game.open('TANBAO_MAIN_VIEW', { isClearTips: true });
    tapAll(game, 'node_inlet_1', 'node_tab/tab_0');
    expect(game.text(`point_${slot}/text_name`)).toBe('Vacant');
    return { end, point: `point_${slot}` };
  };
  const first = openList();
  // The list was opened 30 seconds before the hour, so 40 seconds later it is 10 seconds past, and
  // the open list must show the new holder by itself.
  game.seconds(40);
  expect(game.text(`${first.point}/text_name`)).not.toBe('Vacant');

  const { end, point } = openList();
  game.tap(point);
  expect(game.text('tip_tanbao_info/btn_ok')).toBe('Occupy');
  // The pop-up was opened while the point was vacant and still offers to occupy it. The tap comes
  // after the change, so it has to be refused, and the button turns into a challenge.
  game.jumpTo(new Date(1000 * end));
  game.tap('tip_tanbao_info/btn_ok');
  game.seconds(1);
  expect([game.client.said.at(-1), game.text('tip_tanbao_info/btn_ok')]).toEqual(['This spot has just changed hands', 'Challenge']);
});

test('a lost fight changes nothing and leads back to the points', async () => {
  const world = await server();
  const bob = await readyToHunt(world, 'bob');
  // The reverse of the fight above: Ann's team is far below the usual power, so she loses and
  // Bob's name must stay.
  await readyToHunt(world, 'ann', usualPower(90) / 2.5);
  const slot = freePoint(bob);
  (await visit('bob', world)).ask('TreasureHunt', 'startChallenge', 1, slot, 1);
  const ann = await play('ann');
  ann.open('TANBAO_MAIN_VIEW', { isClearTips: true });
  fightFor(ann, slot);
  closeTip(ann, 'failtip');
  ann.see('tip_tanbao_infolist');
  expect([ann.text(`point_${slot}/text_name`), site(ann).status]).toEqual(['bob', TANBAO_STATUS.WAIT]);
});

test('a team is recalled, sent again, and its night is paid in the morning; no cell asks the server meanwhile', async () => {
  const slot = freePoint(await readyToHunt(await server(), 'ann'));
  const game = await play('ann');
  game.open('TANBAO_MAIN_VIEW', { isClearTips: true });
  // The same two taps do what the point's state allows: they send the team to a vacant point and
  // recall it from its own. Three calls therefore send, recall and send again.
  const act = () => tapAll(game, `point_${slot}`, 'tip_tanbao_info/btn_ok');
  tapAll(game, 'node_inlet_1', 'node_tab/tab_0');
  act();
  expect(game.text(`point_${slot}/text_name`)).toBe('ann');
  act();
  expect([game.text('flytip'), game.text(`point_${slot}/text_name`)]).toEqual(['这趟空手而归', '无人占领']);
  act();
  tapAll(game, 'tip_tanbao_infolist/btn_close');
  expect(game.text('node_inlet_1/text_state')).toMatch(/^00:28:[45]\d$/);

  // Spies on every request the module has, and only after the last tap, so that any call found
  // later was made by the screen itself.
  const asked = Object.keys(modules.get('TreasureHunt')!.requests!).map(name => vi.spyOn(modules.get('TreasureHunt')!.requests!, name));
  // Starts 3 seconds before the team is done and lets 30 pass, so the cell has to turn to
  // "finished" by its own clock.
  game.jumpTo(new Date((site(game).endTime - 3) * 1000));
  game.seconds(30);
  expect(game.text('node_inlet_1/text_state')).toBe('已完成');
  expect(asked.flatMap(request => request.mock.calls)).toEqual([]);
  for (const request of asked) request.mockRestore();

  game.days(1);
  game.see('onhookrewardtip');
  game.open('TANBAO_MAIN_VIEW', { isClearTips: true });
  tapAll(game, 'node_inlet_1');
  closeTip(game, 'getrewardtip');
  expect([game.text('node_item'), game.text('node_inlet_1/text_issue')]).toEqual(['探宝积分 116', '等待新线索']);
});

test('a lost connection leaves the map usable, and a finished team lights the red point though no clue can be followed', async () => {
  const world = await server();
  const slot = freePoint(await readyToHunt(world, 'ann'));
  const game = await play('ann');
  game.open('TANBAO_MAIN_VIEW', { isClearTips: true });
  tapAll(game, 'node_inlet_2', 'node_tab/tab_0', `point_${slot}`);
  game.break('closed');
  game.tap('tip_tanbao_info/btn_ok');
  game.seconds(20);
  // The first tap was lost with the connection. The pop-up is still open, so the same button is
  // enough and the point need not be chosen again.
  tapAll(game, 'tip_tanbao_info/btn_ok');
  expect(game.text(`point_${slot}/text_name`)).toBe('ann');

  // Site 1 has a clue again, but the day's 30 hunts are used up, so that clue may not light the
  // red point. What lights it later can only be the team on site 2, once its time is over.
  world.step(() => {
    placeIssue(game.role, site(game), 1001);
    game.role.my.TreasureHunt.hunt.dailyTask = { value: 30, rewardList: [1, 2, 3] };
  });
  game.open('RISK', { isClearTips: true });
  game.seconds(2);
  expect(game.sees('btn_tanbao/redPoint')).toBe(false);
  game.jumpTo(new Date(site(game, 2).endTime * 1000));
  game.seconds(7);
  expect(game.sees('btn_tanbao/redPoint')).toBe(true);
});

test('the open list shows a team that was sent out by a lost answer, and its gains can be collected there', async () => {
  const slot = freePoint(await readyToHunt(await server(), 'ann'));
  const game = await play('ann', 'en');
  game.open('TANBAO_MAIN_VIEW', { isClearTips: true });
  tapAll(game, 'node_inlet_1', 'node_tab/tab_0', `point_${slot}`);
  // Has to be set before the tap. The server sends the team out, but the page does not hear of it
  // and has to find out by itself within the 10 seconds below.
  loseAnswer(game, 'TreasureHunt', 'startChallenge');
  game.tap('tip_tanbao_info/btn_ok');
  game.seconds(10);
  expect([game.sees('tip_tanbao_info'), game.text(`point_${slot}/text_name`)]).toEqual([false, 'ann']);

  game.jumpTo(new Date((site(game).endTime + 5) * 1000));
  // A tap on his own finished point collects instead of opening the pop-up. The site is then free
  // again, with team 0, and the list closes.
  tapAll(game, `point_${slot}`);
  closeTip(game);
  expect([game.sees('tip_tanbao_infolist'), site(game).teamId, countOf(game.role, SCORE)]).toEqual([false, 0, 120]);
});
