// What the game has to say unasked waits until the player is home: on the idle screen, with nothing open.
import { describe, expect, test } from 'vitest';
import { release } from '../../server/shared/guilds/guildlife';
import { guildOf } from '../../server/shared/guilds/guilds';
import { countOf } from '../../server/shared/holdings';
import { type Player, play } from '../driver';
import { closeTip, logInAs } from '../support/gestures';

const HOUR = 3600;
const LESSON = 'guideEntity';
/** Two levels that open a screen with a lesson each. */
const LESSONS = [26, 30];

/** The level rises by itself, as automatic recruiting or the idle pay would raise it. */
function rise(game: Player, level: number) {
  // The 22 seconds give the game time to notice the new level. A lesson that is missing afterwards
  // is therefore held back, not merely late.
  game.change(({ my }) => void (my.Player.level = level));
  game.seconds(22);
}
/**
 * Starts at level 25, one below the first of the two lessons, and logs in again with it. The step
 * to 26 then happens during play.
 */
async function pupil() {
  const game = await play('mid');
  game.role.my.Player.level = LESSONS[0]! - 1;
  game.restart();
  game.enter();
  game.seconds(1);
  return game;
}
/** Ends the lesson by its own button. */
function skip(game: Player) {
  game.see(LESSON);
  game.seconds(1);
  game.tap('btn_skip');
}

describe('a level with a lesson leaves the player where he is', () => {
  test.each([
    ['a Night Run', 'gatherview', (game: Player) => game.client.night.run().onGatherStart({ seed: 7 })],
    ['Storeys', 'patabattle', (game: Player) => game.open('MINIGAME_PATA_BATTLE')],
    ['his bag', 'bagview', (game: Player) => game.open('BAG')],
  ])('in %s; both lessons that wait begin at home, one after the other', async (_, screen, begin) => {
    const game = await pupil();
    begin(game);
    game.seconds(1);
    const here = game.client.hands.screens();
    // Makes sure that the screen is really open; otherwise its presence after the levels have
    // risen would prove nothing.
    expect(here).toContain(screen);
    for (const level of LESSONS) rise(game, level);
    expect([game.client.hands.screens().includes(screen), game.sees(LESSON)]).toEqual([true, false]);
    game.open('ONHOOK');
    // One skip for each waiting lesson. The second call finds its lesson only if the first has
    // made room for it, and after both none may follow.
    skip(game);
    skip(game);
    game.seconds(3);
    expect(game.sees(LESSON)).toBe(false);
  });
});

test('the idle pay after a reconnection waits until the player is back from his bag', async () => {
  const game = await play('mid');
  game.open('BAG');
  game.role.my.Onhook.startTime -= HOUR;
  // The pay is due from the hour taken off the start time, and the new login after the break is
  // what brings it up. The start time therefore has to change before the connection closes.
  game.break('closed');
  game.seconds(5);
  expect(game.sees('onhookrewardtip')).toBe(false);
  game.open('ONHOOK');
  closeTip(game, 'onhookrewardtip');
});

test('the idle pay is shown after the lesson that a reconnection has begun anew', async () => {
  const game = await pupil();
  rise(game, LESSONS[0]!);
  game.see(LESSON);
  game.role.my.Onhook.startTime -= HOUR;
  game.break('closed');
  game.seconds(10);
  // Ten seconds are enough for the connection to return and the lesson to begin again. The pay is
  // due by then, but has to wait until the lesson has been skipped.
  expect(game.sees('onhookrewardtip')).toBe(false);
  skip(game);
  closeTip(game, 'onhookrewardtip');
});

test('chests that fall due together are shown one after the other, when the player has closed what he reads', async () => {
  const game = await play('mid');
  // Read before the chests' clock is set back by 12 hours: the status goes from 0 to 3 while the
  // pop-up of the journey is open, and no reward may cover it.
  const had = game.role.my.Onhook.boxStatus;
  game.tap('btn_battle');
  game.role.my.Onhook.boxStart -= 12 * HOUR;
  game.seconds(20);
  expect([had, game.role.my.Onhook.boxStatus, game.sees('getrewardtip')]).toEqual([0, 3, false]);
  game.tap('traveltip/btn_close');
  // Three chests need three separate pop-ups; one that summed them up would leave the second call
  // with nothing to close.
  for (let chest = 0; chest < 3; chest++) closeTip(game);
  game.seconds(3);
  expect(game.sees('getrewardtip')).toBe(false);
});

test('a page whose game has been updated starts anew when the player has fought and played to the end', async () => {
  const game = await play('mid');
  const update = () => {
    game.client.innards.updated.startAnew();
    game.seconds(1);
  };
  game.tap('btn_battle');
  game.tap('btn_travel');
  game.see('battleview');
  update();
  // The new start has been asked for but must not cut off the fight. The second half does the same
  // with a Night Run, and there the way home is what finally sets it off.
  expect(game.sees('battleview')).toBe(true);
  game.restart();
  game.enter();
  game.client.night.run().onGatherStart({ seed: 7 });
  game.seconds(1);
  update();
  expect(game.sees('gatherview')).toBe(true);
  game.open('ONHOOK');
  game.see('startbtn');
});

test('what was held back for one player is not shown to the next one on the page', async () => {
  const game = await play('mid', 'en');
  game.client.night.run().onGatherStart({ seed: 7 });
  game.seconds(1);
  game.role.my.Onhook.boxStart -= 12 * HOUR;
  game.seconds(20);
  game.hear(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [5, 7] }));
  game.seconds(1);
  // Leads back to the login without a restart, so whatever the page still remembers of the first
  // player would meet the second one.
  game.tap('confirmtip/btn_2');
  game.see('startbtn');
  logInAs(game, 'bob', 'secret');
  game.see('startbtn');
  game.tap('startbtn');
  game.see('edit_input');
  game.tap('btn_confirm');
  game.seconds(5);
  expect(game.sees('getrewardtip')).toBe(false);
});

test('who is removed from his guild during its raid fights on, is told why, gets its chests, and is led off the field to the town', async () => {
  const game = await play('mid', 'en');
  game.open('GUILD_COPY');
  game.tap('btn_challenge');
  game.see('btn_skip');
  // Counted before he is removed, so that the later rise can only come from the chests of the raid
  // he finishes without a guild.
  const stones = countOf(game.role, 40571);
  game.change(p => release(p, guildOf(p, p.id)!, p.id));
  game.seconds(1);
  expect([game.sees('btn_skip'), game.text('flytip')]).toEqual([true, 'You are no longer in ~Still Lit']);
  game.tap('btn_skip');
  closeTip(game, 'guildcopywintip');
  expect(countOf(game.role, 40571)).toBeGreaterThan(stones);
  game.see('mainview');
  game.seconds(1);
  expect([game.sees('battleview'), game.sees('guildapplyview')]).toEqual([false, false]);
});
