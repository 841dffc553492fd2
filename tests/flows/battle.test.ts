/*
 * Runs fights on the real battle screen and holds what it shows against the outcome that was
 * decided for the same seed. Most tests begin a fight through the client's fights helper, let game
 * time pass in watch until the result appears, and close it with leave before the next one.
 * Several of them share one player, so a fight has to be off the screen before another test takes
 * him over. The later tests reach battles through the road's own buttons, or disturb them with a
 * silent server and a logout.
 */
import { expect, test } from 'vitest';
import pet from '../../content/tables/pet';
import specialequipstar from '../../content/tables/specialequipstar';
import { robots } from '../../content/world/robots';
import { rowsOf } from '../../server/shared/tables';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { type Player, play, shared } from '../driver';
import type { Lack } from '../support/watchedfights';

const WON = '得胜';

/** Lets the battle screen run until it tells the result; at most ten minutes of game time. */
function watch(game: Player, skips: boolean): string {
  for (let seconds = 0; seconds < 600; seconds++) {
    game.seconds(1);
    // The button is looked for again each second, since a fight of several matches can offer it
    // more than once. Once the result stands, it is no longer pressed.
    if (skips && game.sees('btn_skip') && !game.sees('label_word')) game.tap('btn_skip');
    if (game.sees('label_word')) return game.text('label_word');
  }
  // The words on the screen go into the error, because a fight that hangs tells nothing else about
  // where it stopped.
  throw new Error(`the fight never ended; the screen says ${game.client.hands.read().join(' | ')}`);
}
/** Taps beside the result until it has closed. */
function leave(game: Player) {
  for (let taps = 0; taps < 5 && game.sees('label_word'); taps++) game.touch(0, -600);
}

const anybody = shared(() => play('mid'));
/** The same player for many fights, off the field. */
async function fighter(): Promise<Player> {
  const game = await anybody();
  game.open('ONHOOK', { isClearTips: true });
  // Guards against an earlier test that left its fight or its result open; filter names the one
  // that is still there.
  expect(['battleview', 'label_word'].filter(game.sees)).toEqual([]);
  return game;
}

test('a hundred fights end as they were decided, watched or skipped, whatever their screen has to do without', async () => {
  const game = await play('mid');
  game.world.frame = 0.1;
  game.expected = /no bundle holds|has no clip atk/;
  const lacks: Lack[] = ['figure', 'clip', 'event', 'effect', 'sound'];
  const told: string[] = [];
  for (let seed = 1; seed <= 100; seed++) {
    // Seeds go round the five lacks, so each is met by twenty fights: seed 1 lacks the clip, seed
    // 5 the figure. Skipping goes by fours, so every lack is met both watched and skipped.
    const lack = lacks[seed % lacks.length];
    game.client.fights.beginFight(seed, lack);
    game.seconds(0.2);
    const isWon = game.client.fights.decided(seed);
    // Mismatches are gathered and compared at the end, so one run names every seed and lack that
    // went wrong.
    if ((watch(game, seed % 4 === 0) === WON) !== isWon) told.push(`fight ${seed} without ${lack}`);
    leave(game);
  }
  expect(told).toEqual([]);
});

test.each([
  ['one team against three', { type: G_BATTLE_TYPE_TAB.BattleArtifact, ours: 1, enemies: 3 }],
  ['three matches', { type: G_BATTLE_TYPE_TAB.BattleOnline, ours: 3, enemies: 3 }],
  ['duels', { type: G_BATTLE_TYPE_TAB.BattleBounty, ours: 3, enemies: 3, size: 1 }],
])('%s follow each other on the screen and end as they were decided', async (_what, { type, ...teams }) => {
  const game = await fighter();
  for (let seed = 1; seed <= 6; seed++) {
    game.client.fights.beginLongFight(seed, type, teams);
    game.seconds(0.2);
    const isWon = game.client.fights.decided(seed);
    // Seeds 3 and 6 are skipped, the other four are watched to the end.
    expect(watch(game, seed % 3 === 0) === WON, `fight ${seed}`).toBe(isWon);
    leave(game);
  }
});

test('no match of the Grand Meet keeps the player waiting for its first blow', async () => {
  const game = await fighter();
  game.client.fights.beginLongFight(1, G_BATTLE_TYPE_TAB.BattleOnline, { ours: 3, enemies: 3 });
  const waits = [];
  while (waits.length < 3) {
    let seconds = 0;
    // Counts in half seconds until the skip button shows, and gives up at 30, which the limit of
    // 10 below then reports.
    for (; seconds < 30 && !game.sees('btn_skip'); seconds += 0.5) game.seconds(0.5);
    waits.push(seconds);
    // Skipping ends the match at hand, so the next round of the loop measures the wait for the
    // following one.
    game.tap('btn_skip');
    game.seconds(0.5);
  }
  expect(Math.max(...waits)).toBeLessThan(10);
});

test('skip, pressed after the last blow, is not scolded as too early', async () => {
  const game = await play('mid', 'en');
  game.client.fights.beginFight(1);
  game.see('btn_skip');
  // Stops in the gap between the decision and the result label, at most 300 seconds in steps of a
  // tenth. Full seconds could step right over that gap.
  for (let glance = 0; glance < 3000 && !game.client.fights.isDecided(); glance++) game.seconds(0.1);
  game.tap('btn_skip');
  game.see('label_word');
  expect(game.client.said).toEqual([]);
});

test('all six who fought stand below the outcome', async () => {
  const game = await fighter();
  game.client.fights.beginFight(1);
  watch(game, true);
  // The filter keeps the places that are not seen, so a failure lists which of the six are absent.
  expect([0, 1, 2, 3, 4, 5].filter(place => !game.sees(`man_${place}`))).toEqual([]);
});

