/*
 * Plays weekly events through the client and compares what the player sees with what the server
 * keeps. The DROP_BY scenes start in openDropBy, which leaves that one type running, may move the
 * clock, and enters the page by its icon. From there claim takes an open gift and closes the
 * reward. Several scenes then cross the midnight between two weeks with the page still open. The
 * calendar object is shared between the tests, so a test that alters it has to put it back.
 */
import { expect, onTestFinished, test } from 'vitest';
import { calendar, EVENT_ID } from '../../content/events/calendar';
import { EVENT } from '../../src/rules/events';
import { type Player, play } from '../driver';
import { onlyEvents } from '../support/events';
import { closeTip, waitUntil } from '../support/gestures';

const DROP_BY = calendar.find(({ tp }) => tp === EVENT.DROP_BY)!;
/** An icon is named after the type of its first event. */
const PERKS = `node_icons/btn_${EVENT.DROP_BY}`;
const ROW = 'lv_cell/activitycell2';
/** The game begins on Monday 5 January, so this is the last minute of the first week. */
const SUNDAY_NIGHT = new Date(2026, 0, 11, 23, 59);

async function openDropBy(time?: Date): Promise<Player> {
  await onlyEvents(DROP_BY.tp);
  const game = await play('mid', 'en');
  game.seconds(1);
  // The clock moves before the idle screen opens, so the red point and the page are first drawn at
  // the given time.
  if (time) waitUntil(game, time);
  game.open('ONHOOK', { isClearTips: true });
  expect(game.sees(`${PERKS}/redPoint`)).toBe(true);
  game.tap(PERKS);
  game.see(ROW);
  return game;
}
function claim(game: Player) {
  game.tap(`${ROW}/btnDraw`);
  closeTip(game);
}

test('login days are claimed from the top bar until the red points are out', async () => {
  const game = await openDropBy();
  const { hands, said } = game.client;
  expect(game.text('activitygrouptip/time')).toMatch(/^Event 6d 13h 59min/);
  // The account stands at login day 3 with day 1 taken: one claimed row and two open ones. The two
  // claims below turn that into three and none.
  expect([hands.count('img_state'), hands.count('btnDraw')]).toEqual([1, 2]);
  game.tap(`${ROW}/btn_wait`);
  expect(said).toContain("This task isn't finished yet");

  claim(game);
  expect(game.sees('tab_0/redPoint')).toBe(true);
  claim(game);
  expect([hands.count('img_state'), hands.count('btnDraw'), game.sees('tab_0/redPoint')]).toEqual([3, 0, false]);
  game.tap('btn_close');
  expect(game.sees(`${PERKS}/redPoint`)).toBe(false);
});

test("the page opens at today's gift when claimed rows fill it, and stays there after the claim", async () => {
  const game = await openDropBy();
  game.tap('btn_close');
  // Days 1 to 6 are taken, so day 7 is the one gift left. The page is closed meanwhile, because
  // the row it opens at is what is tested.
  game.change(p => void (p.my.ActivityDaily.runs[DROP_BY.id].state = { day: 7, take: [1, 2, 3, 4, 5, 6] }));
  game.tap(PERKS);
  game.see(ROW);
  claim(game);
  expect(game.texts(`${ROW}/lblDesc`).at(-1)).toBe('Days logged in: 7');
});

test('a page with few rows ends below them, also when it has been drawn anew', async () => {
  const game = await play('mid', 'en');
  game.client.hands.openEvent(EVENT_ID.PAID_AT_ONCE);
  game.see('activitygrouptip');
  game.seconds(1);
  for (let news = 0; news < 2; news++) game.client.redraw();
  // beside the pop-up, which closes it
  game.touch(0, -500);
  expect(game.sees('activitygrouptip')).toBe(false);
});

test('at the end of the week the open page begins anew, and what was not claimed comes by letter', async () => {
  const game = await openDropBy(SUNDAY_NIGHT);
  expect(game.text('activitygrouptip/time')).toMatch(/^Event 0d 0h 0min/);
  expect(game.client.hands.count('btnDraw')).toBe(3);
  // These 62 seconds carry the clock from 23:59 to just after midnight, so the countdown starts
  // over from seven days.
  game.seconds(62);
  expect(game.text('activitygrouptip/time')).toMatch(/^Event 6d 23h 59min/);
  expect([game.client.hands.count('img_state'), game.client.hands.count('btnDraw')]).toEqual([0, 1]);
  expect(game.role.my.AwardCenter.mails.findLast(mail => mail.awardFrom === 69)).toMatchObject({ awardFrom: 69, objs: { 45007: 6 } });
});

test('an event goes at midnight while its page is open, and comes back with the next one', async () => {
  const game = await openDropBy(SUNDAY_NIGHT);
  const { when } = DROP_BY;
  // DROP_BY belongs to the calendar itself. Without this, a failed expectation would leave the new
  // weeks to the tests that follow.
  onTestFinished(() => void (DROP_BY.when = when));
  DROP_BY.when = { weeks: [1, 3] };
  game.seconds(62);
  expect([game.sees(ROW), game.sees('node_over'), game.sees('tab_0/redPoint'), game.sees(PERKS)]).toEqual([false, true, false, false]);
  expect(game.text('activitygrouptip/time')).toBe('This event is over');

  // 19 January is the Monday of the third week, the next one in [1, 3]. The page has stayed open
  // since the first.
  waitUntil(game, new Date(2026, 0, 19));
  expect([game.sees('node_over'), game.sees(PERKS)]).toEqual([false, true]);
  claim(game);
});

test('a frame that ends at its last row has its full length again below the cover of an event that is over', async () => {
  await onlyEvents(EVENT.FIRST_WEEK);
  const game = await play('full', 'en');
  game.client.hands.openEvent(EVENT_ID.FIRST_WEEK);
  game.seconds(1);
  game.tap('tab_3');
  // from now on her events end as other players' do
  game.change(p => void (p.my.ActivityDaily.readyAs = undefined));
  waitUntil(game, new Date(2026, 0, 12, 0, 1));
  expect(game.sees('sevendayview/node_over')).toBe(true);
  // on the foot of the long frame; beside a short one it would close the pop-up
  game.touch(0, -608);
  game.seconds(1);
  expect(game.sees('sevendayview')).toBe(true);
});

test('a claim that is lost with the connection can be made again', async () => {
  const game = await openDropBy();
  game.break('silent');
  game.tap(`${ROW}/btnDraw`);
  game.break('closed');
  game.seconds(20);
  claim(game);
  // Had the lost tap counted as well, the repeated one would have taken day 3, and take would be
  // [1, 2, 3].
  expect(game.role.my.ActivityDaily.runs[DROP_BY.id].state).toEqual({ day: 3, take: [1, 2] });
});
