// Whatever the server answers, or doesn't, the player has a way on.
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { modules, refuse } from '../../server/frame';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { expToNext } from '../../src/rules/pacing';
import { type Player, play, shared } from '../driver';
import { closeTip, loseAnswer } from '../support/gestures';
import { taught } from '../support/taught';

/** The ways in which a request may fail. */
const MISHAPS = {
  // Takes a player it doesn't need, so that both mishaps can be called in the same way.
  refused: (_game: Player) => refuse('common_func_disable'),
  'lost with its connection': (game: Player) => game.break('closed'),
};
type Mishap = keyof typeof MISHAPS;
const EACH = Object.keys(MISHAPS) as Mishap[];

function spoil(game: Player, module: string, request: string, how: Mishap) {
  // Only the next call goes wrong. Later ones reach the real request again, and the spy goes on
  // counting them, so a test can tell one question from two.
  const spy = vi.spyOn(modules.get(module)!.requests as Record<string, () => void>, request).mockImplementationOnce(() => MISHAPS[how](game));
  // Restores the request even when the test fails halfway, which matters because the modules are
  // shared between tests.
  onTestFinished(() => spy.mockRestore());
  return spy;
}

const regulars = { mid: shared(() => play('mid')), full: shared(() => play('full')) };
/** The same player for many tests, on the idle screen. */
async function regular(account: keyof typeof regulars = 'mid'): Promise<Player> {
  // What one test does to this player stays for the next ones. Going back to the idle screen
  // resets the view but not what the player owns.
  const game = await regulars[account]();
  game.open('ONHOOK', { isClearTips: true });
  return game;
}

describe.each(EACH)('a request is %s', how => {
  test.each([
    ['EQUIP_GENIUS', 'btn_grow', 'Equip', 'oneKeyEnhance'],
    ['TIP_RECRUIT_UPGRADE', 'btn_upgrade', 'PetBox', 'upgrade'],
    ['prefab/onhook/speedrewardtip', 'btn_ok', 'Onhook', 'speedAward'],
  ])('on %s: %s asks once for two taps, and again afterwards', async (screen, button, module, request) => {
    const game = await regular();
    game.open(screen, { pos: 2, index: 1, pageIdx: 2 });
    const asked = spoil(game, module, request, how);
    game.client.hands.press(button);
    game.client.hands.press(button);
    game.seconds(3);
    // The second press came before the failure was known and asked nothing. The tap below comes
    // after it and has to ask again, so a button that stays locked fails there.
    expect(asked).toHaveBeenCalledTimes(1);
    game.tap(button);
    expect(asked).toHaveBeenCalledTimes(2);
  });

  test('it reported a fight: the player is led off the field, and can fight again', async () => {
    const game = await play('mid');
    // The spy must be in place before the fight starts, since the client reports the fight by
    // itself when it ends.
    const reported = spoil(game, 'NorCopy', 'challenge', how);
    setOut(game);
    until(game, () => reported.mock.calls.length > 0);
    game.seconds(5);
    // coming back after a fight of over a minute pays for the idling
    if (game.sees('onhookrewardtip')) closeTip(game, 'onhookrewardtip');
    // The whole list of screens is compared, so neither the field nor a pop-up of the result may
    // remain. traveltip is open again, which is why btn_travel can be tapped straight away.
    expect(game.client.hands.screens()).toEqual(['onhookview', 'top', 'btm', 'traveltip']);
    game.tap('btn_travel');
    game.see('battleview');
  });

  test('it asked for the next fight: the player is led off the field', async () => {
    const game = await lose();
    // This is spoiled after the defeat, because the first fight needs the same request to begin.
    spoil(game, 'Pet', 'queryTeamAttr', how);
    game.tap('btn_continue');
    game.seconds(3);
    expect(game.sees('battleview')).toBe(false);
    expect(game.sees('onhookview')).toBe(true);
    // a refusal says why by itself
    expect(game.client.said.includes('没能开战，请再试一次')).toBe(how !== 'refused');
  });
});

test.each([
  ['ARENA_BREAK', 'BreakBattle', 'query', 'lv_opponent/text_name'],
  ['RANK', 'Rank', 'getRank', 'lv_rank/text_name'],
])('%s asks again when the connection is lost before its data has come', async (screen, module, request, part) => {
  const game = await regular();
  // The mishap meets the question that the opening screen asks. A name can then appear in the list
  // only if the client asks a second time.
  spoil(game, module, request, 'lost with its connection');
  game.open(screen);
  game.see(part);
});

test.each([
  ['ARENA_BREAK', 'BreakBattle'],
  ['prefab/arena/arenachallengetip', 'Arena'],
])('%s shows the new opponents although their answer was lost', async (screen, module) => {
  const game = await regular();
  const names = () => game.texts('lv_opponent/text_name');
  game.open(screen);
  const before = names();
  loseAnswer(game, module, 'refresh');
  game.tap('btn_refresh');
  game.seconds(3);
  const shown = names();
  // Leaving and coming back draws the list anew, which gives the names to compare with.
  game.open('MAIN');
  game.open(screen);
  // The names shown after the lost answer must be those of the fresh list, and at least one of the
  // old ones must be missing from them.
  expect([shown, shown]).toEqual([names(), expect.not.arrayContaining(before)]);
});