test('who falls by his own blow holds nobody up', async () => {
  const game = await fighter();
  game.client.fights.beginLastBlow();
  game.seconds(8);
  expect(game.sees('failtip')).toBe(true);
});

test('after a defeat the next attempt begins by itself, unless the player goes back', async () => {
  const game = await fighter();
  const left: object[] = [];
  const mode = { hasNext: () => true, leave: (options: object) => void left.push(options) };
  // Tries seed after seed until one is lost, and returns the seed after it, so that the next call
  // doesn't repeat the same defeat. It returns while the result is still open.
  const lose = (from: number) => {
    for (let seed = from; ; seed++) {
      game.client.fights.beginLongFight(seed, G_BATTLE_TYPE_TAB.BattleArtifact, { ours: 1, enemies: 2 }, mode);
      if (watch(game, true) !== WON) return seed + 1;
      // A victory runs its course first, and what it has told the mode is then thrown away, so
      // that left holds the answers to defeats alone.
      game.seconds(7);
      left.length = 0;
    }
  };
  const next = lose(1);
  game.seconds(3);
  // Three seconds after the defeat the countdown on the button has 1 or 2 left; the four seconds
  // that follow carry it past zero.
  expect(game.text('btn_continue')).toMatch(/[12]/);
  game.seconds(4);
  lose(next);
  game.seconds(1);
  game.tap('btn_back');
  // Longer than the countdown had left. Had going back not stopped it, a further entry would
  // follow { continue: false }.
  game.seconds(5);
  expect(left).toEqual([{ continue: true }, { continue: false }]);
});

test('the life of a great foe stands above the fight, with what the others left him', async () => {
  const game = await fighter();
  // The first number is the full life and the second what is left of it, as the label 60000/90000
  // shows.
  game.client.fights.beginBossFight(1, 90_000, 60_000);
  game.see('text_hp');
  expect(game.text('text_hp')).toBe('60000/90000');
  game.seconds(20);
  expect(Number.parseInt(game.text('text_hp'), 10)).toBeLessThan(60_000);
  expect(watch(game, false)).toBe(WON);
});

test('friends and robots fight with their own heroes', async () => {
  const friend = await play('mid');
  for (const hero of Object.values(friend.role.my.Pet.heroes)) hero.awake = 30;
  friend.days(0);
  const game = await play('full');
  const kinds = rowsOf(pet).map(row => row.ID);
  const ofKeepsakes: unknown[] = rowsOf(specialequipstar).map(row => row.skill1);
  for (const roleID of [friend.client.fights.me(), robots[0].ID]) {
    game.client.fights.beginFriendlyFight(roleID);
    game.see('battleview');
    const foes = game.client.fights.enemies();
    // All six foes must be known heroes with more than a token life. A friend's or robot's team
    // that was built from empty entries would fail here.
    expect(foes.filter(({ petID, hp }) => kinds.includes(petID) && hp > 100)).toHaveLength(6);
    // 'full' has raised the keepsakes of heroes who have the same numbers as the friend's
    expect(foes.filter(({ skill }) => ofKeepsakes.includes(skill))).toEqual([]);
    watch(game, true);
    leave(game);
  }
});

test.each(['mid', 'full'] as const)('the ready-made account %s wins the next fight of the road, mostly', async name => {
  const game = await play(name);
  game.tap('btn_battle');
  game.tap('btn_travel');
  game.see('battleview');
  // Twenty seeds are decided for the fight that stands on the screen, without playing them. More
  // than 15 means at least 16 wins, or four in five.
  const won = Array.from({ length: 20 }, (_, seed) => game.client.fights.decided(seed)).filter(Boolean);
  expect(won.length).toBeGreaterThan(15);
});

test('a battle is asked for once, and given up when the server says nothing', async () => {
  const game = await play('mid');
  game.seconds(2);
  game.tap('btn_battle');
  // The silence begins after the road's panel is open and before the battle is asked for, so it is
  // the request for the battle that gets no answer.
  game.break('silent');
  game.tap('btn_travel');
  const heard = new Set<string>();
  // Forty steps of 0.2 make eight seconds. The second tap comes after 1.6 of them, while the first
  // request is still pending. The words are collected at every step, because a notice may have
  // faded by the end.
  for (let i = 0; i < 40; i++) {
    if (i === 8) game.tap('btn_travel');
    game.seconds(0.2);
    for (const words of game.client.hands.read()) heard.add(words);
  }
  expect([...heard]).toEqual(expect.arrayContaining(['战斗正在准备，请稍候', '没能开战，请再试一次']));
  expect(game.sees('battleview')).toBe(false);
});

test('a battle that gets ready during a logout begins for nobody', async () => {
  const game = await play('mid');
  game.client.innards.delayGround(15);
  game.client.fights.beginFight(1);
  game.hear(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [5, 7] }));
  game.seconds(1);
  game.tap('confirmtip/btn_2');
  game.see('startbtn');
  game.enter();
  for (let seconds = 0; seconds < 20; seconds++) {
    game.seconds(1);
    // The second is part of the comparison, so a failure tells when the battle broke in on the new
    // login.
    expect([seconds, game.sees('battleview')]).toEqual([seconds, false]);
  }
  // The dropped battle must not block the field either: a fresh one has to open as usual.
  game.client.fights.beginFight(2);
  game.see('battleview');
});

test('a buff word that has no text is asked for as a picture', async () => {
  const game = await play('mid');
  game.client.fights.beginFight(1);
  game.see('battleview');
  game.see('battlesoldier');
  game.client.innards.floatWord('stolen');
  // The absent picture surfaces as an error out of game.seconds, and its text has to name the path
  // that was asked for.
  expect(() => game.seconds(0.2)).toThrow(/pic.battle.buffer.stolen/);
});
