/*
 * Plays the journey from the idle screen as a player would, by taps, and compares what the screen
 * says with the role on the server. The first test is one long chain in which each step needs the
 * one before: earnings from a day away, a won fight, a find by the road, then the box for the
 * stages passed. The second checks that a quick battle is free once and then charged. Both close
 * pop-ups through one helper.
 */
import { expect, test } from 'vitest';
import { expToNext } from '../../src/rules/pacing';
import { type Player, play } from '../driver';
import { taught } from '../support/taught';

/** Looks at a pop-up, then touches the screen beside it. */
function leave(me: Player) {
  me.seconds(1);
  me.touch(0, 625);
}

test('the team earns while the player is away, wins its first fight, finds what lies by the road and opens its boxes', async () => {
  const me = await taught(20);
  // make the first hero strong
  const { baseAttr } = me.role.my.Pet.heroes[1]!;
  for (const name of Object.keys(baseAttr) as (keyof typeof baseAttr)[]) baseAttr[name]! *= 5;

  // Only 50 short of the next level, so the day away is sure to bring level 21.
  me.role.my.Player.exp = expToNext(20) - 50;
  me.days(1);
  me.see('onhookrewardtip');
  expect(me.role.my.Player.level).toBe(21);
  expect(me.texts('onhookrewardtip/text_name')).toEqual(['铜钱', '经验', '拜帖', '磨石']);
  me.seconds(4); // the level-up effect ends
  leave(me);

  me.tap('btn_battle');
  expect(me.text('text_progress')).toBe('1/40');
  me.tap('btn_travel');
  me.see('battleview');
  // Up to 90 seconds of fighting are allowed, and the see below fails if no victory has come by
  // then.
  for (let i = 0; i < 30 && !me.sees('norcopywintip'); i++) me.seconds(3);
  me.see('norcopywintip');
  leave(me);

  // the notes open again by themselves, one stage further on
  me.see('traveltip');
  me.seconds(0.5);
  expect(me.text('text_progress')).toBe('2/40');
  me.tap('btn_travel');
  me.see('getrewardtip');
  leave(me);
  expect(me.text('text_progress')).toBe('3/40');
  me.tap('traveltip/btn_close');

  me.tap('btn_stagebox');
  const ingots = me.role.my.Player.diamond;
  me.tap('btn_get');
  me.see('getrewardtip');
  expect(me.role.my.Player.diamond).toBe(ingots + 20);
  leave(me);
  expect(me.sees('btn_get')).toBe(false);
});

test('the first quick battle of a day is free, the next one costs', async () => {
  const me = await play('mid');
  me.tap('btn_idle');
  expect(me.text('text_count')).toBe('本次免费');
  me.tap('btn_ok');
  me.see('onhookrewardtip');
  leave(me);
  expect(me.text('text_cost')).toBe('50');
  const ingots = me.role.my.Player.diamond;
  me.tap('btn_ok');
  expect(me.role.my.Player.diamond).toBe(ingots - 50);
});
