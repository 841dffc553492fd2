/*
 * Plays the offers of an advert's gift by tapping named nodes, and checks each outcome both on the
 * screen and in the role's own data. The upgrade tests share a helper that starts the upgrade and
 * hands back its end, so a later reading of the same field tells whether the advert moved it. The
 * check-in tests go through the event's screen, one by way of the privilege view, the other on a
 * slowed line where rewards queue up.
 */
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { ADVERT } from '../../src/rules/adverts';
import { PRIVILEGE_PACK_ID } from '../../src/rules/constants';
import { PACK_STATUS } from '../../src/rules/privileges';
import { type Player, play } from '../driver';
import { closeTip } from '../support/gestures';

const LEFT = 'recruitupgradetip/btn_ad/text_left';

/** Starts the upgrade of the Card Box, and returns when it will be done. */
function advancing(game: Player): number {
  game.see('btn_level'); // the gate comes a moment after the idle screen
  game.tap('btn_level');
  game.tap('btn_advance');
  return game.role.my.PetBox.levelTime;
}

test("a Patron hurries the Card Box, and the advert's button shows the pause and what is left", async () => {
  const game = await play('full');
  const end = advancing(game);
  expect(game.text(LEFT)).toBe('3/3');
  game.tap('recruitupgradetip/btn_ad');
  // The second tap falls into the pause. The end moves by 7200 seconds in all and the count later
  // reads 2/3, so it neither hurries the upgrade nor uses up a turn.
  game.tap('recruitupgradetip/btn_ad');
  expect(end - game.role.my.PetBox.levelTime).toBe(7200);
  expect(game.text(LEFT)).toMatch(/^00:0[45]:\d\d$/);
  // One second more than five minutes, so the countdown has run out and the label shows the count
  // again.
  game.seconds(301);
  // idle gains have been shown meanwhile
  if (game.sees('getrewardtip')) game.touch(0, -620);
  expect(game.text(LEFT)).toBe('2/3');
});

test('everybody else is told what he lacks', async () => {
  const game = await play('mid');
  game.role.my.PetBox.progress = 99;
  game.restart();
  game.enter();
  const end = advancing(game);
  game.tap('recruitupgradetip/btn_ad');
  expect(game.client.said).toContain('未购买特权');
  expect(game.role.my.PetBox.levelTime).toBe(end);
});

test('whoever becomes a Patron for the sake of the doubled check-in finds the offer again when he is back', async () => {
  const game = await play('mid');
  game.client.hands.openEvent(EVENT_ID.CHECK_IN);
  game.seconds(1);
  game.tap('sv_item/redPoint');
  game.tap('getrewardtip/btn_ad');
  game.see('privilegeview');
  // The pack is put into the role while the privilege view is open, without a purchase; it runs
  // for one day (86,400 seconds) from now.
  game.change(p => Object.assign(p.my.Privilege, { [PRIVILEGE_PACK_ID.NORMAL]: { status: PACK_STATUS.TIMED, expireTime: p.now + 86_400, dailyReward: 0 } }));
  game.tap('btn_return');
  game.tap('getrewardtip/btn_ad');
  game.seconds(1);
  expect(game.role.my.AdReward.uses[ADVERT.CHECK_IN_AGAIN]?.times).toBe(1);
  // the offer has been taken, so it doesn't come a third time
  game.touch(0, -600);
  game.seconds(2);
  expect(game.sees('getrewardtip')).toBe(false);
});

test("on a slow line, the offer to double today's gift waits below the gift for seven days and a letter", async () => {
  const game = await play('mid');
  game.client.hands.openEvent(EVENT_ID.CHECK_IN);
  game.seconds(1);
  // The place is noted before the first gift can cover the list, because the touch below goes by
  // coordinates and not by name.
  const { x, y } = game.client.hands.spot('lv_extras/redPoint');
  game.tunnel(5);
  game.tap('sv_item/redPoint');
  game.touch(x, y);
  game.open('AWARD_CENTER');
  game.tap('btn_takeall');
  game.seconds(6);
  expect(game.sees('getrewardtip/btn_ad')).toBe(false);
  closeTip(game);
  expect(game.sees('getrewardtip/btn_ad')).toBe(true);
});
