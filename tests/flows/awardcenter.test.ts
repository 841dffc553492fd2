/*
 * Drives the mail screen from its list to the single letter, the reward and the clean-up, and
 * compares what is drawn with the state of the mails in the role. Letters come from the ready-made
 * account or are sent by the server's own function. Rewards open above the list and have to be
 * closed before the next tap can reach it, which is why touches beside them stand between the
 * steps.
 */
import { expect, test } from 'vitest';
import { APOLOGY, sendMail } from '../../server/modules/AwardCenter';
import { constants } from '../../src/rules/constants';
import { play } from '../driver';
import { closeTip } from '../support/gestures';

const LETTER = 'lv_mail/awardcentercell';

test('a letter is read, what lies in it is taken, and it can be thrown away', async () => {
  const game = await play('mid');
  game.open('AWARD_CENTER');
  expect(game.client.hands.count(LETTER)).toBe(3);
  expect(game.sees('lv_mail/node_taken')).toBe(false);

  game.tap(`${LETTER}/text_title`);
  expect(game.sees('awardcenterinfotip')).toBe(true);
  game.tap('btn_take');
  game.see('getrewardtip');
  game.seconds(1);
  expect(game.sees('awardcentertip')).toBe(false); // it doesn't show through the reward
  game.touch(0, -600);
  game.seconds(1);
  expect(game.sees('awardcentertip')).toBe(true);
  expect(game.client.hands.count('lv_mail/node_taken')).toBe(1);

  game.tap('btn_takeall');
  game.see('getrewardtip');
  game.touch(0, -600);
  // Nothing is left to take by now, so this tap has to bring the notice and no second reward.
  game.tap('btn_takeall');
  expect(game.client.hands.read()).toContain('没有可以领取的邮件');

  game.tap('btn_clean');
  game.seconds(1);
  expect(game.client.hands.count(LETTER)).toBe(0);
  expect(game.sees('node_none')).toBe(true);
  game.tap('btn_clean');
  expect(game.client.hands.read()).toContain('没有已领取的邮件可删');
});

test('on a slow line, one letter after the other is taken, none twice, and all that they bring is shown', async () => {
  const game = await play('mid', 'en');
  game.open('AWARD_CENTER');
  game.tunnel(5);
  const take = (row: number) => {
    const { x, y } = game.client.hands.spot(`${LETTER}/text_title`);
    // Rows stand 170 apart and y falls towards the bottom, so row 1 is touched at y - 170.
    game.touch(x, y - 170 * row);
    game.tap('btn_take');
  };
  // The first letter is tapped twice while its answer is still on the way. The takes end as [2, 2,
  // 1], so the repeat neither fails aloud nor spills over to the third letter.
  for (const row of [0, 0, 1]) take(row);
  game.see('getrewardtip');
  game.seconds(1);
  expect(game.texts('getrewardtip/text_name')).toEqual(['Rush Slip', 'Coins', 'Calling Card', 'Honour']);
  closeTip(game);
  expect(game.role.my.AwardCenter.mails.map(({ take }) => take)).toEqual([2, 2, 1]);
  expect([game.client.hands.count('lv_mail/node_taken'), game.client.said]).toEqual([2, []]);
});

test('letters grow older, and the list rolls on meanwhile', async () => {
  const game = await play('mid', 'en');
  game.change(p => {
    for (let count = 1; count <= 30; count++) sendMail(p, APOLOGY, { [constants.ITEM_GOLD]: count });
  });
  const fling = (later: number) => {
    game.open('AWARD_CENTER');
    // The wait shifts the fling within the running second, in steps of a fifth. The set of the
    // five results must have one member, or the ageing of the letters has disturbed the rolling.
    game.seconds(later);
    game.drag('lv_mail', 0, 300);
    game.seconds(2);
    return game.texts('lv_mail/node_count').join();
  };
  // wherever in it a second begins, the list comes as far
  expect(new Set([0, 0.2, 0.4, 0.6, 0.8].map(fling)).size).toBe(1);
  game.seconds(60);
  expect(game.text('lv_mail/text_time')).toBe('1min ago');
});

test('opened and closed 500 times, it leaves nothing behind', async () => {
  const game = await play('mid');
  // the idle team finds something now and then
  const clear = () => void (game.sees('getrewardtip') && game.touch(0, -600));
  const visit = () => {
    game.open('AWARD_CENTER');
    clear();
    game.tap('btn_close');
  };
  const alive = () => {
    // Half a minute lets whatever is still fading or pending come to rest before the objects are
    // counted.
    game.seconds(30);
    clear();
    return Object.entries(game.client.counters());
  };
  // A few visits come before the first count, so that what is loaded once and kept belongs to the
  // baseline.
  for (let i = 0; i < 3; i++) visit();
  const before = Object.fromEntries(alive());
  // A single object left behind by each visit would add 500 here, ten times what the limit of 50
  // lets pass.
  for (let i = 0; i < 500; i++) visit();
  // the road behind goes on meanwhile, so a few objects more or less are no leak
  for (const [what, count] of alive()) expect(count - before[what]!, what).toBeLessThan(50);
});