test.each([
  ['HOLY_GENIUS', 'page_draw/ad', 'page_draw/text_progress'],
  ['OPENIRON_MAIN_VIEW', 'btn_ad', 'text_num'],
])('%s shows what an advert has brought although its answer was lost', async (screen, advert, count) => {
  const game = await regular('full');
  game.open(screen);
  const before = game.text(count);
  loseAnswer(game, 'AdReward', 'useAdRewardById');
  game.tap(advert);
  game.seconds(3);
  const shown = game.text(count);
  game.open('MAIN');
  game.open(screen);
  // The old count serves as a pattern that must not be found in the new one. Comparing with the
  // reopened screen alone would pass if neither had changed.
  expect([shown, shown]).toEqual([game.text(count), expect.not.stringMatching(before)]);
});

test('a pop-up opened from a defeat leads back to it, and that leads off the field', async () => {
  const game = await lose();
  game.tap('btn_obtainWay_1');
  game.see('recruitupgradetip');
  // Closing the pop-up has to bring failtip back, as its btn_back is the way off the field.
  game.tap('recruitupgradetip/btn_return');
  game.seconds(6);
  game.tap('failtip/btn_back');
  game.seconds(2);
  expect(game.sees('battleview')).toBe(false);
});

test('a result whose pop-up does not arrive is passed over', async () => {
  const game = await play('mid');
  // The path named for the result of a win leads to no pop-up. The battle has to close all the
  // same within the time that until allows.
  game.client.fights.beginLongFight(2, G_BATTLE_TYPE_TAB.BattleArtifact, { ours: 1, enemies: 1 }, { resultTip: { win: 'prefab/none' } });
  game.see('battleview');
  expect(game.client.fights.decided(2)).toBe(true);
  until(game, () => !game.sees('battleview'));
});

test("a battle's screen that does not arrive holds nobody, nor does the mode's afterwards", async () => {
  const game = await play('mid');
  game.open('DAILY_COPY');
  game.client.innards.loseFile('battleview');
  // The first tap meets the lost file and the second must still be able to start the battle. A
  // button that stayed locked after the first would fail at the see below.
  for (let tries = 0; tries < 2; tries++) {
    game.tap('btn_fight');
    game.seconds(1);
  }
  game.see('battleview');
  // Lost while the battle is already running, so the mode's screen is missing just when the way
  // back needs it. The idle screen has to take its place.
  game.client.innards.loseFile('dailycopyview');
  until(game, () => game.sees('norcopywintip') || game.sees('failtip'));
  game.seconds(1);
  game.touch(0, -610);
  game.seconds(2);
  expect([game.sees('battleview'), game.sees('onhookview')]).toEqual([false, true]);
});

test('the gate shows who really waits after answers were lost', async () => {
  const game = await taught();
  loseAnswer(game, 'PetBox', 'recruit');
  game.tap('node_recruit');
  game.see('petnewcontrasttip');
  // The first loss must not keep the newcomer's pop-up away, and this second one must not keep it
  // open. At the end the gate is ready to recruit again.
  loseAnswer(game, 'PetBox', 'accept');
  game.tap('petnewcontrasttip/btn_save');
  game.seconds(3);
  expect([game.sees('petnewcontrasttip'), game.sees('spine_recruit')]).toEqual([false, true]);
});

test('a level whose news was lost has its lesson', async () => {
  const game = await taught(2);
  // One point short of the next level, so the idle reward taken below lifts the player over it.
  // That reward's answer is lost, and with it the news of the level.
  game.role.my.Player.exp = expToNext(2) - 1;
  game.tap('btn_idle');
  loseAnswer(game, 'Onhook', 'speedAward');
  game.tap('btn_ok');
  closeTip(game, 'onhookrewardtip');
  game.tap('speedrewardtip/btn_close');
  game.see('guideEntity/rich_content');
  expect(game.text('guideEntity/rich_content')).toContain('排个座次');
});

function setOut(game: Player) {
  // Starts from the idle screen, where btn_battle can be seen, and ends on the field.
  game.see('btn_battle');
  game.tap('btn_battle');
  game.tap('btn_travel');
  game.see('battleview');
}
function until(game: Player, isSo: () => boolean) {
  // Looks before each second, so nothing passes if it is so already. After 300 seconds the check
  // below fails instead of the test running on.
  for (let seconds = 0; seconds < 300 && !isSo(); seconds++) game.seconds(1);
  expect(isSo()).toBe(true);
}
/** Loses the next stage of the road. */
async function lose(): Promise<Player> {
  const game = await play('mid');
  game.change(({ my }) => {
    // With attack and health of 1 the heroes are sure to lose the coming fight. It has to happen
    // before setting out, while the team is not yet on the field.
    for (const { baseAttr } of Object.values(my.Pet.heroes)) Object.assign(baseAttr, { atkValue: 1, hpValue: 1 });
  });
  setOut(game);
  until(game, () => game.sees('failtip'));
  game.seconds(0.5);
  return game;
}
